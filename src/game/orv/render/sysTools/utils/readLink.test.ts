/*
 * Feeds link targets to readLink: a listed number keeps everything behind its first question mark,
 * the rest give null.
 */
import { expect, it } from 'vitest';
import { readLink } from './readLink';

it.each([
  ['100?5_6_7', { action: 100, value: '5_6_7' }],
  ['148', { action: 148, value: '' }],
  ['1?{"a":"b?c"}', { action: 1, value: '{"a":"b?c"}' }],
  ['66?1', null],
  [' ', null],
  ['javascript:100', null],
])('reads the link "%s"', (target, link) => {
  expect(readLink(target)).toEqual(link);
});
