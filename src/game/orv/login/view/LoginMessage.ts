import type { Sprite } from '#engine';
import type { DisplayMaster } from '#src/game/display/master/DisplayMaster';
import { Framework } from '#src/kelto/framework/Framework';
import { dengluxinxiUI } from '#startViews';
import { startText } from '../../render/sysTools/utils/startText';
import { isDrawable, whenDrawable } from './whenDrawable';

/** On the bare ground, where the scroll can't be loaded. */
const LIGHT = '#EDEEF0';

/** What the player must read while logging in. It needs nothing that loads later; a new message takes the place of the last. */
export class LoginMessage extends dengluxinxiUI {
  private static _shown: LoginMessage | null = null;
  /** Of the last message: one that was hidden before it could show stays away. */
  private static _order = 0;

  /** Above everything else. */
  static get layer(): Sprite {
    return Framework.getMe().totemManager.getLeaderByTotem<DisplayMaster>('display')!.getGameStage().getAlert();
  }

  static show(text: string, sure?: (() => void) | null, label = startText(397 /* 确定 */)): void {
    LoginMessage._showWith(text, sure, label, false);
  }

  /**
   * The player can also say no, unless there is nothing else to do. Answers what hides it: false when it was answered, or another
   * message has come since.
   */
  static ask(text: string, sure: () => void, label = startText(397 /* 确定 */), canRefuse = true): () => boolean {
    return LoginMessage._showWith(text, sure, label, canRefuse);
  }

  private static _showWith(
    text: string,
    sure: (() => void) | null | undefined,
    label: string,
    asks: boolean,
  ): () => boolean {
    LoginMessage.hide();
    const order = ++LoginMessage._order;
    whenDrawable(LoginMessage, () => {
      if (order === LoginMessage._order) LoginMessage._open(text, sure, label, asks);
    });
    return () => {
      const isThere = order === LoginMessage._order;
      if (isThere) LoginMessage.hide();
      return isThere;
    };
  }

  static hide(): void {
    LoginMessage._order++;
    LoginMessage._shown?.destroy();
    LoginMessage._shown = null;
  }

  private static _open(text: string, sure: (() => void) | null | undefined, label: string, asks: boolean): void {
    const message = new LoginMessage();
    message.labMsg.text = text;
    if (!isDrawable()) message.labMsg.color = LIGHT;
    message.btnSure.label = label;
    message.btnCancel.visible = asks;
    if (!asks) message.btnSure.centerX = 0;
    message.btnCancel.on('click', message, () => LoginMessage.hide());
    message.btnSure.on('click', message, () => {
      LoginMessage.hide();
      sure?.();
    });
    LoginMessage._shown = message;
    // The views of the login share the layer, and may come later.
    message.zOrder = 1;
    LoginMessage.layer.addChild(message);
  }
}
