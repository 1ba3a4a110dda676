/** Where an effect lies: the fourth number of a skill's effects. */
export class LayerType {
  static readonly UNDER_MODEL = 0;
  static readonly ON_MODEL_FOOT = 1;
  static readonly ON_MODEL_HEAD = 2;
  static readonly ABOVE_ALL = 3;
  /** That of the mask behind highlighted fighters. */
  static readonly FURY_MASK = 4;
  /** Effects of a main character keep to its place in the drawing order, or have layers of their own. */
  static readonly FOLLOW_HERO = 0;
  static readonly NO_FOLLOW_HERO = 1;
}
