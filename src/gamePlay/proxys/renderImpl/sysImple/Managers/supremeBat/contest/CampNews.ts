/*
 * Sends the player's client the state of the contest: status, round, shown match and guesses, as
 * separate messages. A follow brings the cups up to date, sums up the state in one string and
 * sends only if it differs from the last one sent. All timing hangs on a round's end: the round
 * status is derived from it, and that status decides whether a result may be shown. CampRecords
 * builds its answers with the same battle and side shapes, so a result hidden here stays hidden
 * there.
 */
import type { Answer } from '#game';
import type { Cup, Match, Person, Player } from '#sample';
import { CupPeriod, lookOf, standOf } from '#sample';
import { CAMPS, FightStatus, RoundStatus, Stage, TEAM } from '../supremeRules';
import type { CampCups } from './CampCups';
import { begunBy, PERIODS, PLAYS, STAGES } from './CampCups';
import type { CampFighter } from './CampFighter';

type Battle = NonNullable<NonNullable<Answer<'32.24'>['battleinfo']>[number]>;

/** What a player hears of a contest while it runs. */
export class CampNews {
  /** What the client last heard of: it is told when that changes. */
  private _told = '';

  constructor(
    private readonly _player: Player,
    private readonly _cups: CampCups,
    private readonly _fighter: CampFighter,
  ) {}

  follow(): void {
    const cup = this._fighter.cup;
    const signed = [...this._cups.signups.values()].flatMap((all) => all.get(this._player) ?? []);
    // The camp signed for may differ from the fighter's present one, so the cups of both are
    // turned; the Set keeps a shared cup from being turned twice. This comes before the state is
    // read, or an outdated round would be compared.
    for (const each of new Set([cup, ...signed.map((camp) => this._cups.all[CAMPS.indexOf(camp)])])) each.turn();
    const { now, number } = cup;
    // The contest number is part of the state so that the same round and status in another contest
    // still count as news.
    const state = `${number} ${now?.round} ${this._roundStatus(cup)} ${this._fighter.status}`;
    if (state === this._told) return;
    this._told = state;
    this.tell();
  }

  /**
   * Goes through follow rather than tell, so the cups are turned before anything is sent and the
   * told state is up to date afterwards.
   */
  tellAnew(): void {
    this._told = '';
    this.follow();
  }

  tell(): void {
    this._tellStatus();
    this.tellContest();
  }

  tellContest(): void {
    const fighter = this._fighter;
    const cup = fighter.cup;
    const { now } = cup;
    const state = this._roundStatus(cup);
    // Players count down to what comes next: the fight, its result, the next pairing.
    const rest = state === RoundStatus.FIGHT ? PERIODS[2] - PLAYS : 0;
    // During a fight the time sent is the moment the status turns to WAIT, not the end of the
    // round. If PERIODS[2] - PLAYS were 20 and the round ended at 1000, the client would get 980.
    this._player.send('32.23', {
      camp: fighter.camp,
      isapplication: fighter.signedFor() !== undefined,
      roundstatus: state,
      ...(now
        ? {
            stage: this._cups.stageOf(cup, now.round),
            round: this._cups.roundOf(cup, now.round),
            roundbegintime: now.ends - rest,
          }
        : { stage: Stage.WAIT, round: 0, roundbegintime: 0 }),
    });
    const match = this._shown(cup);
    if (!match) return;
    const battle = this.battleOf(cup, match);
    const { round, stage } = battle;
    this._player.send('32.26', {
      camp: fighter.camp,
      stageInfo: [{ stage, roundinfo: [{ round, battleinfo: [battle] }] }],
    });
    this.tellGuess();
  }

  tellGuess(): void {
    const cup = this._fighter.cup;
    const match = cup.now && cup.shownMatch(cup.now.round);
    // Bets are looked up on the match shown to all, even when the trial shows players their own
    // fight. Without a match the counts go out as zeros.
    const guess = match && cup.betsOf(this._player).find((bet) => bet.match === match);
    const [leftguess, rightguess] = match ? cup.popularity(match) : [0, 0];
    this._player.send('32.28', {
      camp: this._fighter.camp,
      leftguess,
      rightguess,
      guessside: guess ? guess.side + 1 : 0,
    });
  }

  battleOf(cup: Cup, match: Match): Battle {
    const { cell, left, right, round } = match;
    // While the fight plays, the result counts as absent: the record index becomes 0 and the
    // status OPEN, which keeps the outcome from the client.
    const result = this.isPlaying(cup, match) ? null : match.result;
    const winner = result?.leftWins ? FightStatus.LEFT : FightStatus.RIGHT;
    return {
      stage: this._cups.stageOf(cup, round),
      round: this._cups.roundOf(cup, round),
      battleindex: cell + 1,
      recordindex: result?.fight ?? 0,
      fightstatus: result ? winner : FightStatus.OPEN,
      leftplayer: this._standingOf(cup, left),
      rightplayer: this._standingOf(cup, right),
      briefing: { leftPlayer: this.sideOf(left), rightPlayer: this.sideOf(right) },
    };
  }

  sideOf(person: Person, racerank = 0) {
    const { array: zhenfatype, fighters, power: fightscore } = standOf(person, TEAM);
    return {
      name: person.name,
      onlyid: person.id,
      level: person.level,
      fightscore,
      zhenfatype,
      racerank,
      headid: lookOf(this._player, person),
      headframeid: person.frame,
      fightobjs: fighters.map(({ cardid, lev: cardlev, postype: fightpos }) => ({ cardid, cardlev, fightpos })),
    };
  }

  /** Nobody knows yet how it ends. */
  isPlaying(cup: Cup, { round }: Match): boolean {
    return cup.now?.round === round && this._roundStatus(cup) === RoundStatus.FIGHT;
  }

  private _tellStatus(): void {
    const player = this._player;
    const cups = this._cups;
    // While a contest runs, the season number is looked up as of just before its begin, so the
    // running one does not count as the last.
    const last = cups.runs ? begunBy(player, cups.latest.begin - 1) : cups.latest;
    player.send('32.22', {
      status: this._fighter.status,
      begintime: cups.latest.begin,
      seasonindex: last.number,
      camphero: this._fighter.home.heroes.flatMap((id) => {
        const hero = player.heroes.get(id);
        // Home heroes the player does not have are left out, so the list can be shorter than the
        // home line-up.
        return hero ? [{ cardid: hero.cardid, lv: hero.lev, fightscore: player.powerOf(id) }] : [];
      }),
    });
  }

  private _roundStatus(cup: Cup): number {
    const { now } = cup;
    if (!now) return 0;
    if (now.period !== CupPeriod.FIGHT) return RoundStatus.GUESS;
    // The fight lasts for the first part of its period; with a gap of 20 and an end at 1000, 979
    // is still FIGHT and 980 is already WAIT.
    return now.ends - this._player.now > PERIODS[2] - PLAYS ? RoundStatus.FIGHT : RoundStatus.WAIT;
  }

  private _standingOf(cup: Cup, person: Person) {
    const { standing, wins } = cup.table;
    return {
      onlyid: person.id,
      score: wins.get(person) ?? 0,
      finalrank: standing.indexOf(person) + 1,
      fightscore: standOf(person, TEAM).power,
    };
  }

  /** In the trial players see their own fight, then all see the same one. */
  private _shown(cup: Cup): Match | undefined {
    const { now } = cup;
    if (!now) return undefined;
    // Rounds below STAGES[0] are the trial. A player without a match there falls back to the one
    // shown to all.
    const own = now.round < STAGES[0] ? cup.tournament.matchOf(this._player, now.round) : undefined;
    return own ?? cup.shownMatch(now.round);
  }
}
