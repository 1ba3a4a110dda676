import type { Button, Sprite } from '#engine';
import { Box } from '#engine';
import type { Goal } from '#game';
import { canClaim, GameAction, ItemTool, StrTools, SysRef, UITools } from '#game';

const INK = '#242424';
const SIZE = 24;
const GAP = 14;

/** A task for a hero who arrives: claims its reward, or leads to where it is done. */
export class CardArriveItem extends Box<Goal> {
  protected override onAwake(): void {
    super.onAwake();
    for (const name of ['get', 'go']) this._part(name).on('click', this, this._act);
  }

  override set dataSource(goal: Goal) {
    super.dataSource = goal;
    if (!goal) return;
    const { canGet, count, hasGet, tpl } = goal;
    const desc = this.nodes.desc;
    desc.innerHTML = StrTools.formatHTML(tpl.desc, INK, SIZE);
    const progress = this._part('boxProgress');
    progress.x = desc.x + desc.textWidth + GAP;
    UITools.setGoalProgress(progress, count, tpl.param1);
    this.nodes.rwd.array = ItemTool.splitAsItems(tpl.rwd0);
    const leads = tpl.param3 > 0 && !canGet && !hasGet;
    this._part('go').visible = leads;
    this._part('get').visible = !leads && !hasGet;
    (this._part('get') as Button).disabled = !canGet;
    this._part('tip').visible = canClaim(goal);
    this._part('got').visible = hasGet;
  }

  private _act(): void {
    const goal = this.dataSource;
    const { mainID: mainid, param3, subID: subid } = goal.tpl;
    if (canClaim(goal)) SysRef.sendRpcNotice('28.12', { mainid, subid });
    else if (!goal.hasGet && param3 > 0) GameAction.doAction(param3);
  }

  private _part(name: string): Sprite {
    return UITools.getFirstChildByName(this, name)!;
  }
}
