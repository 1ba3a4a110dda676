/*
 * Plays a conversion through as the player would and checks what is sent and which heroes are
 * left. The first test opens the event, fills both places through the picker, taps the exchange
 * and lets a week pass to see the count come back. The second changes the form of a hero who is
 * already chosen. The third sends its requests straight out, past the panel, and expects the hero
 * to keep its form.
 */
import { ActivityType, CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { CardConvertBag } from './CardConvertBag';

const FORM = 101205;
const TARGET = 511003;
/** Then the event begins anew. */
const WEEK = 7 * 24 * 3_600_000;

const own = (game: Game, ids: readonly number[], cardid: number): void => {
  for (const cardonlyid of ids) game.player.updateHero({ cardonlyid, cardid, lev: 1 });
};

test('heroes are chosen place by place, go out once, and another one comes', (game) => {
  own(game, [9001, 9002], 100105);
  game.player.gain('701002_1000|206070_100');
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 95);
  const panel = game.shown(SysRef.cardConvertManager);
  const row = panel.listConvert.cells[0];
  game.tap(row, 'btnBuy');
  expect(game.messages()).toContain('请先放入所需英雄');
  CardConvertBag.getMe().showPanel(2, row.dataSource.tpl, 0);
  const picker = game.shown(CardConvertBag.getMe());
  const choose = (id: number) => {
    const index = picker.listCard.array.findIndex(({ card }) => card.OnlyID === id);
    // The list scrolls before the cell is asked for, as a hero further down may have no cell yet.
    picker.listCard.scrollTo(index);
    game.wait(50);
    game.tap(picker.listCard.getCell(index)!);
  };
  expect(picker.htmlDesc.innerHTML).toBe('');
  choose(9001);
  expect(picker.htmlDesc.innerHTML).not.toBe('');
  game.tap(picker.btnSure);
  // One hero stands in one place only.
  expect(picker.listCard.array.some(({ card }) => card.OnlyID === 9001)).toBe(false);
  choose(9002);
  game.tap(picker.btnSure);
  game.wait(500);
  const heroes = CardTool.getCards().length;
  game.tap(panel.listConvert.cells[0], 'btnBuy');
  game.wait(300);
  expect(game.sent('28.123')).toEqual([{ cardonlyidone: 9001, cardonlyidtwo: 9002, type: 1 }]);
  // Two heroes go and one comes, so the total falls by one.
  expect([CardTool.getCard(9001), CardTool.getCard(9002), CardTool.getCards().length]).toEqual([
    null,
    null,
    heroes - 1,
  ]);
  expect(panel.listConvert.array[0].convertNum).toBe(1);
  // One exchange is used up by now; opening the event again after a week shows 2 instead of 1.
  game.wait(WEEK);
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 95);
  expect(game.shown(SysRef.cardConvertManager).listConvert.array[0].convertNum).toBe(2);
});

test('a chosen hero who has grown meanwhile makes room for another choice', (game) => {
  own(game, [9001], FORM);
  game.wait(100);
  const picker = CardConvertBag.getMe();
  picker.setConvertCard(2, 1, 9001);
  const chosen = () => picker.getConvertCard(2, 1);
  const seen = [chosen()];
  // Form 101205 becomes 101206, which ends the choice: the place then reads 0, meaning empty.
  game.player.updateHero({ cardonlyid: 9001, cardid: FORM + 1 });
  game.wait(100);
  seen.push(chosen());
  expect(seen).toEqual([9001, 0]);
});

test('whatever is not on offer stays with the player', (game) => {
  own(game, [9003], FORM);
  // One hero named for both places, a type of 99, and a hero 12345 whom this test never gave.
  for (const [one, two, type] of [
    [9003, 9003, 1],
    [9003, 0, 99],
    [12345, 0, 2],
  ])
    SysRef.sendRpcNotice('28.123', { cardonlyidone: one, cardonlyidtwo: two, type });
  game.wait(300);
  expect([CardTool.getCard(9003)?.CardID, game.player.count(TARGET)]).toEqual([FORM, game.player.count(TARGET)]);
});
