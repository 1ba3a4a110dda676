/** Attributes by their ids, as the tables know them. */

export const LIFE = 1;
export const ATTACK = 2;
export const DEFENCE = 3;
export const SPEED = 8;
/** Chances and shares in points: 10 are 1 %. */
export const Points = {
  PRECISION: 9,
  HIT: 10,
  DODGE: 11,
  CRIT: 12,
  CRIT_HARM: 13,
  CALM: 14,
  BLOCK: 15,
  UNBLOCK: 16,
  SWAY: 17,
  STEADY: 18,
  HEAL: 19,
  HEALED: 20,
  ART_HARM: 21,
  ART_GUARD: 22,
  HARM: 23,
  GUARD: 24,
  LASTING: 29,
  PIERCE: 34,
  ARMOUR: 35,
  THORNS: 36,
  THIRST: 37,
  SHIELD: 38,
  TRUE_HARM: 40,
  DUEL_HARM: 43,
  DUEL_GUARD: 44,
  CHIEF_HARM: 45,
  CHIEF_GUARD: 46,
  ART_PIERCE: 54,
  ART_ARMOUR: 55,
  IMMORTAL_HARM: 71,
  IMMORTAL_GUARD: 72,
  SPIRIT_HARM: 112,
} as const;
/** Of a hundred. */
export const OPENING_ENERGY = 39;
/** These add to attack and defence of the pet that is with a hero. */
export const PET_ATTACK = 107;
export const PET_DEFENCE = 108;
