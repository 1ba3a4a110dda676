import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { UITools } from '#game';

interface GiftBox {
  readonly item: ItemEntry | null;
  readonly index: number;
  /** The grand prize. */
  readonly isMax: boolean;
  readonly isGot: boolean;
}

/** A box with a gift of the beast. */
export class FuRuiNianShouHuanGeSongZengCell extends Box<GiftBox> {
  override set dataSource(gift: GiftBox) {
    super.dataSource = gift;
    if (gift) this.initView();
  }

  initView(): void {
    const icon = this.nodes.ctn;
    icon.dataSource = this.dataSource.item;
    icon.visible = this.dataSource.item !== null;
    this.updateStatus(-1);
  }

  /** The light is at one of the boxes; -1 is nowhere. */
  updateStatus(index: number): void {
    const { index: own, isGot, isMax } = this.dataSource;
    const isLit = !isGot && (isMax || own === index);
    UITools.showViewSwitcherByName(this.nodes.statusBox, isLit ? 'lighter' : 'changtai');
    this.nodes.maxLighter.visible = isMax && !isGot;
    this.nodes.got.visible = isGot;
    this.gray = isGot;
  }
}
