/*
 * Rerolls attributes and skills together. It gives `RerollPanel` the present roll beside the
 * unsaved one, with the cost, and names the operation for rolling or saving; refinements take no
 * part in the comparison.
 */
import { fuwen2UI } from '#views';
import type { Reroll } from './RerollPanel';
import { RerollPanel } from './RerollPanel';
import type { Rune } from './Rune';
import { RuneOper } from './RuneOper';
import { rollCostOf } from './rollCosts';

/** Rolls all of a rune again, until it is broken through. */
export class RuneChange extends RerollPanel<fuwen2UI> {
  constructor() {
    super(fuwen2UI);
  }

  protected rerollOf({ attrs, skills, tmpattrs, tmpskills, tpl }: Rune): Reroll {
    return {
      now: { attrs, skills },
      later: { attrs: tmpattrs, skills: tmpskills },
      costs: rollCostOf(tpl),
      counts: true,
    };
  }

  protected request(_rune: Rune, save: boolean) {
    return { optype: save ? RuneOper.SAVE : RuneOper.ROLL };
  }
}
