import type { Sprite } from '#engine';
import { Button } from '#engine';
import type { ManagerBase } from '#game';
import { BtnID, PageFrame, SysRef, showStripMarks, tagOfPage } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { fuliUI } from '#views';
import type { Guest } from './guests';
import { guests } from './guests';

const HALL = 184;
const HALL_DOT = 1100;
const WIDTH = 123;
const GAP = 8;
const REACH = 4 * (WIDTH + GAP);
/** Ms between looks at which page shows. */
const OFTEN = 200;
/** Arrows go on by so many tabs. */
const STEP = 3;
/** A short edition of the game shows one tab until it is asked for another. */
const SHORT = '1';

const isButton = (node: Sprite, kind: 'back' | 'help'): boolean =>
  node instanceof Button && node.skin.endsWith(`btn-${kind}.png`);

/** The hall of all that is given away. */
export class WelfareManager extends PageFrame<fuliUI> {
  protected override readonly bar = 'tabWelfare';
  /** The tab to open at, and what its window shows there. */
  private _wanted: { readonly tab: string | number; readonly tag: string } | null = null;
  private _guest: Guest | null = null;
  /** The page's own button that explains its rules. */
  private _help: Sprite | null = null;
  private readonly _covered = new Set<Sprite>();
  private _isShort = LoginInfo.varsiontype === SHORT;

  constructor() {
    super(fuliUI);
    for (const guest of guests) this.addOwnPage(guest);
  }

  protected override get entryDot(): number {
    return HALL_DOT;
  }

  protected override initManager(): void {
    this.follow({ funcConditionInited: this._showIcon, funcConditionChange: this._showIcon });
  }

  get view(): fuliUI {
    return this._ui;
  }

  /** Opens the hall at a tab, or at one of the tabs inside it; nothing happens while that is hidden. */
  openTag(tag: string): void {
    this._openAt(guests.find((guest) => guest.tags.includes(tag))?.tag ?? tag, tag);
  }

  openID(id: number): void {
    this._openAt(id);
  }

  /** Pages have come or gone. */
  freshTabAndView(): void {
    if (this.isOpen) this.refreshTabs();
  }

  override refreshTabs(): void {
    super.refreshTabs();
    const { pTab, tabWelfare } = this._ui;
    const shown = tabWelfare.items.filter(({ visible }) => visible);
    if (this._isShort) for (const tab of shown.splice(1)) tab.visible = false;
    for (const [i, tab] of shown.entries()) Object.assign(tab, { x: i * (WIDTH + GAP), width: WIDTH });
    const width = shown.length * (WIDTH + GAP) - GAP;
    Object.assign(tabWelfare, { x: Math.max(0, pTab.width - width), width });
    pTab.refresh();
    this._showMarks();
  }

  /** Pages with a head of their own cover the sheet; the hall's head lies over theirs, so their rules open from here. */
  protected override boxFor(page: ManagerBase): Sprite {
    const { _ui } = this;
    const view = page.uiLoader?.view;
    if (!view || view.width < _ui.width) return _ui.boxContent;
    return _ui.boxPanel;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnHelp, imgLeft, imgRight, pTab, tabWelfare } = this._ui;
    btnHelp.on('click', this, () => this._help?.click());
    tabWelfare.on('select', this, () => this.isOpen && this._showChosen());
    pTab.hScrollBar.on('change', this, this._showMarks);
    const go = (tabs: number) => () => (pTab.hScrollBar.value += tabs * (WIDTH + GAP));
    imgLeft.on('click', this, go(-STEP));
    imgRight.on('click', this, go(STEP));
  }

  protected override preOpen(): void {
    super.preOpen();
    this._choose();
  }

  protected override afterOpen(): void {
    this.every(OFTEN, this._coverHeads);
    if (this._wanted) this._choose();
    this._showChosen();
  }

  protected override afterClose(): void {
    // Some pages open elsewhere, too.
    for (const button of this._covered) button.mouseEnabled = true;
    this._covered.clear();
    this._receive(null);
  }

  private _showIcon(): void {
    SysRef.actEntranceManager.setBtnState(BtnID.WELFARE, SysRef.funcopenManager.sysAvailable(HALL), this);
  }

  private _openAt(key: string | number, tag = ''): void {
    const page = this.findPage(key);
    if (!page) return;
    this._isShort = false;
    this._wanted = { tab: tagOfPage(page), tag };
    this.openMe();
  }

  /** The tab that was asked for, else the first. */
  private _choose(): void {
    const { items } = this._ui.tabWelfare;
    const wanted = items.findIndex(({ tag, visible }) => visible && tag === this._wanted?.tab);
    this._ui.tabWelfare.selectedIndex = wanted < 0 ? items.findIndex(({ visible }) => visible) : wanted;
  }

  private _showChosen(): void {
    const { pTab, tabWelfare } = this._ui;
    const tab = tabWelfare.items[tabWelfare.selectedIndex];
    if (!tab) return;
    const { hScrollBar } = pTab;
    hScrollBar.value = Math.min(tab.x, Math.max(hScrollBar.value, tab.x + tab.width - pTab.width));
    this._receive(guests.find(({ tag }) => tag === tab.tag) ?? null);
    const inner = this._wanted?.tag;
    this._wanted = null;
    if (inner && inner !== tab.tag) this._guest?.open(inner);
  }

  /** A window from elsewhere comes in its box; the one before leaves. */
  private _receive(guest: Guest | null): void {
    const before = this._guest;
    if (guest === before) return;
    this._guest = guest;
    before?.manager()?.checkClose(true);
    for (const box of ['boxFund', 'boxLimit'] as const) this._ui[box].visible = guest?.box === box;
    guest?.manager()?.visit(this, this._ui[guest.box]);
  }

  /** The hall's head lies over those of its pages, and of what these show: its own buttons stand for theirs. */
  private _coverHeads(): void {
    this._help = null;
    const cover = (node: Sprite): void => {
      for (const child of node.children) {
        if (!child.visible) continue;
        const isHelp = isButton(child, 'help');
        if (isHelp) this._help = child;
        if (isHelp || isButton(child, 'back')) {
          child.mouseEnabled = false;
          this._covered.add(child);
        } else if (child.width >= this._ui.width) cover(child);
      }
    };
    cover(this._ui.boxPanel);
    this._ui.btnHelp.visible = !!this._help;
  }

  private _showMarks(): void {
    const { _ui } = this;
    showStripMarks(_ui, _ui.pTab, _ui.tabWelfare.items, { dot: 'dot', reach: REACH });
  }
}
