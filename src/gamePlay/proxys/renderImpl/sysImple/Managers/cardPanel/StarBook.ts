import { report } from '#engine';
import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { CardStarItemTpl } from '../card/tpl/CardStarItemTpl';
import { CardStarTpl } from '../card/tpl/CardStarTpl';
import { CardTpl } from '../card/tpl/CardTpl';

/** Copies of a certain hero. */
export interface HeroSlot {
  readonly id: number;
  readonly camp: number;
  readonly star: number;
  readonly name: string;
  readonly count: number;
}
/** Any heroes of a camp. */
export type CampSlot = Pick<HeroSlot, 'camp' | 'star' | 'count'>;

/** How a hero rises to its next star. */
export interface StarEntry {
  readonly cost: readonly HeroSlot[];
  readonly camp: readonly CampSlot[];
  readonly srcCost: readonly ItemRecord[];
  readonly starTpl: CardStarTpl;
  readonly cardTpl: CardTpl;
  /** Ids of star tasks. */
  readonly task: readonly number[];
}

/** "hero_count". Entries of one hero are summed. */
export function heroSlots(text: string): HeroSlot[] {
  const counts = new Map<number, number>();
  for (const [id, count] of splitAsInts(text)) counts.set(id, (counts.get(id) ?? 0) + count);
  return [...counts].flatMap(([id, count]) => {
    const row = CardTpl.queryByID(id);
    return row ? [{ id, camp: row.camp, star: row.star, name: row.name, count }] : [];
  });
}

/** "camp_star_count". */
export const campSlots = (text: string): CampSlot[] =>
  splitAsInts(text)
    .filter(({ length }) => length > 1)
    .map(([camp, star, count]) => ({ camp, star, count }));

export const itemsOf = (text: string): ItemRecord[] =>
  splitAsInts(text)
    .filter(([id]) => id)
    .map(([dwBaseId, dwCount]) => readItemTemplate({ dwBaseId, dwCount }));

/** The ways to a next star, by the hero before it, and the items that stand in for heroes. Each is read once. */
export class StarBook {
  private readonly _entries = new Map<number, StarEntry | null>();
  private _items: ReadonlyMap<string, CardStarItemTpl> | null = null;

  /** Null for a hero at its last star. */
  entryOf(cardId: number): StarEntry | null {
    const known = this._entries.get(cardId);
    if (known !== undefined) return known;
    const entry = readEntry(cardId);
    this._entries.set(cardId, entry);
    return entry;
  }

  /** Type 1 stands in for a certain hero, 0 for any of the camp. */
  itemOf(camp: number, star: number, type = 0): CardStarItemTpl | null {
    // The first row of a kind counts.
    this._items ??= new Map(
      TplTable.getTbl(CardStarItemTpl)
        .getAll()
        .toReversed()
        .map((row) => [`${[row.cardType, row.camp, row.star]}`, row]),
    );
    return this._items.get(`${[type, camp, star]}`) ?? null;
  }
}

function readEntry(cardId: number): StarEntry | null {
  const starTpl = CardStarTpl.queryByID(cardId);
  if (!starTpl) return null;
  const cardTpl = CardTpl.queryByID(cardId);
  if (!cardTpl) {
    report(`cardobj未读取到卡牌数据,卡牌id${cardId}`);
    return null;
  }
  return {
    cost: heroSlots(starTpl.cost1),
    camp: campSlots(starTpl.cost2),
    srcCost: itemsOf(starTpl.srcCost),
    starTpl,
    cardTpl,
    task: starTpl.task,
  };
}
