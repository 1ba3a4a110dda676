import type { AttrEntry, AttrPair, Card, ShownHero } from '#game';
import { AttrType, CardTool, CardTpl, NetUtils } from '#game';
import { CardFukushoCPTpl } from './tpl/CardFukushoCPTpl';
import { CardFukushoStarTpl } from './tpl/CardFukushoStarTpl';
import { gainsAt } from './tpl/gainColumns';

/** What one deputy gives in a place. */
interface DeputyGains {
  readonly star: readonly AttrEntry[];
  readonly power: readonly AttrEntry[];
  /** How many tiers of power it has passed. */
  readonly tier: number;
}

const sum = (...lists: readonly (readonly AttrPair[] | undefined)[]): AttrEntry[] =>
  AttrType.combineAttrs(
    [],
    lists.flatMap((list) => list ?? []),
  );

export function gainsOf(sign: number, place: number, { Cp, Star }: Pick<Card, 'Star' | 'Cp'>): DeputyGains {
  const byStar = CardFukushoStarTpl.reachedBy(sign, Star);
  const { row, tier } = CardFukushoCPTpl.tierOf(sign, Cp);
  const [star, power] = [byStar, row].map((each) => (each ? gainsAt(each, place) : undefined));
  if (!star || !power) {
    const lines = ['错误日志:CardFukushoManager', `fujiang${place + 1}`, place, Star, sign];
    NetUtils.submitErrorInfo(lines.join('\n'));
  }
  return { star: sum(star), power: sum(power), tier };
}

/** Own deputies by their places; those that are gone give nothing. */
export const deputiesOf = ({ sisCards }: Card): readonly { readonly place: number; readonly deputy: Card }[] =>
  sisCards.flatMap(({ BagId, Index: place }) => {
    const deputy = CardTool.getCard(BagId);
    return deputy ? [{ place, deputy }] : [];
  });

export function gainsOfHero(card: Card): AttrEntry[] {
  const gains = deputiesOf(card).map(({ deputy, place }) => gainsOf(card.Sign, place, deputy));
  return sum(...gains.flatMap(({ power, star }) => [star, power]));
}

/** The same of a hero that is only shown. */
export function gainsOfShown({ cardid, siscards = [] }: ShownHero): AttrEntry[] {
  const sign = CardTpl.queryByID(cardid)?.sign ?? 0;
  const rows = siscards.flatMap(({ fightscore, gridindex, starlev }) =>
    [CardFukushoStarTpl.reachedBy(sign, starlev), CardFukushoCPTpl.tierOf(sign, Number(fightscore)).row].map(
      (row) => row && gainsAt(row, gridindex),
    ),
  );
  return sum(...rows.map((row) => row ?? []));
}

/** The skill that a hero lends as a deputy; null when it has none at its star. */
export function bondOf({ jibanSkill }: Pick<CardTpl, 'jibanSkill'>): { dwBaseId: number; dwLevel: number } | null {
  const [dwBaseId, dwLevel] = jibanSkill.split('_').map(Number);
  return dwBaseId && dwLevel ? { dwBaseId, dwLevel } : null;
}
