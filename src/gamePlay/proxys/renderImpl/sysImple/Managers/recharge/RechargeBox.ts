import { Box, Ease, Tween } from '#engine';
import type { ReChargeTpl } from '#game';
import { EconomySrv, StrTools } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { PfApi } from '#src/pf/PfApi';

interface RechargeTier {
  readonly tpl: ReChargeTpl;
  /** The first purchase is done, and its gift with it. */
  readonly hasGet: boolean;
}

const PRESS = { scale: 0.9, time: 100 };

/** Premium currency for money. The whole card buys it. */
export class RechargeBox extends Box<RechargeTier> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btn.on('click', this, this._buy);
  }

  override set dataSource(tier: RechargeTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { hasGet, tpl } = tier;
    const tip = this.nodes.tip;
    this.nodes.num.text = `×${StrTools.getCurrencyStr(tpl.yb)}`;
    this.nodes.price.text = PfApi.getMe().rmb2PFMoneyDesc(tpl.needMoney);
    this.nodes.words.text = tpl.desc;
    tip.nodes.bonus.text = `首充再赠 ${tpl.firstCharge}`;
    tip.visible = !hasGet && tpl.firstCharge > 0 && LoginInfo.varsiontype !== '1';
    this.nodes.words.visible = !tip.visible;
    this.nodes.icon.resID = `${tpl.resID}.png`;
  }

  private _buy(): void {
    if (!this.dataSource) return;
    EconomySrv.gotoPrepay(this.dataSource.tpl);
    const back = (): void => void Tween.to(this, { scaleX: 1, scaleY: 1 }, PRESS.time, { ease: Ease.bounceIn });
    Tween.to(this, { scaleX: PRESS.scale, scaleY: PRESS.scale }, PRESS.time, { ease: Ease.bounceIn, complete: back });
  }
}
