/*
 * Picks the class that shows an entry of a round, by the skill its cast names. An entry without a
 * cast, or for which no skill is found, gets a bare ActionBase.
 */
import type { pbSingleCardAction } from '#netData';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ActionBase } from './ActionBase';
import { SkDisAct } from './SkDisAct';
import { SkMeleeAct } from './SkMeleeAct';
import { SkMultiMeleeAct } from './SkMultiMeleeAct';

/** A plain blow, for skills that the tables lack. */
const BLOW = 11;

/** The show of one entry of a round. */
export function createAction(field: CombatFieldBase, actInfo: pbSingleCardAction): ActionBase {
  const cast = actInfo.castskills;
  if (!cast) return new ActionBase(field, actInfo);
  const { skillid, skilllv } = cast;
  // Tried in turn: the level asked for, where 0 counts as 1, then the id without a level, then
  // skill 11.
  const skill =
    SkillTpl.queryByIDNLevel(skillid, skilllv || 1) ??
    SkillTpl.queryByIDNLevel(skillid) ??
    SkillTpl.queryByIDNLevel(BLOW);
  if (!skill) return new ActionBase(field, actInfo);
  if (skill.isRange) return new SkDisAct(field, actInfo, skill);
  // A skill with infectionHit goes to SkMeleeAct even when it has an aoeType.
  return new (skill.aoeType && !skill.infectionHit ? SkMultiMeleeAct : SkMeleeAct)(field, actInfo, skill);
}
