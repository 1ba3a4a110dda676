import { GemFormat } from './GemFormat';

const LINE_UP = 18;

/** The line-up for the secret passage, which is narrow. */
export class SecretFmtPanel extends GemFormat {
  private _count = 0;

  protected override get MAX(): number {
    return this._count;
  }

  /** So many heroes may come. */
  showMe(count: number, fight: () => void): void {
    this._count = count;
    this.openID(LINE_UP, fight, null, true);
  }
}
