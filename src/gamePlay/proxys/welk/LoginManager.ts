/*
 * Shows the login for a known player and hands whoever gets in to the `AccountService`.
 * `showLogin` has to come first, as it stores the user and the service that the buttons work with;
 * both outlast `closeMe`, which drops only the view. One view holds a box for guests and one for
 * accounts, and `afterOpen` fills both anew from the user at each opening. A login with a password
 * goes through the service, perhaps a question to a guest, and the `SecretStore` before the panel
 * closes.
 */
import { fitBackdrop } from '#src/game/orv/bootstrap/fitBackdrop';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { showLoginBG } from '#src/game/orv/login/view/showLoginBG';
import { startText } from '#src/game/orv/render/sysTools/utils/startText';
import { single } from '#src/kelto/framework/single';
import { denglu3UI } from '#welkViews';
import type { AccountService } from './AccountService';
import { BootPanel } from './BootPanel';
import { PwdHelpPanel } from './PwdHelpPanel';
import { RegIDManager } from './RegIDManager';
import { SecretStore } from './SecretStore';
import { UserWrapper } from './UserWrapper';

const BACK_TO_GUEST = 517; // 游客进入
const NO_ACCOUNT = 518; // 请输入账号
const SWITCH = 578; // 返回游客
const NO_PASSWORD = 583; // 请输入密码
const LEAVES_GUEST = 584; // 当前是游客账号，切换后可能无法找回进度，是否继续？

/** Lets a player in who has been here before: as a guest, or with an account and a password. */
export class LoginManager extends BootPanel<denglu3UI> {
  private _user: UserWrapper | null = null;
  private _accounts: AccountService | null = null;
  private readonly _secrets = new SecretStore();

  static getMe(): LoginManager {
    return single(LoginManager);
  }

  constructor() {
    super(() => new denglu3UI());
  }

  showLogin(user: UserWrapper, accounts: AccountService): void {
    this._user = user;
    this._accounts = accounts;
    this.openMe();
  }

  protected override initPanel(view: denglu3UI): void {
    showLoginBG(view.imgBg);
    view.on('resize', view, () => fitBackdrop(view, view.imgBg));
    view.btnLoginAsGuest.on('click', this, () => {
      this.closeMe();
      if (this._user) this._accounts?.login(this._user);
    });
    view.btnLoginAsUser.on('click', this, this._loginAsUser);
    view.btnUserLogin.on('click', this, () => this._showBox(false));
    view.btnReturnGuest.on('click', this, this._returnToGuest);
    // The way back is `openMe` and not `showLogin`: the user and the service are still stored
    // here, so the panel comes back for the same player.
    view.btnRegBind.on('click', this, () => {
      this.closeMe();
      if (this._accounts) RegIDManager.getMe().showFor(this._accounts, () => this.openMe());
    });
    view.labForgotPwd.on('click', this, () => PwdHelpPanel.getMe().openMe());
  }

  /**
   * For an account 'abc' that is remembered, the box for accounts shows with 'abc' filled in and
   * the tick set, and the password follows once it is unsealed. For a guest 'abc' goes to
   * `labGuestID` instead, and the fields stay empty.
   */
  protected override afterOpen(view: denglu3UI): void {
    const { account = '', guest = true, rememberPwd = false } = this._user ?? {};
    this._showBox(guest);
    view.labGuestID.text = guest ? account : '';
    view.inputID.text = guest ? '' : account;
    view.inputPwd.text = '';
    view.checkRememberPwd.selected = !guest && rememberPwd;
    view.btnReturnGuest.label = startText(guest ? SWITCH : BACK_TO_GUEST);
    if (!guest && rememberPwd)
      this._secrets.read(account).then((password) => {
        // Unsealing takes a while. By then the panel may be closed or have another view, or the
        // player may have begun to type, which must not be overwritten.
        if (this._view === view && !view.inputPwd.text) view.inputPwd.text = password;
      });
  }

  private _showBox(guest: boolean): void {
    this._view!.boxGuest.visible = guest;
    this._view!.boxUser.visible = !guest;
  }

  /**
   * This asks the same as the label set in `afterOpen`: a guest just sees the guest's box again,
   * while anybody else leaves the panel and gets in as a guest by way of the service.
   */
  private _returnToGuest(): void {
    if (this._user?.guest) this._showBox(true);
    else {
      this.closeMe();
      this._accounts?.createGuestNLogin();
    }
  }

  private _loginAsUser(): void {
    const view = this._view!;
    const { inputID, inputPwd, checkRememberPwd } = view;
    const account = inputID.text;
    const password = inputPwd.text;
    // All three are read before the request, so the answer deals with what was entered when the
    // button was tapped, even if the fields change meanwhile.
    const remembers = checkRememberPwd.selected;
    if (!account) {
      LoginMessage.show(startText(NO_ACCOUNT));
      return;
    }
    if (!password) {
      LoginMessage.show(startText(NO_PASSWORD));
      return;
    }
    this._accounts?.getUserInfo(account, password, ({ errCode, errMsg = '', userInfo }) => {
      // Tapped twice, it answers twice; meanwhile the player may have gone in as a guest.
      if (this._view !== view) return;
      if (errCode !== 0 || !userInfo) return LoginMessage.show(errMsg);
      // For a guest this runs only out of the question below, so until then nothing is stored and
      // the guest stays the current user.
      const enter = (): void => {
        const user = new UserWrapper(userInfo);
        user.rememberPwd = remembers;
        // Nobody waits for the sealing, so it doesn't hold up the login. Without the tick, a
        // password kept earlier for this account is removed.
        if (remembers) void this._secrets.save(user.account, password);
        else this._secrets.remove(user.account);
        this.closeMe();
        this._accounts?.login(user);
      };
      // What the guest has can't be reached from there.
      if (this._user?.guest) LoginMessage.ask(startText(LEAVES_GUEST), enter);
      else enter();
    });
  }
}
