/*
 * Keeps the newest '28.140' message and fills the task list from it through `starTasks`. A message
 * that comes while the tab is closed is only stored, for a later render; until the first one, the
 * task array is empty.
 */
import type { ActFrameManager } from '#game';
import { ActivityImpl } from '#game';
import type { stZhanXingDestinySync } from '#netData';
import { zhanxing2UI } from '#views';
import { starTasks } from './starTasks';

/** What is to be done in the nights of the stars. */
export class AstrologyActTask extends ActivityImpl<zhanxing2UI> {
  private _state: Pick<stZhanXingDestinySync, 'task'> = { task: [] };

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, zhanxing2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.140': (state) => {
        this._state = state;
        if (this.isOpen) this.renderPanel();
      },
    });
  }

  protected override renderPanel(): void {
    this._ui.listTask.array = starTasks(this._state);
  }
}
