/** Codes of "3.167". */
export const InscriptionRefusal = {
  NOT_FOUND: 1,
  LOCKED: 2,
  TOO_FEW: 5,
  HIGHEST: 6,
  NAME_LENGTH: 7,
  NAME_BANNED: 8,
} as const;
