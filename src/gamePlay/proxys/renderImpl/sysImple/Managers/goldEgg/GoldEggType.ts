/** Panels of the egg smashing, by the sub type of their activity. */
export const GoldEggType = { GOLD_EGG: 30, GOLDEGG_TASK: 179 } as const;
