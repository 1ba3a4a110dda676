/** How a change of life on the map came about: bits. */
export class BalanceType {
  static readonly DAMAGE = 1;
  static readonly HEAL = 2;
  static readonly DETER = 4;
  /** "B" on the number. */
  static readonly CRIT = 8;
  static readonly DODGE = 16;
  static readonly REFLECT = 64;
  /** "Z" on the number. */
  static readonly HEAVY = 128;
  static readonly BURN = 256;
  static readonly POISON = 512;
  // Damage over time.
  static readonly DOT = 1024;
  static readonly DOT2 = 2048;
  static readonly RAGE = 4096;
  static readonly LEECH = 1 << 30;

  static isType(value: number, flag: number): boolean {
    return (value & flag) !== 0;
  }
}
