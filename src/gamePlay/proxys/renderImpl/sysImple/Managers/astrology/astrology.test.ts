/*
 * Plays through the chart, tasks, week card and shop by tapping their panels against the sample
 * server. The long test builds on its own steps: one free draw and ten paid ones make the eleven
 * that the task is checked for, and the card is paid for only after no night was ready.
 */
import { vi } from 'vitest';
import { GetWayTip, ItemGetPanel, SysRef } from '#game';
import { postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';
import { AstrologyTpl } from './AstrologyTpl';

const TYPE = 46;
const DRAWS = 104;
const TASKS = 105;
const NIGHTS = 107;
const STORE = 108;
const LANTERN = 670040;
const DUST = 670041;
const CARD = 67004307;
const DAY = 24 * 3_600_000;

test('the rings hold what the first row for a level says, and nothing before there is one', (game) => {
  game.open(SysRef.astrologyPreview);
  const last = ({ showRwd }: { readonly showRwd: readonly string[] }) => showRwd.at(-1);
  expect(AstrologyTpl.ringsFor(41).map(last)).toEqual(['206071_1', '670041_45']);
  // Level 0 picks no row, so both prize lists are empty and `at(-1)` gives undefined.
  expect(AstrologyTpl.ringsFor(0).map(last)).toEqual([undefined, undefined]);
});

test('stars fall for a free look and for lanterns; tasks count it, and lamps that were lit bring a gift each night', (game) => {
  const { astrologyAct: nights } = SysRef;
  const { player } = game;
  // Takes away all lanterns the player starts with, so that only the free draw is left.
  player.pay(`${LANTERN}_${player.count(LANTERN)}`);
  nights.jumpToBottomView(TYPE, DRAWS);
  const chart = game.shown(nights._astrology);
  game.tap(chart.btn10);
  // Ten draws without lanterns are refused before anything is sent. The one request is that of the
  // opening panel, which fixes the pool.
  expect(game.sent('28.139')).toEqual([{ optype: 0 }]);
  GetWayTip.getMe().closeMe();
  game.tap(chart.btn1);
  // Leaves time for the answer and the fall, in which the prizes alone take 1700 ms.
  game.wait(3000);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
  game.closeRewards();
  expect([chart.labFree.visible, chart.boxCost1.visible]).toEqual([false, true]);

  player.gain(`${LANTERN}_10`);
  game.tap(chart.btn10);
  // A tap ends the fall.
  game.tap(chart.boxSky);
  game.wait(1000);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(10);
  game.closeRewards();

  nights.jumpToBottomView(TYPE, TASKS);
  const tasks = game.shown(nights._astrologyTask);
  const five = tasks.listTask.array.findIndex(({ tpl }) => tpl.index === 5);
  // One free draw and ten for lanterns: 1 + 10 = 11.
  expect(tasks.listTask.array[five]).toMatchObject({ taskCondition: 11, canGet: true, hasGet: false });
  game.tap(tasks.listTask.getCell(five)!, 'get');
  game.wait(500);
  // Once claimed, the task stands at the end of the list, so its old position no longer finds it.
  expect(tasks.listTask.array.at(-1)).toMatchObject({ tpl: { index: 5 }, hasGet: true });
  game.closeRewards();

  nights.jumpToBottomView(TYPE, NIGHTS);
  const lamps = game.shown(nights._astrologyWeekCard);
  const ready = () => lamps.listDay.array.filter(({ canGet, hasGet }) => canGet && !hasGet).length;
  // Without the card no night can be claimed, whatever the day.
  expect(ready()).toBe(0);
  player.paid(CARD);
  game.wait(200);
  expect(game.messages()).toContain('星灯已点亮');
  // How many nights are due at once depends on the day of the event, so the count is kept and
  // later compared with one less.
  const day = ready();
  expect([day > 0, lamps.btnBuy.visible, player.sells(CARD)]).toEqual([true, false, false]);
  game.tap(lamps.listDay.getCell(0)!, 'get');
  expect(ready()).toBe(day - 1);
  // What nobody claimed comes by mail or into the bag.
  game.wait(7 * DAY);
  const mails = postOf(player).of(player);
  expect(mails.some(({ text }) => text.includes('《观星札记》'))).toBe(true);
});

test('who has lit the lamps still comes to them where nothing can be paid', async (game) => {
  game.player.paid(CARD);
  const canPay = vi.spyOn(PfApi.prototype, 'canPay').mockReturnValue(false);
  // Payment is closed before the change of device, so that the tabs are built anew without it.
  await game.changeDevice();
  const { astrologyAct: nights } = SysRef;
  nights.jumpToBottomView(TYPE, NIGHTS);
  game.shown(nights._astrologyWeekCard);
  canPay.mockRestore();
});

test('who lacks dust in the store is led to the stars that bring it', (game) => {
  const { astrologyAct: nights, getWayTip } = SysRef;
  nights.jumpToBottomView(TYPE, STORE);
  getWayTip.openID(DUST);
  // The first way listed for dust has to be the one to the chart.
  game.tap(game.shown(getWayTip).listWay.getCell(0)!, 'btnGoto');
  game.shown(nights._astrology);
});
