/*
 * Checks two pure helpers on plain rows: which tabs tabsOf makes and in what order, and which icon
 * getBtnNameByStartTime picks.
 */
import { expect, test } from '#test';
import type { BtnPosZiTpl } from '../funEntrance/BtnPosZiTpl';
import { getBtnNameByStartTime } from './getBtnNameByStartTime';
import { tabsOf } from './makeFrames';

test('a frame has a tab for each parameter of its rows', (_game) => {
  const row = (id: string, funId: string, subParm: string, icon = '') =>
    ({ id, funId, subParm, icon }) as unknown as BtnPosZiTpl;
  const rows = [row('6', '6', '0', 'btnFund'), row('5', '5', '4'), row(' 3 ', '3', '1|2'), row('7', 'none', '1')];
  // Row ' 3 ' matches because ids are trimmed, id 9 has no row and adds nothing, row 7 drops out
  // since its funId is no number, and row 6 comes last because it joins through its icon.
  const tabs = tabsOf({ includeFun: '3|5|7|9', name: 'btnFund' }, rows);
  expect(tabs.map(({ subKey }) => subKey)).toEqual(['3_1', '3_2', '5_4', '6_0']);
});

test('the main icon of an activity follows from its times, unless its row names one', () => {
  const cases: [startTime: string, openDay: number, belongBtnName: string, icon: string][] = [
    ['', 0, '', 'btnNewRank'],
    ['', 3, '', 'btnLimit'],
    ['', -1, '', ''],
    ['', 999, '', ''],
    ['h0', 3, '', 'btnHefu'],
    ['2025-1-1', 0, '', 'btnLimit'],
    ['h0', 999, 'btnFestAct', 'btnFestAct'],
  ];
  const icons = cases.map(([startTime, openDay, belongBtnName]) =>
    getBtnNameByStartTime({ startTime, openDay, belongBtnName }),
  );
  expect(icons).toEqual(cases.map(([, , , icon]) => icon));
});
