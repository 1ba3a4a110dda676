/*
 * Turns a step's star task into the lines that are shown as its gains. The level cap is always the
 * first line, and the realm panel relies on that by reading index 0.
 */
import type { Card, CardRiseTpl } from '#game';
import { CardStarTask, CardTool, SkillTpl, StrTools } from '#game';
import type { RiseGain } from './RiseAttrCell';

const CAP = 984; // 等级上限
const SKILL_LEVEL = 1266; // 技能等级
const ANY_RANK = 99;

/** What the next step brings: levels, at first an art, and attributes. */
export function gainsOf({ Star }: Card, step: CardRiseTpl, steps: readonly CardRiseTpl[]): RiseGain[] {
  const { desc = '', levMax = 0 } = CardStarTask.queryByID(step.task) ?? {};
  const levels = steps
    .filter(({ taskLev }) => taskLev <= step.taskLev)
    .reduce((sum, { task }) => sum + (CardStarTask.queryByID(task)?.levMax ?? 0), 0);
  // The cap counts all steps up to this one. With a base of 200 and 5 levels a step, step 2 shows
  // 205 before and 210 after.
  const cap = CardTool.getMaxLev(ANY_RANK, Star) + levels;
  const art = step.taskLev === 1 && step.buffID ? SkillTpl.queryByIDNLevel(step.buffID, step.buffLev) : null;
  return [
    { name: StrTools.getLocalText(CAP), old: `${cap - levMax}`, value: `${cap}` },
    ...(art ? [{ name: art.name, value: `${StrTools.getLocalText(SKILL_LEVEL)}+1` }] : []),
    ...desc.split('|').flatMap((line) => {
      // "A_10|B_5" gives two lines; an empty text gives none.
      const [name, value = ''] = line.split('_');
      return name ? [{ name, value }] : [];
    }),
  ];
}
