import { Box, Button, Label } from '#engine';
import { EditorImg } from '#game';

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
    const name = this.getChildByName('name', Button)!;
    name.label = tab.closed ? '' : tab.name;
    name.selected = tab.selected;
    this.getChildByName('icon', EditorImg)!.resID = `${tab.icon}.png`;
    this.getChildByName('icon')!.gray = tab.closed !== '';
    this.getChildByName('reqbg')!.visible = tab.closed !== '';
    this.getChildByName('reqlev', Label)!.text = tab.closed;
    this.getChildByName('ball')!.visible = tab.dot;
  }
}
