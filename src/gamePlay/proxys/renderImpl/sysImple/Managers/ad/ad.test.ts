import { GOLD, ItemGetPanel, PLAIN_TICKET, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

const AD = 3;

test('an advertisement that was watched brings gold that is sold out, so often a day', (game) => {
  let watched = false;
  const { game: side } = PfApi;
  Object.defineProperties(PfApi.getMe(), {
    playsAds: { value: true },
    playAD: { value: (adId: number, subId: number) => watched && side.adPlayed({ adId, subId, ret: true }) },
  });
  const gold = () => game.player.count(GOLD);
  const watch = () => {
    const before = gold();
    SysRef.adManager.watch(AD, 1);
    game.wait(100);
    return gold() > before;
  };
  expect(watch()).toBe(false);
  watched = true;
  // Watching alone brings no gold yet; that takes the 28.41 notice sent next.
  expect(watch()).toBe(false);
  SysRef.sendRpcNotice('28.41', { index: 1 });
  game.wait(100);
  expect([1, 2, 3, 4, 5].map(watch)).toEqual([true, true, true, true, false]);
});

test('free draws of the day come for an advertisement, also when the line broke meanwhile', (game) => {
  Object.defineProperties(PfApi.getMe(), {
    supportAd: { value: true },
    showAd: { value: (_at: number, _name: string, answer: () => void) => answer() },
  });
  const watch = () => game.open(SysRef.summonManager).btnSmAd.emit('click', null as never);
  const before = game.player.count(PLAIN_TICKET);
  const gained = () => game.player.count(PLAIN_TICKET) - before;
  game.open(SysRef.summonManager);
  game.loseLine();
  watch();
  game.wait(100);
  // While the line is down the draw is neither sent nor paid.
  expect([gained(), game.sent('3.177').length]).toEqual([0, 0]);
  // No second tap is made here: the reward earned offline has to arrive by itself once the line is
  // back.
  game.wait(20_000);
  expect(gained()).toBe(1);
  watch();
  game.wait(100);
  // The sample server gives two free draws a day, so the button is gone after the second.
  expect([gained(), SysRef.summonManager.View.btnSmAd.visible]).toEqual([2, false]);
});

test('who has bought the privilege gets the same without watching, also where nothing plays', (game) => {
  const PRIVILEGE = 64614010;
  expect(game.open(SysRef.summonManager).btnSmAd.visible).toBe(false);
  SysRef.summonManager.closeMe();
  game.player.paid(PRIVILEGE);
  game.shown(ItemGetPanel.getMe());
  // The purchase brings up its own reward panel, which is closed before the count is taken and the
  // button tapped.
  game.closeRewards();
  const before = game.player.count(PLAIN_TICKET);
  game.tap(game.open(SysRef.summonManager).btnSmAd);
  expect(game.player.count(PLAIN_TICKET) - before).toBe(1);
});

test('a gift for passed stages comes after its advertisement, and the next one is on offer', (game) => {
  let watched = false;
  Object.defineProperties(PfApi.getMe(), {
    supportAd: { value: true },
    showAd: { value: (_at: number, _name: string, answer: () => void) => watched && answer() },
  });
  // The server checks its own count of passed stages on 2.120, while the panel goes by message
  // 7.16, so the test sets both.
  game.player.did('stagePass');
  game.receive('7.16', { finishedroundindex: 1 });
  const panel = game.open(SysRef.actADTipPanel);
  game.tap(panel.btnAD);
  expect(game.sent('2.120')).toEqual([]);
  watched = true;
  game.tap(panel.btnAD);
  game.wait(100);
  // Gift 2 is on offer, but its button is disabled, as one passed stage is too few for it.
  expect([SysRef.actADTipPanel.adIndex, panel.btnAD.disabled]).toEqual([2, true]);
});
