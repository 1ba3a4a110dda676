/*
 * Plays through the charm features against the sample player: wearing, devouring, raising,
 * divining, buying and fusing. Most steps tap the real panels; some send a request directly to
 * reach a state quickly. The waits let the answers arrive before the store is read again.
 * Expectations mostly compare counts from before and after, so they do not depend on what the
 * player owned at the start.
 */
import { CardTool, GameAction, GamePlayTpl, MessageBox, OddsPanel, RDBinder, RDType, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { DivinationManager } from './DivinationManager';
import { DivineFuseGift } from './divine/divineFuse/DivineFuseGift';
import { DivineFuseManager } from './divine/divineFuse/DivineFuseManager';
import { partnersFor, recipeFor } from './divine/divineFuse/fuseRules';
import { FateBagTips } from './FateBagTips';
import { FateDevourTip } from './FateDevourTip';
import { FateTips } from './FateTips';
import { FateUpPanel } from './FateUpPanel';

const ID = 900_001;
/**
 * Gives the hero a form, then opens its card before the page of charms; the wait lets the client
 * learn of the hero first.
 */
const open = (game: Game, form = 100109) => {
  game.player.updateHero({ cardonlyid: ID, cardid: form, lev: 100, insqua: 4 });
  game.wait(100);
  const card = CardTool.getCard(ID)!;
  SysRef.cardMain.openCard(card);
  SysRef.fateManager.openMe();
  return { card, page: game.shown(SysRef.fateManager) };
};
const bag = () => SysRef.fateManager.store.bag;
/**
 * Pairs of kind and level; a hero that is gone counts as wearing nothing.
 */
const wornBy = (id: number) => (CardTool.getCard(id)?.Data.fates ?? []).map(({ baseId, level }) => [baseId, level]);

test('a hero wears the best charms, one eats others, and all come back when it goes', (game) => {
  const { card, page } = open(game);
  const power = card.Cp;
  const count = bag().length;
  game.tap(page.btnWearBest);
  // The charms are moved, not copied: four worn means four fewer in the bag.
  game.wait(300);
  // Four cells are open at nine stars, and no fairy charm is there.
  expect([wornBy(ID).length, card.Cp > power, count - bag().length]).toEqual([4, true, 4]);
  expect(game.player.powerOf(ID)).toBeCloseTo(card.Cp, 0);
  const eater = SysRef.fateManager.store.worn.find(FateDevourTip.canEat)!;
  const before = card.Cp;
  FateDevourTip.getMe().openCharm(eater);
  const panel = game.shown(FateDevourTip.getMe());
  game.tap(panel.radio1);
  expect(panel.labLev2.text).not.toBe('');
  game.tap(panel.btnDevour);
  game.wait(300);
  const eaten = SysRef.fateManager.store.find(eater.onlyId)!;
  expect([eaten.level > eater.level, card.Cp > before, bag().some(({ row }) => row.isExpProp)]).toEqual([
    ...[true, true, false],
  ]);
  const rest = bag().length;
  // Six stars leave it three cells.
  game.player.updateHero({ cardonlyid: ID, cardid: 100106 });
  game.wait(100);
  // The charm from the closed cell is back in the bag, hence one more than before.
  expect([wornBy(ID).length, bag().length]).toEqual([3, rest + 1]);
  game.player.removeHeroes([ID]);
  game.wait(100);
  // The three still worn follow when the hero goes, four in all, and the one that ate keeps its
  // level.
  expect([bag().length, SysRef.fateManager.store.find(eater.onlyId)?.level]).toEqual([rest + 4, eaten.level]);
});

test('rare charms are asked for before they are eaten; one at its top turns into another', (game) => {
  open(game);
  game.player.gain('160201_3|600000_1|206014_100|701011_10000');
  game.wait(100);
  const [charm] = bag().filter(({ baseId }) => baseId === 160201);
  FateDevourTip.getMe().openCharm(charm);
  const panel = game.shown(FateDevourTip.getMe());
  game.tap(panel.radio4);
  expect(game.shown(MessageBox.getMe()).htmlMsg.innerHTML).toContain('珍品');
  game.confirm();
  game.tap(panel.btnDevour);
  game.confirm();
  game.wait(300);
  // Feeds it every 600000 directly, to bring it to its top level; cardonlyid is 0 because no hero
  // wears it.
  SysRef.sendRpcNotice('3.72', {
    tItem64Id: charm.onlyId,
    fItem64Ids: bag().flatMap(({ baseId, onlyId }) => (baseId === 600000 ? onlyId : [])),
    cardonlyid: 0,
  });
  game.wait(300);
  const grown = SysRef.fateManager.store.find(charm.onlyId)!;
  expect([grown.level, grown.row.canUp, FateDevourTip.getMe().isOpen]).toEqual([10, 1, false]);
  FateUpPanel.getMe().open(grown);
  game.tap(game.shown(FateUpPanel.getMe()).btnRaise);
  game.wait(300);
  // Found by the same id: the charm has changed its kind but kept its experience.
  expect(SysRef.fateManager.store.find(charm.onlyId)).toMatchObject({ baseId: 160301, expVal: grown.expVal });
});

test('diviners draw charms, which the player takes or sells', (game) => {
  const panel = game.open(DivinationManager.getMe());
  const gold = game.player.count(701001);
  game.tap(panel.btnOdds);
  // Read before the panel closes, to check below that the drawn kind is among those announced.
  const { array: odds } = game.shown(OddsPanel.getMe()).listOdds;
  OddsPanel.getMe().closeMe();
  game.tap(panel.btnDivine);
  game.wait(100);
  expect(odds.map(({ dwBaseId }) => dwBaseId)).toContain(panel.listBag.array[0].charm.baseId);
  expect([gold - game.player.count(701001), panel.listBag.array.length]).toEqual([300, 1]);
  const count = bag().length;
  game.tap(panel.btnTake);
  game.wait(100);
  expect([panel.listBag.array.length, bag().length - count]).toEqual([0, 1]);
  // Or only the one that they like.
  const purse = game.player.count(701001);
  // Reads away the earlier messages, so that the next reading holds only those of the ten draws.
  game.messages();
  game.tap(panel.btnCrazy);
  game.wait(100);
  expect(game.messages()).toEqual([`消耗  灵贝${purse - game.player.count(701001)}`]);
  const { charm } = panel.listBag.array[1];
  game.tap(panel.listBag.cells[1]);
  game.tap(game.shown(FateTips.getMe()).btnGet);
  game.wait(100);
  // Nine of ten remain, and the bag has two more than at the start: the one taken before and this
  // one, which lies last.
  expect([panel.listBag.array.length, bag().length - count, bag().at(-1)!.baseId]).toEqual([9, 2, charm.baseId]);
});

test('charms for which the bag has no room stay with the diviner', (game) => {
  const panel = game.open(DivinationManager.getMe());
  game.tap(panel.btnCrazy);
  const size = GamePlayTpl.queryValueByID(80);
  // Fills the bag up to three free places: of the ten drawn charms three fit and seven stay.
  game.player.gain(`160101_${size - 3 - bag().length}`);
  game.wait(100);
  game.messages();
  game.tap(panel.btnTake);
  expect([bag().length, panel.listBag.array.length]).toEqual([size, 7]);
  expect(game.messages()).toEqual(['运势背包空间不足，请先整理']);
  expect(game.shown(FateBagTips.getMe()).labSize.text).toBe(`${size}/${size}`);
});

test('shops sell no charms into a full bag, which shows itself', (game) => {
  const buy = () => {
    SysRef.sendRpcNotice('4.19', { shoptype: 1, index: 10901, num: 5 });
    game.wait(100);
  };
  game.player.gain('701002_1000');
  buy();
  const size = GamePlayTpl.queryValueByID(80);
  // The length is read after the first purchase, so exactly three places are left, too few for
  // five more.
  game.player.gain(`160101_${size - 3 - bag().length}`);
  game.wait(100);
  const jade = game.player.count(701002);
  buy();
  // Unlike at the diviners, nothing is taken in part: the three places stay free and no jade is
  // spent.
  expect([bag().length, game.player.count(701002)]).toEqual([size - 3, jade]);
  expect(game.messages()).toContain('运势背包空间不足，请先整理');
  expect(game.shown(FateBagTips.getMe()).labSize.text).toBe(`${size - 3}/${size}`);
});

test('two charms are fused in the order of their recipe', (game) => {
  game.player.gain('160301_1|160303_1|600000_4|206014_100');
  game.wait(100);
  const [first] = bag().filter(({ baseId }) => baseId === 160301);
  SysRef.sendRpcNotice('3.72', {
    tItem64Id: first.onlyId,
    fItem64Ids: bag().flatMap(({ baseId, onlyId }) => (baseId === 600000 ? onlyId : [])),
    cardonlyid: 0,
  });
  game.wait(200);
  const isTold = () => RDBinder.isOn(RDType.FATE_TIPS);
  const stuff = `206014_${game.player.count(206014)}`;
  // Spends all of the material, so that it alone keeps the recipe from being ready.
  game.player.pay(stuff);
  game.wait(100);
  expect([DivineFuseManager.getMe().checkTip(), isTold()]).toEqual([false, false]);
  game.player.gain(stuff);
  game.wait(100);
  // No call of checkTip here: the mark has to come back by itself once the material is there.
  expect(isTold()).toBe(true);
  const panel = game.open(DivineFuseManager.getMe());
  game.tap(panel.listRecipe.cells[0]);
  expect(panel.labSlot0.text).toContain('10级');
  game.tap(panel.btnComp);
  game.confirm();
  game.wait(300);
  // The new charm has the joint experience of both: 20000 from the one that was fed and 0 from the
  // other.
  expect(bag().find(({ baseId }) => baseId === 160501)).toMatchObject({ expVal: 20_000 });
  expect([DivineFuseManager.getMe().isOpen, bag().some(({ baseId }) => baseId === 160303)]).toEqual([false, false]);
});

test('a charm that a hero wears is taken off and goes straight into the fusion', (game) => {
  const { card } = open(game);
  game.player.gain('160303_1');
  const fates = [{ onlyId: 77, baseId: 160301, level: 10, expVal: 20_000, pos: 0, cellIndex: 0 }];
  // Puts a charm at its top level straight onto the hero, so the bag holds only the partner.
  game.player.updateHero({ cardonlyid: ID, fates });
  game.wait(100);
  const panel = game.open(DivineFuseManager.getMe());
  // Only the other one lies in the bag, and it is no help alone.
  game.tap(panel.listRecipe.cells[0]);
  // The 160303 in the bag is below the top level, so choosing the recipe fills neither slot.
  expect(panel.imgEmpty1.visible).toBe(true);
  game.tap(panel.imgEmpty0);
  const list = game.shown(DivineFuseGift.getMe());
  // Only the worn charm is offered, with its hero's name; the other cannot go in first.
  expect(list.listCharm.array.map(({ wearer }) => wearer)).toEqual([card.Name]);
  game.tap(list.listCharm.cells[0]);
  game.confirm();
  game.wait(200);
  // One confirmation is enough: after the removal the charm goes into the slot without a second
  // tap.
  expect([panel.labSlot0.text.includes('10级'), DivineFuseGift.getMe().isOpen, card.Data.fates]).toEqual([
    ...[true, false, []],
  ]);
});

test('recipes take their charms in either order', () => {
  const recipes = [{ id: 7, fuseID: 9, fateID_1: 1, fateID_2: 2 }];
  const a = { baseId: 1, level: 10 };
  const b = { baseId: 2, level: 1 };
  // Given as second and first, they come back in the order of the recipe.
  expect(recipeFor(recipes, [b, a])?.charms).toEqual([a, b]);
  expect(recipeFor(recipes, [a, a])).toBe(null);
  // Kind 2 is joined only with kind 1, so its partner is a and not b itself.
  expect(partnersFor(recipes, 2, [a, b])).toEqual([a]);
});

test('charms lead to where they are drawn, not back to the page that lacks them', (game) => {
  open(game);
  GameAction.doAction(1028, { value: '160201' });
  game.shown(DivinationManager.getMe());
});
