/*
 * Pairs each filled skill slot of a pet with the place of the same index. An empty slot is
 * skipped: with only slots 0 and 2 filled, the result has two entries, with the names and colours
 * of places 0 and 2.
 */
import type { PetTpl } from './PetTpl';

export interface ShownPetSkill {
  /** "66118011_2" */
  readonly data: string;
  readonly color: string;
  readonly skin: string;
  readonly typeName: string;
}

/** The places of a pet's skills, with their frames. */
const places = [
  { typeName: '登场', skin: 'entry', color: '#3F7FBF' },
  { typeName: '普攻', skin: 'normal', color: '#1C8A6A' },
  { typeName: '必杀', skin: 'ultimate', color: '#C96A12' },
  { typeName: '援护', skin: 'assist', color: '#9A5CC4' },
] as const;

export const petSkills = ({ skillSlots }: PetTpl): ShownPetSkill[] =>
  places.flatMap((place, i) => (skillSlots[i] ? [{ ...place, data: skillSlots[i] }] : []));
