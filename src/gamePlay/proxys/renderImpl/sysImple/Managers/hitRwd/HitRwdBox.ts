import { Box } from '#engine';
import { EconomySrv, NetUtils, ReChargeTpl, StrTools, SysRef, Texts } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { HitRwdTpl } from './HitRwdTpl';

interface Offer {
  readonly tpl: HitRwdTpl;
  /** Yuan. */
  readonly price: number;
  readonly hasGet: boolean;
}

/** What a pack holds, and its price. */
export class HitRwdBox extends Box<Offer> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this.onClick);
  }

  override set dataSource(offer: Offer) {
    super.dataSource = offer;
    if (!offer) return;
    const { hasGet, price, tpl } = offer;
    const button = this.nodes.btnGet;
    button.disabled = hasGet;
    button.label = hasGet ? StrTools.getLocalText(Texts.BOUGHT) : PfApi.getMe().rmb2PFMoneyDesc(price);
    this.nodes.tip.visible = false;
    const rwds = this.nodes.rwds;
    rwds.width = Math.min(this.width, tpl.rwd.length * rwds.cellWidth - rwds.spaceX);
    rwds.x = (this.width - rwds.width) / 2;
    rwds.array = [...tpl.rwd];
  }

  private onClick(): void {
    const { rechargeID } = this.dataSource.tpl;
    const goods = ReChargeTpl.queryByID(rechargeID);
    if (goods) EconomySrv.gotoPrepay(goods);
    else {
      const lines = ['HitRwdBox.onClick 错误日志:', 'mydb_recharge_tbl 没有这一行'];
      NetUtils.submitErrorInfo([...lines, `[dataSource.tpl.rechargeID]${rechargeID}`].join('\n'));
    }
    SysRef.hitRwdManager.closeMe();
  }
}
