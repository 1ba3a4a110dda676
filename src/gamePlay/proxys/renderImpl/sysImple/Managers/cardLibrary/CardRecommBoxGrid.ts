import type { PointerInput } from '#engine';
import type { AnyCard, Card } from '#game';
import { CardGrid, RawCardTip } from '#game';
import type { HeroEntry } from './recommendedHero';
import { readHero } from './recommendedHero';

/** A hero of a recommended line-up. */
export class CardRecommBoxGrid extends CardGrid<HeroEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._explain);
  }

  protected override cardOf(entry: HeroEntry): AnyCard | null {
    if (!entry) return null;
    const { card, isMarked } = readHero(entry);
    this.showMark('imgIdent', isMarked);
    return card;
  }

  private _explain(event: PointerInput): void {
    if (!this._card) return;
    event.stopPropagation();
    RawCardTip.getMe().open(this._card as Card);
  }
}
