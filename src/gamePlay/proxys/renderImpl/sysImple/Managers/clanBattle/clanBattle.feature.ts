import { feature } from '#game';
import { ClanBattleField } from './ClanBattleField';
import { ClanBattleManager } from './ClanBattleManager';

/** Guild: battles between two guilds (宗门战), three evenings a week. */
export default feature({
  managers: { clanBattleManager: ClanBattleManager, clanBattleField: ClanBattleField },
  redDots: ['CLAN', 'CLAN_BATTLE'],
});
