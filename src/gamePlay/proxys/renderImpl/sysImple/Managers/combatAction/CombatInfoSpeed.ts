/** Steps of the battle's speed, and their places in the list of factors. */
export class CombatInfoSpeed {
  static readonly FIRST = 1;
  static readonly SECOND = 2;
  static readonly THREE = 3;
  static readonly FORE = 4;
  static readonly FIRST_INDEX = 0;
  static readonly SECOND_INDEX = 1;
  static readonly THREE_INDEX = 2;
  static readonly FORE_INDEX = 3;
}
