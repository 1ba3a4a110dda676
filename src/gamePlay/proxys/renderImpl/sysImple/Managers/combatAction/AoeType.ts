/** Whom a skill strikes at once. */
export class AoeType {
  static readonly SINGLE = 0;
  static readonly ROW = 1;
  static readonly COL = 2;
  static readonly TOTAL_FRONT = 3;
  static readonly TOTAL_CENTER = 4;
}
