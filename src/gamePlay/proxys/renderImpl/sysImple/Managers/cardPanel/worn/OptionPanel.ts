/*
 * Opens a sheet of options and hands the index of the tapped one to a callback. `choose` stores
 * its input before opening, because `afterOpen` fills the view from it.
 */
import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { xuanxiangUI } from '#views';
import type { ResultLine } from './ResultRow';

/** Chooses one of several: a tap is enough. */
export class OptionPanel extends ManagerBase<xuanxiangUI> {
  private _title = '';
  private _options: readonly Pick<ResultLine, 'name' | 'words'>[] = [];
  private _done: (index: number) => void = () => {};

  constructor() {
    super(xuanxiangUI);
  }

  choose(title: string, options: readonly Pick<ResultLine, 'name' | 'words'>[], done: (index: number) => void): void {
    this._title = title;
    this._options = options;
    this._done = done;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.listOption.on('select', this, (index: number) => {
      if (index < 0) return;
      // Closes first, so a callback that opens this panel again isn't undone by the closing.
      this.closeMe();
      this._done(index);
    });
  }

  protected override afterOpen(): void {
    const { labTitle, listOption } = this._ui;
    labTitle.text = this._title;
    // Clears the last choice so the same option can be selected again; the handler ignores
    // negative indexes.
    listOption.selectedIndex = -1;
    listOption.array = this._options.map((option) => ({ ...option, key: 0, value: 0 }));
  }
}
