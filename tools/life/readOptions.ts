import { parseArgs } from 'node:util';
import { Notice } from '../Notice';
import { kinds } from './kinds';

const tasks = ['live', 'measure', 'bosses'] as const;
export type Task = (typeof tasks)[number];

export interface Options {
  readonly kind: keyof typeof kinds;
  readonly days: number;
  /** One for each life. */
  readonly seeds: readonly number[];
}

const USAGE = `npm run life -- [measure | bosses] [--days 60] [--seeds 1,2,3] [--kind ${Object.keys(kinds).join('|')}]`;

/** Of the command line, with the word that comes first. */
export function readOptions(args: string[]): Options & { readonly task: Task } {
  const text = { type: 'string' } as const;
  try {
    const {
      positionals: [word = tasks[0]],
      values,
    } = parseArgs({
      args,
      allowPositionals: true,
      options: { days: text, kind: text, seeds: text },
    });
    const { days = '60', kind = 'free', seeds = '1,2,3' } = values;
    const numbers = [days, ...seeds.split(',')].map(Number);
    const task = tasks.find((each) => each === word);
    const isKnown = !!task && kind in kinds;
    if (!isKnown || !numbers.every((number) => Number.isInteger(number) && number > 0)) throw new Error(USAGE);
    return { task, kind: kind as Options['kind'], days: numbers[0], seeds: numbers.slice(1) };
  } catch {
    throw new Notice(USAGE);
  }
}
