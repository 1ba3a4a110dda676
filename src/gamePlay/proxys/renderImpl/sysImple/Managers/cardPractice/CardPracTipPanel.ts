import { ManagerBase, UIStage } from '#game';
import { tishi9UI } from '#views';

/** Two lines that only need to be read. */
export class CardPracTipPanel extends ManagerBase<tishi9UI> {
  private _lines: readonly [string, string] = ['', ''];

  constructor() {
    super(tishi9UI);
  }

  showMe(str1: string, str2: string): void {
    this._lines = [str1, str2];
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    [this._ui.html1.innerHTML, this._ui.html2.innerHTML] = this._lines;
  }
}
