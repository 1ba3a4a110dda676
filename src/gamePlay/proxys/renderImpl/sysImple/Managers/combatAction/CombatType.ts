/** How a battle is settled: `combatType` of its row. */
export class CombatType {
  static readonly NORMAL = 0;
  static readonly QUICK = 1;
  static readonly ELITE = 2;
  static readonly ROUND = 3;
  static readonly STEP = 4;
  static readonly NOOB = 5;
}
