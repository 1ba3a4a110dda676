import type { Gain } from '#game';
import { CardTool, CardTpl, HERO_EXPERIENCE, ItemTpl, QueryTools } from '#game';
import type { pbQianChouResult } from '#netData';

interface Drawn {
  readonly id: number;
  readonly count: number;
  /** Null for what is no hero. */
  readonly hero: CardTpl | null;
}

/** What ten draws brought, but for the experience that comes with them. */
function drawnIn({ errItems, item, operItems }: pbQianChouResult): readonly Drawn[] {
  const ids = errItems.length ? errItems : item;
  return ids
    .map((id, i) => ({ id, count: operItems[i] ?? 0, hero: heroOf(id) }))
    .filter(({ id }) => id !== HERO_EXPERIENCE);
}

function heroOf(id: number): CardTpl | null {
  const { cardID = 0, isPatch = false } = ItemTpl.queryByID(id) ?? {};
  return cardID && !isPatch ? CardTpl.queryByID(cardID) : null;
}

/** Who stands for all ten: the first of the best. */
export const bestOf = (result: pbQianChouResult): CardTpl | null =>
  drawnIn(result)
    .flatMap(({ hero }) => hero ?? [])
    .reduce<CardTpl | null>((best, hero) => (best && best.quality >= hero.quality ? best : hero), null);

/** As lists of gains show them. */
export const gainsIn = (result: pbQianChouResult): readonly Gain[] =>
  drawnIn(result).map(({ count: dwCount, hero, id }) =>
    hero
      ? { dwBaseId: 0, dwCount: 1, card: CardTool.genCard(hero.id, 0), aniPlay: true }
      : { ...QueryTools.readItemTemplate({ dwBaseId: id, dwCount }), aniPlay: true },
  );
