/*
 * Lets the player pick a hero for one sub-tab of the growth gifts. `showPanel` notes the sub-tab,
 * and `afterOpen` takes over the pick that GrowthGiftManager holds. Taps change only `_chosen`;
 * `btnSure` hands the card to the manager, which also asks for the lock. Closing clears `_chosen`,
 * so an unconfirmed pick is lost.
 */
import type { AnyCard } from '#game';
import { CardCamp, ManagerBase, SendMsgTools, SysRef, UIStage } from '#game';
import { yingxiongbeibao1UI } from '#views';
import { heroesOf } from './growthTiers';

const CHOOSE_FIRST = 2161; // 请先选择一位英雄

/** Chooses the hero whose stars are rewarded. */
export class CusGrowSelector extends ManagerBase<yingxiongbeibao1UI> {
  private _subTab = 1;
  private readonly _chosen = new Map<number, AnyCard>();

  constructor() {
    super(yingxiongbeibao1UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.size > 0;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
  }

  showPanel(subTab: number): void {
    // Noted before opening, because `afterOpen` reads it.
    this._subTab = subTab;
    this.openMe();
  }

  getSelectedCard(subTab: number): AnyCard | null {
    return this._chosen.get(subTab) ?? null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.tabCamp.on('select', this, () => this._render());
    _ui.listHero.on('select', this, (index: number) => {
      // An index without a card, such as -1, leaves the earlier pick as it was.
      const card = _ui.listHero.array[index];
      if (card) this._chosen.set(this._subTab, card as AnyCard);
    });
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnSure.on('click', this, this._choose);
  }

  protected override afterOpen(): void {
    const picked = SysRef.growthGiftManager.getSelectCusCard(this._subTab);
    if (picked) this._chosen.set(this._subTab, picked);
    this._ui.tabCamp.selectedIndex = 0;
    this._render();
  }

  protected override afterClose(): void {
    this._chosen.clear();
  }

  private _render(): void {
    const { listHero, tabCamp } = this._ui;
    // Tab 0 shows all camps and shifts the others by one: tab 2 reads `campArr[1]`.
    const camp = tabCamp.selectedIndex > 0 ? CardCamp.campArr[tabCamp.selectedIndex - 1] : CardCamp.ALL;
    const heroes = heroesOf(this._subTab, camp);
    const sign = this.getSelectedCard(this._subTab)?.Sign;
    listHero.array = heroes;
    // Matched by Sign, so another card of the same hero is marked too; -1 marks none when the pick
    // belongs to a different camp.
    listHero.selectedIndex = heroes.findIndex((card) => card.Sign === sign);
  }

  private _choose(): void {
    const card = this.getSelectedCard(this._subTab);
    if (!card) {
      SendMsgTools.messageLocalText(CHOOSE_FIRST);
      return;
    }
    SysRef.growthGiftManager.setSelectCusCard(this._subTab, card);
    this.closeMe();
  }
}
