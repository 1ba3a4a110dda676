/*
 * Lists the five-star heroes of two camps and hands the tapped one to whoever opened the panel.
 * `show` stores the callback before opening, and its answer decides whether the panel closes. The
 * list is built anew on each tab change and on each refresh of bag, cards or formation while it is
 * open.
 */
import type { Card } from '#game';
import { CardCamp, CardTool, ManagerBase, UIStage } from '#game';
import { yinyangbeibaoUI } from '#views';

const STAR = 5;
const CAMPS: readonly number[] = [CardCamp.MO, CardCamp.SHEN];

/** Heroes that can be changed: free ones first, the gods before the demons. */
export function exchangeable(tab: number): Card[] {
  // Tab 0 takes both camps; tab 1 is CAMPS[0] and tab 2 is CAMPS[1], so the order of CAMPS has to
  // match the tabs.
  const camps = tab > 0 ? [CAMPS[tab - 1]] : CAMPS;
  const isBusy = (card: Card): number => Number(card.dutyFor('exchange') !== 0);
  return CardTool.getCards()
    .filter(({ Camp, Star }) => Star === STAR && camps.includes(Camp))
    .sort((a, b) => isBusy(a) - isBusy(b) || b.Camp - a.Camp || a.CardID - b.CardID);
}

/** Chooses the hero to change. */
export class YYBagPanel extends ManagerBase<yinyangbeibaoUI> {
  private _choose: ((card: Card) => boolean) | null = null;

  constructor() {
    super(yinyangbeibaoUI);
  }

  /** It stays open when `choose` answers that the hero can't be taken. */
  show(choose: (card: Card) => boolean): void {
    this._choose = choose;
    this.openMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ bagRefresh: this.renderBag, cardrefresh: this.renderBag, formatrefresh: this.renderBag });
  }

  protected override initPanel(): void {
    const { listBag, tabType } = this._ui;
    UIStage.getMe().setFree(this);
    tabType.on('select', this, this.renderBag);
    listBag.on('select', this, (index: number) => {
      const card = listBag.array[index] as Card | undefined;
      // Cleared before the callback runs, so that the same hero can be tapped again after a
      // refusal.
      listBag.selectedIndex = -1;
      if (card && this._choose?.(card)) this.closeMe();
    });
  }

  protected override afterOpen(): void {
    // The list is drawn outright below, since an index that is 0 already may raise no `select`.
    this._ui.tabType.selectedIndex = 0;
    this.renderBag();
  }

  renderBag(): void {
    const cards = exchangeable(this._ui.tabType.selectedIndex);
    this._ui.listBag.array = cards;
    this._ui.imgNull.visible = !cards.length;
  }
}
