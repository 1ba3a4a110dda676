/*
 * Edits the wish list in a copy, apart from the one last saved. Taps on heroes change the copy,
 * and saving sends it to the server, passes it to the shop and closes the window. Messages from
 * the server renew the saved list, and the copy too unless edits are open.
 */
import type { Card } from '#game';
import { CardCamp, ManagerBase, SendMsgTools, SysRef, UIStage } from '#game';
import { bazhezhita41UI } from '#views';
import { WISH_STAR } from './OverLordHeroShop';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { MOST_WISHES, ShopOper } from './pagodaRules';

const FULL = 134; // 最多选择六位心愿英雄
const SAVED = 754; // 心愿已保存

/** Chooses the heroes that the shop is to have more often. */
export class OverLordWishHero extends ManagerBase<bazhezhita41UI> {
  private _cardTpls: readonly Card[] = [];
  /** Signs being edited, and those last saved. */
  private _wishCard: readonly number[] = [];
  private _wishData: readonly number[] = [];

  constructor() {
    super(bazhezhita41UI);
  }

  protected override initManager(): void {
    this.follow({
      // Edits survive a message that repeats the saved wishes; one with different wishes replaces
      // them.
      [OverLordPagodaCmd.MSG_OVERLORDPAGODA_HERO]: ({ wishhero }) => {
        // It comes with each change of the shop, too.
        const isEdited = this.holdsEdits && `${wishhero}` === `${this._wishData}`;
        this._wishData = [...wishhero];
        // Sharing the array is harmless because edits build a new one instead of changing it in
        // place.
        if (!isEdited) this._wishCard = this._wishData;
        if (this.isOpen) this._render();
      },
    });
  }

  override get holdsEdits(): boolean {
    // Order counts: removing 11 from 11,12 and adding it again gives 12,11, which is still an
    // edit.
    return this.isOpen && `${this._wishCard}` !== `${this._wishData}`;
  }

  isInWishArr(sign: number): boolean {
    return this._wishCard.includes(sign);
  }

  setInSelectCard({ Sign }: Card): void {
    // Removal is tried first, so a full list can still be thinned out.
    if (this.isInWishArr(Sign)) this._wishCard = this._wishCard.filter((sign) => sign !== Sign);
    else if (this._wishCard.length < MOST_WISHES) this._wishCard = [...this._wishCard, Sign];
    else SendMsgTools.messageLocalText(FULL);
    this._ui.listWish.refresh();
    this._renderCount();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
    this._ui.bthSave.on('click', this, this._save);
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = 0;
    // Opening starts from the saved wishes, dropping whatever was left unsaved.
    this._wishCard = [...this._wishData];
    this._cardTpls = SysRef.overlordHeroPool.getCards().filter(({ Star }) => Star === WISH_STAR);
    this._render();
  }

  private _render(): void {
    const { listWish, tabType } = this._ui;
    // The first tab gives index -1, hence undefined, which lets all camps through.
    const camp = CardCamp.campArrWithoutRaiden[tabType.selectedIndex - 1];
    listWish.array = this._cardTpls.filter(({ Camp }) => camp === undefined || Camp === camp).map((card) => ({ card }));
    this._renderCount();
  }

  private _renderCount(): void {
    this._ui.labTip.text = `已选${this._wishCard.length}/${MOST_WISHES}`;
  }

  private _save(): void {
    // Set before closing, so that holdsEdits is already false by then.
    this._wishData = [...this._wishCard];
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, {
      ntype: ShopOper.SET_WISH,
      parms: [...this._wishCard],
    });
    SysRef.overlordHeroShop.updataWishCard(this._wishCard);
    SendMsgTools.messageLocalText(SAVED);
    this.closeMe();
  }
}
