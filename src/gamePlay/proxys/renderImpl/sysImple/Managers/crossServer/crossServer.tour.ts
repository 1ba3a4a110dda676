/*
 * Opens two views directly with invented data, without a boss having been fought.
 */
import { SysRef, standBattle } from '#game';
import { CSBossRankTip } from './CSBossRankTip';

/**
 * The rank can stay 0 because CSBossRankTip counts places itself; callers list the entries by
 * falling damage.
 */
const hurt = (name: string, headId: number, damage: number) => ({
  onlyid: headId,
  name,
  damage,
  headId,
  headframeid: 0,
  lev: 90,
  rank: 0,
});

export default {
  CSBossField: () => standBattle(65_528_001, SysRef.csBossField),
  CSBossRankTip: () =>
    CSBossRankTip.getMe().open({
      infos: [hurt('苇白', 1005, 820_000), hurt('燕七', 1003, 410_000), hurt('灯下客', 2002, 380_000)],
    }),
};
