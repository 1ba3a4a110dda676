import { ManagerBase, StrTools, SysRef, UIStage } from '#game';
import { Takeawayfood2UI } from '#views';

const DESC = 1191; // 选择目标品质，自动刷新到出现该品质的订单为止。
/** The quality of the first choice. */
const FIRST = 2;

/** Asks for what quality the board is to be dealt. */
export class OrderAutoPanel extends ManagerBase<Takeawayfood2UI> {
  private _remembers = false;

  constructor() {
    super(Takeawayfood2UI);
  }

  /** The next time begins without a question, for the same quality. */
  get remembers(): boolean {
    return this._remembers;
  }

  forget(): void {
    this._remembers = false;
  }

  override beforeOpen(): boolean {
    if (!this.remembers) return true;
    SysRef.orderManager.reqOper(this._ui.listQuality.selectedIndex + FIRST);
    return false;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.htmlDesc.innerHTML = StrTools.formatHTMLById(DESC);
    _ui.btnConfirm.on('click', this, () => {
      this._remembers = _ui.checkAuto.selected;
      this.closeMe();
      SysRef.orderManager.reqOper(_ui.listQuality.selectedIndex + FIRST);
    });
    _ui.btnCancel.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    this._ui.checkAuto.selected = false;
  }
}
