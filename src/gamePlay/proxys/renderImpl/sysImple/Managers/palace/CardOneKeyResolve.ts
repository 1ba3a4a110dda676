import type { Card } from '#game';
import { CardTool, ManagerBase, QueryTools, SysRef, showReturns, UIStage } from '#game';
import { yingxiongchaifenUI } from '#views';
import { resolvedItems } from './resolvedItems';

const PLAINEST = 0;

/** Splits up all plain heroes that nobody has raised yet. */
export class CardOneKeyResolve extends ManagerBase<yingxiongchaifenUI> {
  private _cards: readonly Card[] = [];

  constructor() {
    super(yingxiongchaifenUI);
  }

  /** Free heroes of the plainest quality at level 1. */
  getOneKeyResovleCards(): readonly Card[] {
    return CardTool.getCards().filter(
      (card) =>
        card.Tpl.quality === PLAINEST && card.Level === 1 && SysRef.cardResolve.isResolve(card) && card.disOper() === 0,
    );
  }

  open(): void {
    this.openMe();
  }

  override beforeOpen(): boolean {
    this._cards = this.getOneKeyResovleCards();
    return this._cards.length > 0;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnDone.on('click', this, this._resolve);
  }

  protected override afterOpen(): void {
    // Nobody sees them here, and others may be marked on the page.
    this._ui.labDesc.text = `${this._cards.length}位1级的凡品英雄将离开，并返还以下材料`;
    const items = this._cards.flatMap(resolvedItems);
    showReturns(
      this._ui,
      QueryTools.mergeItems(items.map(({ itemid, itemcount }) => ({ dwBaseId: itemid, dwCount: itemcount }))),
    );
  }

  private _resolve(): void {
    const { _cards: cards } = this;
    // A second tap finds nothing to split.
    this._cards = [];
    if (cards.length) this.sendRpcNotice('3.187', { cardonlyid: cards.map(({ OnlyID }) => OnlyID) });
    this.closeMe();
  }
}
