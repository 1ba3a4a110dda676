/** Commands of heroes, and notices that they raise. */
export class CardCmd {
  // --- Owned heroes
  static readonly MSG_BAG_INFO = '3.45';
  /**
   * The number is a string, as sendRpcNotice takes it as its first argument ('3.163' and '3.201'
   * in promises.test.ts), so it must not be written as the number 3.46.
   */
  static readonly MSG_CARD_UPDATE = '3.46';
  static readonly MSG_DEL_CARD = '3.21';
  static readonly REQ_BUY_BAG = '3.36';
  static readonly RET_BUY_BAG = '3.37';
  static readonly REQ_CARD_OPER = '3.122';
  static readonly MSG_EXTRA_INFO = '3.123';

  // --- Growth
  static readonly REQ_UPGRADE = '3.32';
  /**
   * Request and answer share one value here, so the string alone does not tell which is meant.
   * Taking gear on is different: it asks with 3.6 and is answered with 3.19.
   */
  static readonly RET_UPGRADE = '3.32';
  static readonly REQ_UPSTAR = '3.56';
  static readonly REQ_STAR_TASK = '3.55';
  static readonly REQ_SKILL_LEARN = '3.97';
  static readonly REQ_SKILL_RESET = '3.98';
  static readonly REQ_SKILL_UP = '3.99';

  // --- Gear
  static readonly MSG_EQUIP_CARD = '3.24';
  static readonly MSG_EQUIP_BAG = '3.25';
  static readonly REQ_TAKE_ON = '3.6';
  static readonly RET_TAKE_ON = '3.19';
  static readonly REQ_TAKE_OFF = '3.7';
  static readonly RET_TAKE_OFF = '3.16';
  static readonly REQ_TAKE_ALL = '3.17';
  static readonly RET_TAKE_ALL = '3.18';

  // --- Giving heroes back
  static readonly BACK_PREVIEW = '3.80';
  static readonly REQ_BACK = '3.79';
  static readonly REQ_CARD_REBORN = '3.129';
  /**
   * Equal to its request, as with RET_UPGRADE.
   */
  static readonly RET_CARD_REBORN = '3.129';
  static readonly REQ_CARD_RECOVERY = '3.130';
  static readonly REQ_CARD_RECOVERY_FREE = '3.57';
  static readonly REQ_CARD_RESOLVE = '3.187';

  // --- Outfits
  static readonly MSG_FASHION = '2.62';
  static readonly REQ_ACT_FASHION = '2.63';
  static readonly RET_ACT_FASHION = '2.64';
  static readonly REQ_TAKE_FASHION = '2.65';
  static readonly RET_TAKE_FASHION = '2.66';
  static readonly REQ_TAKE_OFF_FASHION = '2.67';
  static readonly RET_TAKE_OFF_FASHION = '2.68';
  static readonly UPDATE_PORT_BORDER = '2.69';
  static readonly REQ_UP_FASHION = '2.122';
  static readonly RET_UP_FASHION = '2.123';

  // --- Notices within the client
  static readonly CARD_REFRESH = 'cardrefresh';
  static readonly FORMAT_REFRESH = 'formatrefresh';
  /**
   * Its body in HeroNotices may be null, so a listener has to check before it reads the card.
   */
  static readonly BAG_REFRESH = 'bagRefresh';
  static readonly CARD_CRYSTAL_CHANGED = 'cardcrystallvl';
  static readonly EQUIP_BAG_REFRESH = 'equipBagRefresh';
  /**
   * These values are keys of HeroNotices, letter for letter. Changing one here without the key
   * there leaves the notice without its declared body.
   */
  static readonly FORMAT_CP_REFRESH = 'formatCPFfresh';
  static readonly UPDATE_CARD_STATE = 'updateCardState';
  static readonly CARD_ATTR_CHANE = 'cardAttrChange';
  static readonly SUPPORT_CARD_CHANGE = 'supportCardChange';
}
