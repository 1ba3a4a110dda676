/*
 * Plays the pet feature through the client and the sample player together. Requests go out
 * directly or by taps on the panels, a wait lets the answers arrive, and then the client's view is
 * checked, often against the player's own data. The tests count on a player who begins with FOX at
 * star 2 and OX at star 1 but without DEER, as `PetKeeper.begin` gives them.
 */
import { CardTool, GetWayTip, RDBinder, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { PetActivationManager } from './PetActivationManager';
import { PetActPanel } from './PetActPanel';
import { PetAttrTips } from './PetAttrTips';
import { PetChange } from './PetChange';
import { PetChangePanel } from './PetChangePanel';
import { PetUpStarManager } from './PetUpStarManager';
import { PetUpStarSucPanel, risenSkills } from './PetUpStarSucPanel';

const FOX = 1901;
const DEER = 1902;
const OX = 1903;
const ask = (game: Game, ...[cmd, body]: Parameters<typeof SysRef.sendRpcNotice>): void => {
  SysRef.sendRpcNotice(cmd, body);
  // Without the wait the next line could read the state from before the answer.
  game.wait(200);
};
/** A hero of the main line-up that may take a pet. */
const strong = (game: Game) => {
  const hero = CardTool.getCards().find(({ OnlyID }) =>
    game.player.teams[0].infos.some((e) => e.cardonlyid === OnlyID),
  )!;
  // The level is written straight to the player, and the wait lets the client's cards follow
  // before the hero is used.
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 60 });
  game.wait(100);
  return hero;
};
/**
 * The client's figure comes first, the player's second. Both are rounded, so tiny differences in
 * fractions don't break the comparison.
 */
const power = ({ player }: Game, id: number) => [Math.round(CardTool.getCard(id)!.Cp), Math.round(player.powerOf(id))];

test('a pet comes for its pieces, once, and shares its hero and its bonds with the server', (game) => {
  const { player } = game;
  const { pet } = SysRef;
  player.gain('190201_60');
  expect([pet.getCurStar(DEER), pet.getCurStar(FOX)]).toEqual([0, 2]);
  ask(game, '13.67', { ntype: DEER });
  // Asked twice on purpose: the second request is refused as OWNED, which accounts for the single
  // message, and the star stays at 1.
  ask(game, '13.67', { ntype: DEER });
  expect([pet.getCurStar(DEER), game.messages().length]).toEqual([1, 1]);

  const { OnlyID: cardonlyid } = strong(game);
  const [alone] = power(game, cardonlyid);
  ask(game, '13.68', { ntype: FOX, cardonlyid });
  const [paired, told] = power(game, cardonlyid);
  expect(paired).toBeGreaterThan(alone);
  // Client and server each work out the power, and they have to agree once the pet has joined.
  expect(paired).toBe(told);
  // The client's row id 190102 belongs to FOX at its present star, while the hero's `petId` holds
  // the sign 1901.
  expect([pet.getPetByCard(cardonlyid)?.id, CardTool.getCard(cardonlyid)!.Data.petId]).toEqual([190102, FOX]);

  // A bond lifts the share that it takes over.
  player.gain('11_5000|1_100000');
  // Index 2 is asked for first and has to stay inactive, although the player has just gained
  // items. Index 1 then goes through.
  ask(game, '13.73', { ntype: 2 });
  expect(SysRef.petRelation.isAct(2)).toBe(false);
  ask(game, '13.73', { ntype: 1 });
  const view = pet.getPetByCard(cardonlyid)!;
  // 200 is two percentage points, since shares are divided by 100 for display. `attr` keeps the
  // table's value, and `attrs` has the bond's extra added.
  expect(view.attrs[0].value).toBe(view.attr[0].value + 200);
  const [bound, toldNow] = power(game, cardonlyid);
  expect(bound).toBeGreaterThan(paired);
  expect(bound).toBe(toldNow);

  // It goes with one hero at a time, and is free when that one goes.
  ask(game, '13.68', { ntype: OX, cardonlyid });
  // The hero still has FOX, so `join` answers WORN and OX stays free.
  expect(pet.actPets[OX].cardonlyid).toBe(0);
  // Who stands on the altar has no hands for one.
  const busy = 900_000;
  // Same card and level as the worker below, who does get OX, so the kind of work is what makes
  // the difference.
  player.updateHero({ cardonlyid: busy, cardid: 100109, lev: 80 });
  SysRef.conferGodManager.reqOn(1, 0, busy);
  game.wait(100);
  ask(game, '13.68', { ntype: OX, cardonlyid: busy });
  expect([player.workOf(busy), pet.actPets[OX].cardonlyid]).toEqual(['altar', 0]);
  // Work at home leaves room for one.
  const worker = 900_001;
  player.updateHero({ cardonlyid: worker, cardid: 100109, lev: 80 });
  ask(game, '2.206', { building: 4, operate: 3, param1: worker, param4: 0 });
  ask(game, '13.68', { ntype: OX, cardonlyid: worker });
  expect([player.workOf(worker), pet.actPets[OX].cardonlyid]).toEqual(['home', worker]);
  player.removeHeroes([cardonlyid]);
  game.wait(100);
  // FOX is still owned after its hero has gone; only its link is cleared, and the client no longer
  // finds a pet for that hero.
  expect([pet.actPets[FOX].cardonlyid, pet.getPetByCard(cardonlyid)]).toEqual([0, null]);
});

const page = (game: Game) => game.open(SysRef.pet);
/** Chooses a pet on the page. */
const choose = (game: Game, sign: number): void => {
  const { listPet } = page(game);
  // Looked up by sign each time, because a pet's position changes when it is activated.
  game.tap(listPet.getCell(listPet.array.findIndex((pet) => pet.sign === sign))!);
};
const signs = (game: Game): number[] => page(game).listPet.array.map(({ sign }) => sign);

test('the page lists own pets first, calls missing ones and raises the others', (game) => {
  const { player } = game;
  const view = page(game);
  // OX comes before DEER despite its higher sign, because the player has it.
  expect(signs(game).slice(0, 3)).toEqual([FOX, OX, DEER]);
  expect([view.labPetName.text, view.btnUpStar.label, view.labPetState.visible]).toEqual(['小暮', '升星', false]);

  choose(game, DEER);
  expect([view.btnUpStar.label, view.labPetState.visible]).toEqual(['激活', true]);
  // Spends every piece of DEER, so the client itself has to stop the call: no 13.67 goes out, one
  // message appears and the panel closes.
  player.pay(`190201_${player.count(190201)}`);
  game.tap(view.btnUpStar);
  game.tap(game.shown(PetActivationManager.getMe()).btnRaise);
  expect([game.sent('13.67'), game.messages(), PetActivationManager.getMe().isOpen]).toEqual([[], ['材料不足'], false]);
  GetWayTip.getMe().closeMe();
  player.gain('190201_30');
  game.tap(view.btnUpStar);
  game.tap(game.shown(PetActivationManager.getMe()).btnRaise);
  const arrived = game.shown(SysRef.petActSuccess);
  expect(arrived.labZhanLingName.text).toBe('苇跃');
  game.tap(arrived);
  // Now owned, DEER moves from third place to second, ahead of OX.
  expect([signs(game)[1], view.btnUpStar.label]).toEqual([DEER, '升星']);

  choose(game, FOX);
  expect(view.imgUpStar.visible).toBe(true);
  game.tap(view.btnUpStar);
  const raise = game.shown(PetUpStarManager.getMe());
  // `old` is the share at star 2 and `now` the one at star 3, so the pair reads from present to
  // next.
  expect(raise.listPairs.array.map(({ now, old }) => [old!.words, now!.words])[0]).toEqual(['8.5%', '10%']);
  game.tap(raise.btnRaise);
  const risen = game.shown(PetUpStarSucPanel.getMe());
  expect([risen.oldStar.text, risen.newStar.text, SysRef.pet.getCurStar(FOX)]).toEqual(['2', '3', 3]);
  // A new star has its own panel; the one for a newly arrived pet must not open as well.
  expect(SysRef.petActSuccess.isOpen).toBe(false);
});

test('heroes and pets find each other from both sides', (game) => {
  const { OnlyID: first } = strong(game);
  // The second hero needs to be fit for a pet too, so one of star 5 or more is taken and lifted to
  // level 60.
  const second = CardTool.getCards().find(({ OnlyID, Star }) => OnlyID !== first && Star >= 5)!.OnlyID;
  game.player.updateHero({ cardonlyid: second, lev: 60 });
  game.wait(100);
  const view = page(game);
  const pairs = SysRef.petChangeTips;
  const pick = (id: number): void => {
    game.tap(view.boxSetCard);
    const { btnSure, listCard } = game.shown(pairs);
    listCard.selectedIndex = listCard.array.findIndex((card) => (card as { OnlyID?: number }).OnlyID === id);
    game.wait(100);
    // The panel can drop a selection that it doesn't accept, which leaves the index below 0 and
    // nothing to confirm. That happens below when OX is offered to a hero who has FOX.
    if (listCard.selectedIndex < 0) return;
    game.tap(btnSure);
    game.wait(500);
  };
  pick(first);
  expect([SysRef.pet.actPets[FOX].cardonlyid, view.boxCard.visible]).toEqual([first, true]);
  // The hero that it was with lets it go first.
  pick(second);
  // The server refuses a pet that is still with a hero, so the client has to send this leave
  // before it asks for the new pair.
  expect(game.sent('13.69')).toEqual([{ ntype: FOX, cardonlyid: first }]);
  expect(SysRef.pet.actPets[FOX].cardonlyid).toBe(second);
  game.tap(view.imgAttr);
  expect(game.shown(PetAttrTips.getMe()).listAttr.array[0].attrList[0].percentag).toBe('(8.5%)');
  PetAttrTips.getMe().closeMe();

  // One who has a pet is asked, and not chosen.
  choose(game, OX);
  pick(second);
  game.confirm();
  // Confirming the question only takes FOX off the second hero; OX hasn't been given to anyone by
  // this.
  expect(SysRef.pet.actPets[FOX].cardonlyid).toBe(0);
  pairs.closeMe();
  SysRef.cardMain.openCard(CardTool.getCard(first));
  const hero = game.shown(SysRef.cardMain);
  // The first hero lost FOX to the second and now has an open, empty place, with a hint that a pet
  // could fill it.
  expect([hero.imgPetLock.visible, hero.imgTipPet.visible, hero.icnPet.visible]).toEqual([false, true, false]);
  game.tap(hero.boxPet);
  const choice = game.shown(pairs);
  game.tap(choice.listPet.cells[0]);
  game.tap(choice.btnSure);
  game.wait(500);
  expect([hero.icnPet.visible, SysRef.pet.getPetByCard(first)?.sign]).toEqual([true, FOX]);
  game.tap(hero.boxPet);
  game.tap(game.shown(pairs).btnOff);
  game.wait(200);
  expect(SysRef.pet.getPetByCard(first)).toBeNull();
});

test('with a hero a pet has what was told before', (game) => {
  const { OnlyID: hero } = strong(game);
  // Sent before either list is read, so that the forecast and the final values are both taken
  // after it.
  ask(game, '13.71', { operate: 1, pettype: FOX, boxid: 1 });
  const { boxSetCard, imgAttr } = page(game);
  game.tap(boxSetCard);
  const { btnSure, listAttr, listCard } = game.shown(SysRef.petChangeTips);
  listCard.selectedIndex = listCard.array.findIndex((card) => (card as { OnlyID?: number }).OnlyID === hero);
  game.wait(100);
  // Copied before the pair is confirmed, so the later comparison is with the forecast itself.
  const told = listAttr.array.map(({ value }) => value);
  game.tap(btnSure);
  game.wait(500);
  game.tap(imgAttr);
  expect(game.shown(PetAttrTips.getMe()).listAttr.array[0].attrList.map(({ value }) => value)).toEqual(told);
});

test('pieces go for others, as many as there are', (game) => {
  const fox = 190101;
  const deer = 190201;
  const before = game.player.count(fox);
  const had = game.player.count(deer);
  game.tap(page(game).btnChange);
  const list = game.shown(PetChangePanel.getMe()).listChange;
  game.tap(list.cells[0], 'btnChange');
  const { btnBuy, btnMax } = game.shown(PetChange.getMe());
  game.tap(btnMax);
  game.tap(btnBuy);
  // Two pieces of DEER buy one of FOX: 51 would make 25 trades and leave 1 over.
  const times = Math.floor(had / 2);
  expect(game.sent('13.75')).toEqual([{ consume: deer, target: fox, targetnum: times }]);
  expect([game.player.count(fox), game.player.count(deer)]).toEqual([before + times, had - 2 * times]);
  game.wait(700);
  // At most one piece is left, too few for another trade, so the button has to be disabled.
  expect(list.cells[0].nodes.btnChange).toMatchObject({ disabled: true });
});

test('a bond is activated star by star, as soon as its pets and the price are there', (game) => {
  const isOn = (): boolean => RDBinder.isOn(416);
  // Spends all of item 11 first, to show that the dot stays off when the pets are there but the
  // price isn't.
  game.player.pay(`11_${game.player.count(11)}`);
  game.wait(100);
  expect(isOn()).toBe(false);
  game.player.gain('11_9000|1_900000');
  game.wait(100);
  expect(isOn()).toBe(true);
  game.tap(page(game).btnRelation);
  const all = game.shown(SysRef.petRelation).listRelation;
  game.tap(all.cells[0], 'look');
  const { listRelation: stars } = game.shown(PetActPanel.getMe());
  const button = (i: number) => stars.cells[i].nodes.btnOper;
  // Only the star that can come next offers a button; the one after it has none yet.
  expect([button(0).visible, button(1).visible]).toEqual([true, false]);
  game.tap(button(0));
  // The dot goes out with the activation, as no further star is within reach.
  expect([SysRef.petRelation.isAct(1), isOn()]).toEqual([true, false]);
  expect(button(0)).toMatchObject({ label: '已激活', disabled: true });
});

test('only help from a pet can be new with a star', () => {
  // `risenSkills` reads nothing but `skillSlots`, so a bare object does instead of a whole row.
  const skills = (...skillSlots: string[]) => ({ skillSlots });
  const now = skills('1_9', '2_1', '3_1', '');
  const next = skills('1_10', '2_1', '3_1', '4_1');
  // Going from 9 to 10 is a rise and not new. Place 3 was empty before, so it starts from 0 and is
  // the only new one.
  expect(risenSkills(now, next).map(({ isNew, preVal, val }) => [preVal, val, isNew])).toEqual([
    ...[
      [9, 10, false],
      [1, 1, false],
      [1, 1, false],
      [0, 1, true],
    ],
  ]);
});

test('a hero that can have no pet says so, before any pet is taken off', (game) => {
  const busy = 900_000;
  game.player.updateHero({ cardonlyid: busy, cardid: 100109, lev: 80 });
  SysRef.conferGodManager.reqOn(1, 0, busy);
  game.wait(100);
  // The card page is opened on this hero first, since the `open` call below names no hero.
  SysRef.cardMain.openCard(CardTool.getCard(busy)!);
  SysRef.petChangeTips.open({ type: 1, title: '' });
  const panel = game.shown(SysRef.petChangeTips);
  panel.listPet.selectedIndex = panel.listPet.array.findIndex(({ cardOnlyid }) => !cardOnlyid);
  // The choice is undone at once and the button stays disabled while the hero is on the altar.
  expect([panel.listPet.selectedIndex, panel.btnSure.disabled]).toEqual([-1, true]);
  game.confirm();
  game.wait(100);
  // The question had the way out.
  expect(game.player.workOf(busy)).toBeUndefined();
  // The earlier choice was dropped, so the pet has to be chosen again after the hero has left the
  // altar.
  panel.listPet.selectedIndex = panel.listPet.array.findIndex(({ cardOnlyid }) => !cardOnlyid);
  game.tap(panel.btnSure);
  game.wait(300);
  expect(game.player.heroes.get(busy)!.petId).toBeGreaterThan(0);
});
