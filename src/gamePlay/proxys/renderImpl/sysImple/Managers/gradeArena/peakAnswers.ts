/*
 * Answers one player's requests about the peak: its state, the idols and their favours, the
 * pairings, and a bet on the round that comes. What is on depends on `seasons.peakNow`, and a
 * result is shown only once its round counts as known there, even if it exists already. The
 * closure keeps the player's bet and the idols favoured today, while the counts of favours lie in
 * `seasons`. `settleBet` isn't reached through `answer`: the caller has to run it for a bet to be
 * paid.
 */
import type { Answer } from '#game';
import type { Contestant, Player } from '#sample';
import type { GradeScribe } from './GradeScribe';
import type { GradeSeasons } from './GradeSeasons';
import { BET_COIN, BetErr, MOST_BET, ODDS, PEAK_ROUNDS, PeakQuery, ROUND_STATUS, TEAMS } from './gradeRules';
import type { Pairing } from './Peak';
import { PREPARE } from './peakClock';

/** What others have bet by the end, on both sides together. */
const POOL = 60_000;
const WHOLE = 10_000;
const bytes = new TextEncoder();

type Cell = NonNullable<Answer<'32.13'>['cell']>;

/**
 * `pairing` is the very object from the peak's rounds and is compared by identity, so a copy
 * wouldn't be recognised. Side 0 is the left one, 1 the right one.
 */
interface Bet {
  readonly pairing: Pairing;
  readonly side: number;
  readonly amount: number;
}

/** What the server answers about the peak, to one player. */
export function peakAnswers(player: Player, seasons: GradeSeasons, scribe: GradeScribe) {
  const { contest, rivals } = seasons;
  const coin = player.setting(BET_COIN);
  let favoured: string[] = [];
  let bet: Bet | null = null;

  // Without `isKnown` the result is left out altogether: no fights, no time, and -1 as the winner.
  // `withPlans` adds the line-ups as long as there is no result to show.
  const cellOf = ({ cell, left, result, right, round, stage }: Pairing, isKnown: boolean, withPlans = false): Cell => {
    const known = isKnown ? result : null;
    // Each round halves the matches: 64 in the first, 32 in the second, 1 in the seventh. The
    // upper half of the cells belongs to part 1, so of 64 cells number 31 is in part 0 and 32 in
    // part 1; a single match stays in part 0.
    const cells = 64 >> PEAK_ROUNDS.findIndex((each) => each.stage === stage && each.round === round);
    return {
      belongtype: cells > 1 && cell >= cells / 2 ? 1 : 0,
      period: stage,
      roundid: round,
      cellID: cell,
      dwTime: known?.time,
      fightId: [...(known?.fights ?? [])],
      // Before the fights everybody can see the line-ups.
      infos: known ? [...known.briefs] : withPlans ? scribe.plans(left.person, right.person) : [],
      left: scribe.sideOf(left, !!known?.leftWins),
      right: scribe.sideOf(right, known ? !known.leftWins : false),
      winSide: known ? (known.leftWins ? 0 : 1) : -1,
    };
  };
  /** The round that is on, or the next one while all rest. */
  const current = (): number => Math.min(seasons.peakNow.known, PEAK_ROUNDS.length - 1);
  const isKnown = (round: number): boolean => round < seasons.peakNow.known;
  const ownPairing = (): Pairing | undefined => seasons.peak?.pairingOf(player, current());
  const betPairing = (): Pairing | null => seasons.peak?.shownIn(current()) ?? null;
  const canBet = (): boolean => seasons.peakNow.roundStatu === ROUND_STATUS.PREPARE;
  // Times of the peak count from the season's end. When nothing follows any more, the stamp points
  // to 24 hours after that end.
  const tellPeak = () => {
    const { next, peakRound, peakStatu, roundStatu } = seasons.peakNow;
    const { end, isOpen } = contest.season;
    player.send('32.10', {
      peakStatu: isOpen ? 0 : peakStatu,
      peakRound,
      roundStatu,
      nextStamp: end + (next ?? 24 * 3600),
      hasFight: !isOpen && !!ownPairing(),
      hasBet: canBet() || roundStatu === ROUND_STATUS.FIGHTHING,
    });
  };
  /** Those of the last peak, and until there was one, the best of the ladder. */
  const idols = (): readonly Contestant[] => seasons.champions?.three ?? contest.list.slice(0, 3);
  const tellIdols = () => {
    player.send('32.11', {
      onlyID: player.id,
      starttime: seasons.champions?.time ?? contest.season.begin,
      info: idols().map(({ person }) => ({
        name: bytes.encode(person.name),
        bodyID: rivals.figureOf(person),
        headid: rivals.lookOf(person),
        lev: person.level,
        onlyid: person.id,
        favored: favoured.includes(`${person.id}`),
        favorCount: seasons.favours.get(`${person.id}`) ?? 0,
      })),
    });
  };
  // Each idol can be favoured once until `newDay` empties the list. A place without an idol gives
  // an empty id, which counts nothing and just sends the idols again.
  const favour = (place: number) => {
    const id = `${idols()[place]?.person.id ?? ''}`;
    if (id === `${player.id}`) return player.result('32.9', BetErr.SELF);
    if (id && !favoured.includes(id)) {
      favoured = [...favoured, id];
      seasons.favours.set(id, (seasons.favours.get(id) ?? 0) + 1);
    }
    tellIdols();
  };
  const tellOwnReports = () => {
    // Rounds that aren't known, or in which the player has no pairing, become an empty list and
    // vanish from the result.
    const pairings = PEAK_ROUNDS.flatMap(
      (_, round) => (isKnown(round) && seasons.peak?.pairingOf(player, round)) || [],
    );
    const info = pairings.map((pairing) => {
      const { dwTime, fightId, infos, left, period: statu, right } = cellOf(pairing, true);
      return { dwTime, fightId, infos, left, right, statu };
    });
    player.send('32.12', { playerOnlyID: player.id, info });
  };
  const tellGroup = (stage: number) => {
    const info = PEAK_ROUNDS.flatMap((each, round) =>
      each.stage === stage ? (seasons.peak?.rounds[round] ?? []).map((pairing) => cellOf(pairing, isKnown(round))) : [],
    );
    player.send('32.15', { info });
  };
  const tellBet = () => {
    // A bet stays on show until its round is known, then the pairing of the current round takes
    // its place. With neither, no answer is sent.
    const pairing = bet && !isKnown(roundOf(bet.pairing)) ? bet.pairing : betPairing();
    if (!pairing) return;
    const { end } = contest.season;
    const { next, roundStatu } = seasons.peakNow;
    const { left, right } = pairing;
    // The part of the preparation still left: 1 at its start, 0 when the fights begin. The pool
    // grows with it from 6000 through 33000 at half time to 60000. It is split by power, so 300
    // against 100 gives the left side three quarters; the player's own bet comes on top.
    const ahead = canBet() ? Math.max(0, end + (next ?? 0) - player.now) / PREPARE : 0;
    const pool = POOL * (1 - 0.9 * ahead);
    const share = left.person.power / (left.person.power + right.person.power);
    const own = (side: number) => (bet?.pairing === pairing && bet.side === side ? bet.amount : 0);
    player.send('32.14', {
      info: cellOf(pairing, isKnown(roundOf(pairing)), true),
      betSide: bet?.pairing === pairing ? bet.side : -1,
      leftPoint: Math.round(pool * share) + own(0),
      rightPoint: Math.round(pool * (1 - share)) + own(1),
      endtime: end + (next ?? 0),
      isvalid: roundStatu === ROUND_STATUS.PREPARE,
    });
  };
  const roundOf = ({ round, stage }: Pairing): number =>
    PEAK_ROUNDS.findIndex((each) => each.stage === stage && each.round === round);
  const placeBet = (side: number, amount: number, line: number): number => {
    const pairing = betPairing();
    if (!canBet() || !pairing) return BetErr.CLOSED;
    if (bet) return BetErr.PLACED;
    // Nobody gains from a defeat of their own.
    if (pairing.left.person === player || pairing.right.person === player) return BetErr.OWN;
    if (![0, 1].includes(side) || !(line in TEAMS)) return BetErr.CLOSED;
    if (!Number.isInteger(amount) || amount < 1 || amount > MOST_BET) return BetErr.LIMIT;
    // Paying comes last, so a bet refused for another reason costs nothing, and the bet is kept
    // only after the payment went through.
    if (!player.pay(`${coin}_${amount}`)) return BetErr.POOR;
    bet = { pairing, side, amount };
    return 0;
  };
  /** Pays once, as soon as the round's results are known. */
  const settleBet = () => {
    const result = bet?.pairing.result;
    // Waits while the pairing belongs to the present peak and its round isn't known. A pairing
    // that is no longer among the rounds is settled without asking the clock.
    if (!bet || !result || (seasons.peak?.rounds.flat().includes(bet.pairing) && !isKnown(roundOf(bet.pairing))))
      return;
    const { amount, side } = bet;
    // Cleared before anything is paid, so a second call finds no bet and can't pay twice.
    bet = null;
    const win = result.leftWins === (side === 0);
    // The odds count in ten-thousandths: at 15000 a bet of 101 brings 151, rounded down. A lost
    // bet is told as well, with a gain of 0.
    const gain = win ? Math.floor((amount * player.setting(ODDS)) / WHOLE) : 0;
    if (gain) player.gain(`${coin}_${gain}`);
    player.send('32.17', { win, prizes: { itemid: coin, itemcount: gain } });
  };

  return {
    newDay: () => {
      favoured = [];
    },
    settleBet,
    answer: (queryType: number, parm1: number, parm2: number, parm3: number) => {
      const answers: Readonly<{ [type: number]: () => void }> = {
        [PeakQuery.QUERY_MAIN]: tellPeak,
        [PeakQuery.QUERY_DASHEN]: tellIdols,
        [PeakQuery.QUERY_FAVOR]: () => favour(parm1),
        [PeakQuery.QUERY_REPORT]: tellOwnReports,
        [PeakQuery.QUERY_GROUP]: () => tellGroup(parm1),
        [PeakQuery.QUERY_MYSTAT]: () => {
          const pairing = ownPairing();
          player.send('32.13', pairing ? { cell: cellOf(pairing, isKnown(roundOf(pairing)), true) } : {});
        },
        [PeakQuery.QUERY_BETINFO]: tellBet,
        [PeakQuery.QUERY_BETOP]: () => {
          // The bet's state is sent after a refusal, too, so the client shows what really holds.
          const code = placeBet(parm1, parm2, parm3);
          if (code) player.result('32.9', code);
          tellBet();
        },
      };
      answers[queryType]?.();
    },
  };
}
