/** Who may serve in a place: heroes of a camp, or a certain one. */
export const Wanted = { CAMP: 1, HERO: 2 } as const;
