/** Icons and buildings of the city that tell how long something still runs, by the name of their button. */
export const EndTimerType = {
  CHLG_BOOK: 'btnChlgBook1',
  FASHION_HOTSALE: 'btnFashionHotSale',
  KOI: 'btnKOI',
  MIRR: 'btnMirror',
  OVERLORD: 'btnOverLord',
  QIANKUN: 'btnQiankun',
  QI_YU_LI_BAO: 'btnHitRwd',
} as const;
export type EndTimerType = (typeof EndTimerType)[keyof typeof EndTimerType];
