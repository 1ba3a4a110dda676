/*
 * Follows loop events from a deed to its count, its goals, the ranking and the prize by mail. The
 * deeds are done on the player or asked of the server, and the results are read from the panels
 * that the hub opens.
 */
import { ActivityType, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const FEWEST = 15;

test('a loop event gives for what was done, ranks it, and prizes the place when it ends', (game) => {
  const { loopRace } = SysRef;
  game.player.did('arenaFight', FEWEST);
  SysRef.limitManager.jumpToBottomView(2, 35);
  const panel = game.shown(loopRace);
  const reached = () => panel.listRwd.array.map(({ canGet }) => canGet);
  expect(reached()).toEqual([true, true, false, false, false, false]);
  // The panel stays open below that of the arena.
  game.player.did('arenaFight', FEWEST);
  game.wait(100);
  // Thirty fights reach a third goal, where fifteen were enough for two.
  expect(reached()).toEqual([true, true, true, false, false, false]);
  game.tap(panel.listRwd.getCell(0)!, 'get');
  game.closeRewards();
  game.wait(200);
  // The claimed goal has moved to the end: it needed 5, and its count still runs on to 30.
  expect(panel.listRwd.array.at(-1)).toMatchObject({ hasGet: true, need: 5, count: 30 });

  game.tap(panel.btnRwd);
  const list = game.shown(loopRace.list!);
  const place = Number(list.labRank.text);
  expect([place > 3, list.labVal.text]).toEqual([true, '30']);
  game.tap(list.btnClose);
  game.tap(panel.btnRank);
  const rewards = game.shown(loopRace.rewards!);
  // Remembered before the event ends, to be compared with what the mail brings.
  const [prize] = rewards.listMyItem.array as readonly { dwBaseId: number; dwCount: number }[];
  // A week later the event is over, which sends the mail and starts the count again at 0.
  game.wait(7 * 24 * 3_600_000);
  const mail = postOf(game.player)
    .of(game.player)
    .find(({ text, title }) => title === '排名奖励' && text.includes('切磋七日'));
  expect(mail?.items[0]).toMatchObject({ itemid: prize.dwBaseId, itemcount: prize.dwCount });
  expect(loopRace.getLoopMyCnt()).toBe(0);
});

test('prices change only while their event runs', (game) => {
  const { loopDailyIns } = SysRef;
  // Type 22 belongs to `loopRace`. `loopDailyIns` waits for 23, does not find it and so keeps the
  // factor 1.
  game.receive('13.50', { info: [{ type: 22, num: 1 }] });
  expect(loopDailyIns.getExtraCountByLoop()).toBe(1);
});

test('errands dealt anew and charms drawn count for their events', (game) => {
  game.player.gain('701001_1000000');
  SysRef.sendRpcNotice('9.15', { rType: 0 });
  SysRef.sendRpcNotice('3.65', { opttype: 0, itempos: [] });
  game.wait(200);
  // One request was sent for each of the two, so each must have counted exactly 1.
  for (const subType of [33, 39]) {
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, subType);
    const panel = game.shown(SysRef.limitManager.id2Open[ActivityType.LIMIT][subType]) as never as {
      readonly listRwd: { readonly array: readonly { count: number }[] };
    };
    expect(panel.listRwd.array[0].count).toBe(1);
  }
});
