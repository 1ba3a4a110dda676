import { feature } from '#game';
import { ClanSkillManager } from './ClanSkillManager';

export default feature({ managers: { clanSkillManager: ClanSkillManager }, redDots: ['CLAN', 'CLAN_SKILL'] });
