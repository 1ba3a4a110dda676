import type { Button, Holds, Sprite, View } from '#engine';
import { scenes, timer } from '#engine';
import { TabNav } from '#src/game/orv/render/sysTools/comp/TabNav';
import { single } from '#src/kelto/framework/single';
import { ManagerBase } from './ManagerBase';
import { neighboursOf } from './neighboursOf';
import type { Page, PageHost } from './Page';
import { RDBinder } from './RDBinder';
import { dotNumber } from './RDType';

const NARROW = 100;

/** A tab that the window draws itself. */
interface OwnPage extends Omit<Page, 'manager'> {
  /** Of another feature. */
  readonly panel?: ManagerBase;
}

export const tagOfPage = ({ tag, tab }: OwnPage): string | number => tag ?? tab;

type Tab = Button & Holds<{ readonly dot?: Sprite }>;

/** A window around pages of other features: it has a tab for each that there is. */
export abstract class PageFrame<V extends View & { readonly boxContent: Sprite }>
  extends ManagerBase<V>
  implements PageHost
{
  private readonly _pages: OwnPage[] = [];
  private _tabs: readonly Tab[] = [];
  /** One without a tab that another door has led to: while the window is open it has one. */
  private _asked: OwnPage | null = null;

  /** Field of the tab bar. Its first tab is the model for all. */
  protected abstract readonly bar: keyof V & string;

  constructor(view: new () => V) {
    super(view);
    // A level that the player gains here may open a page.
    this.followOpen({ funcConditionChange: this._lookForPages });
    const lead = (): void => timer.callLater(this, this._leadAll);
    this.follow({ funcConditionInited: lead, funcConditionChange: lead, '28.29': lead });
  }

  get ui(): V {
    return this._ui;
  }

  addPage(page: Page): void {
    const panel = single(page.manager) as ManagerBase;
    this.addOwnPage({ ...page, panel, shows: () => !panel.isShut && (page.shows?.() ?? true) });
    TabNav.addCoInfo(this.bar, tagOfPage(page), panel, 'boxContent', panel.beforeOpen, this);
  }

  /** What it shows is up to the window, which hears of the tab's choice by "select". */
  protected addOwnPage(page: OwnPage): void {
    this._pages.push(page);
    this._pages.sort((a, b) => a.tab - b.tab);
    this._lead(page);
  }

  private _leadAll(): void {
    for (const page of this._pages) this._lead(page);
  }

  /** Nobody is called to a page that has no tab yet, or to a window that is locked. */
  private _lead(page: OwnPage): void {
    const dot = page.dot && dotNumber(page.dot);
    if (dot && this.entryDot && dot !== this.entryDot && !page.hasDoor)
      RDBinder.leadTo(dot, this.entryDot, () => isThere(page) && (!this.FUN_ID || isOpen(this.FUN_ID)));
  }

  override turnToFirst(): void {
    super.turnToFirst();
    if (!this.uiLoader) return;
    const first = this._pages.findIndex((page) => isThere(page));
    if (this._tabs[first]) this._bar.selectedIndex = first;
  }

  /** Something has opened or closed a page. */
  refreshTabs(): void {
    const bar = this._bar;
    for (const [i, page] of this._pages.entries()) this._tabs[i].visible = this._hasTab(page);
    const shown = this._tabs.filter(({ visible }) => visible);
    for (const tab of shown) {
      tab.width = bar.width / shown.length;
      // On a narrow tab the dot would cover the words.
      if (tab.width < NARROW) Object.assign(tab.nodes.dot ?? {}, { right: -8, top: 10 });
    }
    bar.refreshLabel();
    if (!this._tabs[bar.selectedIndex]?.visible) bar.selectedIndex = this._tabs.indexOf(shown[0]);
  }

  /** The page with this tag, or at this place, if it has a tab at the moment. */
  protected findPage(key: string | number): OwnPage | null {
    return this._pages.find((page) => (page.tag === key || page.tab === key) && this._hasTab(page)) ?? null;
  }

  private _lookForPages(): void {
    if (this._pages.some((page, i) => this._tabs[i].visible !== this._hasTab(page))) this.refreshTabs();
  }

  private _hasTab(page: OwnPage): boolean {
    return page === this._asked || isThere(page);
  }

  /** The dot of its door in the city: those of its pages lead there. */
  protected get entryDot(): number {
    return 0;
  }

  /** Whether its tabs show what waits behind them. */
  protected get hasDots(): boolean {
    return true;
  }

  protected override boxFor(_page: ManagerBase): Sprite {
    return this._ui.boxContent;
  }

  protected override initPanel(): void {
    const bar = this._bar;
    const [model] = bar.items;
    bar.removeChildren();
    this._tabs = this._pages.map((page, i) => {
      const tab = bar.addChild(scenes.build(model.uiJSON!) as Tab);
      Object.assign(tab, { name: `item${i}`, tag: tagOfPage(page), label: page.label });
      if (page.dot && this.hasDots) RDBinder.bindDoor(tab.nodes.dot!, dotNumber(page.dot));
      return tab;
    });
    bar.checkWithTag = true;
    this.refreshTabs();
  }

  protected override preOpen(): void {
    const { opensFor } = this;
    this._asked = this._pages.find((page) => page.panel && page.panel === opensFor && !isThere(page)) ?? null;
    this.refreshTabs();
  }

  private get _bar(): TabNav {
    return this._ui[this.bar] as TabNav;
  }
}

const isThere = ({ funId, shows }: OwnPage): boolean => (!funId || isOpen(funId)) && (shows?.() ?? true);

const isOpen = (funId: number): boolean =>
  neighboursOf<{ readonly funcopenManager: { sysAvailable(id: number): boolean } }>().funcopenManager.sysAvailable(
    funId,
  );
