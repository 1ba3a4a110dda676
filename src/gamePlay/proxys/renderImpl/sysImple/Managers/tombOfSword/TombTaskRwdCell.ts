import { Box, Button, List, RichText } from '#engine';
import { GoalProgressComp, ItemTool, StrTools, SysRef } from '#game';
import type { Milestone } from './TombRwdPanel';
import { BIT } from './TombRwdPanel';
import { Claim, TombAsk } from './tombRules';

const [GET, FAR] = [68, 243];

/** A reward for the stars of a chapter. */
export class TombTaskRwdCell extends Box<Milestone> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btn')!.on('click', this, this._claim);
  }

  override set dataSource(milestone: Milestone) {
    super.dataSource = milestone;
    if (!milestone) return;
    const { isGet, num, tpl } = milestone;
    this.getChildByName('finish')!.visible = isGet === Claim.GOT;
    const button = this.getChildByName('btn', Button)!;
    button.visible = isGet !== Claim.GOT;
    button.disabled = isGet !== Claim.DUE;
    button.label = StrTools.getLocalText(isGet === Claim.DUE ? GET : FAR);
    this.getChildByName('desc', RichText)!.innerHTML = StrTools.formatHTML(tpl.task, '#242424', 22);
    const progress = this.getChildByName('boxProgress')!.getComponent(GoalProgressComp)!;
    progress.setProgress(num, tpl.starNum, { overflow: true });
    this.getChildByName('listRwd', List)!.array = ItemTool.splitAsItems(tpl.rwd).map((ctn) => ({ ctn }));
  }

  private _claim(): void {
    const { chapter, starNum } = this.dataSource!.tpl;
    SysRef.sendRpcNotice('2.162', { nQuerytype: TombAsk.CHAPTER, nParm1: chapter, nParm2: starNum / BIT });
  }
}
