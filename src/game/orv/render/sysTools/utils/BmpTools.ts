export class BmpTools {
  /** Sectors are no longer drawn. */
  static drawSector(): void {}
}
