/** Why a pet can't be had, raised, sent along or bound to others. */
export const PetRefusal = {
  NO_PET: 1,
  TOO_FEW: 2,
  LAST: 3,
  OWNED: 4,
  CLOSED: 5,
  WORN: 6,
  UNREADY: 8,
} as const;
