import { Box } from '#engine';
import { CoinType, MyLogicData, neighboursOf, StrTools, SysRef } from '#game';
import type { GoldTpl } from './GoldTpl';

/** Its number among the advertisements. */
const AD = 3;
const neighbours = neighboursOf<{
  readonly adManager?: { canWatch(adId: number): boolean; watch(adId: number, subId: number): void };
}>();

interface GoldOffer {
  readonly tpl: GoldTpl;
  /** Purchases left today. */
  readonly time: number;
  /** Before what VIPs get on top. */
  readonly gold: number;
}

/** Gold for a price that rises with each purchase of the day. */
export class GoldBox extends Box<GoldOffer> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._buy);
    this.nodes.adBtn.on('click', this, () => neighbours.adManager?.watch(AD, this.dataSource.tpl.type));
  }

  override set dataSource(offer: GoldOffer) {
    super.dataSource = offer;
    if (!offer) return;
    const { gold, time, tpl } = offer;
    this.nodes.boxTime.nodes.labLeftCnt.text = `${time}`;
    this.nodes.boxTime.nodes.labLeftCnt.color = time > 0 ? '#147558' : '#C42424';
    this.nodes.boxTime.nodes.labTime.text = `${Math.floor(tpl.times / 60)}`;
    this.nodes.labCount.text = StrTools.getCurrencyStr(SysRef.othersManager.getInte(gold));
    const button = this.nodes.btnGet;
    const cost = tpl.costOf(time);
    button.disabled = time <= 0;
    button.nodes.dot!.visible = time > 0 && !cost;
    button.nodes.labPrice.text = cost ? `${cost.value}` : '免费';
    // Once all purchases are used up.
    const offersAd = time <= 0 && (neighbours.adManager?.canWatch(AD) ?? false);
    this.nodes.adBtn.visible = offersAd;
    button.visible = !offersAd;
    const icon = button.nodes.icon;
    icon.visible = !!cost;
    if (cost) icon.resID = CoinType.getItemIcon(cost.type);
  }

  private _buy(): void {
    const { time = 0, tpl } = this.dataSource ?? {};
    if (!tpl || time <= 0) return;
    const cost = tpl.costOf(time);
    if (cost && MyLogicData.isNotEnough([cost], true)) return;
    SysRef.goldManager.index = tpl.type - 1;
    SysRef.sendRpcNotice('28.41', { index: tpl.type });
  }
}
