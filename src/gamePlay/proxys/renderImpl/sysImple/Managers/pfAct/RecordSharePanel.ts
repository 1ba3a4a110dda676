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

  showShare(path: string, rwdTpl: PFActTpl): void {
    this._path = path;
    this._rwdTpl = rwdTpl;
    this.openMe();
  }

  protected override initPanel(): void {
    this._ui.btnShare.on('click', this, this._share);
  }
  protected override afterOpen(): void {
    showInRow(this._ui.listRwd, SysRef.vipServiceManager.itemsOf(this._rwdTpl));
  }

  /** What fails can be tried again. */
  private _share(): void {
    const tpl = this._rwdTpl;
    PfApi.getMe().shareVideo(this._path, ({ code, data }) => {
      if (code) Logger.getMe().warn(`分享失败${JSON.stringify(data)}`);
      else {
        this.closeMe();
        if (tpl) SysRef.vipServiceManager.sendOper(tpl);
      }
    });
  }
}
