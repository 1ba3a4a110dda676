import type { Card, ItemRecord } from '#game';
import { CardLibraTpl, CardTool, CardTpl, GamePlayTpl, QueryTools, TplTable } from '#game';
import { sortHeroes } from './palaceHeroes';

const LOWEST_STAR = 1375; // 英雄转移来源的最低星级

const shownAs = (sign: number): CardLibraTpl | null => {
  const shown = CardLibraTpl.getCardLibInfoBySign(sign);
  return shown?.isCanExtend ? shown : null;
};

/** Own heroes that can become others. */
export function sources(): readonly Card[] {
  const lowest = GamePlayTpl.queryValueByID(LOWEST_STAR);
  return CardTool.getCards().filter(({ ownStar, Sign }) => ownStar >= lowest && shownAs(Sign));
}

/** What a hero can become: others of its own star that are as popular. */
export function targetsOf({ ownStar, Sign }: Card): readonly Card[] {
  const fame = shownAs(Sign)?.reDuType;
  const forms = TplTable.getTbl(CardTpl)
    .getFlattenList()
    .filter(({ sign, star }) => star === ownStar && sign !== Sign && shownAs(sign)?.reDuType === fame);
  return sortHeroes(forms.map(({ id }) => CardTool.getNewCard(id)));
}

/** The source's first form, once for each hero that its transfer uses up. */
export function firstForms({ Sign }: Card, count: number): readonly ItemRecord[] {
  const first = CardTpl.queryFirstBySign(Sign);
  const hero = { dwBaseId: Number(first?.actID ?? 0), dwCount: 1, cardId: first?.id ?? 0 };
  return Array.from({ length: count }, () => QueryTools.readItemTemplate({ ...hero }));
}
