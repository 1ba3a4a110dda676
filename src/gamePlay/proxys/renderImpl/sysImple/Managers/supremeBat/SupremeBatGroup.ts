import { ManagerBase, UIStage } from '#game';
import type { pbCampSupremeOperate } from '#netData';
import { zhenyingzhizun8UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import type { GroupBattle } from './SupremeBatGroupBox';
import { CAMPS, SupremeAsk } from './supremeRules';

/** The last eight of each camp. */
export class SupremeBatGroup extends ManagerBase<zhenyingzhizun8UI> {
  private _camp = CAMPS[0];

  constructor() {
    super(zhenyingzhizun8UI);
  }

  /** Without a camp it begins with the first one. */
  open(info: { readonly camp: number } | null): void {
    this._camp = info?.camp ?? CAMPS[0];
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ [CampSupremeCmd.OPERATE]: this._render });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabBelong.on('select', this, (index: number) => this._show(CAMPS[index]));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const index = Math.max(0, CAMPS.indexOf(this._camp));
    if (this._ui.tabBelong.selectedIndex === index) this._show(this._camp);
    else this._ui.tabBelong.selectedIndex = index;
  }

  private _show(camp: number): void {
    this._camp = camp;
    this._fill([]);
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.BRACKET, camp });
  }

  private _render({ camp, operate, ret, stageinfo }: pbCampSupremeOperate): void {
    if (ret || operate !== SupremeAsk.BRACKET || camp !== this._camp) return;
    this._fill(stageinfo.flatMap(({ roundinfo }) => roundinfo.flatMap(({ battleinfo }) => battleinfo)));
  }

  private _fill(battles: readonly GroupBattle[]): void {
    const { box1, box2, box3, box4, box5, box6, box7 } = this._ui;
    for (const [i, box] of [box1, box2, box3, box4, box5, box6, box7].entries())
      box.dataSource = battles[i] ?? { noMan: true };
  }
}
