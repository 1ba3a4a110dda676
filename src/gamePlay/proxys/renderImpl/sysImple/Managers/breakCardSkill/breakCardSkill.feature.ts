import { feature } from '#game';
import { BreakCardSkillManager } from './BreakCardSkillManager';

/** Heroes: raising a hero's skills beyond their last level (技能突破). */
export default feature({ managers: { breakCardSkill: BreakCardSkillManager } });
