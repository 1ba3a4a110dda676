import type { SkillTpl as Skill } from '#game';
import { CardTpl, SkillLevelsTip, SkillTpl } from '#game';

/** Explains the skill that a hero lends as a deputy, and which star brings which level. 0 marks none as its own. */
export function showBond(skill: Skill, owner: CardTpl, now: number): void {
  const stars = unlockStars(owner.sign);
  const levels = Object.values(SkillTpl.queryByID(skill.id) ?? {}).slice(0, stars.length);
  SkillLevelsTip.getMe().open({ levels, now, owner, starOf: (level) => stars[level - 1] });
}

/** The stars at which the skill comes and grows. */
function unlockStars(sign: number): number[] {
  return CardTpl.queryBySign(sign).flatMap(({ jibanSkill, star }, i, forms) =>
    jibanSkill && jibanSkill !== forms[i - 1]?.jibanSkill ? [star] : [],
  );
}
