import { hostPage } from '#engine';
import { Framework } from '../../../kelto/framework/Framework';
import type { ItemEntry } from '../renderImpl/sysImple/Managers/item/ItemEntry';
import type { ItemRecord } from './ItemRecord';
import { EquipTpl } from './types/tpl/EquipTpl';
import { ItemTpl } from './types/tpl/ItemTpl';

const GEAR = 1;

/** Attaches the item's rows and returns the same record. */
export function readItemTemplate(item: ItemEntry & Partial<ItemRecord>): ItemRecord {
  if (!item.dwBaseId) return item as ItemRecord;
  const row = ItemTpl.queryByID(item.dwBaseId);
  if (!row && Framework.getInstance().isDebug) hostPage.alert(`物品表中找不到id:${item.dwBaseId}的物品。`);
  const equipInfo = row?.type === GEAR ? EquipTpl.queryByID(item.dwBaseId) : undefined;
  return Object.assign(item, { baseInfo: row, templateInfo: row, equipInfo }) as unknown as ItemRecord;
}
