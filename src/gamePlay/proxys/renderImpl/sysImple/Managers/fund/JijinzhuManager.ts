/*
 * Holds the tab bar and the two boxes in which funds and the pages of other features appear. Pages
 * have to be added before `initPanel`, which builds one button for each of them. `_showTabs` then
 * sets which tabs are visible and how wide they are, at each opening and when '50.31' arrives. A
 * tag given to `openTag` waits in `_tag` until `afterOpen` selects it.
 */
import type { Button, Sprite } from '#engine';
import { scenes } from '#engine';
import type { ManagerBase, Page, PageHost } from '#game';
import { dotNumber, FramedPanel, RDBinder, RDType, SysRef, TabNav } from '#game';
import { single } from '#src/kelto/framework/single';
import { jijinzhuUI } from '#views';

/** The red dot of the welfare hall's icon: funds show there, too. */
const WIDEST = 130;
/**
 * Counted between neighbouring tabs when `_showTabs` shares out the bar.
 */
const GAP = 8;

/** The window around all funds: those of this feature, and funds of others as its pages. */
export class JijinzhuManager extends FramedPanel<jijinzhuUI> implements PageHost {
  static override readonly FUN_ID = 24;
  private readonly _pages: Page[] = [];
  private _tag = '';

  constructor() {
    super(jijinzhuUI);
  }

  override get needsMoney(): boolean {
    // One manager that can go on without a payment is enough to make this false.
    return this._managers.every(({ needsMoney }) => needsMoney);
  }

  protected override initManager(): void {
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [RDType.FUND_ALL, RDType.FUND_ALL]);
    this.followOpen({ '50.31': this._showTabs });
  }

  get view(): jijinzhuUI {
    return this._ui;
  }

  addPage(page: Page): void {
    this._pages.push(page);
    // Sorted after each addition, so the order of the buttons doesn't depend on which feature
    // registers first.
    this._pages.sort((a, b) => a.tab - b.tab);
    const manager = single(page.manager) as ManagerBase;
    TabNav.addCoInfo('tabWelfareJiJin', page.tag ?? page.tab, manager, 'fundBox2', manager.beforeOpen, this);
  }

  /** Whether any fund shows. */
  get hasFunds(): boolean {
    return (
      !this.isShut &&
      (this._pages.length > 0 ||
        SysRef.fundManager.getAllBtnTag().some((tag) => SysRef.fundManager.getViewIsShowByType(tag)))
    );
  }

  private get _managers(): readonly ManagerBase[] {
    // Pages are resolved at each call, so later additions are included.
    return [SysRef.fundManager, ...this._pages.map(({ manager }) => single(manager) as ManagerBase)];
  }

  openTag(tag: string): void {
    this._tag = tag;
    this.openMe();
  }

  override turnToFirst(): void {
    // Without a built view or a visible tab this is empty, and `afterOpen` then leaves the
    // selection alone.
    this._tag = `${this.uiLoader?.view?.tabWelfareJiJin.items.find(({ visible }) => visible)?.tag ?? ''}`;
  }

  protected override boxFor(page: ManagerBase): Sprite {
    // Has to agree with the box names given to `TabNav.addCoInfo`: 'fundBox1' for funds,
    // 'fundBox2' for pages.
    return page === SysRef.fundManager ? this._ui.fundBox1 : this._ui.fundBox2;
  }

  protected override initPanel(): void {
    const { tabWelfareJiJin, tipFund0, tipFund1, tipFund2 } = this._ui;
    RDBinder.bindRD(tipFund0, RDType.FUND_1);
    RDBinder.bindRD(tipFund1, RDType.FUND_2);
    RDBinder.bindRD(tipFund2, RDType.FUND_3);
    const [model] = tabWelfareJiJin.items;
    for (const { dot, label, tab, tag = tab } of this._pages) {
      // Built from the first tab's own description, so it looks the same and has a dot of the same
      // name, which is how the dot is found below.
      const item = tabWelfareJiJin.addChild(scenes.build(model.uiJSON!) as Button);
      Object.assign(item, { name: `item${tabWelfareJiJin.children.length - 1}`, tag, label });
      if (dot) RDBinder.bindRD(item.getChildByName(tipFund0.name)!, dotNumber(dot));
    }
    // Comes after the loop, so that the added buttons count among the items.
    tabWelfareJiJin.initItems();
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
    // Cleared after use, or the next plain opening would jump to this tab again.
    this._tag = '';
  }

  private _showTabs(): void {
    const bar = this._ui.tabWelfareJiJin;
    const { fundManager } = SysRef;
    for (const tab of bar.items) {
      const page = this._pages.find(({ tag }) => tag === tab.tag);
      const manager = page ? (single(page.manager) as ManagerBase) : fundManager;
      tab.visible = !manager.isShut && (!!page || fundManager.getViewIsShowByType(`${tab.tag}`));
    }
    const shown = bar.items.filter(({ visible }) => visible);
    // Tabs and the gaps between them fill the bar: at width 678 five tabs get 686 / 5 - 8 = 129.2
    // each, while three would get 220 and are held at 130. With none visible the loop doesn't run,
    // so nothing is divided by zero.
    for (const tab of shown) tab.width = Math.min(WIDEST, (bar.width + GAP) / shown.length - GAP);
    bar.refreshLabel();
    // Moves to the first visible tab if the selected one has gone; with none visible the index
    // becomes -1.
    if (!bar.items[bar.selectedIndex]?.visible) bar.selectedIndex = bar.items.findIndex(({ visible }) => visible);
  }
}
