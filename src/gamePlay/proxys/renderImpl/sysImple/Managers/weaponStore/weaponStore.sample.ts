import type { pbShenbingInfo, stBaseItemInfo } from '#netData';
import type { Chance, Deed, Row } from '#sample';
import { boughtWith, draw, JADE, numbers, Payment, Pets, Retold, sample, shelfLocksOf } from '#sample';
import { WeaponAsk } from './WeaponAsk';

const Result = { DONE: 1, NO_WEAPON: 2, TOO_FEW: 3, LAST: 4, WRONG: 5, STAR_FIRST: 6 } as const;
const ORE = 701150;
const CAP = 807; // 神兵阁每周可用鸣玉开匣的次数
const PRICE = 808; // 神兵阁开匣一次的鸣玉
const CHEAP_TEN = 811; // 神兵阁优惠日开十次用几个道具
const MONDAY = 813;
const ZONE = 8 * 3600;
const WHOLE = 10_000;
/** What the tasks of their stars count. */
const TASKS: Partial<Record<Deed, number>> = {
  arenaWin: 2,
  summonTimes: 3,
  guildBoss: 4,
  expedition: 5,
};
const HUNTED = 1;
const WORN = 6;
/** What weapons add to outside battles, in the order of their own kinds: gold, hero experience and experience from hunts. */
const EASED = [8, 9, 1];
const OPENS = 43;
/** Its goods in the shop ask for boxes that are open. */
const SHELF = 19;
/** Of who begins at a higher level: keys, fire, and pieces for a few weapons. */
const GIFT = '209201_40|209202_20|640180_2000|170001_60|170005_30|170010_40|170013_35|170016_50|170002_9';

/** Opens boxes for pieces, and makes and raises weapons of them. */
export default sample((player) => {
  const weapons = player.table('mydb_shenbingjichu_tbl_utf8');
  const levelOf = (id: number, level: number) =>
    player.rowWith('mydb_shenbinshengji_tbl', { '神兵ID|d': id, '神兵等级|d': level });
  const stars = player.table('mydb_shenbinshengxing_tbl');
  const payment = new Payment(player);
  const owned = new Map<number, pbShenbingInfo>();
  /** Of all time, and of this week. */
  let spent = 0;
  let bought = 0;
  /** Of hunts, that make no whole hour yet. */
  let minutes = 0;
  let told = '';
  const results = new Retold(player);

  const pieces = (): stBaseItemInfo[] =>
    weapons
      .map(({ '指定碎片id|d': itemid }) => ({ itemid, itemcount: player.count(itemid) }))
      .filter(({ itemcount }) => itemcount > 0);
  const tell = (): void => {
    const infos = [...owned.values()];
    const suipian = pieces();
    told = JSON.stringify(suipian);
    player.send('3.194', { infos, suipian, delRes: spent, shenbingRes: player.count(ORE), shenbingOpenBox: bought });
  };
  const starOf = (id: number, star: number, awake: number) =>
    stars.find((row) => row['神兵ID|d'] === id && row['星级|d'] === star && row['是否觉醒|d'] === awake);

  /** What a weapon gives to every hero. */
  const attrsOf = ({ nAwake, nId, nLev, nStar, nTaskVal }: pbShenbingInfo): string[] => {
    const row = starOf(nId, nStar, nAwake);
    const times = row?.['任务参数|d'] ? Math.floor(nTaskVal / row['任务参数|d']) : 0;
    const [[type, each] = []] = numbers(row?.['单次任务英雄属性|s'] ?? '');
    return [
      levelOf(nId, nLev)?.['属性|s'] ?? '',
      row?.['英雄属性|s'] ?? '',
      times && type ? `${type}_${each * times}` : '',
    ];
  };

  Pets.of(player).strengthenBy(() => ({
    attrs: [...owned.values()]
      .map(({ nAwake, nId, nStar }) => starOf(nId, nStar, nAwake)?.['战灵属性|s'] ?? '')
      .filter(Boolean)
      .join('|'),
  }));

  // --- Weapons
  const make = (weapon: Row<'mydb_shenbingjichu_tbl_utf8'>): number => {
    const nId = weapon['神兵id|d'];
    if (owned.has(nId)) return Result.LAST;
    if (!player.pay(weapon['神兵激活|s'])) return Result.TOO_FEW;
    owned.set(nId, { nId, nAwake: 0, nLev: 1, nStar: 1, nTaskVal: 0 });
    return Result.DONE;
  };
  const levelUp = (own: pbShenbingInfo): number => {
    const next = levelOf(own.nId, own.nLev + 1);
    if (!next) return Result.LAST;
    if (next['升级所需星级|d'] > own.nStar) return Result.STAR_FIRST;
    const cost = next['升级消耗资源|s'];
    if (!player.pay(cost)) return Result.TOO_FEW;
    spent += numbers(cost)[0]?.[1] ?? 0;
    owned.set(own.nId, { ...own, nLev: own.nLev + 1 });
    return Result.DONE;
  };
  const raise = (own: pbShenbingInfo, isStar: boolean, Parm2OnlyId: number[], Parm2Item: number[]): number => {
    const isGrown = !levelOf(own.nId, own.nLev + 1);
    const row = isStar ? starOf(own.nId, own.nStar + 1, 0) : starOf(own.nId, own.nStar, 1);
    if (!row || own.nAwake) return Result.LAST;
    if (!isStar && !isGrown) return Result.STAR_FIRST;
    // Heroes alone pay for stars.
    if (isStar && Parm2Item.length) return Result.WRONG;
    const price = { named: '', ofCamp: row['升星材料|s'], items: row['升星碎片|s'] };
    const code = payment.take(0, price, { Parm1OnlyId: [], Parm1Item: [], Parm2OnlyId, Parm2Item });
    if (code) return Result.WRONG;
    owned.set(own.nId, isStar ? { ...own, nStar: own.nStar + 1 } : { ...own, nAwake: 1 });
    return Result.DONE;
  };

  const progress = (task: number, count: number): void => {
    let isChanged = false;
    let isStronger = false;
    for (const own of owned.values()) {
      const row = starOf(own.nId, own.nStar, own.nAwake);
      if (row?.['任务类型|d'] !== task || own.nTaskVal >= row['任务上限|d']) continue;
      const before = own.nTaskVal;
      own.nTaskVal = Math.min(row['任务上限|d'], before + count);
      isChanged = true;
      const each = row['任务参数|d'] || Number.POSITIVE_INFINITY;
      isStronger ||= Math.floor(own.nTaskVal / each) > Math.floor(before / each);
    }
    if (isChanged) tell();
    if (isStronger) player.allStrengthChanged();
  };

  // --- Boxes
  const isOpen = (index: number): boolean => {
    const box = player.row('mydb_shenbingtanbao_tbl', index);
    if (!box || box['敬请期待|d'] || player.serverDay < box['开服天数|d']) return false;
    return player.level >= box['玩家等级|d'] && spent >= box['已消耗资源|d'];
  };
  shelfLocksOf(player)[SHELF] = (box) => !isOpen(box);
  const keysFor = (draws: number): number => {
    const weekday = new Date((player.now + ZONE) * 1000).getUTCDay() || 7;
    const isCheap = draws === 10 && player.setting(MONDAY + weekday - 1) === 1;
    return isCheap ? player.setting(CHEAP_TEN) : draws;
  };
  const pay = (key: number, draws: number): boolean => {
    if (player.pay(`${key}_${keysFor(draws)}`)) return true;
    if (bought + draws > player.setting(CAP) || !player.pay(`${JADE}_${player.setting(PRICE) * draws}`)) return false;
    bought += draws;
    // What jade buys is this; the boxes come with it.
    player.gain(boughtWith(player, draws));
    return true;
  };
  /** Some of the pieces are of the weapon wished for instead. */
  const openBox = (chances: readonly Chance[], wish: number, rate: number): stBaseItemInfo => {
    const { count, item } = draw(chances, Math.random());
    const isPiece = (id: number): boolean => weapons.some((weapon) => weapon['指定碎片id|d'] === id);
    const isGranted = isPiece(item) && isPiece(wish) && Math.random() * WHOLE < rate;
    const wished = isGranted ? chances.find((chance) => chance.item === wish) : null;
    return { itemid: wished?.item ?? item, itemcount: wished?.count ?? count };
  };

  /** Mails, events and shops give pieces as well. */
  const tellPieces = (): void => {
    if (JSON.stringify(pieces()) !== told) tell();
  };

  return {
    opensWith: 133, // 神兵阁
    passes: tellPieces,
    begin: (level) => {
      if (level >= OPENS) player.gain(GIFT);
    },
    login: () => {
      tell();
      results.tellAgain();
    },
    adds: () => ({ attrs: [...owned.values()].flatMap(attrsOf).filter(Boolean).join('|') }),
    eases: (kind) =>
      [...owned.values()]
        .map(({ nAwake, nId, nStar }) => starOf(nId, nStar, nAwake))
        .reduce((sum, row) => sum + (row && EASED[row['特殊类型|d'] - 1] === kind ? row['特殊类型数值|d'] : 0), 0),
    newDay: (isNewWeek) => {
      if (isNewWeek) bought = 0;
      progress(WORN, 1);
      tell();
    },
    did: (what, count) => {
      if (what === 'huntMinutes') {
        const hours = Math.floor((minutes + count) / 60);
        minutes = (minutes + count) % 60;
        if (hours) progress(HUNTED, hours);
      }
      const task = TASKS[what as Deed];
      if (task) progress(task, count);
      tellPieces();
    },
    '3.195': ({ etype, parm, Parm2Item, Parm2OnlyId }) => {
      const weapon = player.row('mydb_shenbingjichu_tbl_utf8', parm);
      if (!weapon) return;
      const own = owned.get(parm);
      let code: number = Result.NO_WEAPON;
      if (etype === WeaponAsk.ACTIVATE) code = make(weapon);
      else if (own && etype === WeaponAsk.LEVEL_UP) code = levelUp(own);
      else if (own && (etype === WeaponAsk.STAR_UP || etype === WeaponAsk.AWAKEN))
        code = raise(own, etype === WeaponAsk.STAR_UP, Parm2OnlyId, Parm2Item);
      if (code === Result.DONE) {
        tell();
        player.allStrengthChanged();
      }
      player.result('3.195', code, { parm1: etype });
    },
    '3.196': ({ index, number, parm }) => {
      const box = player.row('mydb_shenbingtanbao_tbl', index);
      if (!box || !isOpen(index) || (number !== 1 && number !== 10)) return;
      const chances = numbers(box['奖励内容|s']).map(([item, count, weight]) => ({ item, count, weight }));
      const [[key]] = numbers(box['抽奖道具消耗|s']);
      if (!pay(key, number)) return;
      const items = Array.from({ length: number }, () => openBox(chances, parm, Number(box['心愿概率|s'])));
      player.gain(items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|'));
      tell();
      player.did('pass14', number);
      results.tell((told) => player.send('3.198', { type: number, items, number: told }));
    },
    '3.197': ({ items }) => {
      const [{ itemid = 0, itemcount = 0 } = {}] = items;
      const weapon = weapons.find((row) => row['指定碎片id|d'] === itemid);
      const own = weapon && owned.get(weapon['神兵id|d']);
      const count = Number(itemcount);
      // Only pieces that their weapon needs no more.
      if (!own || !Number.isInteger(count) || count <= 0) return;
      if (starOf(own.nId, own.nStar + 1, 0) || (!own.nAwake && weapon['觉醒描述|s'])) return;
      if (!player.pay(`${itemid}_${count}`)) return;
      const [[ore, each]] = numbers(weapon['碎片分解道具|s']);
      player.send('28.43', { infos: player.gain(`${ore}_${each * count}`) });
      tell();
    },
  };
});
