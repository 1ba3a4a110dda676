/*
 * Shows two contacts for a forgotten password, each with a button that copies it, and reports
 * whether the copying worked. It opens above the login, which stays open beneath, so closing it
 * leads straight back there.
 */
import { host } from '#engine';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { startText } from '#src/game/orv/render/sysTools/utils/startText';
import { single } from '#src/kelto/framework/single';
import { denglu6UI } from '#welkViews';
import { BootPanel } from './BootPanel';

const COPIED = 2295; // 复制成功
const NOT_COPIED = 2296; // 复制失败，请手动输入

/** Whom to write to about a forgotten password. */
export class PwdHelpPanel extends BootPanel<denglu6UI> {
  static getMe(): PwdHelpPanel {
    return single(PwdHelpPanel);
  }

  constructor() {
    super(() => new denglu6UI());
  }

  protected override initPanel(view: denglu6UI): void {
    view.btnConfirm.on('click', this, this.closeMe);
    // The text is read from the label at the tap, so what is copied is what the player sees, and a
    // contact is changed in the scene alone.
    view.btnCopy1.on('click', this, () => void this._copy(view.labQQ1.text));
    view.btnCopy2.on('click', this, () => void this._copy(view.labQQ2.text));
  }

  /** Floating messages come with the game, later. */
  private async _copy(text: string): Promise<void> {
    const isThere = await host.copy(text);
    LoginMessage.show(startText(isThere ? COPIED : NOT_COPIED));
  }
}
