import { SysRef, standBattle } from '#game';
import { inGuild } from '../../../../../../../test/walk/inGuild';
import { ClanSecretBossTpl } from './ClanSecretBossTpl';
import { ClanSecretTrophies } from './ClanSecretTrophies';

export default {
  ClanSecretManager: inGuild(() => SysRef.clanSecret.openMe()),
  ClanSecretField: () => standBattle(65_844_101, SysRef.clanSecretField),
  ClanSecretRank: inGuild(() => SysRef.clanSecretRank.open(1, 1)),
  ClanSecretRewards: inGuild(async () => {
    SysRef.clanSecretRank.open(1, 1);
    while (!SysRef.clanSecretRank.isOpen) await new Promise((done) => setTimeout(done, 50));
    SysRef.clanSecretRank.uiLoader!.view!.tabRank.selectedIndex = 1;
  }),
  ClanSecretTrophies: () => ClanSecretTrophies.getMe().open(ClanSecretBossTpl.find(1, 1)!),
};
