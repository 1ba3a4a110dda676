/*
 * Plays the wheels through the real page against the sample server: turning, luck boxes,
 * refreshes, odds and the record of wins. Each test gives the player what is needed, taps or sends
 * a request, and waits long enough for the answer and the pointer before it reads the panel.
 * Reward windows are closed in between.
 */
import { vi } from 'vitest';
import { GetWayTip, ItemGetPanel, JADE, RDBinder, RDType, SysRef } from '#game';
import { numbers } from '#sample';
import { expect, join, test } from '#test';
import { LotteRecTip } from '../activity/LotteRecTip';
import { RulePanel } from './RulePanel';
import { WheelAsk } from './wheelRules';

const TOKEN = 209203;
const POINTS = 701031;

test('the pointer stops at what was won; ten turns bring luck, and luck opens a box once', (game) => {
  const { turnTableManager } = SysRef;
  const panel = game.open(turnTableManager);
  game.tap(panel.btn1);
  expect(game.messages()).toEqual(['道具不足']);
  game.shown(GetWayTip.getMe());
  GetWayTip.getMe().closeMe();
  // Eleven tokens pay for exactly one single turn and one of ten.
  game.player.gain(`${TOKEN}_11`);
  game.wait(100);
  expect([panel.tipTurn.visible, panel.tipTurns.visible]).toEqual([false, true]);
  game.tap(panel.btn1);
  game.wait(5000);
  // The inverse of the angle in _spin: 135 degrees give (3 + 7) % 8 = slot 2, and 0 degrees give
  // slot 7.
  const slot = (panel.imgPoint.rotation / 45 + 7) % 8;
  const [won] = game.shown(ItemGetPanel.getMe()).listItem.array;
  const icons = [
    panel.icon0,
    panel.icon1,
    panel.icon2,
    panel.icon3,
    panel.icon4,
    panel.icon5,
    panel.icon6,
    panel.icon7,
  ];
  expect(icons.every(({ info }) => info)).toBe(true);
  expect(icons[slot].info?.dwBaseId).toBe(won.dwBaseId);
  game.closeRewards();
  game.tap(panel.btn15);
  game.wait(5000);
  game.closeRewards();
  game.wait(600);
  // Eleven turns bring 10 points and 10 luck each, so both stand at 110 and no token is left.
  expect([game.player.count(TOKEN), game.player.count(POINTS), panel.labLuck.text]).toEqual([0, 110, '110']);
  expect(panel.tipRwd.visible).toBe(true);
  game.tap(panel.icon);
  game.wait(600);
  game.closeRewards();
  // With the first box taken, the target moves on to the next one.
  expect([panel.tipRwd.visible, panel.labTarget.text]).toEqual([false, '/300']);
});

test('new prizes are free now and then, and else cost jade', (game) => {
  const panel = game.open(SysRef.turnTableManager);
  game.player.gain(`${JADE}_100`);
  const before = game.player.count(JADE);
  game.tap(panel.btnRefresh);
  game.wait(2000);
  // The first refresh was free, so the jade is untouched and the button now names the price.
  expect([game.player.count(JADE), panel.btnRefresh.label]).toEqual([before, '20']);
  // Who asks for a free one doesn't pay.
  for (const parm1 of [0, 20]) SysRef.sendRpcNotice('2.44', { querytype: 0, zhuanpantype: 0, parm1 });
  game.wait(100);
  // Of the two requests only the one with a parm1 other than 0 agrees to pay, so the price is
  // taken once.
  expect(game.player.count(JADE)).toBe(before - 20);
  // Beginners are told when the next one is free.
  game.receive('2.2', { type: 57, finalValue: 60, changed: -140 });
  const isLit = () => RDBinder.hasSender(SysRef.turnTableManager, RDType.NORMAL_TABLE);
  const wasLit = isLit();
  // Eight hours is the wait that the sample server sets after a free refresh.
  game.wait(8 * 3_600_000);
  game.wait(2000);
  expect([wasLit, isLit()]).toEqual([false, true]);
});

test('what was won and can’t come again is no longer among the odds', (game) => {
  const panel = game.open(SysRef.turnTableManager);
  const read = (): [number, number] => {
    game.tap(panel.btnRecord);
    const { array } = game.shown(RulePanel.getMe()).listOdds;
    RulePanel.getMe().closeMe();
    // The rates are texts, so they are parsed and their sum rounded before it is compared with
    // 100.
    return [array.length, Math.round(array.reduce((sum, { rate }) => sum + Number.parseFloat(rate), 0))];
  };
  expect(read()).toEqual([8, 100]);
  game.player.gain(`${TOKEN}_20`);
  // With 0 the draw falls on the prize that can be won only once, which leaves seven in the odds.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  game.tap(panel.btn1);
  game.wait(8000);
  // Given back at once, so that later draws are random again.
  random.mockRestore();
  game.closeRewards();
  expect(read()).toEqual([7, 100]);
});

test('what the player has won stays theirs after a new name, whoever takes the old one', (game) => {
  const panel = game.open(SysRef.turnTableManager);
  const own = (): number => {
    game.tap(panel.labRecord);
    const { array } = game.shown(LotteRecTip.getMe()).listSelfLog;
    LotteRecTip.getMe().closeMe();
    game.wait(600);
    return array.length;
  };
  const { name } = game.player;
  game.player.gain(`${TOKEN}_1`);
  game.tap(panel.btn1);
  game.wait(8000);
  game.closeRewards();
  game.wait(600);
  SysRef.sendRpcNotice('2.55', { newname: '听钟人' });
  game.wait(1100);
  // The win was recorded under the old name and still has to count as the player's own.
  expect(own()).toBe(1);
  const other = join(game, name);
  // The newcomer bears the freed name, and the first record they receive must hold no win under
  // it.
  expect(other.heard('2.50')[0].infos?.filter((win) => win.name === name)).toEqual([]);
});

test('whoever begins anew under the name of a deleted account has won nothing yet', (game) => {
  const before = join(game, '听钟人');
  before.player.gain(`${TOKEN}_1`);
  before.ask('2.44', { querytype: WheelAsk.TURN, parm1: 1, zhuanpantype: 0 });
  const winners = (mate: typeof before) =>
    mate
      .heard('2.50')
      .at(-1)
      ?.infos?.map(({ name }) => name);
  expect(winners(before)).toContain('听钟人');
  before.end();
  // The second join comes after the account has ended, so the same name must start without wins.
  expect(winners(join(game, '听钟人'))).not.toContain('听钟人');
});

test('who never pays can turn each wheel: the chests of tasks hold its slips', ({ player }) => {
  const chests = player
    .table('mydb_meirijiangli_tbl')
    .flatMap((row) => numbers(row['奖励道具|s']).map(([item]) => item));
  // Each price reads as item and count; the set keeps each item once.
  const slips = new Set(player.table('mydb_zhuanpanwupin_tbl').map((row) => numbers(row['单次消耗|s'])[0][0]));
  // Three different slips, one for each wheel, and none that the chests lack.
  expect([slips.size, [...slips].filter((slip) => !chests.includes(slip))]).toEqual([3, []]);
});
