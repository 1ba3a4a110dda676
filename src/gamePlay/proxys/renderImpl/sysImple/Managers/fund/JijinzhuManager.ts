import type { Sprite } from '#engine';
import { FramedPanel, RDBinder, RDType, SysRef } from '#game';
import { jijinzhuUI } from '#views';

/** The window around all funds. */
export class JijinzhuManager extends FramedPanel<jijinzhuUI> {
  static override readonly FUN_ID = 24;
  private _tag = '';

  constructor() {
    super(jijinzhuUI);
  }

  protected override initManager(): void {
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [RDType.FUND_ALL, RDType.FUND_ALL]);
    this.followOpen({ '50.31': this._showTabs });
  }

  get view(): jijinzhuUI {
    return this._ui;
  }

  /** Whether any fund shows. */
  get hasFunds(): boolean {
    return SysRef.fundManager.getAllBtnTag().some((tag) => SysRef.fundManager.getViewIsShowByType(tag));
  }

  openTag(tag: string): void {
    this._tag = tag;
    this.openMe();
  }

  protected override boxFor(): Sprite {
    return this._ui.fundBox1;
  }

  protected override initPanel(): void {
    const { tabWelfareJiJin, tipFund0, tipFund1, tipFund2 } = this._ui;
    RDBinder.bindRD(tipFund0, RDType.FUND_1);
    RDBinder.bindRD(tipFund1, RDType.FUND_2);
    RDBinder.bindRD(tipFund2, RDType.FUND_3);
    tabWelfareJiJin.checkWithTag = true;
    tabWelfareJiJin.on('select', this, (index) =>
      SysRef.fundManager.show(`${tabWelfareJiJin.items[index]?.tag ?? ''}`),
    );
  }

  protected override preOpen(): void {
    this._showTabs();
  }

  protected override afterOpen(): void {
    if (this._tag) this._ui.tabWelfareJiJin.selectByTag(this._tag);
    this._tag = '';
  }

  private _showTabs(): void {
    const bar = this._ui.tabWelfareJiJin;
    for (const tab of bar.items) tab.visible = SysRef.fundManager.getViewIsShowByType(`${tab.tag}`);
    bar.refreshLabel();
    if (!bar.items[bar.selectedIndex]?.visible) bar.selectedIndex = bar.items.findIndex(({ visible }) => visible);
  }
}
