import { CardFormatType } from '#game';
import { GemFormat } from './GemFormat';

/** The line-up for the secret passage, which is narrow. */
export class SecretFmtPanel extends GemFormat {
  private _count = 0;

  protected override get MAX(): number {
    return this._count;
  }

  /** So many heroes may come. */
  showMe(count: number, fight: () => void): void {
    this._count = count;
    this.openID(CardFormatType.SECRET_ROAD, fight, null, true);
  }

  /** Those of a wider mode don't all fit. */
  protected override afterOpen(): void {
    super.afterOpen();
    const places = Array.from({ length: CardFormatType.MAX_NUM - this._count }, (_, i) => this._count + i);
    for (const hero of places.map((place) => this.heroAt(place))) if (hero) this.delCard(hero);
  }
}
