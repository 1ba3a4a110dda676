import type { Button, Sprite } from '#engine';
import { Box } from '#engine';
import type { Goal } from '#game';
import { canClaim, GameAction, ItemTool, StrTools, SysRef, UITools } from '#game';

const INK = '#242424';
const SIZE = 24;
const GAP = 14;

/** So many draws, and what they bring. */
export class RecruitDeliveryTaskCell extends Box<Goal> {
  protected override onAwake(): void {
    super.onAwake();
    this._part('btnGo').on('click', this, () => GameAction.doAction(GameAction.eActionID.summonAdvance));
    this._part('btnGet').on('click', this, this._claim);
  }

  override set dataSource(goal: Goal) {
    super.dataSource = goal;
    if (!goal) return;
    const { canGet, count, hasGet, tpl } = goal;
    const desc = this.nodes.labDesc;
    desc.innerHTML = StrTools.formatHTML(tpl.desc, INK, SIZE);
    const progress = this._part('boxProgress');
    progress.x = desc.x + desc.textWidth + GAP;
    UITools.setGoalProgress(progress, Math.min(count, tpl.param1), tpl.param1);
    this.nodes.listRwd.array = ItemTool.splitAsItems(tpl.rwd0);
    this._part('btnGo').visible = !canGet;
    const claim = this._part('btnGet') as Button;
    claim.visible = !hasGet;
    claim.disabled = !canGet;
    this._part('imgGet').visible = hasGet;
    this._part('imgTip').visible = canClaim(goal);
  }

  private _claim(): void {
    const goal = this.dataSource;
    if (!goal || !canClaim(goal)) return;
    const { mainID: mainid, subID: subid } = goal.tpl;
    SysRef.sendRpcNotice('28.12', { mainid, subid });
  }

  private _part(name: string): Sprite {
    return UITools.getFirstChildByName(this, name)!;
  }
}
