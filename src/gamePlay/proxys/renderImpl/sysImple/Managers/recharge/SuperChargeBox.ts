import type { Goal } from '#game';
import { GoalCell } from '#game';
import { PfApi } from '#src/pf/PfApi';

const RECHARGE = 1056;

/** A sum to be paid in an event. */
export class SuperChargeBox extends GoalCell {
  protected override textOf({ tpl }: Goal): string {
    return PfApi.getMe().changePriceUnit(tpl.desc, false);
  }

  protected override actionOf(): number {
    return RECHARGE;
  }
}
