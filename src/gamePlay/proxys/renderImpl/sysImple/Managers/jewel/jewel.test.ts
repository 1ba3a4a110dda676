import { vi } from 'vitest';
import { CardPanel, CardTool, ItemGetPanel, MessageBox, MyLogicData, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { TestRealm } from '#test/TestRealm';
import { CardSoulResolveTip } from './CardSoulResolveTip';
import { JewCombTpl } from './JewCombTpl';
import { JewelRedoManager } from './JewelRedoManager';
import jewel from './jewel.sample';
import { ownTreasure, wornTreasure } from './Treasure';

const hero = () => CardPanel.getMe().card!;
const open = (game: Game) => {
  CardPanel.getMe().openCard(CardTool.getCards().find((card) => ownTreasure(card) && card.Camp === 0)!);
  SysRef.jewelMan.openMe();
  game.wait(500);
  return game.shown(SysRef.jewelMan);
};

test('a treasure of its own grows with its hero, level by level, then grade by grade, and can be set back', (game) => {
  const page = open(game);
  const { OnlyID: cardonlyid } = hero();
  const before = hero().Cp;
  expect(served(game, hero().OnlyID)).toBe(Math.round(before));
  game.tap(page.btnStep);
  const panel = game.shown(SysRef.jewIntensMan);
  const stock = game.player.count(206016);
  game.tap(panel.btnRaise);
  game.wait(500);
  expect([panel.labLevel.text, game.player.count(206016)]).toEqual(['1级', stock - 4]);
  expect(hero().Cp).toBeGreaterThan(before);
  expect(page.icnWorn.dataSource).toMatchObject({ param1: 1 });

  game.player.updateHero({ cardonlyid, yibaolv: 20 });
  game.player.gain('634120_5|206004_10');
  game.wait(500);
  SysRef.jewIntensMan.closeMe();
  expect(SysRef.jewelMan.checkTip(hero())).toBe(true);
  game.tap(page.btnStep);
  game.tap(game.shown(SysRef.jewUpgradeMan).btnRaise);
  game.wait(500);
  expect([ownTreasure(hero())?.param2, served(game, hero().OnlyID)]).toEqual([1, Math.round(hero().Cp)]);

  SysRef.jewUpgradeMan.closeMe();
  JewelRedoManager.getMe().open(ownTreasure(hero())!);
  const jade = MyLogicData.MyYB;
  const hammers = game.player.count(634120);
  game.tap(game.shown(JewelRedoManager.getMe()).btnOper);
  game.wait(500);
  expect([ownTreasure(hero())?.param1, hero().Cp, jade - MyLogicData.MyYB]).toEqual([0, before, 100]);
  expect(game.player.count(634120)).toBe(hammers + 2);
});

test('beside the hero its own treasure tells of its level, and leads on', (game) => {
  const card = CardTool.getCards().find((each) => ownTreasure(each))!;
  game.player.updateHero({ cardonlyid: card.OnlyID, yibaolv: 12 });
  game.wait(100);
  CardPanel.getMe().openCard(card);
  game.tap(game.shown(SysRef.cardMain).boxEquip6);
  const { btnRaise, labLevel } = game.shown(SysRef.jewelTip);
  expect([labLevel.text, btnRaise.visible]).toEqual(['12级', true]);
});

test('what a treasure was raised with comes back with its hero, as the preview says', (game) => {
  const { player } = game;
  const card = CardTool.getCards().find((each) => ownTreasure(each))!;
  player.updateHero({ cardonlyid: card.OnlyID, yibaolv: 5 });
  game.wait(100);
  const back = CardTool.getBackItems(CardTool.getCard(card.OnlyID)!).find(({ dwBaseId }) => dwBaseId === 206016);
  const stock = player.count(206016);
  player.removeHeroes([card.OnlyID]);
  expect([back?.dwCount, player.count(206016) - stock]).toEqual([32, 32]);
});

test('some levels take a free copy of a hero, and none that is needed elsewhere', (game) => {
  const page = open(game);
  const { player } = game;
  const { OnlyID: cardonlyid } = hero();
  player.updateHero({ cardonlyid, yibaolv: 9 });
  player.gain('206016_200');
  game.wait(500);
  game.tap(page.btnStep);
  const panel = game.shown(SysRef.jewIntensMan);
  const heroes = player.heroes.size;
  const { cardStarBag } = SysRef;
  const chosen = CardTool.getCards().find(({ OnlyID }) => cardStarBag.getSelectCardByCardOnlyId(OnlyID))!;
  const lock = (opttype: number): void => {
    SysRef.sendRpcNotice('3.122', { opttype, param1: chosen.OnlyID });
    game.wait(100);
  };
  lock(0);
  game.tap(panel.btnRaise);
  const question = game.shown(MessageBox.getMe());
  expect(question.htmlMsg.innerHTML).toContain('已锁定');
  game.tap(question.btnCancel);
  lock(1);
  SysRef.jewIntensMan.autoSelect();
  game.wait(300);
  game.tap(panel.btnRaise);
  expect(game.sent('3.106')).toHaveLength(0);
  game.tap(game.shown(MessageBox.getMe()).btnSure);
  game.wait(500);
  expect([panel.labLevel.text, heroes - player.heroes.size]).toEqual(['10级', 1]);

  const copies = [...player.heroes.values()].filter((each) => each.cardid === 100105 && each.cardonlyid !== cardonlyid);
  player.removeHeroes(copies.map((each) => each.cardonlyid));
  player.updateHero({ cardonlyid, yibaolv: 19 });
  SysRef.jewIntensMan.closeMe();
  game.wait(500);
  game.tap(page.btnStep);
  game.tap(panel.btnRaise);
  game.wait(500);
  expect([panel.labLevel.text, game.messages().at(-1)]).toEqual(['19级', '材料不足，请先备齐']);
});

test('copies go in for the step that comes next, whichever message comes first', (game) => {
  const page = open(game);
  const { player } = game;
  player.gain('206016_400');
  const reachNine = (): void => {
    player.updateHero({ cardonlyid: hero().OnlyID, yibaolv: 8 });
    game.wait(500);
    game.tap(panel.btnRaise);
    game.wait(500);
    expect(panel.boxMat.dataSource).toMatchObject({ count: 1, curCount: 1 });
  };
  game.tap(page.btnStep);
  const panel = game.shown(SysRef.jewIntensMan);
  const heroes = player.heroes.size;
  reachNine();
  game.turnAnswers();
  reachNine();
  game.tap(panel.btnRaise);
  game.confirm();
  game.wait(500);
  // This step takes nobody.
  game.tap(panel.btnRaise);
  game.wait(500);
  expect([panel.labLevel.text, heroes - player.heroes.size]).toEqual(['11级', 1]);
});

test('a treasure of the bag is worn beside it; other camps have half of it', (game) => {
  const page = open(game);
  const before = hero().Cp;
  game.tap(page.boxSeats.children[1]);
  game.tap(page.btnWearBest);
  game.wait(500);
  expect(wornTreasure(hero().OnlyID)?.dwBaseId).toBe(181900);
  expect([hero().Cp > before, served(game, hero().OnlyID)]).toEqual([true, Math.round(hero().Cp)]);
  // What belongs to another hero can't be worn, whoever asks.
  game.player.gain('181003_1');
  const [{ i64ItemID }] = game.player.pilesOf(181003);
  SysRef.sendRpcNotice('3.6', { i64WearId: i64ItemID, cardonlyid: hero().OnlyID });
  game.wait(500);
  expect(wornTreasure(hero().OnlyID)?.dwBaseId).toBe(181900);
  const own = SysRef.jewelMan.getAttrs({ dwBaseId: 181900, dwCount: 1, i64Id: 1 }, 0);
  const others = SysRef.jewelMan.getAttrs({ dwBaseId: 181900, dwCount: 1, i64Id: 1 }, 1);
  expect(others[0].value * 2).toBe(own[0].value);
  game.tap(page.btnStep);
  game.tap(game.shown(SysRef.jewIntensMan).btnRaise);
  game.wait(500);
  expect([wornTreasure(hero().OnlyID)?.param1, served(game, hero().OnlyID)]).toEqual([1, Math.round(hero().Cp)]);
});

test('a treasure is only broken down when the player says so', (game) => {
  const treasure = MyLogicData.data.bag.getItemByBaseId(183900)!;
  SysRef.jewelTip.openTips(treasure);
  game.tap(game.shown(SysRef.jewelTip).btnResolve);
  expect(game.player.count(183900)).toBe(1);
  const stock = game.player.count(206013);
  game.tap(game.shown(MessageBox.getMe()).btnSure);
  game.wait(500);
  expect([game.player.count(183900), game.player.count(206013)]).toEqual([0, stock + 20]);
  game.shown(ItemGetPanel.getMe());
});

test('a treasure that was another one gives back what was paid then, as the question says', (game) => {
  const { player } = game;
  player.gain('181001_1|649320_6');
  const [{ i64ItemID: itemOnlyId }] = player.pilesOf(181001);
  // The tenth level took a copy of the hero whose it was.
  player.changeItem(itemOnlyId, { gemstoneID: 10 });
  SysRef.sendRpcNotice('28.70', { itemOnlyId, targetId: 181005 });
  SysRef.sendRpcNotice('28.71', { giveup: false });
  game.wait(200);
  const heroes = () => [100105, 100505].map((form) => CardTool.getCardsById(form).length);
  const [copies, others] = heroes();
  SysRef.jewelTip.openTips(MyLogicData.data.bag.getItemByBaseId(181005)!);
  game.tap(game.shown(SysRef.jewelTip).btnResolve);
  expect(game.shown(MessageBox.getMe()).htmlMsg.plainText).toContain('灵泉水×115、绛晚×1');
  game.confirm();
  game.wait(300);
  expect(heroes()).toEqual([copies + 1, others]);
});

test('souls of heroes become treasures, or what the shop of souls takes', (game) => {
  game.player.gain('206016_60|206058_5');
  game.wait(100);
  const treasures = game.player.count(181900);
  const souls = MyLogicData.data.bag.getItemByBaseId(210012)!;
  SysRef.cardSoulTip.openTips(souls, null, true);
  game.tap(game.shown(SysRef.cardSoulTip).btnComb);
  game.wait(500);
  game.tap(game.shown(SysRef.jewCombMan).btnComb);
  game.wait(500);
  expect([game.player.count(181900), game.player.count(210012)]).toEqual([treasures + 1, 10]);
  const currency = game.player.count(701018);
  CardSoulResolveTip.getMe().open(MyLogicData.data.bag.getItemByBaseId(210012)!);
  game.tap(game.shown(CardSoulResolveTip.getMe()).btnResolve);
  game.wait(500);
  expect([game.player.count(210012), game.player.count(701018) - currency]).toEqual([0, 100]);
});

test('a full bag takes no new treasure, and what it costs stays', (game) => {
  const { player } = game;
  player.gain('206016_60|210012_60');
  const before = player.count(210012);
  vi.spyOn(player, 'hasRoomFor').mockImplementation((_, gone = 0) => gone > 0);
  const { index } = JewCombTpl.treasures.find(({ cost }) => !MyLogicData.isNotEnough(cost, false))!;
  SysRef.sendRpcNotice('3.92', { index });
  game.wait(100);
  expect([player.count(210012), game.messages().at(-1)]).toEqual([before, '背包已满，请先整理背包']);
  vi.restoreAllMocks();
});

test('a treasure that is set back and raised again counts once for events', (game) => {
  const { player } = game;
  open(game);
  const { OnlyID: cardonlyid } = hero();
  const raise = () => {
    SysRef.sendRpcNotice('3.106', { cardonlyid, costcardonlyid: [], itemonlyid: 0 });
    game.wait(1000);
    return [player.done('jewelUp'), player.done('jewelScore')];
  };
  expect(raise()).toEqual([1, 1]);
  SysRef.sendRpcNotice('3.137', { cardonlyId: cardonlyid, itemonlyid: 0 });
  game.wait(1000);
  expect([raise(), raise()]).toEqual([
    [1, 1],
    [2, 2],
  ]);
});

test('a treasure that has only its grade left can be set back', (game) => {
  const { player } = game;
  const WORN = 181900;
  open(game);
  player.gain(`${WORN}_1`);
  const { i64ItemID } = player.pilesOf(WORN)[0];
  player.changeItem(i64ItemID, { gemstoneID: 0, nGrade: 1 });
  const { OnlyID: cardonlyid } = hero();
  player.putOn(i64ItemID, cardonlyid);
  SysRef.sendRpcNotice('3.137', { cardonlyId: cardonlyid, itemonlyid: i64ItemID });
  game.wait(1000);
  expect(player.item(i64ItemID)?.nGrade).toBe(0);
});

test('pieces of heroes become souls long before treasures open', () => {
  const realm = new TestRealm([jewel], { start: { level: 22 } });
  const [player] = realm.join('守钟人');
  player.gain('522008_3');
  const souls = player.count(701018);
  player.answer('3.93', { itemid: 522008, count: 3 });
  expect([player.count(522008), player.count(701018) - souls]).toEqual([0, 12]);
});
