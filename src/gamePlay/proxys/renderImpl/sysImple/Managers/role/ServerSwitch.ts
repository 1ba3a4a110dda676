import { MessageBox, MyLogicData, SendMsgTools, StrTools } from '#game';
import type { gerenxinxiUI } from '#views';
import { LoginInfo } from '../../../../../../game/orv/login/business/LoginInfo';
import type { ServerRecord } from '../../../../../../game/orv/login/business/ServerRecord';
import { ReconnectTip } from '../../../../../../game/orv/login/view/ReconnectTip';
import { ServerSelector } from '../../../../../../game/orv/login/view/ServerSelector';
import { SrvItem } from '../../../../../../game/orv/login/view/SrvItem';
import { TokenLoginView } from '../../../../../../game/orv/login/view/TokenLoginView';
import { OrvRender } from '../../../../../../game/orv/render/OrvRender';
import { Global } from '../../../../../../kelto/framework/Global';
import { PfApi } from '../../../../../../pf/PfApi';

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
      MessageBox.showMsg(getLocalText(395), again, null, getLocalText(396), getLocalText(397), true);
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
