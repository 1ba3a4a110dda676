/*
 * Opens the screens of the skills directly; the reset gets a fixed skill at level 3, which must be
 * in the table.
 */
import { CardSkillTpl, SysRef } from '#game';
import { SkillReset } from './SkillReset';

export default {
  CardSkill: () => SysRef.cardSkill.openMe(),
  SkillReset: () => SkillReset.getMe().showPanel(CardSkillTpl.queryByIDNLevel(300100, 3)!),
};
