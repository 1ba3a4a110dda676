import type { Int64, pbEquipMark, pbEquipMarkOperate, stSingleCardInfo } from '#netData';
import type { Item } from '#sample';
import { GOLD, numbers, once, oneOf, randomBelow, sample, takeOne } from '#sample';
import { EquipMarkOper } from './EquipMarkOper';

/** Results of "2.214". */
const Ret = {
  DONE: 1,
  WRONG: 2,
  TOO_FEW: 3,
  NOT_OPEN: 5,
  PENDING: 6,
} as const;
/** What a request is about. */
const Part = { MARK: 1, ENTRIES: 2 } as const;
/** Thunder takes no marks, and chaos has no heroes. */
const CAMPS = [0, 1, 2, 4, 5];
/** Items carry the camp of their mark from here on. */
const MARKED = 100;
const FEWEST = 2;
const MOST = 4;
const MOST_POINTS = 10;
const WHOLE = 10_000;
const PIECES = 3;
const AWAKENED = 3;

/** Gear awakens; then it takes the mark of a camp and entries. */
export default sample((player) => {
  const marks = new Map<string, pbEquipMark>();
  const rowOf = (id: number) => player.row('mydb_item_equip_tbl', id);
  const campOf = ({ cardid }: stSingleCardInfo) => player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'];
  const known = (i64ItemID: Int64): pbEquipMark =>
    marks.get(`${i64ItemID}`) ?? { i64ItemID, nparm: -1, mark_attr: null, entry_attr: [], tmp_entry: [] };
  const set = (id: Int64, change: Partial<pbEquipMark>): void => {
    const mark = { ...known(id), ...change };
    marks.set(`${id}`, mark);
    // One below says that it has only entries.
    if (change.mark_attr || change.entry_attr) player.changeItem(id, { nparm: mark.nparm + MARKED });
    player.strengthChanged(player.wearerOf(id));
  };

  // --- What the server rolls
  const rollMark = ({ dwBaseID }: Item): Partial<pbEquipMark> => {
    const [[type, least, most]] = numbers(rowOf(dwBaseID)?.['markAttr|s']);
    return {
      nparm: oneOf(CAMPS),
      mark_attr: { type, value: Math.round(least + (most - least) * Math.random()) },
    };
  };
  const rollEntries = (): pbEquipMark['entry_attr'] => {
    const ids = [...new Set(player.table('mydb_item_equipgm_tbl').map((row) => row['词条编号|d']))];
    return Array.from({ length: FEWEST + randomBelow(MOST - FEWEST + 1) }, () => ({
      type: takeOne(ids),
      value: 1 + randomBelow(MOST_POINTS),
    }));
  };

  const engrave = (item: Item, object: number, what: number): number => {
    const row = rowOf(item.dwBaseID);
    const { entry_attr, mark_attr, tmp_entry } = known(item.i64ItemID);
    if (!row?.['markAttr|s']) return Ret.NOT_OPEN;
    if (object !== Part.MARK && object !== Part.ENTRIES) return Ret.WRONG;
    const isThere = object === Part.MARK ? mark_attr !== null : entry_attr.length > 0;
    if (isThere !== (what === EquipMarkOper.AGAIN)) return Ret.WRONG;
    if (object === Part.ENTRIES && tmp_entry.length) return Ret.PENDING;
    const [first, again] =
      object === Part.MARK ? [row['markCost|s'], row['markRedo|s']] : [row['entryCostArr|s'], row['reEchoCostArr|s']];
    if (!player.pay(isThere ? again : first)) return Ret.TOO_FEW;
    if (object === Part.MARK) set(item.i64ItemID, rollMark(item));
    else set(item.i64ItemID, isThere ? { tmp_entry: rollEntries() } : { entry_attr: rollEntries() });
    return Ret.DONE;
  };
  const decide = (id: Int64, keeps: boolean): number => {
    const { tmp_entry } = known(id);
    if (!tmp_entry.length) return Ret.WRONG;
    set(id, { ...(keeps && { entry_attr: tmp_entry }), tmp_entry: [] });
    return Ret.DONE;
  };

  // --- Awakening
  /** Gives the id of the new piece, or why there is none. */
  const awaken = ({ costitemonlyid, targetequipbaseid }: pbEquipMarkOperate): { code: number; id: Int64 } => {
    const row = rowOf(targetequipbaseid);
    const [[material, , price] = []] = numbers(row?.['com|s']);
    const ids = once(costitemonlyid);
    const isRight = row?.['type|d'] === AWAKENED && ids.length === PIECES;
    if (!isRight || ids.some((id) => player.kindOf(id) !== material)) return { code: Ret.WRONG, id: 0 };
    if (!player.pay(`${GOLD}_${price}`)) return { code: Ret.TOO_FEW, id: 0 };
    const chances = row['markOppo|s'].split('|').map(Number);
    const marked = ids.filter((id) => known(id).mark_attr !== null).length;
    const entered = ids.filter((id) => known(id).entry_attr.length > 0).length;
    for (const id of ids) {
      // Gems come back.
      const gem = player.row('mydb_baoshishuxing_tbl', player.item(id)?.gemstoneID ?? 0)?.['道具ID|d'];
      if (gem) player.gain(`${gem}_1`);
      player.use(id);
      marks.delete(`${id}`);
    }
    player.gain(`${targetequipbaseid}_1`);
    const made = player.pilesOf(targetequipbaseid).at(-1)!;
    if (randomBelow(WHOLE) < (chances[marked] ?? 0)) set(made.i64ItemID, rollMark(made));
    if (randomBelow(WHOLE) < (chances[entered] ?? 0)) set(made.i64ItemID, { entry_attr: rollEntries() });
    return { code: Ret.DONE, id: made.i64ItemID };
  };
  /** It is what it was before, and the other pieces come back. */
  const revert = (item: Item): number => {
    const row = rowOf(item.dwBaseID);
    if (!row?.['awakeBeboreEquip|d']) return Ret.WRONG;
    if (!player.pay(row['backCostArr|s'])) return Ret.TOO_FEW;
    marks.delete(`${item.i64ItemID}`);
    player.changeItem(item.i64ItemID, { dwBaseID: row['awakeBeboreEquip|d'], nparm: 0 });
    player.gain(row['awakeBackArr|s']);
    player.strengthChanged(player.wearerOf(item.i64ItemID));
    return Ret.DONE;
  };

  // --- What heroes have of it
  const pointsOf = (worn: readonly Item[]): Map<number, number> => {
    const points = new Map<number, number>();
    for (const { type, value } of worn.flatMap(({ i64ItemID }) => known(i64ItemID).entry_attr))
      points.set(type, (points.get(type) ?? 0) + Number(value));
    return points;
  };
  const effectOf = ([id, points]: [number, number]): string =>
    player
      .table('mydb_item_equipgm_tbl')
      .filter((row) => row['词条编号|d'] === id && row['激活点数|d'] <= points)
      .at(-1)?.['词条属性|s'] ?? '';

  return {
    begin: () => player.gain('206004_200|210009_60'),
    shows: () => ({ equipmarks: [...marks.values()].filter(({ i64ItemID }) => player.wearerOf(i64ItemID)) }),
    login: () => player.send('2.215', { info: [...marks.values()] }),
    adds: (hero) => {
      const worn = player.wornBy(hero.cardonlyid);
      const own = worn
        .map(({ i64ItemID }) => known(i64ItemID))
        .flatMap(({ mark_attr, nparm }) =>
          mark_attr && nparm === campOf(hero) ? `${mark_attr.type}_${mark_attr.value}` : [],
        );
      return { attrs: [...own, ...[...pointsOf(worn)].map(effectOf)].filter(Boolean).join('|') };
    },
    '2.214': (asked) => {
      const { itemonlyid, object, operate } = asked;
      if (operate === EquipMarkOper.AWAKEN) {
        const { code, id } = awaken(asked);
        player.send('2.214', { ...known(id), errcode: code, operate, object, itemonlyid: id });
        return;
      }
      const item = player.item(itemonlyid);
      const actions: Readonly<Record<number, (piece: Item) => number>> = {
        [EquipMarkOper.REVERT]: revert,
        [EquipMarkOper.FIRST]: (piece) => engrave(piece, object, operate),
        [EquipMarkOper.AGAIN]: (piece) => engrave(piece, object, operate),
        [EquipMarkOper.KEEP]: () => decide(itemonlyid, true),
        [EquipMarkOper.DROP]: () => decide(itemonlyid, false),
      };
      const errcode = (item && actions[operate]?.(item)) ?? Ret.WRONG;
      player.send('2.214', { ...known(itemonlyid), errcode, operate, object, itemonlyid });
    },
  };
});
