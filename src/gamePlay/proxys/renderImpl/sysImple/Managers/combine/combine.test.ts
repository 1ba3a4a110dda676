/*
 * Plays the furnace pages against the sample game, through the same buttons a player taps, and
 * then compares the player's goods with what they were. Waits stand between an action and its
 * check, because answers and bag updates arrive later. Where the player may own things from the
 * start, the tests compare differences instead of totals.
 */
import { GetWayTip, ItemGetPanel, MyLogicData, RDBinder, SysRef } from '#game';
import { expect, test } from '#test';
import { AllComPanel } from './AllComPanel';
import { BatchComPanel } from './BatchComPanel';

test('gear is merged piece by piece or all at once, and never with its gem', (game) => {
  const { equipComPanel } = SysRef;
  const count = (id: number) => game.player.count(id);
  game.player.gain('110012_10|701001_1000000');
  const [{ i64ItemID }] = game.player.pilesOf(110012);
  // One of the ten pieces now has a gem, which leaves nine to merge.
  game.player.changeItem(i64ItemID, { gemstoneID: 120001 });
  game.wait(100);
  equipComPanel.openMe();
  const panel = game.shown(equipComPanel);
  game.tap(panel.tabSlot.items[3]);
  panel.listMerge.selectedIndex = 0;
  // Nine free pieces at three each allow three mergers, and the panel starts with the most there
  // can be.
  expect([equipComPanel.comCount, panel.labStock.text]).toEqual([3, '草泽冠 9/3']);
  game.tap(panel.btnDecrease);
  // Something comes in meanwhile.
  game.player.gain('701001_1');
  game.wait(50);
  game.tap(panel.btnCom);
  game.wait(500);
  // The count was lowered to 2, so 2 × 3 = 6 of the 10 pieces are gone. Had the incoming coin
  // reset the count to 3, only one would be left.
  expect([count(110012), count(110022)]).toEqual([4, 2]);
  game.closeRewards();
  game.tap(panel.btnAll);
  game.tap(game.shown(AllComPanel.getMe()).btnSure);
  game.wait(500);
  // Of the four pieces left, three are free and make one 110022. With the two from before that is
  // three, which become one 110032. The piece with the gem remains.
  expect([count(110012), count(110022), count(110032)]).toEqual([1, 0, 1]);
});

test('several heroes are composed of pieces at once', (game) => {
  game.player.gain('521001_120');
  const heroes = game.player.heroes.size;
  SysRef.batchComPanel.showPanel(2, 521001);
  game.tap(game.shown(BatchComPanel.getMe()).btnCom);
  game.wait(500);
  // The panel has no closing call of its own after sending, so this also checks that the bag
  // closes it.
  expect([game.player.heroes.size - heroes, BatchComPanel.getMe().isOpen]).toEqual([2, false]);
});

test('three pieces of the highest grade become one that is awake, and can be had back', (game) => {
  const { awakeCombMan, equipMarkManager } = SysRef;
  const count = (id: number) => game.player.count(id);
  game.player.gain('110122_4|701001_1000000');
  // Counted after the gain, so the checks below hold whatever the player owned at the start.
  const before = [count(110122), count(110132)];
  game.wait(100);
  awakeCombMan.open(MyLogicData.data.bag.getItemByBaseId(110122)!);
  const panel = game.shown(awakeCombMan);
  // With no marked pieces and none with entries, both figures are the first rate of the recipe.
  expect([panel.labResult.text, panel.labRate.text]).toEqual(['太初·醒冠', '20%/20%']);
  game.tap(panel.btnComb);
  game.wait(500);
  expect([count(110122), count(110132)]).toEqual([before[0] - 3, before[1] + 1]);
  expect(game.shown(ItemGetPanel.getMe())).toBeTruthy();
  const made = game.player.pilesOf(110132).at(-1)!;
  // Operation 2 gives up the awakened piece and returns its three pieces, which brings both counts
  // back to the start.
  equipMarkManager.sendRpcNotice('2.214', { itemonlyid: made.i64ItemID, object: 0, operate: 2 });
  game.wait(500);
  expect([count(110122), count(110132)]).toEqual([before[0], before[1]]);
});

test('a piece is missing: nothing is sent, and the player sees where there are more', (game) => {
  const { awakeCombMan } = SysRef;
  const pieces = game.player.pilesOf(110122);
  // Leaves two pieces, one short of what an awakening takes. The coins are then plentiful, so only
  // the missing piece can stop it.
  for (const { i64ItemID } of pieces.slice(2)) game.player.use(i64ItemID);
  game.player.gain('701001_1000000');
  game.wait(100);
  awakeCombMan.open(MyLogicData.data.bag.getItemByBaseId(110122)!);
  game.messages();
  game.tap(game.shown(awakeCombMan).btnComb);
  expect([game.sent('2.214'), game.messages()]).toEqual([[], ['请先放入三件材料装备，穿着的先卸下']]);
  expect(game.shown(GetWayTip.getMe()).listWay.array.length).toBeGreaterThan(0);
});

test('the dot of awakening follows the purse', (game) => {
  const money = game.player.count(701001);
  const waits = (): boolean => RDBinder.hasSender(SysRef.awakeCombMan, 223);
  // Empties the purse first, so that three pieces alone must not light the dot.
  game.player.pay(`701001_${money}`);
  game.player.gain('110122_3');
  game.wait(500);
  const before = waits();
  game.player.gain('701001_1000000');
  game.wait(500);
  expect([before, waits()]).toEqual([false, true]);
  const { imgTip0, imgTip3 } = game.open(SysRef.awakeCombMan);
  // Two pieces left puts out the mark of this slot only. Image 3 stands for slot 2, while slot 0
  // is still ready and keeps its mark.
  game.player.pay(`110122_${game.player.count(110122) - 2}`);
  game.wait(500);
  expect([imgTip0.visible, imgTip3.visible]).toEqual([true, false]);
});

test('gems and treasures that can be made call to the furnace, until their page was looked at', (game) => {
  const CITY = 205;
  const { combineManager } = SysRef;
  const panel = game.open(combineManager);
  // Each tap makes the window drop that page's call to the city, so after the last tab nothing
  // should light the building.
  for (const tab of panel.tabOper.items.filter(({ visible }) => visible)) game.tap(tab);
  expect(RDBinder.isOn(CITY)).toBe(false);
});
