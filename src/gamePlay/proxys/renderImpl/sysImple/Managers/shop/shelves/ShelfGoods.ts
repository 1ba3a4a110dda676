import type { Player, Row } from '#sample';
import { draw } from '#sample';

/** What lies in one place of a shop. */
export interface ShelfSlot {
  readonly item: number;
  readonly count: number;
  readonly pack: number;
  readonly price: string;
  readonly limit: number;
  readonly most: number;
  readonly vip: number;
}

const numbersOf = (text: string): number[][] => text.split('|').map((part) => part.split('_').map(Number));

/** Draws what shops offer. */
export class ShelfGoods {
  private readonly _packs = new Map(
    this._player.table('mydb_shangdianpack_tbl').map((row) => [row['组包ID|d'], row] as const),
  );

  constructor(private readonly _player: Player) {}

  draw(shop: Row<'mydb_suijishangdian_tbl'>): ShelfSlot[] {
    const slots: ShelfSlot[] = [];
    for (const terms of numbersOf(shop['物品|s'])) slots.push(this._slotOf(terms, slots));
    return slots;
  }

  /** Nothing lies in two slots as long as there is something else. */
  private _slotOf([pack, limit = 0, , vip = 0, most = 0]: readonly number[], taken: readonly ShelfSlot[]): ShelfSlot {
    const row = this._packs.get(pack)!;
    const all = numbersOf(row['物品|s']);
    const others = all.filter(([id]) => !taken.some(({ item: other }) => other === id));
    const goods = others.length ? others : all;
    const chances = goods.map(([item, count, weight]) => ({ item, count, weight }));
    const { count, item } = draw(chances, Math.random());
    const price = goods.find(([id]) => id === item)![3];
    return { item, count, pack, limit, most, vip, price: `${row['消耗道具ID|d'] || row['消耗资源ID|d']}_${price}` };
  }
}
