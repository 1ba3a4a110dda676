import { StrTools, Texts } from '#game';
import type { RelicEntry } from './RelicGrid';
import { RelicGrid } from './RelicGrid';

interface ListedRelic extends RelicEntry {
  /** 0 as long as it isn't active. */
  readonly lev: number;
  /** It comes into battles with the main line-up. */
  readonly fights: boolean;
  readonly dot: boolean;
}

/** One of the five, to choose. */
export class RelicListCell extends RelicGrid<ListedRelic> {
  override get dataSource(): ListedRelic | null {
    return super.dataSource;
  }
  override set dataSource(entry: ListedRelic | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { dot, fights, lev } = entry;
    this.nodes.icon.gray = !lev;
    this.nodes.lock.visible = !lev;
    this.nodes.lev.text = lev ? StrTools.getLocalText(Texts.LEVEL, [lev]) : '';
    this.nodes.imgEquip.visible = fights;
    this.nodes.dot.visible = dot;
  }
}
