/*
 * Floats one short message for each entry, with the item's name and count, in the order in which
 * they are given.
 */
import type { stBaseItemInfo } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';

/** Tells of small gains that need no window. */
export function floatGains(items: readonly stBaseItemInfo[]): void {
  for (const { itemcount, itemid } of items)
    SendMsgTools.message(`获得${ItemTpl.queryByID(itemid)?.name}×${itemcount}`);
}
