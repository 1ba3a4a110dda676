import type { Int64, stSingleCardInfo } from '#netData';
import type { Answers, Bonus, Item } from '#sample';
import { JADE, noRoomFor, numbers, Payment, Peak, sample, unfitOf } from '#sample';
import { SOULS, soulsOf } from './soulsOf';

const SLOT = 4;
const OF_CAMP = 1;
const PRICE = 380; // 异宝重置的鸣玉
const Refusal = { NOT_FOUND: 1, TOO_FEW: 2, HIGHEST: 3, LEVEL_FIRST: 4, UNFIT: 8 } as const;
/** The star that opens the slot. */
const STAR = 254; // 英雄多少星才能佩戴异宝
/** Refusals to take levels back. */
const Reset = { NOT_RAISED: 2, TOO_DEAR: 3 } as const;
/** Treasures come late: the level from which on players hold some. */
const OPENS = 65;
/** What they hold at first. */
const FIRST = '181900_1|183900_1|206016_80|206011_80|206013_80|634120_20|210012_20';
const LEVELS_A_STEP = 10;

/** A treasure where it is: what it is, its level and its grade, and how to change these. */
interface Held {
  readonly id: number;
  readonly level: number;
  readonly grade: number;
  set(level: number, grade: number): void;
}

/** Heroes have a treasure of their own, and may wear another one; both can be raised. */
export default sample((player): Answers => {
  const payment = new Payment(player);
  const levelOf = (id: number, level: number) =>
    player.rowWith('mydb_yibaoqianghua_tbl_utf8', { '异宝ID|d': id, '强化等级|d': level });
  const gradeOf = (id: number, grade: number) =>
    player.rowWith('mydb_yibaojinjie_tbl', { '异宝ID|d': id, '进阶等级|d': grade });
  const formOf = ({ cardid }: Pick<stSingleCardInfo, 'cardid'>) => player.row('mydb_cardobj_tbl', cardid);
  const isTreasure = ({ dwBaseID }: Item): boolean => player.row('mydb_item_equip_tbl', dwBaseID)?.['index|d'] === SLOT;

  // The place for treasures of the bag opens with the hero's star, and some belong to one hero alone.
  unfitOf(player)[SLOT] = ({ dwBaseID }, hero) => {
    const form = formOf(player.lifted(hero));
    const owner = player.row('mydb_yibao_tbl_utf8', dwBaseID)?.['英雄绑定|d'];
    if (owner && owner !== form?.['英雄标识|d']) return Refusal.UNFIT;
    return (form?.['星级|d'] ?? 0) < player.setting(STAR) ? Refusal.UNFIT : 0;
  };

  const heldBy = (cardonlyid: number, itemId: Int64): Held | undefined => {
    const hero = player.heroes.get(cardonlyid);
    const item = Number(itemId) ? player.item(itemId) : undefined;
    if (!hero) return undefined;
    if (!Number(itemId)) {
      const id = formOf(hero)?.['异宝ID|d'];
      const { yibaolv: level = 0, yibaorank: grade = 0 } = hero;
      const set = (yibaolv: number, yibaorank: number): void => {
        player.updateHero({ cardonlyid, yibaolv, yibaorank });
        player.strengthChanged(cardonlyid);
      };
      return id ? { id, level, grade, set } : undefined;
    }
    if (!item || !isTreasure(item) || player.wearerOf(itemId) !== cardonlyid) return undefined;
    const { dwBaseID: id, gemstoneID: level = 0, nGrade: grade = 0 } = item;
    return { id, level, grade, set: (gemstoneID, nGrade) => player.changeItem(itemId, { gemstoneID, nGrade }) };
  };

  const pay = (cardonlyid: number, items: string, named: string, copies: readonly number[]): boolean => {
    const spent = { Parm1OnlyId: copies, Parm1Item: [], Parm2OnlyId: [], Parm2Item: [] };
    return payment.take(cardonlyid, { named, ofCamp: '', items }, spent) === 0;
  };
  const backOf = ({ grade, id, level }: Pick<Held, 'id' | 'level' | 'grade'>): string =>
    [levelOf(id, level)?.['返还材料|s'], gradeOf(id, grade)?.['返还材料|s']].filter(Boolean).join('|');

  /** Half of it for heroes of another camp. */
  const attrsOf = (id: number, level: number, grade: number, ownRow: string, share = 1): string[] =>
    [ownRow, levelOf(id, level)?.['基础属性|s'], gradeOf(id, grade)?.['基础属性|s']]
      .flatMap((attrs) => numbers(attrs))
      .map(([type, value]) => `${type}_${value * share}`);
  const skillOf = (id: number, level: number) =>
    numbers(levelOf(id, level)?.['强化效果|s']).map(([skill, at]) => [skill, at] as const);

  /** What heroes have of their own treasure alone, as some modes lend it with them. */
  const ownBonus = (cardid: number, level: number, grade = 0): Bonus => {
    const own = formOf({ cardid })?.['异宝ID|d'] ?? 0;
    return own ? { attrs: attrsOf(own, level, grade, '').join('|'), skills: skillOf(own, level) } : {};
  };
  player.shared<Record<string, typeof ownBonus>>('own treasures', () => ({})).bonusOf = ownBonus;

  /** Levels and grades of all treasures together. */
  const raised = new Peak(() => {
    const heroes = [...player.heroes.values()];
    const treasures = player.table('mydb_yibao_tbl_utf8').flatMap((row) => player.pilesOf(row['异宝ID|d']));
    const others = [...treasures, ...heroes.flatMap(({ cardonlyid }) => player.wornBy(cardonlyid).filter(isTreasure))];
    return (
      heroes.reduce((sum, { yibaolv = 0, yibaorank = 0 }) => sum + yibaolv + yibaorank, 0) +
      others.reduce((sum, { gemstoneID = 0, nGrade = 0 }) => sum + gemstoneID + nGrade, 0)
    );
  });
  const raise = ({ set }: Held, level: number, grade: number): void => {
    raised.rise();
    set(level, grade);
    if (!raised.rise()) return;
    player.did('jewelUp');
    player.did('jewelScore');
  };

  return {
    opensWith: {
      '3.106': 49 /* 异宝 */,
      '3.199': 140 /* 异宝进阶 */,
      '3.137': 49 /* 异宝 */,
      '3.92': 49 /* 异宝 */,
      '3.93': 49 /* 异宝 */,
      '3.108': 49 /* 异宝 */,
    },
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    // Its own one has grown with it.
    dress: (hero, level) => {
      if (level < OPENS) return;
      const yibaolv = Math.floor((level - OPENS) / LEVELS_A_STEP);
      if (levelOf(formOf(hero)?.['异宝ID|d'] ?? 0, yibaolv))
        player.updateHero({ cardonlyid: hero.cardonlyid, yibaolv });
    },
    adds: (hero) => {
      const form = formOf(hero);
      const own = form?.['异宝ID|d'] ?? 0;
      const { yibaolv: level = 0, yibaorank: grade = 0 } = hero;
      const worn = player.wornBy(hero.cardonlyid).filter(isTreasure);
      const wornAttrs = worn.flatMap(({ dwBaseID, gemstoneID = 0, nGrade = 0 }) => {
        const row = player.row('mydb_yibao_tbl_utf8', dwBaseID);
        const isOthers = row?.['异宝类型|d'] === OF_CAMP && row['阵营绑定|d'] !== form?.['阵营|d'];
        const gear = player.row('mydb_item_equip_tbl', dwBaseID)?.['attrs|s'] ?? '';
        return attrsOf(dwBaseID, gemstoneID, nGrade, gear, isOthers ? 0.5 : 1);
      });
      return {
        attrs: [...(own ? attrsOf(own, level, grade, '') : []), ...wornAttrs].join('|'),
        skills: [
          ...(own ? skillOf(own, level) : []),
          ...worn.flatMap(({ dwBaseID, gemstoneID = 0 }) => skillOf(dwBaseID, gemstoneID)),
        ],
      };
    },
    // What its own treasure was raised with isn't lost.
    returns: (hero) => {
      const { yibaolv: level = 0, yibaorank: grade = 0 } = hero;
      const items = backOf({ id: formOf(hero)?.['异宝ID|d'] ?? 0, level, grade });
      return level && items ? { items, hero: { yibaolv: 0, yibaorank: 0 } } : undefined;
    },
    '3.106': ({ cardonlyid, costcardonlyid, itemonlyid }) => {
      const held = heldBy(cardonlyid, itemonlyid);
      const newilev = (held?.level ?? 0) + 1;
      const next = held && levelOf(held.id, newilev);
      const thecode = !held
        ? Refusal.NOT_FOUND
        : !next
          ? Refusal.HIGHEST
          : pay(cardonlyid, next['强化消耗|s'], next['本体消耗|s'], costcardonlyid)
            ? 0
            : Refusal.TOO_FEW;
      if (held && !thecode) raise(held, newilev, held.grade);
      player.send('3.107', { thecode, cardonlyid, newilev });
    },
    '3.199': ({ cardonlyid, costcardonlyid, itemonlyid }) => {
      const held = heldBy(cardonlyid, itemonlyid);
      const newilev = (held?.grade ?? 0) + 1;
      const next = held && gradeOf(held.id, newilev);
      const thecode = !held
        ? Refusal.NOT_FOUND
        : levelOf(held.id, held.level + 1)
          ? Refusal.LEVEL_FIRST
          : !next
            ? Refusal.HIGHEST
            : pay(cardonlyid, next['进阶消耗|s'], next['本体消耗|s'], costcardonlyid)
              ? 0
              : Refusal.TOO_FEW;
      if (held && !thecode) raise(held, held.level, newilev);
      player.send('3.200', { thecode, cardonlyid, newilev });
    },
    '3.137': ({ cardonlyId, itemonlyid }) => {
      const held = heldBy(cardonlyId, itemonlyid);
      // One whose level was moved to another treasure still has its grade.
      const refusal = !held ? Refusal.NOT_FOUND : held.level || held.grade ? 0 : Reset.NOT_RAISED;
      const retCode = refusal || (player.pay(`${JADE}_${player.setting(PRICE)}`) ? 0 : Reset.TOO_DEAR);
      if (held && !retCode) {
        raised.rise();
        player.gain(backOf(held));
        held.set(0, 0);
      }
      player.send('3.138', { retCode, cardOnlyId: cardonlyId, itemOnlyId: itemonlyid });
    },
    '3.92': ({ index }) => {
      const recipe = player.row('mydb_hecheng_tbl', index);
      if (!recipe || recipe['面板类型|d']) return player.result('3.92', Refusal.NOT_FOUND);
      const made = `${recipe['获得物品ID|d']}_1`;
      const refusal = noRoomFor(player, made);
      if (refusal) return player.result('3.92', refusal);
      if (!player.pay(recipe['消耗材料|s'])) return player.result('3.92', Refusal.TOO_FEW);
      player.did('craft');
      player.result('3.92', 0, { items: player.gain(made) });
    },
    '3.93': ({ count, itemid }) => {
      const row = player.row('mydb_item_base_tbl_utf8', itemid);
      const souls = row ? soulsOf(row['type|d'], row['quality|d']) : 0;
      if (!souls || count < 1 || !player.pay(`${itemid}_${count}`)) return player.result('3.93', Refusal.NOT_FOUND);
      player.result('3.93', 0, { items: player.gain(`${SOULS}_${souls * count}`) });
    },
    '3.108': ({ itemonlyids }) => {
      const ids = [...new Set(itemonlyids.map(String))];
      const items = ids.flatMap((id) => (player.kindOf(id) ? (player.item(id) ?? []) : []));
      const thecode = ids.length && items.length === ids.length && items.every(isTreasure) ? 0 : Refusal.NOT_FOUND;
      if (!thecode)
        for (const { dwBaseID: id, gemstoneID: level = 0, i64ItemID, nGrade: grade = 0 } of items) {
          player.use(i64ItemID);
          player.gain(
            [player.row('mydb_yibao_tbl_utf8', id)?.['分解获得|s'], backOf({ id, level, grade })]
              .filter(Boolean)
              .join('|'),
          );
        }
      player.send('3.109', { thecode });
    },
  };
});
