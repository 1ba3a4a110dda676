import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';

/** A star that a hero was asked to gain. The server may grant it before it sends the hero's new form. */
export class StarRise {
  private _asked = { id: 0, form: 0 };
  private _granted = 0;

  constructor(private readonly _show: (risen: Card) => void) {}

  ask({ CardID, OnlyID }: Card): void {
    this._asked = { id: OnlyID, form: CardID };
    this._granted = 0;
  }

  grant(id: number): void {
    this._granted = id;
    this.heroesChanged();
  }

  heroesChanged(): void {
    const { _asked: asked } = this;
    const hero = this._granted ? CardTool.getCard(this._granted) : null;
    if (!hero || (hero.OnlyID === asked.id && hero.CardID === asked.form)) return;
    this._granted = 0;
    this._show(hero);
  }
}
