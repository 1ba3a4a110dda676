import { ManagerBase, MessageBox, SendMsgTools, StrTools, UIStage } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { zhuxiaoUI } from '#views';

const DELETED = 200;

/** Deletes the account, after the player has agreed and said so twice. */
export class DelAccountTip extends ManagerBase<zhuxiaoUI> {
  constructor() {
    super(zhuxiaoUI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnDel.on('click', this, this._ask);
  }

  /** Nobody has agreed before they have read it. */
  protected override afterOpen(): void {
    this._ui.cAgree.selected = false;
  }

  private _ask(): void {
    if (this._ui.cAgree.selected)
      MessageBox.showMsg(StrTools.getLocalText(2419 /* 注销后账号和全部角色都无法找回，确定注销吗？ */), () =>
        this._delete(),
      );
    else SendMsgTools.messageLocalText(2418 /* 请先阅读并勾选注销须知 */);
  }

  private _delete(): void {
    const { qid: openID, sign, time } = LoginInfo;
    PfApi.tell((channel) => channel.sendLogout());
    PfApi.getMe().sdkLogOut();
    // The signature of the login shows the service that it is the player who asks.
    // An answer that is lost may have been a yes.
    const isUnclear = (): void => SendMsgTools.message('注销还没有得到确认，请重新登录查看');
    const answered = (reply: unknown): void => {
      if ((reply as { code?: unknown } | null)?.code === DELETED) PfApi.getMe().reloadGame();
      else isUnclear();
    };
    SimAPI.POST(GameArgs.urlLogoff, JSON.stringify({ openID, sign, time }), answered, isUnclear);
  }
}
