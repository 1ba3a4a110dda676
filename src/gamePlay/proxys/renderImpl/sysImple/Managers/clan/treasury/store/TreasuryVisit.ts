/*
 * Puts a player's items into the guild's treasury or takes some out, and answers each wish with a
 * code. Both ways check the guild, the time since joining and the count first; the payment is the
 * last step that can refuse, and only after it does the TreasuryStore of the guild change. The
 * number of puts is kept here for one player and starts again from 0 with startDay.
 */
import type { Guild, Item, Player } from '#sample';
import { TreasuryMove } from '../TreasuryMove';
import { TreasuryStore } from './TreasuryStore';

const PUTS = 649; // 宗门宝库每日放入的次数
const JOIN_DAYS = 655; // 入宗多少天后才能进宗门宝库
const PUTS_TODAY = 64;
const DAY = 86_400;
/** How many lots of one kind fit in. */
const MOST = 99;
/** Codes of "6.125". */
const Put = {
  EC_SUCC: 0,
  EC_NOTIMES: 3,
  EC_CANT: 4,
  EC_WRONGNUM: 5,
  EC_NOITEM: 6,
  EC_FULL: 7,
  EC_JOINTIME: 8,
  EC_ETC: 9,
} as const;
/** Codes of "6.126". */
const Take = {
  EC_SUCC: 0,
  EC_CANT: 3,
  EC_WRONGNUM: 4,
  EC_NORES: 5,
  EC_JOINTIME: 6,
  EC_NOENOUGH: 7,
  EC_NOPACK: 9,
} as const;

/** What a player brings to the treasury of their guild and takes from there. */
export class TreasuryVisit {
  private readonly _lots = this._player.table('mydb_guildbaoku_tbl');
  /** Today's. */
  private _puts = 0;

  constructor(private readonly _player: Player) {}

  tellPuts(): void {
    this._player.send('2.2', { type: PUTS_TODAY, finalValue: this._puts, changed: 0 });
  }

  startDay(): void {
    this._puts = 0;
    this.tellPuts();
  }

  put(guild: Guild | undefined, item: number, count: number): number {
    const player = this._player;
    const row = this._rowOf(item);
    if (!guild) return Put.EC_ETC;
    if (this._isNewIn(guild)) return Put.EC_JOINTIME;
    if (!row) return Put.EC_CANT;
    const store = TreasuryStore.of(guild, player);
    const lot = row['treasuryItemCnt|d'];
    if (count < lot || count % lot) return Put.EC_WRONGNUM;
    // Each lot is a put, also when several come at once.
    const puts = count / lot;
    // All or nothing: with lots of 5, a count of 15 is three puts, and if only two are left today
    // none is accepted.
    if (this._puts + puts > player.setting(PUTS)) return Put.EC_NOTIMES;
    if (store.countOf(item, player.now) + count > MOST * lot) return Put.EC_FULL;
    // Comes after the other checks because it takes the items away; whatever is refused above
    // costs the player nothing.
    if (!this._handOver(item, count)) return Put.EC_NOITEM;
    // The reward is written for one lot as id and amount: '7_20' for three lots becomes '7_60'.
    const [merit, gain] = row['treasuryAcquire|s'].split('_').map(Number);
    player.gain(`${merit}_${gain * puts}`);
    this._puts += puts;
    store.add(item, count, TreasuryMove.PUT, player.now, player.name);
    return Put.EC_SUCC;
  }

  take(guild: Guild | undefined, item: number, count: number): number {
    const player = this._player;
    const row = this._rowOf(item);
    const store = guild && TreasuryStore.of(guild, player);
    const entry = store?.entryOf(item);
    // The store also returns entries whose time has run out, so the end is compared here; at
    // endtick itself the entry is already gone.
    if (!guild || !store || !row || !entry || entry.endtick <= player.now) return Take.EC_CANT;
    if (this._isNewIn(guild)) return Take.EC_JOINTIME;
    const lot = row['treasuryItemCnt|d'];
    if (count < lot || count % lot) return Take.EC_WRONGNUM;
    if (entry.itemnum < count) return Take.EC_NOENOUGH;
    // Room is checked before the price is paid, so nobody pays for what they can't carry.
    if (!player.hasRoom(item, count)) return Take.EC_NOPACK;
    const [merit, price] = row['treasuryConsume|s'].split('_').map(Number);
    // The price is for a lot, the count is in items: at 30 a lot of 5, ten items cost 60.
    if (!player.pay(`${merit}_${(price * count) / lot}`)) return Take.EC_NORES;
    store.take(item, count, player.now, player.name);
    player.gain(`${item}_${count}`);
    return Take.EC_SUCC;
  }

  private _rowOf(item: number) {
    return this._lots.find((lot) => lot['item|d'] === item);
  }

  private _isNewIn(guild: Guild): boolean {
    // Both times are in seconds: with a setting of 2, the treasury opens 172800 seconds after
    // joining. The player must be a member of this guild, since the entry is read without a check.
    return this._player.now - guild.member(this._player.id)!.joined < this._player.setting(JOIN_DAYS) * DAY;
  }

  /** Gear with a gem or a mark stays with its owner. */
  private _handOver(item: number, count: number): boolean {
    const player = this._player;
    // What has no row in the equipment table is paid by number; gear goes piece by piece, as its
    // pieces differ.
    if (!player.row('mydb_item_equip_tbl', item)) return player.pay(`${item}_${count}`);
    const isPlain = ({ gemstoneID, nparm }: Item): boolean => !gemstoneID && !nparm;
    const pieces = player.pilesOf(item).filter(isPlain).slice(0, count);
    // With too few plain pieces the length differs, and no piece is used at all.
    return pieces.length === count && pieces.every(({ i64ItemID }) => player.use(i64ItemID));
  }
}
