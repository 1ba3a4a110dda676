/*
 * Checks that each material a recipe asks for is sold in the mall table or named in some table
 * outside OTHERS.
 */
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { readRules } from '#server/host/readSources';
import { sources } from '#tools/build/sources';

const RECIPES = 'mydb_hecheng_tbl';
/** They name things without giving any. */
const OTHERS = ['mydb_item_base_tbl_utf8', RECIPES];

test('whatever a recipe asks for comes from somewhere', () => {
  const { book } = readRules();
  const recipes = book.table(RECIPES);
  const sold = book.table('mydb_ShopMall_tbl').map((row) => row['物品|d']);
  const tables = sources('.tsv', 'tables').filter((file) => !OTHERS.includes(basename(file).split('.')[0]));
  // Digits count only right before an underscore and another digit, so 110060_2 names 110060 but
  // not 2.
  const named = new Set(tables.flatMap((file) => readFileSync(file, 'utf8').match(/\b\d+(?=_\d)/g) ?? []).map(Number));
  // Entries are split at the bar; parseInt keeps just their leading number.
  const asked = recipes.flatMap((row) => row['消耗材料|s'].split('|').map((entry) => Number.parseInt(entry, 10)));
  expect([...new Set(asked)].filter((id) => !named.has(id) && !sold.includes(id))).toEqual([]);
});
