import { feature } from '#game';
import { ClanBattleField } from './ClanBattleField';
import { ClanBattleManager } from './ClanBattleManager';

export default feature({
  managers: { clanBattleManager: ClanBattleManager, clanBattleField: ClanBattleField },
  redDots: ['CLAN', 'CLAN_BATTLE'],
});
