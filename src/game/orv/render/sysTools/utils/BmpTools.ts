export class BmpTools {
  /** Nothing is drawn any more: old code still calls it. */
  static drawSector(): void {}
}
