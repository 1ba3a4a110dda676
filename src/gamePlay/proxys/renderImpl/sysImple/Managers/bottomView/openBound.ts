import type { ManagerBase } from '../../ManagerBase';
import type { BottomViewInfo } from './BottomViewInfo';

/** A window of activities: it shows the one that it is told. */
interface ActivityWindow extends ManagerBase {
  openActivityByBottomView?(type: number, subType: number): void;
  open?(): void;
  /** False for entries that are only a part of others, such as gifts beside a draw. */
  hasPageOf?(type: number, subType: number): boolean;
  /** The panels that it shows inside, by type and sub type. */
  readonly id2Open?: Readonly<Record<number, Readonly<Record<number, ManagerBase>>>>;
}

/** Whether there is something to see for what is bound to a tab, and not just a frame. */
export function hasPage({ _manager, _parmTpl }: BottomViewInfo): boolean {
  const { type, subType } = _parmTpl ?? {};
  return !type || ((_manager as ActivityWindow).hasPageOf?.(type, subType!) ?? true);
}

/** Opens what is bound to a tab. False when it refuses. */
export function openBound({ _manager, _parmTpl, _isZeroActivity }: BottomViewInfo): boolean {
  const { type, subType } = _parmTpl ?? {};
  const window = _manager as ActivityWindow;
  if (!type || _isZeroActivity) return _manager.openMe();
  if (window.uiClass && window.openActivityByBottomView) window.openActivityByBottomView(type, subType!);
  else if (window.open) window.open();
  else return _manager.openMe();
  return true;
}

/** The panel that a window of activities shows inside for the one of this tab. Those of type 0 have a tab of their own. */
export function hostedBy({ _manager, _parmTpl }: BottomViewInfo): ManagerBase | null {
  const { type, subType } = _parmTpl ?? {};
  return (type && (_manager as ActivityWindow).id2Open?.[type]?.[subType!]) || null;
}
