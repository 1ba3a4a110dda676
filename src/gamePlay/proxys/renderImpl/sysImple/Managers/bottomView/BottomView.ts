import type { ManagerBase } from '../../ManagerBase';

/** An icon frame, as the managers in its tabs see it. */
export interface BottomView extends ManagerBase {
  /** False while it changes its tabs. */
  readonly _isCanOpenMe: boolean;
  readonly mainIconData: { readonly isDirectlyBind: boolean };
  readonly clickSubInfo: { readonly subKey: string } | null;
  /** Shows the tab or not. `tips` says why an activity can't be opened. */
  bindShowBySubKey(subKey: string, shows: boolean, tips?: () => string): void;
  getIsCanSkip(subKey: string): boolean;
  setTabState(manager: ManagerBase): void;
  skipToBottomViewByManagerbase(
    subKey: string,
    isOpen: boolean,
    parm: { readonly source: ManagerBase; readonly sign: string },
  ): void;
}
