import { MessageBox, MyLogicData, SendMsgTools, StrTools, Texts } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { ServerRecord } from '#src/game/orv/login/business/ServerRecord';
import { ReconnectTip } from '#src/game/orv/login/view/ReconnectTip';
import { ServerSelector } from '#src/game/orv/login/view/ServerSelector';
import { SrvItem } from '#src/game/orv/login/view/SrvItem';
import { TokenLoginView } from '#src/game/orv/login/view/TokenLoginView';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { Global } from '#src/kelto/framework/Global';
import { PfApi } from '#src/pf/PfApi';
import type { gerenxinxiUI } from '#views';

/** Takes the player to another server without a new start. */
export class ServerSwitch {
  readonly selector: ServerSelector;

  /** `leave` runs when the player has no role there: what is open belongs to the old one. */
  constructor(
    private readonly _view: gerenxinxiUI,
    private readonly _leave: () => void,
  ) {
    this.selector = new ServerSelector(_view, (server) => this.checkLoginSrv(server));
  }

  open(): void {
    const { loginHis } = TokenLoginView;
    if (loginHis) this.selector.show(loginHis);
    this._view.boxSelector.visible = loginHis !== null;
  }

  checkLoginSrv(server: ServerRecord): void {
    if (Global.CVER === 'HARDCORE') LoginInfo.setStorage(TokenLoginView.agreeID, '1');
    const { getLocalText } = StrTools;
    if (SrvItem.isMaintain(server.state)) SendMsgTools.messageLocalText(394);
    else if (SrvItem.isClosed(server.state)) {
      const again = (): void => PfApi.getMe().reloadGame();
      MessageBox.showMsg(getLocalText(395), again, null, getLocalText(Texts.HINT), getLocalText(Texts.CONFIRM), true);
    } else
      TokenLoginView.queryServerCanLogin(server.id, (can) => {
        if (can === 0) SendMsgTools.messageLocalText(398);
        // The service has not answered.
        else if (Number.isNaN(can)) SendMsgTools.messageLocalText(512);
        else this._enter(server);
      });
  }

  private _enter(server: ServerRecord): void {
    ReconnectTip.ReconnectFail = false;
    ReconnectTip.IsChangeServer = true;
    if (!server.rolename) this._leave();
    OrvRender.orvLogin.aimAt(server);
    MyLogicData.data.bag.resetBagData();
    ReconnectTip.getMe().checkReconnect(true);
  }
}
