import type { SkillTpl } from '../types/tpl/SkillTpl';
import type { StatusTpl } from '../types/tpl/StatusTpl';

/** How a battle says what happened to a state. */
export const StateChange = {
  NORMAL: 0,
  ADDED: 1,
  ENDED: 2,
  REMOVED: 3,
  STACKED: 4,
  ROUNDS: 5,
  SUBSTITUTE: 7,
  PURIFIED: 8,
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
