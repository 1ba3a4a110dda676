/** What happens in a step of a scene on the map. */
export class PlotActionType {
  static readonly TITLE = 0;
  static readonly RESPAWN_CRET = 1;
  static readonly MOVE = 2;
  static readonly CAST_SKILL = 3;
  static readonly DELETE_CRET = 4;
  static readonly DIALOG = 5;
  static readonly ACT_MOTION = 6;
  static readonly SHOW_EFFECT = 7;
  static readonly SPEAK = 8;
  static readonly RESPAWN_SIMPLE = 9;
}
