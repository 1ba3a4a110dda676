/*
 * Works out which skills a viewed hero shows, from its template and, where there is one, the
 * display data of a real hero. Both functions end in the same skill reader, so their entries look
 * alike to a list.
 */
import { host } from '#engine';
import { QueryTools, StrTools } from '#game';
import { neighbours } from './neighbours';
import type { ViewedHero } from './ViewedHero';

const readSkill = (dwBaseId: number, dwLevel: number) => ({
  ...QueryTools.readSkillTemplate({ dwBaseId, dwLevel }),
  act: true,
});
export type ViewedSkill = Partial<ReturnType<typeof readSkill>> & { readonly noQua?: boolean };

/** The skills that a hero shows, with the levels that it has broken through to. */
export function skillsOf({ display, tpl }: ViewedHero): ViewedSkill[] {
  // The first level given for an id stays; a repeat only raises an alert.
  const levels = new Map<number, number>();
  for (const [id, level] of StrTools.splitAsInts(tpl.showSkills ?? '')) {
    if (levels.has(id)) host.alert(`技能重复,英雄id->${tpl.id}`);
    else levels.set(id, level);
  }
  // Breakthroughs replace levels but add no skills: an id that the template doesn't show, or a
  // floor without a row, is passed over.
  for (const { itemcount, itemid } of display?.breakskills ?? []) {
    const row = neighbours.breakCardSkill?.getTplByFloor?.(itemid, Number(itemcount));
    if (row && levels.has(itemid)) levels.set(itemid, row.lev);
  }
  return [...levels].sort(([a], [b]) => a - b).map(([id, level]) => readSkill(id, level));
}

/** Learned skills, in their two places. */
export function superSkillsOf({ display, tpl }: ViewedHero): ViewedSkill[] {
  const known = new Map<number, ViewedSkill>();
  const own = (display?.juexue ?? []).map(({ itemcount, itemid }, pos) => [itemid, Number(itemcount), pos]);
  // A real hero's own skills count even if there are none; the template serves only heroes without
  // display data. Of two at one place the later wins.
  for (const [id, level, pos] of display ? own : StrTools.splitAsInts(tpl.superSkill ?? ''))
    known.set(pos, { ...readSkill(id, level), noQua: true });
  // Gives two entries in every case, so an empty place keeps its position and carries only
  // `noQua`.
  return [0, 1].map((pos) => known.get(pos) ?? { noQua: true });
}
