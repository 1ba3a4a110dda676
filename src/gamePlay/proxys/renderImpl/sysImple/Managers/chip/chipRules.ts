import type { AttrPair } from '#game';

/** Of attributes for all camps and jobs. */
export const ALL = -1;
/** From this quality on a kind counts for the collection, and can lie in it. */
export const RARE = 4;

/** "camp_type_value", "job_type_value" */
type Bound = readonly (readonly number[])[];

/** What an antique gives a hero of this camp and job. */
export const boundAttrs = (
  ofCamps: Bound,
  ofJobs: Bound,
  { camp, job }: { readonly camp: number; readonly job: number },
): AttrPair[] => {
  const fitting = (list: Bound, own: number): AttrPair[] =>
    list.filter(([owner]) => owner === own || owner === ALL).map(([, type, value]) => ({ type, value }));
  return [...fitting(ofCamps, camp), ...fitting(ofJobs, job)];
};

/** What counts for the places of the collection: antiques on the shelf. */
interface Shown {
  readonly type: number;
  readonly level: number;
  readonly quality: number;
}

/** Whether a place of the collection is open: by levels in all, or by those of so many rare kinds. */
export function isUnlocked(
  { param1: kinds, param2: levels }: { param1: number; param2: number },
  shown: readonly Shown[],
): boolean {
  if (kinds === ALL) return shown.reduce((sum, { level }) => sum + level, 0) >= levels;
  const sums = new Map<number, number>();
  for (const { level, quality, type } of shown) if (quality >= RARE) sums.set(type, (sums.get(type) ?? 0) + level);
  return [...sums.values()].filter((sum) => sum >= levels).length >= kinds;
}

/** The number of a suit's row that so many pieces reach, from the rows in their order; -1 is none. */
export const reachedRow = (count: number, needs: readonly number[]): number =>
  needs.findLastIndex((need) => need <= count);
