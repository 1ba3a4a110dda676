import type { stBaseItemInfo } from '#netData';

export interface SkillShare {
  readonly skillID: number;
  readonly num: number;
  /** Its part of all choices, as text. */
  readonly labUse: string;
}

/** How often each super skill was chosen, most often first. One skill may come in several entries. */
export function shareSkills(uses: readonly Pick<stBaseItemInfo, 'itemid' | 'itemcount'>[]): SkillShare[] {
  const counts = new Map<number, number>();
  for (const { itemcount, itemid } of uses) counts.set(itemid, (counts.get(itemid) ?? 0) + Number(itemcount));
  const total = [...counts.values()].reduce((sum, num) => sum + num, 0);
  return [...counts]
    .sort(([, a], [, b]) => b - a)
    .map(([skillID, num]) => ({ skillID, num, labUse: `${Math.round((100 * num) / total)}%` }));
}
