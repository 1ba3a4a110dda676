/*
 * Checks the choice of a day by itself, then plays the presale and the login days through the real
 * panels. The game tests tap as a player would and read the data of the boxes afterwards.
 */
import { SysRef } from '#game';
import { expect, test } from '#test';
import { PreCardTips } from './PreCardTips';
import { dayToShow } from './preCardDays';

const HERO = 4008;
/**
 * Day n sits in bit n and bit 0 stays unused: bits(1, 2) is 2 + 4 = 6.
 */
const bits = (...days: readonly number[]): number => days.reduce((sum, day) => sum | (1 << day), 0);

test('the pack that can be had shows first, else the one after those that were bought', () => {
  const cases = [
    { logindays: 0, bought: [], day: 1 },
    { logindays: 2, bought: [1, 2], day: 3 },
    { logindays: 0, bought: [3], day: 1 },
    { logindays: 7, bought: [1, 2, 3, 4, 5, 6, 7], day: 7 },
  ];
  // In the second case days 1 and 2 are open but bought, so the first unbought day, 3, is shown
  // though it is still shut. With all seven bought the count itself is the answer.
  for (const { bought, day, logindays } of cases) expect(dayToShow(logindays, bits(...bought), 7)).toBe(day);
});

test('each day of a login opens a pack, which can be bought once', (game) => {
  const { preCardFrame, testRecharge } = SysRef;
  preCardFrame.jumpToBottomView(33, 330);
  const panel = game.shown(preCardFrame.preCard);
  // The preview says that packs wait beside it.
  expect([panel.btnGet.visible, panel.box7.dataSource?.isCard, panel.imgTip.visible]).toEqual([false, true, true]);
  game.tap(panel.tabAddLogin.items[1]);
  const open = () => [1, 2, 3, 4, 5, 6, 7].filter((day) => panel[`box${day as 1}`].dataSource?.tip);
  const days = open();
  expect([days.length > 0, panel.btnGet.disabled]).toEqual([true, false]);
  game.tap(panel.box1);
  game.tap(game.shown(PreCardTips.getMe()).btnBuy);
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(2000);
  game.closeRewards();
  // Day 1 has left the open packs and the others are unchanged. The dialog was closed by the new
  // state, not by a tap.
  expect([open(), panel.box1.dataSource?.hasGet, PreCardTips.getMe().isOpen]).toEqual([days.slice(1), true, false]);
  expect(game.player.sells(panel.box1.dataSource.tpl.param2)).toBe(false);
});

test('packs call until the player has looked at them', (game) => {
  const { preCardFrame } = SysRef;
  preCardFrame.jumpToBottomView(33, 330);
  const panel = game.shown(preCardFrame.preCard);
  game.tap(panel.tabAddLogin.items[1]);
  for (const box of [panel.box1, panel.box2, panel.box3]) {
    // A box without a tip would only explain its item, and no dialog would open.
    if (!box.dataSource.tip) continue;
    game.tap(box);
    game.shown(PreCardTips.getMe());
    PreCardTips.getMe().closeMe();
  }
  expect(panel.imgTip.visible).toBe(false);
});

test('whoever comes on seven days takes the hero along', (game) => {
  const { cardLoginFrame } = SysRef;
  // The last two digits of a cardid are dropped for the comparison: 400801 would give 4008.
  const has = () => [...game.player.heroes.values()].some(({ cardid }) => Math.floor(cardid / 100) === HERO);
  const had = has();
  const claimAll = (): void => {
    cardLoginFrame.jumpToBottomView(35, 350);
    const panel = game.shown(cardLoginFrame.cardLogin);
    while (panel.days.nodes.btnClaim.visible) {
      game.tap(panel.days.nodes.btnClaim);
      game.wait(300);
      game.closeRewards();
    }
  };
  // Ends once the hero has newly come, and after 14 days at the latest.
  for (let day = 0; day < 14 && !(has() && !had); day++) {
    claimAll();
    game.wait(24 * 3_600_000);
  }
  expect([had, has()]).toEqual([false, true]);
});
