import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { sources } from '../../tools/build/sources';
import type { ReadTable } from '../game/Goods';

/** The texts of all schemas. */
export const readSchemas = (): string[] => sources('.proto').map((file) => readFileSync(file, 'utf8'));

/** Reads tables from their sources, with the rows that features add. */
export function tableReader(): ReadTable {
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
