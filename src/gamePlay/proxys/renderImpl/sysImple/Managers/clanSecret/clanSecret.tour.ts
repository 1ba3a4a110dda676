/*
 * Brings up the realm pages by name, some of them inside a guild, with made-up data where the
 * ranking would be empty.
 */
import { MyLogicData, SysRef, standBattle } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { until } from '#test/walk/waiting';
import { ClanSecretBossTpl } from './ClanSecretBossTpl';
import { ClanSecretTrophies } from './ClanSecretTrophies';

/** Others have hurt the boss more than the player. */
const hunted = () => {
  // Damage falls by 110,000 a row, 820,000, 710,000, 600,000 and 490,000, which puts the player
  // second.
  const infos = ['苇白', MyLogicData.name, '燕七', '折柳的浅浅'].map((szName, i) => ({
    szName,
    nVal: 820_000 - 110_000 * i,
    headId: 1,
  }));
  SysRef.sendNotice('6.131' as never, { infos } as never);
};

export default {
  ClanSecretManager: inGuild(() => SysRef.clanSecret.openMe()),
  ClanSecretField: () => standBattle(65_844_101, SysRef.clanSecretField),
  ClanSecretRank: inGuild(() => SysRef.clanSecretRank.open(1, 1)),
  ClanSecretRewards: inGuild(async () => {
    SysRef.clanSecretRank.open(1, 1);
    // The view has to be there before its tab can be set.
    await until(() => SysRef.clanSecretRank.isOpen);
    SysRef.clanSecretRank.uiLoader!.view!.tabRank.selectedIndex = 1;
    // Sent last, so that the notice draws the open page again with these rows.
    hunted();
  }),
  ClanSecretTrophies: () => ClanSecretTrophies.getMe().open(ClanSecretBossTpl.find(1, 1)!),
};
