/** What "3.195" asks for. */
export const WeaponAsk = { LEVEL_UP: 1, STAR_UP: 2, AWAKEN: 3, ACTIVATE: 4 } as const;
