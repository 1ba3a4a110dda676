import type { pbSingleCardAction } from '#netData';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import type { CombatSlot } from './CombatSlot';

/** What the field asks of an action: `ActionBase`. */
export interface BattleStep {
  readonly actInfo: pbSingleCardAction;
  /** Of the skill that it casts. */
  readonly skillTpl: SkillTpl | null;
  /** Another action sets it off. */
  readonly isToggle: boolean;
  isPreRound: boolean;
  drivingAct: BattleStep | null;
  addToggleAct(action: BattleStep): void;
  getActor(): CombatSlot | null;
  /** Plans the action and plays it. When all is over, also what it set off, it calls `stepEnded` of the field. */
  procDetail(): void;
}
