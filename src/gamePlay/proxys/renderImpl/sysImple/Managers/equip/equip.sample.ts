import type { pbEquipMark, pbEquipMarkOperate, stSingleCardInfo } from '#netData';
import type { Item } from '#sample';
import { numbers, once, sample } from '#sample';

const [NO_ITEM, NO_HERO] = [1, 2];
const GEAR = 3;
const [WRONG, TOO_FEW, NOT_OPEN, PENDING] = [2, 3, 5, 6];
const DONE = 1;
const [REVERT, AWAKEN, FIRST, AGAIN, KEEP, DROP] = [2, 3, 4, 5, 6, 7];
const [MARK, ENTRIES] = [1, 2];
/** Thunder takes no marks, and chaos has no heroes. */
const CAMPS = [0, 1, 2, 4, 5];
const [FEWEST, MOST] = [2, 4];
const MOST_POINTS = 10;
const WHOLE = 10_000;
/** What players have who have come so far: a set to wear, and a better piece. */
const SET = [0, 1, 2, 3];

/** Heroes wear gear; awakened pieces take a mark and entries. */
export default sample((player) => {
  const marks = new Map<string, pbEquipMark>();
  const rowOf = ({ dwBaseID }: Item) => player.row('mydb_item_equip_tbl', dwBaseID);
  const campOf = ({ cardid }: stSingleCardInfo) => player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'];

  // --- Wearing
  const wear = (id: Item['i64ItemID'], cardonlyid: number): number => {
    const item = player.kindOf(id) ? player.item(id) : undefined;
    if (!item || !rowOf(item)) return NO_ITEM;
    return player.heroes.has(cardonlyid) ? 0 : NO_HERO;
  };

  // --- What it gives
  const marked = (hero: stSingleCardInfo, { i64ItemID }: Item): string => {
    const mark = marks.get(`${i64ItemID}`);
    return mark?.mark_attr && mark.nparm === campOf(hero) ? `${mark.mark_attr.type}_${mark.mark_attr.value}` : '';
  };
  const suits = (worn: readonly Item[]): string[] =>
    player
      .table('mydb_item_equiptz_tbl')
      .filter(
        (row) => worn.filter((item) => rowOf(item)?.['suitID|d'] === row['套装ID|d']).length >= row['套装收集进度|d'],
      )
      .map((row) => row['套装属性|s']);
  const entries = (worn: readonly Item[]): string[] => {
    const points = new Map<number, number>();
    for (const { type, value } of worn.flatMap(({ i64ItemID }) => marks.get(`${i64ItemID}`)?.entry_attr ?? []))
      points.set(type, (points.get(type) ?? 0) + Number(value));
    const rows = player.table('mydb_item_equipgm_tbl');
    return [...points].flatMap(([id, sum]) => {
      const reached = rows.filter((row) => row['词条编号|d'] === id && row['激活点数|d'] <= sum);
      return reached.at(-1)?.['词条属性|s'] ?? [];
    });
  };

  // --- Marks and entries
  const roll = (most: number): number => Math.floor(Math.random() * most);
  /** A value of the range: its quarters have chances of their own. */
  const rollMark = (item: Item): pbEquipMark['mark_attr'] => {
    const row = rowOf(item)!;
    const [[type, least, most]] = numbers(row['markAttr|s']);
    const chance = roll(WHOLE);
    const quarter = Math.max(
      0,
      row['markOppo|s'].split('|').findIndex((limit) => chance < Number(limit)),
    );
    return { type, value: Math.round(least + ((most - least) * (quarter + Math.random())) / 4) };
  };
  const rollEntries = (): pbEquipMark['entry_attr'] => {
    const ids = [...new Set(player.table('mydb_item_equipgm_tbl').map((row) => row['词条编号|d']))];
    return Array.from({ length: FEWEST + roll(MOST - FEWEST + 1) }, () => ids.splice(roll(ids.length), 1)[0]).map(
      (type) => ({ type, value: 1 + roll(MOST_POINTS) }),
    );
  };
  const known = (item: Item): pbEquipMark =>
    marks.get(`${item.i64ItemID}`) ?? {
      ...{ i64ItemID: item.i64ItemID, nparm: -1, mark_attr: null, entry_attr: [], tmp_entry: [] },
    };
  const operate = ({ itemonlyid, object, operate: what }: pbEquipMarkOperate): number => {
    const item = player.item(itemonlyid);
    const row = item && rowOf(item);
    if (!item || !row) return WRONG;
    if (!row['markAttr|s']) return NOT_OPEN;
    const mark = known(item);
    const set = (change: Partial<pbEquipMark>): number => {
      marks.set(`${itemonlyid}`, { ...mark, ...change });
      player.strengthChanged(player.wearerOf(itemonlyid));
      return DONE;
    };
    if (what === KEEP || what === DROP) {
      if (!mark.tmp_entry.length) return WRONG;
      return set({ ...(what === KEEP && { entry_attr: mark.tmp_entry }), tmp_entry: [] });
    }
    const has = object === MARK ? mark.mark_attr !== null : mark.entry_attr.length > 0;
    if ((what !== FIRST && what !== AGAIN) || (object !== MARK && object !== ENTRIES) || has !== (what === AGAIN))
      return WRONG;
    if (mark.tmp_entry.length && object === ENTRIES) return PENDING;
    const [first, again] =
      object === MARK ? [row['markCost|s'], row['markRedo|s']] : [row['entryCostArr|s'], row['reEchoCostArr|s']];
    if (!player.pay(has ? again : first)) return TOO_FEW;
    if (object === MARK) {
      const nparm = CAMPS[roll(CAMPS.length)];
      player.changeItem(itemonlyid, { nparm: nparm + 100 });
      return set({ nparm, mark_attr: rollMark(item) });
    }
    return set(has ? { tmp_entry: rollEntries() } : { entry_attr: rollEntries() });
  };

  return {
    begin: (level) => {
      const grade = Math.min(12, 1 + Math.floor(level / 12));
      player.gain(
        SET.flatMap((slot) => [`${110000 + 10 * grade + slot}_3`, `${110000 + 10 * (grade + 1) + slot}_1`]).join('|'),
      );
      player.gain('206004_200|210009_60');
    },
    login: () => player.send('2.215', { info: [...marks.values()] }),
    adds: (hero) => {
      const worn = player.wornBy(hero.cardonlyid).filter((item) => (rowOf(item)?.['index|d'] ?? GEAR + 1) <= GEAR);
      const attrs = worn.flatMap((item) => [rowOf(item)?.['attrs|s'] ?? '', marked(hero, item)]);
      return { attrs: [...attrs, ...suits(worn), ...entries(worn)].filter(Boolean).join('|') };
    },
    '3.6': ({ cardonlyid, i64WearId }) => {
      const nErrorCode = wear(i64WearId, cardonlyid);
      const btPos = (!nErrorCode && rowOf(player.item(i64WearId)!)?.['index|d']) || 0;
      const i64TakeOffId = nErrorCode ? 0 : player.putOn(i64WearId, cardonlyid);
      player.send('3.19', { nErrorCode, roleIndex: cardonlyid, btPos, i64WearId, i64TakeOffId });
    },
    '3.7': ({ cardonlyid, itemid }) => {
      const thecode = player.wearerOf(itemid) === cardonlyid && cardonlyid ? 0 : NO_ITEM;
      if (!thecode) player.takeOff(itemid);
      player.send('3.16', { thecode, itemid, cardonlyid });
    },
    '3.17': ({ cardonlyid, i64EquipId }) => {
      const ids = once(i64EquipId);
      const nErrorCode = ids.map((id) => wear(id, cardonlyid)).find(Boolean) ?? 0;
      if (!nErrorCode) for (const id of ids) player.putOn(id, cardonlyid);
      player.send('3.18', { nErrorCode });
    },
    '2.214': (asked) => {
      if (asked.operate === REVERT || asked.operate === AWAKEN) return;
      const errcode = operate(asked);
      const item = player.item(asked.itemonlyid);
      const { operate: what, object, itemonlyid } = asked;
      player.send('2.214', { errcode, operate: what, object, ...(item && known(item)), itemonlyid });
    },
  };
});
