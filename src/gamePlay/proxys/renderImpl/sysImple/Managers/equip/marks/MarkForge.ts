import type { Int64, pbEquipMarkOperate } from '#netData';
import type { Item, Player } from '#sample';
import { GOLD, numbers, once, randomBelow } from '#sample';
import type { GearMarks } from './GearMarks';
import { MarkRet } from './MarkRet';

/** What a request is about. */
export const Part = { MARK: 1, ENTRIES: 2 } as const;
const WHOLE = 10_000;
const PIECES = 3;
const AWAKENED = 3;

/** Gear awakens there; then it takes the mark of a camp and entries. */
export class MarkForge {
  constructor(
    private readonly _player: Player,
    private readonly _marks: GearMarks,
  ) {}

  /** For the first time, or `again`. */
  engrave(item: Item, part: number, again: boolean): number {
    const marks = this._marks;
    const id = item.i64ItemID;
    const row = this._rowOf(item.dwBaseID);
    const { entry_attr, mark_attr, tmp_entry } = marks.of(id);
    if (!row?.['markAttr|s']) return MarkRet.NOT_OPEN;
    if (part !== Part.MARK && part !== Part.ENTRIES) return MarkRet.WRONG;
    const isThere = part === Part.MARK ? mark_attr !== null : entry_attr.length > 0;
    if (isThere !== again) return MarkRet.WRONG;
    if (part === Part.ENTRIES && tmp_entry.length) return MarkRet.PENDING;
    const [first, next] =
      part === Part.MARK ? [row['markCost|s'], row['markRedo|s']] : [row['entryCostArr|s'], row['reEchoCostArr|s']];
    if (!this._player.pay(again ? next : first)) return MarkRet.TOO_FEW;
    if (part === Part.MARK) marks.set(id, marks.rollMark(item));
    else marks.set(id, again ? { tmp_entry: marks.rollEntries() } : { entry_attr: marks.rollEntries() });
    return MarkRet.DONE;
  }

  /** The new entries stay, or the old ones. */
  decide(id: Int64, keeps: boolean): number {
    const { tmp_entry } = this._marks.of(id);
    if (!tmp_entry.length) return MarkRet.WRONG;
    this._marks.set(id, { ...(keeps && { entry_attr: tmp_entry }), tmp_entry: [] });
    return MarkRet.DONE;
  }

  /** Gives the id of the new piece, or why there is none. */
  awaken({ costitemonlyid, targetequipbaseid }: pbEquipMarkOperate): { code: number; id: Int64 } {
    const player = this._player;
    const marks = this._marks;
    const row = this._rowOf(targetequipbaseid);
    const [[material, , price] = []] = numbers(row?.['com|s']);
    const ids = once(costitemonlyid);
    const isRight = row?.['type|d'] === AWAKENED && ids.length === PIECES;
    if (!isRight || ids.some((id) => player.kindOf(id) !== material)) return { code: MarkRet.WRONG, id: 0 };
    if (!player.pay(`${GOLD}_${price}`)) return { code: MarkRet.TOO_FEW, id: 0 };
    const chances = row['markOppo|s'].split('|').map(Number);
    const marked = ids.filter((id) => marks.of(id).mark_attr !== null).length;
    const entered = ids.filter((id) => marks.of(id).entry_attr.length > 0).length;
    for (const id of ids) this._use(id);
    player.gain(`${targetequipbaseid}_1`);
    const made = player.pilesOf(targetequipbaseid).at(-1)!;
    if (randomBelow(WHOLE) < (chances[marked] ?? 0)) marks.set(made.i64ItemID, marks.rollMark(made));
    if (randomBelow(WHOLE) < (chances[entered] ?? 0)) marks.set(made.i64ItemID, { entry_attr: marks.rollEntries() });
    return { code: MarkRet.DONE, id: made.i64ItemID };
  }

  /** It is what it was before, and the other pieces come back. */
  revert({ dwBaseID, i64ItemID }: Item): number {
    const player = this._player;
    const row = this._rowOf(dwBaseID);
    if (!row?.['awakeBeboreEquip|d']) return MarkRet.WRONG;
    if (!player.pay(row['backCostArr|s'])) return MarkRet.TOO_FEW;
    this._marks.drop(i64ItemID);
    player.changeItem(i64ItemID, { dwBaseID: row['awakeBeboreEquip|d'], nparm: 0 });
    player.award(row['awakeBackArr|s']);
    player.strengthChanged(player.wearerOf(i64ItemID));
    return MarkRet.DONE;
  }

  /** Its gem comes back. */
  private _use(id: Int64): void {
    const player = this._player;
    const gem = player.row('mydb_baoshishuxing_tbl', player.item(id)?.gemstoneID ?? 0)?.['道具ID|d'];
    if (gem) player.award(`${gem}_1`);
    player.use(id);
    this._marks.drop(id);
  }

  private _rowOf(id: number) {
    return this._player.row('mydb_item_equip_tbl', id);
  }
}
