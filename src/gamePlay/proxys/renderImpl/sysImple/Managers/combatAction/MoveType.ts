/** How a fighter gets to whom it strikes. */
export class MoveType {
  static readonly NORMAL = 0;
  /** It plays a motion and moves during it. */
  static readonly MOTION = 1;
  /** It plays a motion and is there at its end. */
  static readonly MOMENT_MOTION = 2;
}
