import { timer } from '#engine';
import { afterTables, CardPanel, CardTool, RDBinder } from '#game';

/** Ms of a frame that the search may take. */
const SLICE = 33;
const dots = [2, 20016];

/** Looks for heroes that the player can do something for: a few in each frame, as players have hundreds. */
export class CardDots {
  private _next = 0;
  /** Kinds of heroes. */
  private readonly _found = new Set<number>();
  /** What heroes can grow by stands in many tables. */
  private readonly _begin = afterTables(() => timer.frameLoop(1, this, this._search));

  constructor(private readonly _done: () => void) {}

  /** Begins anew; a search that is under way ends without a result. */
  start(): void {
    this._next = 0;
    this._found.clear();
    this._begin();
  }

  private _search(): void {
    const cards = CardTool.getCards();
    const end = performance.now() + SLICE;
    while (this._next < cards.length) {
      const card = cards[this._next++];
      if (CardPanel.getMe().checkTip(card)) this._found.add(card.CardID);
      if (performance.now() > end) return;
    }
    timer.clear(this, this._search);
    for (const dot of dots) RDBinder.invite(this, dot, [...this._found]);
    this._done();
  }
}
