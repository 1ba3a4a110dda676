/*
 * Shows the battles that the caller hands in and passes clicks on. showMe keeps the records, then
 * either draws at once or opens the panel, whose afterOpen draws them. A click that belongs to a
 * record goes to VideoManager or opens the share options; without a record its button name is
 * offered to the channels.
 */
import type { PointerInput } from '#engine';
import { ManagerBase, SysRef, UIStage } from '#game';
import { vedio1UI } from '#views';
import { recordOf } from './recordOf';
import { ShareOptions } from './ShareOptions';
import type { VideoEntry } from './VideoEntry';

/** The stored battles that the player has collected. */
export class MyCollectPanel extends ManagerBase<vedio1UI> {
  private _records: readonly VideoEntry[] = [];
  private _share: ShareOptions | null = null;

  constructor() {
    super(vedio1UI);
  }

  /** With `refresh` an open panel only shows them anew. */
  showMe(records: readonly VideoEntry[], refresh = false): void {
    this._records = records;
    if (refresh) this.renderPanel();
    else this.openMe();
  }

  showShare(record: VideoEntry): void {
    this._share?.showShare(record);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._share = new ShareOptions(this._ui);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const record = recordOf(target);
    if (!record) this._share?.click(target.name);
    else if (target.name === 'btnShare') this.showShare(record);
    else SysRef.videoManager.operate(target.name, record);
  }

  private renderPanel(): void {
    // The channels stand beside a button of the former rows, so they are put away before the rows
    // change.
    this._share?.clear();
    this._ui.listVideo.array = this._records;
    this._ui.labCount.text = `${this._records.length}`;
  }
}
