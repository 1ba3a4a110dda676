/*
 * Adds up what a relic has cost by walking the rows of its four kinds of growth, from the first
 * step to the one before its present level. The level alone also counts the experience gained
 * towards the next one.
 */
import type { ItemEntry } from '#game';
import { CoinType, QueryTools, readCost } from '#game';
import type { RelicRecord } from './Relics';
import { STEP } from './relicRules';
import type { StepCost } from './stepCost';
import { costsOf } from './stepCost';
import { RelicEmblemTpl } from './tpl/RelicEmblemTpl';
import { RelicRefineTpl } from './tpl/RelicRefineTpl';
import { RelicSkillTpl } from './tpl/RelicSkillTpl';
import { RelicUpTpl } from './tpl/RelicUpTpl';

/** All that a relic has taken since it was woken: a rebirth gives it back. */
export function spentOn({ exp, index, jllev, lev, skilllev, sylev }: RelicRecord): readonly ItemEntry[] {
  const spent: ItemEntry[] = [];
  // A missing row adds nothing, and a currency is given back as its item.
  const add = (step: StepCost | null, times = 1): void => {
    for (const cost of step ? costsOf(step) : []) {
      const { count, id } = readCost(cost);
      if (id) spent.push({ dwBaseId: CoinType.isCoin(id) ? CoinType.getCoinItem(id) : id, dwCount: count * times });
    }
  };
  // With lev 3, rows 1 and 2 count maxExp / STEP times, row 3 only exp / STEP times.
  for (let each = 1; each <= lev; each++) {
    const row = RelicUpTpl.of(index, each);
    add(row, (each < lev ? (row?.maxExp ?? 0) : exp) / STEP);
  }
  // Art starts at level 1, refinement and emblems at 0: level 2 has paid row 1 here, but rows 0
  // and 1 below.
  for (let each = 1; each < skilllev; each++) add(RelicSkillTpl.of(index, each));
  for (let each = 0; each < jllev; each++) add(RelicRefineTpl.of(index, each));
  for (let each = 0; each < sylev; each++) {
    const row = RelicEmblemTpl.of(index, each);
    if (row) spent.push(row.cost);
  }
  // A level without experience yet leaves counts of 0, which are dropped here.
  return QueryTools.mergeItems(spent.filter(({ dwCount }) => dwCount > 0));
}
