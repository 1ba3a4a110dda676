import type { Guild, Person, Player } from '#sample';
import { asList, guildsOf } from '#sample';
import type { Lot } from './Lot';
import { SERVER } from './Lot';

/** Its row in the calendar of guilds. */
const MARKET = 206;
/** Whose auction it was, for who is outbid. */
const OF_GUILD = 1;
const OF_ALL = 2;
/** `FOR_ALL` is what guilds have left, for everybody on the server. */
export const Status = { CLOSED: 1, HELD: 2, FOR_ALL: 3 } as const;
/** Seconds for which that lasts. */
const AFTER = 3600;

/** What a guild has up for auction. */
export interface Market {
  readonly guild: Guild;
  day: number;
  status: number;
  lots: readonly Lot[];
  /** The second up to which others have bid. */
  seen: number;
  /** Lots so far. */
  last: number;
}

/** The auctions of all guilds: who leads where, and who has won what. */
export class Auctions {
  /** Seconds of the day. */
  readonly hours = this._player.row('mydb_guildhuodong_tbl', MARKET)!['活动时间|s'].split('|').map(Number);
  /** Until when what is left is for all. */
  readonly end = this.hours[1] + AFTER;
  private readonly _guilds = guildsOf(this._player);
  /** At which the player has bid last, and when. */
  private _last: { readonly market: Market; readonly day: number } | undefined;
  /** What players have won, until they are there to take it. */
  private readonly _won = this._player.shared<{ readonly id: string; readonly lot: Lot }[]>('auctioned', () => []);

  constructor(private readonly _player: Player) {}

  /** That of the player's guild. */
  get own(): Market | undefined {
    const guild = this._guilds.of(this._player);
    return guild && this.of(guild);
  }

  of(guild: Guild): Market {
    return guild.state('market', () => ({ guild, day: 0, status: Status.CLOSED, lots: [], seen: 0, last: 0 }));
  }

  /** Whoever has bid in one guild tonight doesn't buy in the next one, too: not even where friends have founded many. */
  isGuestAt(market: Market): boolean {
    const { _last: last } = this;
    return market.status === Status.HELD && last?.day === market.day && last.market !== market;
  }

  /** The player has bid there. */
  note(market: Market): void {
    if (market.status === Status.HELD) this._last = { market, day: market.day };
  }

  /** All that is up for auction, or single lots that have changed. */
  tell(to: Player, status: number, sales: readonly Pick<Market, 'guild' | 'lots'>[], isWhole = true): void {
    to.send('6.142', {
      status,
      isStatusChange: isWhole,
      endTime: to.beginOf(to.today) + (status === Status.FOR_ALL ? this.end : this.hours[1]),
      clanSaleItem: sales.map(({ guild, lots }) => ({
        ...SERVER,
        clanID: guild.id,
        saleItem: lots.map(({ info }) => info),
      })),
    });
  }

  tellAll({ guild, lots: all, status }: Market, lots = all): void {
    const hearers = status === Status.FOR_ALL ? this.everybody : this._guilds.present(guild);
    for (const each of hearers) this.tell(each, status, [{ guild, lots }], lots === all);
  }

  get everybody(): readonly Player[] {
    return this._player.players.filter(({ isOnline }) => isOnline);
  }

  raise(market: Market, lot: Lot, bidder: Person, price: number): void {
    if (!lot.isLedBy(bidder)) this._payBack(lot, price, market.status === Status.FOR_ALL ? OF_ALL : OF_GUILD);
    Object.assign(lot, { bidder, price });
    if (price >= lot.fullPrice) this.sell(lot);
  }

  sell(lot: Lot): void {
    lot.soldAt = this._player.now;
    const winner = this._player.players.find((each) => lot.isLedBy(each));
    if (winner) this._won.push({ id: `${winner.id}`, lot });
  }

  /** Whoever was away takes it now. */
  deliver(): void {
    const player = this._player;
    for (const prize of this._won.filter(({ id }) => id === `${player.id}`)) {
      this._won.splice(this._won.indexOf(prize), 1);
      const items = prize.lot.row['拍卖物品|s'];
      player.gain(items);
      player.send('28.43', { infos: asList(items) });
      // Bids that were outdone have come back: only this one is spent.
      player.did('costYb', prize.lot.price);
    }
  }

  /** Robots have no purse. */
  private _payBack(lot: Lot, price: number, auctionType: number): void {
    const loser = this._player.players.find((each) => lot.isLedBy(each));
    if (!loser) return;
    const stake = lot.costOf(lot.price);
    if (loser.isOnline) {
      loser.gain(stake);
      loser.send('6.137', { saleID: lot.row['拍卖编号|d'], price, auctionType });
    } else
      this._guilds.reward(loser.id, stake, '竞拍退款', `你竞拍的${lot.row['物品名称|s']}被人超过了，出价随信退还。`);
  }
}
