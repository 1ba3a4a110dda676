/*
 * Draws one dungeon tab from its InsTab row. An open one shows its name and perhaps a dot, a
 * closed one a grey icon and the reason in place of the name; an empty row changes none of these.
 */
import { Box } from '#engine';

/** A dungeon's tab. */
export interface InsTab {
  readonly type: number;
  readonly name: string;
  readonly icon: string;
  /** Why it is closed; '' when it is open. */
  readonly closed: string;
  readonly dot: boolean;
  readonly selected: boolean;
}

export class DailyInsTab extends Box<InsTab> {
  override set dataSource(tab: InsTab) {
    super.dataSource = tab;
    if (!tab) return;
    const name = this.nodes.name;
    name.label = tab.closed ? '' : tab.name;
    name.selected = tab.selected;
    this.nodes.icon.resID = `${tab.icon}.png`;
    this.nodes.icon.gray = tab.closed !== '';
    this.nodes.reqbg.visible = tab.closed !== '';
    this.nodes.reqlev.text = tab.closed;
    this.nodes.ball.visible = tab.dot;
  }
}
