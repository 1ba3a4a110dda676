/*
 * Shows what the next star of a badge brings and costs, and asks the server for it. The copies to
 * use up are worked out anew at each reading, from the player's picks or else from the first ones
 * in the bag. After the request nothing changes here by itself: the events followed in initManager
 * bring the new badge, and _again then draws it or closes the panel.
 */
import type { ItemEntry, Raise } from '#game';
import { CoinType, MyLogicData, PickPanel, RaisePanel, SendMsgTools, SysRef, stillThere } from '#game';
import { wenzhangjuexingUI } from '#views';
import type { Badge } from './Badge';
import { attrsOf } from './Badge';
import { BadgeAwkTpl } from './BadgeAwkTpl';
import { BadgeTpl } from './BadgeTpl';

const TOO_FEW = 34; // 所选纹章数量不足
const ENOUGH = '#147558';
const SHORT = '#C42424';
const RANDOM = '觉醒时还会添上一条自己的属性。';

/**
 * Turns currencies into items, so that both kinds of cost can be checked and shown as one list.
 */
const costsOf = ({ costProp, costRes }: BadgeAwkTpl): ItemEntry[] => [
  ...costRes.map(({ type, value }) => ({ dwBaseId: CoinType.getCoinItem(type), dwCount: value })),
  ...costProp,
];

/** Gives a badge another star, for copies of it. */
export class BadgeAwkPanel extends RaisePanel<Badge, wenzhangjuexingUI> {
  /** Chosen by hand; null takes the first ones. */
  private _picked: readonly Badge[] | null = null;

  constructor() {
    super(wenzhangjuexingUI);
  }

  /**
   * An empty choice counts as well, since only null means that none was made.
   */
  override get holdsEdits(): boolean {
    return this._picked !== null;
  }

  /** It can have another star, and all that takes is there. */
  static checkTip(badge: Badge): boolean {
    // Null after the last star, so it is tested before its costs are read. A badge without a row
    // for its level allows 0 stars and never gets the tip.
    const next = BadgeAwkTpl.of(badge.baseId, badge.starVal + 1);
    return (
      badge.starVal < (badge.badgeTpl?.star ?? 0) &&
      next !== null &&
      !MyLogicData.isNotEnough(costsOf(next)) &&
      copiesOf(badge).length >= next.awkCost
    );
  }

  protected override initManager(): void {
    super.initManager();
    // A change in the bag only alters the copies on offer; the other two events look the badge up
    // again, as its star may have risen.
    this.followOpen({ refreshBadgeBag: this.refresh, refreshBadgeInfos: this._again, petRefresh: this._again });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.boxCopy.isFun = true;
    // Read at each click, so the list fits the badge and the bag of that moment.
    this._ui.boxCopy.clickFunc(() =>
      PickPanel.getMe().choose(
        {
          title: '选择纹章',
          none: '没有未升级的同名纹章',
          all: copiesOf(this._info),
          chosen: this._copies,
          needed: this._needed,
        },
        (copies) => this.refreshList(copies),
      ),
    );
  }

  protected override afterOpen(): void {
    // Comes before the inherited opening, so that nothing drawn there uses picks made for another
    // badge.
    this._picked = null;
    super.afterOpen();
  }

  /** The player has chosen other copies. */
  refreshList(copies: readonly Badge[]): void {
    this._picked = copies;
    if (this.isOpen) this.refresh();
  }

  /**
   * The attributes of the next star replace those of the present one, while level and awakening
   * stay. This is done by adding the present ones with a minus: if the star gives 100 now and 150
   * next, the list holds 100, -100 and 150, which make 150. Entries of one type are not summed
   * here.
   */
  protected get raise(): Raise {
    const { _info: badge, _next: next } = this;
    const own = attrsOf(badge);
    const star = badge.starTpl?.attr ?? [];
    const nextAttrs = [...own, ...star.map(({ type, value }) => ({ type, value: -value })), ...(next?.attr ?? [])];
    return {
      thing: { ...badge, starVal: badge.starVal + Number(next !== null) },
      level: `${badge.starVal}星`,
      next: next ? `${next.star}星` : undefined,
      attrs: own,
      nextAttrs: next ? nextAttrs : own,
      note: this._note,
      costs: next ? costsOf(next) : [],
    };
  }

  /** What the player should know before. */
  private get _note(): string {
    if (!this._next) return '';
    // A level that is too low is told before the random attribute, as it stops the awakening.
    if (!this._isRipe) return `升到${ripeAt(this._info)}级，它才醒得过来。`;
    return this._next.randomAttr ? RANDOM : '';
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _copies: copies, _needed: needed, _ui } = this;
    _ui.boxCopies.visible = this._next !== null;
    _ui.btnRaise.disabled = !this._isRipe;
    _ui.boxCopy.dataSource = { dwBaseId: this._info.baseId, dwCount: 1 };
    _ui.labCopies.text = `${copies.length}/${needed}`;
    // Picks may have left the bag since, so the count can fall below what is needed and turn red.
    _ui.labCopies.color = copies.length >= needed ? ENOUGH : SHORT;
  }

  protected ask(): void {
    const { _copies: copies, _info: badge } = this;
    // Nothing is sent with too few copies; the player gets a message instead.
    if (copies.length < this._needed) {
      SendMsgTools.msgByID(TOO_FEW);
      return;
    }
    // The hero is named only when the badge is not in the bag and a hero is selected.
    const { curCard, inBag } = { curCard: SysRef.badgeManager.curCard, inBag: SysRef.badgeManager.inBag(badge.onlyId) };
    this.sendRpcNotice('3.220', {
      onlyId: badge.onlyId,
      parms: copies.map(({ onlyId }) => onlyId),
      ...(curCard && !inBag && { cardOnlyId: curCard.OnlyID }),
    });
  }

  private get _next(): BadgeAwkTpl | null {
    return nextOf(this._info);
  }
  /** Its level allows another star. */
  private get _isRipe(): boolean {
    // With 2 stars at a level that allows 2, it must first reach a level that allows 3.
    const { badgeTpl, starVal } = this._info;
    return starVal < (badgeTpl?.star ?? 0);
  }
  private get _needed(): number {
    return this._next?.awkCost ?? 0;
  }
  private get _copies(): readonly Badge[] {
    const all = copiesOf(this._info);
    // Without picks the first ones are those with the least experience, as copiesOf sorts them: of
    // 0, 30 and 0 with 2 needed, both zeros go. Picks are matched by id, because the bag may hold
    // new objects for the same badges.
    return this._picked ? stillThere(this._picked, all, ({ onlyId }) => onlyId) : all.slice(0, this._needed);
  }

  /** With its new star, or closed when there is none after it. */
  private _again(): void {
    // The badge itself may be gone, and then there is nothing left to show.
    const now = SysRef.badgeManager.find(this._info.onlyId);
    if (!now) {
      this.closeMe();
      return;
    }
    // Must be compared before _info is replaced, or no rise would be seen. After one the old picks
    // are dropped; without one they are kept.
    const hasRisen = now.starVal > this._info.starVal;
    this._info = now;
    if (hasRisen) this._picked = null;
    if (nextOf(now)) this.refresh();
    else this.closeMe();
    if (hasRisen) this.shine();
  }
}

/**
 * Takes the badge as an argument, so that _again can ask about the new one as well.
 */
const nextOf = ({ baseId, starVal }: Badge): BadgeAwkTpl | null => BadgeAwkTpl.of(baseId, starVal + 1);

/** The level from which it can have its next star. */
const ripeAt = ({ baseId, starVal }: Badge): number =>
  Object.values(BadgeTpl.levelsOf(baseId) ?? {}).find(({ star }) => star > starVal)?.lev ?? 0;

/** What its awakening may use up: copies of the first level, those that have eaten nothing yet before others. */
const copiesOf = ({ baseId, onlyId }: Badge): Badge[] =>
  SysRef.badgeManager.badgeBagArr
    .filter((each) => each.baseId === baseId && `${each.onlyId}` !== `${onlyId}` && each.lev === 1 && !each.starVal)
    .sort((a, b) => a.expVal - b.expVal);
