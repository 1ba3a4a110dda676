import { StrTools, TipsBase } from '#game';
import { tishi5UI } from '#views';

const NOT_AGAIN = 1917; // 重开游戏前不再提示

/** Asks before the board is dealt by itself, and may be told not to ask again. */
export abstract class AutoQuestion extends TipsBase<tishi5UI, { readonly index: number }> {
  protected abstract readonly text: number;
  /** A tick counts once the question is answered with yes: one that is tapped away agrees to nothing. */
  private _isSilent = false;

  constructor() {
    super(tishi5UI);
  }

  protected abstract confirmed(index: number): void;

  get selected(): boolean {
    return this._isSilent;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.labTips.text = StrTools.getLocalText(NOT_AGAIN);
    _ui.htmlDesc.innerHTML = StrTools.formatHTMLById(this.text);
    _ui.htmlDesc1.visible = _ui.bigcostbox.visible = false;
    _ui.btnConfirm.on('click', this, () => {
      this._isSilent = _ui.checkTips.selected;
      this.closeMe();
      this.confirmed(this._info.index);
    });
    _ui.btnCancel.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.checkTips.selected = false;
  }

  protected override renderInfo(): void {}
}
