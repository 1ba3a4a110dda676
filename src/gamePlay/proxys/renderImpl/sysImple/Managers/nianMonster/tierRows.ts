import type { HitTier } from './BeastEvent';

export interface TierRow {
  readonly tpl: HitTier;
  readonly preTpl: HitTier | null;
  readonly nextTpl: HitTier | null;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** Of `NianMonsterTools.Type`. */
  readonly type: number;
}

export const tierRows = (
  tiers: readonly HitTier[],
  damage: number,
  claimed: readonly number[],
  type: number,
): TierRow[] =>
  tiers.map((tpl, i) => ({
    tpl,
    preTpl: tiers[i - 1] ?? null,
    nextTpl: tiers[i + 1] ?? null,
    type,
    canGet: damage >= tpl.param1,
    hasGet: claimed.includes(tpl.index),
  }));

/** How much of the way from the tier before, and to the next one, has been covered in this row: each has half of it. */
export function trackOf(
  { nextTpl, preTpl, tpl }: TierRow,
  damage: number,
): { readonly up: number; readonly down: number } {
  const part = (from: number, to: number): number => Math.min(1, Math.max(0, (damage - from) / (to - from)));
  return {
    up: preTpl ? part((preTpl.param1 + tpl.param1) / 2, tpl.param1) : 0,
    down: nextTpl ? part(tpl.param1, (tpl.param1 + nextTpl.param1) / 2) : 0,
  };
}

/** Where the list begins: at the last tier that was reached, else at the last one claimed. */
export const targetOf = (rows: readonly TierRow[]): number =>
  Math.max(
    0,
    rows.findLastIndex(({ canGet }) => canGet),
  ) ||
  Math.max(
    0,
    rows.findLastIndex(({ hasGet }) => hasGet),
  );
