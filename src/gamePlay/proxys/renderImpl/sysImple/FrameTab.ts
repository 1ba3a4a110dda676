import type { View } from '#engine';
import type { ManagerBase } from './ManagerBase';
import type { BottomView } from './Managers/bottomView/BottomView';
import type { BottomViewInfo } from './Managers/bottomView/BottomViewInfo';
import { SysRef } from './SysRef';

/** A tab that the manager asks for. */
export interface FrameRequest {
  readonly subKey: string;
  readonly subParm: string;
  readonly manager: ManagerBase;
  readonly subRedType: number;
  readonly mainRedType: number;
}

/** What managers need of the owner of the icon frames. */
export interface FrameOwner {
  getSubKey(id: number, subParm: string): string;
  getIsActivityBySubKey(subKey: string): boolean;
  initBindManagerInfo(
    subKey: string,
    manager: ManagerBase,
    subRedType: number,
    mainRedType: number,
    parmObj: { readonly isDirectlyBind: boolean },
  ): void;
  bindInitPanel(ui: View, manager: ManagerBase, bottomViewInfo: BottomViewInfo): void;
}

export const frameOwner = (): FrameOwner =>
  (SysRef as unknown as { readonly bottomViewManager: FrameOwner }).bottomViewManager;

/** A manager's places in the icon frames of the main screen. */
export class FrameTab {
  readonly infos = new Map<string, BottomViewInfo>();
  /** Opens in place of the panel. */
  opener: BottomView | null = null;
  /** Closes with the panel, if `closes`. */
  closing: BottomView | null = null;
  closes = false;

  constructor(private readonly _manager: ManagerBase) {}

  /** Whether the frame opens the panel, and the manager has nothing more to do. */
  open(subKey: string): boolean {
    const { opener: frame, _manager: source } = this;
    if (!frame?._isCanOpenMe) return false;
    if (!frame.isOpen) {
      if (subKey) frame.skipToBottomViewByManagerbase(subKey, false, { source, sign: 'checkOpenBottomView0' });
      else frame.openMe();
      return true;
    }
    if (!subKey || !frame.getIsCanSkip(subKey)) return false;
    if (frame.clickSubInfo?.subKey === subKey) {
      frame.setTabState(source);
      return false;
    }
    frame.skipToBottomViewByManagerbase(subKey, true, { source, sign: 'checkOpenBottomView1' });
    return true;
  }

  close(): void {
    if (this.closes && this.closing?.isOpen) this.closing.closeMe();
  }
}
