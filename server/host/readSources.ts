import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { allFiles, sources } from '#tools/build/sources';
import { Book } from '../game/Book';
import { Rules } from '../game/Rules';

/** The rules that the sources of messages, tables and banned words give. */
export function readRules(): Rules {
  const files = allFiles();
  const schemas = sources('.proto', undefined, files).map((file) => readFileSync(file, 'utf8'));
  const banned = readFileSync('resources/words/banned.txt', 'utf8').trim().toUpperCase().split(/\r?\n/);
  return new Rules(schemas, readBook(sources('.tsv', 'tables', files)), banned);
}

/** A page that the game shows; empty when there is none. */
export function readPage(name: string): string {
  const file = join('public', name);
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}

function readBook(files: readonly string[]): Book {
  const byTable = new Map<string, string[]>();
  for (const file of files) {
    const [table] = basename(file).split('.');
    byTable.set(table, [...(byTable.get(table) ?? []), file]);
  }
  return new Book((table) => (byTable.get(table) ?? []).map(readCells));
}

const readCells = (file: string): string[][] =>
  readFileSync(file, 'utf8')
    .replace(/\r?\n$/, '')
    .split(/\r?\n/)
    .map((line) => line.split('\t'));
