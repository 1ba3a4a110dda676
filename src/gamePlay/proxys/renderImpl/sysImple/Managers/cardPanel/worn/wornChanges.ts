import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import type { ResultLine } from './ResultRow';

/** An attribute of a thing, and how much more it is than what it takes the place of. */
interface Change extends AttrPair {
  readonly more: number;
}

/** Those of `next`, then those that go with `now`; the base attributes first. */
export function changesOf(next: readonly AttrPair[], now: readonly AttrPair[]): Change[] {
  const own = AttrType.combineAttrs([], next);
  const before = AttrType.toDic(AttrType.combineAttrs([], now));
  const kept = own.map(({ type, value }) => ({ type, value, more: value - (before[type]?.value ?? 0) }));
  const known = new Set(own.map(({ type }) => type));
  const lost = Object.values(before).flatMap(({ type, value }) =>
    known.has(type) ? [] : [{ type, value: 0, more: -value }],
  );
  return AttrType.filterAttrName([...AttrType.sortAttrsByRank(kept), ...AttrType.sortAttrsByRank(lost)]);
}

/** "+380", "-0.3%"; '' without a change. */
export function moreWords({ more, type }: Change): string {
  const words = AttrType.toStr(type, Math.abs(more));
  return Number.parseFloat(words) ? `${more > 0 ? '+' : '-'}${words}` : '';
}

/** Gain and lack on parchment. */
export const toneOf = (more: number): string => (more < 0 ? '#C42424' : '#147558');

/** What a hero would win and lose with another thing in place of what it wears. */
export interface Swap {
  /** What has happened then, where it isn't put on. */
  readonly title?: string;
  readonly changes: readonly Change[];
  /** Of combat power. */
  readonly power: number;
}

const GAIN = '#3BBF98';
const LACK = '#FF8080';

/** The same as tips tell it: combat power first, and nothing that stays as it is. */
export function swapLines({ changes, power }: Swap): ResultLine[] {
  const sum = Math.round(power);
  const powerWords = sum && `${sum > 0 ? '+' : '-'}${groupDigits(Math.abs(sum))}`;
  return [
    { key: 0, name: '战力', value: sum, words: powerWords || '' },
    ...changes.map((change) => ({
      key: change.type,
      name: AttrType.toName(change.type, false),
      value: change.more,
      words: moreWords(change),
    })),
  ].flatMap((line) => (line.words ? [{ ...line, tone: line.value < 0 ? LACK : GAIN }] : []));
}
