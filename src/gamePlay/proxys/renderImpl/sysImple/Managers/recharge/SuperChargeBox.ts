import type { Goal } from '#game';
import { GoalCell, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

/** A sum to be paid in an event. */
export class SuperChargeBox extends GoalCell {
  protected override textOf({ tpl }: Goal): string {
    return PfApi.getMe().changePriceUnit(tpl.desc, false);
  }

  protected override leads(): boolean {
    return true;
  }

  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
