/*
 * Carries out gem requests against a player's items and the gem table. A request is checked first,
 * then paid for if it has a price, and only then are gems used up. The answer is a Refusal number,
 * or a text of gains such as "id_1|id_1", which these methods return without adding it to the bag
 * themselves.
 */
import type { Int64 } from '#netData';
import type { Player } from '#sample';
import { Coin, numbers, once } from '#sample';
import { NEEDED } from '../gemPlan';
import type { Gem, GemSockets } from './GemSockets';
import { pointsOf } from './GemSockets';

/** Why a gem stays as it is. */
export const Refusal = {
  NOT_FOUND: 1,
  TOO_FEW: 2,
  TOO_DEAR: 3,
  HIGHEST: 4,
} as const;
/**
 * Gems used up by a breakthrough besides the one that grows.
 */
const OTHERS = 2;

/** Merges, recasts, melts, refines and breaks gems through. */
export class GemBench {
  constructor(
    private readonly _player: Player,
    private readonly _sockets: GemSockets,
  ) {}

  merge(ids: readonly Int64[]): string | number {
    const rows = this._taken(ids);
    if (!rows || rows.length !== NEEDED) return Refusal.TOO_FEW;
    // The first gem decides result, price and which gems may go in; the rest need only be in its
    // list, so the order of ids matters.
    const [first] = rows;
    const next = this._sockets.gemOf(Number(first['升级后宝石ID|s']));
    if (!next || !first['升级预览宝石ID|d']) return Refusal.HIGHEST;
    if (!rows.every((row) => this._among(first['升级消耗宝石|s'], row))) return Refusal.NOT_FOUND;
    if (!this._player.pay(first['升级消耗资源|s'])) return Refusal.TOO_DEAR;
    // Comes after the last check, since a refusal must leave the gems untouched.
    this._use(ids);
    this._player.did('craft');
    this._player.did('gemScore', pointsOf(next));
    return `${next['宝石ID|d']}_1`;
  }

  recast(ids: readonly Int64[], kind: number): string | number {
    const rows = this._taken(ids);
    if (!rows) return Refusal.TOO_FEW;
    const results = rows.flatMap(
      (row) =>
        numbers(row['重铸返还宝石|s']).find(([id]) => this._sockets.gemOf(id)?.['宝石图标|d'] === kind)?.[0] ?? [],
    );
    // Gems without a result of this kind were dropped above, so a shorter list means that at least
    // one doesn't fit, and none is recast.
    if (results.length !== rows.length) return Refusal.NOT_FOUND;
    if (!this._player.pay(`${Coin.GOLD}_${rows.reduce((sum, row) => sum + this._recastPrice(row), 0)}`))
      return Refusal.TOO_DEAR;
    this._use(ids);
    // Equal gains stay separate entries, and gems that return no items leave no gap between the
    // bars.
    return [...results.map((id) => `${id}_1`), ...rows.map((row) => row['重铸返还道具|s'])].filter(Boolean).join('|');
  }

  melt(ids: readonly Int64[]): string | number {
    // Rows are looked up before _use, while the piles can still be found.
    const rows = this._taken(ids);
    if (!rows) return Refusal.TOO_FEW;
    this._use(ids);
    return rows.map((row) => row['分解返还道具|s']).join('|');
  }

  /** Refines a gem or breaks it through, where it is: in the bag or in gear. */
  grow(ids: readonly Int64[], breaks: boolean): string | number {
    // The first id is the gem that grows; refining ignores the others.
    const [id, ...others] = ids;
    const item = this._player.item(id ?? 0);
    // Gear is named by its own id, so the gem set in it comes first; a loose gem is its own base
    // item.
    const gem = this._sockets.gemOf(item?.gemstoneID || item?.dwBaseID);
    if (!item || !gem) return Refusal.NOT_FOUND;
    const next = this._sockets.gemOf(breaks ? Number(gem['升级后宝石ID|s']) : gem['神炼后宝石ID|d']);
    if (!next || (breaks && !gem['是否可突破|d'])) return Refusal.HIGHEST;
    // Refining gets an empty list directly, because _taken answers undefined when no ids are
    // given.
    const food = breaks ? this._taken(others) : [];
    if (!food || food.length !== (breaks ? OTHERS : 0) || !food.every((row) => this._among(gem['升级消耗宝石|s'], row)))
      return Refusal.TOO_FEW;
    if (!this._player.pay(breaks ? gem['进阶/进阶后突破材料|s'] : gem['神炼消耗道具|s'])) return Refusal.TOO_DEAR;
    if (breaks) this._use(others);
    // A gem in gear is swapped in place and the answer is an empty text; a loose one is used up
    // and its successor returned as a gain.
    if (item.gemstoneID) {
      this._sockets.growIn(id, next);
    } else this._player.use(id, 1);
    return item.gemstoneID ? '' : `${next['宝石ID|d']}_1`;
  }

  /** The gems of piles, each as often as it is named; undefined when there are fewer. */
  private _taken(ids: readonly Int64[]): Gem[] | undefined {
    const enough = once(ids).every((id) => {
      // Compared as text, so equal ids match even as separate objects. For ids a, a, b the pile a
      // must hold at least 2.
      const wanted = ids.filter((each) => `${each}` === `${id}`).length;
      return this._player.kindOf(id) && (this._player.item(id)?.dwCount ?? 0) >= wanted;
    });
    const rows = ids.flatMap((id) => this._sockets.gemOf(this._player.kindOf(id)) ?? []);
    // An unknown gem makes rows shorter than ids, so callers get one row for each id, in the same
    // order, or nothing.
    return enough && ids.length && rows.length === ids.length ? rows : undefined;
  }

  private _use(ids: readonly Int64[]): void {
    for (const id of ids) this._player.use(id, 1);
  }

  private _among(list: string, gem: Gem): boolean {
    // Split into whole ids, as a plain text search would find 12 inside 120.
    return list.split('|').includes(`${gem['宝石ID|d']}`);
  }

  /** What a recast costs: as much as the next merger, or the last one. */
  private _recastPrice(gem: Gem): number {
    // A gem without a cost of its own takes that of the id just below, so ids must follow the
    // levels. RecastPanel works out the price it shows with the same fallback.
    return numbers(gem['升级消耗资源|s'] || this._sockets.gemOf(gem['宝石ID|d'] - 1)?.['升级消耗资源|s'])[0]?.[1] ?? 0;
  }
}
