/*
 * Takes a clip and its reward through showShare, opens, and lets the host share the clip. The
 * reward is claimed only once the host reports success and while claims are left; the clip can
 * still be shared after that.
 */
import { ManagerBase, SysRef, showInRow } from '#game';
import { Logger } from '#src/kelto/tools/log/Logger';
import { PfApi } from '#src/pf/PfApi';
import { fenxiang2UI } from '#views';
import type { PFActTpl } from './PFActTpl';

/** Shares a clip that has just been recorded. */
export class RecordSharePanel extends ManagerBase<fenxiang2UI> {
  private _path = '';
  private _rwdTpl: PFActTpl | null = null;

  constructor() {
    super(fenxiang2UI);
  }

  /**
   * Both fields are set before openMe, since afterOpen reads the reward to choose the text and the
   * items.
   */
  showShare(path: string, rwdTpl: PFActTpl): void {
    this._path = path;
    this._rwdTpl = rwdTpl;
    this.openMe();
  }

  protected override initPanel(): void {
    this._ui.btnShare.on('click', this, this._share);
  }
  protected override afterOpen(): void {
    const { _isOver: isOver, _ui } = this;
    _ui.labDesc.text = isOver ? '谢礼已经领完，视频照样能分享' : '分享这段视频，领一份谢礼';
    _ui.listRwd.visible = !isOver;
    showInRow(_ui.listRwd, SysRef.vipServiceManager.itemsOf(this._rwdTpl));
  }

  /** All rewards for clips are claimed. */
  private get _isOver(): boolean {
    const { _rwdTpl: tpl } = this;
    // Here param is the most claims allowed: with 3, the third claim ends it.
    return !!tpl && SysRef.vipServiceManager.rwdGotNum(tpl.id) >= tpl.param;
  }

  /** What fails can be tried again. */
  private _share(): void {
    const tpl = this._rwdTpl;
    PfApi.getMe().shareVideo(this._path, ({ code, data }) => {
      // On a failure the panel stays open and keeps the path for another attempt.
      if (code) Logger.getMe().warn(`分享失败${JSON.stringify(data)}`);
      else {
        this.closeMe();
        if (tpl && !this._isOver) SysRef.vipServiceManager.sendOper(tpl);
      }
    });
  }
}
