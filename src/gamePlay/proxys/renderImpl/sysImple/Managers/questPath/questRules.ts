import type { ActivitySubTpl } from '#game';
import type { OADetailInfo, stThreeVal } from '#netData';
import type { FindGodTpl } from './FindGodTpl';

/** The entry of the path that counts its score. */
export const SCORE = 192;
/** The entry that counts what was paid while it lasts. */
export const CHARGE = 193;
const REACHED = 1;
const CLAIMED = 2;

export interface TaskLine {
  readonly tpl: FindGodTpl;
  readonly current: number;
  readonly canget: boolean;
  readonly isget: boolean;
}

export interface MilestoneLine {
  readonly tpl: ActivitySubTpl;
  /** Its number in claims. */
  readonly btnindex: number;
  readonly max: number;
  readonly current: number;
  readonly canget: boolean;
  readonly isget: boolean;
}

/** What can be claimed, then what is left to do, then what is done. */
const sorted = <T extends Pick<TaskLine, 'canget' | 'isget'>>(lines: readonly T[]): T[] => {
  const rank = ({ canget, isget }: T): number => (isget ? 2 : Number(!canget));
  return lines.toSorted((a, b) => rank(a) - rank(b));
};

/** The tasks of a day. */
export function taskLines(rows: readonly FindGodTpl[], day: number, states: readonly stThreeVal[]): TaskLine[] {
  return sorted(
    rows
      .filter(({ days }) => days === day)
      .map((tpl) => {
        const { val2: current = 0, val3 = 0 } = states.find(({ val1 }) => val1 === tpl.id) ?? {};
        return { tpl, current, canget: current >= tpl.key, isget: val3 !== 0 };
      }),
  );
}

/** Recharges are counted in tenths of what players see. */
const shownValue = (entry: number, value: number): number => (entry === CHARGE ? Math.floor(value / 10) : value);

/** The milestones of an entry, in the order of the table. */
export function milestones(
  rows: readonly ActivitySubTpl[],
  states: readonly OADetailInfo[],
  total: number,
): MilestoneLine[] {
  return rows
    .filter(({ param3 }) => param3 === 0)
    .map((tpl, i) => {
      const { status = 0 } = states.find(({ subid }) => subid === i + 1) ?? {};
      const [max, current] = [tpl.param1, total].map((value) => shownValue(tpl.mainID, value));
      return { tpl, btnindex: i + 1, max, current, canget: status === REACHED, isget: status === CLAIMED };
    });
}

export const listed = (lines: readonly MilestoneLine[]): MilestoneLine[] =>
  sorted(lines.filter(({ tpl }) => tpl.param1 !== 0));

/** The first that wasn't claimed, else the last one. */
export const currentOf = (lines: readonly MilestoneLine[]): MilestoneLine | undefined =>
  lines.find(({ isget }) => !isget) ?? lines.at(-1);
