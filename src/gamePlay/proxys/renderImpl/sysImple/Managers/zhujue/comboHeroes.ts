/*
 * Decides whether an art lacks its partner heroes and builds the question about it from their
 * names and local texts.
 */
import type { ZhuJueDaofaTpl } from '#game';
import { CardTool, CardTpl, StrTools } from '#game';

const COMBO = 2;
const ALWAYS = 0;
const ANY_OF = 2;
const texts = { works: 1638, better: 1639, and: 1640, or: 1323 };

/** Whether an art works best beside heroes who may be missing. */
export function lacksHeroes({ assHero, assHeroStar, assHeroType, type }: ZhuJueDaofaTpl): boolean {
  if (type !== COMBO) return false;
  const isThere = (sign: number): boolean => CardTool.getCardsBySign(sign).some(({ Star }) => Star === assHeroStar);
  // For ALWAYS the heroes are not even looked up. Otherwise a card must have exactly assHeroStar:
  // one with more stars does not match.
  return assHeroType === ALWAYS || !assHero.some(isThere);
}

/** What players are asked before they choose it. */
export function comboQuestion({ assHero, assHeroType }: ZhuJueDaofaTpl): string {
  const [first, ...others] = assHero.map((sign) => CardTpl.queryFirstBySign(sign)?.name ?? '');
  const text = StrTools.getLocalText;
  const link = text(assHeroType === ANY_OF ? texts.or : texts.and);
  // Names A, B and C become A(link B、C); a single name stays bare.
  const names = others.length ? `${first}(${link}${others.join('、')})` : first;
  return `${text(texts.works)}${names}${text(texts.better)}`;
}
