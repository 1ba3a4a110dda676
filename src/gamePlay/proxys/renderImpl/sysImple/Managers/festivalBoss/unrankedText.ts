import { RankTpl, StrTools, Texts } from '#game';
import { RANKING } from './fairRules';

const TOO_WEAK = 12; // 伤害未达上榜条件

/** Why somebody isn't listed: too weak, or others were better. */
export const unrankedText = (damage: number): string =>
  StrTools.getLocalText(damage >= (RankTpl.queryByType(RANKING)?.limit ?? 0) ? Texts.UNRANKED : TOO_WEAK);
