import { Box, Button, List, RichText } from '#engine';
import { GoalProgressComp, ItemTool, StrTools, SysRef } from '#game';
import type { TombRewardTpl } from './TombRewardTpl';
import type { DayTier } from './tombRules';
import { Claim, TombAsk } from './tombRules';

const GET = 68;

/** What so many stars give each day. */
export class TombDayBox extends Box<DayTier<TombRewardTpl>> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btn')!.on('click', this, () =>
      SysRef.sendRpcNotice('2.162', { nQuerytype: TombAsk.DAY, nParm1: this.dataSource!.tpl.id }),
    );
  }

  override set dataSource(tier: DayTier<TombRewardTpl>) {
    super.dataSource = tier;
    if (!tier) return;
    const { cot, tpl } = tier;
    this.getChildByName('star', RichText)!.innerHTML = StrTools.formatHTML(tpl.task, '#242424', 22);
    this.getChildByName('drs', RichText)!.innerHTML = StrTools.formatHTML(tpl.drc, '#5A5A5A', 20);
    const progress = this.getChildByName('boxProgress')!.getComponent(GoalProgressComp)!;
    progress.setProgress(SysRef.tombOfSwordManager.stars, tpl.starLevel, { overflow: true });
    this.getChildByName('rwd', List)!.array = ItemTool.splitAsItems(tpl.rwd).map((ctn) => ({ ctn }));
    const button = this.getChildByName('btn', Button)!;
    button.visible = cot === Claim.DUE;
    button.label = StrTools.getLocalText(GET);
    this.getChildByName('tip')!.visible = cot === Claim.FAR;
    this.getChildByName('state')!.visible = cot === Claim.GOT;
  }
}
