import type { AttrEntry, ShownHero, SkillEntry, Wearer } from '#game';
import { AttrType, CardTool, CardTpl, SkillTpl } from '#game';
import { single } from '#src/kelto/framework/single';
import { HeroBonuses } from './cardBase/HeroBonuses';

/** Skills that a hero's rank has opened, and those it has learned. */
export function getSkills(hero: Wearer & { readonly insqua?: number }): SkillEntry[] {
  const rank = hero.cardqualev ?? hero.insqua ?? 0;
  const own = (CardTpl.queryByID(hero.cardid)?.skills ?? '').split('|').map((entry) => entry.split('_').map(Number));
  return [
    ...own.filter(([, , needed = 0]) => rank >= needed).map(([dwBaseId, dwLevel]) => ({ dwBaseId, dwLevel })),
    ...learnedIn(hero),
  ];
}

/** What its learned skills give a hero. */
export const getSkillAttrById = (onlyId: number): AttrEntry[] => attrsOf(learned(onlyId));

/** The same with the skills that features bring. */
export function getAllSkillAttrs(onlyId: number): AttrEntry[] {
  const card = CardTool.getCard(onlyId);
  const brought = card ? single(HeroBonuses).skillAttrs.flatMap((provider) => provider(card)) : [];
  return attrsOf([...learned(onlyId), ...brought]);
}

/** The same for a hero that is only shown. */
export const getSkillAttrByObj = (hero: ShownHero): AttrEntry[] => attrsOf(learnedIn(hero));

const learnedIn = ({ juexue = [] }: Pick<ShownHero, 'juexue'>): SkillEntry[] =>
  juexue
    .filter(({ itemid }) => itemid)
    .map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwLevel: Number(itemcount) }));

const learned = (onlyId: number): SkillEntry[] => learnedIn(CardTool.getCard(onlyId)?.Data ?? {});

const attrsOf = (skills: readonly SkillEntry[]): AttrEntry[] =>
  AttrType.combineAttrs(
    [],
    skills.flatMap(({ dwBaseId, dwLevel }) =>
      AttrType.splitAsPair(SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.attrs).map(({ type, value }) => ({
        type,
        value,
      })),
    ),
  );
