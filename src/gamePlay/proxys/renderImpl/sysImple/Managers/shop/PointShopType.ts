/** Shelves of the point shop: each mode has one for what it pays out. */
export const PointShopType = {
  ...{ MARCH: 0, MATCH: 1, PVP: 2, ROLE: 3, CLAN: 4, REPUTATION: 5, TIANTI: 6, WUDAO: 8, YUNSHI: 9, CAMP: 10 },
  ...{ POSHI: 11, XIANQI: 12, FRIEND: 13, ZHIBO: 15, LINGBAO: 16, GUZHAN: 18, JUEDOU: 20 },
  XINGCHEN: 21,
} as const;
