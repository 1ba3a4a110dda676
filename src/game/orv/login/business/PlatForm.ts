/** Publishing channels and their hosts, by the codes of the launch arguments. */
export class PlatForm {
  /**
   * Equals none of the codes below, so every comparison with them fails until a channel is
   * assigned. Unlike them it can be written, and its type is any string.
   */
  static curPF = 'NONE';

  /**
   * Codes are whole texts, not prefixes: a strict comparison with this one doesn't match "Hib_WX"
   * or its other longer relatives.
   */
  static readonly Hib = 'Hib';
  static readonly Hib_H5 = 'Hib_H5';
  static readonly Hib_WX = 'Hib_WX';
  static readonly Hib_QQ = 'Hib_QQ';
  static readonly Hib_HW = 'Hib_HW';
  static readonly Hib_OPPO = 'Hib_OPPO';
  static readonly Hib_TT = 'Hib_TT';
  static readonly Gurn = 'Gurn';
  static readonly Gurn_H5 = 'Gurn_H5';
  static readonly Gurn_WX = 'Gurn_WX';
  static readonly Gurn_KS = 'Gurn_KS';
  static readonly Gurn_DY = 'Gurn_DY';
  static readonly Cindra_H5 = 'Cindra_H5';
  static readonly Lorrim_APP = 'Lorrim_APK';
  static readonly DRAVIN_APK = 'DRAVIN_APK';
  /**
   * Member and text differ for the Vos_ group: compare with the member, and search for "Quellan_"
   * when starting from a launch argument.
   */
  static readonly Vos_WX = 'Quellan_WX';
  static readonly Pelk_H5 = 'Pelk_H5';
  static readonly MURT_APK = 'MURT_APK';
  static readonly TOLBE_APK = 'TOLBE_APK';
  static readonly Pelk_VIVO = 'Pelk_VIVO';
  static readonly Vos_H5 = 'Quellan_H5';
  static readonly Vos_APK = 'Quellan_APK';
  static readonly CARROW_APK = 'CARROW_APK';
  static readonly CARROW_IOS = 'CARROW_IOS';
  static readonly CARROW_H5 = 'CARROW_H5';
  static readonly DRAVIN_WX = 'DRAVIN_WX';
  static readonly DRAVIN_TT = 'DRAVIN_TT';
  static readonly Pelk_BILI = 'Pelk_BILI';
  static readonly SERK_APK = 'SERK_APK';
  static readonly DRAVIN_KS = 'DRAVIN_KS';
  /** Sub-channels of `Pelk_H5`. */
  static readonly CHANNLE_Pelk_H5_Tessick = 'Tessick';
  /**
   * Case counts in a comparison.
   */
  static readonly CHANNLE_Pelk_H5_ostrah5 = 'ostrah5';
}
