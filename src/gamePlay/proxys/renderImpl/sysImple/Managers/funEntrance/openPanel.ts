import type { ManagerBase } from '#game';
import { SendMsgTools } from '#game';

/** Opens a feature's panel. One that isn't there yet answers like a function that is still closed. */
export function openPanel(manager: ManagerBase | null): void {
  if (!manager || (!manager.openMe() && !manager.uiClass)) SendMsgTools.messageLocalText(2059);
}
