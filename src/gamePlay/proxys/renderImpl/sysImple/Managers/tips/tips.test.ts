/*
 * Plays through the tips as a player would: opens them on items, taps their buttons, and compares
 * what is shown with what is sent to the server. Most cases go through the managers, and
 * `game.shown` gives the view that the taps and checks then use. The helpers `item` and `held`
 * part two cases that tips treat differently: an item made from its template, and one that lies in
 * the bag.
 */
import { pointer, stage } from '#engine';
import type { ItemRecord, ManagerBase } from '#game';
import {
  CardTool,
  EquipTip,
  EquipTpl,
  FragmentTips,
  GameAction,
  GemAttrTpl,
  GetItemTpl,
  GetWayTip,
  ItemGetPanel,
  ItemTips,
  MessageBoxCostA,
  MyLogicData,
  QueryTools,
  SkillTips,
  SkillTpl,
  SysRef,
  TipsWrapper,
  TplTable,
  UIStage,
} from '#game';
import { expect, test } from '#test';
import { EquipBackTip } from './EquipBackTip';
import type { AttrLine } from './gemSection';
import { SelectBoxTip } from './SelectBoxTip';
import { SelectTips } from './SelectTips';

/**
 * `more` is spread last, so it can add fields such as `i64Id` or replace the first two.
 */
const item = (dwBaseId: number, dwCount = 1, more = {}) => QueryTools.readItemTemplate({ dwBaseId, dwCount, ...more });
/** Of the bag. */
const held = (dwBaseId: number): ItemRecord =>
  Object.values(MyLogicData.data.bag.items).find((each) => each.dwBaseId === dwBaseId)!;
const GEAR = 110130;
const BOX = 208103;
/** What the third place of the box holds. */
const HERO = 300505;

// Each entry is an item, the tip expected and `canOper`. Some items stand here more than once
// because the flag or the count changes the answer: 207005 opens the batch panel only with three
// of them and `canOper` set.
test('each kind of item has its tip', (game) => {
  const { itemBatchUsePanel: batch } = SysRef;
  const show = (shown: ItemRecord, canOper = false) => TipsWrapper.getMe().showTips(shown, null, canOper);
  for (const [shown, tip, canOper] of [
    [item(206001), ItemTips.getMe()],
    [item(521001), FragmentTips.getMe()],
    [item(BOX), SelectTips.getMe()],
    [item(GEAR), EquipTip.getMe()],
    [item(150001), SysRef.chipItemTips],
    [item(619884), SysRef.graphTips],
    [item(637640), SysRef.grimoiresTips],
    [item(637800), SysRef.fashionPrevPanel],
    [item(637800), ItemTips.getMe(), true],
    [item(207005, 3), batch, true],
    [item(207005, 3), ItemTips.getMe()],
    [item(207005), ItemTips.getMe(), true],
  ] as readonly [ItemRecord, ManagerBase, boolean?][]) {
    show(shown, canOper);
    game.shown(tip);
    // Closed before the next round, so that a tip left open cannot pass for the one expected
    // there.
    tip.closeMe();
  }
});

test('a hero among gifts tells what it can do, and leads to its page of the gallery', (game) => {
  TipsWrapper.getMe().showTips(item(511001));
  const ui = game.shown(ItemTips.getMe());
  game.tap(ui.listSkill.cells[3], 'icon');
  SkillTips.getMe().closeMe();
  game.wait(500);
  game.tap(ui.btnSkill);
  // The item tip has to go, yet something must float in its place: the gallery.
  expect([ItemTips.getMe().isOpen, UIStage.getMe().hasFloatUI()]).toEqual([false, true]);
});

test('a tip is as high as what it has to say, and stands in the middle', (game) => {
  const tip = ItemTips.getMe();
  tip.openTips(item(207005, 3), null, true);
  const ui = game.shown(tip);
  const height = ui.height;
  const bottomOf = (box: { y: number; height: number }) => box.y + box.height;
  // The level section is hidden and takes up no room, so the section for use begins right where
  // the one before it ends.
  expect([ui.boxGetWay.visible, ui.boxUse.y, ui.boxLevel.visible]).toEqual([true, bottomOf(ui.boxGetWay), false]);
  tip.openTips(item(667180));
  expect(ui.height).toBeLessThan(height);
  // Rounded, since halves of odd heights would differ by fractions.
  expect(Math.round(ui.y + ui.height / 2)).toBe(Math.round(ui.parent!.height / 2));
});

test('where a tip has more to say than the screen holds, its middle scrolls and its buttons stay in sight', (game) => {
  const tip = EquipTip.getMe();
  const gear = item(GEAR, 1, { gemstoneID: 120010, i64Id: GEAR, i64ItemID: GEAR });
  const types = [1, 2, 3, 4, 5, 6];
  const entry_attr = types.map((type) => ({ type, value: 14 }));
  const echoDict = Object.fromEntries(types.map((type) => [type, 60]));
  // Six entries and six echoes on top of the gem make the tip too high for the screen.
  const full = { ...gear, markInfo: { entry_attr }, echoDict } as unknown as Parameters<typeof tip.openTips>[0];
  tip.openTips(full);
  const ui = game.shown(tip);
  // A section that scrolls is moved out of the view into another parent, which is how the test
  // tells that scrolling is on.
  expect([ui.y > 0, ui.y + ui.height < stage.height, ui.boxAttr.parent === ui]).toEqual([true, true, false]);
  tip.openTips(gear);
  // The same tip with less to say must take the section back; otherwise the change of parent would
  // last into later openings.
  expect(ui.boxAttr.parent).toBe(ui);
  game.tap(ui.btnSell);
});

test('an item is used from its tip, and more of it is found', (game) => {
  const used = held(207005);
  ItemTips.getMe().openTips(used, null, true);
  game.tap(game.shown(ItemTips.getMe()).btnUse);
  expect([game.sent('2.21'), ItemTips.getMe().isOpen]).toEqual([[{ i64Id: used.i64Id }], false]);
  // With no way to get the item, the text given is shown as a message and the tip stays closed.
  GetWayTip.getMe().openID(667180, '哪里都没有');
  expect([game.messages(), GetWayTip.getMe().isOpen]).toEqual([['哪里都没有'], false]);
  GetWayTip.getMe().openID(209102);
  const { cells } = game.shown(GetWayTip.getMe()).listWay;
  game.tap(cells[0], 'btnGoto');
  expect(GetWayTip.getMe().isOpen).toBe(false);
});

test('each way to an item that has a button leads somewhere, and treasures to where they are made', (game) => {
  const TREASURES = 104;
  GameAction.doAction(TREASURES);
  game.shown(SysRef.jewCombMan);
  const ways = TplTable.getTbl(GetItemTpl)
    .getAll()
    .filter(({ showBtn }) => showBtn > 0);
  // A way counts as closed when following it brings up the message 敬请期待. The ids are collected
  // instead of failing at the first, so a failure lists them together.
  const closed = ways.filter(({ id }) => {
    GameAction.doAction(id);
    return game.messages().includes('敬请期待');
  });
  // The count guards against a filter that finds nothing, with which the empty list would prove
  // nothing.
  expect([ways.length > 50, closed]).toEqual([true, []]);
});

test('what the bag holds of a currency comes before other ways to it, and tickets lead to where they are used', (game) => {
  GetWayTip.getMe().openID(701013);
  const { boxHeld, listHeld } = game.shown(GetWayTip.getMe());
  // The currency 701013 is not held as such; the bag has 207005, which comes first in the list of
  // what is held.
  expect([boxHeld.visible, listHeld.array[0].dwBaseId]).toEqual([true, 207005]);
  game.tap(listHeld.cells[0], 'btnUse');
  game.shown(SysRef.itemBatchUsePanel);
  ItemTips.getMe().openTips(held(209102), null, true);
  game.tap(game.shown(ItemTips.getMe()).btnUse);
  game.shown(SysRef.summonManager);
});

test('pieces become a hero when there are enough', (game) => {
  const tip = FragmentTips.getMe();
  // The `i64Id` and `canOper` make these pieces count as the player's own. The second opening
  // below lacks both, and its buttons are hidden although the number is the same.
  tip.openTips(item(521001, 60, { i64Id: 521001 }), null, true);
  const ui = game.shown(tip);
  game.tap(ui.btnComp);
  expect(game.sent('3.43')).toEqual([{ pieceid: 521001, count: 1 }]);
  tip.openTips(item(521001, 60));
  expect(ui.boxOper.visible).toBe(false);
});

test('the player chooses as much as there are boxes', (game) => {
  const heroes = CardTool.getCardsById(HERO).length;
  game.player.gain(`${BOX}_3`);
  game.wait(100);
  game.open(SysRef.bagManager);
  TipsWrapper.getMe().showTips(held(BOX), null, true);
  game.tap(game.shown(SelectTips.getMe()).btnDone);
  const { btnDone, labRest, listOption } = game.shown(SelectBoxTip.getMe());
  game.tap(btnDone);
  expect(game.messages()).toEqual(['请先选择道具']);
  // The second cell is skipped: the test uses the first and the third, whose place in the box is
  // 2.
  const [first, , third] = listOption.cells;
  game.tap(first, 'add');
  game.tap(third, 'add');
  game.tap(third, 'add');
  // One of the first and two of the third use up the three boxes, so adding is disabled on the
  // first cell too.
  expect([labRest.text, first.nodes.add.disabled]).toEqual(['还可选择0件', true]);
  game.tap(first, 'red');
  expect([labRest.text, first.nodes.add.disabled]).toEqual(['还可选择1件', false]);
  game.tap(btnDone);
  // The first option is back at 0 and is left out. The third is sent by its place, 2, with its
  // count, 2.
  expect(game.sent('3.39')).toEqual([{ dwBaseID: BOX, items: [{ itemid: 2, itemcount: 2 }] }]);
  // Two of three boxes are spent, so one is left.
  expect([SelectTips.getMe().isOpen, held(BOX).dwCount]).toEqual([false, 1]);
  expect(CardTool.getCardsById(HERO)).toHaveLength(heroes + 2);
});

test('a button that stays pressed counts on, up to all boxes', (game) => {
  game.player.gain(`${BOX}_45`);
  game.wait(100);
  SelectBoxTip.getMe().open(held(BOX));
  const { labRest, listOption } = game.shown(SelectBoxTip.getMe());
  const { add } = listOption.cells[0].nodes;
  // The pointer works in coordinates of the stage, so the middle of the button is converted first.
  const { x, y } = add.localToGlobal(add.width / 2, add.height / 2);
  pointer.down(x, y);
  // Long enough for the repeats to reach 45; the count must then stop there although the button is
  // still held.
  game.wait(8000);
  pointer.up(x, y);
  expect([listOption.array[0].selectCount, labRest.text]).toEqual([45, '还可选择0件']);
});

test('nothing is taken for heroes that have no place', (game) => {
  const { player } = game;
  player.gain(`${BOX}_1|521001_60`);
  const { size } = player.heroPlaces;
  // As many places as heroes leaves no room for another.
  player.heroPlaces.size = player.heroes.size;
  const owned = [player.count(BOX), player.count(521001)];
  // Sent straight to the server, past the panels, so that the refusal tested is the server's own.
  SysRef.sendRpcNotice('3.39', { dwBaseID: BOX, items: [{ itemid: 2, itemcount: 1 }] });
  SysRef.sendRpcNotice('3.43', { pieceid: 521001, count: 1 });
  game.wait(100);
  expect(game.messages()).toEqual(['英雄位不足，请先扩充或腾出位置', '英雄位不足，请先扩充或腾出位置']);
  expect([player.count(BOX), player.count(521001)]).toEqual(owned);
  // Put back, because the places belong to the player and not to this test's own data.
  player.heroPlaces.size = size;
});

test('gear tells what its gem gives, and an awakening can be undone', (game) => {
  const tip = EquipTip.getMe();
  tip.openTips(item(GEAR, 1, { i64Id: 77, i64ItemID: 77, gemstoneID: 120008 }));
  const ui = game.shown(tip);
  expect(ui.labGemName.text).toBe('凝炎玉');
  const { cp } = TplTable.getTbl(EquipTpl).getTplInfo(GEAR)!;
  // The score of the gear and that of its gem are added before thousands are parted by commas.
  expect(ui.labCp.text).toBe(`评分 ${(cp + GemAttrTpl.queryByID(120008)!.score).toLocaleString('en-US')}`);
  // The gem's second attribute is a special one, so only that line says when it holds.
  expect(ui.listGem.array.map((line) => (line as AttrLine).markAttr !== '')).toEqual([false, true]);
  expect([ui.btnSell.visible, ui.btnCom.visible, ui.btnOff.visible]).toEqual([true, true, false]);
  game.tap(ui.btnBack);
  game.tap(game.shown(EquipBackTip.getMe()).btnSure);
  expect(game.sent('2.214')).toMatchObject([{ itemonlyid: 77, operate: 2 }]);
});

test('gear of the bag that is only shown can neither be taken off nor changed', (game) => {
  game.player.gain(`${GEAR}_1`);
  game.wait(100);
  // Shown among things just received, the gear is held by the bag, yet the tip opened from there
  // must offer no buttons.
  ItemGetPanel.showPanel([held(GEAR)]);
  game.wait(2000);
  game.tap(game.shown(ItemGetPanel.getMe()).listItem.cells[0]);
  expect(game.shown(EquipTip.getMe()).boxOper.visible).toBe(false);
});

test('a skill tells what it does to fighters', (game) => {
  const skill = (act: boolean) => ({ baseInfo: SkillTpl.queryByIDNLevel(10012, 3), act });
  SkillTips.getMe().open(skill(true));
  const ui = game.shown(SkillTips.getMe());
  // The text for the next level goes by the level given: at 3 it tells what raises the skill to 4.
  expect([ui.labLevel.text, ui.listBuff.array.length, ui.labUp.plainText]).toEqual(['3级', 1, '突破5层时提升至4级']);
});

test('packs with an item that a hero lacks are offered until the last is sold', (game) => {
  SysRef.rmbItemTips.openId(209102);
  const ui = game.shown(SysRef.rmbItemTips);
  expect([ui.boxShop.visible, ui.listItem.array.length]).toEqual([true, 3]);
  // The third costs a currency.
  game.tap(ui.listItem.cells[2], 'money');
  game.tap(game.shown(MessageBoxCostA.getMe()).btnConfirm);
  // Takes the template of the first pack and the whole last one, skipping the second.
  const [{ tpl }, , last] = ui.listItem.array;
  expect(game.sent('4.54')).toEqual([{ index: last.tpl.id, num: 1 }]);
  // One purchase of the first pack is entered by hand; the call below makes the open tip read it,
  // and the label turns to 1 of 2.
  const chargeData: Record<number, { boughttimes: number }> = { [tpl.id]: { boughttimes: 1 } };
  Object.assign(SysRef.activityMan, { chargeData });
  SysRef.sendCall('rechargechanged', null);
  expect(ui.listItem.cells[0].nodes.limited.plainText).toBe('限购：1/2');
  // Nine purchases exceed the limit of each pack listed, so none is left to offer and the tip
  // closes by itself.
  for (const pack of ui.listItem.array) chargeData[pack.tpl.id] = { boughttimes: 9 };
  SysRef.sendCall('rechargechanged', null);
  expect(SysRef.rmbItemTips.isOpen).toBe(false);
});
