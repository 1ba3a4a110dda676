/*
 * Hosts the panels for daily payments behind a strip of tabs. Pages register themselves through
 * addPage and are kept sorted; initPanel builds one tab for each, and every opening decides which
 * tabs show, picks the first of these and fits the strip to them. Tabs and pages are matched by
 * index, so pages have to be added before the strip is built.
 */
import type { Sprite } from '#engine';
import { scenes } from '#engine';
import type { Page, PageHost } from '#game';
import { FramedPanel, RDBinder, RDType, SysRef, TabNav } from '#game';
import { single } from '#src/kelto/framework/single';
import { meirichongzhizhuUI } from '#views';

/** Where the tab strip begins. */
const EDGE = 20;
/** How far it may reach. */
const LONGEST = 620;

/** The window around all gifts for daily payments: a strip of tabs, each with the panel of a manager. */
export class DaychargeFrameManager extends FramedPanel<meirichongzhizhuUI> implements PageHost {
  static override readonly FUN_ID = 158;
  private readonly _pages: Page[] = [];

  constructor() {
    super(meirichongzhizhuUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [423, 429]);
  }

  get view(): meirichongzhizhuUI {
    return this._ui;
  }

  addPage(page: Page): void {
    this._pages.push(page);
    this._pages.sort((a, b) => a.tab - b.tab);
    const manager = single(page.manager as new () => FramedPanel);
    // The tag falls back to the tab number here just as in initPanel, so that a tab button and its
    // panel meet under the same tag.
    TabNav.addCoInfo('tabReward', page.tag ?? page.tab, manager, 'boxRecharge', manager.beforeOpen, this);
  }

  protected override boxFor(): Sprite {
    return this._ui.boxRecharge;
  }

  protected override initPanel(): void {
    const { tabReward } = this._ui;
    // The first tab of the scene serves as the model. It is held here before the strip is emptied,
    // and each page gets a fresh copy built from its uiJSON.
    const [model] = tabReward.items;
    tabReward.removeChildren();
    for (const [i, { dot, label, tab, tag = tab }] of this._pages.entries()) {
      const item = tabReward.addChild(scenes.build(model.uiJSON!) as typeof model);
      Object.assign(item, { name: `item${i}`, tag, label });
      if (typeof dot === 'string') RDBinder.bindRD(item.nodes.dot, RDType[dot as 'DAY_CHARGE']);
    }
    tabReward.initItems();
    tabReward.checkWithTag = true;
  }

  protected override afterOpen(): void {
    const { imgAggregateCharge, imgDayRecharge, tabReward, x_panel } = this._ui;
    x_panel.hScrollBar.value = 0;
    imgAggregateCharge.visible = imgDayRecharge.visible = false;
    // A page without a shows function is always visible.
    for (const [i, { shows }] of this._pages.entries()) tabReward.items[i].visible = shows?.() ?? true;
    // Clearing the choice first makes the first visible tab a new selection, even if it was the
    // one chosen last time.
    tabReward.selectedIndex = -1;
    this.selectFirst();
    tabReward.refreshLabel();
    this.updataTabRecharge();
  }

  selectFirst(): void {
    const { tabReward } = this._ui;
    // With no visible tab findIndex gives -1, which selects nothing.
    tabReward.selectedIndex = tabReward.items.findIndex(({ visible }) => visible);
  }

  updataTabRecharge(): void {
    const { tabReward, x_panel } = this._ui;
    const shown = tabReward.items.filter(({ visible }) => visible);
    // Starting at minus one space cancels the gap after the last tab: three tabs of 100 with a
    // space of 10 give 320.
    const width = shown.reduce((sum, item) => sum + item.width + tabReward.space, -tabReward.space);
    tabReward.width = width;
    // A strip of 320 gets a panel of 340 and a scroll range of 1. One of 800 is cut to 620 and can
    // scroll by 180.
    x_panel.width = Math.min(LONGEST, width + EDGE);
    x_panel.refresh();
    Object.assign(x_panel.hScrollBar, {
      max: width > x_panel.width ? width - x_panel.width : 1,
      touchScrollEnable: true,
      mouseWheelEnable: true,
    });
  }
}
