import { basename } from 'node:path';
import { records } from './records';

/** Who fights in stories has a name there, before the whole faces have come. */
export function fighterNames(tables: readonly string[]): string {
  const rowsOf = (name: string): Record<string, string>[] =>
    tables.filter((file) => basename(file).startsWith(`${name}.`)).flatMap(records);
  const ids = new Set(rowsOf('mydb_juqing_tbl').map((step) => step['角色卡牌id|s'].split('_')[0]));
  const heroes = rowsOf('mydb_cardobj_tbl').filter((row) => ids.has(row['英雄ID|d']));
  const monsters = rowsOf('mydb_monster_tbl').filter((row) => ids.has(row['怪物ID|d']));
  return [...heroes.map((row) => row['英雄名称|s']), ...monsters.map((row) => row['怪物名称|s'])].join('');
}
