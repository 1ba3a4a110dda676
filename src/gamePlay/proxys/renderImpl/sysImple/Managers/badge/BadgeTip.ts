/*
 * Shows one badge with its rating, attributes and suit stages, along with the buttons that lead to
 * changing, removing, raising or awakening it. The badge is held as an index into a list, because
 * the other entries of that list count towards its suit. Each opening decides anew whether the
 * badge is the player's own. When badge notices arrive while it is open, the tip looks the badge
 * up and opens itself again with the result, or closes if an own badge is gone.
 */
import type { Sprite } from '#engine';
import { AttrType, CardTool, linesOf, onInk, StrTools, SysRef, showHead, TipsBase } from '#game';
import { wenzhangxiangqingUI } from '#views';
import type { Badge } from './Badge';
import { attrsOf, plainBadge } from './Badge';
import { BadgeAwkPanel } from './BadgeAwkPanel';
import { BadgeChangePanel } from './BadgeChangePanel';
import { BadgeTpl } from './BadgeTpl';
import { BadgeUpLevelPanel } from './BadgeUpLevelPanel';
import { countSuits, stagesOf } from './badgeSuits';

/** A badge among those that count for its suit. */
interface Shown {
  readonly itemObj: readonly Badge[];
  readonly index: number;
}

const PIECES = 1431; // 件
const STARS = 1440; // ([0]星)
const ACTIVE = '#3BBF98';
const IDLE = '#B8B9BA';

/** Explains a badge, with its suit, and offers what can be done with it. */
export class BadgeTip extends TipsBase<wenzhangxiangqingUI, Shown> {
  /** Others are only looked at. */
  private _isOwn = false;

  constructor() {
    super(wenzhangxiangqingUI);
  }

  /** One that is only an item so far is explained as it comes. */
  override open({ index, itemObj }: Shown, attachObj: Sprite | null = null, oper = true): void {
    // Own means worn by the hero shown or lying in the bag. Only a tip for such a badge closes
    // when the lookup later fails; one for a badge of somebody else stays.
    this._isOwn = SysRef.badgeManager.find(itemObj[index]?.onlyId ?? 0) !== null;
    const badges = itemObj.map((badge) =>
      badge.baseId ? badge : (plainBadge(badge.dwBaseId, badge.starVal) ?? badge),
    );
    super.open({ itemObj: badges, index }, attachObj, oper);
  }

  /** One of a hero's badges. */
  openWorn(badges: readonly Badge[], badge: Badge): void {
    // A badge that isn't in the list gives index -1; `_badge` is then null and `beforeOpen`
    // answers false.
    this.open({ itemObj: badges, index: badges.findIndex(({ onlyId }) => `${onlyId}` === `${badge.onlyId}`) });
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ refreshBadgeInfos: this._again, petRefresh: this._again });
  }

  override beforeOpen(): boolean {
    return !!this._badge?.badgeTpl;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnAwk, btnChange, btnOff, btnUpLevel } = this._ui;
    const leave = (act: (badge: Badge) => void) => (): void => {
      // The badge is read before the tip closes, so the action has it whatever closing does to the
      // tip's info.
      const { _badge: badge } = this;
      this.closeMe();
      if (badge) act(badge);
    };
    btnChange.on(
      'click',
      this,
      leave((badge) => BadgeChangePanel.getMe().openBadge(badge.badgeTpl?.type ?? 0, badge)),
    );
    btnOff.on(
      'click',
      this,
      leave((badge) => BadgeChangePanel.getMe().sendChangeBadge(badge, null)),
    );
    btnUpLevel.on(
      'click',
      this,
      leave((badge) => BadgeUpLevelPanel.getMe().openBadge(badge)),
    );
    btnAwk.on(
      'click',
      this,
      leave((badge) => BadgeAwkPanel.getMe().open(badge)),
    );
  }

  protected override renderInfo(): void {
    const { _badge: badge, _ui } = this;
    const { badgeTpl } = badge ?? {};
    if (!badge || !badgeTpl) return;
    showHead(_ui, badge, badgeTpl.name);
    _ui.labCp.text = `评分 ${AttrType.getCPByAttrs(attrsOf(badge))}`;
    _ui.listAttr.array = linesOf(attrsOf(badge));
    this.fit(_ui.listAttr);
    // The counts cover the whole list that was passed in: a badge opened by itself counts as one
    // piece, while `openWorn` brings in the hero's full set.
    const counts = countSuits(this._info.itemObj).get(badgeTpl.suitId) ?? {};
    _ui.listSuit.array = stagesOf(badgeTpl.suitId, counts).map(({ active, row }) => ({
      pieces: `${row.lev}${StrTools.toStr(PIECES)}`,
      star: active && row.star ? StrTools.toStr(STARS, [row.star]) : '',
      desc: onInk(`{c:${active ? ACTIVE : IDLE} ${row.desc}}`, 20),
      color: active ? ACTIVE : IDLE,
    }));
    _ui.boxSuit.visible = _ui.listSuit.array.length > 0;
    this.fit(_ui.listSuit);
    this._showButtons(badge);
  }

  private _showButtons(badge: Badge): void {
    const { _ui } = this;
    // There is no direct mark for a worn badge. It is taken as worn when a hero's page is open, it
    // has an id, and the bag doesn't hold it.
    const isWorn =
      SysRef.badgeManager.curCard !== null && badge.i64Id !== 0 && !SysRef.badgeManager.inBag(badge.onlyId);
    const shown = {
      btnChange: isWorn,
      btnOff: isWorn,
      btnUpLevel: BadgeTpl.of(badge.baseId, badge.lev + 1) !== null,
      btnAwk: badge.starVal < (badge.badgeTpl?.star ?? 0),
    };
    // The keys of `shown` are the names of the buttons in the view, so both must be renamed
    // together.
    for (const [name, visible] of Object.entries(shown)) _ui[name as keyof typeof shown].visible = visible;
    _ui.imgTipAwk.visible = BadgeAwkPanel.checkTip(badge);
    const isOwn = SysRef.badgeManager.find(badge.onlyId) !== null;
    // The box stays hidden when no button would be in it, as for a badge in the bag with its top
    // level and all its stars. For a worn badge `CardTool` must also allow changes to the hero.
    _ui.boxOper.visible =
      this._canOper && isOwn && Object.values(shown).includes(true) && (!isWorn || CardTool.openCardCanOper());
  }

  /** As it is now; it closes when the badge is gone. */
  private _again(): void {
    const now = this._badge && SysRef.badgeManager.find(this._badge.onlyId);
    const { index, itemObj } = this._info;
    // `with` copies the list and replaces the one entry, so the caller's readonly array is left
    // alone.
    if (now) this.open({ itemObj: itemObj.with(index, now), index }, null, this._canOper);
    else if (this._isOwn) this.closeMe();
  }

  private get _badge(): Badge | null {
    return this._info?.itemObj[this._info.index] ?? null;
  }
}
