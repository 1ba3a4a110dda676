import { RelicStepManager } from './RelicStepManager';
import type { RelicRecord } from './Relics';
import { Grade } from './relicRules';
import { RelicRefineTpl } from './tpl/RelicRefineTpl';

/** Refines a relic: the first number of its art grows. */
export class RelicRefineManager extends RelicStepManager {
  constructor() {
    super(2, 'boxRefine', Grade.REFINE, '精炼');
  }

  protected stepOf({ index, jllev }: RelicRecord, more = 0): RelicRefineTpl | null {
    return RelicRefineTpl.of(index, jllev + more);
  }
  protected raised(relic: RelicRecord): RelicRecord {
    return { ...relic, jllev: relic.jllev + 1 };
  }
}
