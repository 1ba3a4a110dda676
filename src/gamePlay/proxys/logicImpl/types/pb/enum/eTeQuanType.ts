/** What privileges do, as packs sell them. */
export const eTeQuanType = {
  /** More quick hunts a day. */
  ETQT_QUICKFIGHTITMES: 0,
  /** More orders at once, done sooner, for more. */
  ETQT_TW_Q_O: 1,
  ETQT_TW_Q_R: 2,
  ETQT_TW_D_F: 3,
  /** Battles can be skipped and run faster. */
  ETQT_SKIP_FIGHT: 4,
  ETQT_FIGHT_BUY: 5,
  /** More tries in the towers of the camps, free and bought. */
  ETQT_ZZT_FREE: 6,
  ETQT_ZZT_BUY: 7,
  ETQT_GODFIGHT_BUY: 8,
  ETQT_GODFIGHT_FREETIME: 9,
  /** More new offers a day in the shop of the overlord tower. */
  ETQT_OVERLOARDPAGODA_SHOP_REFRESH: 10,
  /** The assistant works. */
  ETQT_PLUG: 11,
  /** Travels go on by themselves, bring more experience, and more calls for help can be answered. */
  ETQT_SHJ_AUTO_TRAVEL: 12,
  ETQT_SHJ_ADD_EXP: 13,
  ETQT_SHJ_ASSIST_ADD_TIMES: 14,
  /** More energy from hunts, and more room for it. */
  ETQT_ENERGY_RECOVERY_TIME: 15,
  ETQT_ENERGY_STORAGE_LIMIT: 16,
  ETQT_YUEKA: 17,
  /** More experience from hunts. */
  ETQT_GUAJI_EXP: 18,
  /** Sweeps and more challenges a day at the pillar, and a stronger attack. */
  XIANTU_SWEPT: 19,
  XIANTU_FIGHTNUM: 20,
  XIANTU_BUFF: 21,
  /** What buildings of the homeland make; at the nest, how many eggs it holds. */
  JIAYUAN_JIANMU: 22,
  JIAYUAN_JIXIA: 23,
  JIAYUAN_DANGHUN: 24,
  JIAYUAN_MIWU: 25,
  JIAYUAN_SHI: 26,
  /** More who work in a building. */
  JIAYUAN_ZHUSHOU: 27,
  /** More calls for help from the guild. */
  JIAYUAN_TIMES: 28,
  /** Buildings store for longer. */
  JIAYUAN_TIME_AWARD: 29,
  /** What buildings find. */
  JIAYUAN_SPECIAL_MIWU: 30,
  JIAYUAN_SPECIAL_SHI: 31,
  JIAYUAN_SPECIAL_JIXIA: 32,
  JIAYUAN_SPECIAL_GUANXIN: 33,
  /** Building takes less time. */
  JIAYUAN_BUILDING_TIME: 34,
  JIAYUAN_GUANXING: 35,
  /** More heroes of others at the pillar. */
  TAXIANTU_YUANZHU: 37,
  /** Rewards that need an advertisement come without one. */
  AD: 38,
} as const;
