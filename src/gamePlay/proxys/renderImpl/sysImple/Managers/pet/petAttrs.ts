/*
 * Works out what a pet has of each attribute and turns it into text for display. petAttrValues
 * makes a record by attribute type, either from the hero that wears the pet or, through alone,
 * from the pet's rates only. attrGroups then joins that record with the attribute table and sorts
 * it into groups. Star map bonuses come through neighbours and count as none while that manager is
 * absent.
 */
import type { AttrPair, Card } from '#game';
import { AttrType, PetAttrTpl, StrTools, SysRef, TplTable } from '#game';
import { neighbours } from './neighbours';
import type { PetTpl } from './PetTpl';

/**
 * Rates are ten-thousandths: 2550 divided by WHOLE is the factor 0.255, divided by PERCENT it is
 * the 25.5 of "25.5%".
 */
const WHOLE = 10_000;
const PERCENT = 100;

export interface ShownPetAttr {
  readonly name: string;
  readonly value: string;
  /** Where that comes from: "(20%+300)". */
  readonly percentag: string;
}
export interface PetAttrGroup {
  readonly type: number;
  readonly typeName: string;
  readonly attrList: readonly ShownPetAttr[];
}
export type PetAttrValues = Readonly<Record<number, Pick<ShownPetAttr, 'value' | 'percentag'>>>;

/** "25.5%" */
export const rateText = (rate: number): string => `${rate / PERCENT}%`;

/** Ten-thousandths as "12.5%", other values of percentages as they are. */
const percentText = (value: number, isPercent: number): string =>
  `${Number((isPercent ? value / PERCENT : value).toFixed(1))}%`;

/** What a pet has of an attribute that is no percentage: its share of the hero's, and its own. */
export const amountOf = (type: number, sign: number, ofHero: number, rate: number): number =>
  Math.floor((ofHero * rate) / WHOLE + SysRef.pet.getOtherAttrByType(type, sign));

const refinedOf = (type: number, sign: number): number =>
  neighbours.petStarMapManager?.getAttrPetConsstell(type, sign) ?? 0;

/** What a pet has of each attribute, by type. Without its hero only the shares are known. */
export function petAttrValues(pet: PetTpl, hero: Card | null): PetAttrValues {
  const rates = new Map(pet.attrs.map(({ type, value }) => [type, value]));
  if (!pet.cardOnlyid) return alone(pet, rates);
  // The pet is worn but its hero is not at hand: the empty record makes attrGroups return no
  // groups.
  if (!hero) return {};
  const attrs = new Map(hero.Attrs.map(({ type, value }) => [type, value]));
  const map: readonly AttrPair[] = neighbours.petStarMapManager?.getAttrByPetSign(pet.sign) ?? [];
  // A type that only the star map brings is kept too, with 0 as the hero's amount; the Set removes
  // duplicates.
  const types = new Set([...map.map(({ type }) => type), ...attrs.keys()]);
  return Object.fromEntries(
    [...types].flatMap((type) => {
      const row = PetAttrTpl.queryByID(type);
      const rate = rates.get(type);
      // A missing or zero rate drops the type, even if the star map has a bonus for it.
      if (!row || row.isVis || !rate) return [];
      const ofHero = attrs.get(type) ?? 0;
      if (AttrType.isPrecent(type)) {
        // A hero's 1200 at rate 2500 gives 300; with 50 refined that is 350, shown as "3.5%" if
        // the row's percentage flag is set and as "350%" if not.
        const percent = (ofHero * rate) / WHOLE + refinedOf(type, pet.sign);
        return [[type, { value: percentText(percent, row.percentage), percentag: '' }]];
      }
      const extra = SysRef.pet.getOtherAttrByType(type, pet.sign);
      // A hero's 1000 at rate 2550 gives 255; with an extra of 300 the value is 555 and its origin
      // reads "(25.5%+300)".
      const value = StrTools.getCurrencyStr(amountOf(type, pet.sign, ofHero, rate));
      return [[type, { value, percentag: `(${rateText(rate)}${extra > 0 ? `+${extra}` : ''})` }]];
    }),
  );
}

function alone({ sign }: PetTpl, rates: ReadonlyMap<number, number>): PetAttrValues {
  return Object.fromEntries(
    [...rates].flatMap(([type, rate]) => {
      const row = PetAttrTpl.queryByID(type);
      // Without a hero there is no percentage to take a share of, so only the refined part counts,
      // and nothing is shown when it is 0.
      if (AttrType.isPrecent(type)) {
        const refined = refinedOf(type, sign);
        return refined > 0 ? [[type, { value: percentText(refined, row?.percentage ?? 0), percentag: '' }]] : [];
      }
      if (!row || row.isVis) return [];
      const extra = SysRef.pet.getOtherAttrByType(type, sign);
      return [[type, { value: rateText(rate), percentag: extra > 0 ? `+${extra}` : '' }]];
    }),
  );
}

/** The same in the groups of the table, those without a value left out. */
export function attrGroups(values: PetAttrValues): PetAttrGroup[] {
  const groups = new Map<number, { type: number; typeName: string; attrList: ShownPetAttr[] }>();
  for (const { id, isVis, name, type, typeName } of TplTable.getTbl(PetAttrTpl).getAll()) {
    const value = values[id];
    if (!value || isVis) continue;
    // A group comes into being with its first shown attribute, so none is empty; inside a group
    // the order of the table stays.
    const known = groups.get(type) ?? { type, typeName, attrList: [] };
    known.attrList.push({ name, ...value });
    groups.set(type, known);
  }
  return [...groups.values()].sort((a, b) => a.type - b.type);
}
