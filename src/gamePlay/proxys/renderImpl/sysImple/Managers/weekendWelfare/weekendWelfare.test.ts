import { RDBinder, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { typeOfDay } from './typeOfDay';

const DAY = 24 * 3_600_000;
const ARRIVAL = 66;

const closeGain = (game: Game): void => {
  game.wait(600);
  game.closeRewards();
  game.wait(300);
};

test('each day of the weekend has its gift, and a day that is over keeps it', (game) => {
  expect([0, 1, 4, 5, 6].map(typeOfDay)).toEqual([3, 0, 0, 1, 2]);
  const { weekendWelfare } = SysRef;
  // It begins on a Wednesday.
  expect(weekendWelfare.openMe()).toBe(false);
  game.wait(3 * DAY);
  game.wait(3000);
  const { labText, listDay } = game.open(weekendWelfare);
  expect(labText.text).toBe('周六渡口不收船钱');
  const look = () =>
    [0, 1, 2].map((i) => {
      const cell = listDay.getCell(i)!;
      return [cell.nodes.bg.gray, cell.nodes.dot.visible, cell.nodes.boxState.visible];
    });
  const over = [true, false, true];
  const now = [false, true, false];
  const later = [false, false, false];
  expect(look()).toEqual([over, now, later]);
  game.tap(listDay.getCell(1)!, 'bg');
  closeGain(game);
  expect(look()[1]).toEqual([true, false, true]);
  SysRef.sendRpcNotice('2.198', { rewardType: 3 });
  game.wait(100);
  expect(game.messages()).toContain('今天没有这份礼');
});

test('a task leads to where it is done, until it can be claimed', (game) => {
  const { cardArrive } = SysRef;
  game.player.did('arenaFight', 5);
  cardArrive.jumpToBottomView(ARRIVAL, 1);
  const { listRwd } = game.shown(cardArrive.tasks);
  const at = listRwd.array.findIndex(({ canGet }) => canGet);
  game.tap(listRwd.getCell(at)!, 'get');
  closeGain(game);
  expect(listRwd.array.at(-1)).toMatchObject({ hasGet: true, need: 5 });
  game.tap(listRwd.getCell(0)!, 'go');
  game.shown(SysRef.summonManager);
});

test('gifts for draws show beside the bell', (game) => {
  const { recDeliManager, summonManager } = SysRef;
  game.player.did('summonTimes', 12);
  const bell = game.open(summonManager);
  bell.tabSummon.selectedIndex = 1;
  game.wait(500);
  expect([recDeliManager.isShow(), recDeliManager.rdTip[447], RDBinder.isRed(bell.boxRecDeliTip)]).toEqual([
    true,
    true,
    true,
  ]);
  recDeliManager.openBySrvDay();
  const { listRwd } = game.shown(recDeliManager.page);
  const shown = (i: number) => ['go', 'get', 'got'].filter((name) => listRwd.getCell(i)!.getChildByName(name)!.visible);
  expect([shown(0), shown(1)]).toEqual([['get'], ['go']]);
  game.tap(listRwd.getCell(0)!, 'get');
  closeGain(game);
  expect([shown(3), listRwd.array[3].need, recDeliManager.rdTip[447]]).toEqual([['got'], 10, false]);
});

test('a gift for draws that waits is told after a new login, too, until the event is over', async (game) => {
  game.player.did('summonTimes', 12);
  await game.changeDevice();
  game.wait(1000);
  expect(RDBinder.isWaiting(447)).toBe(true);
  game.receive('28.4', { infos: [] });
  game.wait(100);
  expect(RDBinder.isWaiting(447)).toBe(false);
});
