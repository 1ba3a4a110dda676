/*
 * Plays ascension from the client's panels against a sample player, and compares what both sides
 * then know. A test changes the player, waits for the client to hear of it, taps or sends a
 * request, and checks cards, labels and messages. It covers a paid step, refusals, a won and a
 * lost tribulation, and the choice of a friend.
 */
import { vi } from 'vitest';
import type { Card } from '#game';
import { CardFormatType, CardPanel, CardRiseTpl, CardTool, ChlgFailPanel, ChlgRwdPanel, SysRef, TplTable } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { RealmPanel } from './RealmPanel';
import { RiseChlgPanel } from './RiseChlgPanel';

const { RISE } = CardFormatType;
/**
 * Ten steps, one bit each: 2^10 - 1 = 1023 has bits 0 to 9 set.
 */
const ALL_STEPS = 1023;

/**
 * Looks the hero up anew at each call. It finds the form before the tribulation, so after a win
 * the hero must be sought by its OnlyID.
 */
const ascending = (): Card => CardTool.getCards().find(({ CardID }) => CardID === 101113)!;
const climb = (game: Game) => {
  CardPanel.getMe().openCardTabs(ascending().OnlyID, 1);
  return game.shown(SysRef.cardRiseMan);
};
/** The shared crystal allows it. */
const lightCrystal = (game: Game, level = 300) => {
  // The player's record and the client's knowledge are set together, since the button follows one
  // and the answer to a request the other.
  game.player.crystalLevel = level;
  const state = { blessing: 0, opened: 0, places: [], brewsince: 0 };
  game.receive('58.2', { ...state, level });
};

test('a step up the mountain costs what it says, and makes the hero stronger', (game) => {
  const { crystalLev } = SysRef.levelShareMaster;
  lightCrystal(game);
  const page = climb(game);
  const power = ascending().Cp;
  const price = game.player.count(206072);
  expect([page.labSteps.text, page.btnDone.disabled]).toEqual(['已登 0/10', false]);
  game.tap(page.btnDone);
  game.wait(600);
  // Task 1 is bit 0, the first step, and one piece of 206072 has paid for it.
  expect([ascending().Task, game.player.count(206072), page.labSteps.text]).toEqual([1, price - 1, '已登 1/10']);
  expect(ascending().Cp).toBeGreaterThan(power);
  lightCrystal(game, crystalLev);
  expect(served(game, ascending().OnlyID)).toBe(Math.round(ascending().Cp));
});

test('below the crystal that it needs, nothing can be paid; nor does a deputy climb', (game) => {
  const page = climb(game);
  expect([page.btnDone.disabled, page.labCrystal.text]).toEqual([true, '共鸣水晶需达到220级']);
  const { CardID, OnlyID } = ascending();
  const [{ task: taskID }] = TplTable.getTbl(CardRiseTpl)
    .getFlattenList()
    .filter(({ cardID }) => cardID === CardID);
  const step = {
    taskID,
    onlyID: OnlyID,
    Parm1Item: [],
    Parm1OnlyId: [],
    Parm2Item: [],
    Parm2OnlyId: [],
    Parm3Item: [],
  };
  const refusal = (): string | undefined => {
    game.wait(50);
    return game.messages().at(-1);
  };
  // Sent past the disabled button, to see that the request itself is refused too.
  SysRef.sendRpcNotice('3.55', step);
  expect(refusal()).toBe('请先提升共鸣水晶的等级');
  // Now the crystal suffices, so the next refusal can only come from the hero being a deputy.
  game.player.crystalLevel = 220;
  // Another hero names this one among its sisters, which makes it a deputy.
  game.player.updateHero({ cardonlyid: 900_001, cardid: 101114, sisterInfos: [{ itemid: 0, itemcount: OnlyID }] });
  SysRef.sendRpcNotice('3.55', step);
  expect(refusal()).toBe('该英雄是副将，请先下阵');
  // With a step missing, 7.22 would be refused for that reason before the deputy is looked at.
  game.player.updateHero({ cardonlyid: OnlyID, task: ALL_STEPS });
  SysRef.sendRpcNotice('7.22', { cardonlyid: OnlyID });
  expect(refusal()).toBe('该英雄是副将，请先下阵');
  expect(ascending().Task).toBe(ALL_STEPS);
});

test('a won tribulation leads into the next realm, with all that the last one gave', (game) => {
  const { OnlyID: cardonlyid } = ascending();
  game.player.updateHero({ cardonlyid, task: ALL_STEPS, lev: 260, insqua: 12 });
  game.wait(100);
  const power = ascending().Cp;
  const dust = game.player.count(206072);
  const page = climb(game);
  // Reads away earlier messages, so that the empty list expected below speaks for the opening of
  // the panel alone.
  game.messages();
  game.tap(page.btnChlg);
  const panel = game.shown(RiseChlgPanel.getMe());
  game.wait(500);
  expect(panel.listOwn.array.map(({ add, card }) => card?.OnlyID ?? add)).toContain(cardonlyid);
  // It was saved without their doing.
  expect(game.messages()).toEqual([]);
  game.tap(panel.btnChlg);
  game.wait(3000);
  SysRef.combatChlgManager.endBattles();
  game.wait(1000);
  const risen = CardTool.getCard(cardonlyid)!;
  // The same OnlyID now has the next form, its steps start again from 0, and the win has brought
  // three of 206072.
  expect([risen.CardID, risen.Task, game.player.count(206072)]).toEqual([101114, 0, dust + 3]);
  expect(risen.Cp).toBeGreaterThan(power);
  expect(served(game, risen.OnlyID)).toBe(Math.round(risen.Cp));
  // The realm panel comes only after the rewards are closed and the field has been left.
  ChlgRwdPanel.getMe().closeMe();
  game.wait(1000);
  const { labCap, labRealm } = game.shown(RealmPanel.getMe());
  expect([labRealm.text, labCap.text]).toEqual(['化神境', '登完10步，等级上限可达280']);
});

test('after a lost tribulation the next one and its line-up are a tap away', (game) => {
  const { player } = game;
  // Bound before the spy is set. Calling player.fight inside the mock would call the mock again
  // without end.
  const fight = player.fight.bind(player);
  vi.spyOn(player, 'fight').mockImplementation((...terms) => ({ ...fight(...terms), win: false }));
  const { OnlyID: cardonlyid } = ascending();
  player.updateHero({ cardonlyid, task: ALL_STEPS });
  game.wait(100);
  game.tap(climb(game).btnChlg);
  game.tap(game.shown(RiseChlgPanel.getMe()).btnChlg);
  const lose = () => {
    game.wait(3000);
    SysRef.combatChlgManager.checkFinishChlg();
    return game.shown(ChlgFailPanel.getMe());
  };
  game.tap(lose().btnAgain);
  game.tap(lose().btnFormat);
  game.tap(game.shown(SysRef.riseFormatMan).btnSave);
  game.wait(500);
  // One request each from the challenge panel, from the button to fight again, and from saving the
  // line-up.
  expect(game.sent('7.22')).toEqual(Array(3).fill({ cardonlyid }));
});

test('one friend comes along, another one takes their place, and who ascends stays', (game) => {
  const hero = ascending();
  // Any form with the same Sign will do: it gives a second card of the same hero.
  const twin = game.player.table('mydb_cardobj_tbl').find((row) => row['英雄标识|d'] === hero.Sign)!['英雄ID|d'];
  game.player.gain(`${twin}_1`);
  game.wait(100);
  SysRef.riseFormatMan.openChlgID(RISE, hero.OnlyID);
  game.shown(SysRef.riseFormatMan);
  const [first, second] = CardTool.getCards().filter(({ Sign }) => Sign !== hero.Sign);
  const same = CardTool.getCards().find(({ OnlyID, Sign }) => Sign === hero.Sign && OnlyID !== hero.OnlyID)!;
  // The second friend pushes out the first. The twin is refused for its Sign, and the second
  // friend, removed to make room, comes back.
  for (const card of [hero, first, second, same]) SysRef.riseFormatMan.addCard(card);
  expect([hero, first, second].filter(({ OnlyID }) => SysRef.riseFormatMan.getSaveCardPos(OnlyID) >= 0)).toEqual([
    hero,
    second,
  ]);
  expect(SysRef.riseFormatMan.delCard(hero)).toBe(false);
  expect(game.messages()).toContain('飞升中的英雄必须上阵');
});
