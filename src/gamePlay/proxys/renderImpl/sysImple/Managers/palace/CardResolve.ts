import type { Card } from '#game';
import { CardPanel, ItemTool, ManagerBase, StrTools, SysRef, showReturns, UIStage } from '#game';
import { yingxiongchongshengUI } from '#views';
import { resolvedItems } from './resolvedItems';

const TITLE = 956; // 英雄分解
const DESC = 957; // 分解后英雄将离开，并返还以下材料
const DONE = 958; // 分解

/** Asks before a hero is split up, and shows what it becomes. */
export class CardResolve extends ManagerBase<yingxiongchongshengUI> {
  private _card: Card | null = null;

  constructor() {
    super(yingxiongchongshengUI);
  }

  open(card: Card): void {
    this._card = card;
    this.openMe();
  }

  /** Only the player's own, and not all of those. The palace does it, once it is open. */
  isResolve({ OnlyID, own }: Card): boolean {
    const { cardPalaceMan, funcopenManager } = SysRef;
    return OnlyID !== 0 && !!own.Tpl?.resolveItem && funcopenManager.sysAvailable(cardPalaceMan.FUN_ID);
  }

  override beforeOpen(): boolean {
    return this._card !== null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.bflTitle.text = StrTools.getLocalText(TITLE);
    _ui.labDesc.text = StrTools.getLocalText(DESC);
    _ui.btnDone.label = StrTools.getLocalText(DONE);
    _ui.htmlDesc.visible = _ui.boxCost.visible = false;
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnDone.on('click', this, this._resolve);
  }

  protected override afterOpen(): void {
    if (this._card) showReturns(this._ui, ItemTool.srv2Client(resolvedItems(this._card)));
  }

  private _resolve(): void {
    const { _card: card } = this;
    if (!card) return;
    // A second tap finds nothing to split.
    this._card = null;
    this.sendRpcNotice('3.187', { cardonlyid: [card.OnlyID] });
    this.closeMe();
    CardPanel.getMe().closeMe();
  }
}
