import type { Box, Label, Sprite, View } from '#engine';
import type { ActivitySubTpl } from '#game';
import { ActivityImpl, ItemTool } from '#game';

interface ChestView extends View {
  readonly listChest: { getCell(index: number): Sprite | null };
  readonly boxPreview: Box;
  readonly labPreview: Label;
  readonly listShowItem: { array: readonly object[] };
  readonly PreviewJiantou: Sprite;
}

export interface ChestState {
  readonly tpl: ActivitySubTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A tab with tasks, and chests for so many of them. */
export abstract class ChestTab<V extends ChestView> extends ActivityImpl<V> {
  protected abstract get chests(): readonly ChestState[];

  protected override initPanel(): void {
    const { boxPreview } = this._ui;
    boxPreview.on('click', this, () => (boxPreview.visible = false));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.boxPreview.visible = false;
  }

  /** What a chest holds, in a bubble above it. */
  protected preview(subID: number): void {
    const { boxPreview, labPreview, listChest, listShowItem, PreviewJiantou } = this._ui;
    const at = this.chests.findIndex(({ tpl }) => tpl.subID === subID);
    const cell = listChest.getCell(at);
    if (!cell) return;
    const { param1, rwd0 } = this.chests[at].tpl;
    labPreview.text = `完成${param1}件可得`;
    listShowItem.array = ItemTool.splitAsItems(rwd0);
    PreviewJiantou.x = boxPreview.globalToLocal(cell.localToGlobal(cell.width / 2, 0).x, 0).x;
    boxPreview.visible = true;
  }

  protected stateOf(tpl: ActivitySubTpl): ChestState {
    return { tpl, canGet: this.isCanGet(tpl.subID), hasGet: this.isGot(tpl.subID) };
  }
}
