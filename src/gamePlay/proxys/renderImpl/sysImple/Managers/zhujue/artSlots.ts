/** The levels at which an art more comes into battle. */
export const slotLevels = [24, 36, 50] as const;
