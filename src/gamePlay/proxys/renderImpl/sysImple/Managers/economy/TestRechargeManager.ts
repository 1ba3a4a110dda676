import { HttpRequest, onReset } from '#engine';
import { ManagerBase, MyLogicData, ReChargeTpl, SendMsgTools, StrTools, Texts, UIStage } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Global } from '#src/kelto/framework/Global';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { chongzhiceshiUI } from '#views';
import { EconomySrv } from './EconomySrv';

const REQUIRED_LEVEL = 1;

/** Sells for test money, so that offers can be tried without a channel. */
export class TestRechargeManager extends ManagerBase<chongzhiceshiUI> {
  /** Server seconds of the last confirmation. */
  static _lastTime = 0;
  private _goodsTpl: ReChargeTpl | null = null;
  private _exts = '';
  /** The server's number for what was tapped: that is what comes, though it may be paid after midnight. */
  private _order: unknown = null;

  constructor() {
    super(chongzhiceshiUI);
  }

  protected override initManager(): void {
    PfApi.testPay = ({ id }, exts) => this.recharge(ReChargeTpl.queryByID(id)!, exts);
  }

  recharge(goodsTpl: ReChargeTpl, exts = ''): void {
    this._goodsTpl = goodsTpl;
    this._exts = exts;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnConfirm.on('click', this, () => this._confirm(true));
    _ui.btnFail.on('click', this, () => this._confirm(false));
  }

  protected override afterOpen(): void {
    const { _goodsTpl: goods, _ui } = this;
    if (!goods) return;
    this._order = null;
    _ui.labGoodsName.text = goods.desc || goods.name;
    _ui.labRMB.text = StrTools.getLocalText(Texts.YUAN, [goods.needMoney]);
    _ui.labRestRMB.text = '';
    const order = { goodsid: goods.id, roleid: LoginInfo.loginOnlyID, exts: this._exts };
    this._ask(GameArgs.urlGetBalance, order, (reply) => {
      const { balance, cmd, order: number } = reply ?? {};
      if (goods === this._goodsTpl) this._order = number;
      if (cmd === 1) _ui.labRestRMB.text = StrTools.getLocalText(Texts.YUAN, [Number(balance)]);
      else SendMsgTools.message('获取测试金余额失败');
    });
  }

  /** `pays` false tries what players see when a payment fails. */
  private _confirm(pays: boolean): void {
    const { _exts: exts, _goodsTpl: goods } = this;
    const before = TestRechargeManager._lastTime;
    const now = MyLogicData.data.srvSysSec;
    TestRechargeManager._lastTime = now;
    if (MyLogicData.getLevel() < REQUIRED_LEVEL) SendMsgTools.message(`${REQUIRED_LEVEL}级后才能使用`);
    else if (goods && now - before >= 1) {
      const { loginOnlyID: roleid, loginRole: rolename } = LoginInfo;
      // Browsers may send a request again when the line breaks: its number keeps it one payment.
      const order = this._order ?? `${roleid}_${goods.id}_${now}`;
      this._ask(GameArgs.urlPayCallback, { goodsid: goods.id, rolename, roleid, exts, pays, order }, (reply) =>
        SendMsgTools.message(typeof reply?.body === 'string' ? reply.body : '付款没有得到答复，到账后会自动显示'),
      );
      EconomySrv.paid();
      this.closeMe();
    }
  }

  /** Null when no answer came: then only the game server knows. */
  private _ask(url: string, more: object, answered: (reply: Readonly<Record<string, unknown>> | null) => void): void {
    const { qidWithOS: openid, zoneID: serverid } = LoginInfo;
    const request = new HttpRequest();
    request.once('complete', this, (reply) => answered(reply as Readonly<Record<string, unknown>> | null));
    request.once('error', this, () => answered(null));
    request.send(url, JSON.stringify({ openid, serverid, cver: Global.CVER, ...more }), 'post', 'json');
  }
}

onReset(() => {
  TestRechargeManager._lastTime = 0;
});
