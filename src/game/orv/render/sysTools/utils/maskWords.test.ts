import { expect, it } from 'vitest';
import { hasWord, maskWords } from './maskWords';

it.each([
  ['xAbab', ['AB'], 'x**'],
  ['cab', ['', '*', 'AB'], 'c*'],
  ['ßabc', ['AB'], 'ß*c'],
  ['straße', ['SS'], 'stra*e'],
  ['一二三一二', ['一二'], '*三*'],
  ['clean', ['AB'], 'clean'],
  ['Sigma，GMT，gm号，我是ＧＭ，GM7', ['|GM|'], 'Sigma，GMT，*号，我是*，*7'],
  ['加群:1，加 群：1', ['加 群：'], '*1，*1'],
  ['客\u200b服，客 服，客\u0308服，请客，服务', ['客服'], '*，*，*，请客，服务'],
])('masks %s', (text, words, masked) => {
  expect(maskWords(text, words)).toBe(masked);
  expect(hasWord(text, words)).toBe(masked !== text);
});
