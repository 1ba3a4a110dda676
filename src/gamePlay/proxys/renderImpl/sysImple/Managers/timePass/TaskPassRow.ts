import { RDBinder, RewardBaseAwardCell } from '#game';
import { rowDot } from './rowDot';

/** A row of a pass with tasks: a red dot on the threshold says that something can be claimed. */
export class TaskPassRow extends RewardBaseAwardCell {
  private _dot = -1;

  protected override setProgress(): void {
    super.setProgress();
    const { spe, tpl } = this.dataSource!;
    if (spe !== undefined) this.setSpriteVis(spe, 'imgNext');
    this._bindDot(rowDot(tpl.type, tpl.order));
  }

  private _bindDot(dot: number): void {
    const { imgDot } = this.nodes;
    if (dot === this._dot) return;
    if (this._dot >= 0) RDBinder.releaseRD(imgDot, this._dot);
    RDBinder.bindRD(imgDot, dot);
    this._dot = dot;
  }
}
