const eTeQuanType = {
  ETQT_QUICKFIGHTITMES: 0,
  ETQT_TW_Q_O: 1,
  ETQT_TW_Q_R: 2,
  ETQT_TW_D_F: 3,
  ETQT_SKIP_FIGHT: 4,
  ETQT_FIGHT_BUY: 5,
  ETQT_ZZT_FREE: 6,
  ETQT_ZZT_BUY: 7,
  ETQT_GODFIGHT_BUY: 8,
  ETQT_GODFIGHT_FREETIME: 9,
  ETQT_OVERLOARDPAGODA_SHOP_REFRESH: 10,
  ETQT_PLUG: 11,
  ETQT_SHJ_AUTO_TRAVEL: 12,
  ETQT_SHJ_ADD_EXP: 13,
  ETQT_SHJ_ASSIST_ADD_TIMES: 14,
  ETQT_ENERGY_RECOVERY_TIME: 15,
  ETQT_ENERGY_STORAGE_LIMIT: 16,
  ETQT_YUEKA: 17,
  ETQT_GUAJI_EXP: 18,
  XIANTU_SWEPT: 19,
  XIANTU_FIGHTNUM: 20,
  XIANTU_BUFF: 21,
  JIAYUAN_JIANMU: 22,
  JIAYUAN_JIXIA: 23,
  JIAYUAN_DANGHUN: 24,
  JIAYUAN_MIWU: 25,
  JIAYUAN_SHI: 26,
  JIAYUAN_ZHUSHOU: 27,
  JIAYUAN_TIMES: 28,
  JIAYUAN_TIME_AWARD: 29,
  JIAYUAN_SPECIAL_MIWU: 30,
  JIAYUAN_SPECIAL_SHI: 31,
  JIAYUAN_SPECIAL_JIXIA: 32,
  JIAYUAN_SPECIAL_GUANXIN: 33,
  JIAYUAN_BUILDING_TIME: 34,
  JIAYUAN_GUANXING: 35,
  TAXIANTU_YUANZHU: 37,
  AD: 38,
} as const;

/** Privileges by their effects, and the packs of features that sell their own. */
export class PrivilegeInfo {
  /** What a privilege does. */
  static readonly eTeQuanType = eTeQuanType;

  // --- Kinds
  static readonly Airship = 0;
  static readonly Shanhai = 1;
  static readonly XianTu = 2;
  static readonly JIAYUAN = 3;

  static readonly AirshipGiftIndex = [7, 8, 9];
  static readonly ShanhaiGiftIndex = [9];
  static readonly XianTuGiftIndex = [11];
  static readonly JiayuanGiftIndex = [12];
  static readonly AirshipTequanIndex = [9, 10];
  static readonly ShanhaiTequanIndex = [9];
  static readonly XianTuTequanIndex = [11];
  static readonly JiayuanTequanIndex = [12];

  private static readonly tequanLibaoInfo: readonly (readonly number[])[] = [
    PrivilegeInfo.AirshipGiftIndex,
    PrivilegeInfo.ShanhaiGiftIndex,
    PrivilegeInfo.XianTuGiftIndex,
    PrivilegeInfo.JiayuanGiftIndex,
  ];
  private static readonly tequanInfo: readonly (readonly number[])[] = [
    PrivilegeInfo.AirshipTequanIndex,
    PrivilegeInfo.ShanhaiTequanIndex,
    PrivilegeInfo.XianTuTequanIndex,
    PrivilegeInfo.JiayuanTequanIndex,
  ];

  /** The packs that a kind sells. */
  static getTequanLibaoInfoByPrivilegeId(kind: number): readonly number[] {
    return PrivilegeInfo.tequanLibaoInfo[kind] ?? [];
  }

  /** The privileges that it shows. */
  static getTequanInfoByPrivilegeId(kind: number): readonly number[] {
    return PrivilegeInfo.tequanInfo[kind] ?? [];
  }
}
