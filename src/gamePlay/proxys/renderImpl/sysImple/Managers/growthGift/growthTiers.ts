import type { AnyCard } from '#game';
import { CardCamp, CardTool, CardTpl, TplTable } from '#game';
import { GrowthGiftTpl } from './GrowthGiftTpl';

const FIRST_STAR = 5;

const custom = (subTab: number): readonly GrowthGiftTpl[] =>
  TplTable.getTbl(GrowthGiftTpl).getTplInfo(0, { isCus: GrowthGiftTpl.DINGZHI, ziYeQian: subTab }).list;

export const hasTiers = (subTab: number): boolean => custom(subTab).length > 0;

/** Of a hero by its sign, or with 0 those of none yet. */
export const tiersOf = (subTab: number, sign: number): readonly GrowthGiftTpl[] =>
  custom(subTab).filter(({ serType }) => serType === sign);

/** The star that a tier asks for. */
export function starOf(tpl: GrowthGiftTpl, place: number): number {
  const hero = tpl.serType ? CardTpl.queryByID(tpl.heroId) : null;
  return hero?.star ?? FIRST_STAR + place;
}

/** Heroes to choose from, each as its first tier shows it. */
export function heroesOf(subTab: number, camp: number): readonly AnyCard[] {
  const first = new Map<number, GrowthGiftTpl>();
  for (const tpl of custom(subTab)) if (tpl.heroId && !first.has(tpl.serType)) first.set(tpl.serType, tpl);
  const cards = [...first.values()].map(({ heroId }) => CardTool.genCard(heroId));
  return camp === CardCamp.ALL ? cards : cards.filter(({ Camp }) => Camp === camp);
}
