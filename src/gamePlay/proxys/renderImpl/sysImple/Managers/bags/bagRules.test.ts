/*
 * Checks the orders, the camp filter and the padding of the bag on records made by hand. `item`
 * gives a default to each trait that a test leaves out, so a list names just what decides its
 * result, and `ids` joins the base ids into one string to compare.
 */
import type { ItemRecord } from '#game';
import { expect, test } from '#test';
import { ofCamp, sortBagEquip, sortBagItem, sortFragment, withEmptyPlaces } from './bagRules';

interface Traits {
  readonly id: number;
  readonly order?: number;
  readonly quality?: number;
  readonly type?: number;
  readonly subType?: number;
  readonly camp?: number;
  readonly mark?: number;
  readonly count?: number;
  readonly slot?: number;
}

const item = ({ id, order = 0, quality = 1, type = 2, subType = 0, camp = 0, mark, count = 1, slot = 1 }: Traits) =>
  ({
    i64Id: id,
    dwBaseId: id,
    dwCount: count,
    mark,
    baseInfo: { id, order, quality, type, subType, cardCamp: camp },
    equipInfo: { type: slot, star: 0 },
    fragTpl: { reqNum: 50 },
  }) as unknown as ItemRecord;

const ids = (items: readonly ItemRecord[]) => items.map(({ dwBaseId }) => dwBaseId).join();

test('things are in their order, better ones first, newer ones first among equals', () => {
  const things = [
    { id: 1, order: 2 },
    { id: 2, order: 1, quality: 2 },
    { id: 3, order: 1, quality: 3 },
    { id: 4, order: 2 },
  ];
  // Order 1 precedes order 2, and quality 3 beats 2 within it. 4 and 1 tie in both, so the higher
  // id leads.
  expect(ids(things.map(item).sort(sortBagItem))).toBe('3,2,4,1');
});

test('gear: jewels, then marked pieces, then the last of the order', () => {
  const gear = [
    { id: 1, order: 9 },
    { id: 2, mark: 3 },
    { id: 3, subType: 2 },
    { id: 4, order: 9, slot: 2 },
  ];
  expect(ids(gear.map(item).sort(sortBagEquip))).toBe('3,2,4,1');
});

test('pieces: those that compose a hero, then by quality, camp and number', () => {
  const pieces = [{ id: 1 }, { id: 2, quality: 4 }, { id: 3, count: 50 }, { id: 4, camp: -1 }, { id: 5, camp: 2 }];
  // 3 holds the 50 pieces that it requires, and 2 has the best quality. The rest tie there and
  // follow their camps upwards: -1, 0, 2.
  expect(ids(pieces.map(item).sort(sortFragment))).toBe('3,2,4,1,5');
  // The filter's number is one above the camp here: 3 lets camp 2 through.
  expect(ids(pieces.map(item).filter(ofCamp(3)))).toBe('5');
});

test('empty places fill the last row and the screen', () => {
  const places = (count: number) => withEmptyPlaces(Array(count).fill(item({ id: 1 })), 5, 1.5).length;
  // No items get no places. One is filled up to 10, as one and a half rows of five round up to
  // two; 11 begin a third row, which makes 15.
  expect([0, 1, 10, 11].map(places)).toEqual([0, 10, 10, 15]);
});
