/*
 * Plays the jade box through its panels against the sample server: the odds, the three ways to
 * pay, the reveal and what may interrupt it, the gifts for many draws, and the pass. Waits matter:
 * a few hundred milliseconds leave the reveal running, three seconds let it end.
 */
import { CardTableRwd, CostMessageBox, ItemGetPanel, JADE, LotteRecTip, SysRef, UIStage } from '#game';
import { expect, test } from '#test';
import { LotteIntroPanel } from './LotteIntroPanel';

const NOTE = 672020;

test('the rules name the odds, all of them', (game) => {
  SysRef.ybLottery.jumpToBottomView(16, 2);
  game.tap(game.shown(SysRef.ybLottery.lottery).btnIntro);
  const { htmlDesc, htmlOppo, imgArrow, labOppo } = game.shown(LotteIntroPanel.getMe());
  expect([imgArrow.visible, labOppo.y > htmlDesc.y + htmlDesc.textHeight]).toEqual([false, true]);
  // Takes the number before each percent sign; nine prizes have to add up to 100.
  const percents = [...htmlOppo.innerHTML.matchAll(/ ([\d.]+)%/g)].map(([, percent]) => Number(percent));
  expect([percents.length, percents.reduce((sum, each) => sum + each, 0)]).toEqual([9, 100]);
});

test('the next box tells its own odds, and whether there are more below', (game) => {
  const panel = LotteIntroPanel.getMe();
  const arrow = (items: readonly number[]): boolean => {
    panel.showMe({ chances: items.map((item) => ({ item, count: 1, weight: 1 })) });
    return game.shown(panel).imgArrow.visible;
  };
  expect(arrow([NOTE])).toBe(false);
  panel.closeMe();
  // Forty prizes do not fit into the scrolling panel, so the arrow shows until the bar stands at
  // its end.
  expect(arrow(Array.from({ length: 40 }, (_, i) => NOTE + i))).toBe(true);
  const { imgArrow, pOppo } = game.shown(panel);
  pOppo.vScrollBar.value = pOppo.vScrollBar.max;
  expect(imgArrow.visible).toBe(false);
});

test('who goes to another panel while the box still opens sees there what it held', (game) => {
  SysRef.ybLottery.jumpToBottomView(16, 2);
  game.tap(game.shown(SysRef.ybLottery.lottery).btn1);
  game.wait(300);
  UIStage.getMe().closeALLFloatUI();
  game.open(SysRef.bagManager);
  expect(UIStage.getMe().isOnTop(ItemGetPanel.getMe())).toBe(true);
});

test('a look at who has won asks nobody to wait while the box opens', (game) => {
  SysRef.ybLottery.jumpToBottomView(16, 2);
  const shop = game.shown(SysRef.ybLottery.lottery);
  // The panel looks every 30,000 ms, so this tap comes shortly before a look is due.
  game.wait(28_500);
  game.tap(shop.btn1);
  game.wait(1000);
  expect(game.messages()).toEqual([]);
});

test('the box opens for free, for notes, and for jade once the player agrees; many draws bring gifts', (game) => {
  const { player } = game;
  // Takes away all notes, so that a draw beyond the free one has to cost jade.
  player.pay(`${NOTE}_${player.count(NOTE)}`);
  player.gain(`${JADE}_9000`);
  SysRef.ybLottery.jumpToBottomView(16, 2);
  const shop = game.shown(SysRef.ybLottery.lottery);
  const collect = (): number => {
    game.wait(3000);
    const got = game.shown(ItemGetPanel.getMe()).listItem.array.length;
    game.closeRewards();
    return got;
  };
  expect([shop.labFree.visible, shop.boxCost1.visible]).toEqual([true, false]);
  game.tap(shop.btn1);
  expect([collect(), shop.labFree.visible]).toEqual([1, false]);

  // The free draw is used and no notes are left, so the question comes: 10 draws at 200 make 2000.
  game.tap(shop.btn10);
  const question = game.shown(CostMessageBox.getMe());
  expect(question.labItem.text).toBe('2000');
  // Silences the question, which lets the single draw further down go through unasked.
  question.checkTips.selected = true;
  game.tap(question.btnConfirm);
  // A tap ends what plays.
  game.wait(300);
  game.tap(shop.boxSkip);
  // One free draw and ten paid ones make 11, past the first goal of 10.
  expect([collect(), shop.labPro.text]).toEqual([10, '11/10']);
  // From now on it no longer asks.
  game.tap(shop.btn1);
  expect(collect()).toBe(1);
  // DRAW is 0, so the filter keeps the draws and drops the looks: three taps, three requests.
  expect(game.sent('3.140').filter(({ querytype }) => !querytype)).toHaveLength(3);

  game.tap(shop.imgItem);
  game.tap(game.shown(CardTableRwd.getMe()).listRwd.getCell(0)!);
  game.wait(300);
  // The gift for the first goal brings 2 notes. The count is 1 + 10 + 1 = 12, the goal moves on to
  // 30 and its dot goes out.
  expect([player.count(NOTE), shop.labPro.text, shop.imgTipGoal.visible]).toEqual([2, '12/30', false]);
  CardTableRwd.getMe().closeMe();
  game.closeRewards();
  game.tap(shop.btnRecord);
  expect(game.shown(LotteRecTip.getMe()).listSelfLog.array).toHaveLength(12);
});

test('each draw moves the pass of the box, and its rows can be claimed', (game) => {
  const { lottery, tianJiGeKaoShang: pass } = SysRef.ybLottery;
  SysRef.ybLottery.jumpToBottomView(16, 2);
  game.tap(game.shown(lottery).btn1);
  game.wait(3000);
  game.closeRewards();
  pass.openMe();
  const page = game.shown(pass);
  // One draw gives a score of 1 and exactly one row to claim, its free part not yet taken.
  expect([pass.score, page.listCusGoods.array.filter(({ canGet }) => canGet)]).toMatchObject([1, [{ freeGot: false }]]);
  game.tap(page.btnTen);
  expect(page.listCusGoods.array[0].freeGot).toBe(true);
});

test('whoever leaves while the box rattles sees their prize at once', (game) => {
  SysRef.ybLottery.jumpToBottomView(16, 2);
  game.tap(game.shown(SysRef.ybLottery.lottery).btn1);
  game.wait(200);
  // Closing cuts the reveal short; the prize is shown without the button for another draw.
  SysRef.ybLottery.closeMe();
  const { boxAgain, listItem } = game.shown(ItemGetPanel.getMe());
  expect([listItem.array.length, boxAgain.visible]).toEqual([1, false]);
});
