import { Box } from '#engine';
import { ItemTool, SendMsgTools, SysRef } from '#game';
import type { RiseTier } from './climb';
import { isClaimable } from './climb';

const CLAIMED = 667; // 奖励已领取
const LARGE = 1.1;

/** A gift over the bar. The last one is larger. */
export class RiseTierBox extends Box<RiseTier> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.ctn.clickFunc(() => {
      const { hasGet, tpl } = this.dataSource;
      if (hasGet) SendMsgTools.messageLocalText(CLAIMED);
      else SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    });
  }

  override set dataSource(tier: RiseTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { canGet, hasGet, isFinishRwd, tpl } = tier;
    const icon = this.nodes.ctn;
    [icon.dataSource] = ItemTool.splitAsItems(tpl.rwd0);
    icon.gray = hasGet;
    icon.isFun = canGet;
    icon.scaleX = icon.scaleY = isFinishRwd ? LARGE : 1;
    this.nodes.imgTipRwd.visible = isClaimable(tier);
    this.nodes.labCnt.text = `${tpl.param1}`;
  }
}
