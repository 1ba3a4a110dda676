import type { Int64, pbEquipMark, stSingleCardInfo } from '#netData';
import type { Item, Player } from '#sample';
import { numbers, oneOf, randomBelow, takeOne } from '#sample';

/** Thunder takes no marks, and chaos has no heroes. */
const CAMPS = [0, 1, 2, 4, 5];
/** Items carry the camp of their mark from here on. */
const MARKED = 100;
const FEWEST = 2;
const MOST = 4;
const MOST_POINTS = 10;

/** The marks and entries of a player's gear, and what heroes have of them. */
export class GearMarks {
  private readonly _marks = new Map<string, pbEquipMark>();

  constructor(private readonly _player: Player) {}

  get all(): pbEquipMark[] {
    return [...this._marks.values()];
  }

  of(i64ItemID: Int64): pbEquipMark {
    return this._marks.get(`${i64ItemID}`) ?? { i64ItemID, nparm: -1, mark_attr: null, entry_attr: [], tmp_entry: [] };
  }

  set(id: Int64, change: Partial<pbEquipMark>): void {
    const mark = { ...this.of(id), ...change };
    this._marks.set(`${id}`, mark);
    // One below says that it has only entries.
    if (change.mark_attr || change.entry_attr) this._player.changeItem(id, { nparm: mark.nparm + MARKED });
    this._player.strengthChanged(this._player.wearerOf(id));
  }

  drop(id: Int64): void {
    this._marks.delete(`${id}`);
  }

  rollMark({ dwBaseID }: Item): Partial<pbEquipMark> {
    const [[type, least, most]] = numbers(this._player.row('mydb_item_equip_tbl', dwBaseID)?.['markAttr|s']);
    return {
      nparm: oneOf(CAMPS),
      mark_attr: { type, value: Math.round(least + (most - least) * Math.random()) },
    };
  }

  rollEntries(): pbEquipMark['entry_attr'] {
    const ids = [...new Set(this._player.table('mydb_item_equipgm_tbl').map((row) => row['词条编号|d']))];
    return Array.from({ length: FEWEST + randomBelow(MOST - FEWEST + 1) }, () => ({
      type: takeOne(ids),
      value: 1 + randomBelow(MOST_POINTS),
    }));
  }

  /** Marks count for heroes of their camp, entries by the points of all that a hero wears. */
  attrsOf({ cardid, cardonlyid }: stSingleCardInfo): string {
    const camp = this._player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'];
    const worn = this._player.wornBy(cardonlyid).map(({ i64ItemID }) => this.of(i64ItemID));
    const own = worn.flatMap(({ mark_attr, nparm }) =>
      mark_attr && nparm === camp ? `${mark_attr.type}_${mark_attr.value}` : [],
    );
    const points = new Map<number, number>();
    for (const { type, value } of worn.flatMap(({ entry_attr }) => entry_attr))
      points.set(type, (points.get(type) ?? 0) + Number(value));
    const effects = Array.from(points, ([id, count]) => this._effectOf(id, count));
    return [...own, ...effects].filter(Boolean).join('|');
  }

  private _effectOf(id: number, points: number): string {
    const reached = this._player
      .table('mydb_item_equipgm_tbl')
      .filter((row) => row['词条编号|d'] === id && row['激活点数|d'] <= points);
    return reached.at(-1)?.['词条属性|s'] ?? '';
  }
}
