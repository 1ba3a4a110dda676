/*
 * Opens the small dialogs through their managers and taps them as a player would. Each case passes
 * a callback that counts or records, so it can tell whether an answer got through. The cases cover
 * the height of help texts, the choice of answers, and how costs block, delay or remember a
 * confirmation.
 */
import { JADE, MyLogicData, SysRef, WealthType } from '#game';
import { expect, test } from '#test';
import { CostMessageBox } from './CostMessageBox';
import { IntroPanel } from './IntroPanel';
import { MessageBoxCostA } from './MessageBoxCostA';
import { MessageBoxTree } from './MessageBoxTree';
import { PublicResetTip } from './PublicResetTip';

test('a help text is as high as its lines, and scrolls when it has too many', (game) => {
  const intro = IntroPanel.getMe();
  intro.showIntroByText('第{0}条：{1}', [1, '先听钟']);
  const panel = game.shown(intro);
  expect(panel.htmlCotent.plainText.trim()).toBe('第1条：先听钟');
  // The panel adds 100 to the height of its text.
  expect(panel.height).toBe(panel.htmlCotent.textHeight + 100);
  intro.showIntroByText('雾里的字{br}'.repeat(60));
  // Sixty lines would need more room than this, so the height stops at 700 and the rest scrolls.
  expect(game.shown(intro).height).toBe(700);
  intro.showIntro(1103, null, 50);
  // The 50 passed in plus the same 100.
  expect(game.shown(intro).height).toBe(150);
});

test('a question offers only answers with a label, and hears one of them', (game) => {
  const heard: number[] = [];
  const say = (answer: number) => () => heard.push(answer);
  // The third label is empty, so its button stays hidden although a callback is given for it.
  MessageBoxTree.getMe().showMe('去哪里？', '东', '西', '', say(1), say(2), say(3));
  const panel = game.shown(MessageBoxTree.getMe());
  expect(panel.btn3.visible).toBe(false);
  game.tap(panel.btn2);
  expect(heard).toEqual([2]);
  expect(MessageBoxTree.getMe().isOpen).toBe(false);
});

test('a reset that costs too much can not be confirmed', (game) => {
  let resets = 0;
  const ask = (costNum: number) => {
    const fun = () => void resets++;
    PublicResetTip.getMe().open({ items: [{ dwBaseId: 206015, dwCount: 5 }], costType: 2, costNum, fun });
    return game.shown(PublicResetTip.getMe());
  };
  // The price is far above what the player owns; the next request has a price of 0, which counts
  // as no cost and leaves the button enabled.
  expect(ask(1e9).btnSell.disabled).toBe(true);
  game.tap(ask(0).btnSell);
  expect(resets).toBe(1);
});

test('a question about a price stays until the player can pay it', (game) => {
  // One more than the player owns, so gaining a single jade is enough to turn the refusal into a
  // payment.
  const num = MyLogicData.MyYB + 1;
  let paid = 0;
  const fun = () => void paid++;
  CostMessageBox.getMe().open({ desc: '加速？', coin: WealthType.YB, num, fun });
  const plain = game.shown(CostMessageBox.getMe());
  game.tap(plain.btnConfirm);
  SysRef.rechargeManager.closeMe();
  MessageBoxCostA.getMe().open({ desc: '加速？', costType: WealthType.YB, costNum: num, fun });
  const other = game.shown(MessageBoxCostA.getMe());
  game.tap(other.btnConfirm);
  SysRef.rechargeManager.closeMe();
  // Each dialog has refused once with its own message, and neither callback has run.
  expect([paid, game.messages()]).toEqual([0, ['鸣玉不足', '鸣玉不足']]);
  game.player.gain(`${JADE}_1`);
  game.tap(other.btnConfirm);
  game.tap(plain.btnConfirm);
  // One jade serves both dialogs because fun only counts and spends nothing; each closes once it
  // has been paid.
  expect([paid, CostMessageBox.getMe().isOpen, MessageBoxCostA.getMe().isOpen]).toEqual([2, false, false]);
});

test('a cost is remembered as agreed to until the game restarts', (game) => {
  const box = CostMessageBox.getMe();
  let paid = 0;
  box.open({ desc: '加速？', coin: 2, num: 60, isTips: true, type: 63, fun: () => void paid++ });
  const panel = game.shown(box);
  // Opening the box with a type does not yet count as agreement.
  expect([panel.labTips.text, box.getSelect(63)]).toEqual(['重开游戏前不再提示', false]);
  game.tap(panel.checkTips);
  game.tap(panel.btnConfirm);
  // Agreement is kept by type: 63 is remembered after the tick and the confirmation, while 73 is
  // untouched.
  expect([paid, box.getSelect(63), box.getSelect(73)]).toEqual([1, true, false]);
  // With isCost false the box that shows the price is hidden.
  box.open({ desc: '加速？', isCost: false });
  expect(game.shown(box).bigcostbox.visible).toBe(false);
});
