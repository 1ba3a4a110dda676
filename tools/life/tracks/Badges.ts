import type { pbBadgeInfo } from '#netData';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const PLACES = [1, 2, 3, 4];

/** 纹章: the best are worn, all others feed them. */
export class Badges implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { team } = this._keeper;
    const free = this._keeper.heard('3.215')?.infos ?? [];
    free.sort((a, b) => this._scoreOf(b) - this._scoreOf(a));
    for (const hero of team.fighters) for (const place of PLACES) this._wear(hero, place, free);
    const worn = team.fighters.flatMap((hero) =>
      this._wornBy(hero)
        .filter(({ baseId }) => baseId)
        .map((badge) => ({ badge, hero })),
    );
    worn.sort((a, b) => a.badge.expVal - b.badge.expVal);
    for (const { badge, hero } of worn) {
      const parms = free.splice(0, Math.ceil(free.length / 3)).map(({ onlyId }) => onlyId);
      if (parms.length) this._keeper.ask('3.218', { parms, onlyId: badge.onlyId, cardOnlyId: hero.cardonlyid });
    }
  }

  private _wear(hero: Hero, place: number, free: pbBadgeInfo[]): void {
    const worn = this._wornBy(hero)[place - 1];
    const next = free.findIndex((badge) => this._rowOf(badge)?.['装备类型|d'] === place);
    const best = free[next];
    if (!best || (worn && this._scoreOf(worn) >= this._scoreOf(best))) return;
    free.splice(next, 1);
    const asked = { oldOnlyId: worn?.onlyId ?? 0, newOnlyId: best.onlyId, cardOnlyId: hero.cardonlyid };
    this._keeper.ask('3.219', asked);
  }

  private _wornBy({ cardonlyid }: Hero): readonly pbBadgeInfo[] {
    return this._keeper.role.heroes.get(cardonlyid)?.badges ?? [];
  }

  private _rowOf({ baseId }: pbBadgeInfo) {
    return this._keeper.role.rowWith('mydb_wenzhang_tbl', { '纹章id|d': baseId });
  }

  private _scoreOf(badge: pbBadgeInfo): number {
    return this._rowOf(badge)?.['评分|d'] ?? 0;
  }
}
