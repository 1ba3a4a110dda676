import type { Player, Pledge } from '#sample';
import { once } from '#sample';
import { COMPANY, PassCalendar } from './PassCalendar';
import { PassTrack } from './PassTrack';

/** So many come every day. */
const NEWCOMERS = 360;
const Choice = { DONE: 0, NONE: 1, MADE: 2, CLOSED: 3 } as const;

/** All reward passes of a player. */
export class Passes {
  private readonly _calendar = new PassCalendar(this._player);
  private readonly _all = this._listAll();
  /** The round in which the player was here last: whoever stays away goes with nobody. */
  private _companyRound = 0;

  constructor(private readonly _player: Player) {}

  of(kind: number): PassTrack | undefined {
    return this._all.find((pass) => pass.kind === kind);
  }

  tell(): void {
    this._player.send('13.39', { info: this._all.map(({ state }) => state) });
  }

  endDay(): void {
    this._calendar.payTasks();
  }

  startDay(): void {
    for (const pass of this._all) pass.turn();
    this._countCompany();
  }

  /** The player is here. */
  join(): void {
    this._companyRound = this._calendar.company.begintime;
    this._countCompany();
  }

  /** Where the score is no currency. */
  addPoints(kind: number, count: number): void {
    const pass = this.of(kind);
    if (!pass) return;
    pass.points += count;
    this.tell();
  }

  claim(kind: number, orders: readonly number[]): void {
    const items = this.of(kind)?.claim(once(orders));
    if (!items) return;
    this._player.award(items);
    this.tell();
  }

  choose(kind: number, round: number): void {
    const errcode = this._choose(kind, round);
    this._player.send('13.65', { type: kind, step: round, errcode });
    if (errcode === Choice.DONE) this.tell();
  }

  sells(recharge: number): boolean | Pledge {
    const sellers = this._all.filter((pass) => pass.isSoldBy(recharge));
    return !sellers.length || (sellers.map(({ offer }) => offer).find(Boolean) ?? false);
  }

  pay(recharge: number): void {
    const pass = this._all.find((each) => !each.isPaid && each.isSoldBy(recharge));
    if (!pass) return;
    pass.isPaid = true;
    this._welcome(pass);
    this.tell();
  }

  private _listAll(): readonly PassTrack[] {
    const rows = this._player.table('mydb_ZhanLing_tbl');
    const kinds = new Set(rows.map((row) => row['战令类型|d']));
    return Array.from(kinds, (kind) => {
      const own = rows.filter((row) => row['战令类型|d'] === kind);
      return new PassTrack(this._player, kind, own, this._calendar.runOf(kind));
    });
  }

  private _countCompany(): void {
    const company = this.of(COMPANY);
    if (company && this._companyRound === this._calendar.company.begintime)
      company.points = NEWCOMERS * this._calendar.companyDay;
  }

  private _choose(kind: number, round: number): number {
    const pass = this.of(kind);
    if (!pass?.isChoice) return Choice.CLOSED;
    if (pass.round) return Choice.MADE;
    if (!pass.hasRound(round)) return Choice.NONE;
    pass.round = round;
    // Whoever paid just before the last run ended has had none.
    this._welcome(pass);
    return Choice.DONE;
  }

  /** What a paid pass brings at once. */
  private _welcome({ isPaid, rows: [first] }: PassTrack): void {
    const items = isPaid && first?.['战令激活奖励|s'];
    if (items) this._player.award(items);
  }
}
