import { Box } from '#engine';
import { canClaim, ItemTool, SendMsgTools, SysRef } from '#game';
import type { RiseTier } from './climb';

const CLAIMED = 667; // 奖励已领取
const LARGE = 1.1;
/** The first step of the way, and how much higher each next one lies. */
const LOWEST = 226;
const RISE = 32;

/** A gift on its step up the mountain. The last one is larger. */
export class RiseTierBox extends Box<RiseTier> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.boxStep.nodes.ctn.clickFunc(() => {
      const { hasGet, tpl } = this.dataSource;
      if (hasGet) SendMsgTools.messageLocalText(CLAIMED);
      else SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    });
  }

  override set dataSource(tier: RiseTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { canGet, hasGet, isFinishRwd, isNext, step, tpl } = tier;
    const { boxStep } = this.nodes;
    const { ctn: icon, imgAhead, imgDone, imgNow, imgTipRwd, labCnt } = boxStep.nodes;
    [icon.dataSource] = ItemTool.splitAsItems(tpl.rwd0);
    icon.gray = hasGet;
    icon.isFun = canGet;
    icon.scaleX = icon.scaleY = isFinishRwd ? LARGE : 1;
    boxStep.y = LOWEST - RISE * step;
    imgDone.visible = canGet;
    imgNow.visible = isNext && !canGet;
    imgAhead.visible = !isNext && !canGet;
    imgTipRwd.visible = canClaim(tier);
    labCnt.text = `${tpl.param1}`;
  }
}
