/*
 * Opens the clan boss views on demand, by name, with made-up figures where a view has to be handed
 * its data. The damage tip gets two rows from one builder; the reward tip gets the rows of boss 1
 * and place 4.
 */
import { SysRef, standBattle } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { ClanBossDmgTip } from './ClanBossDmgTip';
import { ClanBossRwdTip } from './ClanBossRwdTip';
import { ClanBossRwdTpl } from './ClanBossRwdTpl';

/**
 * The best hit is set to half the total, so 820,000 gives 410,000.
 */
const hurt = (szname: string, look: number, damage: number) => ({
  szname,
  damage,
  dotime: 0,
  sex: 0,
  lev: 50,
  killer: false,
  highestVal: damage / 2,
  headId: look,
  bodyId: look,
  ownerId: look,
  titleId: 0,
});

export default {
  ClanBossField: () => standBattle(65_842_001, SysRef.clanBossField),
  ClanBossManager: inGuild(() => SysRef.clanBossManager.openMe()),
  ClanBossDmgTip: () =>
    ClanBossDmgTip.getMe().open({
      bossId: 65_842_001,
      infos: [hurt('苇白', 1005, 820_000), hurt('燕七', 1003, 410_000)],
    }),
  ClanBossRwdTip: () => ClanBossRwdTip.getMe().open({ arr: ClanBossRwdTpl.ofBoss(1), rank: 4 }),
};
