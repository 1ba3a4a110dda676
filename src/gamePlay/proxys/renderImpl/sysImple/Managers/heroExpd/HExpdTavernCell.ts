/*
 * Shows a hero for hire with its power, and on a tap hands its details to the card viewer. The
 * power comes from the template row named by the entry's nid, not from the card, and the same
 * figure goes to the label and to the viewer.
 */
import type { AnyCard, CardTpl, ShownHero } from '#game';
import { Card, CardGrid, neighboursOf, StrTools, TplTable } from '#game';
import { HExpdTavernTpl } from './HExpdTavernTpl';

const neighbours = neighboursOf<{
  readonly cardInfo?: {
    showCard(hero: { onlyId: number; tpl: CardTpl; display: ShownHero; cp: number }): void;
  };
}>();

/** A hero in the tavern, and the row that tells what it wears. */
export interface TavernHero {
  readonly hero: Card;
  readonly nid: number;
}

export class HExpdTavernCell extends CardGrid<TavernHero> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnObs.on('click', this, this._look);
  }

  protected override cardOf(entry: TavernHero | null): AnyCard | null {
    return entry?.hero ?? null;
  }

  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    const power = this._power;
    // Power 0, which also stands for a missing entry or row, leaves the label empty.
    this.nodes.labCP.text = power ? `战力 ${StrTools.getCurrencyStr(power)}` : '';
  }

  private get _power(): number {
    return TplTable.getTbl(HExpdTavernTpl).getTplInfo(this.dataSource?.nid ?? 0)?.power ?? 0;
  }

  private _look(): void {
    const { hero } = this.dataSource;
    const { CardID, job, Level, OnlyID, Star, Task } = hero;
    const display = Card.getDisFmtInfo(CardID, Level, Star, job, OnlyID, Task);
    // Without a registered cardInfo neighbour the tap does nothing.
    neighbours.cardInfo?.showCard({ onlyId: OnlyID, tpl: hero.Tpl, display, cp: this._power });
  }
}
