import type { Sprite } from '#engine';
import { Component, stage } from '#engine';

/** On taller phones, and in windows without tabs below, its node stands as much lower as there is more room: the last buttons of a sheet stay near the thumb. */
export class AtFoot extends Component {
  /** What stands between the head and the foot goes only a part of the way. */
  share = 1;
  private _lower = 0;

  protected override onEnable(): void {
    stage.on('resize', this, this._fit);
    this._fit();
  }

  protected override onDisable(): void {
    stage.off('resize', this);
  }

  private _fit(): void {
    const more = moreRoom(this.owner.parent);
    const lower = Math.round(more * this.share);
    const { owner } = this;
    // Tied to the upper edge it goes on from there.
    if (Number.isNaN(owner.top)) owner.y += lower - this._lower;
    else owner.top += lower - this._lower;
    this._lower = lower;
  }
}

/** Windows in the middle keep their height. Those without a strip of tabs go on below the screen. */
function moreRoom(sheet: Sprite | null): number {
  let view = sheet;
  for (let above = sheet; above && above.parent !== stage; above = above.parent) {
    if (!Number.isNaN(above.centerY)) return 0;
    view = above;
  }
  if (!view || Number.isNaN(view.top) || Number.isNaN(view.bottom)) return 0;
  return stage.height - stage.designHeight - Math.min(0, view.bottom);
}
