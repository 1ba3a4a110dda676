import { Box } from '#engine';
import { SendMsgTools, StrTools, SysRef, setTexts, Texts, ViewSwitcher } from '#game';
import type { RedBagTier } from './ClanNewRedBagManager';
import { ClanRBCmd } from './ClanRBCmd';
import { ClanRedBagType } from './ClanRedBagType';

const NONE = 1482; // 暂无可以发放的福利红包
const FEN = 100;

/** A tier of packets that the player may send. */
export class ClanRedBagBox extends Box<RedBagTier> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnSend?.on('click', this, this._send);
  }

  override set dataSource(tier: RedBagTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { canNum, rechargeVal, tpl } = tier;
    const isEarned = tpl.redBagType === ClanRedBagType.RECHARGE;
    this.nodes.boxImgBg.getComponent(ViewSwitcher).changeView(`${tpl.propType || 1}`);
    setTexts(this.nodes, { bagName: tpl.redBagName, desc: tpl.desc, surplus: `${canNum}` });
    const { btnSend } = this.nodes;
    if (btnSend) {
      btnSend.gray = canNum <= 0;
      btnSend.nodes.rdTip.visible = canNum > 0;
    }
    const bar = this.nodes.proBar;
    if (!bar) return;
    bar.visible = isEarned;
    const reached = tpl.condParm ? rechargeVal % tpl.condParm : 0;
    bar.value = reached / tpl.condParm;
    const number = this.nodes.proNum!;
    number.visible = isEarned;
    number.text = StrTools.getLocalText(Texts.YUAN, [`${Math.floor(reached / FEN)}/${tpl.condParm / FEN}`]);
  }

  private _send(): void {
    const { canNum, tpl } = this.dataSource;
    if (canNum <= 0) {
      SendMsgTools.msgByID(NONE);
      return;
    }
    SysRef.sendRpcNotice(ClanRBCmd.REQ_WELFARE, { index: tpl.id });
    SysRef.sendRpcNotice('6.54');
  }
}
