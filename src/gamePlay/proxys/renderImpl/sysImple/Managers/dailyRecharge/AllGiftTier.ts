/*
 * Shows one tier of an article and asks the server for its gift on a tap; the claim button is
 * visible only while the goal can be claimed.
 */
import { Box } from '#engine';
import type { Goal } from '#game';
import { canClaim, ItemTool, SysRef } from '#game';

/** What so many purchases bring: a tap claims it. */
export class AllGiftTier extends Box<Goal> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.claim.on('click', this, () => {
      const { mainID: mainid, subID: subid } = this.dataSource.tpl;
      SysRef.sendRpcNotice('28.12', { mainid, subid });
    });
  }

  override set dataSource(goal: Goal) {
    super.dataSource = goal;
    if (!goal) return;
    // Only the first item of the reward is shown.
    const [item] = ItemTool.splitAsItems(goal.tpl.rwd0);
    this.nodes.ctn.dataSource = item;
    this.nodes.got.visible = goal.hasGet;
    this.nodes.claim.visible = canClaim(goal);
    this.nodes.num.text = `${goal.need}`;
  }
}
