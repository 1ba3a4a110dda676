import { localStore } from '#engine';
import { Global } from '#src/kelto/framework/Global';
import { PfApi } from '#src/pf/PfApi';
import { LoaderTask } from '../../resource/loader/impl/LoaderTask';
import { startText } from '../render/sysTools/utils/startText';
import { LoginInfo } from './business/LoginInfo';
import { takeServer } from './business/restart';
import type { ServerList, ServerRecord } from './business/ServerRecord';
import { isNewPlayer } from './business/ServerRecord';
import { querySrvList } from './business/serverList';
import { answerLater } from './view/answerLater';
import { LoginMessage } from './view/LoginMessage';
import { TokenLoginView } from './view/TokenLoginView';
import { whenDrawable } from './view/whenDrawable';

interface Owner {
  handleLoginClick(server: ServerRecord): void;
  send(name: 'throwStatistics', body: { event: number; param1: number }): void;
}

/** From the server list to the server that the player enters. */
export class ServerChoice {
  private _tokenLoginView: TokenLoginView | null = null;

  constructor(private readonly _owner: Owner) {}

  /** Asks for the account's servers; testers get theirs. */
  ask(): void {
    const ask = (): void => this.ask();
    const again = (): void =>
      answerLater(LoginMessage.ask(startText(512 /* 网络超时，请重试 */), ask, undefined, false), ask);
    if (LoginInfo.test) querySrvList('test', (list) => this.testSrvBack(list), again);
    else querySrvList('his', (list) => this.loginHisBack(list), again);
  }

  loginHisBack(list: ServerList): void {
    TokenLoginView.loginHis = list;
    const chosen = takeServer();
    if (chosen) {
      this._owner.handleLoginClick(chosen);
      return;
    }
    this.checkEnterGame(list, (goesOn) => {
      if (!goesOn) return;
      LoginInfo.newPlayer = isNewPlayer(list);
      if (LoginInfo.newPlayer) this.recSrvBack(list);
      else this._show(list);
    });
  }

  recSrvBack(list: ServerList): void {
    TokenLoginView.loginHis = list;
    this._owner.send('throwStatistics', { event: 25, param1: list.data.length });
    if (list.data.length) this._show(list);
    else LoginMessage.show(startText(498 /* 服务器尚未开放 */), () => PfApi.getMe().reloadGame());
  }

  testSrvBack(list: ServerList): void {
    TokenLoginView.loginHis = list;
    if (list.data.length) this._show(list);
    else
      LoginMessage.show(startText(412 /* 版本过旧，请更新后再来。当前版本： */) + Global.CVER, () =>
        PfApi.getMe().reloadGame(),
      );
  }

  /** Players who come back to a server of the new version must run it. */
  checkEnterGame(list: ServerList, done: (goesOn: boolean) => void): void {
    const pf = PfApi.getMe();
    const isOutdated =
      pf.canSwitchVersion &&
      !isNewPlayer(list) &&
      list.data.some(({ versionType = 0 }) => versionType > 0) &&
      Global.versionType === 0 &&
      !localStore.get('versionType');
    if (isOutdated) {
      pf.setVersionType(1);
      pf.reloadGame();
    }
    done(!isOutdated);
  }

  /** While the account logs in, the loading view shows; if it can't, the player chooses again. */
  hide(): void {
    if (this._tokenLoginView) this._tokenLoginView.visible = false;
  }

  showAgain(): void {
    const list = TokenLoginView.loginHis;
    if (!list) return;
    if (this._tokenLoginView) this._tokenLoginView.visible = true;
    else this._show(list, LoginInfo.srvCfg, false);
  }

  /** The player wants to try the chosen server once more. */
  enterAgain(): void {
    const { srvCfg } = LoginInfo;
    if (this._tokenLoginView) this._tokenLoginView.enterGame();
    else if (srvCfg) this._owner.handleLoginClick(srvCfg);
  }

  close(): void {
    LoaderTask.letGo(this);
    this._tokenLoginView?.destroy();
    this._tokenLoginView = null;
  }

  /** Unless the player has chosen, the first server is the one to enter. */
  private _show(list: ServerList, chosen: ServerRecord | null = null, mayEnter = true): void {
    LoginInfo.srvCfg = chosen ?? list.data[0] ?? null;
    whenDrawable(this, () => this._open(list, mayEnter));
  }

  /** Without `mayEnter` it waits for the player, also where launch settings let it enter by itself. */
  private _open(list: ServerList, mayEnter: boolean): void {
    if (!this._tokenLoginView) {
      const view = new TokenLoginView();
      this._tokenLoginView = view;
      view.on('login_click', this._owner, this._owner.handleLoginClick);
      LoginMessage.layer.addChild(view);
    }
    this._tokenLoginView.loginHisBack(list, mayEnter);
  }
}
