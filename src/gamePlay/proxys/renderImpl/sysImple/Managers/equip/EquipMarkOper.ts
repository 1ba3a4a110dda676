/** What "2.214" does with the marks of gear. */
export const EquipMarkOper = {
  REVERT: 2,
  AWAKEN: 3,
  FIRST: 4,
  AGAIN: 5,
  KEEP: 6,
  DROP: 7,
} as const;
