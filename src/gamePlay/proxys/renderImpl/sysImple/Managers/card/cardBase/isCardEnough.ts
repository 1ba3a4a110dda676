import type { Int64 } from '#netData';
import { isEmpty } from '#src/game/orv/render/sysTools/utils/isEmpty';
import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import { bagCount } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { CardStarItemTpl } from '../tpl/CardStarItemTpl';
import { CardTpl } from '../tpl/CardTpl';
import { getCampArr1, getCampArr2 } from './campMatching';
import { getNumByCamp, getNumByCard } from './heroLookups';

type List = readonly (readonly number[])[];

interface HeroCosts {
  /** Certain heroes: "hero_count", or the list. */
  readonly card?: string;
  readonly cardArr?: List;
  /** Any of a camp: "camp_star_count", or the list. */
  readonly comCard?: string;
  readonly comCardArr?: List;
  /** Heroes that may not be used up. */
  readonly excCardOnlyId?: readonly Int64[];
  /** Whether items may stand in, for certain heroes and for any. */
  readonly useAltCard?: boolean;
  readonly useComAltCard?: boolean;
  /** Adds all costs up instead of stopping at the first that is short. */
  readonly isAll?: boolean;
}

interface Short {
  readonly cardid?: number;
  readonly camp?: number;
  readonly star?: number;
}
type Answer = { readonly enough: boolean; readonly count: number; readonly have: number } & Short;

/** Kinds of items that stand in for heroes. */
const OF_CAMP = 0;
const NAMED = 1;

/** What is left of a stock that several costs draw on. It is counted when first asked for. */
class Stock {
  private readonly _left = new Map<string, number>();

  constructor(private readonly _count: (...of: number[]) => number) {}

  take(wanted: number, ...of: number[]): number {
    const key = `${of}`;
    const left = this._left.get(key) ?? Math.max(0, this._count(...of));
    const taken = Math.min(left, wanted);
    this._left.set(key, left - taken);
    return taken;
  }
}

/** Whether the player's heroes, and items that stand in for them, pay a cost. */
export function isCardEnough(info: HeroCosts): Answer {
  const { excCardOnlyId = [], isAll = false } = info;
  const used: Record<string, number> = {};
  const copies = new Stock((hero) => getNumByCard(hero, excCardOnlyId));
  const free = new Stock(
    (camp, star) => getNumByCamp(star, camp, true, excCardOnlyId) - (used[`${camp}_${star}`] ?? 0),
  );
  const items = new Stock((camp, star) => bagCount(CardStarItemTpl.find(camp, star, OF_CAMP)?.id ?? 0));
  let need = 0;
  let have = 0;
  /** The answer when this cost ends the check. */
  const add = (count: number, paid: number, what: Short): Answer | null => {
    if (paid < count && !isAll) return { enough: false, ...what, count, have: paid };
    need += count;
    have += Math.min(paid, count);
    return null;
  };

  for (const [cardid, count] of listOf(info.card, info.cardArr)) {
    const { camp = -1, star = -1 } = CardTpl.queryByID(cardid) ?? {};
    let paid = copies.take(count, cardid);
    used[`${camp}_${star}`] = (used[`${camp}_${star}`] ?? 0) + paid;
    if (paid < count && info.useAltCard) paid += Math.min(count - paid, standIns(camp, star));
    const short = add(count, paid, { cardid });
    if (short) return short;
  }
  for (const [camp, star, count] of listOf(info.comCard, info.comCardArr)) {
    let paid = 0;
    for (const each of getCampArr2(camp)) paid += free.take(count - paid, each, star);
    if (info.useComAltCard) for (const each of getCampArr1(camp)) paid += items.take(count - paid, each, star);
    const short = add(count, paid, { camp, star });
    if (short) return short;
  }
  return { enough: need === have, count: need, have };
}

const listOf = (text = '', list: List = []): List => (isEmpty(text) ? list : splitAsInts(text));

/** Items that stand in for a certain hero of this camp and star. */
const standIns = (camp: number, star: number): number =>
  getCampArr1(camp).reduce((sum, each) => sum + bagCount(CardStarItemTpl.find(each, star, NAMED)?.id ?? 0), 0);
