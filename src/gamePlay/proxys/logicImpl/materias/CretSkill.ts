import type { SkillTpl } from '../types/tpl/SkillTpl';

/** A skill that a creature has. */
export interface CretSkill {
  readonly dwBaseId: number;
  readonly dwLevel: number;
  templateInfo?: SkillTpl | null;
  baseInfo?: SkillTpl | null;
  /** Engine time at which it last began to cool down, and for how long it does. */
  lastCDTime?: number;
  dwRestCDTime?: number;
}
