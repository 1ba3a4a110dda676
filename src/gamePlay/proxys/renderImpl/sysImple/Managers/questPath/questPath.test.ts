/*
 * Plays the seven-day path through its panels: the tasks of a day, a player who stays away, and
 * the recharge milestones. Waiting moves the game's clock, so each test depends on the order of
 * its steps, and the panel is opened afresh once days have passed.
 */
import { SysRef } from '#game';
import { postOf } from '#sample';
import { expect, join, test } from '#test';
import { FindGodRewardPanel } from './FindGodRewardPanel';
import { FindGodScorePanel } from './FindGodScorePanel';

const DAY = 24 * 3_600_000;

test('each task of the day leaves a footprint, once; what was forgotten comes by mail', (game) => {
  const { findGodAct, findGodManager } = SysRef;
  findGodAct.jumpToBottomView(24, 54);
  let panel = game.shown(findGodManager);
  const dayShown = () => [...new Set(panel.listSteps.array.map(({ tpl }) => tpl.days))];
  const [day] = dayShown();
  const before = Number(panel.hadGetScore.text);
  const first = panel.listSteps.array[0].tpl.id;
  game.tap(panel.listSteps.getCell(0)!, 'btnBuy');
  game.wait(100);
  // The tap has already claimed this task, so the second claim for the same number must be refused
  // with a message and leave the score one higher, not two.
  findGodManager.sendRpcNotice('28.76', { nIndex: first });
  game.wait(100);
  expect([Number(panel.hadGetScore.text) - before, game.messages().at(-1)]).toEqual([1, '奖励已领取']);
  game.closeRewards();

  game.player.did('arenaFight', 20);
  game.player.did('summonTimes', 20);
  game.wait(100);
  expect(panel.listSteps.array[0].canget).toBe(true);
  game.wait(DAY);
  expect(
    postOf(game.player)
      .of(game.player)
      .filter(({ from }) => from?.includes('寻神之路')),
  ).toHaveLength(1);
  findGodAct.jumpToBottomView(24, 54);
  panel = game.shown(findGodManager);
  expect(dayShown()).toEqual([day + 1]);
  expect(Number(panel.hadGetScore.text)).toBeGreaterThan(1);

  // Those of the last day count for the path that ends, not for the next.
  game.wait((7 - day) * DAY);
  findGodAct.jumpToBottomView(24, 54);
  panel = game.shown(findGodManager);
  // Starting on day 3, the first wait leads to day 4 and the four days after it to day 8, which is
  // day 1 of the next path.
  expect([dayShown(), panel.hadGetScore.text]).toEqual([[1], '0']);
});

test('whoever is away gets no further', (game) => {
  const mate = join(game, '苇白');
  mate.leave();
  // Each new day resets hasCome and only a login sets it again, so the days spent away have
  // nothing due.
  game.wait(3 * DAY);
  const letters = postOf(mate.player)
    .of(mate.player)
    .filter(({ from }) => from?.includes('寻神之路'));
  // That of the day on which they were here.
  expect(letters).toHaveLength(1);
});

test('recharges lead from milestone to milestone', (game) => {
  const { findGodAct, findGodManager } = SysRef;
  findGodAct.jumpToBottomView(24, 54);
  const panel = game.shown(findGodManager);
  expect([panel.step.text, panel.gotoCharge.visible]).toEqual(['(0/6)', true]);
  const pack = game.player.table('mydb_recharge_tbl').find((row) => row['需要金额|d'] === 600)!;
  game.player.paid(pack['编号|d']);
  game.wait(500);
  game.closeRewards();
  // The pack's 600 hundredths are kept as 60 tenths and shown as 6.
  expect([panel.step.text, panel.mainget.visible, panel.chargeRD.visible]).toEqual(['(6/6)', true, true]);
  game.tap(panel.mainget);
  game.wait(100);
  expect(panel.step.text).toBe('(6/30)');
  game.closeRewards();
  game.tap(panel.more);
  // Claimed milestones are sorted to the end, so the first one is now last.
  expect(game.shown(FindGodRewardPanel.getMe()).rewards.array.at(-1)?.btnindex).toBe(1);
  FindGodRewardPanel.getMe().closeMe();
  game.tap(panel.btnReward);
  expect(game.shown(FindGodScorePanel.getMe()).labPanelTitle.text).toBe('积分奖励');
});
