import type { AttrEntry, ItemEntry, SkillEntry } from '#game';
import { AttrType, StrTools } from '#game';
import type { GraphTpl } from './GraphTpl';
import { hasLevel, STAR_CELL } from './graphCells';
import type { Inscription } from './Inscription';

/** What stands in a page's cells. */
export type Placed = readonly (Inscription | null)[];
type Worn = (one: Inscription) => boolean;

const SKILLED = 4;

export const totalLevel = (placed: Placed): number =>
  placed.reduce((sum, one, cell) => sum + (one && hasLevel(cell) ? one.tpl.lev : 0), 0);

/** `isOpen` tells whether a cell is for the hero's camp. */
export function attrsOf(placed: Placed, isOpen: (cell: number) => boolean): AttrEntry[] {
  const sum: AttrEntry[] = [];
  placed.forEach((one, cell) => {
    if (one && isOpen(cell)) AttrType.addAttrs(sum, one.tpl.attrArr);
  });
  return sum;
}

export const skillsOf = ({ skill }: GraphTpl): SkillEntry[] =>
  skill ? StrTools.splitAsInts(skill).map(([dwBaseId, dwLevel = 1]) => ({ dwBaseId, dwLevel })) : [];

interface Conditions {
  readonly isOpen: (cell: number) => boolean;
  /** Level of those without a skill in earlier cells, from which skills count. */
  readonly level: number;
  readonly hasStar: boolean;
}

/** The skills that count for a hero. */
export function activeSkills(placed: Placed, { hasStar, isOpen, level }: Conditions): SkillEntry[] {
  let total = 0;
  return placed.flatMap((one, cell) => {
    if (!one || !isOpen(cell)) return [];
    const skills = skillsOf(one.tpl);
    if (!skills.length) total += one.tpl.lev;
    return (cell === STAR_CELL ? hasStar : total >= level) ? skills : [];
  });
}

/** Those that players hardly need: all but the best of each variant. Of those with skills, `kept` stay. */
export function superfluous(all: readonly Inscription[], isWorn: Worn, kept: number): Inscription[] {
  const groups = new Map<number, Inscription[]>();
  for (const one of all) {
    const variant = one.tpl.type * 1000 + one.tpl.subType;
    groups.set(variant, [...(groups.get(variant) ?? []), one]);
  }
  return [...groups.values()].flatMap((group) => {
    const { takeNum, type } = group[0].tpl;
    const sorted = group.toSorted((a, b) => b.tpl.lev - a.tpl.lev || Number(isWorn(b)) - Number(isWorn(a)));
    // Nobody loses what a page is built on.
    return sorted.slice(type === SKILLED ? kept : takeNum).filter((one) => !isWorn(one));
  });
}

/** What they become when they are resolved. */
export function yieldOf(list: readonly Inscription[]): ItemEntry[] {
  const sums = new Map<number, number>();
  for (const { dwBaseId, dwCount } of list.flatMap(({ tpl }) => tpl.resolve))
    sums.set(dwBaseId, (sums.get(dwBaseId) ?? 0) + dwCount);
  return Array.from(sums, ([dwBaseId, dwCount]) => ({ dwBaseId, dwCount }));
}
