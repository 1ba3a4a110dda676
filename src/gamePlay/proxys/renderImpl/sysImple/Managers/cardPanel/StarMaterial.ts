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
  private _shown = { dwBaseId: 0, dwCount: 1, cardId: 0 };

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.choose?.());
  }

  override get dataSource(): StarSlot | null {
    return super.dataSource;
  }
  override set dataSource(slot: StarSlot | null) {
    super.dataSource = slot;
    if (this.nodes.ctn) this.nodes.ctn.mouseEnabled = false;
    if (slot) this.showCount();
  }

  showCount(): void {
    const slot = this.dataSource;
    const label = this.nodes.labCnt;
    if (!slot || !label) return;
    this._showPicture(slot);
    label.text = `${slot.curCount}/${slot.count}`;
    label.color = slot.curCount < slot.count ? LACKS : ENOUGH;
    const dot = this.nodes.imgTip;
    if (dot) dot.visible = slot.tip && slot.curCount < slot.count;
  }

  private _showPicture({ dwBaseId, id, isCard, payer, standIn }: StarSlot): void {
    const grid = this.nodes.ctn;
    if (!grid) return;
    const cardId = isCard && !standIn ? id : (payer ?? 0);
    const item = cardId ? 0 : standIn || (dwBaseId ?? id);
    if (cardId === this._shown.cardId && item === this._shown.dwBaseId) return;
    this._shown = { dwBaseId: item, dwCount: 1, cardId };
    grid.dataSource = this._shown;
  }
}

/** Where to get what is short: a pack for low heroes, if there is one. */
export function explain({ count, dwBaseId, id, isCard }: StarSlot, card: Card | null): void {
  if (!isCard && ItemTool.checkIsShowRmbItemTip([{ key: dwBaseId ?? id, val: count }], card)) return;
  GetWayTip.getMe().openID(dwBaseId ?? (isCard ? Number(CardTpl.queryByID(id)?.actID ?? id) : id));
}
