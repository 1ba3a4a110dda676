export const LimitShopCmd = {
  MSG_INFO: '2.58',
  REQ_GET_RWD: '2.59',
  RET_GET_RWD: '2.59',
  RET_LIMITSHOP_INFO: '13.36',
  REQ_LIMITSHOP_REWARD: '13.37',
  UPDATE_FASHOIN: '4.1',
} as const;
