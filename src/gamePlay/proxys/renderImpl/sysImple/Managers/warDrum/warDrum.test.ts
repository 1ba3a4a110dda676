/*
 * Raises one hero's drum to level 5 on its page and resets it, comparing items, jade and power on
 * the way.
 */
import { CardTool, JADE, SysRef } from '#game';
import { expect, test } from '#test';
import { WarDrumResetTip } from './WarDrumResetTip';

const HIDE = 206012;
const MERIT = 701133;

test('a drum makes its hero stronger, and a reset gives back all that it took', (game) => {
  const [card] = CardTool.getCards();
  game.player.gain(`${HIDE}_1000|${JADE}_100|${MERIT}_1000`);
  SysRef.cardMain.openCard(card);
  const panel = game.open(SysRef.warDrumPanel);
  const hides = game.player.count(HIDE);
  const jade = game.player.count(JADE);
  const merit = game.player.count(MERIT);
  const power = card.Cp;
  game.tap(panel.btnIntensify);
  game.tap(panel.btnIntensify);
  // The first two raises together take 22 hides and fix the drum's type to the hero's job.
  expect([card.wardrumLev, card.wardrumType, game.player.count(HIDE)]).toEqual([2, card.job, hides - 22]);
  expect(card.Cp).toBeGreaterThan(power);
  expect(card.Cp).toBe(game.player.powerOf(card.OnlyID));
  // Three more raises, from 2 to 5. Merit was counted before the first raise, so 150 covers all
  // five.
  for (let level = 2; level < 5; level++) game.tap(panel.btnIntensify);
  expect(merit - game.player.count(MERIT)).toBe(150);
  game.tap(panel.btnReset);
  game.tap(game.shown(WarDrumResetTip.getMe()).btnResolve);
  expect([card.wardrumLev, game.player.count(HIDE), game.player.count(JADE)]).toEqual([0, hides, jade - 100]);
  expect(game.player.count(MERIT)).toBe(merit);
});
