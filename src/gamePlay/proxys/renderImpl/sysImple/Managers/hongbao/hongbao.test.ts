/*
 * Plays the red packet rain through its windows, with the game clock moved by hand. Each test
 * first waits until shortly before or after noon, then goes in by the play button or sends the
 * messages directly. It checks coins, shown messages and sent messages, so the catch is followed
 * from the tapped packet to the reward.
 */
import { GOLD, ItemGetPanel, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { HongbaoAni } from './HongbaoAni';

const MINUTE = 60_000;

/** The last one lies on all others. */
function tapPacket(game: Game): void {
  const packet = game.shown(HongbaoAni.getMe()).boxHb.children.at(-1)!;
  // The packet is picked once and then followed in steps of 100 ms until its y lies between 300
  // and 1000, where it can be tapped.
  while (packet.y < 300 || packet.y > 1000) game.wait(100);
  game.tap(packet);
}

test('packets can be caught once in each rain, and not between', (game) => {
  const { player } = game;
  const { hongbaoAct } = SysRef;
  const second = () => player.now - player.beginOf(player.today);
  // Until a minute before noon, today or tomorrow.
  game.wait((((12 * 3600 - 60 - second() + 86_400) % 86_400) * MINUTE) / 60);
  hongbaoAct.open();
  const panel = game.shown(hongbaoAct.hongbao);
  expect([panel.labStr.text, panel.boxJIhuoEff.visible]).toEqual(['距离下一场', false]);
  game.tap(panel.btnPlay);
  game.wait(200);
  expect(game.messages()).toEqual(['红包雨还没有开始']);

  // From a minute before noon this leads to about 12:01, with the rain on.
  game.wait(2 * MINUTE);
  expect([panel.labStr.text, panel.boxJIhuoEff.visible]).toEqual(['红包雨进行中:', true]);
  game.tap(panel.btnPlay);
  const rain = game.shown(HongbaoAni.getMe());
  tapPacket(game);
  expect(Number(rain.labHongbaoCnt.text)).toBeGreaterThan(0);
  const coins = player.count(GOLD);
  game.wait(15_000);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  // The glow goes out although it still rains, because this rain has now been taken part in.
  expect([player.count(GOLD) > coins, panel.boxJIhuoEff.visible]).toEqual([true, false]);
  game.tap(panel.btnPlay);
  game.wait(200);
  expect(game.messages()).toEqual(['本场红包已领取']);
});

test('who has caught none is told so', (game) => {
  const { player } = game;
  const second = player.now - player.beginOf(player.today);
  // Seconds until the next 12:01, times 1000 for milliseconds. At 10:00 that is 43,260 - 36,000 =
  // 7,260 s; at 13:00 the sum would be negative, and the added day makes it 82,860 s, which is
  // tomorrow.
  game.wait((((12 * 3600 + 60 - second + 86_400) % 86_400) * MINUTE) / 60);
  SysRef.hongbaoAct.open();
  game.tap(game.shown(SysRef.hongbaoAct.hongbao).btnPlay);
  game.shown(HongbaoAni.getMe());
  game.wait(20_000);
  expect(game.messages()).toEqual(['一个也没接到，下一场再来']);
});

/** A minute after noon, with one packet in hand. */
function catchOne(game: Game): void {
  const { player } = game;
  const second = player.now - player.beginOf(player.today);
  game.wait((((12 * 3600 + 60 - second + 86_400) % 86_400) * MINUTE) / 60);
  SysRef.hongbaoAct.open();
  game.tap(game.shown(SysRef.hongbaoAct.hongbao).btnPlay);
  tapPacket(game);
}

test('a call in the middle of the rain costs no packet', (game) => {
  catchOne(game);
  const coins = game.player.count(GOLD);
  // The reward must still come after this gap, so the catch may not depend on the clock still
  // standing in the same minutes.
  game.sleep(40 * MINUTE);
  game.wait(15_000);
  expect(game.player.count(GOLD)).toBeGreaterThan(coins);
});

test('who closes the page in the middle of the rain can begin anew, and has what they caught when it is over', async (game) => {
  catchOne(game);
  const coins = game.player.count(GOLD);
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(5000);
  // Shortly after the restart nothing has been handed in yet, so the coins are unchanged.
  expect([game.player.count(GOLD), game.sent('28.137')]).toEqual([coins, []]);
  game.wait(40 * MINUTE);
  // Exactly one message may go out, or the same catch would be handed in twice.
  expect(game.sent('28.137')).toHaveLength(1);
  expect(game.player.count(GOLD)).toBeGreaterThan(coins);
  expect(game.messages()).toEqual([]);
});

test('nobody has caught two hundred packets as the rain begins', (game) => {
  const { player } = game;
  const second = player.now - player.beginOf(player.today);
  game.wait((((12 * 3600 + 60 - second + 86_400) % 86_400) * MINUTE) / 60);
  const coins = player.count(GOLD);
  SysRef.sendRpcNotice('28.137', { step: false });
  // Sent at once after the beginning, so no second has passed: the cap is 12 × 0 = 0 packets, and
  // the claimed 200 earn nothing.
  SysRef.sendRpcNotice('28.137', { step: true, hbnum: 200 });
  game.wait(300);
  expect(player.count(GOLD)).toBe(coins);
});
