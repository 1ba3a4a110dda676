import { FellowGrid } from '#game';

/** The face of somebody who stands on the floor. */
export class FRiftFoeGrid extends FellowGrid {
  private _borderRes = '';

  constructor(side?: number) {
    super(null, side, side);
    this.canOperate = false;
  }

  set borderRes(file: string) {
    if (this._borderRes === file) return;
    this._borderRes = file;
    this.checkUpdateIcon();
  }

  protected override get iconName(): string {
    return this._borderRes;
  }
}
