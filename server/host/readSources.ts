import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { sources } from '../../tools/build/sources';
import { Book } from '../game/Book';
import { Rules } from '../game/Rules';

/** The rules that the sources of messages and tables give. */
export const readRules = (): Rules =>
  new Rules(
    sources('.proto').map((file) => readFileSync(file, 'utf8')),
    readBook(),
  );

/** A page that the game shows; empty when there is none. */
export function readPage(name: string): string {
  const file = join('public', name);
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}

function readBook(): Book {
  const files = sources('.tsv', 'tables');
  return new Book((table) => files.filter((file) => basename(file).startsWith(`${table}.`)).map(readCells));
}

const readCells = (file: string): string[][] =>
  readFileSync(file, 'utf8')
    .replace(/\r?\n$/, '')
    .split(/\r?\n/)
    .map((line) => line.split('\t'));
