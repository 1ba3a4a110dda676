import { FloorTargets, TplTable } from '#game';
import { LianYuPagodaRwdTpl } from './LianYuPagodaRwdTpl';
import { OperateType } from './PagodaAsk';

interface Reached {
  readonly curfloor: number;
  /** The last target claimed. */
  readonly index: number;
}

/** The targets of the purgatory tower. */
export class LianYuPagodaRwdPanel extends FloorTargets {
  private _info: Reached = { curfloor: 0, index: 0 };

  showPanel(info: Reached): void {
    this._info = info;
    if (this.isOpen) this.renderRows();
    else this.openMe();
  }

  protected override get rows(): readonly LianYuPagodaRwdTpl[] {
    return TplTable.getTbl(LianYuPagodaRwdTpl).getFlattenList();
  }
  protected override get reached() {
    return { floor: this._info.curfloor, index: this._info.index };
  }
  protected override claim(index: number): void {
    this.sendRpcNotice('28.165', { optype: OperateType.OP_GEt, wipefloor: index });
  }
}
