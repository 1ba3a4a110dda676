/*
 * Asks the player to pay for the end of a wait, then runs the action that the caller handed over.
 * The action rests in one field while the window is open. A click checks the price, empties the
 * field, closes the window and runs the action.
 */
import { GamePlayTpl, ManagerBase, MyLogicData, StrTools, SysRef, Time, UIStage, WealthType } from '#game';
import { yuanlishuijing4UI } from '#views';
import { RealmAsk } from './RealmAsk';

const PRICE = 904; // 共鸣水晶立即结束冷却的鸣玉
const PRICE_TEXT = 626; // &0&鸣玉

/** Offers to end the wait for a place. */
export class LevStateCD extends ManagerBase<yuanlishuijing4UI> {
  private _end: (() => void) | null = null;

  constructor() {
    super(yuanlishuijing4UI);
  }

  ResetCD(camp: number, index: number): void {
    this.ask(() => SysRef.levState.request(RealmAsk.COOL, [camp, index]));
  }

  ask(end: () => void): void {
    this._end = end;
    this.openMe();
  }

  /** Asks when the place still waits, else answers false. `free` is a server second. */
  orElse(free: number, end: () => void): boolean {
    // Seconds become milliseconds for the comparison: free = 100 gives 100000, which still waits
    // at 99999 but no longer at 100000.
    const waits = free * 1000 > Time.nowMs;
    if (waits) this.ask(end);
    return waits;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnDone.on('click', this, () => {
      const cost = { dwBaseId: WealthType.YB, dwCount: GamePlayTpl.queryValueByID(PRICE) };
      // A player who is short keeps both the window and the action, so the same button works
      // later.
      if (MyLogicData.isNotEnough([cost], true)) return;
      const { _end: end } = this;
      // Emptied before the action runs, so another click finds null and asks for nothing twice.
      this._end = null;
      this.closeMe();
      end?.();
    });
  }

  protected override afterOpen(): void {
    this._ui.btnDone.label = StrTools.getLocalText(PRICE_TEXT, [GamePlayTpl.queryValueByID(PRICE)]);
  }
}
