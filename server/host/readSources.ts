import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { sources } from '../../tools/build/sources';
import type { ReadTable } from '../game/Goods';
import { Rules } from '../game/Rules';

/** The rules that the sources of messages and tables give. */
export const readRules = (): Rules =>
  new Rules(
    sources('.proto').map((file) => readFileSync(file, 'utf8')),
    tableReader(),
  );

/** A page that the game shows; empty when there is none. */
export function readPage(name: string): string {
  const file = join('public', name);
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}

/** Reads tables from their sources, with the rows that features add. */
function tableReader(): ReadTable {
  const files = sources('.tsv', 'tables');
  return (name) => files.filter((file) => basename(file).startsWith(`${name}.`)).flatMap(readRows);
}

function readRows(file: string): Record<string, string>[] {
  const [labels, ...rows] = readFileSync(file, 'utf8')
    .trimEnd()
    .split(/\r?\n/)
    .map((line) => line.split('\t'));
  return rows.map((cells) => Object.fromEntries(labels.map((label, i) => [label, cells[i] ?? ''])));
}
