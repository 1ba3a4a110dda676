/*
 * Plays the wardrobe through its panels and requests against the sample server. The tests follow a
 * skin from activation to wearing and raising, then a timed skin to its end, with and without a
 * lasting one of its family. The last two check attributes counted from another player's data and
 * the points for the event. The helpers give a hero, open its wardrobe and read the list; since
 * activation brings up FashionAniPanel, tests that go on in the wardrobe close it first.
 */
import type { Card } from '#game';
import { CardPanel, CardTool, LogicProxy, MyLogicData, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { CardFeatureTip } from './CardFeatureTip';
import { FashionAniPanel } from './FashionAniPanel';
import { FeatureUpTip } from './FeatureUpTip';

/**
 * The skin and the item that brings it have separate numbers: requests to wear take the first,
 * bags hold the second.
 */
const SKIN = 1003001;
const SKIN_ITEM = 637806;
const CLOTH = 206008;
const TIMED = 2010002;
const TIMED_ITEM = 637818;
/** Brings the same look for good. */
const FAMILY_ITEM = 637801;
/**
 * In milliseconds, as game.wait takes it.
 */
const WEEK = 7 * 24 * 3_600_000;

const heroOf = (game: Game, form: number): Card => {
  game.player.gain(`${form}_1`);
  // Gives the gain time to arrive before the cards are asked for.
  game.wait(100);
  return CardTool.getCardsById(form).at(-1)!;
};
const open = (game: Game, card: Card) => {
  SysRef.cardFeatureTip.open({ card });
  return game.shown(SysRef.cardFeatureTip);
};
/**
 * One pair for each entry, held and then used, with the hero's own look first.
 */
const states = (game: Game) =>
  game.shown(SysRef.cardFeatureTip).listSkin.array.map(({ isHeld, used }) => [isHeld, used]);

test('a skin out of the bag strengthens its hero, and is seen wherever the hero is once it is worn', (game) => {
  const card = heroOf(game, 100305);
  const before = card.Cp;
  const panel = open(game, card);
  // The hero wears its own look, and the skin is listed though it is not owned.
  expect(states(game)).toEqual([
    [true, true],
    [false, false],
  ]);
  panel.listSkin.selectedIndex = 1;
  game.tap(panel.btnGet);
  game.confirm();
  game.shown(FashionAniPanel.getMe());
  FashionAniPanel.getMe().closeMe();
  game.wait(500);
  expect(card.Cp).toBeGreaterThan(before);
  expect(served(game, card.OnlyID)).toBe(Math.round(card.Cp));
  // The item is spent, yet the picture is still the old one: owning strengthens, only wearing
  // changes the look.
  expect([game.player.count(SKIN_ITEM), card.picture]).toEqual([0, 'card_1003.png']);
  game.tap(panel.btnDone);
  expect([card.picture, card.model, states(game)[1]]).toEqual(['card_10031.png', 10031, [true, true]]);
  // The worn skin goes along into the fight's data.
  const [fighter] = game.player.fight(1001, 1).carobjs!;
  expect(fighter.feature).toEqual([1003, 0, 0, SKIN]);
  game.tap(panel.btnOff);
  // Taking the skin off makes the first entry, the hero's own look, the used one again.
  expect([card.picture, panel.listSkin.array[0].used]).toEqual(['card_1003.png', true]);
});

test('a skin rises for cloth, and its levels count for the collection', (game) => {
  const card = heroOf(game, 100305);
  // This item is not gained here but looked for in the bag, so the test rests on what the player
  // begins with.
  const { i64Id } = Object.values(MyLogicData.data.bag.items).find(({ dwBaseId }) => dwBaseId === SKIN_ITEM)!;
  LogicProxy.getMe().handleUICommand('logicItemUseReq', { i64Id: i64Id });
  game.shown(FashionAniPanel.getMe());
  FashionAniPanel.getMe().closeMe();
  CardPanel.getMe().openCard(card);
  const hero = game.shown(CardPanel.getMe());
  expect(hero.imgTipFeature.visible).toBe(true);
  const before = card.Cp;
  const cloth = game.player.count(CLOTH);
  const panel = open(game, card);
  panel.listSkin.selectedIndex = 1;
  game.tap(panel.btnUP);
  // Kept from before the raise, to compare with the same attribute afterwards.
  const [{ value: first }] = panel.listAttr.array;
  game.tap(game.shown(FeatureUpTip.getMe()).btnRaise);
  game.wait(300);
  expect(game.player.count(CLOTH)).toBeLessThan(cloth);
  expect(panel.listAttr.array[0].value).toBeGreaterThan(first);
  // One skin and one level make 2.
  expect([SysRef.cardFeatureTip.getCollectNum(), card.Cp > before]).toEqual([2, true]);
  expect(served(game, card.OnlyID)).toBe(Math.round(card.Cp));
});

test('a timed skin stands for its family while it lasts', (game) => {
  const card = heroOf(game, 201005);
  const before = card.Cp;
  game.player.gain(`${TIMED_ITEM}_1`);
  game.wait(100);
  const [{ i64ItemID }] = game.player.pilesOf(TIMED_ITEM);
  // The request names the pile in the bag, not the kind of item.
  SysRef.sendRpcNotice('2.63', { itemid: i64ItemID });
  game.shown(FashionAniPanel.getMe());
  FashionAniPanel.getMe().closeMe();
  const panel = open(game, card);
  panel.listSkin.selectedIndex = 1;
  // The own look has no tpl. The family fills a single place, taken by the member that is owned.
  expect(panel.listSkin.array.map(({ tpl }) => tpl?.id)).toEqual([undefined, TIMED]);
  // The time is shown, raising is not offered, and the skin strengthens its hero all the same.
  expect([panel.boxTime.visible, panel.btnUP.visible, card.Cp > before]).toEqual([true, false, true]);
  game.wait(WEEK);
  // Goes past the end, so that the last second does not decide the test.
  game.wait(2000);
  expect([card.Cp, SysRef.cardFeatureTip.isActivedOnce(TIMED)]).toEqual([before, false]);
});

test('a look that is worn for a time stays on when the player gets it for good', (game) => {
  const card = heroOf(game, 201005);
  const activate = (item: number): void => {
    game.player.gain(`${item}_1`);
    const [{ i64ItemID }] = game.player.pilesOf(item);
    SysRef.sendRpcNotice('2.63', { itemid: i64ItemID });
    game.shown(FashionAniPanel.getMe());
    FashionAniPanel.getMe().closeMe();
  };
  activate(TIMED_ITEM);
  // Worn before the lasting one comes, since only a worn look is passed on.
  SysRef.sendRpcNotice('2.65', { fashionindex: TIMED });
  activate(FAMILY_ITEM);
  open(game, card);
  // Expected twice, before and after the timed skin ends: both looks held, the skin still on.
  const worn = [
    [true, false],
    [true, true],
  ];
  expect(states(game)).toEqual(worn);
  game.wait(WEEK);
  game.wait(2000);
  expect([states(game), card.picture]).toEqual([worn, 'card_20101.png']);
});

test('skins of other players count by the same rule', () => {
  const hero = { cardid: 100305, cardonlyid: 7, fashions: [{ itemid: SKIN, itemcount: 0 }], fashionlev: { [SKIN]: 1 } };
  const attack = (attrs: readonly { type: number; value: number }[]) => attrs.find(({ type }) => type === 2)?.value;
  // Its own, its first level, and the first tier of the collection.
  expect(attack(CardFeatureTip.getAttrsByObj(hero))).toBe(270 + 59 + 52);
  // Second 1 is long past, so the skin's own 270 is gone, and without a level the 59 too. Only the
  // 52 of the first tier is left.
  const ended = { ...hero, fashions: [{ itemid: SKIN, itemcount: 1 }], fashionlev: {} };
  expect(attack(CardFeatureTip.getAttrsByObj(ended))).toBe(52);
});

test('more time for a skin counts as no new one', (game) => {
  // The sum after each round, not its gain: the first brings 300, the second adds nothing.
  for (const points of [300, 300]) {
    game.player.gain(`${TIMED_ITEM}_1`);
    SysRef.sendRpcNotice('2.63', { itemid: game.player.pilesOf(TIMED_ITEM)[0].i64ItemID });
    game.wait(100);
    expect(game.player.done('fashionScore')).toBe(points);
  }
});
