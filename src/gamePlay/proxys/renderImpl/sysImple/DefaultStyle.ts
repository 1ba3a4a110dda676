/*
 * Keeps the shared look of texts and buttons in one place: sizes are plain numbers, colours are
 * hex strings and button skins are bare file names. The getters at the end pass such a file name
 * through `codeSkin` and give back its result. Nothing here holds state, so the class is used
 * without an instance.
 */
import { codeSkin } from './codeSkin';

/** Usual text sizes in pixels, text colours and button skins. */
export class DefaultStyle {
  static readonly FONT_SIZE_BODY_SMALL = 18;
  static readonly FONT_SIZE_BODY = 20;
  static readonly FONT_SIZE_BODY_LARGE = 24;
  static readonly FONT_SIZE_TITLE = 30;
  static readonly FONT_SIZE_TITLE_LARGE = 50;
  static readonly FONT_SIZE_ICON = 22;
  static readonly FONT_COLOR_ICON = '#edeef0';
  static readonly FONT_STROKE_ICON = 2;
  static readonly FONT_STROKE_COLOR_ICON = '#242424';
  static readonly FONT_STROKE_COLOR_ICON_GREEN = '#0D6E61';
  static readonly FONT_STROKE_COLOR_ICON_RED = '#A12A2A';
  static readonly FONT_STROKE_COLOR_ICON_BLUE = '#304C6C';
  static readonly FONT_COLOR_TITLE = '#101425';
  /**
   * LIGHT and DARK don't describe the text itself: #242424 here is nearly black, while #EDEEF0 of
   * the DARK pair is nearly white.
   */
  static readonly FONT_COLOR_BODY_LIGHT = '#242424';
  static readonly FONT_COLOR_BODY_LIGHT2 = '#5a5a5a';
  static readonly FONT_COLOR_BODY_DARK = '#EDEEF0';
  static readonly FONT_COLOR_BODY_DARK2 = '#B8B9BA';
  static readonly FONT_COLOR_COMBAT_POWER = '#FFFCE1';
  static readonly FONT_COLOR_POSITIVE = '#3BBF98';
  static readonly FONT_COLOR_NEGATIVE = '#D52A29';
  static readonly FONT_COLOR_DISABLED = '#969696';
  static readonly FONT_COLOR_COST = '#ffffff';
  static readonly FONT_COLOR_COST_ENOUGH = '#e0e0e0';
  static readonly FONT_COLOR_TEXT_HIGHLIGHT = '#e37b00';
  static readonly BUTTON_CONFIRM = 'sbtn_blue.png';
  static readonly BUTTON_NEGATIVE = 'sbtn_red.png';
  /**
   * A colour, though its neighbours are file names, so it must not go through `codeSkin`.
   */
  static readonly BUTTON_NEGATIVE_COLOR = '#4B2E1D';
  static readonly BUTTON_NEUTRAL = 'btn_lv1_base.png';
  static readonly FONT_COLOR_GREEN = '#2cb48b';
  /**
   * The same red as `FONT_COLOR_NEGATIVE`, but in lower case: as strings the two differ, and a
   * change to one leaves the other as it was.
   */
  static readonly FONT_COLOR_RED = '#d52a29';
  static readonly FONT_COLOR_GREEN1 = '#3bbf98';
  static readonly FONT_COLOR_YELLOW1 = '#c09223';
  static readonly QUALITY_WHITE = '#999C9F';
  static readonly BAZHE_CENGTEXT_COLOR1 = '#442d2d';
  static readonly BAZHE_CENGTEXT_COLOR2 = '#deba90';
  static readonly FREE_SUMMON_TIP = '#72fffe';
  static readonly CAMP_COLOR_0 = '#FF7F66';
  static readonly CAMP_COLOR_1 = '#3CE6FF';
  static readonly CAMP_COLOR_2 = '#65FFA8';
  static readonly CAMP_COLOR_3 = '';
  static readonly CAMP_COLOR_4 = '#ECA2FF';
  static readonly CAMP_COLOR_5 = '#FFF174';
  static readonly TT_BTNTEXT_COLOR = '#0F543D';
  static readonly FONT_COLOR_GRAY = '#a1a1a1';

  /**
   * Worked out at each read instead of being kept in a static field, so loading this class doesn't
   * call `codeSkin` yet.
   */
  static get btnConfirmSkin(): string {
    return codeSkin(DefaultStyle.BUTTON_CONFIRM);
  }
  static get btnNegativeSkin(): string {
    return codeSkin(DefaultStyle.BUTTON_NEGATIVE);
  }
  static get btnNeutralSkin(): string {
    return codeSkin(DefaultStyle.BUTTON_NEUTRAL);
  }
}
