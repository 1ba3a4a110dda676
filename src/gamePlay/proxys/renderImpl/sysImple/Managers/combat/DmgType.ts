/** How a change of life came about: bits of `damagemask`, and three that only the client uses. */
export class DmgType {
  static readonly NORMAL = 1;
  static readonly DODGE = 2;
  static readonly CRIT = 4;
  static readonly CRIT_HEAL = 8;
  static readonly BLOCK = 16;
  static readonly LEECH = 32;
  static readonly REFLECT = 64;
  /** The server has one bit for these three. */
  static readonly DICE_GOOD = 128;
  static readonly DICE_BAD = 128;
  static readonly DIE_AFFECT = 128;
  static readonly RELIVE = 1024;
  static readonly KEEP_ALIVE = 2048;
  /** By a status. */
  static readonly BUFF = 1 << 20;
  static readonly ELE = 1 << 21;
  /** A shield took all of it. */
  static readonly ABSORB = 1 << 22;

  static hasType(value: number, type: number): boolean {
    return (value & type) !== 0;
  }

  /** The skill itself did it. */
  static isDirect(value: number): boolean {
    return !DmgType.hasType(value, DmgType.LEECH | DmgType.REFLECT | DmgType.BUFF);
  }

  /** What to show for `relive` of a record. */
  static getReliveType(srvEnum: number): number {
    return { 1: DmgType.RELIVE, 2: DmgType.KEEP_ALIVE }[srvEnum] ?? 0;
  }
}
