/*
 * Offers the host's sidebar reward as a button in the bottom view and as a panel. It keeps no
 * state of its own: whether the reward is there, reachable or claimed is read afresh from the
 * platform, the function gate and the game club's task. A scene change or a change of perks leads
 * to sceneChangeCallBack, which settles the button first and then the open panel.
 */
import type { BottomViewInfo } from '#game';
import { EventBridge, FramedPanel, RDBinder, StrTools, SysRef, showInRow, Texts } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { rukoyoujiangUI } from '#views';

const FUNCTION = 213;
const BUTTON = 110;
const DOT = 452;
/**
 * Text id for the button while the player has yet to come from the sidebar.
 */
const GO = 1213; // 前往侧边栏

/** A reward for coming into the game from the host's sidebar once. */
export class SidebarManager extends FramedPanel<rukoyoujiangUI> {
  constructor() {
    super(rukoyoujiangUI);
  }

  protected override initManager(): void {
    EventBridge.getMe().on('sceneChange', this, this.sceneChangeCallBack);
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [-1, DOT, '0', BUTTON]);
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => this.checkBtnShow());
    this.follow({ perksChanged: this.sceneChangeCallBack });
  }

  /** It is a task of the host's, and claimed like those of the game club. */
  private get _task() {
    return SysRef.gameClubManager.sidebarTask;
  }
  /**
   * Without a task this is false, so callers that need a task must test for it themselves.
   */
  get GotAwd(): boolean {
    return !!this._task && SysRef.gameClubManager.dayshareIsComplete(this._task.id);
  }

  /**
   * Looser than directlyOpen: neither a missing task nor a claimed reward keeps the panel from
   * opening here.
   */
  override beforeOpen(): boolean {
    return PfApi.getMe().canAddSideBar === 1 && SysRef.funcopenManager.panelCanOpen(FUNCTION, true);
  }
  override directlyOpen(_info?: BottomViewInfo): boolean {
    const isThere = PfApi.getMe().canAddSideBar === 1 && SysRef.funcopenManager.sysAvailable(FUNCTION);
    return isThere && !!this._task && !this.GotAwd;
  }

  checkBtnShow(): void {
    const shows = this.directlyOpen();
    SysRef.bottomViewManager.setBtnState(this);
    // The dot needs both: the entry is still on offer, and the player has come from the sidebar,
    // so there is something to claim.
    RDBinder.sendTip(this, DOT, shows && PfApi.getMe().sideBarAdded);
    if (!shows && this.isOpen) this.closeMe();
  }

  sceneChangeCallBack(): void {
    // This may close the panel, which is why it runs before renderInfo; that returns at once when
    // nothing is open.
    this.checkBtnShow();
    this.renderInfo();
  }

  protected override initPanel(): void {
    showInRow(this._ui.listRwd, this._task?.awardArr ?? []);
    this._ui.btnDone.on('click', this, this._act);
  }
  protected override afterOpen(): void {
    this.renderInfo();
  }

  renderInfo(): void {
    if (!this.isOpen) return;
    const { btnDone, imgTips } = this._ui;
    const { sideBarAdded } = PfApi.getMe();
    btnDone.label = StrTools.getLocalText(this.GotAwd ? Texts.CLAIMED : sideBarAdded ? Texts.CLAIM : GO);
    btnDone.disabled = this.GotAwd;
    imgTips.visible = !this.GotAwd && sideBarAdded;
  }

  private _act(): void {
    if (this.GotAwd) return;
    // The panel stays open here, so that on the way back the scene change can turn its button into
    // the claim.
    if (!PfApi.getMe().sideBarAdded) {
      PfApi.getMe().navigateToScene();
      return;
    }
    if (this._task) this.sendRpcNotice('2.204', { operate: 0, taskid: this._task.id });
    this.closeMe();
  }
}
