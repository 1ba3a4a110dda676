import type { Card, CardTpl, ResultPair } from '#game';
import { CardLibraTpl, CardTool, linesOf, pairsOf, StrTools, TplTable } from '#game';

/** Ranks end; a hero of any of them has the cap of its stars. */
const ANY_RANK = 99;
const ANYBODY = 1;
const STAR = 1137; // 星级
const CAP = 984; // 等级上限

/** The heroes that a hero may be linked with: with a higher star, and open to it. */
export function partnersOf(card: Card): Card[] {
  const ownStar = card.ownStar;
  const { spBaseSign = 0 } = CardLibraTpl.getCardLibInfoBySign(card.Sign) ?? {};
  const signs = new Set(
    TplTable.getTbl(CardLibraTpl)
      .getFlattenList()
      .filter(({ isLinked, sign }) =>
        spBaseSign ? sign === spBaseSign : isLinked.includes(ANYBODY) || isLinked.includes(card.Sign),
      )
      .map(({ sign }) => sign),
  );
  return CardTool.getCardsByCamp(-1, -1, card.OnlyID).filter((each) => signs.has(each.Sign) && each.ownStar > ownStar);
}

/** Skills that are higher with the other form's star. */
export function compareSkills(own: CardTpl, linked: CardTpl): ResultPair[] {
  const [before, after] = [own, linked].map(({ id }) =>
    CardTool.getNewCard(id).showSkills.map(({ baseInfo, dwBaseId: key, dwLevel: value }) => ({
      key,
      name: baseInfo?.name ?? '',
      value,
      words: `${value}级`,
    })),
  );
  const known = new Map(before.map(({ key, value }) => [key, value]));
  const rising = after.filter(({ key, value }) => value > (known.get(key) ?? 0));
  return pairsOf(
    before.filter(({ key }) => rising.some((each) => each.key === key)),
    rising,
  );
}

/** A hero as it is alone beside what a link makes of it. */
export function compare({ Insqua: insqua, linkLevel: lev }: Card, own: CardTpl, linked: CardTpl): ResultPair[] {
  const sides = [own, linked].map((tpl) => {
    const cap = CardTool.getMaxLev(ANY_RANK, tpl.star);
    return [
      { key: -2, name: StrTools.getLocalText(STAR), value: tpl.star, words: CardTool.starWords(tpl.star) },
      { key: -1, name: StrTools.getLocalText(CAP), value: cap, words: `${cap}` },
      ...linesOf(CardTool.getBaseAttr({ lev, insqua }, tpl)),
    ];
  });
  return pairsOf(sides[0], sides[1]);
}
