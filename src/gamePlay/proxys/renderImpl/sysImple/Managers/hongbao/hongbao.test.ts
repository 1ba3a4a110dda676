import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { HongbaoAni } from './HongbaoAni';

const MINUTE = 60_000;
const COIN = 701001;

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

  game.wait(2 * MINUTE);
  expect([panel.labStr.text, panel.boxJIhuoEff.visible]).toEqual(['红包雨进行中:', true]);
  game.tap(panel.btnPlay);
  const rain = game.shown(HongbaoAni.getMe());
  // The last one lies on the others.
  const inSight = () => rain.boxHb.children.findLast(({ visible, y }) => visible && y > 300 && y < 1000);
  while (!inSight()) game.wait(100);
  game.tap(inSight()!);
  expect(Number(rain.labHongbaoCnt.text)).toBeGreaterThan(0);
  const coins = player.count(COIN);
  game.wait(15_000);
  game.shown(ItemGetPanel.getMe());
  ItemGetPanel.getMe().closeMe();
  expect([player.count(COIN) > coins, panel.boxJIhuoEff.visible]).toEqual([true, false]);
  game.tap(panel.btnPlay);
  game.wait(200);
  expect(game.messages()).toEqual(['本场红包已领取']);
});

test('a call in the middle of the rain costs no packet', (game) => {
  const { player } = game;
  const second = () => player.now - player.beginOf(player.today);
  game.wait((((12 * 3600 + 60 - second() + 86_400) % 86_400) * MINUTE) / 60);
  SysRef.hongbaoAct.open();
  game.tap(game.shown(SysRef.hongbaoAct.hongbao).btnPlay);
  const rain = game.shown(HongbaoAni.getMe());
  const inSight = () => rain.boxHb.children.findLast(({ visible, y }) => visible && y > 300 && y < 1000);
  while (!inSight()) game.wait(100);
  game.tap(inSight()!);
  const coins = player.count(COIN);
  game.sleep(40 * MINUTE);
  game.wait(15_000);
  expect(player.count(COIN)).toBeGreaterThan(coins);
});
