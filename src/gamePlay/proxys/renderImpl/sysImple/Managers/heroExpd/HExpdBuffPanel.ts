import { ManagerBase, SysRef, UIStage } from '#game';
import { yuanzheng7UI } from '#views';

/** The talismans that go along, the best first. */
export class HExpdBuffPanel extends ManagerBase<yuanzheng7UI> {
  constructor() {
    super(yuanzheng7UI);
  }

  protected override initPanel(): void {
    const { btnClose, listBuffs } = this._ui;
    UIStage.getMe().setFree(this);
    for (const node of [btnClose, listBuffs]) node.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { labNone, listBuffs } = this._ui;
    const buffs = SysRef.heroExpdManager.gotBuffs;
    listBuffs.array = buffs.toSorted((a, b) => b.tpl.quality - a.tpl.quality);
    listBuffs.scrollTo(0);
    labNone.visible = buffs.length === 0;
  }
}
