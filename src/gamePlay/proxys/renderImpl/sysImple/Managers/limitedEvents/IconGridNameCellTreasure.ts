import { Box } from '#engine';
import type { IconGrid, ItemRecord } from '#game';
import { SummonTpl, YYTween } from '#game';

const BEAT = { time: 500, scale: 0.8 };

/** A hero whom the chests are to bring. */
export class IconGridNameCellTreasure extends Box<ItemRecord> {
  protected override onAwake(): void {
    super.onAwake();
    const { scale, time } = BEAT;
    YYTween.to(this.nodes.selectBox, { scaleX: scale, scaleY: scale }, time);
  }

  override set dataSource(item: ItemRecord) {
    super.dataSource = item;
    if (!item) return;
    this._icon.dataSource = item;
    this.nodes.name.text = item.baseInfo.name;
    this.nodes.heroName.text =
      SummonTpl.getAll().find(({ card, isTreasure }) => isTreasure && card === item.dwBaseId)?.pic ?? '';
  }

  /** Only the chosen one tells of itself; taps on the others choose them. */
  SetEnable(on: boolean): void {
    this._icon.mouseEnabled = on;
    this._icon.gray = !on;
  }

  private get _icon(): IconGrid {
    return this.nodes.ctn;
  }
}
