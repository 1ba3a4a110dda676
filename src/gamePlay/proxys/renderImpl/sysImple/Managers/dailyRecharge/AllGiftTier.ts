import { Box, Label } from '#engine';
import type { Goal, IconGrid } from '#game';
import { canClaim, ItemTool, SysRef } from '#game';

/** What so many purchases bring: a tap claims it. */
export class AllGiftTier extends Box<Goal> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('claim')!.on('click', this, () => {
      const { mainID: mainid, subID: subid } = this.dataSource!.tpl;
      SysRef.sendRpcNotice('28.12', { mainid, subid });
    });
  }

  override set dataSource(goal: Goal) {
    super.dataSource = goal;
    if (!goal) return;
    const [item] = ItemTool.splitAsItems(goal.tpl.rwd0);
    (this.getChildByName('ctn') as IconGrid).dataSource = item;
    this.getChildByName('got')!.visible = goal.hasGet;
    this.getChildByName('claim')!.visible = canClaim(goal);
    this.getChildByName('num', Label)!.text = `${goal.need}`;
  }
}
