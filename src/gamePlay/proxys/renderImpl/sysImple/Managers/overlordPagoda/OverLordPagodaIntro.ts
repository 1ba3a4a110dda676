import { ManagerBase, StrTools, UIStage } from '#game';
import { bazhezhita1UI } from '#views';

/** Hints for the overlord tower. */
export class OverLordPagodaIntro extends ManagerBase<bazhezhita1UI> {
  private _intro = '';

  constructor() {
    super(bazhezhita1UI);
  }

  showIntro(intro: string): void {
    this._intro = intro;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
  }

  protected override preOpen(): void {
    const { _intro: intro } = this;
    this._ui.labAgeTip.innerHTML = intro.startsWith('{') ? StrTools.formatHTML(intro) : intro;
  }
}
