import { feature } from '#game';
import { ClanBossField } from './ClanBossField';
import { ClanBossManager } from './ClanBossManager';

export default feature({
  managers: { clanBossManager: ClanBossManager, clanBossField: ClanBossField },
  redDots: ['CLAN', 'CLAN_BOSS'],
});
