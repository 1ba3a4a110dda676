import { ManagerBase, UIStage } from '#game';
import type { stRANK_get_info } from '#netData';
import { shenzhupaihangUI } from '#views';

/** Who has held both pillars best. */
export class GodCastRankPanel extends ManagerBase<shenzhupaihangUI> {
  private _info: stRANK_get_info | null = null;

  constructor() {
    super(shenzhupaihangUI);
  }

  showMe(info: stRANK_get_info): void {
    this._info = info;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('28.170');
  }

  private _render(): void {
    this._ui.listRank.array = this._info?.info ?? [];
  }
}
