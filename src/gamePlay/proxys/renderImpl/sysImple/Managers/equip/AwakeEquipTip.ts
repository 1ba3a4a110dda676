import { EquipTip, neighboursOf } from '#game';

const page = neighboursOf<{ readonly awakeCombMan?: { BagVis: boolean } }>();

/** Gear on the page where it awakens: it can give way to another piece. */
export class AwakeEquipTip extends EquipTip {
  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnAwakeChange.on('click', this, this._showBag);
  }

  protected override refreshBtn(): void {
    super.refreshBtn();
    this._ui.btnAwakeChange.visible = true;
    this._ui.boxOper.visible = true;
  }

  private _showBag(): void {
    if (page.awakeCombMan) page.awakeCombMan.BagVis = true;
    this.closeMe();
  }
}
