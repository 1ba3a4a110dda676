import { ContestField, MapActType, SysRef } from '#game';
import { ArenaQuery } from './ArenaCmd';

/** Rounds after which the arena is marked as a long fight. */
const LONG = 10;

/** Where rivals of the arena fight. */
export class ArenaField extends ContestField {
  protected get act(): number {
    return MapActType.ARENA;
  }

  override get endOpenPanel() {
    return SysRef.arenaManager;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.imgTipArena.visible = this.curRound > LONG;
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    super.handleChlgFinish(isOpenWhenFinish);
    if (this.isOpen) this._ui.imgTipArena.visible = false;
    if (!this.isReplay) return;
    SysRef.arenaManager.openMe();
    this.sendRpcNotice('16.6', { querytype: ArenaQuery.RECORDS });
  }
}
