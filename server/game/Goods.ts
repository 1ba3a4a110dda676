import { numbers } from '../lists';
import type { Row } from '../Player';
import type { Book } from './Book';
import { Memory } from './Memory';

/** The type of items that stand for heroes. */
const HERO = 7;

/** What the tables say of things that players have. */
export class Goods {
  private readonly _currencies: ReadonlyMap<number, number>;
  private readonly _levels: readonly number[];
  private readonly _parsed = new Memory<readonly (readonly [item: number, count: number])[]>();

  constructor(private readonly _book: Book) {
    this._currencies = new Map(
      _book.table('mydb_ziyuanmeiju_tbl').flatMap((row): [number, number][] => [
        [row['对应物品|d'], row['ID|d']],
        [row['ID|d'], row['ID|d']],
      ]),
    );
    this._levels = _book.table('mydb_exp_tbl').map((row) => row['升级所需经验|d']);
  }

  /** "701002_500|521001_20" as pairs. Battles and strengths read the same texts over and over. */
  parse(items: string): readonly (readonly [item: number, count: number])[] {
    return this._parsed.get(items, () => numbers(items).map(([item, count = 1]) => [item, count]));
  }

  /** The same for what players gain or pay: currencies that go by number become their items. */
  list(items: string): [item: number, count: number][] {
    return this.parse(items).map(([id, count]) => [
      this._book.row('mydb_ziyuanmeiju_tbl', id)?.['对应物品|d'] || id,
      count,
    ]);
  }

  /** The number under which an item's amount is told, when it is a currency. That number itself is known too. */
  currency(item: number): number | undefined {
    return this._currencies.get(item);
  }

  isHero(item: number): boolean {
    return !!this._book.row('mydb_cardobj_tbl', item);
  }

  /** The hero that an item turns into as soon as somebody has it; 0 for all others. */
  heroOf(item: number): number {
    const row = this._itemOf(item);
    const hero = row?.['type|d'] === HERO ? Number(row['pic|s']) : 0;
    return this.isHero(hero) ? hero : 0;
  }

  isPiece(item: number): boolean {
    return this._itemOf(item)?.['isPatch|d'] === 1;
  }

  /** How many lie in one place of the bag. Throws when there is no such item. */
  pile(item: number): number {
    const row = this._itemOf(item);
    if (!row) throw new Error(`There is no item ${item}`);
    return row['overlapCount|d'] || 1;
  }

  /** Experience that leads to the next level; null on the last one. */
  expOf(level: number): number | null {
    return level < this._levels.length ? this._levels[level - 1] || null : null;
  }

  /** What reaching it brings. */
  levelReward(level: number): string {
    return this._book.row('mydb_exp_tbl', level)?.['升级奖励|s'] ?? '';
  }

  private _itemOf(id: number): Row<'mydb_item_base_tbl_utf8'> | undefined {
    return this._book.row('mydb_item_base_tbl_utf8', id);
  }
}
