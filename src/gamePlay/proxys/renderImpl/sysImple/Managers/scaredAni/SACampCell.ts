import { Box } from '#engine';
import { StrTools, ViewSwitcher } from '#game';

interface BeastTab {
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
    this.nodes.icon.resID = `${tab.pic}.png`;
    this.nodes.camp.getComponent(ViewSwitcher)?.changeView(`${tab.camp}`);
    this.nodes.labName.text = StrTools.trim(tab.name);
    this.nodes.dot.visible = tab.dot;
  }
}
