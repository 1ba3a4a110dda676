import { Box } from '#engine';
import { MyLogicData, QueryTools } from '#game';
import type { stBaseItemInfo } from '#netData';
import type { AssistSlot } from './AssistTpl';
import { AssistTpl } from './AssistTpl';

/** An item that is asked for, or a free place for one. */
interface Wanted {
  readonly item: stBaseItemInfo | null;
  /** Of a free place in the player's own request. */
  readonly slot?: AssistSlot;
}

export class AssistTalkBox extends Box<Wanted> {
  override set dataSource(wanted: Wanted) {
    super.dataSource = wanted;
    const { item, slot } = wanted;
    const icon = this.nodes.ctn;
    icon.visible = !!item;
    if (item) icon.dataSource = QueryTools.readItemTemplate({ dwBaseId: item.itemid, dwCount: Number(item.itemcount) });
    this.nodes.empty.visible = !item && slot !== undefined;
    this.nodes.lock.visible = !item && slot !== undefined && AssistTpl.queryVip(1, slot, MyLogicData.VipLev);
  }
}
