import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';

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
