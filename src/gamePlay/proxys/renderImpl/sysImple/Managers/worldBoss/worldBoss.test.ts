/*
 * Checks the event from both ends: the arithmetic of the line between shelves on its own, and
 * whole rounds of fight, points, shop and pass against the sample server. The rounds go through
 * the real windows, so the waits between steps matter: they give answers time to arrive before
 * anything is read.
 */
import { ActivityType, EventWareTip, NewSerType, SysRef } from '#game';
import { expect, join, test } from '#test';
import { BossAsk } from './BossAsk';
import { lineOf } from './storeLayers';

const TYPE = ActivityType.WORLD_BOSS;

test('the line between shelves fills from the middle before one to the middle behind it', () => {
  // The middles are (0 + 600) / 2 = 300 and (600 + 1800) / 2 = 1200. So 450 fills half of the way
  // from 300 to 600, and 900 half of the way from 600 to 1200; 200 and 5000 are held at 0 and 1.
  const layer = { type: 2, needValue: 600, lastValue: 0, nextValue: 1800, layerData: [] };
  const at = (myValue: number) => lineOf({ ...layer, myValue });
  expect([200, 300, 450, 600, 900, 5000].map(at)).toEqual([
    { up: 0, down: 0 },
    { up: 0, down: 0 },
    { up: 0.5, down: 0 },
    { up: 1, down: 0 },
    { up: 1, down: 0.5 },
    { up: 1, down: 1 },
  ]);
});

test('who closes the page in the middle of a fight has hurt the boss all the same, though it is gone when they come back', (game) => {
  const mate = join(game, '灯下客');
  mate.ask('28.250', { optype: BossAsk.FIGHT });
  // Leaves before the battle is settled; the wait gives it time to end without its player.
  mate.leave();
  game.wait(1100);
  expect(mate.player.done('worldBoss')).toBe(1);
});

test('harm to the boss brings points: they fill the pass and open shelves', (game) => {
  const { worldBossManager: window } = SysRef;
  const { player } = game;
  window.jumpToBottomView(TYPE, 1);
  const panel = game.shown(window.boss);
  game.tap(panel.btnBattle);
  game.endBattle();
  const again = game.shown(window.boss);
  // More than 40, the least a battle brings, proves that the harm counted. The pass has the same
  // score, because each battle adds its points to both.
  expect([again.labLeft.text, window.boss.score > 40, window.wordlBossKaoShang.score]).toEqual([
    ...['2', true, window.boss.score],
  ]);

  window.jumpToBottomView(TYPE, NewSerType.WORLDBOSS_JIFEN);
  const store = game.shown(window.store);
  const [first, second] = store.listLayer.array;
  expect([first.layerData[0].isUnLock, second.layerData[0].isUnLock]).toEqual([true, false]);
  // The currency of the shelf, so that the purchase can't fail for want of it.
  player.gain('701133_500');
  game.wait(100);
  game.tap(store.listLayer.getCell(0)!.nodes.list.children[0]);
  game.tap(game.shown(EventWareTip.getMe()).btnBuy);
  game.wait(300);
  expect(store.listLayer.array[0].layerData[0].srvData.nGottedNum).toBe(1);
  // A shelf that isn't open sells nothing, whoever asks.
  const had = player.count(701133);
  const { mainID, subID } = second.layerData[0].tpl;
  // Asks past the window, so here the refusal has to come from the server's own check of the
  // points.
  SysRef.sendRpcNotice('28.12', { mainid: mainID, subid: subID, num: 1 });
  expect(player.count(701133)).toBe(had);
});

test('the pass of the boss leaves the city with it', (game) => {
  const [{ _bottomView: frame, _subKey: tab }] = SysRef.worldBossManager.wordlBossKaoShang.bottomViewInfo.values();
  // Taken before the message, to show that the tab was there and went away.
  const before = frame!.isShowSubInfo(tab);
  game.receive('28.4', { infos: [] });
  game.wait(100);
  expect([before, frame!.isShowSubInfo(tab), frame!.mainIconData.btnVis]).toEqual([true, false, false]);
});
