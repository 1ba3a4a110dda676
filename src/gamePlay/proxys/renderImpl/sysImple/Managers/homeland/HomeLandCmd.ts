/** The homeland's commands and notices. */
export class HomeLandCmd {
  static readonly UPGRADE_BUILD = '2.206';
  static readonly STAR_LEVEL = '2.207';
  static readonly BUY_REWARD = '4.54';
  static readonly PET_EGG = '2.212';
  static readonly PET_EGG_NOTIC = '2.213';
  static readonly FRIEND_HELP = '6.154';
  /**
   * This and the next are notices inside the client, typed in HomeLandManager under
   * `LocalNotices`, where the spelling must match.
   */
  static readonly HOMELAND_UPDATA = 'honeLand_updata';
  static readonly HOMELAND_UPLV = 'homeLand_uplv_success';
}
