import type { ItemRecord } from '#game';
import { ItemTool, MyLogicData, SelectBoxTpl } from '#game';

/** Something that a box lets the player choose. */
export interface Option {
  readonly item: ItemRecord;
  /** Its place among all options, hidden ones included: the server counts so. */
  readonly index: number;
}

type Hidden = readonly (readonly number[])[];

/** Hidden until the VIP level of the first pair that names it. */
export function isHitItem(hitItems: Hidden, itemId: number): boolean {
  const [vip = 0] = hitItems.find(([, id]) => id === itemId) ?? [];
  return MyLogicData.VipLev < vip;
}

/** What a box offers to this player. */
export function optionsOf(boxId: number): Option[] {
  const row = SelectBoxTpl.queryByID(boxId);
  return ItemTool.splitAsItems(row?.items)
    .map((item, index) => ({ item, index }))
    .filter(({ item }) => !isHitItem(row?.hitItems ?? [], item.dwBaseId));
}
