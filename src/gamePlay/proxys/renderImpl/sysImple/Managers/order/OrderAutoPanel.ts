import { ManagerBase, StrTools, SysRef, UIStage } from '#game';
import { Takeawayfood2UI } from '#views';

const DESC = 1191; // 选择目标品质，自动刷新到出现该品质的订单为止。
/** The quality of the first choice. */
const FIRST = 2;

/** Asks for what quality the board is to be dealt. */
export class OrderAutoPanel extends ManagerBase<Takeawayfood2UI> {
  constructor() {
    super(Takeawayfood2UI);
  }

  /** A remembered choice needs no question. */
  override beforeOpen(): boolean {
    const ui = this.uiLoader?.view;
    if (!ui?.checkAuto.selected) return true;
    SysRef.orderManager.reqOper(ui.listQuality.selectedIndex + FIRST);
    return false;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.htmlDesc.innerHTML = StrTools.formatHTMLById(DESC);
    _ui.btnConfirm.on('click', this, () => {
      this.closeMe();
      SysRef.orderManager.reqOper(_ui.listQuality.selectedIndex + FIRST);
    });
    _ui.btnCancel.on('click', this, () => {
      _ui.checkAuto.selected = false;
      this.closeMe();
    });
  }
}
