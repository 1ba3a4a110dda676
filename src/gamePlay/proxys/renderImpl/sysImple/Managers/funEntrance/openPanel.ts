import type { ManagerBase } from '../../ManagerBase';
import { tellClosed } from '../../reach';
import { UIStage } from '../../UIStage';

/** Opens a feature's panel, or answers false. One that isn't there yet says what a function does that is still closed. */
export function openPanel(manager: ManagerBase | null): boolean {
  if (manager?.openMe()) {
    UIStage.getMe().waysBack.enter(manager);
    return true;
  }
  if (!manager?.uiClass) tellClosed();
  return false;
}
