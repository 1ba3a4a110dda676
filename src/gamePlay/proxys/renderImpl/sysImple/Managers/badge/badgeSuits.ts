import type { AttrPair } from '#game';
import { AttrType, SkillTpl } from '#game';
import type { Badge } from './Badge';
import { BadgeSuitTpl } from './BadgeSuitTpl';

/** How many badges of one suit have at least so many stars, by stars. */
export type SuitCounts = Readonly<Record<number, number>>;

/** By suit. */
export function countSuits(badges: readonly Badge[]): ReadonlyMap<number, SuitCounts> {
  const suits = new Map<number, Record<number, number>>();
  for (const { badgeTpl, starVal } of badges) {
    if (!badgeTpl?.suitId) continue;
    const counts = suits.get(badgeTpl.suitId) ?? {};
    for (let star = 0; star <= starVal; star++) counts[star] = (counts[star] ?? 0) + 1;
    suits.set(badgeTpl.suitId, counts);
  }
  return suits;
}

export const isReached = (counts: SuitCounts, { lev, star }: Pick<BadgeSuitTpl, 'lev' | 'star'>): boolean =>
  (counts[star] ?? 0) >= lev;

/** For each number of badges the row with the most stars that is reached, or the plain one. */
export function stagesOf(suitId: number, counts: SuitCounts): { row: BadgeSuitTpl; active: boolean }[] {
  const best = new Map<number, BadgeSuitTpl>();
  for (const row of BadgeSuitTpl.of(suitId)) {
    const known = best.get(row.lev);
    if ((row.star === 0 || isReached(counts, row)) && (!known || known.star < row.star)) best.set(row.lev, row);
  }
  return [...best.values()].sort((a, b) => a.lev - b.lev).map((row) => ({ row, active: isReached(counts, row) }));
}

/** Skills that these badges give together. */
export const skillsOf = (badges: readonly Badge[]): { dwBaseId: number; dwLevel: number }[] =>
  [...countSuits(badges)]
    .flatMap(([suit, counts]) => stagesOf(suit, counts))
    .filter(({ active }) => active)
    .map(({ row }) => row.suitSkill.split('_').map(Number))
    .map(([dwBaseId, dwLevel]) => ({ dwBaseId, dwLevel }));

/** What these skills give: they do nothing else. */
export const suitAttrsOf = (badges: readonly Badge[]): AttrPair[] =>
  skillsOf(badges).flatMap(({ dwBaseId, dwLevel }) =>
    AttrType.splitAsPair(SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.attrs),
  );
