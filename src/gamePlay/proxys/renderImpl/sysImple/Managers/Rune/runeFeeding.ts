import { justEnough } from '#game';
import type { Rune } from './Rune';
import { powerOf } from './Rune';
import { RuneIntenTpl } from './RuneIntenTpl';

/** From this quality on runes are only fed by hand. */
const KEPT = 3;

/** What another rune gains by it: all that it was fed goes along. */
export const expOf = ({ exp, tpl }: Pick<Rune, 'exp' | 'tpl'>): number => exp + tpl.exp;

/** Those that only feed first, then the plainest with the poorest rolls. */
export function foodFor(rune: Pick<Rune, 'onlyid'>, all: readonly Rune[]): Rune[] {
  const power = new Map(all.map((each) => [each, powerOf(each)]));
  return all
    .filter(({ onlyid }) => `${onlyid}` !== `${rune.onlyid}`)
    .sort(
      (a, b) =>
        b.tpl.isExp - a.tpl.isExp ||
        a.tpl.quality - b.tpl.quality ||
        a.lev - b.lev ||
        (power.get(a) ?? 0) - (power.get(b) ?? 0),
    );
}

/** Just enough for the next level, without anything rare. */
export function autoFood({ exp, lev }: Pick<Rune, 'exp' | 'lev'>, food: readonly Rune[]): Rune[] {
  const needed = RuneIntenTpl.queryByID(lev + 1)?.reqExp ?? 0;
  const plain = food.filter(({ tpl }) => tpl.isExp || tpl.quality < KEPT);
  return justEnough(plain, expOf, needed - exp);
}

interface Preview {
  /** 0 when it gains none. */
  readonly level: number;
  /** What shows as next. */
  readonly row: RuneIntenTpl;
}

/** Where so much experience in all takes a rune. */
export function levelWith(lev: number, exp: number, rows: readonly RuneIntenTpl[] = RuneIntenTpl.all): Preview {
  const stop = rows.findIndex(({ reqExp }) => reqExp > exp);
  const last = rows[rows.length - 1];
  if (stop < 0) return { level: last.lev, row: last };
  const row = rows[stop];
  return row.lev > lev + 1 ? { level: rows[stop - 1].lev, row: rows[stop - 1] } : { level: 0, row };
}
