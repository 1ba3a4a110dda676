import type { Player } from '#sample';
import { guildsOf, heraldOf, hostsOf, isLateFor, JADE, News, takeOne } from '#sample';
import type { Auctions, Market } from './Auctions';
import { Status } from './Auctions';
import { Lot } from './Lot';
import { letRobotsBid } from './letRobotsBid';

const LOTS = 10;
/** Where few can bid nobody is a rival: so many lots for each member. */
const EACH = 2;
/** Global parameter: what the hosts share of the sales, in ten-thousandths. */
const RATE = 827; // 宗门拍卖分红的比例（万分比）
/** Global parameter: the most for each of them. */
const CAP = 828; // 宗门拍卖每人分红的上限
/** Global parameter: what comes on top of the sales. */
const BASE = 845; // 宗门拍卖分红的底数

/** Opens and closes the auctions of guilds, at which their robots bid as well. */
export class AuctionEvening {
  private readonly _guilds = guildsOf(this._player);
  /** Those that are held: who has bid and left the guild still gets what they won. */
  private readonly _held = this._player.shared('markets', () => new Set<Market>());

  constructor(
    private readonly _player: Player,
    private readonly _auctions: Auctions,
  ) {}

  /** Whoever comes first in a second moves the markets on for all. */
  goOn(): void {
    const { own } = this._auctions;
    for (const each of new Set([...this._held, ...(own ? [own] : [])])) this._move(each);
  }

  private _move(market: Market): void {
    const { now, today } = this._player;
    const second = now - this._player.beginOf(today);
    const [from, until] = this._auctions.hours;
    const isHeld = second >= from && second < until;
    // Nobody may have been there when it ended.
    const isOver = market.status === Status.HELD && (!isHeld || market.day !== today);
    if (isOver) this._close(market);
    // Else whoever founds one guild after another would be alone with the goods of each.
    const begins = isHeld && market.status !== Status.HELD && !isLateFor(this._player, market.guild);
    if (begins) this._open(market);
    if (isOver || begins) this._auctions.tellAll(market);
    const passed = Math.max(0, now - market.seen);
    market.seen = now;
    if (market.status !== Status.HELD) return;
    const robots = [...market.guild.members.keys()].filter((id) => this._guilds.isRobot(id));
    letRobotsBid(
      this._auctions,
      market,
      robots.flatMap((id) => this._guilds.person(id) ?? []),
      passed,
    );
  }

  private _open(market: Market): void {
    const { serverDay, today } = this._player;
    const left = this._player.table('mydb_paimaihangitem_tbl').filter((row) => row['开服天数|d'] <= serverDay);
    const most = Math.min(LOTS, EACH * market.guild.members.size, left.length);
    market.lots = Array.from({ length: most }, () => new Lot(++market.last, takeOne(left)));
    // Also where nobody has looked yet: who comes at the end doesn't find all at its first price.
    const seen = this._player.beginOf(today) + this._auctions.hours[0];
    Object.assign(market, { status: Status.HELD, day: today, seen });
    this._held.add(market);
    heraldOf(this._player).announce(News.MARKET_OPENS);
  }

  private _close(market: Market): void {
    market.status = Status.CLOSED;
    this._held.delete(market);
    for (const lot of market.lots.filter(({ soldAt }) => !soldAt)) {
      if (lot.bidder) this._auctions.sell(lot);
      else lot.isDropped = true;
    }
    this._share(market);
  }

  private _share({ day, guild, lots }: Market): void {
    const hosts = hostsOf(guild, day);
    const sales = lots.reduce((sum, { bidder, price }) => sum + (bidder ? price : 0), 0);
    const [rate, cap, base] = [RATE, CAP, BASE].map((id) => this._player.setting(id));
    const part = Math.floor(Math.min(cap, ((sales + base) * rate) / 10_000 / hosts.size));
    for (const id of hosts) this._guilds.reward(id, `${JADE}_${part}`, '拍卖分红', '拍卖落槌了，这是你的那份分红。');
  }
}
