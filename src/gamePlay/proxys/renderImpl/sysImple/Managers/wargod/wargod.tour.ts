import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import type { Pairing } from './pairing';
import { Stage } from './tournamentRules';
import { WbBetInfoTip } from './WbBetInfoTip';
import { WgBattleBetTip } from './WgBattleBetTip';
import { WgBattleGroupTip } from './WgBattleGroupTip';
import { WgBattleRecsTip } from './WgBattleRecsTip';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleRwdTip } from './WgBattleRwdTip';
import { WgBattleVsTip } from './WgBattleVsTip';

/** The schedule of a stage, with its matches. */
async function scheduled(period = Stage.GROUPS): Promise<readonly Pairing[]> {
  const schedule = WgBattleGroupTip.getMe();
  schedule.open({ group: 0, period });
  await until(() => schedule.isOpen);
  await pause(500);
  return schedule.uiLoader!.view!.listMatch.array;
}
const first = async () => {
  const [pairing] = await scheduled();
  const { info, p1, p2 } = pairing;
  return { pairing, info: info!, p1: p1!, p2: p2! };
};

/** The server keeps no games of fights between others. */
const lineUp = (name: string, cards: readonly number[]) => ({
  name,
  headid: 1005,
  level: 110,
  fightscore: 340_000,
  fightobjs: cards.map((cardid, i) => ({ cardid, cardlev: 100, fightpos: i, iscrystalslothero: false })),
});
const gameOf = (fightindex: number) => ({
  fightindex,
  timetick: 1_735_732_800,
  rounds: 6,
  roundsmax: 15,
  winside: 0,
  leftPlayer: lineUp('掉队的七弦', [100305, 200505, 400105, 300505, 500405, 600305]),
  rightPlayer: lineUp('捡贝壳的老秦', [600305, 100305, 500405, 200505, 300505]),
});

export default {
  WgBattleField: () => standBattle(65_502_033, SysRef.wgBattleField),
  WgEntranManager: async () => {
    const { wgEntranManager } = SysRef;
    await opened(wgEntranManager);
    const { boxDoing, boxImg, f5, width } = wgEntranManager.ui;
    await pause(700);
    boxDoing.visible = true;
    boxImg.x = width - f5.width;
    wgEntranManager.onMapMoving();
  },
  WgBattleInfoManager: async () => {
    await opened(SysRef.krManager);
    SysRef.krManager.uiLoader!.view!.tabWuShen.selectByTag(1);
    await until(() => SysRef.wbInfoManager.isOpen);
  },
  WgBattleGroupTip: async () => void (await scheduled(Stage.BRACKETS)),
  WgBattleVsTip: async () => WgBattleVsTip.getMe().open((await first()).pairing),
  WgBattleRwdTip: () => WgBattleRwdTip.getMe().open({ bType: 0 }),
  WgBattleBetTip: () =>
    WgBattleBetTip.getMe().showPanel({ max: 100, count: 340, name: '守灯的老鹤', fightid: 1, side: 0 }),
  WgBattleRecsTip: async () => {
    const fightinfos = (await scheduled()).flatMap(({ info }) => info ?? []);
    WgBattleRecsTip.getMe().open({ playerOnlyId: 0, fightinfos, formationdetail: [] });
  },
  WgBattleRecTip: async () => {
    const { info, p1, p2 } = await first();
    const games = WgBattleRecTip.getMe();
    games.open({ p1, p2, fightids: [1, 2], info });
    await until(() => games.isOpen);
    await pause(500);
    SysRef.sendNotice('2.73' as never, { opttype: 6, briefinginfo_arr: [1, 2].map(gameOf) } as never);
  },
  WbBetInfoTip: async () => {
    const { info, p1, p2 } = await first();
    const { fightid, period } = info;
    const heads = { attackerheadid: p1.headid, attackerheadframeid: 0, enemyheadid: p2.headid, enemyheadframeid: 0 };
    const arr = [2, 0, 1].map((winside) => ({
      info: { fightid, period, round: 1, betnum: 30, betside: 0 },
      simple: { ...heads, fightid, winside, attackername: p1.playername, enemyname: p2.playername, recordid: [] },
    }));
    WbBetInfoTip.getMe().open({ arr });
  },
};
