import { expect, test } from 'vitest';
import { readRules } from '../host/readSources';
import { Calendar } from './Calendar';

/** Ways above this lead to the function of the number left. */
const FUNCTIONS = 1000;
const { book } = readRules();

test('no event of a new server asks for what is still closed there', () => {
  const rows = book.table('mydb_huodongzhu_tbl_utf8');
  const openedOn = new Map(book.table('mydb_FunctionOpen_tbl').map((row) => [row['功能ID|d'], row['开服天数|d']]));
  const needs = new Map<number, number>();
  for (const { '主条目|d': event, '关键字3|d': way } of book.table('mydb_huodongzi_tbl'))
    needs.set(event, Math.max(needs.get(event) ?? 0, openedOn.get(way - FUNCTIONS) ?? 0));
  const early = new Set<string>();
  // Events come by the date: each day is another beginning.
  for (let opened = 20_000; opened < 20_112; opened++) {
    const calendar = new Calendar(rows, false, opened);
    for (const row of rows)
      for (let day = 0; day < (needs.get(row['主条目|d']) ?? 0); day++)
        if (calendar.runOf(row, opened + day)) early.add(row['活动名称|s']);
  }
  expect([...early]).toEqual([]);
});
