import { expect, test } from 'vitest';
import { readRules } from '#server/host/readSources';

const { book } = readRules();
const itemOf = (goods: string): number => Number(goods.split('_')[0]);
/** The peddler's kind of goods. */
const STAND = 2;

/** Shops whose goods change by chance. */
test.each([
  ['雾市', 909, book.table('mydb_shangdianpack_tbl').flatMap((row) => row['物品|s'].split('|').map(itemOf))],
  [
    '奇货摊',
    1006,
    book
      .table('mydb_shenmishangdian_tbl')
      .flatMap((row) => (row['类型|d'] === STAND ? itemOf(row['物品和数量|s']) : [])),
  ],
])('whatever says that %s has it may lie there', (_, way, goods) => {
  const sent = book.table('mydb_item_base_tbl_utf8').filter((row) => row['getWay|s'].split('_').includes(`${way}`));
  expect(sent.length).toBeGreaterThan(0);
  expect(sent.filter((row) => !goods.includes(row['id|d'])).map((row) => row['nameRaw|s'])).toEqual([]);
});
