import { Tween, timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { jiazaiUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

interface ToastParams {
  readonly title?: string;
  /** One of `Toast.ICON`. */
  readonly icon?: string;
  /** Ms; without it the toast stays until it is hidden. */
  readonly duration?: number;
  /** Covers the screen. */
  readonly mask?: boolean;
  readonly rotateIcon?: boolean;
  /** Runs when the toast closes, but not when another one takes its place. */
  readonly hideCB?: () => void;
}

/** Ms. */
const SHORT = 1500;
const TURN = 1000;

/** Tells above all panels how something went, or that it still goes on. Idle: floating messages tell how things went. */
export class Toast extends ManagerBase<jiazaiUI> {
  static readonly ICON = { success: 'success', error: 'error', loading: 'loading', none: 'none' } as const;
  private _params: ToastParams = {};

  constructor() {
    super(jiazaiUI);
  }

  /** The one that there is. */
  static get t(): Toast {
    return Toast.getMe();
  }

  static show(params: ToastParams = {}): void {
    const { icon = Toast.ICON.success, duration = SHORT } = params;
    Toast.t._show({ ...params, icon, duration });
  }

  /** Stays until `hide`. */
  static showLoading(params: ToastParams = {}): void {
    Toast.t._show({ ...params, icon: Toast.ICON.loading, rotateIcon: true });
  }

  static hide(): void {
    Toast.t.closeMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage: OrvRender.myAlert, noShield: true });
  }

  protected override afterOpen(): void {
    const { duration, icon = '', mask = false, rotateIcon = false, title = '' } = this._params;
    const { imgIcon, imgMask, labTitle } = this._ui;
    timer.clear(this, this.closeMe);
    if (duration) timer.once(duration, this, this.closeMe);
    imgMask.visible = mask;
    labTitle.text = title;
    UITools.showViewSwitcherByName(imgIcon, icon);
    this._stopIcon();
    if (rotateIcon) this._turnIcon();
  }

  protected override afterClose(): void {
    timer.clear(this, this.closeMe);
    this._stopIcon();
    this._params.hideCB?.();
  }

  private _show(params: ToastParams): void {
    this._params = params;
    this.openMe();
  }

  private _turnIcon(): void {
    const { imgIcon } = this._ui;
    imgIcon.rotation = 0;
    Tween.to(imgIcon, { rotation: 360 }, TURN, { complete: () => this._turnIcon() });
  }

  private _stopIcon(): void {
    Tween.clearAll(this._ui.imgIcon);
    this._ui.imgIcon.rotation = 0;
  }
}
