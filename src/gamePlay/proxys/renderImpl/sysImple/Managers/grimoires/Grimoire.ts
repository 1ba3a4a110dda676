import type { AttrEntry, AttrPair, GridItem, SkillTpl as Skill } from '#game';
import { AttrType, QueryTools, SkillTpl } from '#game';
import type { pbGrimoireInfo, stBaseItemInfo } from '#netData';
import { GrimoiresTpl } from './GrimoiresTpl';

/** A grimoire with all that the tables know of it. */
export type Grimoire = GridItem & pbGrimoireInfo & { readonly itemid: number; readonly grimoiresTpl: GrimoiresTpl };

/** From this level its skill works. */
const LEARNED = 2;

export function readGrimoire(info: pbGrimoireInfo): Grimoire | null {
  const { id: dwBaseId, lev, onlyid } = info;
  const grimoiresTpl = GrimoiresTpl.of(dwBaseId, lev);
  if (!grimoiresTpl) return null;
  const item = QueryTools.readItemTemplate({ dwBaseId, dwCount: 1, lev });
  return Object.assign(item, info, { i64Id: onlyid, itemid: dwBaseId, grimoiresTpl });
}

const skillsIn = (skills: readonly AttrPair[]): Skill[] =>
  skills.flatMap(({ type, value }) => SkillTpl.queryByIDNLevel(type, value) ?? []);

/** Works from the second level on. */
export const ownSkills = ({ level, skill1 }: GrimoiresTpl): Skill[] => (level < LEARNED ? [] : skillsIn(skill1));
export const pairSkills = ({ skill2 }: GrimoiresTpl): Skill[] => skillsIn(skill2);

/** What it is worth to a hero. */
export const powerOf = (tpl: GrimoiresTpl): number =>
  AttrType.getCPByAttrs(tpl.attr) + ownSkills(tpl).reduce((sum, { bonusCP }) => sum + bonusCP, 0);

type Worn = readonly stBaseItemInfo[];
const rowsOf = (worn: Worn): GrimoiresTpl[] =>
  worn.flatMap(({ itemcount, itemid }) => GrimoiresTpl.of(itemid, Number(itemcount)) ?? []);

/** Of an own hero or a shown one. */
export const attrsOf = (worn: Worn): AttrEntry[] =>
  AttrType.combineAttrs(
    [],
    rowsOf(worn).flatMap(({ attr }) => attr),
  );
/** The leading one joins in when no place is empty. */
export const skillsOf = (worn: Worn): Skill[] => {
  const rows = rowsOf(worn);
  const isWhole = rows.length > 1 && rows.length === worn.length;
  return rows.flatMap((row) => [...ownSkills(row), ...(isWhole ? pairSkills(row) : [])]);
};
