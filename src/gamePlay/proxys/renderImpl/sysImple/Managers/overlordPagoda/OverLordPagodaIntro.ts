/*
 * Shows one hint in a window: showIntro keeps the text and opens it, and preOpen writes the text
 * into the label.
 */
import { ManagerBase, StrTools, UIStage } from '#game';
import { bazhezhita1UI } from '#views';

/** From one line to the next. */
const LINE = 30;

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
    UIStage.getMe().setFree(this);
    // Leading is the gap added to the font size: size 20 gets 10, which makes 30.
    Object.assign(this._ui.labAgeTip, { leading: LINE - this._ui.labAgeTip.fontSize, letterSpacing: 3 });
  }

  protected override preOpen(): void {
    const { _intro: intro } = this;
    this._ui.labAgeTip.innerHTML = intro.startsWith('{') ? StrTools.formatHTML(intro) : intro;
  }
}
