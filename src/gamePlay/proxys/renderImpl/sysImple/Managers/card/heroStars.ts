/** How many stars stand in a row. Beyond it their colour says more. */
const ROW = 5;
const MOST = 10;

/** Heroes and things have the same ones so far. */
export const getStarRes = (star: number, _isHeroStar = false): string =>
  star > ROW ? 'img_star3.png' : 'img_star1.png';

/** Above ten a single one carries the number. */
export function getStarNum(star: number): number {
  if (star > MOST) return 1;
  return star > ROW ? star - ROW : star;
}

export const getDescNum = (star: number): string => (star > MOST ? `${star}` : '');
