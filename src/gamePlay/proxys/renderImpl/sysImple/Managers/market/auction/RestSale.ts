import type { Person, Player, Row } from '#sample';
import { guildsOf, heraldOf, oneOf, takeOne } from '#sample';
import type { Auctions, Market } from './Auctions';
import { Status } from './Auctions';
import { Lot } from './Lot';
import { letRobotsBid } from './letRobotsBid';

/** Guilds without players whose leftovers come along, and what they had up for auction. */
const GUILDS = 5;
const LOTS = 10;
const WHOLE = 10_000;
/** What all hear of it, by its row of "mydb_gonggao_tbl". */
const OPENS = 69110000;

type Goods = Row<'mydb_paimaihangitem_tbl'>;

/** What guilds haven't sold: after their auctions everybody on the server can bid for it. */
export class RestSale {
  private readonly _guilds = guildsOf(this._player);
  private readonly _hall = this._player.shared('restSale', () => ({ day: 0, seen: 0, stalls: [] as Market[] }));

  constructor(
    private readonly _player: Player,
    private readonly _auctions: Auctions,
  ) {}

  get isHeld(): boolean {
    return this._hall.stalls.length > 0;
  }

  /** What a guild has there. */
  stallOf(clanID: number): Market | undefined {
    return this._hall.stalls.find(({ guild }) => guild.id === clanID);
  }

  tell(to: Player): void {
    this._auctions.tell(to, Status.FOR_ALL, this._hall.stalls);
  }

  /** Whoever comes first in a second moves it on for all. */
  goOn(): void {
    const { _hall: hall } = this;
    const { now, today } = this._player;
    const second = now - this._player.beginOf(today);
    const isTime = second >= this._auctions.hours[1] && second < this._auctions.end;
    // Nobody may have been there when it ended.
    if (this.isHeld && !(isTime && hall.day === today)) this._close();
    if (isTime && hall.day !== today) this._open();
    const passed = Math.max(0, now - hall.seen);
    hall.seen = now;
    if (!this.isHeld || !passed) return;
    const robots = this._robots;
    for (const stall of hall.stalls) letRobotsBid(this._auctions, stall, robots, passed);
  }

  private _open(): void {
    const { now, serverDay, today } = this._player;
    const rows = this._player.table('mydb_paimaihangitem_tbl').filter((row) => row['开服天数|d'] <= serverDay);
    const stalls = this._guilds.ranking.flatMap((guild, place): Market[] => {
      const { day, lots } = this._auctions.of(guild);
      const unsold = lots.filter(({ isDropped }) => isDropped).map(({ row }) => row);
      const left = day === today ? unsold : place < GUILDS ? leftOf(rows) : [];
      const goods = left.map((row, i) => new Lot(i + 1, row));
      return goods.length ? [{ guild, day: today, status: Status.FOR_ALL, lots: goods, seen: now, last: 0 }] : [];
    });
    Object.assign(this._hall, { day: today, seen: now, stalls });
    if (!this.isHeld) return;
    heraldOf(this._player).announce(OPENS);
    for (const each of this._auctions.everybody) this.tell(each);
  }

  private _close(): void {
    for (const { lots } of this._hall.stalls)
      for (const lot of lots) if (lot.bidder && !lot.soldAt) this._auctions.sell(lot);
    this._hall.stalls = [];
    for (const each of this._auctions.everybody) this._auctions.tell(each, Status.CLOSED, []);
  }

  /** A few who may bid now. */
  private get _robots(): readonly Person[] {
    const guild = oneOf([...this._guilds.all.values()]);
    return [...guild.members.keys()].flatMap((id) => (this._guilds.isRobot(id) ? (this._guilds.person(id) ?? []) : []));
  }
}

/** What nobody wanted of a guild's goods. */
function leftOf(rows: readonly Goods[]): Goods[] {
  const others = [...rows];
  const lots = Array.from({ length: Math.min(LOTS, others.length) }, () => takeOne(others));
  return lots.filter((row) => Math.random() < row['流拍概率|d'] / WHOLE);
}
