/*
 * Plays the wish altar in a simulated game, from naming a hero through the draws to what they
 * cost. Both tests open the altar, pick the hero in the bag panel and close each result before the
 * next tap, because the labels and counts are read only after that.
 */
import { CardTableRwd, CostMessageBox, CretType, JADE, OptionBagPanel, SysRef, TICKET } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';

const TYPE = 12;
const DRAW = 42;
const POOL = 49;
const WISHED = 511003;

const open = (game: Game) => {
  SysRef.optionSummon.jumpToBottomView(TYPE, DRAW);
  return game.shown(SysRef.optionSummon._optionSummonAct);
};
const wish = (game: Game): void => {
  const { btnSure, listFmt } = game.shown(OptionBagPanel.getMe());
  const name = CretType.getCardTpl(WISHED)?.name;
  const index = listFmt.array.findIndex((card) => (card as { Name: string }).Name === name);
  listFmt.scrollTo(index);
  game.wait(50);
  game.tap(listFmt.getCell(index)!);
  game.tap(btnSure);
  game.wait(600);
};
const closeResult = (game: Game): void => {
  game.wait(300);
  SysRef.cardAniPanel.closeMe();
  game.closeRewards();
  game.wait(800);
};

test('whoever is named comes at the latest after so many draws', (game) => {
  const altar = open(game);
  game.tap(altar.btnOne);
  expect([game.messages(), game.sent('3.62')]).toEqual([['请先选择心愿英雄'], []]);
  wish(game);
  expect([altar.labName.text, altar.labTime1.text]).toEqual([CretType.getCardTpl(WISHED)?.name, '40']);
  // The first one of the day is free.
  const before = game.player.count(TICKET);
  game.tap(altar.btnOne);
  closeResult(game);
  expect([game.player.count(TICKET), altar.boxCost.visible]).toEqual([before, true]);
  game.player.heroPlaces.size = 900;
  // Brings the tickets to exactly 250, whatever the player began with, so that the counts below
  // are fixed.
  game.player.gain(`${TICKET}_${250 - before}`);
  game.wait(100);
  game.tap(altar.checkCrazy);
  const owned = () => [...game.player.heroes.values()].filter(({ cardid }) => Math.floor(cardid / 100) === 1003).length;
  const had = owned();
  game.tap(altar.btnCrazy);
  closeResult(game);
  // The batch takes 100 of the 250 tickets, which leaves 150, and its 100 draws after the free one
  // make 101.
  expect([game.player.count(TICKET), owned() - had >= 2, altar.labPro.text]).toEqual([150, true, '101/150']);
  game.tap(altar.imgItem);
  game.tap(game.shown(CardTableRwd.getMe()).listRwd.getCell(0)!);
  expect(game.sent('3.81')).toEqual([{ type: POOL, lev: 10 }]);
});

test('jade pays while tickets are short, as often as the day allows', (game) => {
  const { player } = game;
  const altar = open(game);
  game.tap(altar.btnAdd);
  wish(game);
  player.heroPlaces.size = 900;
  player.pay(`${TICKET}_${player.count(TICKET)}`);
  // Exactly five times ten draws at 2800 jade, 14000 in all, so the loop below must end at zero.
  player.gain(`${JADE}_${2800 * 5 - player.count(JADE)}`);
  game.wait(100);
  expect(altar.ybTimesLab.text).toBe('50');
  for (let i = 0; i < 5; i++) {
    game.tap(altar.btnTen);
    game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
    closeResult(game);
  }
  expect([player.count(JADE), altar.ybTimesLab.text]).toEqual([0, '0']);
  // Enough for three more tens, so the refusal below comes from the used-up daily count and not
  // from a lack of jade.
  player.gain(`${JADE}_9000`);
  game.wait(100);
  game.messages();
  game.tap(altar.btnTen);
  expect(game.messages()).toEqual(['鸣钟帖不足']);
});
