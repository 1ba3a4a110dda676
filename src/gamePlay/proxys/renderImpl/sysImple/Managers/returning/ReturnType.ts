/** What a returning player finds, as tables and messages number it. */
export const ReturnType = { POINTS: 1, GIFT: 2, SHOP: 3, PASS: 4 } as const;
