/*
 * Builds the cards of the heroes that the run can have, and shows them by camp and star. getCards
 * also serves the shop, whether or not this panel has been opened. The cards are made once, at the
 * first call, and kept.
 */
import type { Card } from '#game';
import { CardCamp, CardTpl, ManagerBase, SysRef, TplTable, UIStage, UITools } from '#game';
import { bazhezhita3UI } from '#views';

/** All heroes that the run can have. */
export class OverLordHeroPool extends ManagerBase<bazhezhita3UI> {
  private _cards: readonly Card[] | null = null;

  constructor() {
    super(bazhezhita3UI);
  }

  /** They belong to nobody. */
  getCards(): Card[] {
    this._cards ??= TplTable.getTbl(CardTpl)
      .getFlattenList()
      .filter(({ overlordVal }) => overlordVal !== 0)
      .flatMap(({ id: baseid }) => SysRef.overlordPagodaBag.newCard({ baseid, onlyid: 0 }) ?? []);
    // Callers get their own array, so sorting it can't disturb the kept one; the cards in it are
    // shared.
    return [...this._cards];
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listCard, _ui.imgArrow);
    for (const tabs of [_ui.tabType, _ui.tabStar]) tabs.on('select', this, this.renderPanel);
    _ui.listCard.on('select', this, (index: number) => {
      const { card } = _ui.listCard.array[index] ?? {};
      // Deselecting lets the same hero be chosen again. Should it raise select itself, index -1
      // finds no card and nothing opens.
      _ui.listCard.selectedIndex = -1;
      if (card) SysRef.overlordPagodaBag.showHero(card);
    });
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = this._ui.tabStar.selectedIndex = 0;
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { listCard, tabStar, tabType } = this._ui;
    if (tabStar.selectedIndex < 0 || tabType.selectedIndex < 0) return;
    const star = SysRef.overlordPagodaBag.getTplByIndex(tabStar.selectedIndex + 1)?.heroStar;
    // Tab 0 looks up index -1, finds undefined and so stands for all camps; tab 1 is the first
    // camp. Star tabs have no such entry: tab 0 is row 1.
    const camp = CardCamp.campArrWithoutRaiden[tabType.selectedIndex - 1];
    listCard.array = this.getCards()
      .filter((card) => card.Star === star && (camp === undefined || card.Camp === camp))
      .map((card) => ({ card }));
  }
}
