import { CardFormatType } from '#game';
import { GemFormat } from './GemFormat';
import { strongest } from './gemRules';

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

  /** Those of a wider mode don't all fit: the strongest stay, and close up. */
  protected override afterOpen(): void {
    super.afterOpen();
    const staying = strongest(this.heroes, this._count);
    for (const hero of this.heroes) if (!staying.includes(hero)) this.delCard(hero);
    const free = Array.from({ length: this._count }, (_, place) => place).filter((place) => !this.heroAt(place));
    for (const place of staying.map(({ OnlyID }) => this.getSaveCardPos(OnlyID)))
      if (place >= this._count) this.swapCard(place, free.shift()!);
  }
}
