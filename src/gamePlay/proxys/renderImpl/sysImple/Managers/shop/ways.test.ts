import { expect, test } from 'vitest';
import { readRules } from '#server/host/readSources';
import { ShopType } from './ShopType';

const { book } = readRules();
const itemOf = (goods: string): number => Number(goods.split('_')[0]);
const soldIn = (shop: number): number[] =>
  book.table('mydb_ShopMall_tbl').flatMap((row) => (row['商店类型|d'] === shop ? row['物品|d'] : []));
/** The peddler's kind of goods. */
const STAND = 2;

/** Points shops aren't among them: they also sell boxes. */
test.each([
  ['杂货铺', 4, soldIn(ShopType.ITEM)],
  ['宝石铺', 906, soldIn(ShopType.GEM)],
  ['绝学铺', 907, soldIn(ShopType.SKILL)],
  ['雾市', 909, book.table('mydb_shangdianpack_tbl').flatMap((row) => row['物品|s'].split('|').map(itemOf))],
  ['功勋铺', 910, soldIn(ShopType.MAX)],
  ['霓裳铺', 911, soldIn(ShopType.SKIN)],
  [
    '奇货摊',
    1006,
    book
      .table('mydb_shenmishangdian_tbl')
      .flatMap((row) => (row['类型|d'] === STAND ? itemOf(row['物品和数量|s']) : [])),
  ],
])('whatever says that %s has it is sold there', (_, way, goods) => {
  const sent = book.table('mydb_item_base_tbl_utf8').filter((row) => row['getWay|s'].split('_').includes(`${way}`));
  expect(sent.length).toBeGreaterThan(0);
  expect(sent.filter((row) => !goods.includes(row['id|d'])).map((row) => row['nameRaw|s'])).toEqual([]);
});
