import { expect, test } from 'vitest';
import { completeLanguage } from './completeLanguage';

const made = {} as unknown as typeof globalThis;
completeLanguage(made as unknown as Record<string, unknown>);

test('texts become the bytes that others read, and back', () => {
  const text = `${'雾'.repeat(9000)}é a𝄞z`;
  expect(new made.TextEncoder().encode(text)).toEqual(new TextEncoder().encode(text));
  expect(new made.TextDecoder().decode(new TextEncoder().encode(text))).toBe(text);
});

test.each([
  [0xef, 0xbb, 0xbf, 0x61],
  [0x61, 0xe9, 0x9b, 0x62],
  [0xc0, 0x80, 0xf8, 0x61],
  [0xed, 0xa0, 0x80],
  [0xf0, 0x9d, 0x84],
])('damaged bytes read like everywhere: %i %i %i', (...bytes) => {
  const damaged = new Uint8Array(bytes);
  // Who counts the broken letters differs.
  const read = (decoder: TextDecoder): string => decoder.decode(damaged).replace(/\ufffd+/g, '?');
  expect(read(new made.TextDecoder())).toBe(read(new TextDecoder()));
});

test('copies share nothing, and keep what refers to itself', () => {
  const original = { list: [new Uint8Array([1, 2, 3]).subarray(1)], map: new Map([[1, { a: 1 }]]), self: {} };
  original.self = original;
  const copy = made.structuredClone(original);
  expect(copy).toEqual(original);
  expect([copy.self === copy, copy.list[0].buffer === original.list[0].buffer]).toEqual([true, false]);
});
