/*
 * Turns one entry of a round into the action that plays it: entries without a cast or without any
 * skill row get a plain ActionBase, ranged skills SkDisAct, the others a melee action.
 */
import { ManagerBase, SkillTpl } from '#game';
import type { pbSingleCardAction } from '#netData';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ActionBase } from './ActionBase';
import { SkDisAct } from './SkDisAct';
import { SkMeleeAct } from './SkMeleeAct';
import { SkMultiMeleeAct } from './SkMultiMeleeAct';

/** A plain blow, for skills that the tables lack. */
const BLOW = 11;

/** Makes what battles show, entry by entry of a round. */
export class BattleActions extends ManagerBase {
  create(field: CombatFieldBase, actInfo: pbSingleCardAction): ActionBase {
    const cast = actInfo.castskills;
    if (!cast) return new ActionBase(field, actInfo);
    const { skillid, skilllv } = cast;
    const skill =
      SkillTpl.queryByIDNLevel(skillid, skilllv || 1) ??
      SkillTpl.queryByIDNLevel(skillid) ??
      SkillTpl.queryByIDNLevel(BLOW);
    if (!skill) return new ActionBase(field, actInfo);
    if (skill.isRange) return new SkDisAct(field, actInfo, skill);
    // SINGLE is 0 and so falsy: a ROW skill (1) becomes SkMultiMeleeAct, but with infectionHit
    // SkMeleeAct.
    return new (skill.aoeType && !skill.infectionHit ? SkMultiMeleeAct : SkMeleeAct)(field, actInfo, skill);
  }
}
