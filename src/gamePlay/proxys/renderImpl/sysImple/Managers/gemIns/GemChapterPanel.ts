import { ManagerBase, TplTable, UIStage } from '#game';
import { guanfuxuanshang2UI } from '#views';
import { GemChapterTpl } from './GemChapterTpl';

/** All chapters of the gem bounty, and what each gives for all its stars. */
export class GemChapterPanel extends ManagerBase<guanfuxuanshang2UI> {
  constructor() {
    super(guanfuxuanshang2UI);
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnClose.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.render();
  }

  render(): void {
    if (this.isOpen) this._ui.listRwd.array = TplTable.getTbl(GemChapterTpl).getFlattenList();
  }
}
