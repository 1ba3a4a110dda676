import { Box, Rectangle, Tween } from '#engine';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { Duelist } from './Duelist';
import { cardOf } from './Duelist';
import { oddsOf } from './odds';

interface Duel {
  readonly mine: Duelist;
  /** Null while there is nobody yet. */
  readonly theirs: Duelist | null;
}

const ENTER = 200;

/** Two who are about to fight: who they are, how strong, and how that will end. */
export class DuelBox extends Box<Duel> {
  protected override onAwake(): void {
    super.onAwake();
    const place = this.nodes.place;
    place.clip = new Rectangle(0, 0, place.width, place.height);
  }

  override set dataSource(duel: Duel) {
    super.dataSource = duel;
    if (!duel) return;
    const { mine, theirs } = duel;
    this._show('Mine', mine);
    this._show('Theirs', theirs);
    const odds = oddsOf(mine.power, theirs?.power ?? 0);
    const verdict = this.nodes.labOdds;
    verdict.text = theirs ? odds.words : '';
    verdict.color = odds.colour;
  }

  private _show(side: 'Mine' | 'Theirs', who: Duelist | null): void {
    const card = this.nodes.place.nodes[`img${side}`];
    const skin = who ? cardOf(who) : '';
    // Whoever is chosen steps into the picture.
    if (card.skin && skin && card.skin !== skin) Tween.from(card, { alpha: 0 }, ENTER, { coverBefore: true });
    card.skin = skin;
    this.nodes[`labName${side}`].text = who?.name ?? '';
    this.nodes[`labPower${side}`].text = who ? getCurrencyStr(who.power) : '';
    this.nodes[`labNote${side}`].text = who?.note ?? '';
  }
}
