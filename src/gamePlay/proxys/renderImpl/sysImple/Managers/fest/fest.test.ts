import { SysRef } from '#game';
import { expect, test } from '#test';
import { FestSmRwdPanel } from './FestSmRwdPanel';
import type { FestSummonAct } from './FestSummonAct';
import { FestType } from './FestType';

const [FEST, SECOND] = [11, 45];

test('whoever rings the bell at a festival gets its gifts, the claimable ones first', (game) => {
  const { festActManager: window } = SysRef;
  game.player.did('summonTimes', 30);
  window.jumpToBottomView(FEST, FestType.SUMMON_ACT);
  const bell = window.id2Open[FEST][FestType.SUMMON_ACT] as FestSummonAct;
  const panel = game.shown(bell);
  expect([panel.labPro.text, panel.imgTip.visible]).toEqual(['30/10', true]);
  game.tap(panel.imgItem);
  const goals = game.shown(FestSmRwdPanel.getMe());
  const order = () => goals.lisgRwd.array.map(({ tpl }) => tpl.subID);
  expect(order()).toEqual([1, 2, 3, 4, 5, 6]);
  game.tap(goals.lisgRwd.getCell(0)!, 'btnGet');
  expect(game.sent('28.12')).toMatchObject([{ subid: 1 }]);
  game.wait(200);
  expect([order(), panel.labPro.text]).toEqual([[2, 3, 4, 5, 6, 1], '30/30']);
});

test('each festival has tabs of its own, the second one only in the frame of its icon', (game) => {
  const { adventureAct, adventureBAct, festActManager, festBAct } = SysRef;
  expect(Object.keys(festBAct.id2Open[SECOND])).toEqual(expect.arrayContaining(['2', '6', '65']));
  festBAct.jumpToBottomView(SECOND, FestType.ADVENTURE);
  game.shown(adventureBAct);
  expect([adventureAct.isOpen, festActManager.isOpen]).toEqual([false, false]);
});
