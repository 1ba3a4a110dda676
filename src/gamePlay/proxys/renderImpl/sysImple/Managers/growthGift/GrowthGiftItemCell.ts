/*
 * Shows the free gift and the pack for sale of one hero, and sends the claim or starts the
 * purchase. Setting `dataSource` redraws the whole cell from a HeroPack. The buttons look up
 * `dataSource` only when tapped, so they act on the pack shown at that moment.
 */
import type { List } from '#engine';
import { Box } from '#engine';
import { EconomySrv, MyLogicData, ReChargeTpl, StrTools, SysRef, Texts } from '#game';
import type { GrowthGiftTpl } from './GrowthGiftTpl';

/** -1: not yet, 0: now, 1: done. */
type PackState = -1 | 0 | 1;

export interface HeroPack {
  readonly info: GrowthGiftTpl;
  readonly free: PackState;
  readonly cost: PackState;
  /** Until then, in server seconds; 0 is for ever. */
  readonly lTime: number;
}

const DONE = 1;

/** Gift and pack for a star of a certain hero. */
export class GrowthGiftItemCell extends Box<HeroPack> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnFree.on('click', this, () => SysRef.sendRpcNotice('13.45', { heroid: this.dataSource.info.heroId }));
    this.nodes.btnCost.on('click', this, this._buy);
  }

  override set dataSource(pack: HeroPack) {
    super.dataSource = pack;
    // An empty value reaches the base class but leaves the earlier drawing in place.
    if (!pack) return;
    const { cost, free, info, lTime } = pack;
    this.nodes.htmlDesc.innerHTML = StrTools.formatHTML(info.desc);
    const show = (list: List, items: GrowthGiftTpl['payReward'], isDone: boolean): void => {
      list.array = items.map((item) => ({ item, got: isDone }));
      list.gray = isDone;
    };
    show(this.nodes.listFree, info.freeReward, free === DONE);
    show(this.nodes.listCost, info.payReward, cost === DONE);
    const { btnCost, btnFree } = this.nodes;
    // With an end of 1000 the pack is over from second 1001 on; an end of 0 is never over.
    const isOver = lTime > 0 && MyLogicData.data.srvSysSec > lTime;
    btnFree.label = StrTools.getLocalText(free === DONE ? Texts.CLAIMED : Texts.CLAIM);
    btnCost.label = cost === DONE ? StrTools.getLocalText(Texts.BOUGHT) : info.sPrice;
    // Only 0 enables a button: -1 and 1 both block it, as does the end of the time.
    btnFree.disabled = isOver || free !== 0;
    btnCost.disabled = isOver || cost !== 0;
    // The dot follows the free gift alone; a pack that can merely be bought doesn't light it.
    this.nodes.imgTip.visible = !btnFree.disabled;
  }

  private _buy(): void {
    const goods = ReChargeTpl.queryByID(this.dataSource.info.nrechargeid);
    // Without a recharge row for the id the tap does nothing.
    if (goods) EconomySrv.gotoPrepay(goods);
  }
}
