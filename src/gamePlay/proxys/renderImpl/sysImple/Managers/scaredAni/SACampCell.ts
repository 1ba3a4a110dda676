import { Box, Label } from '#engine';
import { EditorImg, StrTools, ViewSwitcher } from '#game';

export interface BeastTab {
  readonly camp: number;
  readonly pic: string;
  readonly name: string;
  readonly dot: boolean;
}

/** A camp's beast among the others. */
export class SACampCell extends Box<BeastTab> {
  override get dataSource(): BeastTab | null {
    return super.dataSource;
  }
  override set dataSource(tab: BeastTab | null) {
    super.dataSource = tab;
    if (!tab) return;
    this.getChildByName('icon', EditorImg)!.resID = `${tab.pic}.png`;
    this.getChildByName('camp')!.getComponent(ViewSwitcher)?.changeView(`${tab.camp}`);
    this.getChildByName('labName', Label)!.text = StrTools.trim(tab.name);
    this.getChildByName('dot')!.visible = tab.dot;
  }
}
