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

test('lists of older browsers get what newer ones have', () => {
  const numbers = [3, 1, 2];
  const added = ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'] as const;
  const ask = () => [
    [numbers.at(-1), numbers.at(5), 'abc'.at(-2), new Uint8Array([4, 5]).at(-1)],
    [numbers.findLast((each) => each < 3), numbers.findLastIndex((each) => each > 5)],
    [numbers.toReversed(), numbers.toSorted(), numbers.toSorted((a, b) => b - a), numbers.toSpliced(1, 1, 7, 8)],
    [numbers.with(-1, 9), numbers, Object.hasOwn({ a: 1 }, 'a'), Object.hasOwn({}, 'toString')],
  ];
  const native = ask();
  const owners = [Array.prototype, Object.getPrototypeOf(Uint8Array.prototype), String.prototype];
  const kept = owners.map((owner) => Object.getOwnPropertyDescriptors(owner));
  const { hasOwn } = Object;
  for (const owner of owners) for (const name of added) delete owner[name];
  delete (Object as Partial<ObjectConstructor>).hasOwn;
  try {
    expect(() => numbers.at(0)).toThrow();
    completeLanguage({});
    expect(ask()).toEqual(native);
    for (const name in numbers) expect(Number(name)).toBeLessThan(3);
  } finally {
    owners.forEach((owner, i) => {
      for (const name of added) if (kept[i][name]) Object.defineProperty(owner, name, kept[i][name]);
    });
    Object.hasOwn = hasOwn;
  }
});
