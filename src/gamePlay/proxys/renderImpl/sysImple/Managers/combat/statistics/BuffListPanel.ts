import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { buff1UI } from '#views';
import type { ShownStatus } from './BuffInfoCell';

const LEAST = 100;

/** Explains statuses. */
export class BuffListPanel extends ManagerBase<buff1UI> {
  private _buffs: readonly ShownStatus[] = [];

  constructor() {
    super(buff1UI);
  }

  showBuffs(buffs: readonly ShownStatus[]): void {
    if (!buffs.length) return;
    this._buffs = buffs;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.listBuffs.ownRowHeights = true;
  }

  /** It is as high as what it explains. */
  protected override preOpen(): void {
    const { _ui } = this;
    const { cellHeight, spaceY, ui } = _ui.listBuffs;
    const most = Number(ui.height);
    const height = Math.max(LEAST, Math.min(most, this._buffs.length * (cellHeight + spaceY) - spaceY));
    _ui.height = Number(_ui.ui.height) - most + height;
    _ui.listBuffs.height = height;
  }

  protected override afterOpen(): void {
    this._ui.listBuffs.array = [...this._buffs];
  }
}
