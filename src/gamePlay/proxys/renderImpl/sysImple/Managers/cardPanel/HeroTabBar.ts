import { Ease, scenes, Tween, timer } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { yingxiongxinxiUI } from '#views';
import { RDBinder } from '../../RDBinder';
import { dotNumber } from '../../RDType';
import type { Card } from '../card/cardBase/Card';
import { HeroPage } from './HeroPage';
import { neighbours } from './neighbours';

/** Of the strip, from 1 on. */
export type TabPage = number;

const RISE = 927; // 飞升
const STARS = 928; // 升星
/** Tabs that show at once, and how far the strip moves for the next ones. */
export const SHOWN = 4;
const STEP = 464;
const TURN = { time: 200, back: 150 };

type TabButton = yingxiongxinxiUI['tabTypeHero']['items'][number];

/** A tab, and the page of another feature that it shows. The first two tabs are the panel's own. */
interface Tab {
  readonly button: TabButton;
  readonly page: HeroPage | null;
}

/** What a hero can grow in: the tabs that are open to it, four at a time. */
export class HeroTabBar {
  private readonly _tabs: readonly Tab[];
  private _isTweening = false;
  /** While the bar is rebuilt, selections mean nothing. */
  private _delSelect = true;
  private _tag = 'node0';
  private _page: TabPage = 1;
  private _card: Card | null = null;

  constructor(
    private readonly _ui: yingxiongxinxiUI,
    /** Another tab shows. */
    private readonly _selected: (tag: string) => void,
    /** The other page of tabs has something to do. */
    private readonly _tip: (page: TabPage) => void,
  ) {
    const { _btnRot, tabTypeHero } = _ui;
    const [level, star, model] = tabTypeHero.items;
    this._tabs = [
      ...[level, star].map((button) => ({ button, page: null })),
      ...HeroPage.all().map((page) => ({ button: makeTab(model, page), page })),
    ];
    tabTypeHero.on('select', this, this._select);
    _btnRot.on('click', this, () => this.gotoMenuPage((this._page % this._pages) + 1));
  }

  get tag(): string {
    return this._tag;
  }
  get page(): TabPage {
    return this._page;
  }

  /** Those that the hero can use; a selected one that is gone gives way to the first. */
  refresh(card: Card, tag = this._tag): void {
    this._card = card;
    const { tabTypeHero } = this._ui;
    this._tabs[1].button.label = StrTools.getLocalText(neighbours.cardRiseMan?.checkTpl(card.CardID) ? RISE : STARS);
    this._delSelect = true;
    tabTypeHero.removeChildren();
    for (const { button, page } of this._tabs) if (page?.fits(card) ?? true) tabTypeHero.addChild(button);
    // One by one: all of them would take slow phones a tenth of a second, in which no tap is heard.
    for (const tab of this._tabs) {
      timer.clearAll(tab);
      timer.callLater(tab, () => this._card && tipPage(tab, this._card));
    }
    tabTypeHero.refreshLabel();
    this._delSelect = false;
    this._tag = '';
    tabTypeHero.selectedIndex = -1;
    tabTypeHero.selectByTag(tabTypeHero.items.some((tab) => tab.tag === tag) ? tag : 'node0');
    this.updataBtnRot();
  }

  /** Its hero has grown, or the player has other things: other pages may be open now, and the one that shows is drawn again. */
  update(card: Card): void {
    const { items } = this._ui.tabTypeHero;
    const fitting = this._tabs.filter(({ page }) => page?.fits(card) ?? true);
    const isSame = fitting.length === items.length && fitting.every(({ button }, i) => button === items[i]);
    if (!isSame) {
      this.refresh(card);
      return;
    }
    this.tip(card);
    if (this._ui._btnRot.visible) this._tip(this._page);
    this._tabs.find(({ button }) => button.tag === this._tag)?.page?.refresh();
  }

  /** The dots of the pages. */
  tip(card: Card): void {
    for (const tab of this._tabs) tipPage(tab, card);
  }

  select(tag: string): void {
    this._ui.tabTypeHero.selectByTag(tag);
    this.updataBtnRot();
  }

  updataBtnRot(): void {
    const { _btnRot, _btnrot, imgTipAll, tabTypeHero } = this._ui;
    _btnRot.visible = !!this._card?.OnlyID && this._pages > 1;
    this._page = _btnRot.visible ? Math.floor(Math.max(0, tabTypeHero.selectedIndex) / SHOWN) + 1 : 1;
    this.rightTabType(this._page);
    _btnrot.rotation = this._page < this._pages ? 0 : 180;
    if (_btnRot.visible) this._tip(this._page);
    else imgTipAll.visible = false;
  }

  /** The strip dips, and comes back with the other tabs. */
  gotoMenuPage(page: TabPage, tween = true): void {
    if (this._isTweening || page === this._page) return;
    this._tip(page);
    const { _btnRot, _btnrot, tabTypeHero: strip } = this._ui;
    const time = tween ? TURN.time : 0;
    const down = _btnRot.height / 2;
    const done = (): void => {
      this._page = page;
      this._isTweening = false;
    };
    this._isTweening = true;
    Tween.to(_btnrot, { rotation: page < this._pages ? 0 : 180 }, time);
    const comeBack = (): void => {
      this.rightTabType(page);
      Tween.to(strip, { y: 0, alpha: 1 }, tween ? TURN.back : 0, { ease: Ease.cubicInOut, complete: done });
    };
    Tween.to(strip, { y: down, alpha: 0 }, time, { ease: Ease.cubicIn, complete: comeBack });
  }

  rightTabType(page: TabPage): void {
    this._ui.tabTypeHero.x = (1 - page) * STEP;
  }

  private get _pages(): number {
    return Math.ceil(this._ui.tabTypeHero.items.length / SHOWN);
  }

  close(): void {
    this._delSelect = true;
    for (const { page } of this._tabs) page?.checkClose(true);
    this._ui.tabTypeHero.selectedIndex = -1;
    this._page = 1;
    this._tag = 'node0';
    this._card = null;
  }

  private _select(index: number): void {
    const { items } = this._ui.tabTypeHero;
    const tag = `${items[index]?.tag ?? ''}`;
    if (this._delSelect || index < 0 || tag === this._tag || !this._card) return;
    this._tag = tag;
    const shown = this._tabs.find(({ button }) => button === items[index])?.page ?? null;
    for (const { page } of this._tabs) if (page && page !== shown) page.checkClose(true);
    for (const { page } of this._tabs) if (page) this._ui[page.tab.box ?? 'boxContent'].visible = false;
    if (shown) this._ui[shown.tab.box ?? 'boxContent'].visible = true;
    this._ui.boxPlace.visible = !!shown?.tab.ground;
    this._ui.imgPlace.skin = shown?.tab.ground ?? '';
    shown?.showCard();
    this._selected(tag);
  }
}

function tipPage({ button, page }: Tab, card: Card): void {
  if (!page) return;
  const on = card.OnlyID !== 0 && page.checkTip(card);
  button.nodes.imgTipPage!.visible = on;
  if (page.tab.dot) RDBinder.invite(page, dotNumber(page.tab.dot), on);
}

/** The scene describes one tab for all pages. */
function makeTab(model: TabButton, { tab }: HeroPage): TabButton {
  const button = scenes.build(model.uiJSON!) as TabButton;
  button.tag = tab.tag;
  button.label = tab.label;
  return button;
}
