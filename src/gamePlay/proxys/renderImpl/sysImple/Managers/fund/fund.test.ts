/*
 * Takes a fund through purchase, claims and the next day by way of its panel, then checks the
 * tabs, and last calls `phaseOf` directly. Rewards, goals and names are compared with exact
 * values, so a change of the fund table shows up here.
 */
import { JADE, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { FundRwdBox } from './FundRwdBox';
import { phaseOf } from './fundRules';

const DAY = 86_400_000;

const claim = (game: Game) => {
  const { listItem } = game.shown(SysRef.fundManager);
  // The first cell is enough each time, because the list puts what can be claimed first and sinks
  // what is claimed to the end.
  game.tap((listItem.cells as FundRwdBox[])[0], 'get');
  game.wait(600);
  game.closeRewards();
  game.wait(600);
};

test('a fund is bought once, pays for each level reached, and goes on the next day', (game) => {
  const { fundManager, jijinzhuManager, testRecharge } = SysRef;
  game.open(jijinzhuManager);
  const panel = game.shown(fundManager);
  expect([panel.labGrade.text, panel.listItem.cells[0].nodes.get.visible]).toEqual(['第1期', false]);
  game.tap(panel.btnBuy);
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(2000);
  expect(game.messages()).toContain('基金已生效，达成条件就能领取');
  const before = game.player.count(JADE);
  for (let i = 0; i < 8; i++) claim(game);
  // Eight claims complete the phase, yet it stays on show since the last claim was made today.
  expect([game.player.count(JADE) - before, panel.labGrade.text]).toEqual([6800, '第1期']);
  game.wait(DAY);
  game.open(jijinzhuManager);
  // The new phase isn't bought yet, so the button works again.
  expect([game.shown(fundManager).labGrade.text, panel.btnBuy.disabled]).toEqual(['第2期', false]);
});

test('the tab shows the fund that it names', (game) => {
  const { tabWelfareJiJin } = game.open(SysRef.jijinzhuManager);
  game.tap(tabWelfareJiJin.items[1]);
  const { labName, listItem } = game.shown(SysRef.fundManager);
  const goals = listItem.array.map(({ config }) => config.req);
  expect([labName.text, goals]).toEqual(['巡泽基金', [20, 50, 80, 100, 120, 185]]);
  expect(tabWelfareJiJin.items[2].visible).toBe(true);
});

test('a finished phase stays for the day of its last claim', (_game) => {
  // Bits 1 to 8 are set and bit 0 is not, as orders count from 1.
  const bits = 0b111111110;
  const info = { type: 1, step: 1, nawardlog: bits, todayget: true };
  expect([phaseOf([], 1), phaseOf([info], 1), phaseOf([{ ...info, todayget: false }], 1)]).toEqual([1, 1, 2]);
  // The last reward may be claimed before the others.
  expect(phaseOf([{ ...info, todayget: false, nawardlog: 0b100000000 }], 1)).toBe(1);
});
