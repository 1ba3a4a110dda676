import { RankTpl, StrTools } from '#game';
import { RANKING } from './fairRules';

const TOO_WEAK = 12; // 伤害未达上榜条件
const UNRANKED = 19; // 未上榜

/** Why somebody isn't listed: too weak, or others were better. */
export const unrankedText = (damage: number): string =>
  StrTools.getLocalText(damage >= (RankTpl.queryByType(RANKING)?.limit ?? 0) ? UNRANKED : TOO_WEAK);
