/*
 * Translates a `FloorTarget` into the look that `PerkRow` draws, and hands claiming and climbing
 * back to the target itself.
 */
import type { PerkLook } from '../activity/PerkRow';
import { PerkRow } from '../activity/PerkRow';
import type { FloorTarget } from './FloorTargets';

/** A floor to reach. */
export class PracticeTowerRwdItem extends PerkRow<FloorTarget> {
  /**
   * `hasGet` is asked first, so a claimed target stays `got`. Otherwise floor 30 of 30 is `ready`
   * and 29 of 30 is `open`.
   */
  protected override lookOf({ desc, floor, hasGet, recommandFloor, rwd }: FloorTarget): PerkLook {
    return {
      text: desc,
      progress: [floor, recommandFloor],
      items: rwd,
      state: hasGet ? 'got' : floor >= recommandFloor ? 'ready' : 'open',
    };
  }
  protected override claim(target: FloorTarget): void {
    target.claim();
  }
  protected override go(target: FloorTarget): void {
    target.climb();
  }
}
