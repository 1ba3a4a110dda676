/*
 * Lets the player choose badges to feed to another one and previews the level and attributes that
 * result. `_render` lays out the food from the bag, and every change of the choice goes through
 * `_choose`, which redraws the cells, bars and texts. The choice comes from taps or from the
 * quality filters, and turning a filter refreshes the automatic choice, replacing what was tapped.
 * Sending doesn't alter the panel: it waits for the badge notice, then reads the badge and the bag
 * again.
 */
import {
  askBeforeUse,
  askBeforeWaste,
  linesOf,
  ManagerBase,
  MessageBox,
  PickPiles,
  QualityType,
  risePairs,
  SendMsgTools,
  StrTools,
  SysRef,
  stillThere,
  UIStage,
} from '#game';
import { wenzhangshengjiUI } from '#views';
import type { Badge } from './Badge';
import { isPlain, qualityOf } from './Badge';
import { autoSelect, expOf, foodFor } from './BadgeFeeding';
import { BadgeTpl } from './BadgeTpl';

const ASK = 1438; // 确定自动选择
const OF_QUALITY = 1433; // 品质
const ASK_END = 1439; // 的纹章作为材料吗？
const NONE_CHOSEN = 1437; // 请先选择要吞噬的纹章
/** From this quality on players are asked. */
const RARE = 3;
/**
 * The index is the filter: 0 stands for badges that only feed others and needs no name, 1 to 4 are
 * qualities. The keys also address the view's `radio0` to `radio4`.
 */
const NAMES = [0, 1061, 1062, 1063, 1064]; // 良品、珍品、灵品、仙品

/** Raises a badge by feeding it others. */
export class BadgeUpLevelPanel extends ManagerBase<wenzhangshengjiUI> {
  private _nowBadgeObj: Badge | null = null;
  private _food: readonly Badge[] = [];
  private _chosen: readonly Badge[] = [];
  private readonly _piles = new PickPiles<Badge>();
  /** Filters that are on: what they allow is taken by itself. */
  private readonly _queObj = new Set<number>();

  constructor() {
    super(wenzhangshengjiUI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  get nowBadgeObj(): Badge | null {
    return this._nowBadgeObj;
  }
  get addExp(): number {
    return this._chosen.reduce((sum, badge) => sum + expOf(badge), 0);
  }

  openBadge(badge: Badge): void {
    this._nowBadgeObj = badge;
    this._chosen = [];
    // Filters chosen for an earlier badge don't carry over, so the automatic choice on opening has
    // nothing it may take.
    this._queObj.clear();
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ refreshBadgeInfos: this.refresh, petRefresh: this.refresh });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.listGems.on('select', this, this.addGem);
    _ui.btnDevour.on('click', this, this.badgeOperate);
    for (const filter of NAMES.keys()) _ui[`radio${filter as 0}`].on('click', this, () => this.onRadioClick(filter));
  }

  protected override afterOpen(): void {
    // Rendering must come first, since it fills the food and the piles that the automatic choice
    // works on.
    this._render();
    this.refreshAutoSelect();
  }

  /** Shows the badge as it is now, or closes when it is gone or at its top. */
  refresh(): void {
    // The stored badge is a snapshot, so its level and experience are taken anew from the manager
    // by id.
    const now = this._nowBadgeObj && SysRef.badgeManager.find(this._nowBadgeObj.onlyId);
    if (!now || !BadgeTpl.of(now.baseId, now.lev + 1)) {
      this.closeMe();
      return;
    }
    this._nowBadgeObj = now;
    this._render();
    // Others may have come meanwhile.
    const left = stillThere(this._chosen, this._food, ({ onlyId }) => onlyId);
    // Badges that were just eaten are no longer in the food and drop out of the choice. If none
    // remain, the filters choose again, now for the next level.
    if (left.length) this._choose(left);
    else this.refreshAutoSelect();
  }

  refreshAutoSelect(): void {
    const { _nowBadgeObj: badge } = this;
    if (!badge) return;
    this._choose(autoSelect(badge, this._food, (filter) => this._queObj.has(filter)));
    // Players see what was taken.
    if (this._chosen.length) this._ui.listGems.scrollTo(this._piles.indexOf(this._chosen[0]));
  }

  /** Chooses one by hand, or takes it back. */
  addGem(index: number): void {
    this._ui.listGems.selectedIndex = -1;
    // The check ignores the -1 that the reset above puts in as the index.
    if (index >= 0) this._choose(this._piles.tapped(index, this._chosen));
  }

  onRadioClick(filter: number): void {
    const turn = (): void => {
      if (!this._queObj.delete(filter)) this._queObj.add(filter);
      this._showFilters();
      this.refreshAutoSelect();
    };
    // Puts the radio back to what the set says, because the filter doesn't count as on until the
    // question has been answered.
    this._showFilters();
    // Filters 1 and 2 turn at once. Filter 4 asks when it is turned on but not when it is turned
    // off.
    if (filter < RARE || this._queObj.has(filter)) {
      turn();
      return;
    }
    const quality = `${StrTools.getLocalText(NAMES[filter])}${StrTools.toStr(OF_QUALITY)}`;
    const words = StrTools.formatHTML(`{c:${QualityType.getDeepColor(filter)} ${quality}}`);
    MessageBox.showMsg(StrTools.formatHTMLById(ASK) + words + StrTools.formatHTMLById(ASK_END), turn);
  }

  badgeOperate(): void {
    const { _chosen, _nowBadgeObj: badge } = this;
    if (!badge) return;
    if (!_chosen.length) {
      SendMsgTools.msgByID(NONE_CHOSEN);
      return;
    }
    // Whoever turned its filter on was asked already.
    const isValuable = (each: Badge): boolean =>
      each.badgeTpl?.quality !== 0 &&
      (each.lev > 1 || each.starVal > 0 || (qualityOf(each) >= RARE && !this._queObj.has(qualityOf(each))));
    const valuables = _chosen.filter(isValuable).map(({ baseInfo }) => baseInfo.name);
    // 0 tells that the badge lies in the bag; otherwise the hero on the page is named as its
    // wearer.
    const wearer = SysRef.badgeManager.inBag(badge.onlyId) ? 0 : (SysRef.badgeManager.curCard?.OnlyID ?? 0);
    const send = (): void =>
      this.sendRpcNotice('3.218', {
        parms: _chosen.map(({ onlyId }) => onlyId),
        onlyId: badge.onlyId,
        cardOnlyId: wearer,
      });
    // `upExp` is cumulative, so the top level's value less the present experience is all the badge
    // can still take: 1000 less 400 leaves 600.
    const missing = BadgeTpl.topExpOf(badge.baseId) - badge.expVal;
    // The questions are nested: the one about valuable badges comes only after the one about waste
    // is passed, and the message goes out last.
    askBeforeWaste(_chosen.map(expOf), missing, () => askBeforeUse(valuables, send));
  }

  private _render(): void {
    const { _nowBadgeObj: badge, _ui } = this;
    if (!badge) return;
    _ui.boxGem.canOperate = false;
    _ui.boxGem.dataSource = badge;
    _ui.labName.text = badge.badgeTpl?.name ?? '';
    _ui.labLev.text = `${badge.lev}级`;
    this._food = foodFor(badge, SysRef.badgeManager.badgeBagArr);
    this._piles.lay(this._food, (each) => `${isPlain(each) ? each.baseId : `#${each.onlyId}`}`);
    this._showFilters();
  }

  private _showFilters(): void {
    for (const filter of NAMES.keys()) this._ui[`radio${filter as 0}`].selected = this._queObj.has(filter);
  }

  private _choose(chosen: readonly Badge[]): void {
    const { _nowBadgeObj: badge, _ui } = this;
    if (!badge) return;
    // This has to be set before `addExp` is read below, because that getter sums up `_chosen`.
    this._chosen = chosen;
    _ui.listGems.array = this._piles.cells(chosen);
    const { addExp } = this;
    const { baseId, expVal, lev } = badge;
    const needed = BadgeTpl.of(baseId, lev + 1)?.upExp ?? expVal;
    // What is chosen may not be enough yet: then it shows what the next level gives.
    const reached = Math.max(lev + 1, BadgeTpl.levelAt(baseId, expVal + addExp));
    // With 120 experience, 200 needed and 50 chosen, the bars stand at 0.6 and 0.85 and the text
    // reads 120+50/200. Only the second bar is capped at 1, as the choice may reach past the next
    // level.
    _ui.barVal.value = expVal / needed;
    _ui.barVal2.value = Math.min(1, (expVal + addExp) / needed);
    _ui.labVal.text = `${expVal}${addExp ? `+${addExp}` : ''}/${needed}`;
    _ui.labLev2.text = `${reached}级`;
    _ui.btnDevour.disabled = !chosen.length;
    _ui.listAttr1.array = risePairs(
      linesOf(BadgeTpl.of(baseId, lev)?.attr ?? []),
      linesOf(BadgeTpl.of(baseId, reached)?.attr ?? []),
    );
  }
}
