import { RelicStepManager } from './RelicStepManager';
import type { RelicRecord } from './Relics';
import { Grade } from './relicRules';
import { RelicSkillTpl } from './tpl/RelicSkillTpl';

/** Levels of a relic's art. */
export class RelicSkillManager extends RelicStepManager {
  constructor() {
    super(1, 'boxSkill', Grade.SKILL, '技能');
  }

  protected stepOf({ index, skilllev }: RelicRecord, more = 0): RelicSkillTpl | null {
    return RelicSkillTpl.of(index, skilllev + more);
  }
  protected raised(relic: RelicRecord): RelicRecord {
    return { ...relic, skilllev: relic.skilllev + 1 };
  }
}
