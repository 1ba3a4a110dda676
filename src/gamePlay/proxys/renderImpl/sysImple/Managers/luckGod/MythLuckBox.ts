import { Box } from '#engine';
import { HTMLColor, SendMsgTools, StrTools, SysRef } from '#game';
import type { LuckGodTpl } from './LuckGodTpl';
import { Operation } from './luckGodRules';

const SPENT = 700; // 累计消耗&0&鸣玉
const NOT_YET = 71; // 尚未达成条件
const LACK = HTMLColor.NUM1_ENOUGH_NOT;
const SOFT = '#5A5A5A';

interface MythTier extends Pick<LuckGodTpl, 'cost' | 'id' | 'rwd'> {
  readonly costyb: number;
  readonly hasGet: boolean;
  readonly canGet: boolean;
}

/** A reward for those who have bought enough jade. */
export class MythLuckBox extends Box<MythTier> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnBuy.on('click', this, () => {
      const { canGet, id } = this.dataSource;
      if (canGet) SysRef.sendRpcNotice('28.65', { opttype: Operation.CLAIM, prizeindex: id });
      else SendMsgTools.messageLocalText(NOT_YET);
    });
  }

  override set dataSource(tier: MythTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { canGet, cost, costyb, hasGet, rwd } = tier;
    this.nodes.labLeft.innerHTML = StrTools.getLocalText(SPENT, [cost]);
    const group = this.nodes.group;
    group.nodes.labGoal.text = `/${cost}`;
    const current = group.nodes.labCurrent;
    current.text = `${Math.min(costyb, cost)}`;
    current.color = costyb < cost ? LACK : SOFT;
    this.nodes.listRwd.array = rwd;
    this.nodes.btnBuyImg.visible = hasGet;
    const button = this.nodes.btnBuy;
    button.visible = !hasGet;
    // It still answers what is missing.
    button.gray = !canGet;
    button.nodes.imgTip.visible = canGet;
  }
}
