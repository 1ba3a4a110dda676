import { justEnough } from '#game';
import type { Badge } from './Badge';
import { qualityOf } from './Badge';
import { BadgeTpl } from './BadgeTpl';

/** Experience of a badge for the one that eats it. */
export const expOf = ({ badgeTpl, expVal, starTpl }: Badge): number =>
  expVal + (badgeTpl?.expValue ?? 0) + (starTpl?.expValue ?? 0);

/** Plain ones first. */
export const foodFor = (badge: Badge, all: readonly Badge[]): Badge[] =>
  all
    .filter(({ onlyId }) => `${onlyId}` !== `${badge.onlyId}`)
    .sort(
      (a, b) =>
        (a.badgeTpl?.quality ?? 0) - (b.badgeTpl?.quality ?? 0) ||
        qualityOf(a) - qualityOf(b) ||
        (a.badgeTpl?.star ?? 0) - (b.badgeTpl?.star ?? 0) ||
        a.starVal - b.starVal ||
        a.lev - b.lev ||
        a.baseId - b.baseId,
    );

/** Just enough for the next level. `allows` tells of a filter, 0 for those that only feed, else by quality. */
export function autoSelect(badge: Badge, food: readonly Badge[], allows: (filter: number) => boolean): Badge[] {
  const needed = BadgeTpl.of(badge.baseId, badge.lev + 1)?.upExp ?? 0;
  const allowed = food.filter((each) => allows(each.badgeTpl?.quality === 0 ? 0 : qualityOf(each)));
  return justEnough(allowed, expOf, needed - badge.expVal);
}
