import { report } from '#engine';
import { RedDot } from './RedDot';

/** All red dots by number. */
export class RedDots extends Map<number, RedDot> {
  of(id: number): RedDot {
    // Whatever reads `RDType` while files load is too early for names.
    if (id === undefined) report('A red dot has no number yet');
    const dot = this.get(id) ?? new RedDot();
    this.set(id, dot);
    return dot;
  }
}
