import { parseArgs } from 'node:util';
import { Notice } from '../Notice';
import { kinds } from './kinds';

export interface Options {
  readonly kind: keyof typeof kinds;
  readonly days: number;
  /** One for each life. */
  readonly seeds: readonly number[];
}

const USAGE = `npm run life -- [measure | bosses] [--days 60] [--seeds 1,2,3] [--kind ${Object.keys(kinds).join('|')}]`;

/** Of the command line, with the word that comes first. */
export function readOptions(args: string[]): Options & { readonly task: string } {
  const text = { type: 'string' } as const;
  try {
    const { positionals, values } = parseArgs({
      args,
      allowPositionals: true,
      options: { days: text, kind: text, seeds: text },
    });
    const { days = '60', kind = 'free', seeds = '1,2,3' } = values;
    const numbers = [days, ...seeds.split(',')].map(Number);
    if (!(kind in kinds) || !numbers.every((number) => Number.isInteger(number) && number > 0)) throw new Error(USAGE);
    const [task = 'live'] = positionals;
    return { task, kind: kind as Options['kind'], days: numbers[0], seeds: numbers.slice(1) };
  } catch {
    throw new Notice(USAGE);
  }
}
