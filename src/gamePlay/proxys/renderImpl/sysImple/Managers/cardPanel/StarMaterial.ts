import { Box } from '#engine';
import type { Card } from '../card/cardBase/Card';
import { CardTpl } from '../card/tpl/CardTpl';
import { ItemTool } from '../item/ItemTool';
import { GetWayTip } from '../tips/GetWayTip';
import type { StarSlot } from './StarSlot';

const ENOUGH = '#147558';
const LACKS = '#C42424';

/** What a star costs: certain heroes, any of a camp, or items. */
export class StarMaterial extends Box<StarSlot> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.choose?.());
  }

  override get dataSource(): StarSlot | null {
    return super.dataSource;
  }
  override set dataSource(slot: StarSlot | null) {
    super.dataSource = slot;
    if (!slot) return;
    const grid = this.nodes.ctn;
    if (grid) {
      grid.mouseEnabled = false;
      const cardId = slot.isCard && !slot.standIn ? slot.id : 0;
      const dwBaseId = cardId ? 0 : slot.standIn || (slot.dwBaseId ?? slot.id);
      grid.dataSource = { dwBaseId, dwCount: 1, cardId };
    }
    this.showCount();
  }

  showCount(): void {
    const slot = this.dataSource;
    const label = this.nodes.labCnt;
    if (!slot || !label) return;
    label.text = `${slot.curCount}/${slot.count}`;
    label.color = slot.curCount < slot.count ? LACKS : ENOUGH;
    const dot = this.nodes.imgTip;
    if (dot) dot.visible = slot.tip && slot.curCount < slot.count;
  }
}

/** Where to get what is short: a pack for low heroes, if there is one. */
export function explain({ count, dwBaseId, id, isCard }: StarSlot, card: Card | null): void {
  if (!isCard && ItemTool.checkIsShowRmbItemTip([{ key: dwBaseId ?? id, val: count }], card)) return;
  GetWayTip.getMe().openID(dwBaseId ?? (isCard ? Number(CardTpl.queryByID(id)?.actID ?? id) : id));
}
