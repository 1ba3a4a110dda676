import { SysRef, standBattle } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { until } from '#test/walk/waiting';
import { ClanSecretBossTpl } from './ClanSecretBossTpl';
import { ClanSecretTrophies } from './ClanSecretTrophies';

export default {
  ClanSecretManager: inGuild(() => SysRef.clanSecret.openMe()),
  ClanSecretField: () => standBattle(65_844_101, SysRef.clanSecretField),
  ClanSecretRank: inGuild(() => SysRef.clanSecretRank.open(1, 1)),
  ClanSecretRewards: inGuild(async () => {
    SysRef.clanSecretRank.open(1, 1);
    await until(() => SysRef.clanSecretRank.isOpen);
    SysRef.clanSecretRank.uiLoader!.view!.tabRank.selectedIndex = 1;
  }),
  ClanSecretTrophies: () => ClanSecretTrophies.getMe().open(ClanSecretBossTpl.find(1, 1)!),
};
