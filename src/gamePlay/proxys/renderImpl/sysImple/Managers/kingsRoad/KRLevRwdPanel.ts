/*
 * Lists what the tiers give, by the chosen tab, beside the player's own tier and its season gift.
 * Opening fills the player's part; a change of the tab rebuilds just the list through _render.
 */
import { ManagerBase, SysRef, TplTable, UIStage } from '#game';
import { chaofanduanwei4UI } from '#views';
import { KRLevTpl } from './KRLevTpl';

/** What tiers give: once when they are reached, and at the end of each season. */
export class KRLevRwdPanel extends ManagerBase<chaofanduanwei4UI> {
  constructor() {
    super(chaofanduanwei4UI);
  }

  /** 0 is once, 1 each season. */
  get showType(): number {
    return this._ui.tabRwdType.selectedIndex;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { tabRwdType } = this._ui;
    tabRwdType.on('select', this, this._render);
    tabRwdType.selectedIndex = 0;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { levTpl } = SysRef.krManager;
    this._ui.labCurLev.text = levTpl?.name ?? '';
    // Without a tier the name is blank and the list empty.
    this._ui.listMyRwd.array = levTpl?.seasonRwd ?? [];
    this._render();
  }

  private _render(): void {
    // The player's tier is recognised by its name, so names have to differ between tiers.
    const gifts = TplTable.getTbl(KRLevTpl)
      .getFlattenList()
      .map(({ icon, levRwd, name, seasonRwd }) => ({
        name,
        icon,
        items: this.showType ? seasonRwd : levRwd,
        isMine: name === SysRef.krManager.levTpl?.name,
      }));
    // Tiers with nothing of the chosen kind are left out, and the last of the table comes first.
    this._ui.listLevRwd.array = gifts.filter(({ items }) => items.length).reverse();
  }
}
