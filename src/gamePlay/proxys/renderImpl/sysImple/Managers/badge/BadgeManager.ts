/*
 * Keeps the player's badge bag in step with the server and feeds the page where a hero's badges
 * are worn. Three messages write to the store, and each one ends in `_changed`, which refreshes
 * the bag and notifies whoever listens. Attributes and skills for other systems are worked out on
 * demand from a hero's own records, not from the store. The page asks for seats, choices and next
 * steps by seat number, which is the index into both the hero's `badges` and the list of grid
 * places.
 */
import type { AttrEntry, Card, Seat, ShownHero, Step, Wearable } from '#game';
import {
  AttrTip,
  AttrType,
  CardTool,
  Holdings,
  neighboursOf,
  OpenGridTpl,
  pileUp,
  RDBinder,
  RDType,
  SysRef,
  WornPage,
} from '#game';
import type { pbBadgeInfo } from '#netData';
import { wenzhangUI } from '#views';
import type { Badge } from './Badge';
import { attrsOf, isPlain, qualityOf, readBadge } from './Badge';
import { BadgeAwkPanel } from './BadgeAwkPanel';
import { BadgeLibraryManager } from './BadgeLibraryManager';
import { BadgeStore } from './BadgeStore';
import { BadgeSuitPanel } from './BadgeSuitPanel';
import { BadgeTip } from './BadgeTip';
import { BadgeTpl } from './BadgeTpl';
import { BadgeUpLevelPanel } from './BadgeUpLevelPanel';
import { skillsOf, suitAttrsOf } from './badgeSuits';

const { badge: PLACES } = OpenGridTpl.TYPE;
const bags = neighboursOf<{ readonly bagManager?: { refreshItems(): void } }>();

export interface BadgeChoice extends Wearable {
  readonly item: Badge;
}

/** Badges of heroes: their bag, what they give, and the page where they are worn. */
export class BadgeManager extends WornPage<BadgeChoice, wenzhangUI> {
  static override readonly FUN_ID = 196;
  private readonly _store = new BadgeStore();

  constructor() {
    super(wenzhangUI, { tag: 'node9', label: '纹章', ground: 'ui/yingxiong/heroBadges.webp' });
  }

  protected override initManager(): void {
    // Holdings learn only of badges in the store, matched by base id whatever their level or
    // stars.
    Holdings.bind((item) => this._store.all.filter(({ baseId }) => baseId === item).length);
    CardTool.bindBounsAttrByID(this.getAttrsByID, this);
    CardTool.bindSkillAttr(({ Data }) => this.getSkillAttrByCard(Data));
    // This hook adds what suits give, while the one by hero id above has the badges' own
    // attributes alone.
    CardTool.bindBounsAttr((hero) => allAttrsOf(badgesOf(hero)));
    // 3.215 replaces the whole store, while 3.216 adds badges or overwrites them by id. The flag
    // handed on says whether an unknown id came in or a known one was removed.
    this.follow({
      '3.215': ({ infos }) => this._changed(this._store.set(infos, true)),
      '3.216': ({ infos }) => this._changed(this._store.set(infos)),
      '3.217': ({ onlyIds }) => this._changed(this._store.remove(onlyIds)),
    });
  }

  // --- What there is
  get badgeBagArr(): readonly Badge[] {
    return this._store.all;
  }
  /** As the bag shows it. */
  get showBagArr(): readonly Badge[] {
    return this._store.piles;
  }
  /** One of any player, null for an empty place. */
  readBadge(record: pbBadgeInfo): Badge | null {
    return readBadge(record);
  }
  /** The hero whose badges are changed at the moment. */
  get curCard(): Card | null {
    // Null while the page is closed, even if a hero was shown before. `find` then looks in the bag
    // alone, and `BadgeChangePanel` sends no change.
    return this.isOpen ? this.card : null;
  }
  getBadgeTpl(id: number, lev: number): BadgeTpl | null {
    return BadgeTpl.of(id, lev);
  }
  inBag(id: pbBadgeInfo['onlyId']): boolean {
    return this._store.get(id) !== null;
  }
  /** Worn by the hero shown, or in the bag. */
  find(id: pbBadgeInfo['onlyId']): Badge | null {
    const worn = this.curCard ? badgesOf(this.curCard.Data) : [];
    // Ids are compared as text, just as the store keys them, so their type doesn't matter.
    return worn.find(({ onlyId }) => `${onlyId}` === `${id}`) ?? this._store.get(id);
  }

  // --- What they give
  getAttrsByID(onlyId: number): AttrEntry[] {
    return this.getAttrsByCard(CardTool.getCard(onlyId)?.Data ?? {});
  }
  getAttrsByCard(hero: Pick<Partial<ShownHero>, 'badges'>): AttrEntry[] {
    return AttrType.combineAttrs([], badgesOf(hero).flatMap(attrsOf));
  }
  getSkillAttrByCard(hero: Pick<Partial<ShownHero>, 'badges'>) {
    return skillsOf(badgesOf(hero));
  }

  // --- Whether there is something to do
  override checkTip(card: Card): boolean {
    const isDue = this.fits(card) && super.checkTip(card);
    // The dot on the tab stands for the hero on the page, so checks of other heroes must not touch
    // it.
    if (card === this.card) RDBinder.invite(this, RDType.TAB_CARD_BADGE, isDue);
    return isDue;
  }

  // --- The page
  protected override initPanel(): void {
    super.initPanel();
    const { btnAttr, btnLib, btnSuit } = this._ui;
    btnAttr.on('click', this, () => this.card && AttrTip.getMe().open({ attr: allAttrsOf(badgesOf(this.card.Data)) }));
    btnLib.on('click', this, () => BadgeLibraryManager.getMe().openMe());
    btnSuit.on('click', this, () => this.openSuitPanel());
  }

  /** All suits, or only one. */
  openSuitPanel(isShowAll = true, suitId = 1): void {
    BadgeSuitPanel.getMe().openByIsShowAll(badgesOf(this.card?.Data ?? {}), isShowAll, suitId);
  }

  protected seatsOf(card: Card): readonly Seat<BadgeChoice>[] {
    return OpenGridTpl.queryAllGrid(PLACES).map((place, i) => {
      const badge = readBadge(card.badges[i] ?? noBadge);
      // The `!` holds because `explain` is only handed out inside `worn`, which is null for an
      // empty place.
      const explain = (): void => BadgeTip.getMe().openWorn(badgesOf(card.Data), badge!);
      const closed = OpenGridTpl.opensAt(card, place);
      return {
        worn: badge && { ...this.choiceOf(badge), explain },
        closed,
        dot: !closed && badge !== null && BadgeAwkPanel.checkTip(badge),
      };
    });
  }

  /** Suits give something besides. */
  protected override together(_card: Card, things: readonly BadgeChoice[]) {
    const badges = things.map(({ item }) => item);
    return { attrs: allAttrsOf(badges), skills: [] };
  }
  protected override suitOf({ item }: BadgeChoice): number {
    return item.badgeTpl?.suitId ?? 0;
  }

  protected choicesFor(_card: Card, seat: number): readonly BadgeChoice[] {
    // Badge types count from 1 and `gid` from 0: a place with `gid` 2 takes badges of type 3.
    return this.choicesOf(OpenGridTpl.queryAllGrid(PLACES)[seat].gid + 1);
  }

  /** What the bag holds for places of a type. */
  choicesOf(type: number): readonly BadgeChoice[] {
    const fitting = this.badgeBagArr.filter(({ badgeTpl }) => badgeTpl?.type === type && badgeTpl.quality !== 0);
    // Plain badges of one base id share a pile, and any other badge has a pile of its own. The `#`
    // keeps the two kinds of key apart: a plain badge of base id 1001 and a raised one whose
    // `onlyId` is 1001 stay separate.
    return pileUp(fitting, (badge) => `${isPlain(badge) ? badge.baseId : `#${badge.onlyId}`}`)
      .sort(byWorth)
      .map(this.choiceOf);
  }

  /**
   * The power counts this badge alone, since what a suit adds depends on the others worn with it.
   */
  readonly choiceOf = (badge: Badge): BadgeChoice => {
    const attrs = attrsOf(badge);
    return { item: badge, attrs, power: AttrType.getCPByAttrs(attrs) };
  };

  /**
   * An id of 0 means no badge on that side: taking one off sends 0 as the new id, and filling an
   * empty place sends 0 as the old one.
   */
  protected put({ OnlyID }: Card, seat: number, choice: BadgeChoice | null): void {
    const old = this.card?.badges[seat]?.onlyId ?? 0;
    this.sendRpcNotice('3.219', { oldOnlyId: old, newOnlyId: choice?.item.onlyId ?? 0, cardOnlyId: OnlyID });
  }

  protected override sourceOf(seat: number): number {
    return OpenGridTpl.queryAllGrid(PLACES)[seat]?.getwayItemID ?? 0;
  }

  /**
   * Awakening comes first when it can be done now, then the next level if the table has one. A
   * badge at its top level with 2 of 5 stars still gets the way to awakening, without a dot; with
   * 5 of 5 there is no step left.
   */
  protected override stepOf(_card: Card, _seat: number, { item }: BadgeChoice): Step | null {
    const isReady = BadgeAwkPanel.checkTip(item);
    const awaken: Step = { label: '觉醒', dot: isReady, go: () => BadgeAwkPanel.getMe().open(item) };
    if (isReady) return awaken;
    if (BadgeTpl.of(item.baseId, item.lev + 1))
      return { label: '升级', go: () => BadgeUpLevelPanel.getMe().openBadge(item) };
    return item.starVal < (item.badgeTpl?.star ?? 0) ? awaken : null;
  }

  /**
   * The store has already changed when this runs, because the flag is its result. Listeners that
   * look a badge up again, as the tip and the level panel do, therefore find its new state.
   */
  private _changed(isOther: boolean): void {
    bags.bagManager?.refreshItems();
    if (isOther) SysRef.sendCall('refreshBadgeBag', null);
    SysRef.sendCall('refreshBadgeInfos', null);
    this.refreshLater();
    SysRef.sendCall('heroChanged', null);
  }
}

const noBadge: pbBadgeInfo = { onlyId: 0, baseId: 0, expVal: 0, starVal: 0, attr: [] };

/** Of an own hero or a shown one. */
const badgesOf = ({ badges = [] }: { readonly badges?: readonly pbBadgeInfo[] }): Badge[] =>
  badges.flatMap((record) => readBadge(record) ?? []);

/** With what their suits add. */
const allAttrsOf = (badges: readonly Badge[]): AttrEntry[] =>
  AttrType.combineAttrs([], [...badges.flatMap(attrsOf), ...suitAttrsOf(badges)]);

/**
 * Best first. Within one quality badges of the same suit stay together, the higher suit id
 * leading; stars of the template and then the level only decide inside a suit.
 */
const byWorth = (a: Badge, b: Badge): number =>
  qualityOf(b) - qualityOf(a) ||
  (b.badgeTpl?.suitId ?? 0) - (a.badgeTpl?.suitId ?? 0) ||
  (b.badgeTpl?.star ?? 0) - (a.badgeTpl?.star ?? 0) ||
  b.lev - a.lev;
