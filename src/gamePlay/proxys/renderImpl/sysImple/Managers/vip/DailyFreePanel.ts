import { ManagerBase, MyLogicData, SysRef, TplTable, UIStage, UITools, VIPTpl } from '#game';
import { chongzhizi2UI } from '#views';

/** Higher levels show one by one. */
const HIGHEST_VIP = 10;

/** What the player's VIP level gives every day, and the levels to come. */
export class DailyFreePanel extends ManagerBase<chongzhizi2UI> {
  private _got = false;

  constructor() {
    super(chongzhizi2UI);
  }

  protected override initManager(): void {
    this.followOpen({ updateBagWealth: this._render, vipLevChange: this._render });
  }

  /** `got` says that today's is taken; `refresh` shows it in the open panel. */
  showMe(got: boolean, refresh = false): void {
    this._got = got;
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listVip, this._ui.imgTipDown, null, true);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const own = MyLogicData.VipLev;
    this._ui.vipFace.dataSource = SysRef.vipManager.state;
    this._ui.listVip.array = TplTable.getTbl(VIPTpl)
      .getAll()
      .filter(({ level }) => level > 0 && level >= own && (level <= HIGHEST_VIP || level <= own + 1))
      .map((tpl) => ({ tpl, got: this._got, next: tpl.level > own }));
  }
}
