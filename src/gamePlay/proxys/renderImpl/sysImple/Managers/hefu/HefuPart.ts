/** Sub types of the event. */
export const HefuPart = {
  TARGET: 1,
  REWARD: 2,
  SHOP: 3,
  TASKS: 4,
  GIVE_BACK: 5,
} as const;
