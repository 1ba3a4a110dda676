/** Messages of the hero expedition. */
export const HeroExpdCmd = {
  UPDATE_INFO: '2.29',
  REQ_MOVE: '2.30',
  REQ_GOTO_NEXT_LEV: '2.31',
  REQ_SHOP_ITEMS: '2.32',
  UPDATE_SHOP_ITEMS: '2.32',
  UPDATE_HEROS: '2.33',
  REQ_UPDATE_INFO: '2.34',
  REQ_BUY_ITEM: '2.35',
  REQ_STAGE_INFO: '2.36',
  INFO_STAGE: '2.36',
  REQ_GET_BUFF: '2.39',
  UPDATE_BUFF: '2.40',
  UPDATE_TAVERN: '2.41',
  REQ_TAVERN_INFO: '2.41',
  REQ_USE_RELIVE_ITEM: '2.54',
  REQ_SEL_LEV: '2.118',
  REQ_WIPE: '2.152',
} as const;

/** Whose heroes "2.33" tells of. */
export const HeroListType = { HERO_EXPD: 0, ENDLESS_PRAC: 1 } as const;
