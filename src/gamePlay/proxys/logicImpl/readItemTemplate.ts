import { host } from '#engine';
import { isEmpty } from '#src/game/orv/render/sysTools/utils/isEmpty';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { Framework } from '#src/kelto/framework/Framework';
import { ItemType } from '../renderImpl/sysImple/Managers/item/ItemType';
import type { ItemRecord, ItemRows } from './ItemRecord';
import { neighbours } from './neighbours';
import { EquipTpl } from './types/tpl/EquipTpl';
import { ItemTpl } from './types/tpl/ItemTpl';

/** Slots of divine gear. */
const isDivine = (slot: number): boolean => slot >= 6 && slot <= 9;

/** Attaches the item's rows and returns the same record. */
export function readItemTemplate<T extends ItemEntry & Partial<ItemRecord>>(item: T): T & ItemRecord {
  const record = item as T & ItemRecord;
  if (isEmpty(item.dwBaseId)) return record;
  const baseInfo = ItemTpl.queryByID(item.dwBaseId);
  if (!baseInfo) {
    if (Framework.getMe().isDebug) host.alert(`物品表中找不到id:${item.dwBaseId}的物品。`);
    return record;
  }
  Object.assign(record, { baseInfo, templateInfo: baseInfo });
  return Object.assign(record, rowsOf(record));
}

/** What further tables know of its kind. */
function rowsOf(item: ItemRecord): ItemRows {
  const { fateID, id, type } = item.baseInfo;
  const rows: { -readonly [K in keyof ItemRows]: unknown } = {};
  if (type === ItemType.EQUIP) {
    const equipInfo = EquipTpl.queryByID(id);
    rows.equipInfo = equipInfo;
    if (equipInfo && isDivine(equipInfo.index)) {
      rows.szTpl2 = rowOf('mydb_superweapon_tbl', id);
      rows.szTpl = entryOf('mydb_superweaponqianghua_tbl', id, item.swhislev);
    }
  }
  if (type === ItemType.CARD_FRAGMENT) rows.fragTpl = rowOf('mydb_suipian_tbl', id);
  if (fateID) rows.fateTpl = entryOf('mydb_yunshi_tbl', fateID, 1);
  if (ItemType.isChip(item)) {
    rows.chipTpl = rowOf('mydb_gudongshuxing_tbl', id);
    rows.chipTpl2 = entryOf('mydb_gudongshengji_tbl', id, item.chipInfo?.level);
  }
  if (type === ItemType.SHENBING)
    rows.shenbingTpl = TplTable.getTbl('mydb_shenbingjichu_tbl_utf8')?.getFirstTplInfo({ pieceId: id });
  if (type === ItemType.BADGE) rows.badgeTpl = neighbours.badgeManager?.getBadgeTpl(id, item.lev ?? 1);
  return rows as ItemRows;
}

// By name: their records belong to features.
const rowOf = (table: string, id: number): unknown => TplTable.getTbl(table)?.getTplInfo(id);
const entryOf = (table: string, id: number, entry = 0): unknown =>
  (rowOf(table, id) as Readonly<Record<number, unknown>> | null)?.[entry];
