import { plainNumbers, raisedNumber, SkillTpl, StrTools } from '#game';
import type { RelicRecord } from './Relics';
import { RelicRefineTpl } from './tpl/RelicRefineTpl';
import type { RelicTpl } from './tpl/RelicTpl';

export interface ShownRelic {
  readonly tpl: RelicTpl;
  /** Missing as long as no task of it is done. */
  readonly data?: RelicRecord;
}

/** What a relic's art does, by itself or inside another one (`sub`); in short with `sum`. Its refinement raises the first number. */
export function skillText(
  { data, tpl }: ShownRelic,
  showRefine = true,
  sum = 0,
  sub = false,
  ...look: [color?: string, size?: number]
): string {
  const row = SkillTpl.queryByIDNLevel(sub ? tpl.subskill : tpl.skill, data?.skilllev || 1);
  const bonus = (data && RelicRefineTpl.of(data.index, data.jllev)?.dmg) ?? 0;
  const text = StrTools.formatHTML((sum ? row?.effSum : row?.effDesc) ?? '', ...look);
  return showRefine ? raisedNumber(text, bonus) : plainNumbers(text);
}
