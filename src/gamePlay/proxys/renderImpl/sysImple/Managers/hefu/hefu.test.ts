import type { Button, View } from '#engine';
import type { ActivityImpl } from '#game';
import { SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { HefuActGift } from './HefuActGift';
import type { HefuGiveBack } from './HefuGiveBack';
import type { HefuRewardManager } from './HefuRewardManager';
import type { HefuShopManager } from './HefuShopManager';
import type { HefuTarget } from './HefuTarget';
import type { HefuTasks } from './HefuTasks';

const HE_FU = 3;
const DAY = 24 * 3_600_000;

function open<T extends ActivityImpl<V>, V extends View = T extends ActivityImpl<infer W> ? W : never>(
  game: Game,
  subType: number,
) {
  SysRef.hefuManager.jumpToBottomView(HE_FU, subType);
  const tab = SysRef.hefuManager.id2Open[HE_FU][subType] as unknown as T;
  return { tab, view: game.shown(tab as unknown as ActivityImpl<V>) };
}

const closeGain = (game: Game): void => {
  game.wait(600);
  game.closeRewards();
  game.wait(300);
};

test('points bring gifts: those to claim stand first', (game) => {
  const { tab, view } = open<HefuTarget>(game, 1);
  game.player.did('summonTimes', 35);
  game.wait(200);
  expect([tab.smNum, view.labJifenTotle.text, view.imgTipRwd.visible]).toEqual([35, '/60', true]);
  game.tap(view.btnLibao);
  const { lisgRwd } = game.shown(HefuActGift.getMe());
  game.tap(lisgRwd.getCell(0)!, 'get');
  closeGain(game);
  expect(lisgRwd.array.map(({ tpl }) => tpl.subID)).toEqual([2, 3, 4, 5, 6, 1]);
});

test('whoever comes back sees their points at first glance', async (game) => {
  game.player.did('summonTimes', 35);
  await game.changeDevice();
  const { view } = open<HefuTarget>(game, 1);
  expect([view.labJifen.text, view.labJifenTotle.text]).toEqual(['35', '/60']);
});

test('the welcome gift is there once a day', (game) => {
  const stateOf = ({ label, disabled }: Button) => [label, disabled];
  const { btnGet } = open<HefuRewardManager>(game, 2).view;
  game.tap(btnGet);
  closeGain(game);
  expect(stateOf(btnGet)).toEqual(['已领取', true]);
  game.wait(DAY);
  game.wait(3000);
  expect(stateOf(open<HefuRewardManager>(game, 2).view.btnGet)).toEqual(['领取', false]);
});

test('what is sold out in the shop comes last', (game) => {
  const { tab } = open<HefuShopManager>(game, 3);
  const ids = () => tab.wares.map(({ tpl }) => tpl.id % 100);
  expect(ids()).toEqual([61, 62, 63, 64]);
  SysRef.sendRpcNotice('28.16', { recharindex: tab.wares[0].tpl.id });
  closeGain(game);
  expect(ids()).toEqual([62, 63, 64, 61]);
});

test('tasks count by kinds, and payments by days', (game) => {
  game.player.did('arenaFight', 6);
  const { tab } = open<HefuTasks>(game, 4);
  expect(tab.goals.map(({ canGet, count }) => [canGet, count]).slice(0, 4)).toEqual([
    ...[
      [true, 6],
      [false, 6],
      [false, 6],
    ],
    [false, 0],
  ]);
  const { view } = open<HefuGiveBack>(game, 5);
  expect(view.btnGo.visible).toBe(true);
  for (let i = 0; i < 2; i++) game.player.paid(67622064);
  closeGain(game);
  expect([view.labRmb.text, view.btnGet.visible]).toEqual(['196', true]);
  // A gift of a day that nobody claims comes in the end.
  game.wait(7 * DAY);
  const mails = postOf(game.player).of(game.player);
  expect(mails.some(({ text }) => text.includes('合泽返礼'))).toBe(true);
});
