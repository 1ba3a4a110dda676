import { feature } from '#game';
import { ClanSkillManager } from './ClanSkillManager';

/** Guild: the drill hall (演武堂), where members make the heroes of each job stronger. */
export default feature({ managers: { clanSkillManager: ClanSkillManager }, redDots: ['CLAN', 'CLAN_SKILL'] });
