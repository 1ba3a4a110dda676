import { canClaim } from '#src/game/orv/render/sysTools/utils/claims';
import { GameAction } from '../../GameAction';
import { SysRef } from '../../SysRef';
import type { Goal } from './Goal';
import type { PerkLook } from './PerkRow';
import { PerkRow } from './PerkRow';

/** A goal of an event: claims its reward, or leads to where it is reached. */
export class GoalCell extends PerkRow<Goal> {
  protected override lookOf(goal: Goal): PerkLook {
    const { canGet, count, hasGet, need, tpl } = goal;
    return {
      text: this.textOf(goal),
      progress: [count, need],
      items: tpl.rwd0,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: !this.actionOf(goal),
      action: this.actionOf(goal),
    };
  }

  /** What is to be done. */
  protected textOf({ tpl }: Goal): string {
    return tpl.desc;
  }
  /** Where it is done; 0 is no way there. */
  protected actionOf({ tpl }: Goal): number {
    return Math.max(0, tpl.param3);
  }
  protected override go(goal: Goal): void {
    GameAction.doAction(this.actionOf(goal));
  }
  protected override claim(goal: Goal): void {
    if (canClaim(goal)) SysRef.sendRpcNotice('28.12', { mainid: goal.tpl.mainID, subid: goal.tpl.subID });
  }
}
