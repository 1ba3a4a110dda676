import { feature } from '#game';
import { BreakCardSkillManager } from './BreakCardSkillManager';

export default feature({ managers: { breakCardSkill: BreakCardSkillManager } });
