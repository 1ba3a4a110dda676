import { GemAttrTpl, QueryTools, SysRef, TplTable } from '#game';
import type { GemEntry } from './GemEntry';
import { canPay } from './GemEntry';
import { cascade, NEEDED, TOP } from './gemPlan';

const ONE_KEY = 83;

/** What becomes of the gems of one group at one level. */
export interface PlanEntry {
  /** Gems of one group combine, whatever their kind. */
  readonly type: number;
  readonly pos: number;
  readonly lev: number;
  /** New ones that stay at this level. */
  readonly count: number;
  /** What all mergers into this level cost. */
  readonly gold: number;
}

const rows = (): readonly GemAttrTpl[] => TplTable.getTbl(GemAttrTpl).getFlattenList();

export const kindsOf = (type: number, lev: number): GemAttrTpl[] =>
  rows().filter((row) => row.comType === type && row.lev === lev && row.canCom);

/** Currency and amount of one merger of a group at a level. */
const costAt = (type: number, lev: number): readonly number[] =>
  rows().find((row) => row.comType === type && row.lev === lev)?.upSrcCost ?? [];

/** All that can be combined, as far up as it goes. */
export function planOf(gems: readonly GemEntry[]): PlanEntry[] {
  return [...new Set(gems.map(({ tpl }) => tpl.comType))].filter(Boolean).flatMap((type) => {
    const own = gems.filter(({ tpl }) => tpl.comType === type);
    const had = (lev: number): number =>
      own.reduce((sum, { data, tpl }) => sum + (tpl.lev === lev ? data.dwCount : 0), 0);
    return cascade(had).flatMap(({ lev, made, obtained }) =>
      made ? [{ type, pos: own[0].tpl.pos, lev, count: obtained, gold: made * (costAt(type, lev - 1)[1] ?? 0) }] : [],
    );
  });
}

/** The currency that a plan costs; 0 when there is nothing to do. */
export function coinOf(plan: readonly PlanEntry[]): number {
  const first = plan.find(({ count }) => count > 0);
  return first ? (costAt(first.type, first.lev - 1)[0] ?? 0) : 0;
}

/** At least one of the groups can be paid. */
export function checkGemComSrc(plan: readonly PlanEntry[]): boolean {
  const totals = [...new Set(plan.map(({ type }) => type))].map((type) =>
    plan.reduce((sum, entry) => sum + (entry.type === type ? entry.gold : 0), 0),
  );
  return totals.length > 0 && QueryTools.getQuantityOfItems(coinOf(plan)).have >= Math.min(...totals);
}

/** Whether gems for a slot can be combined now. */
export function tipGemCom(slot: number, gems: readonly GemEntry[]): boolean {
  if (!SysRef.funcopenManager.sysAvailable(ONE_KEY)) return false;
  const counts = new Map<string, number>();
  return gems.some(({ data, tpl }) => {
    if (tpl.pos !== slot || !tpl.comType || tpl.lev === TOP || tpl.isMax || !canPay(tpl.upSrcCost)) return false;
    const key = `${tpl.comType}_${tpl.lev}`;
    counts.set(key, (counts.get(key) ?? 0) + data.dwCount);
    return counts.get(key)! >= NEEDED;
  });
}
