/*
 * Plays the event through the real windows and checks what the player sees, what is sent and which
 * letters arrive. The tests spend and buy jade through game.player, wait for the answers and then
 * read cells, buttons and the post. Rewards that were taken open a window of their own, so
 * closeRewards comes before the next tap. Some steps send 28.65 directly where tapping through the
 * list would add nothing to the test.
 */
import { JADE, RDBinder, SysRef, TICKET } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { LuckGoldPanel } from './LuckGoldPanel';
import { resetsEarned } from './luckGodRules';
import { MythLuckGodPanel } from './MythLuckGodPanel';

/** Jade for 328 yuan. */
const PAID = 6;

test('each hundred yuan earns a reset, up to the limit', () => {
  // 900 is short of the first thousand, 2500 holds two full ones, and the nine of 9000 are cut to
  // the limit of 3.
  expect([900, 2500, 9000].map((bought) => resetsEarned(bought, 3))).toEqual([0, 2, 3]);
});

test('spent jade lights the dot of the hall, also for those who have never been there', (game) => {
  const isLit = () => RDBinder.isOn(SysRef.tfyManger.RdType);
  // Read before anything is paid, so that the test proves the change and not just a dot that was
  // lit all along.
  const before = isLit();
  game.player.pay(`${JADE}_1000`);
  game.wait(2000);
  expect([before, isLit()]).toEqual([false, true]);
});

test('spent jade brings rewards one after another, and those who buy jade begin again', (game) => {
  const { player } = game;
  const { tfyManger: hall } = SysRef;
  player.gain(`${JADE}_40000`);
  const spend = (jade: number): void => {
    player.pay(`${JADE}_${jade}`);
    game.wait(100);
  };
  spend(1000);
  hall.jumpToBottomView(19, 193);
  const panel = game.shown(hall.LuckGod);
  const rewardOf = (tier: number) => panel.listItem.getCell(tier)!.nodes.listCost.getCell(0)!;
  const states = () => panel.listItem.array.map(({ can, got }) => [can, got]).slice(0, 3);
  // 1000 spent reaches the first two tiers, not the third; each pair tells whether a tier can be
  // taken and whether it was.
  expect([panel.labYb.text, states()]).toEqual([
    '1000',
    [
      [true, false],
      [true, false],
      [false, false],
    ],
  ]);
  const before = player.count(TICKET);
  game.tap(rewardOf(1));
  game.wait(300);
  game.closeRewards();
  expect([player.count(TICKET) - before, states()[1]]).toEqual([1, [true, true]]);
  game.messages();
  game.tap(rewardOf(1));
  // Two taps but one request: the second is met with a message on the client and never reaches the
  // server.
  expect([game.messages(), game.sent('28.65')]).toEqual([['已领取'], [{ opttype: 0, prizeindex: 67020102 }]]);

  // The second list waits for those who buy jade.
  spend(16_000);
  game.tap(panel.btnGift);
  const myth = game.shown(MythLuckGodPanel.getMe());
  // 17000 are spent by now, yet nothing can be taken here until jade is bought.
  expect(myth.listItem.array[0].canGet).toBe(false);
  player.paid(PAID);
  game.wait(300);
  game.closeRewards();
  game.tap(myth.listItem.getCell(0)!, 'get');
  game.wait(300);
  expect([myth.labCharge.text, myth.listItem.array.map(({ hasGet }) => hasGet)]).toEqual([
    '328元',
    [true, false, false, false],
  ]);
  game.closeRewards();
  MythLuckGodPanel.getMe().closeMe();

  expect(panel.btnReset.disabled).toBe(true);
  panel.listItem.scrollTo(6);
  // Claims all that is due, because a reset is refused while an ordinary reward is left.
  SysRef.sendRpcNotice('28.65', { opttype: 2 });
  game.wait(300);
  game.closeRewards();
  game.tap(panel.btnReset);
  const question = game.shown(LuckGoldPanel.getMe());
  expect(question.btnReset.disabled).toBe(true);
  // The button of the question starts disabled; it can be tapped after this wait.
  game.wait(3100);
  game.tap(question.btnReset);
  game.wait(300);
  // What was spent beyond the last reward counts on, and the list begins anew.
  expect([panel.labYb.text, states()[0], panel.listItem.scrollBar.value]).toEqual(['1000', [true, false], 0]);
  // A week later the event is over, and the tiers that the remaining 1000 reached again come by
  // letter.
  game.wait(7 * 24 * 3_600_000);
  const titles = postOf(player)
    .of(player)
    .map(({ title }) => title);
  expect(titles).toContain('财神到');
});

test('what was reached before a reset comes once enough jade is bought', (game) => {
  const { player } = game;
  player.gain(`${JADE}_40000`);
  player.pay(`${JADE}_16000`);
  const letters = () =>
    postOf(player)
      .of(player)
      .filter(({ title }) => title === '神话赏').length;
  const pay = (recharge: number) => {
    player.paid(recharge);
    game.wait(1000);
    return letters();
  };
  // 1280 pieces of jade, 3280 more.
  expect(pay(4)).toBe(0);
  // Claim all, then reset: the other way round the reset would be refused. The 1280 bought so far
  // earn just one.
  for (const opttype of [2, 1]) {
    SysRef.sendRpcNotice('28.65', { opttype });
    game.wait(1000);
  }
  // The first payment lifts the sum to 4560 and brings the letter; the second adds none, as what
  // was kept has been handed out.
  expect([pay(6), pay(6)]).toEqual([1, 1]);
});

test('the rewards stay where the player scrolls, also when one is taken', (game) => {
  const { player } = game;
  const { tfyManger: hall } = SysRef;
  player.gain(`${JADE}_40000`);
  player.pay(`${JADE}_16000`);
  // Taken before the hall opens, so the list starts with claimed tiers at its top and could jump
  // back to another place when redrawn.
  for (const prizeindex of [67020101, 67020102, 67020103]) SysRef.sendRpcNotice('28.65', { opttype: 0, prizeindex });
  game.wait(300);
  game.closeRewards();
  hall.jumpToBottomView(19, 193);
  const { listItem } = game.shown(hall.LuckGod);
  listItem.scrollTo(6);
  game.wait(100);
  game.tap(listItem.getCell(6)!.nodes.listCost.getCell(0)!);
  game.wait(300);
  expect(listItem.scrollBar.value).toBe(listItem.scrollBar.max);
});
