import type { Box, Label, Sprite, View } from '#engine';
import type { ActivitySubTpl } from '#game';
import { ActivityImpl, ItemTool } from '#game';

interface ChestView extends View {
  readonly road: {
    readonly stops: readonly Sprite[];
    show(done: number, chests: readonly ChestState[]): void;
  };
  readonly boxPreview: Box;
  readonly labPreview: Label;
  readonly listShowItem: { array: readonly object[] };
}

export interface ChestState {
  readonly tpl: ActivitySubTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** What a chest holds shows so far above it. */
const GAP = 10;
const WIDE = 750;
const MARGIN = 12;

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

  /** The server tells of the tasks after the event itself. */
  protected tasksTold(): void {
    this.renderPanel();
    this.checkTip();
  }

  protected showChests(): void {
    const { chests } = this;
    this._ui.road.show(Math.max(0, ...chests.map(({ tpl }) => this.getOavalue(tpl.subID))), chests);
  }

  /** What a chest holds, in a bubble above it, or below one that hangs high. */
  protected preview(subID: number): void {
    const { boxPreview, labPreview, listShowItem, road } = this._ui;
    const at = this.chests.findIndex(({ tpl }) => tpl.subID === subID);
    const stop = road.stops[at];
    if (!stop) return;
    const { param1, rwd0 } = this.chests[at].tpl;
    labPreview.text = `完成${param1}件可得`;
    listShowItem.array = ItemTool.splitAsItems(rwd0);
    const middle = stop.x + stop.width / 2 - boxPreview.width / 2;
    boxPreview.x = Math.min(WIDE - MARGIN - boxPreview.width, Math.max(MARGIN, middle));
    const above = stop.y - boxPreview.height - GAP;
    boxPreview.y = above > boxPreview.height ? above : stop.y + stop.height + GAP;
    boxPreview.visible = true;
  }

  protected stateOf(tpl: ActivitySubTpl): ChestState {
    return { tpl, canGet: this.isCanGet(tpl.subID), hasGet: this.isGot(tpl.subID) };
  }
}
