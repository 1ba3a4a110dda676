import type { PointerInput } from '#engine';
import { Box, timer } from '#engine';
import type { GridEntry } from '../../grid/GridItem';

/** A thing that the player can choose to be used up. */
export interface Pick {
  readonly item: GridEntry;
  readonly isChosen: boolean;
  /** Of a pile, how many are chosen. */
  readonly words?: string;
  /** It can't be chosen now. */
  readonly isBusy?: boolean;
}

/** Ms that a press takes to explain the thing. */
const LONG = 600;
/** Fingers never lie quite still. */
const STILL = 12;

/** A tap chooses it, a long press explains it. */
export class PickedCell extends Box<Pick> {
  private _from = { x: 0, y: 0 };

  override set dataSource(pick: Pick) {
    super.dataSource = pick;
    if (!pick) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = pick.item;
    icon.gray = pick.isBusy ?? false;
    this.nodes.chosen.visible = pick.isChosen;
    const { labTaken } = this.nodes;
    if (labTaken) labTaken.text = pick.words ?? '';
  }
  override onPointer(name: 'mousedown' | 'mousemove' | 'mouseup' | 'mouseout', event: PointerInput): void {
    super.onPointer(name, event);
    const { stageX: x, stageY: y } = event;
    if (name === 'mousedown') {
      this._from = { x, y };
      timer.once(LONG, this, this._explain);
    } else if (name !== 'mousemove' || Math.hypot(x - this._from.x, y - this._from.y) > STILL)
      timer.clear(this, this._explain);
  }

  private _explain(): void {
    if (this.onStage) this.nodes.ctn.explain();
  }
}
