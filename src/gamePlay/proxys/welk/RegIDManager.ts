/*
 * Lets a guest choose a name and a password and binds them through the `AccountService`. `showFor`
 * stores the service and the way back before it opens the panel. While the player fills in the
 * fields, tips below them turn green or red; the button then sends the request, and after the
 * message of success the panel closes and the new user is logged in.
 */
import type { Label, TextInput } from '#engine';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { startText } from '#src/game/orv/render/sysTools/utils/startText';
import { single } from '#src/kelto/framework/single';
import { denglu5UI } from '#welkViews';
import type { AccountService } from './AccountService';
import { BootPanel } from './BootPanel';
import { UserWrapper } from './UserWrapper';

/** The service wants as many letters. */
const SHORTEST = 8;
const RIGHT = '#147558';
const WRONG = '#C42424';
const DIFFERENT = 588; // 两次输入的密码不一致
const BOUND = 589; // 绑定成功

/** Gives a guest an account with a name and a password. */
export class RegIDManager extends BootPanel<denglu5UI> {
  private _accounts: AccountService | null = null;
  private _back: () => void = () => {};

  static getMe(): RegIDManager {
    return single(RegIDManager);
  }

  constructor() {
    super(() => new denglu5UI());
  }

  /** `back` leads to where the player came from. */
  showFor(accounts: AccountService, back: () => void): void {
    this._accounts = accounts;
    this._back = back;
    this.openMe();
  }

  protected override initPanel(view: denglu5UI): void {
    const { inID, inPwd, inPwdAgain, checkIDTip, checkPwdTip, checkPwdAgainTip } = view;
    // Each row ties a field to its tip and to a test that is true when the field is wrong. The
    // tests read the fields when they are called, so they see the present texts.
    const rules: readonly (readonly [TextInput, Label, () => boolean])[] = [
      [inID, checkIDTip, () => inID.text.length < SHORTEST],
      [inPwd, checkPwdTip, () => inPwd.text.length < SHORTEST],
      [inPwdAgain, checkPwdAgainTip, () => inPwdAgain.text !== inPwd.text],
    ];
    // A change in one field can make another one wrong.
    const check = (): void => {
      // With 'abcdefgh' in both password fields, changing the first to 'abcdefghi' makes the
      // second one wrong, though nobody touched it.
      for (const [, tip, isWrong] of rules) tip.color = isWrong() ? WRONG : RIGHT;
    };
    for (const [input, tip] of rules) {
      // A tip stays hidden until its field is left for the first time, so nobody sees red before
      // having typed. Hidden tips are coloured too, and are right once they show.
      tip.visible = false;
      input.on('blur', tip, () => {
        tip.visible = true;
        check();
      });
    }
    view.btnRegNBind.on('click', this, this._register);
    view.btnReturn.on('click', this, () => {
      this.closeMe();
      this._back();
    });
  }

  private _register(): void {
    const view = this._view!;
    const { inID, inPwd, inPwdAgain } = view;
    // Only a mismatch stops the request here. The lengths merely colour the tips, and the answer
    // of the service decides.
    if (inPwd.text !== inPwdAgain.text) {
      LoginMessage.show(startText(DIFFERENT));
      return;
    }
    this._accounts?.bindNewUserWithGuest(inID.text, inPwd.text, ({ errCode, errMsg = '', userInfo }) => {
      if (errCode !== 0 || !userInfo) return LoginMessage.show(errMsg);
      LoginMessage.show(startText(BOUND), () => {
        // Tapped twice, it answers twice.
        if (this._view !== view) return;
        // `closeMe` clears the view, so a second message of success finds another one or null and
        // stops above. The service is still stored for the login.
        this.closeMe();
        this._accounts?.login(new UserWrapper(userInfo));
      });
    });
  }
}
