import type { Player } from '#sample';
import {
  BetRefusal,
  Cup,
  CupDesk,
  contestField,
  giveLooks,
  heraldsOf,
  News,
  opensAt,
  postOf,
  prizeAt,
  robotRow,
  sessionOf,
  standOf,
  weekdayOf,
  weekOf,
} from '#sample';
import { ACT, BARRAGE, FUNCTION, Setting, TEAM } from '../crossRules';

/** Of "mydb_huodong_tbl". */
const SCHEDULE = 2;
/** A selection, the last 64 and the last eight, in an evening. */
const STAGES = [5, 3, 3];
const PERIODS = [300, 300, 180] as const;
/** Seconds in which a fight plays; then its result shows. */
const PLAYS = 90;
const MOST = 256;
const DAYS = 7;
const DAY = 86_400;
const WEEK = DAYS * DAY;
/** From then on the day belongs to it, and not to the championship of the server. */
const NOON = 12 * 3600;
const WHOLE = 10_000;
const COIN = 701007;

const titles = { title8: 1 };

/** The contest of each week: when it takes place, who takes part, and what that brings. */
export class CrossCup {
  private readonly _needed = this._player.row('mydb_FunctionOpen_tbl', FUNCTION)!;
  private readonly _prizes = this._player.table('mydb_kuaguanjiangli_tbl_utf8');
  private readonly _session = sessionOf(this._player.row('mydb_huodong_tbl', SCHEDULE)!['开放时间|s']);
  readonly cup = Cup.of(this._player, 'servers', {
    isBetweenServers: true,
    stages: STAGES,
    periods: PERIODS,
    plays: PLAYS,
    latest: () => this._latest(),
    every: WEEK,
    bets: {
      coin: COIN,
      most: this._player.setting(Setting.MOST_BET),
      odds: this._player.setting(Setting.ODDS) / WHOLE,
    },
    entrants: () => {
      const { players, robots } = this._player.everywhere;
      const entrants = players.filter(({ level }) => level >= this._needed['开启等级|d']);
      return [...entrants, ...robots].sort((a, b) => b.power - a.power);
    },
    most: MOST,
    team: TEAM,
    from: (who) => opensAt(who, FUNCTION),
    fight: (by, against) =>
      this._player.battle({ insid: contestField(ACT), by, against, team: TEAM, theirTeam: TEAM, isPublic: true }),
    ended: (who, place) => this._reward(who, place),
  });
  readonly desk = new CupDesk(this._player, this.cup, {
    barrage: BARRAGE,
    points: this._player.setting(Setting.POINTS),
    playsThem: true,
    robotId: (robot) => -robotRow(robot),
    standOf: (who) => standOf(who, TEAM),
  });

  constructor(private readonly _player: Player) {}

  /** Whether the day belongs to it. */
  get isToday(): boolean {
    const { now, today } = this._player;
    return weekdayOf(today) === this._session.weekday && now >= this._player.beginOf(today) + NOON;
  }

  /** Seconds until the next one begins. */
  get untilNext(): number {
    return this._latest().begin + WEEK - this._player.now;
  }

  mayEnter(): boolean {
    return this._player.level >= this._needed['开启等级|d'] && this._player.serverDay > this._needed['开服天数|d'];
  }

  /** On the match that all see. */
  bet(match: number, side: number, amount: number): number {
    const { now } = this.cup;
    const shown = now && this.cup.shownMatch(now.round);
    const isShown = shown && this.mayEnter() && this.cup.idOf(shown) === match;
    return isShown ? this.cup.bet(this._player, side, amount) : BetRefusal.CLOSED;
  }

  private _latest() {
    const player = this._player;
    const past = (weekdayOf(player.today) - this._session.weekday + DAYS) % DAYS;
    const begin = player.beginOf(player.today - past) + this._session.from;
    const isAhead = begin > player.now;
    const number = weekOf(player.today - past) - Number(isAhead);
    return { number, begin: isAhead ? begin - WEEK : begin };
  }

  private _reward(who: Player, place: number): void {
    const prize = prizeAt(this._prizes, place);
    const text = `跨泽夺魁散场，你排在第${place}名。${prize ? `${prize['奖励描述|s']}。` : ''}`;
    postOf(this._player).send(who, { title: '跨泽夺魁奖励', text, items: prize?.['奖励内容|s'] });
    giveLooks(who, place, titles);
    if (place === 1) for (const herald of heraldsOf(this._player)) herald.celebrate(who, News.CROSS_CHAMPION);
  }
}
