import { ManagerBase, openPanel } from '#game';

/** Takes the text by which a friend shares a boss. It has no panel yet. */
export class BossCaveBP extends ManagerBase {
  showPanel(): void {
    openPanel(this);
  }
}
