import type { AttrEntry, AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';

/** Percentages, and what each is a part of. */
const bases: Readonly<Record<number, number>> = {
  4: 2,
  5: 3,
  6: 1,
  7: 8,
  62: 51,
  63: 52,
  85: 73,
  86: 74,
  87: 75,
  88: 76,
  89: 77,
  90: 78,
};
const percents = Object.fromEntries(Object.entries(bases).map(([percent, base]) => [base, Number(percent)]));
const WHOLE = 10_000;

export const precentAttr: readonly number[] = Object.keys(bases).map(Number);
export const isPrecent = (type: number): boolean => type in bases;
export const percent2Base = (type: number): number => bases[type] ?? type;
export const base2Percent = (type: number): number => percents[type] ?? type;

/** Adds percentages to what they are a part of, in ascending order; nothing that is 0 remains. */
export const getCurrAttr = (attrs: readonly AttrPair[]): AttrEntry[] => fold(attrs, false);

/** The same, with the percentages still listed. */
export const getCurrAttr2 = (attrs: readonly AttrPair[]): AttrEntry[] => fold(attrs, true);

function fold(attrs: readonly AttrPair[], keepsPercents: boolean): AttrEntry[] {
  const byType: Record<number, AttrEntry> = {};
  for (const attr of attrs) byType[attr.type] = { ...attr };
  for (const { type, value } of Object.values(byType)) {
    if (!isPrecent(type)) continue;
    const base = byType[bases[type]];
    const change = ((base?.value ?? 0) * value) / WHOLE;
    // However little it is, it can be seen.
    if (base?.value) base.value += value > 0 ? Math.max(1, change) : change;
    if (!keepsPercents) delete byType[type];
  }
  return Object.values(byType).filter(({ value }) => !!value);
}

/** Without attributes of these types. */
export function skipTypeOfAttrs<T extends AttrPair>(attrs: T[], types = [6, 4, 5, 7], createNew = false): T[] {
  const rest = attrs.filter(({ type }) => !types.includes(type));
  if (createNew) return rest;
  attrs.splice(0, attrs.length, ...rest);
  return attrs;
}
