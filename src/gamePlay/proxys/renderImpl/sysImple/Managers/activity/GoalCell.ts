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
      hasNoWay: !this.leads(goal),
    };
  }

  /** What is to be done. */
  protected textOf({ tpl }: Goal): string {
    return tpl.desc;
  }
  /** Whether there is a way to where it is done. */
  protected leads({ tpl }: Goal): boolean {
    return tpl.param3 > 0;
  }
  protected override go({ tpl }: Goal): void {
    GameAction.doAction(tpl.param3);
  }
  protected override claim(goal: Goal): void {
    if (canClaim(goal)) SysRef.sendRpcNotice('28.12', { mainid: goal.tpl.mainID, subid: goal.tpl.subID });
  }
}
