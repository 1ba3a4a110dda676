/*
 * Checks the lookup rules on small tables, then plays through the boss panel from the first fight
 * to the windows that open from it. The second test is one long sequence: the counters read at
 * each step rest on the taps before it, so its steps can't be reordered.
 */
import { ActivityType, NyCSBossBuyTip, SysRef } from '#game';
import { expect, test } from '#test';
import { bandOf, levelFor } from './fairRules';
import { NyCSBossRankManager } from './NyCSBossRankManager';
import { NyCSBossRankRwd } from './NyCSBossRankRwd';
import { NyCSBossTip } from './NyCSBossTip';

test('experience leads to the last level that it reaches; places belong to the first tier that holds them', () => {
  const levels = [0, 60, 150].map((exp, i) => ({ exp, buffLev: i + 1 }));
  // 59 falls one short of the second level and stays at 1, 60 reaches it exactly, and 9000 lies
  // past the last row and keeps level 3.
  expect([59, 60, 150, 9000].map((exp) => levelFor(exp, levels))).toEqual([1, 2, 3, 3]);
  expect(levelFor(10, [], 4)).toBe(4);
  const tiers = [1, 2, 3, 10].map((rank) => ({ rank }));
  // Place 4 is past the tiers 1, 2 and 3, so it falls to the tier ending at 10, with 3 as the end
  // of the one before.
  expect([4, 1, 11, -1].map((place) => bandOf(tiers, place))).toEqual([
    { row: { rank: 10 }, lastLev: 3 },
    { row: { rank: 1 }, lastLev: -1 },
    { row: null, lastLev: -1 },
    { row: { rank: 10 }, lastLev: 0 },
  ]);
});

test('the boss of the fair is fought a few times a day, and the hardest blow is ranked', (game) => {
  const { newCardFrame, nyCSBoss } = SysRef;
  const open = () => {
    newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, 110);
    return game.shown(nyCSBoss);
  };
  let panel = open();
  expect([panel.labRestCnt.text, panel.labBuyCtn.text, panel.listRank.array.length]).toEqual(['3', '5', 3]);
  for (let i = 0; i < 3; i++) {
    game.tap(panel.btnBattle);
    game.endBattle();
    panel = open();
  }
  expect([panel.labRestCnt.text, nyCSBoss._dmg > 0]).toEqual(['0', true]);
  // The next one is for sale.
  game.sent('28.150');
  game.tap(panel.btnBattle);
  game.tap(game.shown(NyCSBossBuyTip.getMe()).btnSure);
  game.wait(100);
  // One purchase moves both counters: fights left go from 0 to 1, purchases left from 5 to 4.
  expect([game.sent('28.150'), panel.labRestCnt.text, panel.labBuyCtn.text]).toEqual([[{ optype: 0 }], '1', '4']);

  game.tap(panel.labRankDetail);
  const ranking = game.shown(NyCSBossRankManager.getMe());
  expect(ranking.listRank.array.length).toBeGreaterThan(10);
  NyCSBossRankManager.getMe().closeMe();
  game.tap(panel.btnRankRwd);
  expect(game.shown(NyCSBossRankRwd.getMe()).listRwd.array[3]).toMatchObject({ rank: 10, lastRank: 4 });
  NyCSBossRankRwd.getMe().closeMe();
  game.tap(panel.btnStr);
  expect(game.shown(NyCSBossTip.getMe()).bossName.text).toBe('吞光蛟');
});
