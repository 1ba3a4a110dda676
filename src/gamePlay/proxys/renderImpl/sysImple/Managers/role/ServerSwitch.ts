import { MessageBox, SendMsgTools, StrTools } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { restartOn, restartToChoose } from '#src/game/orv/login/business/restart';
import type { ServerRecord } from '#src/game/orv/login/business/ServerRecord';
import { ServerSelector } from '#src/game/orv/login/view/ServerSelector';
import { SrvItem } from '#src/game/orv/login/view/SrvItem';
import { TokenLoginView } from '#src/game/orv/login/view/TokenLoginView';
import { Global } from '#src/kelto/framework/Global';
import type { gerenxinxiUI } from '#views';

/** Takes the player to another server. */
export class ServerSwitch {
  readonly selector: ServerSelector;

  constructor(private readonly _view: gerenxinxiUI) {
    this.selector = new ServerSelector(_view, (server) => this.checkLoginSrv(server));
  }

  open(): void {
    const { loginHis } = TokenLoginView;
    if (loginHis) this.selector.show(loginHis);
    this.selector.renew();
    this._view.boxSelector.visible = loginHis !== null;
  }

  checkLoginSrv(server: ServerRecord): void {
    if (Global.CVER === 'HARDCORE') LoginInfo.setStorage(TokenLoginView.agreeID, '1');
    const { getLocalText } = StrTools;
    if (SrvItem.isMaintain(server.state)) SendMsgTools.messageLocalText(394 /* 服务器维护中，请稍后再来 */);
    else if (SrvItem.isClosed(server.state)) {
      const text = getLocalText(395 /* 服务器已关闭，请选择其他服务器 */);
      MessageBox.ask(text, { sure: restartToChoose, onlyBtn: true });
    } else
      TokenLoginView.queryServerCanLogin(server.id, (can) => {
        if (can === 0) SendMsgTools.messageLocalText(398 /* 该服务器暂时无法进入，请稍后再试 */);
        // The service has not answered.
        else if (Number.isNaN(can)) SendMsgTools.messageLocalText(512 /* 网络超时，请重试 */);
        else restartOn(server);
      });
  }
}
