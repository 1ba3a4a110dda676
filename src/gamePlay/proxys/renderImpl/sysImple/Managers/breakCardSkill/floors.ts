import type { AttrEntry, Card, ItemEntry, ShownCardSkill } from '#game';
import { AttrType, CardTool, MyLogicData } from '#game';
import { BreakCardSkillTpl } from './BreakCardSkillTpl';

type Broken = readonly { readonly itemid: number; readonly itemcount: unknown }[] | undefined;

/** The level of a skill that hasn't been broken through. */
export const FIRST_LEVEL = 3;

/** 0 before the first. */
export const floorOf = (card: Card, skillId: number): number =>
  Number(CardTool.getBreakSkillBySkillId(skillId, card)?.itemcount ?? 0);

/** The floors that a hero's skills have reached. */
export const reachedIn = (broken: Broken): BreakCardSkillTpl[] =>
  (broken ?? []).flatMap(({ itemcount, itemid }) => BreakCardSkillTpl.of(itemid, Number(itemcount)) ?? []);

export const attrsIn = (broken: Broken): AttrEntry[] =>
  AttrType.combineAttrs(
    [],
    reachedIn(broken).flatMap(({ allAttr }) => allAttr),
  );

/** Skills of a hero that can be broken through; blows can't. */
export const skillsOf = (card: Card): ShownCardSkill[] =>
  card.showSkills.filter(({ dwBaseId }) => BreakCardSkillTpl.of(dwBaseId, 1));

export const costsOf = ({ cost, costCoin }: BreakCardSkillTpl): ItemEntry[] => [...cost, ...costCoin];

/** Free copies are enough. */
export const hasCopies = (card: Card, { noumenCost }: BreakCardSkillTpl): boolean =>
  noumenCost.every(({ type, value }) => CardTool.getCardsById(type, card.OnlyID, true, true).length >= value);

/** The hero can take the skill's next floor now. */
export function canClimb(card: Card, { act, dwBaseId }: ShownCardSkill): boolean {
  const next = act ? BreakCardSkillTpl.of(dwBaseId, floorOf(card, dwBaseId) + 1) : null;
  return !!next && card.Star >= next.star && !MyLogicData.isNotEnough(costsOf(next)) && hasCopies(card, next);
}
