/** How many stars stand in a row. Beyond it their colour says more. */
const ROW = 5;
const MOST = 10;

/** The cell of a hero: so far the rules of its stars. */
export class CardGrid {
  /** Heroes and things have the same ones so far. */
  static getStarRes(star: number, _isHeroStar = false): string {
    return star > ROW ? 'img_star3.png' : 'img_star1.png';
  }

  /** Above ten a single one carries the number. */
  static getStarNum(star: number): number {
    if (star > MOST) return 1;
    return star > ROW ? star - ROW : star;
  }

  static getDescNum(star: number): string {
    return star > MOST ? `${star}` : '';
  }
}
