import { faceOf, ManagerBase, PeriodType, SysRef, UIStage } from '#game';
import type { pbClQueryFightInfo } from '#netData';
import { chapionship3UI } from '#views';

/** The bracket of the last 32, group by group, and of the last 4. */
export class ChapionTop32Panel extends ManagerBase<chapionship3UI> {
  constructor() {
    super(chapionship3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '16.51': this._render });
  }

  get isTop32(): boolean {
    return this._ui.tabTop.selectedIndex === 0;
  }

  /** Something in the championship has changed. */
  refresh(): void {
    this._ask();
  }

  /** A new one has begun. */
  hideChampion(): void {
    if (this.uiLoader?.view) this._ui.boxTop.visible = false;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabTop.on('select', this, this._ask);
    this._ui.tabGroup.on('select', this, this._ask);
  }

  protected override afterOpen(): void {
    const { chapionState, data } = SysRef.chapionShipManager;
    const champion = chapionState?.open ? null : SysRef.chapionShipManager.getChapionInfo();
    const { _ui } = this;
    _ui.boxTop.visible = !!champion;
    _ui.labChampion.text = champion?.name ?? '';
    _ui.imgChampion.skin = champion ? faceOf({ look: champion.headId }) : '';
    _ui.tabTop.selectedIndex = Number((data?.clperiod ?? 0) === PeriodType.TOP_4);
    this._ask();
  }

  private _ask(): void {
    const { boxTop4, boxTop32, tabGroup } = this._ui;
    boxTop32.visible = tabGroup.visible = this.isTop32;
    boxTop4.visible = !this.isTop32;
    const period = this.isTop32 ? PeriodType.TOP_32 : PeriodType.TOP_4;
    this.sendRpcNotice('16.51', { period, group: this.isTop32 ? tabGroup.selectedIndex : 0 });
  }

  /** They come round by round, as the boxes are numbered. */
  private _render({ infos, period }: pbClQueryFightInfo): void {
    if ((period === PeriodType.TOP_32) !== this.isTop32) return;
    const { _ui } = this;
    const boxes = this.isTop32
      ? [_ui.box1, _ui.box2, _ui.box3, _ui.box4, _ui.box5, _ui.box6, _ui.box7]
      : [_ui.boxTop4_1, _ui.boxTop4_2, _ui.boxTop4_3];
    for (const [i, box] of boxes.entries()) box.dataSource = infos[i] ?? null;
  }
}
