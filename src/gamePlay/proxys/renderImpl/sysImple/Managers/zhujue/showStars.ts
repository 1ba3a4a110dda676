import type { Holds, Sprite } from '#engine';

export const STARS = 5;

type StarRow = Holds<Readonly<Record<`${'star' | 'empty'}${1 | 2 | 3 | 4 | 5}`, Sprite>>>;

/** Fills so many stars of a row, and leaves empty frames for those that can still come. */
export function showStars({ nodes }: StarRow, star: number, maxStar: number): void {
  for (let i = 1; i <= STARS; i++) {
    nodes[`star${i as 1}`].visible = i <= star;
    nodes[`empty${i as 1}`].visible = i > star && i < maxStar;
  }
}
