/*
 * Checks the game's tables against each other, so that an item naming a way to get it can really
 * be found there. Rows are read once when the module loads, ids are picked out of their cells, and
 * boxes are opened to count what lies in them. The second test goes the other way, from what the
 * general store sells to the ways its items name.
 */
import { expect, test } from 'vitest';
import { readRules } from '#server/host/readSources';

type Row = Readonly<Record<string, string | number>>;

const { book } = readRules();
/** Columns of what something costs. */
const COST = /消耗|所需|价格|花费|材料/;
/** The peddler's kind of goods. */
const STAND = 2;
/** Counted with each turn of the wheel. */
const COUNTED = '转轮分';

const rowsOf = (...tables: readonly string[]): readonly Row[] =>
  tables.flatMap((table) => book.table(table as Parameters<typeof book.table>[0]) as readonly Row[]);
/**
 * Takes runs of six or more digits that follow neither a digit nor an underscore, so
 * '101234_200000' yields 101234 alone and the amount after the underscore is left out.
 */
const idsIn = (cell: string | number): string[] => `${cell}`.match(/(?<![\d_])\d{6,}/g) ?? [];
/**
 * The first column is the row's own id and cost columns name what is paid, so neither counts as
 * goods.
 */
const idsOf = (row: Row): string[] =>
  Object.entries(row).flatMap(([label, cell], i) => (i && !COST.test(label) ? idsIn(cell) : []));
/** What lies in a box, by its id. */
const inside = new Map(
  rowsOf('mydb_daojuneirong_tbl', 'mydb_OptionsBox_tbl').map((row) => [`${Object.values(row)[0]}`, idsOf(row)]),
);

/** The rows behind some of the ways that items name. */
const ways: Readonly<Record<number, readonly Row[]>> = {
  909: rowsOf('mydb_shangdianpack_tbl'),
  1006: rowsOf('mydb_shenmishangdian_tbl').filter((row) => row['类型|d'] === STAND),
  1012: rowsOf('mydb_richangfuben_tbl_utf8'),
  1014: rowsOf('mydb_shilianzhitajiangli_tbl', 'mydb_shilianzhitamubiao_tbl'),
  1015: rowsOf('mydb_jingjichangjiangli_tbl', 'mydb_jingjichangzhoujiangli_tbl'),
  1045: rowsOf('mydb_zhuanpanwupin_tbl', 'mydb_zhuanpanjifen_tbl'),
  1051: rowsOf('mydb_waimaidingdan_tbl'),
  1056: rowsOf('mydb_xiangoushop_tbl', 'mydb_meirijingxuan_tbl'),
  1073: rowsOf('mydb_zhongzuta_tbl'),
  1074: rowsOf('mydb_pantaoyuan_tbl'),
  1125: rowsOf('mydb_lianyuzhitajiangli_tbl'),
  1206: rowsOf('mydb_paimaihangitem_tbl'),
  69104000: rowsOf('mydb_tiantijiangli_tbl'),
};

test.each(Object.entries(ways))('whatever names way %s is to be had there', (way, rows) => {
  // Boxes are opened one level deep; a box within a box adds only its own id.
  const goods = new Set(rows.flatMap(idsOf).flatMap((id) => [id, ...(inside.get(id) ?? [])]));
  const sent = rowsOf('mydb_item_base_tbl_utf8').filter((row) => `${row['getWay|s']}`.split('_').includes(way));
  // Without this a way that no item names would pass with nothing checked.
  expect(sent.length).toBeGreaterThan(0);
  const missing = sent.filter((row) => !goods.has(`${row['id|d']}`));
  expect(missing.map((row) => row['nameRaw|s']).filter((name) => name !== COUNTED)).toEqual([]);
});

test('whatever the general store sells leads there, as long as its ways show at once', () => {
  const GENERAL_STORE = '4';
  const FIT = 5;
  const sold = new Set(rowsOf('mydb_ShopMall_tbl').flatMap((row) => (row['商店类型|d'] === 0 ? row['物品|d'] : [])));
  const goods = rowsOf('mydb_item_base_tbl_utf8').filter((row) => sold.has(row['id|d']));
  // An item naming five or more ways is excused; one with '909_1006' is reported, as it names two
  // and neither is the store.
  const silent = goods.filter((row) => {
    const named = `${row['getWay|s']}`.split('_');
    return named.length < FIT && !named.includes(GENERAL_STORE);
  });
  expect(silent.map((row) => row['nameRaw|s'])).toEqual([]);
});
