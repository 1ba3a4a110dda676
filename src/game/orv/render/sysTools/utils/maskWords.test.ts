import { expect, it } from 'vitest';
import { hasWord, maskWords } from './maskWords';

it.each([
  ['xAbab', ['AB'], 'x**'],
  ['cab', ['', '*', 'AB'], 'c*'],
  ['ßabc', ['AB'], 'ß*c'],
  ['straße', ['SS'], 'stra*e'],
  ['一二三一二', ['一二'], '*三*'],
  ['clean', ['AB'], 'clean'],
])('masks %s', (text, words, masked) => {
  expect(maskWords(text, words)).toBe(masked);
  expect(hasWord(text, words)).toBe(masked !== text);
});
