/*
 * Shows one shelf with its goods, a lock with the points it needs, and its piece of the progress
 * line. The shelf opens once the player's value reaches the needed one, and lineOf gives the
 * shares by which the upper and lower halves are filled.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#game';
import type { ScoreLayer } from './storeLayers';
import { lineOf } from './storeLayers';

const ALL_POINTS = 679; // 全泽积分达到&0&后解锁
const OWN_POINTS = 1544; // 个人积分达到[0]后解锁

/** A shelf for points, on the line that leads to the next one. */
export class ScoreStoreItem extends Box<ScoreLayer> {
  override set dataSource(layer: ScoreLayer) {
    super.dataSource = layer;
    if (!layer) return;
    // Without a lockLabType the lock speaks of everyone's points, otherwise of the player's own.
    const { lastValue, layerData, lockLabType = 0, myValue, needValue, nextValue, type } = layer;
    const isOpen = myValue >= needValue;
    for (const label of [this.nodes.labCeng, this.nodes.labCeng2]) label.text = `${type}`;
    this.nodes.imgOpen.visible = isOpen;
    this.nodes.labCeng2.visible = isOpen;
    const line = lineOf(layer);
    this.nodes.upDi.visible = true;
    this._fill(this.nodes.up, line.up);
    // A negative nextValue marks the last shelf, which has no track below it.
    this.nodes.downDi.visible = nextValue >= 0;
    this._fill(this.nodes.down, line.down);
    // Nothing leads to the first one.
    if (lastValue < 0) this._fill(this.nodes.up, 1);
    this.nodes.list.array = layerData;
    this.nodes.boxLock.visible = !isOpen;
    const words = lockLabType
      ? StrTools.toStr(OWN_POINTS, [needValue])
      : StrTools.getLocalText(ALL_POINTS, [needValue]);
    this.nodes.boxLock.nodes.labLock.text = words;
  }

  /**
   * The share is the scale of the line, so 0.5 draws half its length; at 0 it is hidden.
   */
  private _fill(line: Sprite, share: number): void {
    line.visible = share > 0;
    line.scaleY = share;
  }
}
