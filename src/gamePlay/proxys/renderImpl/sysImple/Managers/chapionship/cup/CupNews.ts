/*
 * Sends one player the messages about the tournament, either because it moved on or because
 * something is asked for. follow compares the cup with _told, which holds what the client last
 * heard, and sends what has changed, so it can be called again and again. The other tell methods
 * send the present state without comparing. Championship shapes the fights, and the cup finds the
 * matches and bets.
 */
import type { Asked } from '#game';
import type { Match, Player } from '#sample';
import { CupPeriod, heraldOf, News, storedFight } from '#sample';
import { UpdateType } from '../championshipRules';
import type { Championship } from './Championship';
import { DAY, PLACES, WEEK, weekOfServer } from './Championship';

/** Seconds between two messages about its popularity. */
const PACE = 10;
/** Code of "16.52": there is no such fight any more. */
const GONE = 1;

/** What a player hears of the tournament. */
export class CupNews {
  /** What the client knows. */
  private readonly _told = {
    week: -1,
    isOpen: false,
    round: '',
    end: this._championship.cup.now ? -1 : this._championship.cup.number,
    popularity: 0,
  };

  constructor(
    private readonly _player: Player,
    private readonly _championship: Championship,
  ) {}

  /**
   * The cup is turned before mayEnter is checked, so this happens for a player who may not enter
   * too; such a player then hears nothing.
   */
  follow() {
    const player = this._player;
    const championship = this._championship;
    championship.cup.turn();
    if (!championship.mayEnter) return;
    const { now, number } = championship.cup;
    if (this._told.week !== number || this._told.isOpen !== !!now) this._tellOpen();
    if (now?.round === 0) heraldOf(player).announce(News.CHAMPIONSHIP_BEGINS);
    // Number, round and period make one key, such as "3 2 1", so a change in any of them sends the
    // period again. The results of a round go out when its FIGHT period is first seen.
    const round = now ? `${number} ${now.round} ${now.period}` : '';
    if (round !== this._told.round) {
      this._tellPeriod();
      if (now?.period === CupPeriod.FIGHT) this._tellResults(now.round);
    }
    // Told once for each number. If no tournament runs when this object is made, end already holds
    // the present number, so one that is long over isn't told again.
    if (!now && this._told.end !== number) {
      // Who wasn't in it knows none of them.
      if (championship.cup.tournament.matchOf(player, 0))
        player.send('16.48', {
          starttime: weekOfServer(player).begin,
          topthree: championship.chart.slice(0, PLACES.length),
        });
      this._told.end = number;
    }
    // Noted after the comparisons above, which need the former values.
    Object.assign(this._told, { week: number, isOpen: !!now, round });
    // If popularity was last told at second 100, it is due again from second 110. _tellPopularity
    // notes the time itself.
    if (now?.period === CupPeriod.BET && player.now >= this._told.popularity + PACE) this._tellPopularity();
  }

  /**
   * No week is -1 and no running round has an empty key, so follow takes both as changed. The end
   * is left as it is, so the first three aren't sent again.
   */
  tellAnew(): void {
    Object.assign(this._told, { week: -1, round: '' });
    this.follow();
  }

  /**
   * Sends the player's match of this round and of the one before. After the end it takes the last
   * two: with 7 rounds, those at 6 and 5. A round without a match keeps its entry, with nothing in
   * versusInfo.
   */
  tellRace() {
    const championship = this._championship;
    const round = championship.cup.now?.round ?? championship.cup.tournament.length - 1;
    const matches = [round, round - 1].map((at) => championship.cup.tournament.matchOf(this._player, at));
    this._player.send('16.53', {
      infos: matches.map((match) => ({ versusInfo: match && championship.fightOf(match) })),
    });
  }

  /** While all prepare, the fight before can still be watched. */
  tellFight() {
    // While round 3 is in PREPARE, the match of round 2 is shown; in its other periods, that of
    // round 3. Without a tournament betinfo is null.
    const { now } = this._championship.cup;
    const isOn = !!now && now.period !== CupPeriod.PREPARE;
    const match = now && this._championship.cup.shownMatch(isOn ? now.round : now.round - 1);
    this._player.send('16.58', {
      updatetype: isOn ? UpdateType.UPDATE : UpdateType.LAST,
      curbetcoin: this._championship.coins,
      betinfo: match ? this._betInfo(match) : null,
    });
    // A null match sends nothing here, but an undefined one would make the default parameter look
    // for the match of the current round.
    this._tellPopularity(match);
  }

  tellBets(): void {
    this._player.send('16.57', {
      curbetcoin: this._championship.coins,
      betinfos: this._championship.cup.betsOf(this._player).map(({ match }) => this._betInfo(match)),
    });
  }

  /** The player's fights, the latest first. */
  tellReports() {
    // The empty array makes flatMap drop the rounds that the player wasn't in.
    const matches = this._championship.cup.tournament.rounds.flatMap(
      (_, round) => this._championship.cup.tournament.matchOf(this._player, round) ?? [],
    );
    const infos = matches
      .filter(({ result }) => result?.fight)
      .map((match) => {
        const { fightid, left, period, right, round, winside } = this._championship.fightOf(match);
        return {
          fightid,
          winside,
          period,
          round,
          attackername: left?.name,
          enemyname: right?.name,
          attackerHeadId: left?.headId,
          enemyHeadId: right?.headId,
          attackerheadframe: left?.headframeid,
          enemyheadframe: right?.headframeid,
          attackerlevel: left?.level,
          enemylevel: right?.level,
        };
      });
    // The rounds were gathered from the first on. infos is a new array, so reversing it in place
    // leaves the tournament's rounds alone.
    this._player.send('16.46', { infos: infos.reverse() });
  }

  /**
   * An id that leads to no match, or to one without a recorded fight, is looked up as 0. Whenever
   * no record is found, the client gets GONE instead of no answer.
   */
  replay(fightid: Asked<'16.52'>['fightid']) {
    const fight = storedFight(this._player, this._championship.cup.matchBy(fightid)?.result?.fight ?? 0);
    this._player.send('16.52', fight ? { fightid, fightrecord: fight.record } : { fightid, errcode: GONE });
  }

  /**
   * While a tournament runs, the time is the beginning of this week; otherwise it is seven days
   * later.
   */
  private _tellOpen() {
    const { begin } = weekOfServer(this._player);
    this._player.send('16.54', {
      open: Number(!!this._championship.cup.now),
      nextopentime: this._championship.cup.now ? begin : begin + WEEK * DAY,
    });
  }

  /**
   * follow also comes here when the key turns empty at the end of a tournament, hence the early
   * return.
   */
  private _tellPeriod() {
    const { now } = this._championship.cup;
    if (!now) return;
    const [clperiod, roundindex] = this._championship.cup.stageOf(now.round);
    const isjoin = Number(this._championship.cup.isIn(this._player));
    this._player.send('16.49', {
      clperiod,
      roundindex,
      roundperiod: now.period,
      nextroundperiodtime: now.ends,
      isjoin,
    });
    this.tellRace();
  }

  /**
   * Covers the whole round, not just the player's match. The coins follow for those who bet in
   * this round, as their balance may have changed.
   */
  private _tellResults(round: number) {
    const championship = this._championship;
    const matches = championship.cup.tournament.rounds[round];
    this._player.send('16.59', {
      results: matches.map((match) => ({
        fightid: championship.cup.idOf(match),
        winside: championship.winsideOf(match),
        roundnum: championship.roundsOf(match),
      })),
    });
    if (championship.cup.betsOf(this._player).some(({ match }) => match.round === round))
      this._player.send('16.60', { curbetcoin: championship.coins });
  }

  private _tellPopularity(
    match = this._championship.cup.now && this._championship.cup.shownMatch(this._championship.cup.now.round),
  ) {
    if (!match) return;
    const [attackersideval, enemysideval] = this._championship.cup.popularity(match);
    this._player.send('16.45', { fightid: this._championship.cup.idOf(match), attackersideval, enemysideval });
    // Sending restarts the wait in follow, also when tellFight was the caller.
    this._told.popularity = this._player.now;
  }

  /**
   * Without a bet both numbers are 0, and 0 is also the left side, so betnum has to tell whether
   * there is a bet.
   */
  private _betInfo(match: Match) {
    const bet = this._betOn(match);
    return {
      betinfo: { betnum: bet?.amount ?? 0, betside: bet?.side ?? 0 },
      fightinfo: this._championship.fightOf(match),
    };
  }

  /**
   * Compares by identity, so the match must be the cup's own object and not a copy.
   */
  private _betOn(match: Match) {
    return this._championship.cup.betsOf(this._player).find((bet) => bet.match === match);
  }
}
