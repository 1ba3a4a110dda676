/*
 * Offers a list of attribute lines and reports the index of the tapped one. `choose` must store
 * the lines and the callback before it opens the panel, since `afterOpen` reads them.
 */
import type { ResultLine } from '#game';
import { ManagerBase, UIStage } from '#game';
import { fuwenxuanzeUI } from '#views';

/** Chooses one of several attributes: a tap is enough. */
export class SelectRunePanel extends ManagerBase<fuwenxuanzeUI> {
  private _lines: readonly ResultLine[] = [];
  private _done: (index: number) => void = () => {};

  constructor() {
    super(fuwenxuanzeUI);
  }

  choose(lines: readonly ResultLine[], done: (index: number) => void): void {
    this._lines = lines;
    this._done = done;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.listAttr.on('select', this, (index: number) => {
      // A cleared selection is -1 and isn't a choice.
      if (index < 0) return;
      // Closed first, so that `_done` can open this panel again for another choice.
      this.closeMe();
      this._done(index);
    });
  }

  protected override afterOpen(): void {
    const { listAttr } = this._ui;
    listAttr.selectedIndex = -1;
    listAttr.array = this._lines;
  }
}
