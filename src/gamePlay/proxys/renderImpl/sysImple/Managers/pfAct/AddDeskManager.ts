/*
 * Offers a reward for adding the game to the desktop. Scene changes and changed perks run
 * checkShowAddDesk, which brings the entrance button, the dot and an open panel up to date. The
 * panel has one button for both steps: it adds the icon while that is missing and claims the
 * reward once it is there.
 */
import type { BottomViewInfo } from '#game';
import {
  EventBridge,
  FramedPanel,
  RDBinder,
  SaveDataEnum,
  SendMsgTools,
  StrTools,
  SysRef,
  showInRow,
  Texts,
  TplTable,
} from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { tjzmUI } from '#views';
import { PFActTpl } from './PFActTpl';

const REWARD = 1;
const BUTTON = 51;
const DOT = 451;
const ADD = 2357; // 添加到桌面
const IMPOSSIBLE = 2356; // 当前平台无法添加到桌面

/** A reward for putting the game on the desktop. */
export class AddDeskManager extends FramedPanel<tjzmUI> {
  constructor() {
    super(tjzmUI);
  }

  protected override initManager(): void {
    EventBridge.getMe().on('sceneChange', this, this.checkShowAddDesk);
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [-1, DOT, '0', BUTTON]);
    this.follow({ perksChanged: this.checkShowAddDesk });
  }

  /**
   * Null if the table has no such reward; then isCanOpen is false and no dot shows.
   */
  private get _tpl(): PFActTpl | null {
    return TplTable.getTbl(PFActTpl).getTplInfo(REWARD);
  }
  private get _isGot(): boolean {
    return SysRef.vipServiceManager.rwdGot(REWARD);
  }

  /**
   * Stricter than beforeOpen: after the claim this is false, while beforeOpen still allows the
   * panel wherever an icon can be added.
   */
  get isCanOpen(): boolean {
    return !GameArgs.args.hideDesk && !!this._tpl && PfApi.getMe().canAddDesk && !this._isGot;
  }
  override beforeOpen(): boolean {
    return PfApi.getMe().canAddDesk;
  }
  override directlyOpen(_info?: BottomViewInfo): boolean {
    return this.isCanOpen;
  }

  checkShowAddDesk(): void {
    SysRef.bottomViewManager.setBtnState(this);
    // The dot shows only between the two steps, with the icon added and the reward not yet
    // claimed.
    RDBinder.sendTip(this, DOT, !!this._tpl && PfApi.getMe().deskAdded && !this._isGot);
    this._renderButton();
  }

  protected override initPanel(): void {
    showInRow(this._ui.listRwd, SysRef.vipServiceManager.itemsOf(this._tpl));
    this._ui.btnOper.on('click', this, this._act);
  }
  protected override afterOpen(): void {
    this._renderButton();
  }

  private _renderButton(): void {
    // checkShowAddDesk also gets here while the panel is closed.
    if (!this.isOpen) return;
    const { deskAdded } = PfApi.getMe();
    // Who has taken it away is asked to put it back: that brings nothing more.
    if (deskAdded && this._isGot) {
      this.closeMe();
      return;
    }
    // Unclaimed, the rewards show with either label. Claimed but with the icon gone, the list is
    // hidden and the button offers to add.
    this._ui.listRwd.visible = !this._isGot;
    this._ui.btnOper.label = StrTools.getLocalText(deskAdded ? Texts.CLAIM : ADD);
    this._ui.imgTips.visible = deskAdded;
  }

  private _act(): void {
    const pf = PfApi.getMe();
    if (!pf.deskAdded) {
      // The panel stays open after adding, so that the next tap can claim.
      if (!pf.add2Desktop()) SendMsgTools.messageLocalText(IMPOSSIBLE);
      return;
    }
    if (this._tpl) SysRef.vipServiceManager.sendOper(this._tpl);
    pf.desRewardkGot = true;
    // deskAdded is true here, since the branch above has returned otherwise.
    LoginInfo.changeData([{ type: SaveDataEnum.ADD_DESKTOP_ICON, data: { add: pf.deskAdded, got: true } }]);
    this.closeMe();
  }
}
