import type { Player } from '#sample';
import { Corridor, Events, seasonOf, Welcome } from '#sample';
import type { PassRun } from './PassTrack';

/** The pass that counts all players. */
export const COMPANY = 16;
/** The pass of those who have come back. */
const RETURNED = 8;
/** That of the abyss. */
const CORRIDOR = 17;
const DAY = 86_400;

/** Type and sub type of the events that some passes belong to. */
const events: Readonly<Record<number, readonly [type: number, subType: number]>> = {
  4: [8, 28],
  7: [31, 28],
  9: [40, 9],
  10: [43, 2],
  15: [0, 15],
  19: [69, 19],
  20: [10, 30],
  21: [18, 1],
  22: [16, 2],
  23: [49, 113],
  24: [70, 187],
  25: [74, 200],
  26: [56, 138],
  27: [75, 207],
  28: [46, 104],
};
/** Parameters of the hero passes: the server's day on which one begins, and how many it runs. */
const heroPasses: Readonly<Record<number, readonly [begin: number, days: number]>> = {
  5: [444, 448], // 英雄战令第一期从开服第几天开始、英雄战令第一期的天数
  6: [445, 449], // 英雄战令第二期从开服第几天开始、英雄战令第二期的天数
};
/** Those whose rewards the player chooses: their events count tasks. */
const choices = [9, 19];
/** Passes that go with seasons of so many days. */
const seasons: Readonly<Record<number, number>> = { 3: 28, 11: 14 };

/** When passes run, if not always. */
export class PassCalendar {
  private readonly _companyDays =
    this._player.table('mydb_ZhanLing_tbl').find((row) => row['战令类型|d'] === COMPANY)?.['计时天数|d'] ?? 1;
  readonly company = this._daysFrom(() => this._player.today - this.companyDay + 1, this._companyDays);

  constructor(private readonly _player: Player) {}

  /** The same for all players: 1 on the first day of a round. */
  get companyDay(): number {
    return 1 + ((this._player.serverDay - 1) % this._companyDays);
  }

  runOf(kind: number): PassRun | null {
    const player = this._player;
    if (events[kind]) return Events.of(player).get(...events[kind]);
    if (heroPasses[kind]) {
      const [begin, days] = heroPasses[kind].map((id) => player.setting(id));
      return this._daysFrom(() => player.today - player.serverDay + begin, days);
    }
    if (kind === COMPANY) return this.company;
    if (kind === RETURNED) return Welcome.of(player);
    if (kind === CORRIDOR) return Corridor.of(player);
    return seasons[kind] ? this._seasonOf(seasons[kind]) : null;
  }

  /** Points of finished tasks are never lost. */
  payTasks(): void {
    const all = Events.of(this._player);
    for (const kind of choices) all.get(...events[kind]).payTasks();
  }

  private _daysFrom(first: () => number, days: number): PassRun {
    const player = this._player;
    return {
      get id() {
        const past = player.today - first();
        return Number(past >= 0 && past < days);
      },
      get begintime() {
        return player.beginOf(first());
      },
      get endtime() {
        return this.begintime + DAY * days;
      },
    };
  }

  private _seasonOf(days: number): PassRun {
    const player = this._player;
    return {
      id: 1,
      get begintime() {
        return seasonOf(player, days).begin;
      },
      get endtime() {
        return seasonOf(player, days).end;
      },
    };
  }
}
