import { feature } from '#game';
import { ClanBossField } from './ClanBossField';
import { ClanBossManager } from './ClanBossManager';

/** Guild: a tower (镇钟塔) of bosses that a guild fights one after the other. */
export default feature({
  managers: { clanBossManager: ClanBossManager, clanBossField: ClanBossField },
  redDots: ['CLAN', 'CLAN_BOSS'],
});
