import { mainLoop, Tween, timer } from '#engine';
import { GamePlay } from '#src/game/GamePlay';
import { single } from '#src/kelto/framework/single';
import { PfApi } from '#src/pf/PfApi';
import { duanxianUI } from '#startViews';
import type { INoticeFollower } from '../../render/INoticeFollower';
import type { Notice } from '../../render/Notices';
import { OrvRender } from '../../render/OrvRender';
import type { StartTextId } from '../../render/sysTools/utils/startText';
import { startText } from '../../render/sysTools/utils/startText';
import { LoginInfo } from '../business/LoginInfo';
import { LoginMessage } from './LoginMessage';

/** Ms between the loss and the first try: servers that start again need a moment. */
const PAUSE = 1000;
/** Ms from a failure until the next try. */
const LATER = 10_000;

const playsAlone = (): boolean => !!GamePlay.code?.loginScreens.playsAlone;

/** Brings a player back whose connection was lost, as soon as the servers can be reached: by itself, or at once by a tap. */
export class ReconnectTip implements INoticeFollower {
  private _view: duanxianUI | null = null;
  private _isTrying = false;
  private _isOver = false;

  static getMe(): ReconnectTip {
    return single(ReconnectTip);
  }

  /** The servers have sent the player away. */
  get isOver(): boolean {
    return this._isOver;
  }

  get isTrying(): boolean {
    return this._isTrying;
  }

  /** Nobody is in the game now: the player is told so, and may be asked to do something. */
  get isShown(): boolean {
    return this._isOver || !!this._view;
  }

  lost(): void {
    if (this._isOver || this._isTrying) return;
    // Whatever it asks for needs the connection.
    LoginMessage.hide();
    this._show(2262 /* 网络断开了，正在努力重连 */, false);
    this._try();
  }

  /** The servers can't be reached. False when nobody wants to come back. */
  failed(): boolean {
    if (!this._view) return false;
    this._isTrying = false;
    timer.clear(this, this._login);
    this._show(2634 /* 暂时连不上，会继续自动重连 */, true);
    timer.once(LATER, this, this._try);
    return true;
  }

  /** The player is in again. */
  end(): void {
    this._isTrying = false;
    timer.clearAll(this);
    this._view?.destroy();
    this._view = null;
  }

  giveUp(): void {
    this.end();
    this._isOver = true;
  }

  /** The player is back at the game, whose connection may be gone. */
  checkReconnect(): void {
    if (LoginInfo.loginOnlyID && !OrvRender.net.connected) this.lost();
  }

  getNoticeList(): string[] {
    return ['1.16', '1.25'];
  }

  getCallList(): string[] {
    return [];
  }

  getNoticeWatcher(): null {
    return null;
  }

  exeNotice(notice: Notice): void {
    if (notice.name === '1.16') this.putOut();
    else this._sendAway(496 /* 登录已过期，请重新登录 */);
  }

  /** The player has gone on at another device. Coming back here would put that one out: only they can want it. */
  putOut(): void {
    this._sendAway(492 /* 账号已在别处登录 */, startText(2633 /* 在此登录 */));
  }

  private _sendAway(text: StartTextId, label?: string): void {
    this.giveUp();
    LoginMessage.show(startText(text), () => PfApi.getMe().enterAgain(), label);
  }

  private _try(): void {
    this._isTrying = true;
    timer.clear(this, this._try);
    // A game that went on alone may have ended since.
    if (this._view) this._view.visible = !playsAlone();
    timer.once(PAUSE, this, this._login);
  }

  /** Now, whatever the try that runs by itself is waiting for. */
  private _tapped(): void {
    this._isTrying = false;
    this.lost();
  }

  private _login(): void {
    // Nobody looks at this page: its player may be at another device, which this login would put out.
    if (mainLoop.hidden) {
      timer.once(PAUSE, this, this._login);
      return;
    }
    OrvRender._this?.send('DC_Login', null);
  }

  private _show(text: StartTextId, asks: boolean): void {
    const view = this._view ?? this._build();
    view.labMsg.text = startText(text);
    view.imgWait.visible = !asks;
    view.boxAsk.visible = asks;
    view.visible = !playsAlone();
    LoginMessage.layer.addChild(view);
  }

  private _build(): duanxianUI {
    const view = new duanxianUI();
    this._view = view;
    view.btnRetry.on('click', this, this._tapped);
    view.btnReload.on('click', view, () => PfApi.getMe().reloadGame());
    const turn = (): void => {
      view.imgWait.rotation = 0;
      Tween.to(view.imgWait, { rotation: 360 }, 8000, { complete: turn });
    };
    turn();
    return view;
  }
}
