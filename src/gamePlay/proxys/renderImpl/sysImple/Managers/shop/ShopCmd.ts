export const ShopCmd = {
  REQ_RESET: '4.17',
  RET_BUY_ITEM: '4.18',
  REQ_BUY_ITEM: '4.19',
  MSG_SHOP_LOG: '4.20',
} as const;
