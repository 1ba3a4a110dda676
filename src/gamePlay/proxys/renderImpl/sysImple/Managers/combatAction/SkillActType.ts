/** When an action happens: `actiontype` of battles. */
export class SkillActType {
  static readonly NORMAL = 0;
  static readonly PRE_ROUND = 1;
  /** A death set it off. */
  static readonly AFTER_DEATH = 2;
  /** An immortal art. */
  static readonly RISING = 3;
}
