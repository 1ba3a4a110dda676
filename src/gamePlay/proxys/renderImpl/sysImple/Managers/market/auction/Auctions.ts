import type { Guild, Person, Player } from '#sample';
import { asList, guildsOf } from '#sample';
import type { Lot } from './Lot';
import { SERVER } from './Lot';

/** Its row in the calendar of guilds. */
const MARKET = 206;
const OF_GUILD = 1;
export const Status = { CLOSED: 1, HELD: 2 } as const;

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
  private readonly _guilds = guildsOf(this._player);
  /** What players have won, until they are there to take it. */
  private readonly _won = this._player.shared<{ readonly id: string; readonly lot: Lot }[]>('auctioned', () => []);

  constructor(private readonly _player: Player) {}

  /** That of the player's guild. */
  get own(): Market | undefined {
    const guild = this._guilds.of(this._player);
    return guild?.state('market', () => ({ guild, day: 0, status: Status.CLOSED, lots: [], seen: 0, last: 0 }));
  }

  tell(to: Player, { guild, lots: all, status }: Market, lots = all, isWhole = true): void {
    to.send('6.142', {
      status,
      isStatusChange: isWhole,
      endTime: to.beginOf(to.today) + this.hours[1],
      clanSaleItem: [{ ...SERVER, clanID: guild.id, saleItem: lots.map(({ info }) => info) }],
    });
  }

  tellAll(market: Market, lots?: readonly Lot[]): void {
    for (const each of this._guilds.present(market.guild)) this.tell(each, market, lots, !lots);
  }

  raise(market: Market, lot: Lot, bidder: Person, price: number): void {
    if (!lot.isLedBy(bidder)) this._payBack(lot, price);
    Object.assign(lot, { bidder, price });
    if (price >= lot.fullPrice) this.sell(lot);
    this.tellAll(market, [lot]);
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
  private _payBack(lot: Lot, price: number): void {
    const loser = this._player.players.find((each) => lot.isLedBy(each));
    if (!loser) return;
    const stake = lot.costOf(lot.price);
    if (loser.isOnline) {
      loser.gain(stake);
      loser.send('6.137', { saleID: lot.row['拍卖编号|d'], price, auctionType: OF_GUILD });
    } else
      this._guilds.reward(loser.id, stake, '竞拍退款', `你竞拍的${lot.row['物品名称|s']}被人超过了，出价随信退还。`);
  }
}
