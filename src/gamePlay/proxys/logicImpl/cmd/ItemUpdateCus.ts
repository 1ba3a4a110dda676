/*
 * Turns an item update into a bag position and an item body shaped by `ItemCus`. A message without
 * an item throws, so readers of the result need no null check.
 */
import type { stCretUpdateItem } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import type { ItemBody } from './ItemCus';
import { ItemCus } from './ItemCus';

export interface ItemUpdate {
  readonly btPosition: number;
  readonly item: ItemBody;
}

export class ItemUpdateCus implements ICmdCustomizer {
  customizeBody({ btPosition, item }: stCretUpdateItem): ItemUpdate {
    if (!item) throw new Error('"3.2" has no item');
    return { btPosition, item: new ItemCus().customizeBody(item) };
  }
}
