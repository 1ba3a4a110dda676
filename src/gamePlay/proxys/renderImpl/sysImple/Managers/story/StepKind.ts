/** What happens in a step of a story's battle. */
export class StepKind {
  static readonly ENTER = 1;
  static readonly SPEAK = 2;
  static readonly CAST = 3;
  /** Whom the cast before has struck down. */
  static readonly FALL = 4;
}
