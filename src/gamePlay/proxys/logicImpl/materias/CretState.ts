import type { SkillTpl } from '../types/tpl/SkillTpl';
import type { StatusTpl } from '../types/tpl/StatusTpl';

/** How a battle says what happened to a state. */
export const StateChange = {
  SCT_NORMAL: 0,
  SCT_ADD: 1,
  SCT_DEL: 2, // it has run its time
  SCT_ADV_DEL: 3, // lifted before its time
  SCT_OVERLAY: 4, // it lies there more often, or less
  SCT_ROUNDCHANGE: 5, // tells its rounds in place of the level
  SCT_TISHEN: 7, // a substitute stepped in
  SCT_PURIFYHALF: 8,
} as const;

/** Something that befalls a creature for a while. */
export interface CretState {
  readonly dwStatusId: number;
  readonly dwLevel: number;
  readonly changetype?: number;
  /** How often it lies on the creature. */
  readonly statusplies?: number;
  /** Since when and how long, in milliseconds of the engine. */
  readonly dwCreateTime?: number;
  readonly dwRestTime?: number;
  /** The skill that brought it. */
  readonly tempSkillTpl?: SkillTpl | null;
  dwRestRound?: number;
  /** It came with the latest change. */
  bNew?: boolean;
  templateInfo?: StatusTpl | null;
}
