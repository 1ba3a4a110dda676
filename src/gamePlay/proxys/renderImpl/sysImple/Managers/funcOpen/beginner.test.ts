import { test } from 'vitest';
import { GameAction, SysRef, UIStage } from '#game';
import { expect } from '#test';
import { Client } from '#test/Client';
import { Story } from '#test/Story';
import { CLOSED } from './closed';

const DAY = 24 * 3_600_000;
const TAO = 197;

test('the game of a beginner asks for nothing by itself that is closed', async () => {
  const client = await Client.start({ start: { level: 1 } });
  const { role } = client;
  const refused: string[] = [];
  const { result } = role;
  role.result = (cmd, code, more) => {
    if (code === CLOSED) refused.push(cmd);
    else result.call(role, cmd, code, more);
  };
  const game = new Story(client);
  for (const level of [1, 12, 41]) {
    Object.defineProperty(role, 'level', { value: level, configurable: true });
    game.loseLine();
    client.wait(60_000);
    client.wait(DAY);
  }
  game.leave();
  expect([refused, client.faults]).toEqual([[], []]);
});

test('the server refuses what is closed, and the game says when it opens', async () => {
  const client = await Client.start({ start: { level: 11 } });
  const game = new Story(client);
  client.role.gain('701002_9000');
  SysRef.sendRpcNotice('13.80', { tztype: 1, tzday: 3 });
  client.wait(1000);
  expect([game.messages(), client.role.count(701002) >= 9000]).toEqual([['达到12级后开放'], true]);
  // The panel of the passes asks for no function by itself.
  GameAction.open(167);
  client.wait(1000);
  expect([game.messages(), SysRef.rewardManager.isOpen]).toEqual([['达到15级后开放'], false]);
  game.leave();
});

test('what a hero opens with a new star is told when the player comes home', async () => {
  const client = await Client.start({ start: { level: 94 }, allEvents: false });
  const game = new Story(client);
  const { autoHuntingManager, beStrong, funcopenManager, funEntranceManager, levChange } = SysRef;
  const isOpen = [funcopenManager.sysAvailable(TAO)];
  game.open(beStrong);
  beStrong.leadTo(1000 + TAO);
  const staysOpen = beStrong.isOpen;
  beStrong.closeMe();
  client.role.gain('101113_1');
  game.wait(500);
  isOpen.push(funcopenManager.sysAvailable(TAO), levChange.isOpen);
  funEntranceManager.changeUI2CombatMode(autoHuntingManager);
  game.wait(1000);
  game.loseLine();
  game.wait(3000);
  game.tap(game.open(funEntranceManager).btnHome);
  const { labTitle, listFun } = game.shown(levChange);
  game.leave();
  expect([isOpen, labTitle.text]).toEqual([[false, true, false], '又多一处去处']);
  // Advice for what still waited didn't lead away.
  expect(staysOpen).toBe(true);
  expect(listFun.array).toMatchObject([{ labName: '道韵' }]);
});

test('the city says what opens next, and whoever comes back on the eighth day hears what that has opened', async () => {
  const client = await Client.start({ start: { level: 68 }, opensToday: true, allEvents: false });
  const game = new Story(client);
  const { levChange, nextDoorManager } = SysRef;
  const { labName, labWhen } = game.shown(nextDoorManager);
  const next = [`${labName.text} ${labWhen.text}`];
  client.stayAway(7, 9);
  // Whoever hasn't closed it may not have been there: it comes again after a lost line.
  for (let line = 0; line < 2; line++) {
    game.loseLine();
    client.wait(120_000);
    for (let offers = 0; offers < 9 && !levChange.isOpen; offers++) {
      UIStage.getMe().closeALLFloatUI();
      client.wait(40_000);
    }
  }
  const { listFun } = game.shown(levChange);
  expect([next, listFun.array]).toEqual([
    ['排行榜 开服第2天开放'],
    expect.arrayContaining([expect.objectContaining({ labName: '异宝' })]),
  ]);
  game.leave();
});
