import { Box, Button, Picture } from '#engine';
import type { ActivityTab } from './ActivityEntries';

/** A tab of a window that has its own. */
export class ActivityTabCell extends Box<ActivityTab> {
  override set dataSource(tab: ActivityTab) {
    this.getChildByName('button', Button)!.label = tab.tpl.name;
    this.getChildByName('dot', Picture)!.visible = tab.dot;
  }
}
