import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { toCP } from '#src/gamePlay/proxys/logicImpl/types/attr/combatPower';
import { base2Percent, isPrecent } from '#src/gamePlay/proxys/logicImpl/types/attr/percentages';

const WHOLE = 10_000;
type ByType = Readonly<Record<number, number>>;

/** What makes a pet strong. Rates are in ten-thousandths, all by type of attribute. */
export interface PetShare {
  /** The part of its hero's attributes that it takes over. */
  readonly rates: ByType;
  /** What it has besides, percentages among it. */
  readonly more: ByType;
  /** How much of its strength counts. */
  readonly cp: number;
}

/** A pet's own attributes, from those of the hero that it is with. */
export function petAttrs({ more, rates }: PetShare, hero: readonly AttrPair[]): Record<number, number> {
  const base: Record<number, number> = {};
  for (const { type, value } of hero) base[type] = (base[type] ?? 0) + value;
  const own: Record<number, number> = {};
  for (const [key, rate] of Object.entries(rates)) {
    const type = Number(key);
    if (isPrecent(type) || !rate) continue;
    const percent = base2Percent(type);
    const raised = percent === type ? 0 : (base[percent] ?? 0) + (more[percent] ?? 0);
    own[type] = (((base[type] ?? 0) * rate) / WHOLE + (more[type] ?? 0)) * (1 + raised / WHOLE);
  }
  return own;
}

/** The combat power that it adds to its hero. */
export function petPower(share: PetShare, hero: readonly AttrPair[]): number {
  const own = petAttrs(share, hero);
  return (Object.entries(own).reduce((sum, [type, value]) => sum + toCP(type, value, own), 0) * share.cp) / WHOLE;
}
