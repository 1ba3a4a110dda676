import { ManagerBase, SysRef, TplTable, UIStage, UITools } from '#game';
import { juezhanchongtian4UI } from '#views';
import { JuezhanTpl } from './JuezhanTpl';

/** What grades give: once when they are reached, and at the end of each season. */
export class JZJCTRwdPanel extends ManagerBase<juezhanchongtian4UI> {
  constructor() {
    super(juezhanchongtian4UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { imgTipMore, listLevRwd, tabRwdType } = this._ui;
    UITools.bindListScrollTip(listLevRwd, imgTipMore, null, true);
    tabRwdType.selectedIndex = 0;
    tabRwdType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** The highest grade comes first. */
  private _render(): void {
    const { _ui } = this;
    const isSeason = _ui.tabRwdType.selectedIndex === 1;
    const giftOf = ({ levRwd, seasonRwd }: JuezhanTpl) => (isSeason ? seasonRwd : levRwd);
    const own = SysRef.jzjctManager._duanweiData;
    _ui.labCurLev.text = own?.name ?? '';
    _ui.listMyRwd.array = own ? giftOf(own) : [];
    _ui.labSeasonRwd.visible = isSeason;
    _ui.labFirstDesc.visible = !isSeason;
    _ui.listLevRwd.array = TplTable.getTbl(JuezhanTpl)
      .getAll()
      .map((row) => ({ name: row.name, icon: row.icon, items: giftOf(row), isMine: row === own }))
      .filter(({ items }) => items.length)
      .reverse();
  }
}
