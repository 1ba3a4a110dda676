import { timer } from '#engine';
import type { ManagerBase } from './ManagerBase';

/** Times in minutes, hours or days go on while the panel is open: `draw` shows them anew. Belongs into `afterOpen`. */
export function eachMinute(panel: ManagerBase, draw: () => void): void {
  if (!panel.isOpen) return;
  timer.clear(panel, draw);
  timer.loop(60_000, panel, draw);
  panel.onceClosed(() => timer.clear(panel, draw));
}
