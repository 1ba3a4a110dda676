import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { Inscription } from '../Inscription';
import { GraphResolveTip } from '../tip/GraphResolveTip';
import { GraphTips } from '../tip/GraphTips';
import { GraphBagGrid } from './GraphBagGrid';

/** Ms that a press takes to explain the inscription, and after which it selects nothing more. */
const EXPLAIN = 600;
const TOO_LONG = 2200;
/** Fingers never lie quite still. */
const STILL = 12;

/** An inscription to resolve: a tap selects it, a long press explains it. */
export class GraphResolveGrid extends GraphBagGrid {
  /** Engine time; 0 while nobody presses. */
  private _downT = 0;
  private _from = { x: 0, y: 0 };

  protected override onAwake(): void {
    super.onAwake();
    this.on('mousedown', this, this._touch);
    this.on('mouseup', this, this._letGo);
    this.on('mouseout', this, this._cancel);
    this.on('mousemove', this, this._move);
  }

  override set dataSource(info: Inscription) {
    super.dataSource = info;
    this.nodes.selected.visible = GraphResolveTip.getMe().isSelected(info.onlyId);
  }

  onClick(): void {
    GraphTips.getMe().openHideBtn(this.dataSource);
  }

  onClick2(): void {
    const tip = GraphResolveTip.getMe();
    const { onlyId } = this.dataSource;
    if (tip.isSelected(onlyId)) tip.delSelect(onlyId);
    else tip.addSelect(onlyId);
  }

  private _touch({ stageX, stageY }: PointerInput): void {
    this._from = { x: stageX, y: stageY };
    this._downT ||= timer.now;
    timer.once(EXPLAIN, this, this.onClick);
  }

  private _letGo(): void {
    if (!this._downT) return;
    const lasted = timer.now - this._downT;
    this._cancel();
    if (lasted <= TOO_LONG) this.onClick2();
  }

  private _move({ stageX, stageY }: PointerInput): void {
    if (Math.hypot(stageX - this._from.x, stageY - this._from.y) > STILL) this._cancel();
  }

  private _cancel(): void {
    timer.clear(this, this.onClick);
    this._downT = 0;
  }
}
