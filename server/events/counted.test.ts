/*
 * Compares two readings of the game's deeds: names passed to did( in the source text of the server
 * and one client folder, and names that the tables ask for. A deed that a table wants and no
 * source tells is listed with its table, and fails the test.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { filesBelow } from '#tools/filesBelow';
import { readRules } from '../host/readSources';

const root = join(import.meta.dirname, '../..');
/** How far a player has come: some tables ask for that, others for what is done from now on. */
const heights = ['heroCount', 'power', 'battleArray', 'vipLevel', 'guildLevel', 'guildMaster'];
/** Told under a name that the code makes up. */
const made = ['heroKind2', 'heroKind4', 'festRequest', 'festHunt', 'goodsBought'];
/**
 * True marks tables that may also ask for one of the heights, which then need no did( call.
 */
const tables = [
  ['mydb_huodongzi_tbl', '关键字4描述|s', false],
  ['mydb_meirimubiao_tbl', '目标类型|s', false],
  ['mydb_xianshizhanlingrenwu_tbl', '枚举值|s', false],
  ['mydb_yxzl_tbl', '枚举值|s', false],
  ['mydb_chengjiu_tbl', '目标类型|s', true],
  ['mydb_shouqhongbao_tbl', '计数|s', false],
  ['mydb_title_tbl', '目标类型|s', true],
  ['mydb_touxiangkuang_tbl', '目标类型|s', true],
  ['mydb_qipaokuang_tbl', '目标类型|s', true],
] as const;

test('somebody counts whatever players are asked to do', () => {
  const sources = [join(root, 'server'), join(root, 'src/gamePlay/proxys/renderImpl/sysImple/Managers')]
    .flatMap(filesBelow)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => readFileSync(file, 'utf8'));
  // Only a literal right after the bracket is found, up to its first digits: a template that
  // appends a number yields the bare word.
  const told = new Set(
    sources.flatMap((text) => Array.from(text.matchAll(/\bdid\(\s*['`]([a-z]+\d*)/gi), ([, deed]) => deed)),
  );
  const { book } = readRules();
  // Hence the second lookup without digits: star5 passes if either star5 or star is told.
  const missing = tables.flatMap(([table, column, asksHowFar]) =>
    (book.table(table) as readonly Readonly<Record<string, string | number>>[])
      .map((row) => `${row[column]}`)
      .filter((deed) => /^[a-z]+\d*$/i.test(deed) && !made.includes(deed))
      .filter((deed) => !told.has(deed) && !told.has(deed.replace(/\d+$/, '')))
      .filter((deed) => !asksHowFar || !heights.includes(deed))
      .map((deed) => `${table}: ${deed}`),
  );
  expect([...new Set(missing)]).toEqual([]);
});
