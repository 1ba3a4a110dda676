/*
 * Answers a player's queries about the knockout and takes and settles their bets. What may be
 * shown hangs on _seasons.peakNow: rounds below its known count have open results, and bets are
 * taken while its round status is PREPARE. A bet goes from _placeBet into _bet, and settleBet pays
 * it and moves it to _settled, where _tellBet still finds it. Favours are counted in the shared
 * seasons, while whom this player favoured today is kept here.
 */
import type { Answer } from '#game';
import type { Contestant, Player } from '#sample';
import { GOLD, toBytes } from '#sample';
import type { GradeScribe } from './GradeScribe';
import type { GradeSeasons } from './GradeSeasons';
import { BET_COIN, BetErr, MOST_BET, ODDS, PEAK_ROUNDS, PeakQuery, ROUND_STATUS, TEAMS } from './gradeRules';
import type { Pairing } from './Peak';
import { PREPARE } from './peakClock';

/** What others have bet by the end, on both sides together. */
const POOL = 60_000;
/**
 * Odds are parts of this: 15000 pays one and a half times the bet.
 */
const WHOLE = 10_000;
const WORSHIP = 489; // 膜拜夺魁赛冠军得的灵贝
type Cell = NonNullable<Answer<'32.13'>['cell']>;

interface Bet {
  readonly pairing: Pairing;
  /**
   * 0 is the left side, 1 the right.
   */
  readonly side: number;
  readonly amount: number;
}

/** The knockout of the best, as one player sees it, and what they bet on it. */
export class GradePeak {
  private readonly _contest = this._seasons.contest;
  private readonly _rivals = this._seasons.rivals;
  private readonly _coin = this._player.setting(BET_COIN);
  /** Whom the player has favoured today. */
  private _favoured: string[] = [];
  /**
   * At most one is open at a time; _placeBet refuses another until settleBet has cleared it.
   */
  private _bet: Bet | null = null;
  /** The last one that was settled: its result still shows while all rest. */
  private _settled: Bet | null = null;

  constructor(
    private readonly _player: Player,
    private readonly _seasons: GradeSeasons,
    private readonly _scribe: GradeScribe,
  ) {}

  /** All can bet on the player's fight now: until it begins, its line-ups rest. */
  get rests(): boolean {
    // When betting is closed or there is no pairing, both sides are undefined and match nobody.
    const { left, right } = (this._canBet && this._betPairing) || {};
    return left?.person === this._player || right?.person === this._player;
  }

  newDay(): void {
    this._favoured = [];
  }

  answer(queryType: number, parm1: number, parm2: number, parm3: number): void {
    const answers: Readonly<{ [type: number]: () => void }> = {
      [PeakQuery.QUERY_MAIN]: () => this._tellPeak(),
      [PeakQuery.QUERY_DASHEN]: () => this._tellIdols(),
      [PeakQuery.QUERY_FAVOR]: () => this._favour(parm1),
      [PeakQuery.QUERY_REPORT]: () => this._tellOwnReports(),
      [PeakQuery.QUERY_GROUP]: () => this._tellGroup(parm1),
      [PeakQuery.QUERY_MYSTAT]: () => {
        // Without a fight of their own the player still gets an answer, an empty one.
        const pairing = this._ownPairing;
        this._player.send(
          '32.13',
          pairing ? { cell: this._cellOf(pairing, this._isKnown(this._roundOf(pairing)), true) } : {},
        );
      },
      [PeakQuery.QUERY_BETINFO]: () => this._tellBet(),
      [PeakQuery.QUERY_BETOP]: () => {
        // A refusal is told first, and then the betting as it stands, so the client sees it either
        // way.
        const code = this._placeBet(parm1, parm2, parm3);
        if (code) this._player.result('32.9', code);
        this._tellBet();
      },
    };
    answers[queryType]?.();
  }

  /** Pays once, as soon as the round's results are known. */
  settleBet() {
    // A pairing can hold a result before its round is known, and then the bet waits. One that is
    // no longer among the rounds of the present peak is settled at once, since the known count
    // says nothing about it.
    const result = this._bet?.pairing.result;
    if (
      !this._bet ||
      !result ||
      (this._seasons.peak?.rounds.flat().includes(this._bet.pairing) &&
        !this._isKnown(this._roundOf(this._bet.pairing)))
    )
      return;
    const { amount, side } = this._bet;
    this._settled = this._bet;
    // Cleared before anything is paid, so a second call finds no bet.
    this._bet = null;
    // With the bet on side 1 and leftWins false, both sides of the comparison are false, which is
    // a win.
    const win = result.leftWins === (side === 0);
    // A bet of 500 at odds of 18000 gives 900, the stake included; fractions are dropped.
    const gain = win ? Math.floor((amount * this._player.setting(ODDS)) / WHOLE) : 0;
    if (gain) this._player.gain(`${this._coin}_${gain}`);
    this._player.send('32.17', { win, prizes: { itemid: this._coin, itemcount: gain } });
  }

  private _favour(place: number) {
    // A place without an idol gives an empty id: nothing is favoured or paid, and the idols are
    // just told again.
    const id = `${this._idols[place]?.person.id ?? ''}`;
    if (id === `${this._player.id}`) return this._player.result('32.9', BetErr.SELF);
    // The same idol brings the reward once a day, until newDay empties the list.
    if (id && !this._favoured.includes(id)) {
      this._favoured = [...this._favoured, id];
      this._player.award(`${GOLD}_${this._player.setting(WORSHIP)}`);
      this._seasons.favours.set(id, (this._seasons.favours.get(id) ?? 0) + 1);
    }
    this._tellIdols();
  }

  /**
   * Returns 0 when the bet stands, otherwise the code of the first check that failed.
   */
  private _placeBet(side: number, amount: number, line: number): number {
    const pairing = this._betPairing;
    if (!this._canBet || !pairing) return BetErr.CLOSED;
    if (this._bet) return BetErr.PLACED;
    // Nobody gains from a defeat of their own.
    if (pairing.left.person === this._player || pairing.right.person === this._player) return BetErr.OWN;
    // TEAMS is a list, so "in" asks whether line is one of its indexes.
    if (![0, 1].includes(side) || !(line in TEAMS)) return BetErr.CLOSED;
    if (!Number.isInteger(amount) || amount < 1 || amount > MOST_BET) return BetErr.LIMIT;
    // Paying comes last, so a bet refused by the checks above costs nothing.
    if (!this._player.pay(`${this._coin}_${amount}`)) return BetErr.POOR;
    this._bet = { pairing, side, amount };
    return 0;
  }

  private _tellPeak() {
    // next counts seconds from the end of the season. Without one, a full day after that end is
    // told.
    const { next, peakRound, peakStatu, roundStatu } = this._seasons.peakNow;
    const { end, isOpen } = this._contest.season;
    this._player.send('32.10', {
      peakStatu: isOpen ? 0 : peakStatu,
      peakRound,
      roundStatu,
      nextStamp: end + (next ?? 24 * 3600),
      hasFight: !isOpen && !!this._ownPairing,
      hasBet: this._canBet || roundStatu === ROUND_STATUS.FIGHTHING,
    });
  }

  private _tellIdols() {
    this._player.send('32.11', {
      onlyID: this._player.id,
      starttime: this._seasons.champions?.time ?? this._contest.season.begin,
      info: this._idols.map(({ person }) => ({
        name: toBytes(person.name),
        bodyID: this._rivals.figureOf(person),
        headid: this._rivals.lookOf(person),
        lev: person.level,
        onlyid: person.id,
        favored: this._favoured.includes(`${person.id}`),
        favorCount: this._seasons.favours.get(`${person.id}`) ?? 0,
      })),
    });
  }

  private _tellOwnReports() {
    // Rounds that aren't known yet, or in which the player had no fight, drop out as empty lists.
    const pairings = PEAK_ROUNDS.flatMap(
      (_, round) => (this._isKnown(round) && this._seasons.peak?.pairingOf(this._player, round)) || [],
    );
    const info = pairings.map((pairing) => {
      const { dwTime, fightId, infos, left, period: statu, right } = this._cellOf(pairing, true);
      return { dwTime, fightId, infos, left, right, statu };
    });
    this._player.send('32.12', { playerOnlyID: this._player.id, info });
  }

  private _tellGroup(stage: number) {
    const info = PEAK_ROUNDS.flatMap((each, round) =>
      each.stage === stage
        ? (this._seasons.peak?.rounds[round] ?? []).map((pairing) => this._cellOf(pairing, this._isKnown(round)))
        : [],
    );
    this._player.send('32.15', { info });
  }

  private _tellBet() {
    // The pairing that was bet on comes first until its result is known; after that the one for
    // all is shown.
    const pairing =
      this._bet && !this._isKnown(this._roundOf(this._bet.pairing)) ? this._bet.pairing : this._betPairing;
    if (!pairing) return;
    const { end } = this._contest.season;
    const { next, roundStatu } = this._seasons.peakNow;
    const { left, right } = pairing;
    // The part of the preparing time that is still left, from 1 down to 0. Once betting is closed
    // it is 0, which gives the whole pool.
    const ahead = this._canBet ? Math.max(0, end + (next ?? 0) - this._player.now) / PREPARE : 0;
    // Fills from a tenth to the whole while time runs: with half of it left, 60000 * (1 - 0.45) =
    // 33000.
    const pool = POOL * (1 - 0.9 * ahead);
    // The stronger side draws more: powers of 300 and 100 split 33000 into 24750 and 8250.
    const share = left.person.power / (left.person.power + right.person.power);
    // Compares the pairing object itself, so a bet on another fight doesn't show here.
    const bet = [this._bet, this._settled].find((each) => each?.pairing === pairing);
    const own = (side: number) => (bet?.side === side ? bet.amount : 0);
    this._player.send('32.14', {
      info: this._cellOf(pairing, this._isKnown(this._roundOf(pairing)), true),
      betSide: bet?.side ?? -1,
      leftPoint: Math.round(pool * share) + own(0),
      rightPoint: Math.round(pool * (1 - share)) + own(1),
      endtime: end + (next ?? 0),
      isvalid: roundStatu === ROUND_STATUS.PREPARE,
    });
  }

  private _cellOf({ cell, left, result, right, round, stage }: Pairing, isKnown: boolean, withPlans = false): Cell {
    // A result may exist before its round is known. Until then time, fights and winner are held
    // back, and winSide is -1.
    const known = isKnown ? result : null;
    // The cells halve with the rounds: 64 in the first, 8 in the fourth. Of those 8, cells 4 to 7
    // get belongtype 1; a single last cell has no halves and gets 0.
    const cells = 64 >> PEAK_ROUNDS.findIndex((each) => each.stage === stage && each.round === round);
    return {
      belongtype: cells > 1 && cell >= cells / 2 ? 1 : 0,
      period: stage,
      roundid: round,
      cellID: cell,
      dwTime: known?.time,
      fightId: [...(known?.fights ?? [])],
      // Before the fights everybody can see the line-ups.
      infos: known ? [...known.briefs] : withPlans ? this._scribe.plans(left.person, right.person) : [],
      left: this._scribe.sideOf(left, !!known?.leftWins),
      right: this._scribe.sideOf(right, known ? !known.leftWins : false),
      winSide: known ? (known.leftWins ? 0 : 1) : -1,
    };
  }

  /** The round that is on, or the next one while all rest. */
  private get _current(): number {
    // The count of known rounds is also the index of the one after them; when all are known it
    // stays at the last.
    return Math.min(this._seasons.peakNow.known, PEAK_ROUNDS.length - 1);
  }

  private _isKnown(round: number): boolean {
    // With 3 known, rounds 0, 1 and 2 are open and round 3 is not.
    return round < this._seasons.peakNow.known;
  }

  private get _ownPairing(): Pairing | undefined {
    return this._seasons.peak?.pairingOf(this._player, this._current);
  }

  /** The one on which all bet. While they rest, all see how it ended. */
  private get _betPairing(): Pairing | null {
    const { known, roundStatu } = this._seasons.peakNow;
    // With 3 known, this shows round 2 while the status is END, and round 3 otherwise.
    return this._seasons.peak?.shownIn(roundStatu === ROUND_STATUS.END ? known - 1 : known) ?? null;
  }

  private get _canBet(): boolean {
    return this._seasons.peakNow.roundStatu === ROUND_STATUS.PREPARE;
  }

  /** Those of the last peak, and until there was one, the best of the ladder. */
  private get _idols(): readonly Contestant[] {
    return this._seasons.champions?.three ?? this._contest.list.slice(0, 3);
  }

  private _roundOf({ round, stage }: Pairing): number {
    // Turns the stage and round of a pairing into the index that the known count is compared with.
    return PEAK_ROUNDS.findIndex((each) => each.stage === stage && each.round === round);
  }
}
