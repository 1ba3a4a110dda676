import { HTMLColor } from '#src/game/orv/render/sysTools/utils/HTMLColor';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

const { QUALITY_WHITE, QUALITY_GREEN, QUALITY_BLUE, QUALITY_PURPLE, QUALITY_ORANGE, QUALITY_RED } = HTMLColor;
const colors = [QUALITY_WHITE, QUALITY_GREEN, QUALITY_BLUE, QUALITY_PURPLE, QUALITY_ORANGE, QUALITY_RED];
/** On light grounds. */
const deepColors = [
  HTMLColor.QUALITY_WHITE_LIGHT,
  HTMLColor.QUALITY_GREEN_LIGHT,
  HTMLColor.QUALITY_BLUE_LIGHT,
  HTMLColor.QUALITY_PURPLE_LIGHT,
  HTMLColor.QUALITY_ORANGE_LIGHT,
  HTMLColor.QUALITY_RED_LIGHT,
];
/** On the heads of tips, which are dark in the same colour. */
const paleColors = ['#E3E6E9', '#9FEBCF', '#A9DCFF', '#F0C0FF', '#FFD28F', '#FFB5AC'];
const words = ['white', 'green', 'blue', 'purple', 'orange', 'red'] as const;
const NAMES = 62242000;
const isKnown = (quality: number): boolean => quality in words;

/** Colours, names and frames of the qualities 0 to 5. Pictures are those that code chooses; '' is none. */
export class QualityType {
  static getColor(quality: number, isLight = false): string {
    return (isLight ? deepColors : colors)[quality] ?? QUALITY_WHITE;
  }

  static getDeepColor(quality: number): string {
    return QualityType.getColor(quality, true);
  }

  static getPaleColor(quality: number): string {
    return paleColors[quality] ?? paleColors[0];
  }

  /** A text for light grounds, on a dark one. */
  static lighten(text: string): string {
    return deepColors.reduce((lit, deep, quality) => lit.replaceAll(deep, paleColors[quality]), text);
  }

  static getName(quality: number): string {
    return isKnown(quality) ? StrTools.getLocalText(NAMES + quality) : '';
  }
  static readonly getName2 = QualityType.getName;

  static getGridBg(quality: number): string {
    return isKnown(quality) ? `icon${quality}.png` : '';
  }
  static readonly getHeadIcon = QualityType.getGridBg;

  /** The round one. */
  static getRingQBg(quality: number): string {
    return isKnown(quality) ? `ring${quality}.png` : '';
  }

  /** Around the gem in a piece of gear. */
  static getGemRes(quality: number, isRound = false): string {
    return isRound ? QualityType.getRingQBg(quality) : QualityType.getGridBg(quality);
  }

  /** Heroes rise in quality with their stars. */
  static getCardQualityBGByStar(star: number): string {
    if (star > 12) return QualityType.getGridBg(5);
    if (star > 8) return QualityType.getGridBg(4);
    return QualityType.getGridBg(star > 4 ? 3 : 2);
  }

  /** The ground behind a tip's head. */
  static getTipHead(quality: number): string {
    return `ui/kit/tip-head-${words[quality] ?? words[0]}.png`;
  }
}
