export const ShopType = { ITEM: 0, POINT: 1, SKILL: 2, SKIN: 3, GEM: 4, MAX: 5, AD: 6 } as const;
