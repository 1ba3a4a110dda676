/*
 * Drives the tomb's panels through taps and server messages and checks what the player sees. The
 * first test fights real rounds against the sample server, while the other two push a made-up
 * "2.154" state to reach exact star counts. The helper goes the whole way from a stage box through
 * the fight panel and the line-up editor to the result.
 */
import { SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { TombDayPanel } from './TombDayPanel';
import { TombFightPlanel } from './TombFightPlanel';
import { TombFormat } from './TombFormat';
import { TombRetPlanel } from './TombRetPlanel';

/** Wins the stage at a place of the chapter on view. */
const win = (game: Game, place: number) => {
  const panel = game.shown(SysRef.tombOfSwordPanel);
  game.tap(panel[`box${place}` as 'box0']);
  game.tap(game.shown(TombFightPlanel.getMe()).btnCha);
  const editor = game.shown(TombFormat.getMe());
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.endBattle(TombRetPlanel.getMe());
  // Gives the panels time to settle after the result before the next tap.
  game.wait(600);
};

test('a stage is won with the stars of its line-up, and leads to the next one', (game) => {
  const panel = game.open(SysRef.tombOfSwordPanel);
  const { tombOfSwordManager: tomb } = SysRef;
  // The fourth stage can't be fought while the ones before it aren't won, so a tap brings only a
  // message.
  game.tap(panel.box3);
  expect(game.messages()).toEqual(['请先通关前面的关卡']);
  win(game, 0);
  expect([tomb.stars > 0, panel.line0.visible, panel.line1.visible]).toEqual([true, true, false]);
  win(game, 1);
  expect(tomb._guan[1]).toBe(2);
  // Two wins don't clear the chapter, so the next one answers with what it takes to open.
  game.tap(panel.btnNext);
  expect(game.messages().join()).toContain('开放');
});

test('the day gives what all stars are worth, once', (game) => {
  const panel = game.open(SysRef.tombOfSwordPanel);
  // Ten stages with one star each make 10 stars, enough for the first daily gift.
  const infos = Array.from({ length: 10 }, (_, i) => ({ nIndex: i + 1, nBitVal: 0b1 }));
  game.receive('2.154', { infos, dailyPrize: 0 });
  expect(panel.imgTipDaily.visible).toBe(true);
  game.tap(panel.btnDailyRwd);
  game.tap(game.shown(TombDayPanel.getMe()).listRwd.getCell(0)!, 'get');
  expect(game.sent('2.162')).toEqual([{ nQuerytype: 2, nParm1: 1 }]);
  // Bit 1 marks the first daily gift as taken, and the dot goes out.
  game.receive('2.154', { infos, dailyPrize: 0b10 });
  expect(panel.imgTipDaily.visible).toBe(false);
});

test('each chapter says where its missing stars are, and what waits there', (game) => {
  game.open(SysRef.tombOfSwordPanel);
  // Nine stages with three stars and the fifth with two make 29 of 30.
  const infos = Array.from({ length: 10 }, (_, i) => ({ nIndex: i + 1, nBitVal: i === 4 ? 0b11 : 0b111 }));
  game.receive('2.154', { infos });
  const panel = game.open(TombDayPanel.getMe());
  game.tap(panel.tabRwd.items[1]);
  const chapter = panel.listAttr.getCell(0)!;
  expect([chapter.nodes.xingshu.text, chapter.nodes.btnRwd.nodes.imgTip.visible]).toEqual(['29/30', true]);
  const folded = chapter.height;
  game.tap(chapter.nodes.btnArrow);
  // Just one stage lacks a star, so the row grows by a single line of 90.
  expect(chapter.height).toBe(folded + 90);
  game.tap(chapter.nodes.listRes.getCell(0)!, 'btnGo');
  expect(game.shown(TombFightPlanel.getMe()).visible).toBe(true);
});
