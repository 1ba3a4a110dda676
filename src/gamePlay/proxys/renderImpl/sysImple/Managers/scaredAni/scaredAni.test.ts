/*
 * Drives the beast window through its buttons, then compares labels, item counts and hero strength
 * with what was read before the taps. Two tests also hold the client's rounded Cp against what
 * served returns for the same hero. The last test needs no window and calls getDisAttr with plain
 * numbers.
 */
import { CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { SacredAniManager } from './SacredAniManager';

const PINES = 637840;
const BELLS = 637846;
const open = (game: Game) => game.open(SysRef.sacredAniManager);
/**
 * Looked up anew at each call, so a test still finds a hero after a grade has taken one. Camp 0
 * must have a hero, as the result isn't checked.
 */
const immortal = () => CardTool.getCards().find(({ Camp }) => Camp === 0)!;

test('what a beast is given strengthens all heroes of its camp, and no others', (game) => {
  const page = open(game);
  const other = CardTool.getCards().find(({ Camp }) => Camp === 1)!;
  const power = immortal().Cp;
  const others = other.Cp;
  const pines = game.player.count(PINES);
  // Six worships at one item each: five fill level 1, and the sixth starts the next bar at 1/5
  // with four to go.
  for (let i = 0; i < 6; i++) game.tap(page.btnUplev);
  expect([page.labLev.text, page.labUplevProg.text]).toEqual(['1级', '1/5，再祭4次升级']);
  expect([game.player.count(PINES), other.Cp]).toEqual([pines - 6, others]);
  expect(immortal().Cp).toBeGreaterThan(power);
  expect(served(game, immortal().OnlyID)).toBe(Math.round(immortal().Cp));
});

test('a grade takes heroes of the camp, and boosts what worship gave', (game) => {
  game.player.gain(`${PINES}_100|701001_500000|100305_1`);
  const page = open(game);
  for (let i = 0; i < 30; i++) game.tap(page.btnUplev);
  page.tabSASys.selectedIndex = 1;
  // Read after the 30 worships, so that the checks below measure the grade alone: one hero, five
  // BELLS, and more Cp.
  const heroes = CardTool.getCards().length;
  const bells = game.player.count(BELLS);
  const power = immortal().Cp;
  game.tap(page.labSelectCard);
  const picker = game.shown(SysRef.cardStarBag);
  game.tap(picker.btnAuto);
  game.tap(picker.btnSure);
  game.wait(300);
  game.tap(page.btnUpgrade);
  game.wait(300);
  expect([page.labGrade.text, CardTool.getCards().length]).toEqual(['1阶', heroes - 1]);
  expect([game.player.count(BELLS), immortal().Cp > power]).toEqual([bells - 5, true]);
  expect(served(game, immortal().OnlyID)).toBe(Math.round(immortal().Cp));
});

test('the beast of no camp takes what the player chooses', (game) => {
  const page = open(game);
  page.tabBelong.selectedIndex = 6;
  const pines = game.player.count(PINES);
  // Chosen without the picker; a worship of this beast then costs two of the item, not one.
  SysRef.sacredAniManager.chooseOffering(PINES);
  game.tap(page.btnUplev);
  expect([game.player.count(PINES), page.labUplevProg.text]).toEqual([pines - 2, '1/5，再祭4次升级']);
});

test('when the offering of the beast of no camp has run out, another one takes its place', (game) => {
  const page = open(game);
  page.tabBelong.selectedIndex = 6;
  game.player.gain('637841_2');
  // Leaves 3: the first worship takes 2, and the 1 left can't pay for the second, which then uses
  // another item.
  game.player.pay(`${PINES}_${game.player.count(PINES) - 3}`);
  game.wait(100);
  SysRef.sacredAniManager.chooseOffering(PINES);
  game.tap(page.btnUplev);
  expect(SysRef.sacredAniManager.costItemId).not.toBe(PINES);
  game.tap(page.btnUplev);
  expect([game.player.count(PINES), page.labUplevProg.text]).toEqual([1, '2/5，再祭3次升级']);
});

test('a grade raises the attributes of levels and worships, and adds its own', () => {
  const plain = SacredAniManager.getDisAttr(0, 1, 2, 0);
  expect(plain.find(({ type }) => type === 1)?.value).toBe(55 + 2 * 12);
  const graded = SacredAniManager.getDisAttr(0, 1, 2, 1);
  // 79 raised by 3% is 81.37, compared loosely because of floating point.
  expect(graded.find(({ type }) => type === 1)?.value).toBeCloseTo((55 + 2 * 12) * 1.03);
  expect(graded.at(-1)).toEqual({ type: 23, value: 4 });
  expect(SacredAniManager.getDisAttr(9, 1, 2, 1)).toEqual([]);
});
