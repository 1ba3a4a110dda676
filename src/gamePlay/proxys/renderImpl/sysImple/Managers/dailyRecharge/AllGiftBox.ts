/*
 * Draws one article for sale with the tiers its purchases reach, and starts the payment for it. An
 * AllGift comes in through the dataSource setter, which fills the nodes and sizes the bar; the
 * click handler later reads the same data back.
 */
import type { Button } from '#engine';
import { Box } from '#engine';
import type { ActivitySubTpl, Goal } from '#game';
import { EconomySrv, ItemTool, ReChargeTpl, StrTools, Texts, UITools } from '#game';
import { missingGoods } from './missingGoods';
import { tierBar } from './tierBar';

const WORTH = 366; // 价值&0&鸣玉

/** Something for sale, whose purchases bring further gifts. */
export interface AllGift {
  /** `count` is how often it can still be bought. */
  readonly rmbGift: { readonly tpl: ActivitySubTpl; readonly count: number; readonly hasGet: boolean };
  readonly gift: readonly Goal[];
}

export class AllGiftBox extends Box<AllGift> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, this._buy);
  }

  override set dataSource(all: AllGift) {
    super.dataSource = all;
    // A cell without data keeps its last look, since there is nothing to draw.
    if (!all) return;
    const { gift, rmbGift } = all;
    const { count, hasGet, tpl } = rmbGift;
    // With a limit of 10 and 7 left this gives 3, shown as 3/10 and passed on to the bar.
    const bought = tpl.param2 - count;
    UITools.showViewSwitcherByName(this.nodes.tx, tpl.desc);
    this.nodes.rwd.array = ItemTool.splitAsItems(tpl.rwd0);
    this.nodes.count.text = `${bought}/${tpl.param2}`;
    this.nodes.price.text = StrTools.getLocalText(WORTH, [tpl.param4]);
    this._button.disabled = hasGet || count <= 0;
    this._button.label = hasGet ? StrTools.getLocalText(Texts.BOUGHT) : (ReChargeTpl.queryByID(tpl.param1)?.name ?? '');
    const tiers = this.nodes.gift;
    tiers.array = gift;
    // From the first tier's middle to the last one's.
    this.nodes.way.width = (gift.length - 1) * tiers.cellWidth;
    const bar = this.nodes.proRwd;
    const needs = gift.map(({ need }) => need);
    // The bar and the tiers start at different x, so the offset carries the places of the tiers
    // over into the bar's own measure.
    Object.assign(bar, tierBar(needs, bought, { offset: tiers.x - bar.x, space: tiers.spaceX }));
  }

  private _buy(): void {
    // Read at the click and not when the handler is bound, so a reused cell sells what it shows
    // now.
    const { param1 } = this.dataSource.rmbGift.tpl;
    const goods = ReChargeTpl.queryByID(param1);
    if (goods) EconomySrv.gotoPrepay(goods);
    else missingGoods('AllGiftBox.checkInit', 'rmbGift.tpl.param1', param1);
  }

  private get _button(): Button {
    return this.nodes.buy;
  }
}
