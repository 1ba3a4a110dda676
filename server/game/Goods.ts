/** The rows of a table, features' rows included, by column label. */
export type ReadTable = (name: string) => readonly Readonly<Record<string, string>>[];

/** The type of items that stand for heroes. */
const HERO = '7';

/** What the tables say of things that players have. */
export class Goods {
  private readonly _currencies: ReadonlyMap<number, number>;
  private readonly _items: ReadonlyMap<number, Readonly<Record<string, string>>>;
  private readonly _heroes: ReadonlySet<number>;
  private readonly _levels: readonly number[];

  constructor(read: ReadTable) {
    this._currencies = new Map(
      read('mydb_ziyuanmeiju_tbl').map((row) => [Number(row['对应物品|d']), Number(row['ID|d'])]),
    );
    this._items = new Map(read('mydb_item_base_tbl_utf8').map((row) => [Number(row['id|d']), row]));
    this._heroes = new Set(read('mydb_cardobj_tbl').map((row) => Number(row['英雄ID|d'])));
    this._levels = read('mydb_exp_tbl').map((row) => Number(row['升级所需经验|d']));
  }

  /** "701002_500|521001_20" as pairs. */
  parse(items: string): [item: number, count: number][] {
    return items
      .split('|')
      .filter(Boolean)
      .map((item) => item.split('_').map(Number))
      .map(([item, count = 1]) => [item, count]);
  }

  /** The number under which an item's amount is told, when it is a currency. */
  currency(item: number): number | undefined {
    return this._currencies.get(item);
  }

  isHero(item: number): boolean {
    return this._heroes.has(item);
  }

  /** The hero that an item turns into as soon as somebody has it; 0 for all others. */
  heroOf(item: number): number {
    const row = this._items.get(item);
    const hero = row?.['type|d'] === HERO ? Number(row['pic|s']) : 0;
    return this._heroes.has(hero) ? hero : 0;
  }

  isPiece(item: number): boolean {
    return this._items.get(item)?.['isPatch|d'] === '1';
  }

  /** How many lie in one place of the bag. Throws when there is no such item. */
  pile(item: number): number {
    const row = this._items.get(item);
    if (!row) throw new Error(`There is no item ${item}`);
    return Number(row['overlapCount|d']) || 1;
  }

  /** Experience that leads to the next level; null on the last one. */
  expOf(level: number): number | null {
    return this._levels[level - 1] || null;
  }
}
