/*
 * Shows one stage with its gift and its pack, and sends the taps on to the claim or the purchase.
 * Both buttons follow a number: 0 is open, 1 is already taken, and a negative gift hides its
 * button.
 */
import { Box } from '#engine';
import { claimLabel, EconomySrv, ReChargeTpl, StrTools, SysRef, Texts } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { GrowthStage } from './growthStages';

const LEFT = 67634001; // 还剩[0]份

/** A star of the chosen hero: its gift on the left, its pack on the right. */
export class GrowthStageCell extends Box<GrowthStage> {
  protected override onAwake(): void {
    super.onAwake();
    // The stage is read at the tap, not when the listener is set, so a cell given another stage
    // claims the right one.
    this.nodes.btnFree.on('click', this, () =>
      SysRef.sendRpcNotice('28.159', { heroid: 0, herotype: this.dataSource?.tpl.herotype }),
    );
    this.nodes.btnCost.on('click', this, () => {
      const goods = ReChargeTpl.queryByID(this.dataSource?.tpl.rechargeId ?? 0);
      // A pack without a row in the recharge table does nothing when tapped.
      if (goods) EconomySrv.gotoPrepay(goods);
    });
  }

  override set dataSource(stage: GrowthStage) {
    super.dataSource = stage;
    if (!stage) return;
    const { cost, free, gifts, left, tpl } = stage;
    const goods = ReChargeTpl.queryByID(tpl.rechargeId);
    const money = goods?.needMoney ?? 0;
    // Without a price in money the name of the goods stands in its place, or nothing if there are
    // no goods.
    const price = money ? PfApi.getMe().rmb2PFMoneyDesc(money) : (goods?.name ?? '');
    this.nodes.desc.text = tpl.desc;
    this.nodes.labLeft.text = StrTools.toStr(LEFT, [left]);
    this.nodes.listFree.array = tpl.freeRwd.map((item) => ({ item, got: free === 1 }));
    this.nodes.listCost.array = tpl.payRwd.map((item) => ({ item, got: cost === 1 }));
    const claim = this.nodes.btnFree;
    claim.label = free === 1 ? StrTools.getLocalText(Texts.CLAIMED) : claimLabel(gifts);
    claim.disabled = free !== 0;
    claim.visible = free >= 0;
    this.nodes.tipFree.visible = free === 0;
    const buy = this.nodes.btnCost;
    buy.disabled = cost !== 0;
    buy.priceLabel = cost === 1 ? StrTools.getLocalText(Texts.BOUGHT) : price;
    // Only a pack that costs no money gets the mark, and only until it is taken.
    this.nodes.tipCost.visible = cost === 0 && money === 0;
  }
}
