/*
 * Plays the climb through in a simulated game. The first test goes on from the opening of one
 * climb: it does tasks, claims them, takes a gift, visits the stall and waits for the second day,
 * so its steps build on each other and can't be reordered. The second sleeps past a climb and
 * reads the mail that it leaves.
 */
import { SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';

const DAY = 86_400_000;
/**
 * Rewards need a moment to appear before they can be closed.
 */
const closeGains = (game: Game) => {
  game.wait(600);
  game.closeRewards();
};

test('each day opens tasks, tasks bring points, and points gifts', (game) => {
  const { riseManager, risePanel } = SysRef;
  const openDays = () => {
    game.open(riseManager);
    game.wait(300);
    return game.shown(risePanel).listDay.array.filter(({ open }) => open).length;
  };
  // The next climb begins.
  for (let day = 0; day < 7 && openDays() > 1; day++) game.wait(DAY);
  const panel = game.shown(risePanel);
  expect(panel.listDay.array.map(({ open }) => open)).toEqual([true, ...Array(6).fill(false)]);
  game.tap(panel.listDay.cells[1]);
  expect([game.messages(), panel.listDay.selectedIndex]).toEqual([['该活动尚未开放'], 0]);
  const [login, task] = panel.listTask.array;
  expect([login.canGet, task.canGet, task.special1]).toEqual([true, false, true]);
  // Done exactly as often as the task asks for, so that it can be claimed.
  game.player.did('dailyTask', task.tpl.param1);
  game.player.did('quickHunt', 2);
  game.player.did('dailyTrial', 3);
  game.wait(300);
  const { mainID } = login.tpl;
  for (let subid = 1; subid <= 4; subid++) SysRef.sendRpcNotice('28.12', { mainid: mainID, subid });
  closeGains(game);
  // Four claims at 10 points each make 40 of the 300, enough for the first gift.
  expect([panel.labProRwd.text, panel.listRwd.array[0].canGet]).toEqual(['40/300', true]);
  game.tap(panel.listRwd.cells[0].nodes.boxStep, 'ctn');
  closeGains(game);
  expect(panel.listRwd.array[0].hasGet).toBe(true);
  // The stall stays in sight when its free tea, the last thing to claim, is taken.
  panel.tabType.selectedIndex = 3;
  game.wait(300);
  game.tap(panel.listTask.getCell(0)!, 'btnGet');
  closeGains(game);
  expect([panel.tabType.selectedIndex, panel.listDay.array[0].tip]).toEqual([3, false]);
  game.player.pay(`701002_${game.player.count(701002)}`);
  // A row not yet taken and without `param2`; the jade doesn't suffice for it.
  const ware = panel.listTask.array.findIndex(({ hasGet, tpl }) => !hasGet && !tpl.param2);
  game.tap(panel.listTask.getCell(ware)!, 'btnBuy');
  game.wait(300);
  expect(game.messages().at(-1)).toBe('鸣玉不足');
  game.wait(DAY);
  expect(openDays()).toBe(2);
});

test('what a climb left unclaimed comes in the name of the climb, not of its days', (game) => {
  // Eight days outlast the seven of a climb.
  game.sleep(8 * DAY);
  const texts = postOf(game.player)
    .of(game.player)
    .map(({ text }) => text);
  expect(texts.some((text) => text.includes('《飞升之路》'))).toBe(true);
  expect(texts.filter((text) => /《第.日》/.test(text))).toEqual([]);
});
