/*
 * Leads the player through binding a phone number: get a code, send it in with the number, then
 * claim the reward. _showBound switches between the box for verifying and the one for claiming.
 * PfApi answers through callbacks, which may come after the panel has closed, so those that redraw
 * it check isOpen first.
 */
import {
  BtnID,
  ManagerBase,
  SendMsgTools,
  StrTools,
  SysRef,
  showInRow,
  TimerCountMode,
  TimerServer,
  TplTable,
} from '#game';
import { PfApi } from '#src/pf/PfApi';
import { bangdingshoujiUI } from '#views';
import { PFActTpl } from './PFActTpl';

const REWARD = 107;
/** Ms until another code can be had. */
const PAUSE = 60_000;
const AGAIN = 2358; // [s]秒后重新获取
const GET_CODE = 2359; // 获取验证码
const NO_PHONE = 2360; // 请输入手机号
const SENT = 2361; // 验证码已发送
const NOT_SENT = 2362; // 验证码发送失败：&0&
const NO_CODE = 2363; // 请输入验证码
const WRONG = 2364; // 验证失败：&0&

/** A reward for binding a phone number to the account. */
export class BindPhoneManager extends ManagerBase<bangdingshoujiUI> {
  /**
   * Belongs to the manager and not to one opening; initPanel ties it to the button.
   */
  private readonly _pause = new TimerServer(TimerCountMode.COUNT_DOWN, true);

  constructor() {
    super(bangdingshoujiUI);
  }

  protected override initManager(): void {
    this.follow({ perksChanged: this.checkShowIcon });
  }

  /**
   * The entrance goes away once the reward is claimed, not when the phone is bound, so a bound
   * player can still come back for it.
   */
  checkShowIcon(): void {
    const shows = PfApi.getMe().showBindPhone && !SysRef.vipServiceManager.rwdGot(REWARD);
    SysRef.actEntranceManager.setBtnState(BtnID.BIND_PHONE, shows, this);
  }

  private get _tpl(): PFActTpl | null {
    return TplTable.getTbl(PFActTpl).getTplInfo(REWARD);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    for (const list of [_ui.listRwd, _ui.listRwdPrev]) showInRow(list, SysRef.vipServiceManager.itemsOf(this._tpl));
    // While time is left the button is disabled and counts down; at 0 it can be tapped again and
    // gets its first label back.
    this._pause.timerListener = (rest) => {
      const again = TimerServer.formatSeconds(StrTools.getLocalText(AGAIN), rest);
      _ui.btnGetCode.label = rest > 0 ? again : StrTools.getLocalText(GET_CODE);
      _ui.btnGetCode.disabled = rest > 0;
    };
    _ui.btnGetCode.on('click', this, this._getCode);
    _ui.btnVerify.on('click', this, this._verify);
    _ui.btnGetRwd.on('click', this, () => {
      if (this._tpl) SysRef.vipServiceManager.sendOper(this._tpl);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    // Shows the form until the answer is there, so a number from an earlier opening doesn't
    // linger.
    this._showBound('');
    PfApi.getMe().checkPhoneVerified((isBound, phone) => {
      if (this.isOpen) this._showBound(isBound ? phone : '');
    });
  }

  /**
   * Empty text stands for not bound and brings up the form.
   */
  private _showBound(phone: string): void {
    const { boxGetRwd, boxVerify, labPhone } = this._ui;
    boxGetRwd.visible = phone !== '';
    boxVerify.visible = !boxGetRwd.visible;
    labPhone.text = phone;
  }

  private _getCode(): void {
    const { text: phone } = this._ui.inPhoneNum;
    if (!phone) {
      SendMsgTools.messageLocalText(NO_PHONE);
      return;
    }
    PfApi.getMe().getPhoneVeriCode(phone, (ok, code) => {
      // Only the failure text has a place for a value, which the callback's second argument fills.
      SendMsgTools.messageLocalText(ok ? SENT : NOT_SENT, ok ? [] : [code]);
      // Starts only after a code was sent, so a failed try can be repeated at once.
      if (ok) this._pause.startCount(PAUSE);
    });
  }

  private _verify(): void {
    const { inPhoneNum, inVeriCode } = this._ui;
    const phone = inPhoneNum.text;
    const code = inVeriCode.text;
    if (!phone || !code) {
      // The phone comes first: with both fields empty the player is asked for the number, and for
      // the code only once a number is there.
      SendMsgTools.messageLocalText(phone ? NO_CODE : NO_PHONE);
      return;
    }
    PfApi.getMe().veriPhone(phone, code, (ok, reason) => {
      // A failure is told even with the panel closed. A success needs no redraw then, since
      // afterOpen asks for the state again.
      if (!ok) SendMsgTools.messageLocalText(WRONG, [reason]);
      else if (this.isOpen) this._showBound(phone);
    });
  }
}
