import type { Int64 } from '#netData';
import type { Answers, Item } from '#sample';
import { fullBagsOf, isOpenTo, noRoomFor, numbers, once, oneOf, sample } from '#sample';

const FIRST = 6;
const PLACES = 9;
const Oper = { ROLL_SKILL: 0, INTENSIFY: 1, RECAST: 2, SAVE_SKILL: 3, SAVE_RECAST: 4, RISE: 5, MELT: 6 } as const;
const Result = { NOT_FOUND: 1, TOO_FEW: 2, TOP: 4, TOO_PLAIN: 5, FELL: 18 } as const;
const WHOLE = 10_000;
/** From this level on a failure costs one. */
const RISKY = 10;
const POWER = 999;
const SKILL_PARTS = 100;
/** How many entries a piece has, by its stars. */
const ENTRIES = [0, 2, 2, 3, 3, 4];
const MASTER = 1;
/** The first of four things that a piece comes out of, and the plainest piece. */
const UNOWNED = 1390009;
const PLAINEST = 189010;
/** Of a hundred, up to which number a piece is of each kind. */
const CHANCES = [45, 75, 90, 97, 100];
const OPENS = 90;
const FIRST_ONES =
  '189020_1|189021_1|189022_1|189023_1|189010_2|189013_1|206004_400|206003_400|637600_5|210009_20|206009_40';

/** Heroes wear a second set of four: it is intensified, recast, given a skill and broken through. */
export default sample((player): Answers => {
  const gearOf = (id: number) => player.row('mydb_item_equip_tbl', id);
  const ruleOf = (id: number) => player.row('mydb_superweapon_tbl', id);
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);
  const entries = player.table('mydb_shenzhuangcitiao_tbl');
  const levelOf = (id: number, level: number) =>
    player.rowWith('mydb_superweaponqianghua_tbl', { '神装ID|d': id, '强化等级|d': level });
  const isDivine = ({ dwBaseID }: Item): boolean => (gearOf(dwBaseID)?.['index|d'] ?? 0) >= FIRST;
  const find = (id: Int64): Item | undefined => {
    const item = Number(id) ? player.item(id) : undefined;
    return item && isDivine(item) ? item : undefined;
  };
  const lying = (ids: readonly Int64[]): Item[] =>
    once(ids).flatMap((id) => (player.kindOf(id) ? (find(id) ?? []) : []));
  const joined = (...texts: (string | undefined)[]): string => texts.filter(Boolean).join('|');

  // What has no owner yet turns into a piece for its place, mostly a plain one.
  const boxes = player.shared<Record<number, () => string>>('boxes', () => ({}));
  const fullBags = fullBagsOf(player, 'open');
  for (let slot = 0; slot < 4; slot++) {
    const unowned = UNOWNED + slot;
    boxes[unowned] = () => {
      const luck = Math.random() * 100;
      return `${PLAINEST + 10 * CHANCES.findIndex((chance) => luck < chance) + slot}_1`;
    };
    // Each piece takes a place of its own.
    fullBags[unowned] = (count) =>
      noRoomFor(player, `${PLAINEST + slot}_${count}`, player.count(unowned) === count ? 1 : 0);
  }

  // --- What it is asked
  const intensify = (item: Item, useprotect: boolean): number => {
    const { dwBaseID: id, swhislev = 0, swlev = 0 } = item;
    const price = levelOf(id, swhislev);
    const now = levelOf(id, swlev);
    if (!price || !now || !levelOf(id, swlev + 1)) return Result.TOP;
    const charm = useprotect ? now['消耗保护符|s'] : '';
    if (!player.pay(joined(price['消耗道具|s'], price['消耗资源|s'], charm))) return Result.TOO_FEW;
    if (Math.random() * WHOLE < now['成功率|d']) {
      player.changeItem(item.i64ItemID, { swlev: swlev + 1, swhislev: Math.max(swhislev, swlev + 1) });
      return 0;
    }
    if (swlev >= RISKY && !charm) player.changeItem(item.i64ItemID, { swlev: swlev - 1 });
    return Result.FELL;
  };
  const recast = (item: Item): number => {
    const rule = ruleOf(item.dwBaseID);
    const star = gearOf(item.dwBaseID)?.['star|d'] ?? 1;
    if (!rule || !player.pay(joined(rule['装备重铸消耗道具|s'], rule['装备重铸消耗资源|s']))) return Result.TOO_FEW;
    const free = entries.filter((row) => row['star|d'] === star && row['lev|d'] === 0).map((row) => row['id|d']);
    const swattridpreview = Array.from({ length: ENTRIES[star] }, () => {
      const id = oneOf(free);
      free.splice(free.indexOf(id), 1);
      return id;
    });
    player.changeItem(item.i64ItemID, { swattridpreview, swrefinepreview: 1, nparm: 0 });
    return 0;
  };
  const rollSkill = (item: Item): number => {
    const rule = ruleOf(item.dwBaseID);
    if (!rule?.['是否随机技能|d']) return Result.TOO_PLAIN;
    if (!player.pay(joined(rule['随机技能消耗物品|s'], rule['随机技能消耗资源|s']))) return Result.TOO_FEW;
    const [skill, level] = oneOf(numbers(rule['随机技能池|s']));
    player.changeItem(item.i64ItemID, { nparm: skill * SKILL_PARTS + level, swrefinepreview: 0, swattridpreview: [] });
    return 0;
  };
  const save = (item: Item, isSkill: boolean): number => {
    const { nparm, swattridpreview = [], swrefinepreview } = item;
    if (isSkill ? !nparm : !swrefinepreview) return Result.NOT_FOUND;
    player.changeItem(
      item.i64ItemID,
      isSkill
        ? { swskillinfo: nparm, nparm: 0 }
        : { swattrid: swattridpreview, swattridpreview: [], swrefinepreview: 0 },
    );
    return 0;
  };

  /** What pieces give back; `invested` leaves out what they are worth without their levels. */
  const meltOf = (pieces: readonly Item[], invested = false): string => {
    const sums = new Map<number, number>();
    const add = (id: number, level: number, times: number): void => {
      const row = levelOf(id, level);
      for (const [item, count] of numbers(joined(row?.['分解获得道具|s'], row?.['分解获得资源|s'])))
        sums.set(item, (sums.get(item) ?? 0) + count * times);
    };
    for (const { dwBaseID, swhislev = 0 } of pieces) {
      add(dwBaseID, swhislev, 1);
      if (invested) add(dwBaseID, 0, -1);
    }
    return Array.from(sums, ([item, count]) => `${item}_${count}`).join('|');
  };
  const rise = (item: Item, ids: readonly Int64[]): number => {
    const rule = ruleOf(item.dwBaseID);
    const gear = gearOf(item.dwBaseID);
    const target = rule?.['目标神装id|d'] ?? 0;
    if (!rule || !gear || !gearOf(target)) return Result.TOP;
    const pieces = lying(ids).filter(({ dwBaseID, i64ItemID }) => {
      const other = gearOf(dwBaseID);
      const isAlike = other?.['star|d'] === gear['star|d'] && other['index|d'] === gear['index|d'];
      return isAlike && `${i64ItemID}` !== `${item.i64ItemID}`;
    });
    if (pieces.length !== rule['消耗神装数量|d'] || pieces.length !== ids.length) return Result.TOO_FEW;
    if (!player.pay(rule['消耗道具|s'])) return Result.TOO_FEW;
    for (const { i64ItemID } of pieces) player.use(i64ItemID);
    if (pieces.length) player.gain(meltOf(pieces, true));
    const { swattrid = [], swskillinfo = 0 } = item;
    const grown = swattrid.map((id) => {
      const entry = player.row('mydb_shenzhuangcitiao_tbl', id);
      const next = entries.find(
        (row) =>
          row['entryId|d'] === entry?.['entryId|d'] && row['star|d'] === entry['star|d'] + 1 && row['lev|d'] === 0,
      );
      return next?.['id|d'] ?? id;
    });
    const isHigher = player
      .table('mydb_superweaponskill_tbl')
      .some((row) => row['skillId|d'] * SKILL_PARTS + row['skillLev|d'] === swskillinfo + 1);
    player.changeItem(item.i64ItemID, {
      dwBaseID: target,
      swattrid: grown,
      swskillinfo: isHigher ? swskillinfo + 1 : swskillinfo,
      nparm: 0,
      swrefinepreview: 0,
      swattridpreview: [],
    });
    return 0;
  };
  const melt = (ids: readonly Int64[]): number => {
    const pieces = lying(ids);
    if (!pieces.length || pieces.length !== ids.length) return Result.NOT_FOUND;
    const back = meltOf(pieces);
    for (const { i64ItemID } of pieces) player.use(i64ItemID);
    player.gain(back);
    return 0;
  };
  const operate = (oper: number, item: Item, useprotect: boolean, ids: readonly Int64[]): number => {
    if (oper === Oper.INTENSIFY) return intensify(item, useprotect);
    if (oper === Oper.RECAST) return recast(item);
    if (oper === Oper.ROLL_SKILL) return rollSkill(item);
    if (oper === Oper.SAVE_SKILL || oper === Oper.SAVE_RECAST) return save(item, oper === Oper.SAVE_SKILL);
    return oper === Oper.RISE ? rise(item, ids) : Result.NOT_FOUND;
  };

  // --- What heroes have of it
  const skillOf = (info: number) =>
    player.rowWith('mydb_skillinfo_tbl', { 'id|d': Math.floor(info / SKILL_PARTS), 'level|d': info % SKILL_PARTS });
  const attrsOf = ({ dwBaseID, swattrid = [], swhislev = 0, swskillinfo = 0 }: Item): string[] => {
    const row = levelOf(dwBaseID, swhislev);
    const grown = swattrid.flatMap((id) => {
      const entry = player.row('mydb_shenzhuangcitiao_tbl', id);
      const now = entries.findLast(
        (each) =>
          each['entryId|d'] === entry?.['entryId|d'] && each['star|d'] === entry['star|d'] && each['lev|d'] <= swhislev,
      );
      return now ? [now['attr|s']] : [];
    });
    const power = skillOf(swskillinfo)?.['bonusCP|d'];
    return [row?.['属性|s'] ?? '', row?.['进阶属性条目|s'] ?? '', ...grown, power ? `${POWER}_${power}` : ''];
  };
  const masterOf = (worn: readonly Item[]): string => {
    if (worn.length < 4) return '';
    const lowest = Math.min(...worn.map(({ swhislev = 0 }) => swhislev));
    const rows = player.table('mydb_qianghuadashi_tbl').filter((row) => row['类型|d'] === MASTER);
    return rows.findLast((row) => row['全身强化等级需求|d'] <= lowest)?.['属性|s'] ?? '';
  };

  return {
    opensWith: 99, // 神装
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST_ONES);
    },
    heroChanged: (hero) => {
      // Taken back to fewer stars it has fewer places.
      for (const item of player.wornBy(hero.cardonlyid).filter(isDivine)) {
        const place = places.find((row) => row['格子索引|d'] === gearOf(item.dwBaseID)!['index|d'] - FIRST);
        if (place && !isOpenTo(player, hero, place)) player.takeOff(item.i64ItemID);
      }
    },
    adds: ({ cardonlyid }) => {
      const worn = player.wornBy(cardonlyid).filter(isDivine);
      // Of a skill, the power is known; what it does shows in battles.
      const hidden = joined(...worn.map(({ swskillinfo = 0 }) => skillOf(swskillinfo)?.['attrs|s']));
      return worn.length ? { attrs: joined(...worn.flatMap(attrsOf), masterOf(worn)), hidden } : {};
    },
    '3.184': ({ costitemonlyids, itemonlyid, optype, useprotect }) => {
      const item = find(itemonlyid);
      const before = item?.dwBaseID;
      const thecode =
        optype === Oper.MELT
          ? melt(costitemonlyids)
          : item
            ? operate(optype, item, useprotect, costitemonlyids)
            : Result.NOT_FOUND;
      const now = find(itemonlyid);
      player.send('3.185', {
        thecode,
        optype,
        itemonlyid,
        swattrid: now?.swattrid,
        swattridpreview: now?.swattridpreview,
        itemskillpreview: now?.nparm,
        itemrefinepreview: now?.swrefinepreview,
        itemskillinfo: now?.swskillinfo,
        itemintenlev: now?.swlev,
        itemhistoplev: now?.swhislev,
        itemnewbaseid: now?.dwBaseID !== before ? now?.dwBaseID : 0,
      });
    },
  };
});
