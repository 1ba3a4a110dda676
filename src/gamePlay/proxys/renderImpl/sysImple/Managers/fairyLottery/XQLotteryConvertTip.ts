import { ItemTool, ManagerBase, UIStage } from '#game';
import { xianshizi112UI } from '#views';
import { heldArtifacts } from './heldArtifacts';
import { XQLotteryConvert } from './XQLotteryConvert';
import type { XQLotteryConvertTpl } from './XQLotteryConvertTpl';

/** Chooses the artifact that the player gives in an exchange: a tap is enough. */
export class XQLotteryConvertTip extends ManagerBase<xianshizi112UI> {
  private _row: XQLotteryConvertTpl | null = null;

  constructor() {
    super(xianshizi112UI);
  }

  choose(row: XQLotteryConvertTpl): void {
    this._row = row;
    this.openMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.listFairy.on('select', this, (index: number) => {
      if (index < 0 || !this._row) return;
      XQLotteryConvert.getMe().setVal(this._row.type, [index + 1]);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const options = ItemTool.splitAsItems(this._row?.optionalItem ?? '');
    this._ui.listFairy.selectedIndex = -1;
    this._ui.listFairy.array = options.map((item) => ({ item, held: heldArtifacts(item.dwBaseId).length }));
  }
}
