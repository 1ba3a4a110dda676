/** Panels of the newer egg draw, by the sub type of their activity. */
export const GoldEggNewType = { GOLD_EGG_NEW: 200, GOLD_EGG_NEW_GIFT: 201, GOLD_EGG_TASK: 218 } as const;
