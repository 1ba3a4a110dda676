/*
 * Shows the ten waiting draws by their best card next to the four slots, and lets the player look
 * at them or draw again. The manager opens it with showMe and passes later draws to freshMe, which
 * redraws the new card and the points but leaves the slots as they were given. It doesn't close
 * itself after a replacement: the manager does that when a sync has no more waiting draws.
 */
import { heroPicture, ManagerBase, SysRef, UIStage } from '#game';
import type { pbQianChouResult } from '#netData';
import { tishi01UI } from '#views';
import type { KeptDraws } from './QianChouCell';

/** Ten new draws beside the four slots: they may take the place of one, or the player draws on. */
export class QianChouTiHuan extends ManagerBase<tishi01UI> {
  private _selectInfo: pbQianChouResult | null = null;
  private _nowCardArr: readonly KeptDraws[] = [];

  constructor() {
    super(tishi01UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    // Drawing again spends points while the window stays open, so the number must follow.
    this.followOpen({ updateBagWealth: this._renderNew });
  }

  showMe(selectInfo: pbQianChouResult | null, nowCardArr: readonly KeptDraws[]): void {
    this._selectInfo = selectInfo;
    this._nowCardArr = nowCardArr;
    this.openMe();
  }

  freshMe(selectInfo: pbQianChouResult | null): void {
    this._selectInfo = selectInfo;
    // The draws are stored in any case, but the nodes are touched only while the window is open.
    if (this.isOpen) this._renderNew();
  }

  protected override initPanel(): void {
    const { goOnBtn, selectFdj } = this._ui;
    UIStage.getMe().setFree(this);
    goOnBtn.on('click', this, () => this._draws.openChouKa());
    selectFdj.on('click', this, () => {
      if (this._selectInfo) this._draws.openShiLian(this._selectInfo, true);
    });
  }

  private get _draws() {
    return SysRef.qianchouFrame.qianchouManager;
  }

  protected override afterOpen(): void {
    this._renderNew();
    this._ui.list.array = this._nowCardArr;
  }

  private _renderNew(): void {
    const { priceNum, selectCard, selectCardName, selectFdj } = this._ui;
    const card = this._draws.getDataCardInfoByItems(this._selectInfo);
    selectCard.visible = selectFdj.visible = !!card;
    if (card) selectCard.dataSource = heroPicture(card);
    selectCardName.text = card?.name ?? '';
    priceNum.text = `${this._draws.resNum}/${this._draws.needResNum}`;
  }
}
