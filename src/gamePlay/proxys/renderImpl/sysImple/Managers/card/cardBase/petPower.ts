import type { AttrPair } from '../../../../../../../game/resource/pattern/resource/templates/AttrPair';
import { TplTable } from '../../../../../../../game/resource/pattern/resource/templates/TplTable';
import { toCP } from '../../../../../logicImpl/types/attr/combatPower';
import { base2Percent, isPrecent, precentAttr } from '../../../../../logicImpl/types/attr/percentages';
import { AttrNameTpl } from '../../../../../logicImpl/types/tpl/AttrNameTpl';
import type { WornPet } from './neighbours';
import { neighbours } from './neighbours';

const WHOLE = 10_000;
type ByType = Record<number, number>;

/** What a pet adds to its wearer: it takes over a share of the wearer's attributes, and fights with them. */
export function petPowerOf(pet: WornPet, attrs: readonly AttrPair[]): { power: number; rates: Readonly<ByType> } {
  const pets = neighbours.pet;
  if (!pets) return { power: 0, rates: {} };
  const { sign } = pet;
  const percent: ByType = Object.fromEntries(precentAttr.map((type) => [type, pets.getAttrPercent(type, sign)]));
  const base: ByType = {};
  for (const { type, value } of attrs) {
    if (isPrecent(type)) percent[type] += value;
    else base[type] = value;
  }
  const rates: ByType = Object.fromEntries(
    pet.attr.map(({ type, value }) => [type, value + pets.getOtherRateAttrByType(type, sign)]),
  );
  const own: ByType = {};
  for (const { type } of TplTable.getTbl(AttrNameTpl).getAll()) {
    if (isPrecent(type) || !rates[type]) continue;
    const taken = ((base[type] ?? 0) * rates[type]) / WHOLE + pets.getOtherAttrByType(type, sign);
    own[type] = taken * (1 + (percent[base2Percent(type)] ?? 0) / WHOLE);
  }
  const power = Object.entries(own).reduce((sum, [type, value]) => sum + toCP(type, value, own), 0);
  return { power: power * ((pet.cp + pets.getAddCp(sign)) / WHOLE), rates };
}
