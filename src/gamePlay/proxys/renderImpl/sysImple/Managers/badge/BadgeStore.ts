import type { pbBadgeInfo } from '#netData';
import type { Badge } from './Badge';
import { readBadge } from './Badge';

/** The badges that no hero wears. */
export class BadgeStore {
  private _badgeBag = new Map<string, Badge>();

  get(id: pbBadgeInfo['onlyId']): Badge | null {
    return this._badgeBag.get(`${id}`) ?? null;
  }

  get all(): Badge[] {
    return [...this._badgeBag.values()];
  }

  /** As the bag shows them: those that only feed others lie in piles, after the rest. */
  get piles(): Badge[] {
    const isFood = ({ badgeTpl }: Badge): boolean => badgeTpl?.quality === 0;
    const piles = new Map<number, Badge>();
    for (const badge of this.all.filter(isFood)) {
      const pile = piles.get(badge.baseId);
      if (pile) pile.dwCount++;
      else piles.set(badge.baseId, { ...badge });
    }
    return [...this.all.filter((badge) => !isFood(badge)), ...piles.values()];
  }

  /** True when one of them is new. */
  set(records: readonly pbBadgeInfo[], isAll = false): boolean {
    const before = this._badgeBag;
    if (isAll) this._badgeBag = new Map();
    const badges = records.flatMap((record) => readBadge(record) ?? []);
    for (const badge of badges) this._badgeBag.set(`${badge.onlyId}`, badge);
    return badges.some(({ onlyId }) => !before.has(`${onlyId}`));
  }

  /** True when one of them was there. */
  remove(ids: readonly pbBadgeInfo['onlyId'][]): boolean {
    return ids.map((id) => this._badgeBag.delete(`${id}`)).includes(true);
  }
}
