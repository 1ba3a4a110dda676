import type { Sprite } from '#engine';

export const STARS = 5;

/** Fills so many stars of a row, and leaves empty frames for those that can still come. */
export function showStars(row: Sprite, star: number, maxStar: number): void {
  for (let i = 1; i <= STARS; i++) {
    row.getChildByName(`star${i}`)!.visible = i <= star;
    row.getChildByName(`empty${i}`)!.visible = i > star && i < maxStar;
  }
}
