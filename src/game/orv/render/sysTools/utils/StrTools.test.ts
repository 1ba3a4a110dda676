import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { groupDigits } from './numberWords';
import { StrTools } from './StrTools';
import { loadTexts } from './tables.fixture';

const texts = {
  5: 'plain {c:ff0000 braces}',
  6: '{c:ff0000 &0&}&nbsp;&1&',
  418: '&0&万',
  422: '&0&亿',
  427: '&0&千',
  441: '&0&百',
  442: '十',
  447: '|十|百|千',
  457: '|万|亿|兆',
  768: 'K|M|B',
};

beforeEach(() => {
  GameArgs.Lang = 'zh_cn';
  StrTools.localTextCache.clear();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  loadTexts({ mydb_localization_tbl: texts, mydb_String_tbl: { 7: 'from [0] to [1], [1]' } });
});

it('finds texts by number and fills them', () => {
  expect(StrTools.getLocalText(5)).toBe('plain {c:ff0000 braces}');
  expect(StrTools.getLocalText(6, ['12'])).toBe(
    "<span style='color:#ff0000;font-size:24px'>12</span><span style='color:#242424;font-size:24px'>&nbsp;</span>",
  );
  expect(StrTools.getLocalText(9)).toBe('');
  expect([StrTools.toStr(7), StrTools.toStr(7, ['x', 'y']), StrTools.toStr(7, { p1: 'a' }), StrTools.toStr(0)]).toEqual(
    ['from [0] to [1], [1]', 'from x to y, y', 'from  to a, a', ''],
  );
});

describe('numbers in words', () => {
  it.each([
    [10, '十'],
    [15, '十五'],
    [25, '二十五'],
    [110, '一百一十'],
    [1005, '一千五'],
    [12345, '一万二千三百四十五'],
  ])('chapter %d is %s', (num, text) => expect(StrTools.num2Char(num)).toBe(text));

  it.each([
    [0, ''],
    [10, '十'],
    [12, '十二'],
    [20, '二十'],
    [105, '一百零五'],
    [1010, '一千零一十'],
    [2000, '两千'],
    [10005, '一万零五'],
    [100000, '十万'],
    [22000, '二万两千'],
    [100000005, '一亿零五'],
  ])('season %d is %s', (num, text) => expect(StrTools.toChineseNumber(num)).toBe(text));

  const both = { wan: true, yi: true };
  it.each([
    [9999, both, '9999'],
    [12345, both, '1万'],
    [123456789, both, '1亿'],
    [12345, { ...both, fixed: 1 }, '1.2万'],
    [10000, { ...both, fixed: 1 }, '1.0万'],
    [15500, { ...both, fixed: 1 }, '1.6万'],
    [10050, { ...both, fixed: 2 }, '1.01万'],
    [12345, { wan: true, wan_doorsill: 100000 }, '12345'],
    [123456, { wan: true, wan_doorsill: 100000 }, '12万'],
    [5000, { wan: true, wan_doorsill: 5000, fixed: 1 }, '0.5万'],
    [123456789, {}, '123456789'],
    [undefined, both, ''],
  ])('%d with %j is %s', (num, units, text) => expect(StrTools.numToLocalChar(num, units)).toBe(text));

  it.each([
    [99999, '99999'],
    [199999, '19.9万'],
    [200000, '20万'],
    [-123456, '-12.3万'],
    [199999999, '1.9亿'],
    ['5000000000000', '5兆'],
  ])('the amount %s is %s', (num, text) => expect(StrTools.getCurrencyStr(num)).toBe(text));

  it.each([
    [999.6, '1,000'],
    [-123, '-123'],
    [-1234567, '-1,234,567'],
  ])('all digits of %d are %s', (num, text) => expect(groupDigits(num)).toBe(text));

  it('uses the units of the language', () => {
    GameArgs.Lang = 'en';
    expect([StrTools.num2Char(1234), StrTools.toChineseNumber(2_345_678)]).toEqual(['1.2K', '2M']);
  });
});

it('marks a name with its server once', () => {
  const names = [StrTools.nameWithZone('雨', 3_000_012), StrTools.nameWithZone('雨', 0, 4_000_001)];
  expect([...names, StrTools.nameWithZone(names[0], 3), StrTools.nameWithZone('雨', 0)]).toEqual([
    's3.雨',
    's4.雨',
    's3.雨',
    '雨',
  ]);
});
