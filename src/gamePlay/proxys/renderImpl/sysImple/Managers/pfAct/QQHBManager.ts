/*
 * Keeps the last state that the server told of the red packet, and derives from it the entrance
 * button, the red dot, the sorted tasks and the panel. A '28.141' notice replaces that state and
 * refreshes them. Withdrawals go out as '28.142'; the answer only brings messages, so money and
 * tasks change with the next state.
 */
import type { PointerInput } from '#engine';
import { BtnID, ManagerBase, RDBinder, SendMsgTools, StrTools, SysRef, Texts, TplTable, UIStage } from '#game';
import type { stShouQSprintTask, stShouQTaskPrize } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { shouq1UI } from '#views';
import { QQHBLogPanel } from './QQHBLogPanel';
import type { PacketTask } from './QQHBTaskCell';
import { QQNewYearTpl } from './QQNewYearTpl';

const FEN = 100;
const WITHDRAW = 1;
/** The text after a withdrawal. */
const SENT = 67628000; // 红包已提现，请到平台钱包查看
/** The red dot of the icon. */
const DOT = 67628000;

/** Tasks of the New Year put money into a red packet, which the host pays out. */
export class QQHBManager extends ManagerBase<shouq1UI> {
  state: stShouQSprintTask | null = null;

  constructor() {
    super(shouq1UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.141': this._told,
      '28.142': this._answered,
      '28.143': ({ errcode }) => errcode && SendMsgTools.msgByOper('28.143', errcode),
      '28.29': this.closeMe,
    });
  }

  /** Those to claim first, those that were claimed last. */
  get tasks(): readonly PacketTask[] {
    // Ready tasks rank 0, unfinished ones 1 and claimed ones 2; equal ranks go by id. With 3 done
    // of 5, Number(3 < 5) gives 1.
    const placeOf = ({ count, hasGot, tpl }: PacketTask): number => (hasGot ? 2 : Number(count < tpl.reqNum));
    return TplTable.getTbl(QQNewYearTpl)
      .getFlattenList()
      .map((tpl) => {
        // A task that the state does not mention, or any task before the first state, counts as
        // unclaimed with nothing done.
        const told = this.state?.task.find(({ val1 }) => val1 === tpl.id);
        return { tpl, count: told?.val3 ?? 0, hasGot: !!told?.val2 };
      })
      .toSorted((a, b) => placeOf(a) - placeOf(b) || a.tpl.id - b.tpl.id);
  }

  override beforeOpen(): boolean {
    return this._isOn && super.beforeOpen();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnLog) QQHBLogPanel.getMe().openMe();
    else if (target === this._ui.btnDraw) this.sendRpcNotice('28.142', { optype: WITHDRAW });
  }

  private get _isOn(): boolean {
    return !!this.state?.isopen && PfApi.getMe().hasExclusiveGifts;
  }

  private _told(state: stShouQSprintTask): void {
    this.state = state;
    const waits = this.tasks.some(({ count, hasGot, tpl }) => !hasGot && count >= tpl.reqNum);
    RDBinder.sendTip(this, DOT, this._isOn && waits);
    SysRef.actEntranceManager.setBtnState(BtnID.SHOU_Q, this._isOn, this);
    // An open panel closes as soon as the event is off, and is redrawn otherwise.
    if (!this._isOn) this.closeMe();
    else if (this.isOpen) this._render();
  }

  private _answered({ errcode, optype }: stShouQTaskPrize): void {
    SendMsgTools.msgByOper('28.142', errcode);
    // Claims of tasks use '28.142' too, so optype decides whether the text about a withdrawal
    // fits.
    if (errcode === 0 && optype === WITHDRAW) SendMsgTools.messageLocalText(SENT);
  }

  private _render(): void {
    const { rmb = 0 } = this.state ?? {};
    this._ui.labMoney.text = StrTools.getLocalText(Texts.YUAN, [rmb / FEN]);
    this._ui.btnDraw.disabled = rmb === 0;
    this._ui.listTask.array = this.tasks;
  }
}
