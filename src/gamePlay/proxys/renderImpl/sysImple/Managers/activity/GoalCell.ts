import type { Sprite } from '#engine';
import { Box, List, RichText } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { GameAction } from '../../GameAction';
import { SysRef } from '../../SysRef';
import { ItemTool } from '../item/ItemTool';
import type { Goal } from './Goal';
import { canClaim } from './Goal';
import { showReach } from './showReach';

const INK = '#242424';
const OFF = '#969696';
const TEXT = 24;

/** A goal in a list: claims its reward, or leads to where it is reached. */
export class GoalCell extends Box<Goal> {
  protected override onAwake(): void {
    super.onAwake();
    this._part('get').on('click', this, this._claim);
    this._part('go').on('click', this, () => this.go(this.dataSource));
  }

  override set dataSource(goal: Goal) {
    super.dataSource = goal;
    if (!goal) return;
    const { canGet, count, hasGet, isNext = false, need, tpl } = goal;
    const desc = UITools.getFirstChildByName(this, 'desc', RichText)!;
    desc.innerHTML = StrTools.formatHTML(this.textOf(goal), hasGet ? OFF : INK, TEXT);
    const items = UITools.getFirstChildByName(this, 'listItem', List)!;
    items.array = ItemTool.splitAsItems(tpl.rwd0);
    items.alpha = hasGet ? 0.5 : 1;
    const state = hasGet ? 'got' : canGet ? 'ready' : 'open';
    showReach(this, { state, count, need, leads: this.leads(goal), isNext });
  }

  /** What is to be done. */
  protected textOf({ tpl }: Goal): string {
    return tpl.desc;
  }
  /** Whether there is a way to where it is done. */
  protected leads({ tpl }: Goal): boolean {
    return tpl.param3 > 0;
  }
  protected go({ tpl }: Goal): void {
    GameAction.doAction(tpl.param3);
  }

  private _claim(): void {
    const goal = this.dataSource;
    if (canClaim(goal)) SysRef.sendRpcNotice('28.12', { mainid: goal.tpl.mainID, subid: goal.tpl.subID });
  }

  private _part(name: string): Sprite {
    return UITools.getFirstChildByName(this, name)!;
  }
}
