import type { Button } from '#engine';
import { Ease, Tween } from '#engine';
import type { yingxiongxinxiUI } from '#views';
import { getLocalText } from '../../../../../../game/orv/render/sysTools/utils/localText';
import { tellClosed } from '../../reach';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { OpenGridTpl } from '../fate/tpl/OpenGridTpl';
import { neighbours } from './neighbours';

export type TabPage = 1 | 2;

const [RISE, STARS, ANTIQUES] = [927, 928, 941];
const [GEMS, CHIPS, DIVINE_GEAR, BADGES] = [39, 115, 99, 196];
/** Tabs that show at once, and how far the strip moves for the others. */
const SHOWN = 4;
const SECOND_PAGE = -464;
const TURN = { time: 200, back: 150 };

const use = <T>(feature: T | undefined, open: (feature: T) => void): boolean => {
  if (feature) open(feature);
  return !!feature;
};

/** Pages of other features: the box that each stands in, and how it opens; false when there is no such feature yet. */
const pages = {
  node2: ['boxFate', (card) => use(neighbours.fateManager, (fates) => fates.openByOnly(card.OnlyID))],
  node3: ['boxContent', () => use(neighbours.cardSkill, (skills) => skills.openMe())],
  node4: ['boxGem', (card) => use(neighbours.cardGem, (gems) => gems.showMe(card))],
  node5: ['boxFukusho', (card) => use(neighbours.cardFukushoManager, (deputies) => deputies.showPanel(card))],
  node6: ['boxChip', () => use(neighbours.chipManager, (antiques) => antiques.openMe())],
  node7: ['boxSZ', (card) => use(neighbours.szManager, (gear) => gear.openCard(card))],
  node8: ['boxMX', () => use(neighbours.grimoiresManager, (grimoires) => grimoires.openMe())],
  node9: ['boxContent', () => use(neighbours.badgeManager, (badges) => badges.openMe())],
} satisfies Record<string, readonly [keyof yingxiongxinxiUI, (card: Card) => boolean]>;
type Paged = keyof typeof pages;

/** What a hero can grow in: the tabs that are open to it, four at a time. */
export class HeroTabBar {
  private readonly _tabChild: readonly Button[];
  private readonly _deputyStars = OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fukusho).map(({ star }) => star);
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
    this._tabChild = [...tabTypeHero.items];
    for (const [i, tab] of this._tabChild.entries()) tab.visible = i !== 2;
    tabTypeHero.on('select', this, this._select);
    _btnRot.on('click', this, () => this.gotoMenuPage(this._page === 1 ? 2 : 1));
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
    const { btnChip, tabTypeHero } = this._ui;
    this._tabChild[1].label = getLocalText(neighbours.cardRiseMan?.checkTpl(card.CardID) ? RISE : STARS);
    btnChip.label = getLocalText(ANTIQUES);
    this._delSelect = true;
    tabTypeHero.removeChildren();
    for (const tab of this._tabChild) if (this._isOpen(`${tab.tag}`, card)) tabTypeHero.addChild(tab);
    tabTypeHero.refreshLabel();
    this._delSelect = false;
    this._tag = '';
    tabTypeHero.selectedIndex = -1;
    tabTypeHero.selectByTag(tabTypeHero.items.some((tab) => tab.tag === tag) ? tag : 'node0');
    this.updataBtnRot();
  }

  select(tag: string): void {
    this._ui.tabTypeHero.selectByTag(tag);
  }

  updataBtnRot(): void {
    const { _btnRot, _btnrot, imgTipAll, tabTypeHero } = this._ui;
    const count = tabTypeHero.items.filter(({ visible }) => visible).length;
    _btnRot.visible = !!this._card?.OnlyID && count > SHOWN;
    if (!_btnRot.visible) this._page = 1;
    this.rightTabType(this._page);
    _btnrot.rotation = this._page === 1 ? 0 : 180;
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
    Tween.to(_btnrot, { rotation: page === 1 ? 0 : 180 }, time);
    const comeBack = (): void => {
      this.rightTabType(page);
      Tween.to(strip, { y: 0, alpha: 1 }, tween ? TURN.back : 0, { ease: Ease.cubicInOut, complete: done });
    };
    Tween.to(strip, { y: down, alpha: 0 }, time, { ease: Ease.cubicIn, complete: comeBack });
  }

  rightTabType(page: TabPage): void {
    this._ui.tabTypeHero.x = page === 1 ? 0 : SECOND_PAGE;
  }

  close(): void {
    this._delSelect = true;
    this._ui.tabTypeHero.selectedIndex = -1;
    this._page = 1;
    this._tag = 'node0';
    this._card = null;
  }

  private _isOpen(tag: string, card: Card): boolean {
    const { funcopenManager: functions } = SysRef;
    if (tag === 'node4') return functions.sysAvailable(GEMS);
    if (tag === 'node5') return this._deputyStars.slice(0, 4).some((star) => card.Star >= star);
    if (tag === 'node6')
      return (neighbours.chipManager?.isGotLimited(card) ?? true) && functions.panelCanOpen(CHIPS, false);
    if (tag === 'node7')
      return (neighbours.szManager?.isOverLimiterByFisrtGrid(card) ?? true) && functions.sysAvailable(DIVINE_GEAR);
    return tag !== 'node9' || functions.sysAvailable(BADGES);
  }

  private _select(index: number): void {
    const tag = `${this._ui.tabTypeHero.items[index]?.tag ?? ''}`;
    if (this._delSelect || index < 0 || tag === this._tag || !this._card) return;
    const page = pages[tag as Paged];
    if (page && !page[1](this._card)) {
      tellClosed();
      this.select(this._tag || 'node0');
      return;
    }
    this._tag = tag;
    for (const [box] of Object.values(pages)) this._ui[box].visible = box === page?.[0];
    this._selected(tag);
  }
}
