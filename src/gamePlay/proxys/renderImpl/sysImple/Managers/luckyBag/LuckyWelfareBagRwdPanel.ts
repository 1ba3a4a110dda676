import { ItemTool, ManagerBase, StrTools, UIStage } from '#game';
import type { stDezhouData } from '#netData';
import { fudai4UI } from '#views';

const ASK = 2323; // 领下这只福袋吗？其余的会重新系好，从第1层再解起。

/** Asks before a find is taken: the other bags are tied again. */
export class LuckyWelfareBagRwdPanel extends ManagerBase<fudai4UI> {
  private _data: stDezhouData | null = null;
  private _floor = 0;

  constructor() {
    super(fudai4UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** What was found in a row, and the row from 1 on. */
  open(data: stDezhouData, floor: number): void {
    this._data = data;
    this._floor = floor;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnSure } = this._ui;
    UIStage.getMe().setFree(this);
    btnCancel.on('click', this, this.closeMe);
    btnSure.on('click', this, () => {
      this.sendRpcNotice('28.63', { nIndex: this._floor });
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const item = this._data?.item;
    this._ui.labDesc.text = StrTools.getLocalText(ASK);
    this._ui.listItem.array = item ? ItemTool.srv2Client([item]) : [];
  }
}
