/*
 * Plays server messages to the game, then compares what the hero list, the heroes and the shared
 * rules tell. Tests that need known heroes first replace the whole list by "3.45"; the others do
 * without or use those already there.
 */
import { vi } from 'vitest';
import type { Card } from '#game';
import { CardTool, CostMessageBox, MyLogicData, NetUtils, SysRef } from '#game';
import { expect, test } from '#test';

/**
 * Own ids follow the order of the arguments from 1, so `hero(2)` is the second one given. `more`
 * is spread last and may override these fields.
 */
const heroes = (...infos: (readonly [cardid: number, more?: object])[]) => ({
  cards: infos.map(([cardid, more], i) => ({ cardid, cardonlyid: i + 1, lev: 1, ...more })),
});
const hero = (id: number): Card => CardTool.getCard(id)!;

test('lists the strongest heroes first, and those of a camp', (game) => {
  game.receive('3.45', heroes([100105], [200105, { lev: 9 }], [100305, { lev: 5 }]));
  const list = game.open(SysRef.cardBagManager);
  const shown = () => list.listItems.array.flatMap((entry) => ('isNone' in entry ? [] : [entry.OnlyID]));
  // Levels 9, 5 and 1 put the own ids in the order 2, 3, 1, so hero 3 stands between 2 and 1.
  expect([shown(), list.labGrid.text, hero(3).Prev, hero(3).Next]).toEqual([[2, 3, 1], '3/100', hero(2), hero(1)]);
  game.tap(list.tabBelong.items[1]);
  expect(shown()).toEqual([3, 1]);
});

test('buys places for heroes until there are no more', (game) => {
  const list = game.open(SysRef.cardBagManager);
  const { BagSize, wealth } = MyLogicData.data;
  const jade = wealth.yb;
  game.tap(list.btnAddGrid);
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  expect([MyLogicData.data.BagSize - BagSize, jade - wealth.yb]).toEqual([5, 50]);
  // Jumps to the state after 20 purchases instead of buying them one by one.
  game.receive('3.37', { finalherobagsize: 200, buyherobagcount: 20 });
  game.tap(list.btnAddGrid);
  expect(game.messages()).toContain('英雄位已经全部开启');
});

test('locked heroes stay locked until each is unlocked', (game) => {
  // With hero 2 in a line-up, `disOper` would give 1 before it came to the lock, whose code is 2.
  game.player.updateTeam(0, { infos: [] });
  const all = heroes([100105], [100305]);
  const oper = (opttype: number, param1: number) =>
    game.receive('2.6', { maincmd: 3, subcmd: 122, parm1: opttype, parm2: param1 });
  game.receive('3.45', all);
  oper(0, 1);
  oper(0, 2);
  oper(1, 1);
  // The whole list comes again without a word about locks. `OwnHeroes` keeps locked ids apart from
  // the heroes and sets `locked` anew from them.
  game.receive('3.45', all);
  expect([hero(1).locked, hero(2).locked, hero(2).disOper()]).toEqual([false, true, 2]);
});

test('a hero that changes is found under its new form, and never lowers the best of its kind', (game) => {
  game.receive('3.45', heroes([100105, { lev: 30 }], [100107, { lev: 2 }]));
  const best = () => SysRef.cardBagManager.CardMaxLecDic[1001];
  // Star and level are each the highest of their own: 7 comes from the second hero, 30 from the
  // first.
  expect(best()).toEqual({ Star: 7, Level: 30 });
  game.receive('3.46', { cardinfo: { cardid: 100106, cardonlyid: 1, lev: 1 } });
  expect([CardTool.getCardsById(100105), CardTool.getCardsById(100106), best()]).toEqual([
    [],
    [hero(1)],
    { Star: 7, Level: 30 },
  ]);
  game.receive('3.21', { cardonlyids: [1] });
  expect([CardTool.getCard(1), CardTool.getCardsByCamp2(0)]).toEqual([null, [hero(2)]]);
});

test('a hero that becomes one that only newer clients know stays away', (game) => {
  const told = vi.spyOn(NetUtils, 'submitErrorInfo').mockReturnValue();
  game.receive('3.45', heroes([100105], [100107]));
  game.receive('3.46', { cardinfo: { cardid: 999999, cardonlyid: 1, lev: 1 } });
  // Lets frames go by, so that work still waiting for the removed hero would show.
  game.wait(500);
  expect([CardTool.getCards(), told.mock.calls.length]).toEqual([[hero(2)], 1]);
});

test('a hero of others that only newer clients know has no looks, and breaks nothing', (_game) => {
  const { model, panelModel, picture } = CardTool.genCard(999999);
  expect([model, panelModel, picture]).toEqual([0, 0, '']);
});

test('shared levels raise heroes as far as each may go, and their power with them', (game) => {
  game.receive('3.45', heroes([100105], [100305, { lev: 90 }]));
  // Reading `Cp` also stores it in the hero. It is reckoned anew below only because sharing calls
  // `initAttr`.
  const before = hero(1).Cp;
  game.receive('3.114', { sharelv: 85, qualv: -1 });
  // Hero 1 rises from 1 toward 85 but stops at the cap of its row; hero 2 is above 85 already and
  // keeps 90.
  expect([hero(1).Level, hero(2).Level]).toEqual([hero(1).Tpl.maxCrystalLvl, 90]);
  expect(hero(1).Cp).toBeGreaterThan(before * 1.5);
});

test('what keeps a hero busy is told in its order, and can be left out', (game) => {
  game.receive('3.45', heroes([100105, { task: 1, breakskills: [{ itemid: 10011, itemcount: 2 }] }]));
  const team = { infos: [{ cardonlyid: 1, postype: 0, belongtype: 0 }] };
  game.receive('7.1', { teams: [team] });
  game.receive('3.123', { lockedids: [1] });
  const card = hero(1);
  // The line-up (1) is asked before the lock (2): leaving out 1 uncovers 2, while leaving out 2
  // still gives 1.
  expect([card.disOper(), card.disOper(false, 1), card.disOper(false, 2)]).toEqual([1, 2, 1]);
  game.receive('7.1', { teams: [] });
  game.receive('3.123', { lockedids: [] });
  expect([
    card.disOper(),
    card.disOper(false, 7),
    card.disOper(false, 11),
    card.disOper(false, 11, null, [11]),
  ]).toEqual([0, 7, 11, 0]);
  expect(CardTool.genCard(100105).disOper()).toBe(0);
});

test('both heroes of a link know their partner, and neither can be used up or join the other', (game) => {
  game.player.updateTeam(0, { infos: [] });
  const link = { LianJieOnlyid: 2, BeiLianJieOnlyid: 1 };
  game.receive('3.45', heroes([100105, link], [100305, link]));
  // Both carry the same pair: 2 links, 1 is linked. Hero 1 reads the linking id, 2; hero 2 finds
  // itself there and reads the other field, 1.
  expect([hero(1).linkOnlyId, hero(2).linkOnlyId, hero(1).disOper(), hero(2).disOper()]).toEqual([2, 1, 14, 14]);
  expect([CardTool.linkCardCanFmt(hero(1), [hero(2)]), CardTool.linkCardCanFmt(hero(1), [hero(2)], [2])]).toEqual([
    false,
    true,
  ]);
});

test('learned skills and finished star tasks count; the same bonus counts once', (game) => {
  const attack = (id: number) => CardTool.getInsAttrByID(id).find(({ type }) => type === 1)!.value;
  game.receive('3.45', heroes([100105], [100105, { juexue: [{ itemid: 300100, itemcount: 2 }] }]));
  expect(attack(2) - attack(1)).toBe(800);
  const provider = (dwLevel: number) => () => [{ dwBaseId: 10011, dwLevel }];
  CardTool.bindBonusCP(provider(1));
  const once = CardTool.getBonusCP(hero(1).Data);
  // This is a new function with the same skill and level, so both stay registered: the skill must
  // count once, not the provider.
  CardTool.bindBonusCP(provider(1));
  expect(CardTool.getBonusCP(hero(1).Data)).toBe(once);
});

test('everything that went into a hero comes back, each thing once', (game) => {
  game.receive('3.45', heroes([100105], [100105, { lev: 2, juexue: [{ itemid: 300100, itemcount: 1 }] }]));
  expect(CardTool.getBackItems(hero(1))).toEqual([]);
  expect(CardTool.getBackItems(hero(2)).map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount])).toEqual([
    [206009, 10],
    [701001, 11],
    [701013, 14],
  ]);
});

test('heroes of others have ids of their own, and hired ones fight after own ones', (game) => {
  game.receive('3.45', heroes([100105], [100305]));
  const lent = (cardid: number, hpnow: number) => ({ hero: { cardid, cardonlyid: 1, lev: 5 }, hpnow, hireOnlyId: 77 });
  // With no life left, own hero 2 is missing below; hero 1, which the record doesn't name, is
  // there with lender 0.
  const own = { hero: { cardid: 100305, cardonlyid: 2 }, hpnow: 0, hireOnlyId: 0 };
  const cards = CardTool.getHireArr({ myHeros: [own, lent(200105, 10)], hireHrros: [lent(300805, 10)] });
  expect(cards.map(({ CardID, playerOnlyID }) => [CardID, playerOnlyID])).toEqual([
    [100105, 0],
    [200105, 77],
    [300805, 77],
  ]);
  // All three go back to own id 1, so a hired hero needs another id here, or it would be taken for
  // own hero 1.
  expect(cards.map(({ OnlyID }) => CardTool.getSrcOnlyID(OnlyID))).toEqual([1, 1, 1]);
  expect(cards[1].OnlyID).not.toBe(1);
});

test('a hero learns a skill, raises it and gives it back', (game) => {
  const [card] = SysRef.cardBagManager.getCardsByLevel({ length: 1 });
  const cardonlyid = card.OnlyID;
  const pages = () => game.player.count(206009);
  game.player.gain('206009_100');
  // Counted after the gain, so the 100 don't blur the cost: learning and raising take 30 together,
  // and giving back returns them all.
  const before = pages();
  SysRef.sendRpcNotice('3.97', { cardonlyid, pos: 0, itemid: 300100 });
  SysRef.sendRpcNotice('3.99', { cardonlyid, pos: 0 });
  game.wait(50);
  expect([card.tskill[0], before - pages()]).toEqual([{ skillid: 300100, lev: 2 }, 30]);
  SysRef.sendRpcNotice('3.98', { cardonlyid, pos: 0 });
  game.wait(50);
  expect([card.tskill[0].skillid, pages()]).toEqual([0, before]);
});

test('the tab of own heroes tells whether one of the line-up can grow', (game) => {
  const dot = game.open(SysRef.cardFrame).tabCardFunc.items[0].nodes.dot;
  game.wait(200);
  expect(dot.visible).toBe(true);
  // The heroes stay, but none is in a line-up now, so the dot goes out.
  game.receive('7.1', { teams: [] });
  game.wait(200);
  expect(dot.visible).toBe(false);
});
