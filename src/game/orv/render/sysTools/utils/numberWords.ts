import { GameArgs } from '#src/kelto/tools/GameArgs';
import { getLocalText } from './localText';

/** Which units may be used, from which amount on, and how many decimals they get. */
interface NumberUnits {
  readonly wan?: boolean;
  readonly yi?: boolean;
  readonly zhao?: boolean;
  readonly wan_doorsill?: number;
  readonly yi_doorsill?: number;
  readonly zhao_doorsill?: number;
  readonly fixed?: number;
}

const DIGITS = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
/** In words that are read out, a zero at the end is not. */
const _numChars = ['', ...DIGITS.slice(1)];
const KEYS = ['wan', 'yi', 'zhao'] as const;
const ALL = { wan: true, yi: true, zhao: true } as const;
/** The text that counts each size of unit. */
const COUNTS = [
  [1e8, 422],
  [1e4, 418],
  [1000, 427],
  [100, 441],
] as const;
const TEN = 442; // 十

const isChinese = (): boolean => GameArgs.Lang === 'zh_cn';

/** All digits of the rounded amount: 1,234,567. Written by hand, as some hosts know no locales. */
export const groupDigits = (amount: number): string => `${Math.round(amount)}`.replace(/\B(?=(\d{3})+$)/g, ',');

/** A chapter's number in words. */
export function num2Char(num: number): string {
  if (!isChinese()) return numToLocalChar(num, { ...ALL, fixed: 1 });
  let words = '';
  let rest = num;
  for (const [size, text] of COUNTS) {
    if (rest < size) continue;
    words += getLocalText(text, [num2Char(Math.floor(rest / size))]);
    rest %= size;
  }
  if (rest >= 10) {
    const tens = Math.floor(rest / 10);
    words += (tens === 1 && !words ? '' : num2Char(tens)) + getLocalText(TEN);
    rest %= 10;
  }
  return words + _numChars[rest];
}

/** A season's or round's number in Chinese numerals. */
export function toChineseNumber(num: number): string {
  if (!isChinese()) return numToLocalChar(num, ALL);
  const groups = `${num}`.match(/\d{1,4}(?=(?:\d{4})*$)/g) ?? [];
  const units = getLocalText(457 /* |万|亿|兆 */).split('|');
  const words = groups.map((group, i) => {
    const text = fourDigits(group);
    return text && text + (units[groups.length - 1 - i] ?? '');
  });
  return words.join('').replace(/^一十/, '十');
}

function fourDigits(group: string): string {
  const units = getLocalText(447 /* |十|百|千 */).split('|');
  let words = '';
  [...group].forEach((digit, i) => {
    const unit = units[group.length - 1 - i];
    if (digit !== '0') words += (digit === '2' && unit === '千' ? '两' : DIGITS[Number(digit)]) + unit;
    else if (!words.endsWith('零')) words += '零';
  });
  return words.replace(/零$/, '');
}

/** The amount in the largest unit that applies. */
export function numToLocalChar(num: number | null | undefined, param: NumberUnits = {}): string {
  if (num === null || num === undefined) return '';
  const names = unitNames();
  for (let i = KEYS.length - 1; i >= 0; i--) {
    const size = getDoorsill(i + 1);
    if (!names[i] || !param[KEYS[i]] || num < (param[`${KEYS[i]}_doorsill`] ?? size)) continue;
    const value = num / size;
    return (param.fixed ? roundUp(value, param.fixed) : `${Math.floor(value)}`) + names[i];
  }
  return `${num}`;
}

/** What the unit of that place counts: 1 is the smallest. */
export const getDoorsill = (unit: number): number => 10 ** (unit * (isChinese() ? 4 : 3));

/** A short text of an amount, with up to five digits. Never more than there is: 199,999 is no 20万. */
export function getCurrencyStr(amount: number | string): string {
  const num = Number(amount);
  for (const unit of [3, 2, 1]) {
    const size = getDoorsill(unit);
    if (Math.abs(num) < (unit === 1 ? 10 * size : size)) continue;
    return `${Math.trunc(num / (size / 10)) / 10}${unitNames()[unit - 1] ?? ''}`;
  }
  return `${num}`;
}

const unitNames = (): string[] => (isChinese() ? ['万', '亿', '兆'] : getLocalText(768 /* 千|百万|十亿 */).split('|'));

/** Halves go up, also where the nearest binary fraction lies below. */
function roundUp(value: number, decimals: number): string {
  const scale = 10 ** decimals;
  return (Math.round(Number((value * scale).toPrecision(15))) / scale).toFixed(decimals);
}
