import type { Army } from '#server/battle/Army';
import type { Rules } from '#server/game/Rules';
import type { LivedDay } from '../LivedDay';
import { sum } from '../sum';
import { battleOf, dayOf } from './plan';

const BOUTS = 24;
/** The first ones only look for where it is even. */
const SEARCH = 8;
/** By how much a bout corrects what was taken for even; others ever less. */
const STEP = 0.35;
const THIRDS = 3;
/** Life, attack and defence, in ten-thousandths. */
const GROWING = [6, 4, 5];
/** So many days before and after the planned one teams are asked, too: strength grows in leaps. */
const AROUND = 3;
/** In the first days it grows fast: fewer then. */
const DAYS_FOR_EACH = 3;

/** Trial bouts of lived teams against the monsters of stages. */
export class Bouts {
  constructor(
    private readonly _rules: Rules,
    private readonly _lived: readonly LivedDay[],
  ) {}

  /** The logarithm of how many times as strong monsters have to be, for teams of the planned day to come even with them. */
  lackOf(stage: number): number {
    const last = Math.max(...this._lived.map((each) => each.day));
    const day = Math.min(last, dayOf(stage));
    const around = Math.min(AROUND, last - day, (day - 1) / DAYS_FOR_EACH);
    // The outermost days count in part: no stage is a step on which another day begins.
    const teams = this._lived
      .map((each) => ({ army: each.army, weight: Math.min(1, around + 1 - Math.abs(each.day - day)) }))
      .filter(({ weight }) => weight > 0);
    return (
      sum(teams.map(({ army, weight }) => weight * this._lackFor(army, stage))) / sum(teams.map(({ weight }) => weight))
    );
  }

  private _lackFor(army: Army, stage: number): number {
    let lack = 0;
    let all = 0;
    for (let bout = 0; bout < BOUTS; bout++) {
      const more = Math.round((Math.exp(lack) - 1) * 10_000);
      const foeAttrs = GROWING.map((type) => `${type}_${more}`).join('|');
      const { win } = this._rules.fights.fight(battleOf(stage), army, undefined, undefined, { foeAttrs }).record;
      lack += ((win ? 1 : -1) * STEP) / (1 + bout / THIRDS);
      if (bout >= SEARCH) all += lack;
    }
    return all / (BOUTS - SEARCH);
  }
}
