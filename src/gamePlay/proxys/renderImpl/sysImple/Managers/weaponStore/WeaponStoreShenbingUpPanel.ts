/*
 * Shows what the next level, star or awakening of an owned weapon costs and gives, and sends the
 * request for it. `openPanel` keeps the id and tab, `afterOpen` selects the tab, and `renderPanel`
 * draws from the armoury, so the state of the weapon itself isn't kept here. Heroes are chosen in
 * `cardStarBag`, which hands them back through `refreshCardData`; they stay valid as long as
 * `_row` is the same step. `_ask` checks readiness again, opens the picker if nothing is chosen,
 * and otherwise sends the choice.
 */
import type { Selection, StarSlot } from '#game';
import { leadToMore, ManagerBase, ResGetTools, SendMsgTools, StarBook, SysRef, spentOf, UIStage } from '#game';
import { single } from '#src/kelto/framework/single';
import { cangbingyangchengUI } from '#views';
import type { OwnWeapon } from './Armoury';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreExcluPanel } from './WeaponStoreExcluPanel';
import { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';
import { WeaponStoreUpstarTpl } from './WeaponStoreUpstarTpl';
import type { Readiness } from './weaponReadiness';
import { levelCapOf, readinessOf } from './weaponReadiness';

/**
 * These numbers are also positions: in the tab control, the readiness tuple, the button arrays and
 * the list of steps in `_render`. The request sends them plus one.
 */
const Tab = { LEVEL: 0, STAR: 1, AWAKENING: 2 } as const;
const LACKS = 939; // 材料不足
/** Effects of a new star and of an awakening. */
const EFFECTS: Readonly<Record<number, string>> = { 2: '1377', 3: '1378' };
/** Tells the choice of heroes who asks. */
const ASKER = 18;
/** How much of what only this weapon does fits: a tap tells all. */
const LINES = 2;

/** Raises a divine weapon: by level, by star, and to its awakening. */
export class WeaponStoreShenbingUpPanel extends ManagerBase<cangbingyangchengUI> {
  private _shenbingid = 0;
  private _selTab: number = Tab.LEVEL;
  private _selection: Selection = {};
  /** The step that it pays. */
  private _chosenFor: WeaponStoreUpstarTpl | null = null;
  private _currCnt = 0;
  private _checkSendArr: Readiness = [false, false, false];

  constructor() {
    super(cangbingyangchengUI);
  }

  override get holdsEdits(): boolean {
    return SysRef.cardStarBag.holdsChoice(this._selection);
  }

  /**
   * Both values must be stored before `openMe`, because `afterOpen` reads them.
   */
  openPanel(shenbingid: number, selTab: number = Tab.LEVEL): void {
    this._shenbingid = shenbingid;
    this._selTab = selTab;
    this.openMe();
  }

  /** What was chosen for another step is gone. */
  renderPanel(): void {
    const { _row: row } = this;
    // The row is compared by identity. Drawing the same step again keeps the picks, while a new
    // star, another tab or another weapon gives another row and drops them.
    if (row !== this._chosenFor) this._forgetPicks();
    this._chosenFor = row;
    this._render();
  }

  playEff(type: number): void {
    if (this.isOpen && EFFECTS[type]) ResGetTools.playSkEffect(this._ui.imgAwakeEff1, EFFECTS[type], 'open');
  }

  /** The picker tells what was chosen. */
  refreshCardData(_counts: unknown, selection: unknown): void {
    this._selection = selection as Selection;
    // Two heroes and one item chosen make a count of 3. Only the material is drawn again, since a
    // choice changes neither costs nor attributes.
    const { Parm2Item, Parm2OnlyId } = spentOf(this._selection);
    this._currCnt = Parm2OnlyId.length + Parm2Item.length;
    this._showMaterial();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.tabShengbing.on('select', this, () => this.renderPanel());
    _ui.btnUpLvl.on('click', this, () => this._ask(Tab.LEVEL));
    _ui.btnUpStar.on('click', this, () => this._ask(Tab.STAR));
    _ui.btnAwake.on('click', this, () => this._ask(Tab.AWAKENING));
    _ui.boxLink.on('click', this, () => WeaponStoreExcluPanel.getMe().openPanel(this._shenbingid));
  }

  protected override afterOpen(): void {
    this._ui.tabShengbing.selectedIndex = this._selTab;
    // Picks are dropped even if the step is the same as at the last opening, which `renderPanel`
    // alone would not do.
    this._forgetPicks();
    this.renderPanel();
  }

  protected override afterClose(): void {
    SysRef.weaponStoreMan.stopSoundEff();
  }

  private get _own(): OwnWeapon | null {
    return SysRef.weaponStoreMan.getShenBingDic(this._shenbingid);
  }

  /** What the star or the awakening takes; null when there is none left. */
  private get _row(): WeaponStoreUpstarTpl | null {
    const { _own: own } = this;
    if (!own) return null;
    // A star is looked up one above the present one, an awakening at the present star: from star 3
    // these are the rows (4, 0) and (3, 1).
    if (this._ui.tabShengbing.selectedIndex === Tab.STAR) return WeaponStoreUpstarTpl.find(own.id, own.star + 1, 0);
    // Awakening has a row only once the highest level is reached. A weapon without level rows
    // counts as grown, because its limit falls back to 0.
    const isGrown = own.lvl >= (WeaponStoreUplvlTpl.queryByID(own.id)?.maxLev ?? 0);
    return own.awake || !isGrown ? null : WeaponStoreUpstarTpl.find(own.id, own.star, 1);
  }

  private _forgetPicks(): void {
    this._selection = {};
    this._currCnt = 0;
    // The picker keeps its own state, so it has to be reset together with the fields here.
    SysRef.cardStarBag.initData(ASKER);
  }

  private _render(): void {
    const { _own: own, _ui } = this;
    const tpl = WeaponStoreBasicsTpl.queryByID(this._shenbingid);
    if (!this.isOpen || !own || !tpl) return;
    const tab = _ui.tabShengbing.selectedIndex;
    const { id, lvl, star } = own;
    const { maxStar = 1 } = WeaponStoreUplvlTpl.queryByID(id) ?? {};
    this._checkTips();
    _ui.labName.text = tpl.name;
    _ui.boxUpLvlPanel.visible = tab === Tab.LEVEL;
    _ui.boxUpStarlPanel.visible = tab !== Tab.LEVEL;
    for (const [i, button] of [_ui.btnUpLvl, _ui.btnUpStar, _ui.btnAwake].entries()) button.visible = i === tab;
    // Null at the end of a path. The second weapon and the arrow are then hidden, and the
    // attributes are compared with an empty step.
    const next = tab === Tab.LEVEL ? WeaponStoreUplvlTpl.queryByIDNLev(id, lvl + 1) : this._row;
    _ui.boxCurrShenbing.dataSource = { id, lev: lvl, star, maxStar };
    _ui.boxNextShenbing.dataSource = {
      id,
      maxStar,
      lev: tab === Tab.LEVEL && next ? lvl + 1 : lvl,
      star: tab === Tab.STAR && next ? star + 1 : star,
      show: tab === Tab.AWAKENING,
    };
    _ui.boxNextShenbing.visible = _ui.imgArrow.visible = !!next;
    // Indexed by tab, and holding only what changes: at level 5 the first entry is `{ lvl: 6 }`,
    // and `attrsOf` is asked for the attributes with that put in place.
    const step = [{ lvl: lvl + 1 }, { star: star + 1 }, { awake: 1 }][tab];
    _ui.listAttrs.array = this._changes(id, next ? step : {});
    _ui.boxLink.mouseEnabled = tpl.excluDesc.length > 0;
    _ui.htmlDesc.text =
      tab === Tab.AWAKENING ? tpl.awakeDesc || '这件神兵无法觉醒' : tpl.excluDesc.slice(0, LINES).join('，');
    if (tab === Tab.LEVEL) this._showLevelCost(own);
    else this._showMaterial();
  }

  private _showLevelCost({ id, lvl, star }: OwnWeapon): void {
    const { _ui } = this;
    const next = WeaponStoreUplvlTpl.queryByIDNLev(id, lvl + 1);
    // Two different stops: without a next level the weapon is full, while a capped one has a next
    // level but needs a higher star first. The cost is shown in neither case.
    const isCapped = lvl >= levelCapOf(id, star);
    _ui.labFull.visible = !next;
    _ui.labFullTip.visible = !!next && isCapped;
    _ui.costLvl.visible = !!next && !isCapped;
    const [type = 0, value = 0] = next?.upCost ?? [];
    if (type) _ui.costLvl.setItem({ type, value });
    _ui.btnUpLvl.disabled = !next;
  }

  private _showMaterial(): void {
    const { _row: row, _ui } = this;
    const isStar = _ui.tabShengbing.selectedIndex === Tab.STAR;
    _ui.boxMat.visible = _ui.costPieces.visible = !!row;
    _ui.labDone.visible = !row;
    _ui.labDone.text = isStar ? '已达到最高星级' : this._awakening;
    // Both buttons follow the row of the tab in view; `_render` shows just the one that belongs to
    // it.
    _ui.btnUpStar.disabled = _ui.btnAwake.disabled = !row;
    if (!row) return;
    const [type = 0, value = 0] = row.pieces;
    const held = SysRef.weaponStoreMan.armoury.piecesOf(row.id);
    _ui.costPieces.setItem({ type, value });
    _ui.costPieces.setCost(held, value);
    _ui.boxMat.dataSource = this._slotOf(row);
  }

  /** Why it can't be awakened now. */
  private get _awakening(): string {
    if (this._own?.awake) return '已经觉醒';
    const { awakeDesc } = WeaponStoreBasicsTpl.queryByID(this._shenbingid) ?? {};
    return awakeDesc ? '升到最高星级和等级后可以觉醒' : '这件神兵无法觉醒';
  }

  private _slotOf(row: WeaponStoreUpstarTpl): StarSlot {
    const [camp = 0, star = 0, count = 0] = row.cost;
    const item = single(StarBook).itemOf(camp, star);
    const { Parm2Item, Parm2OnlyId } = spentOf(this._selection);
    return {
      index: 0,
      onlyid: 0,
      isUpStar: true,
      isCamp: true,
      id: item?.id ?? 0,
      name: item?.name ?? '',
      camp,
      star,
      count,
      curCount: this._currCnt,
      tip: this._checkSendArr[row.isAwake ? Tab.AWAKENING : Tab.STAR],
      standIn: Parm2OnlyId.length ? 0 : (Parm2Item[0] ?? 0),
      // Runs when the slot is tapped, and also from `_ask` when nothing has been chosen. Awakening
      // opens the picker with `isUniversal` set, a star without it.
      choose: () =>
        SysRef.cardStarBag.showMe({ index: 0, count, camp, star, open: true, man: this, isUniversal: !!row.isAwake }),
    };
  }

  /** The item that there is too little of; 0 when something else is missing. */
  private get _lack(): number {
    const { _own: own, _row: row, _ui } = this;
    if (!own) return 0;
    // For a star or an awakening only the pieces are compared; if they suffice, heroes are what is
    // missing and the answer is 0. Holding 20 of 50 pieces gives the id of the pieces.
    if (_ui.tabShengbing.selectedIndex !== Tab.LEVEL) {
      const [pieces = 0, count = 0] = row?.pieces ?? [];
      return row && SysRef.weaponStoreMan.armoury.piecesOf(row.id) < count ? pieces : 0;
    }
    // A capped weapon needs a star, so no item would help. Otherwise the cost item is given
    // without counting it, as `_ask` comes here only after readiness was denied.
    const isCapped = own.lvl >= levelCapOf(own.id, own.star);
    return isCapped ? 0 : (WeaponStoreUplvlTpl.queryByIDNLev(own.id, own.lvl + 1)?.upCost[0] ?? 0);
  }

  private _checkTips(): void {
    const { _ui } = this;
    this._checkSendArr = readinessOf(SysRef.weaponStoreMan.armoury, this._shenbingid);
    for (const [i, dot] of [_ui.imgLevHot, _ui.imgStarHot, _ui.imgAwakeHot].entries())
      dot.visible = this._checkSendArr[i as 0];
  }

  /** Each attribute now, and after the step. */
  private _changes(id: number, step: Partial<OwnWeapon>) {
    const { armoury } = SysRef.weaponStoreMan;
    // An attribute that the step newly brings has no present value and starts from 0, so a new one
    // of 30 is listed as 0 and 30.
    const now = new Map(armoury.attrsOf(id).map(({ type, value }) => [type, value]));
    return armoury
      .attrsOf(id, step)
      .map(({ type, value: nextValue }) => ({ type, value: now.get(type) ?? 0, nextValue }));
  }

  private _ask(tab: number): void {
    // What the player holds may have changed since the last drawing, so readiness is worked out
    // again before it decides.
    this._checkTips();
    if (!this._checkSendArr[tab as 0]) {
      SendMsgTools.messageLocalText(LACKS);
      if (this._lack) leadToMore(this._lack);
      return;
    }
    const { Parm2Item, Parm2OnlyId } = spentOf(this._selection);
    if (tab !== Tab.LEVEL && !this._currCnt) {
      this._ui.boxMat.dataSource?.choose?.();
      return;
    }
    // While `dropBusy` answers true the request is held back, and the choice is left as it is.
    if (tab !== Tab.LEVEL && SysRef.cardStarBag.dropBusy()) return;
    const picks = tab === Tab.LEVEL ? {} : { Parm2OnlyId, Parm2Item };
    // `etype` is 1 for a level, 2 for a star and 3 for an awakening. A level sends no picks, even
    // if some are still held.
    this.sendRpcNotice('3.195', { etype: tab + 1, parm: this._shenbingid, ...picks });
  }
}
