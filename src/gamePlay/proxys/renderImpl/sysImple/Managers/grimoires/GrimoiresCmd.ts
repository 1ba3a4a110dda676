/** Messages and operations of grimoires. */
export const GrimoiresCmd = {
  MSG_GRIMOIRES_BAG: '3.166',
  REQ_GRIMOIRES_OPERATE: '3.167',
  RET_GRIMOIRES_OPERATE: '3.167',
  GRIMOIRES_OPERATE_LVUP: 0,
  GRIMOIRES_OPERATE_RESET: 1,
  GRIMOIRES_OPERATE_EQUIP: 2,
  GRIMOIRES_BAG_REFRESH: 'updataGrimoiresBag',
} as const;

/** Notices of grimoires within the client. */
export interface GrimoiresNotices {
  updataGrimoiresBag: null;
}
