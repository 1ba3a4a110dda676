import type { Guild, Item, Player } from '#sample';
import { guildsOf, sample } from '#sample';
import { TreasuryMove } from './treasury/TreasuryMove';

const PUTS = 649; // 宗门宝库每日放入的次数
const JOIN_DAYS = 655; // 入宗多少天后才能进宗门宝库
const PUTS_TODAY = 64;
const DAY = 86400;
/** Seconds for which things stay. */
const STAYS = 30 * DAY;
/** How many lots of one kind fit in. */
const MOST = 99;
/** Of these, robots take some instead of bringing more: else the treasury would be full one day. */
const PLENTY = 10;
const LOGS = 60;
const Put = {
  EC_SUCC: 0,
  EC_NOTIMES: 3,
  EC_CANT: 4,
  EC_WRONGNUM: 5,
  EC_NOITEM: 6,
  EC_FULL: 7,
  EC_JOINTIME: 8,
  EC_ETC: 9,
};
const Take = { EC_SUCC: 0, EC_CANT: 3, EC_WRONGNUM: 4, EC_NORES: 5, EC_JOINTIME: 6, EC_NOENOUGH: 7, EC_NOPACK: 9 };

interface Store {
  readonly stock: Map<number, { count: number; until: number }>;
  logs: { logtype: number; itemid: number; itemnum: number; logtime: number; playername: string }[];
}

/** Keeps what members of a guild give to each other. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const lots = player.table('mydb_guildbaoku_tbl');
  let puts = 0;
  const log = (store: Store, logtype: number, itemid: number, itemnum: number, playername = '') => {
    store.logs = [{ logtype, itemid, itemnum, logtime: player.now, playername }, ...store.logs].slice(0, LOGS);
  };
  const inStock = (store: Store, item: number): number => {
    const held = store.stock.get(item);
    return held && held.until > player.now ? held.count : 0;
  };
  const add = (store: Store, item: number, count: number) => {
    store.stock.set(item, { count: inStock(store, item) + count, until: player.now + STAYS });
  };
  /** Gear with a gem or a mark stays with its owner. */
  const handOver = (item: number, count: number): boolean => {
    if (!player.row('mydb_item_equip_tbl', item)) return player.pay(`${item}_${count}`);
    const isPlain = ({ gemstoneID, nparm }: Item): boolean => !gemstoneID && !nparm;
    const pieces = player.pilesOf(item).filter(isPlain).slice(0, count);
    return pieces.length === count && pieces.every(({ i64ItemID }) => player.use(i64ItemID));
  };
  const storeOf = (guild: Guild): Store =>
    guild.state('treasury', () => {
      const store: Store = { stock: new Map(), logs: [] };
      for (const row of lots.filter((_, i) => (i + guild.id) % 3 === 0)) {
        add(store, row['item|d'], 3 * row['treasuryItemCnt|d']);
        log(store, TreasuryMove.GIFT, row['item|d'], 3 * row['treasuryItemCnt|d']);
      }
      return store;
    });
  const entry = (item: number, { count, until }: { count: number; until: number }) => ({
    itmeid: item,
    itemnum: count,
    endtick: until,
  });
  const tellStock = (guild: Guild, to = player) =>
    to.send('6.127', { iteminfos: Array.from(storeOf(guild).stock, ([item, held]) => entry(item, held)) });
  const tellLogs = (guild: Guild, to = player) => to.send('6.128', { loginfos: storeOf(guild).logs });
  const tellPuts = () => player.send('2.2', { type: PUTS_TODAY, finalValue: puts, changed: 0 });
  /** Who has moved something is answered how much is left of that. */
  const tellAll = (guild: Guild, mover?: Player) => {
    for (const member of guilds.present(guild)) {
      if (member !== mover) tellStock(guild, member);
      tellLogs(guild, member);
    }
  };
  const isNew = (guild: Guild) => player.now - guild.member(player.id)!.joined < player.setting(JOIN_DAYS) * DAY;
  guilds.visits.set('treasury', (guild, { id }, robot) => {
    const { 'item|d': item, 'treasuryItemCnt|d': lot } = lots[(Number(id) + player.today) % lots.length];
    const store = storeOf(guild);
    const isPlenty = inStock(store, item) >= PLENTY * lot;
    // What is left stays no longer for that.
    if (isPlenty) store.stock.get(item)!.count -= lot;
    else add(store, item, lot);
    log(store, isPlenty ? TreasuryMove.TAKEN : TreasuryMove.PUT, item, lot, robot.name);
    tellAll(guild);
  });
  return {
    opensWith: 107, // 宗门宝库
    login: tellPuts,
    newDay: () => {
      puts = 0;
      tellPuts();
    },
    '6.127': () => {
      const guild = guilds.of(player);
      if (guild) tellStock(guild);
    },
    '6.128': () => {
      const guild = guilds.of(player);
      if (guild) tellLogs(guild);
    },
    '6.125': ({ itemid, itemnum }) => {
      const guild = guilds.of(player);
      const row = lots.find((lot) => lot['item|d'] === itemid);
      const put = (): number => {
        if (!guild) return Put.EC_ETC;
        if (isNew(guild)) return Put.EC_JOINTIME;
        if (!row) return Put.EC_CANT;
        const lot = row['treasuryItemCnt|d'];
        if (itemnum < lot || itemnum % lot) return Put.EC_WRONGNUM;
        // Each lot is a put, also when several come at once.
        const count = itemnum / lot;
        if (puts + count > player.setting(PUTS)) return Put.EC_NOTIMES;
        if (inStock(storeOf(guild), itemid) + itemnum > MOST * lot) return Put.EC_FULL;
        if (!handOver(itemid, itemnum)) return Put.EC_NOITEM;
        const [merit, gain] = row['treasuryAcquire|s'].split('_').map(Number);
        player.gain(`${merit}_${gain * count}`);
        puts += count;
        add(storeOf(guild), itemid, itemnum);
        log(storeOf(guild), TreasuryMove.PUT, itemid, itemnum, player.name);
        return Put.EC_SUCC;
      };
      const errcode = put();
      const held = guild && storeOf(guild).stock.get(itemid);
      player.send('6.125', { itemid, itemnum, errcode, iteminfo: held ? entry(itemid, held) : null });
      if (errcode || !guild) return;
      tellPuts();
      tellAll(guild, player);
    },
    '6.126': ({ itemid, itemnum }) => {
      const guild = guilds.of(player);
      const row = lots.find((lot) => lot['item|d'] === itemid);
      const held = guild && storeOf(guild).stock.get(itemid);
      const take = (): number => {
        if (!guild || !row || !held || held.until <= player.now) return Take.EC_CANT;
        if (isNew(guild)) return Take.EC_JOINTIME;
        const lot = row['treasuryItemCnt|d'];
        if (itemnum < lot || itemnum % lot) return Take.EC_WRONGNUM;
        if (held.count < itemnum) return Take.EC_NOENOUGH;
        if (!player.hasRoom(itemid, itemnum)) return Take.EC_NOPACK;
        const [merit, price] = row['treasuryConsume|s'].split('_').map(Number);
        if (!player.pay(`${merit}_${(price * itemnum) / lot}`)) return Take.EC_NORES;
        held.count -= itemnum;
        player.gain(`${itemid}_${itemnum}`);
        log(storeOf(guild), TreasuryMove.TAKEN, itemid, itemnum, player.name);
        return Take.EC_SUCC;
      };
      const errcode = take();
      player.send('6.126', { itemid, itemnum, errcode, iteminfo: held ? entry(itemid, held) : null });
      if (!errcode && guild) tellAll(guild, player);
    },
  };
});
