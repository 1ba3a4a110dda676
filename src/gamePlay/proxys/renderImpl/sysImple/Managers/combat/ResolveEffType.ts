/** What a skill does to one fighter: `effecttype` of battles. */
export class ResolveEffType {
  static readonly NORMAL = 0;
  /** Someone else takes the hit. */
  static readonly SHARE_PAIN = 1;
  static readonly REFLECT_DMG = 2;
  /** It only changes statuses. */
  static readonly BUFF_ONLY = 3;
  static readonly LEECH = 4;
  /** Life regained by a kill. */
  static readonly KILL_REG = 5;
  static readonly REVIVE = 6;
  /** A puppet takes the hit, and breaks. */
  static readonly SHARE_PAIN_PUPPET = 7;
  /** Beside the one who was aimed at. */
  static readonly SPLASH = 8;
}
