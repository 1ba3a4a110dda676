import type { Card } from '#game';
import { CardSkillTpl, OpenGridTpl, QueryTools, SkillTpl, TplTable } from '#game';

/** A place for a skill that a hero can learn. */
export interface SkillPlace {
  readonly pos: number;
  /** Why it is closed; '' when it is open. */
  readonly closed: string;
  /** What the hero has learned there. */
  readonly skill: CardSkillTpl | null;
  /** The player can pay for a skill there, or for its next level. */
  readonly dot: boolean;
}

export const placesOf = (card: Card): SkillPlace[] =>
  OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.jueXue).map((tpl, pos) => {
    const { lev = 0, skillid = 0 } = card.tskill[pos] ?? {};
    const closed = OpenGridTpl.isTipByLimited(card, tpl).str;
    const skill = CardSkillTpl.queryByIDNLevel(skillid, lev);
    const next = skill ? nextOf(skill) : skillsToLearn(card)[0];
    return { pos, closed, skill, dot: !closed && !!next && isPayable(next) };
  });

/** The first levels of all skills that the hero hasn't learned yet, the rarest first. */
export const skillsToLearn = (card: Card): CardSkillTpl[] =>
  TplTable.getTbl(CardSkillTpl)
    .getFlattenList()
    .filter(({ id, lev }) => lev === 1 && !card.tskill.some(({ skillid }) => skillid === id))
    .sort((a, b) => b.quality - a.quality);

/** Null on the last level. */
export const nextOf = ({ id, lev }: CardSkillTpl): CardSkillTpl | null => CardSkillTpl.queryByIDNLevel(id, lev + 1);

export const wordsOf = ({ id, lev }: CardSkillTpl): SkillTpl => SkillTpl.queryByIDNLevel(id, lev)!;

/** The first item that a level takes. */
export const costOf = ({ itemCost: [cost] }: CardSkillTpl): { type: number; value: number } => cost;

/** With `isTip` the player hears what is missing. */
export const isPayable = ({ itemCost }: CardSkillTpl, isTip = false): boolean =>
  QueryTools.isObjectEnough({ arrCost: itemCost.map(({ type, value }) => [type, value]) }, isTip).enough;
