/*
 * Lists the prizes of both rings for the level in the last '28.140' message. The level is kept
 * while the panel is closed, and each opening renders from it; level 0 gives two rings without
 * prizes.
 */
import { ManagerBase, UIStage } from '#game';
import { zhanxing1UI } from '#views';
import { AstrologyTpl } from './AstrologyTpl';

/** What both rings hold. */
export class AstrologyPreview extends ManagerBase<zhanxing1UI> {
  private _level = 0;

  constructor() {
    super(zhanxing1UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.140': ({ poollevel }) => {
        this._level = poollevel;
        if (this.isOpen) this.renderPanel();
      },
      '28.29': this.closeMe,
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    this._ui.listRwd.array = AstrologyTpl.ringsFor(this._level);
  }
}
