/*
 * Keeps the player's choice of a great prize while the list scrolls under it, and sends it when it
 * is confirmed. The caller clears the old ticks and then opens the panel with the rounds; the
 * cells write each tick back here with its box, keyed by the prize's place among all rounds.
 * Closing without confirming sends nothing.
 */
import type { CheckBox, PointerInput } from '#engine';
import { ManagerBase, SendMsgTools, UIStage, UITools } from '#game';
import { huodongzi141UI } from '#views';
import { FlipOperation } from './FlipOperation';
import type { FlipRound } from './flipRounds';

const CHOOSE_FIRST = 793; // 请先选择大奖

/** Chooses the great prize of a round. */
export class OptionFanPaiPanel extends ManagerBase<huodongzi141UI> {
  private _rows: readonly FlipRound[] = [];
  private _loop = 1;
  private _bigprize: { readonly itemid: number; readonly itemcount: number } | null = null;
  /**
   * A cell that is filled again replaces the box under its key, so no prize has two entries.
   */
  private readonly _checkArr = new Map<number, CheckBox>();

  constructor() {
    super(huodongzi141UI);
  }

  open(rows: readonly FlipRound[], loop = 1): void {
    this._rows = rows;
    this._loop = loop;
    this.openMe();
  }

  /** What was ticked last, or null before that. */
  get chosen(): { readonly itemid: number } | null {
    return this._bigprize;
  }
  setBigprize(item: { readonly itemid: number; readonly itemcount: number }): void {
    this._bigprize = item;
  }
  setCheckState(index: number, checkBox: CheckBox): void {
    this._checkArr.set(index, checkBox);
  }
  getCheckState(index: number): CheckBox | null {
    return this._checkArr.get(index) ?? null;
  }
  getAllCheckState(): readonly CheckBox[] {
    return [...this._checkArr.values()];
  }
  clearCheckState(): void {
    this._bigprize = null;
    // Boxes are unticked before they are forgotten, as the cells may come back with other prizes.
    for (const box of this._checkArr.values()) box.selected = false;
    this._checkArr.clear();
  }

  /** Another prize is ticked than the one that lies among the cards. */
  override get holdsEdits(): boolean {
    // A missing prize counts as 0, so with nothing ticked and nothing chosen earlier there is no
    // edit.
    return (this._bigprize?.itemid ?? 0) !== (this._rows[0]?.bigprize?.itemid ?? 0);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.lisgRwd, this._ui.imgTipDown, null, true);
  }

  protected override afterOpen(): void {
    const { lisgRwd } = this._ui;
    lisgRwd.array = this._rows;
    // The rows must be in the list before it scrolls. An unknown round gives -1, which becomes 0,
    // the first row.
    lisgRwd.scrollTo(
      Math.max(
        0,
        this._rows.findIndex(({ loop }) => loop === this._loop),
      ),
    );
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnSure) this._confirm();
    else if (target === this._ui.btnCancel) this.closeMe();
  }

  private _confirm(): void {
    const bigprize = this._bigprize;
    if (!bigprize) {
      SendMsgTools.messageLocalText(CHOOSE_FIRST);
      return;
    }
    this.sendRpcNotice('28.120', { optype: FlipOperation.OP_CONFIRM, bigprize });
    this.closeMe();
  }
}
