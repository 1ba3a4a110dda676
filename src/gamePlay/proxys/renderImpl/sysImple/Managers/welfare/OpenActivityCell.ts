/*
 * Shows one running activity as a banner with its text and opens it on a tap. The tap reads the
 * entry that the row holds at that moment.
 */
import { Box } from '#engine';
import { GameAction, SysRef } from '#game';
import type { OpenActivityTpl } from './OpenActivityTpl';

/** An activity that runs. */
export interface OpenActivity {
  readonly tpl: OpenActivityTpl;
  readonly mainID: number;
  readonly jumpId: number;
}

/** A tap leads there. */
export class OpenActivityCell extends Box<OpenActivity> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { jumpId, mainID } = this.dataSource ?? {};
      // A jump ID wins over the main ID; 0 falls through to the activity's own view.
      if (jumpId) GameAction.doAction(jumpId);
      else if (mainID) SysRef.bottomViewManager.showActivityViewByMainID(mainID, true);
    });
  }

  override set dataSource(entry: OpenActivity) {
    super.dataSource = entry;
    if (!entry) return;
    this.nodes.img.skin = `ui/banner/${entry.tpl.img}`;
    this.nodes.activityStr.text = entry.tpl.activityStr;
  }
}
