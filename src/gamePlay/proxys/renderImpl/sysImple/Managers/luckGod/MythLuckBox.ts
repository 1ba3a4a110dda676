import { Box, Label, List, RichText } from '#engine';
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
    this.getChildByName('btnBuy')!.on('click', this, () => {
      const { canGet, id } = this.dataSource!;
      if (canGet) SysRef.sendRpcNotice('28.65', { opttype: Operation.CLAIM, prizeindex: id });
      else SendMsgTools.messageLocalText(NOT_YET);
    });
  }

  override set dataSource(tier: MythTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { canGet, cost, costyb, hasGet, rwd } = tier;
    this.getChildByName('labLeft', RichText)!.innerHTML = StrTools.getLocalText(SPENT, [cost]);
    const group = this.getChildByName('group')!;
    group.getChildByName('labGoal', Label)!.text = `/${cost}`;
    const current = group.getChildByName('labCurrent', Label)!;
    current.text = `${Math.min(costyb, cost)}`;
    current.color = costyb < cost ? LACK : SOFT;
    this.getChildByName('listRwd', List)!.array = rwd;
    this.getChildByName('btnBuyImg')!.visible = hasGet;
    const button = this.getChildByName('btnBuy')!;
    button.visible = !hasGet;
    // It still answers what is missing.
    button.gray = !canGet;
    button.getChildByName('imgTip')!.visible = canGet;
  }
}
