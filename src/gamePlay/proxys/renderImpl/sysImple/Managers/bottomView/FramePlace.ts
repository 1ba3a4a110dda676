import type { PanelHost } from '../../PanelHost';
import type { BottomView } from './BottomView';
import type { BottomViewInfo } from './BottomViewInfo';

/** A panel's place in the icon frames of the main screen. */
export class FramePlace implements PanelHost {
  /** Opens in place of the panel. Of several, the one that is open. */
  opener: BottomView | null = null;
  /** Closes with the panel, if `closesFrame`. */
  closing: BottomView | null = null;
  closesFrame = false;

  constructor(
    /** The tab that the panel opens in. */
    private readonly _tab: () => BottomViewInfo | null,
    readonly built: () => void = () => {},
  ) {}

  get isOpen(): boolean {
    return !!this._frame?.isOpen;
  }

  private get _frame(): BottomView | null {
    return this.opener?.isOpen ? this.opener : (this._tab()?._bottomView ?? null);
  }

  opens(): boolean | null {
    const tab = this._tab();
    const frame = this._frame;
    if (!tab || !frame?._isCanOpenMe || (frame.isOpen && frame.clickSubInfo?.subKey === tab._subKey)) return null;
    return frame.skipToBottomViewByManagerbase(tab._subKey);
  }

  get missing(): string {
    const tab = this._tab();
    return tab
      ? `no row of mydb_zhujiemiantubiao_zi_tbl gives the tab ${tab._subKey}`
      : 'its initManager registers no tab with registerBottomView';
  }

  closes(): void {
    if (this.closesFrame && this.closing?.isOpen) this.closing.closeMe();
  }
}
