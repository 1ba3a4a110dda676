import { Tween, timer } from '#engine';
import { SysRef, TipsBase, UITools } from '#game';
import { shanhaijing1UI } from '#views';
import { arrive } from './arrive';
import type { ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';

/** Where each area lies on the compass, by its id: the first one is up, and not 0. */
const arrowAngle = [0, 360, 90, 180, 270];
const BEFORE = 300;
const AFTER = 500;

/** The compass that shows in which area something has happened. */
export class ShanHaiJingAreaTurnWheel extends TipsBase<shanhaijing1UI, { readonly event: ShanHaiJingEventVO }> {
  constructor() {
    super(shanhaijing1UI);
  }

  protected override initManager(): void {}

  protected override renderInfo(): void {
    const { area0, area1, area2, area3 } = this._ui;
    const areas = this._info.event.chapter?.arrAreas ?? [];
    for (const [i, cell] of [area0, area1, area2, area3].entries()) if (areas[i]) cell.dataSource = areas[i];
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.arrow.rotation = 0;
    timer.once(BEFORE, this, this._spin);
  }

  private _spin(): void {
    UITools.spin(this._ui.arrow, {
      preSpinSpeed: 1.5,
      endSpinSpeed: 0.5,
      startRotation: 0,
      pause: true,
      targetRotation: arrowAngle[this._info.event.area?.id ?? 1],
      callback: () => timer.once(AFTER, this, this.closeMe),
    });
  }

  /** Whoever closes it early knows where to go at once. */
  protected override afterClose(): void {
    super.afterClose();
    timer.clearAll(this);
    Tween.clearAll(this._ui.arrow);
    const { event } = this._info;
    const { land } = SysRef.shanHaiJingDetail;
    if (land) land.playMove(event);
    else arrive(event);
  }
}
