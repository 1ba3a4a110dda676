import type { View } from '#engine';
import type { ManagerBase } from './ManagerBase';
import type { BottomView } from './Managers/bottomView/BottomView';
import type { BottomViewInfo } from './Managers/bottomView/BottomViewInfo';
import { neighboursOf } from './neighboursOf';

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
  checkIsOpenByActivityMsg(bottomViewInfo: BottomViewInfo): boolean;
}

export const frameOwner = (): FrameOwner =>
  neighboursOf<{ readonly bottomViewManager: FrameOwner }>().bottomViewManager;

/** A manager's places in the icon frames of the main screen. */
export class FrameTab {
  readonly infos = new Map<string, BottomViewInfo>();
  /** Opens in place of the panel. Of several, the one that is open. */
  opener: BottomView | null = null;
  /** Closes with the panel, if `closes`. */
  closing: BottomView | null = null;
  closes = false;

  /** Whether the frame opens the panel, and the manager has nothing more to do. */
  open(subKey: string): boolean {
    const { opener } = this;
    const frame = opener?.isOpen ? opener : (this.infos.get(subKey)?._bottomView ?? opener);
    if (!frame?._isCanOpenMe || (frame.isOpen && frame.clickSubInfo?.subKey === subKey)) return false;
    return frame.skipToBottomViewByManagerbase(subKey);
  }

  close(): void {
    if (this.closes && this.closing?.isOpen) this.closing.closeMe();
  }
}
