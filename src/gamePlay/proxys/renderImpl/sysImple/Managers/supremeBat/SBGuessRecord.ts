/*
 * Lists the pairings the player has guessed on. `OpenPanel` keeps the list and either redraws the
 * open window or opens it, and `afterOpen` then draws. While open it keeps asking for the history;
 * the answers come back through `FactionSuremeManager`, which calls `OpenPanel` again.
 */
import { ManagerBase, UIStage } from '#game';
import type { stCampSupremeBattleInfo } from '#netData';
import { zhenyingzhizun9UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { SupremeAsk } from './supremeRules';

/** The player's guesses, the latest first. */
export class SBGuessRecord extends ManagerBase<zhenyingzhizun9UI> {
  private data: readonly stCampSupremeBattleInfo[] = [];

  constructor() {
    super(zhenyingzhizun9UI);
  }

  OpenPanel(list: readonly stCampSupremeBattleInfo[]): void {
    this.data = list;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.GuessHistory });
  }

  private _render(): void {
    // Numbered in the order of arrival, then turned round: three guesses show as 3, 2, 1. The
    // copies leave the message's own battles untouched.
    this._ui.listRcd.array = this.data.map((battle, i) => ({ ...battle, id: i + 1 })).sort((a, b) => b.id - a.id);
    this._ui.imgNull.visible = !this.data.length;
  }
}
