import { SysRef, TipsBase } from '#game';
import { junxu3UI } from '#views';

/** Explains what is different on the road now. */
export class EscortBuff extends TipsBase<junxu3UI, null> {
  constructor() {
    super(junxu3UI);
  }

  get BuffList() {
    return this._ui.listBuffs;
  }

  protected override preOpen(): void {
    super.preOpen();
    this.renderInfo();
    this.resizePanel();
  }

  protected override afterOpen(): void {
    this.renderInfo();
    this.resizePanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._ui.listBuffs.array = [];
  }

  protected override renderInfo(): void {
    const { listBuffs } = this._ui;
    listBuffs.array = SysRef.escort.shownBuffs;
    this.fit(listBuffs);
  }
}
