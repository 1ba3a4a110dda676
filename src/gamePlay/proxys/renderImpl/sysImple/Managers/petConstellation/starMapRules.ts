/** `operate` of "13.71". */
export const MapOper = { LEVEL: 0, BOX: 1, RAISE: 2, WEAR: 3, ROLL: 4, KEEP: 5 } as const;

/** What a box of a star map waits for. */
export const PetMapCondEnum = { PETSTAR: 1, PETMAPLV: 2 } as const;

/** What "13.71" is refused for. */
export const MapRet = { NO_PET: 1, TOO_FEW: 2, TOP: 3, BEFORE: 4, STAR: 5, CLOSED: 6, UNFIT: 7, WORN: 8 } as const;

type Conditions = readonly (readonly number[])[];

/** The map doesn't rise above a level as long as a box that belongs there is closed. */
export const belongsTo = (conditions: Conditions, level: number): boolean =>
  conditions.some(([type, value]) => type === PetMapCondEnum.PETMAPLV && value === level);

/** The first condition that isn't met; null when it can be opened. */
export const unmetOf = (conditions: Conditions, pet: { readonly nstar: number; readonly level: number }) =>
  conditions.find(
    ([type, value]) =>
      (type === PetMapCondEnum.PETSTAR && pet.nstar < value) || (type === PetMapCondEnum.PETMAPLV && pet.level < value),
  ) ?? null;
