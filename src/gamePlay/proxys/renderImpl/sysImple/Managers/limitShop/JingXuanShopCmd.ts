export const JingXuanShopCmd = {
  REQ_JINGXUANSHOP_BUY: '28.144',
  RET_JINGXUANSHOP_BUY: '28.144',
  MSG_JINGXUANSHOP_SYNC: '28.145',
} as const;
