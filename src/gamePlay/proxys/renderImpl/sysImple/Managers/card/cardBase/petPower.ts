import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { precentAttr } from '#src/gamePlay/proxys/logicImpl/types/attr/percentages';
import type { WornPet } from './neighbours';
import { neighbours } from './neighbours';
import { petPower } from './petStrength';

/** What a pet adds to its wearer: it takes over a share of the wearer's attributes, and fights with them. */
export function petPowerOf(
  pet: WornPet,
  attrs: readonly AttrPair[],
): { power: number; rates: Readonly<Record<number, number>> } {
  const pets = neighbours.pet;
  if (!pets) return { power: 0, rates: {} };
  const { sign } = pet;
  const rates = Object.fromEntries(
    pet.attr.map(({ type, value }) => [type, value + pets.getOtherRateAttrByType(type, sign)]),
  );
  const more = Object.fromEntries([
    ...pet.attr.map(({ type }) => [type, pets.getOtherAttrByType(type, sign)]),
    ...precentAttr.map((type) => [type, pets.getAttrPercent(type, sign)]),
  ]);
  return { power: petPower({ rates, more, cp: pet.cp + pets.getAddCp(sign) }, attrs), rates };
}
