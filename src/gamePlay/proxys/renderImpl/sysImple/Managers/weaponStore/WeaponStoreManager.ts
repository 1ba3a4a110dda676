/*
 * Runs the hall of weapons and answers other features that ask for attributes, power or pieces.
 * The server's sync '3.194' is the source of it all: _told hands it to the armoury, then brings
 * attributes, hints and open panels up to date. Requests go out as '3.195', and their answer in
 * _grown only plays effects and sound and shows a new weapon. The list, the stand and the grow
 * button share _chosen, which refreshShenbing keeps within the shown tab. Everything about drawing
 * from boxes is left to BoxDraws.
 */
import { timer } from '#engine';
import type { AttrEntry, OperResult } from '#game';
import {
  AttrType,
  afterTables,
  CardTool,
  EventSoundRes,
  GameAction,
  GetWayTip,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  reach,
  SendMsgTools,
  SysRef,
  WealthType,
} from '#game';
import type { pbSyncShenbing } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { cangbinglouUI } from '#views';
import type { OwnWeapon } from './Armoury';
import { Armoury } from './Armoury';
import { BoxDraws } from './BoxDraws';
import { neighbours } from './neighbours';
import { WeaponAsk } from './WeaponAsk';
import { WeaponStoreAlivePanel } from './WeaponStoreAlivePanel';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreLibraryPanel } from './WeaponStoreLibraryPanel';
import { WeaponStorePiecesPanel } from './WeaponStorePiecesPanel';
import { WeaponStoreShenbingTips } from './WeaponStoreShenbingTips';
import { WeaponStoreShenbingUpPanel } from './WeaponStoreShenbingUpPanel';
import { WeaponStoreTools } from './WeaponStoreTools';
import { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';
import type { WeaponEntry } from './weaponEntries';
import { entriesOf, inOrder } from './weaponEntries';
import { hasFreeGift } from './weaponGifts';
import { canActivate, readinessOf } from './weaponReadiness';

const QUALITIES = [0, 1, 2, 3, 4] as const;
const RULES = 1239; // 1. 集齐碎片可以合成神兵，每一件都让全体英雄变强。 2. 神兵可以升级和升星，…
/** The way to it that items tell of. */
const WAY = 1133;
const Tab = { WEAPONS: 0, BOXES: 1 } as const;
/** Tab and sub tab of the shop. */
const SHOP = [1, 19] as const;

/** The hall of divine weapons: all that the player has strengthen every hero. */
export class WeaponStoreManager extends ManagerBase<cangbinglouUI> {
  static override readonly FUN_ID = 133;
  /** The tab for each quality, in all lists of weapons. */
  static readonly QUAL_ENUM: readonly number[] = [5, 4, 3, 2, 1, 0];
  /** Attack, life, defence and speed are always listed. */
  static readonly NORMAL_ATTR = [2, 1, 3, 8].map((type) => ({ type, value: 0 }));
  /** The weapon that was last put together. */
  aliveID = 0;
  readonly armoury = new Armoury(WeaponStoreManager.NORMAL_ATTR);
  private readonly _draws = new BoxDraws(this);
  /**
   * Built on first use, then updated in place, so panels that hold entries see the changes.
   */
  private _entries: readonly WeaponEntry[] | null = null;
  private _info: pbSyncShenbing | null = null;
  /** The one on the stand. */
  private _chosen = 0;
  /** The tab that the next opening shows. */
  private _openType: number = Tab.WEAPONS;
  private _soundEff: { stop(): void } | null = null;

  constructor() {
    super(cangbinglouUI);
    // Passed as a function, so each call reads the armoury as it then is.
    CardTool.bindBounsAttrByID(() => this.getAttrsByID());
    SendMsgTools.addOperMsgHandler('3.195', (_, code, result) => this._grown(code, result));
    GameAction.bind(WAY, (item) => this._comeFor(item));
  }

  protected override initManager(): void {
    // These changes can all make something affordable or ready, but touch no weapon, so checking
    // the hints is enough.
    const later = afterTables(() => timer.callLater(this, this.checkTips));
    this.follow({
      '3.194': afterTables(this._told),
      // After a lost connection it comes with the login.
      '3.198': afterTables((result) => this._draws.drawn(result)),
      '2.47': later,
      itemCmdUpdateBagItem: later,
      updateCardState: later,
      playerLevelChange: later,
      rechargechanged: later,
      '28.29': later,
    });
    // While the hall is open these redraw the boxes or their costs; the hints have their own
    // handlers above.
    this.followOpen({
      '28.29': () => this._draws.render(),
      rechargechanged: () => this._draws.render(),
      itemCmdUpdateBagItem: () => this._draws.showCosts(),
      updateBagWealth: () => this._draws.showCosts(),
    });
  }

  // --- For other features
  /** Every hero has the same. */
  getAttrsByID(_onlyId = 0): readonly AttrEntry[] {
    return this.armoury.attrs;
  }
  getCp(): number {
    return this.armoury.power;
  }
  getPetAttrByShenbing(): AttrEntry[] {
    return this.armoury.petAttrs;
  }
  getSpecialAddByType(specialType: number): number {
    return this.armoury.special(specialType);
  }
  getShenBingDic(id: number): OwnWeapon | null {
    return this.armoury.get(id);
  }
  getPiecesDic(pieceId: number): { readonly num: number } | null {
    return this.armoury.getPieces(pieceId);
  }
  /** What was used up on weapons so far: boxes open by it. */
  get spent(): number {
    return this.armoury.spent;
  }
  isBoxOpen(box: number): boolean {
    return WeaponStoreTools.getShenbingBoxState(box);
  }

  // --- For the panels around it
  get info(): pbSyncShenbing | null {
    return this._info;
  }
  /** All weapons as they are now. */
  get entries(): readonly WeaponEntry[] {
    return this._refreshEntries();
  }
  get view(): cangbinglouUI {
    return this._ui;
  }

  updateWishItem(box: number, wishItem: number): void {
    this._draws.wish(box, wishItem);
  }

  stopSoundEff(): void {
    this._soundEff?.stop();
    this._soundEff = null;
  }

  /**
   * The id is kept because _grown takes the weapon from aliveID and not from the answer. A request
   * sent by another way would show the wrong weapon or none.
   */
  activate(id: number): void {
    this.aliveID = id;
    this.sendRpcNotice('3.195', { etype: WeaponAsk.ACTIVATE, parm: id });
  }

  /** Where its pieces come from. */
  showWays(id: number): void {
    GetWayTip.getMe().openID(WeaponStoreBasicsTpl.queryByID(id)?.pieceId ?? 0);
  }

  /** Tells of weapons that can be put together or raised, and of boxes that can be opened. */
  checkTips(): void {
    const { armoury } = this;
    const isOpen = SysRef.funcopenManager.sysAvailable(WeaponStoreManager.FUN_ID);
    // An owned weapon counts if any way to raise it is ready, a missing one if its pieces suffice.
    // While the feature is locked nothing counts.
    const isReady = ({ id }: { readonly id: number }): boolean =>
      armoury.get(id) ? readinessOf(armoury, id).includes(true) : canActivate(armoury, id);
    const ready = isOpen ? WeaponStoreBasicsTpl.all.filter(isReady) : [];
    const canDraw = isOpen && this._draws.canDrawTen();
    const isFree = isOpen && hasFreeGift();
    // Free gifts go out as a tip, things the player may do as an invitation. The boxes' tab hears
    // of gifts and draws only; the hall as a whole also of ready weapons.
    RDBinder.sendTip(this, RDType.WEAPON_STORE_TAB_2, isFree);
    RDBinder.invite(this, RDType.WEAPON_STORE_TAB_2, canDraw);
    RDBinder.sendTip(this, RDType.WEAPON_STORE, isFree);
    RDBinder.invite(this, RDType.WEAPON_STORE, ready.length > 0 || canDraw);
    // Hints outside the hall are sent even when it is closed; the nodes below belong to the open
    // panel.
    if (!this.isOpen) return;
    const { _ui } = this;
    _ui.shenbingTips.visible = ready.length > 0;
    for (const quality of QUALITIES) _ui[`hot${quality}`].visible = ready.some((weapon) => weapon.quality === quality);
  }

  refreshShenbing(): void {
    if (!this.isOpen) return;
    this.checkTips();
    const { _ui, armoury } = this;
    const all = this._refreshEntries();
    const tab = _ui.tabShenbing.selectedIndex;
    // filter makes a new array, so sorting it leaves the shared entries in their order. On tab 2
    // only quality 3 passes, as QUAL_ENUM[3] is 2.
    const shown = all.filter(({ qual }) => tab === 0 || WeaponStoreManager.QUAL_ENUM[qual] === tab).sort(inOrder);
    // A weapon that this tab doesn't show gives way to the first one listed, or to 0 if the tab is
    // empty.
    if (!shown.some(({ id }) => id === this._chosen)) this._chosen = shown[0]?.id ?? 0;
    _ui.listShenbing.array = shown;
    _ui.listShenbing.selectedIndex = shown.findIndex(({ id }) => id === this._chosen);
    _ui.listAttr.array = AttrType.getRoundAttrs(armoury.attrs).slice(0, WeaponStoreManager.NORMAL_ATTR.length);
    _ui.labOwned.text = `${armoury.count}/${all.length}件`;
    this._showChosen();
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    this._draws.init();
    RDBinder.bindRD(_ui.imgShenbingTips2, RDType.WEAPON_STORE_TAB_2);
    _ui.tabWeaponStore.on('select', this, this.onTabWeaponStore);
    _ui.tabShenbing.on('select', this, this.refreshShenbing);
    _ui.listShenbing.on('select', this, this._choose);
    _ui.imgChosen.on('click', this, () => WeaponStoreShenbingTips.getMe().open(this._chosen));
    _ui.btnGrow.on('click', this, this._growChosen);
    _ui.btnBack.on('click', this, this.closeMe);
    _ui.btnShop.on('click', this, () => reach(neighbours.shopManager)?.openByType(...SHOP));
    _ui.btnBag.on('click', this, () => WeaponStorePiecesPanel.getMe().openPanel(this._info));
    _ui.btnLibrary.on('click', this, () => WeaponStoreLibraryPanel.getMe().openPanel(this.entries));
    // Attributes of value 0 may be listed in the hall, but are left out here.
    _ui.btnAttr.on('click', this, () =>
      SysRef.cardAttrPanel.open({ attr: this.armoury.attrs.filter(({ value }) => value !== 0), shenbing: true }),
    );
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    GetWayTip.getMe().closeMe();
    this._ui.btnReward.visible = this._ui.btnAddItem.visible = PfApi.getMe().canPay();
    // The wish for a tab holds for one opening: it is used, then set back to the weapons.
    this._ui.tabWeaponStore.selectedIndex = this._openType;
    this._openType = Tab.WEAPONS;
    this._ui.tabShenbing.selectedIndex = 0;
    this._draws.opened();
    // Called directly, as choosing an index that is already chosen need not raise a select.
    // Running twice does no harm, since it only draws the present state.
    this.onTabWeaponStore();
  }

  protected override afterClose(): void {
    this._draws.rest();
  }

  /**
   * Also called by _told at each sync, hence the check for a closed hall.
   */
  onTabWeaponStore(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const isDraws = _ui.tabWeaponStore.selectedIndex === Tab.BOXES;
    _ui.boxShengbin.visible = !isDraws;
    _ui.boxTreasure.visible = isDraws;
    if (isDraws) this._draws.render();
    else {
      this._draws.showCosts();
      this.refreshShenbing();
    }
  }

  /** Whoever looks for an item finds it in the boxes. */
  private _comeFor(item: string): void {
    this._openType = item ? Tab.BOXES : Tab.WEAPONS;
    // If the hall doesn't open, the wish is dropped; otherwise a later, ordinary opening would
    // start at the boxes.
    if (!this.openMe()) this._openType = Tab.WEAPONS;
  }

  private _told(info: pbSyncShenbing): void {
    // Taken as text before the armoury changes, to compare by content. Heroes are told to count
    // anew only if an attribute really differs.
    const before = JSON.stringify(this.armoury.attrs);
    this._info = info;
    this.armoury.take(info);
    MyLogicData.data.wealth.sv(WealthType.MODAO, Number(info.shenbingRes ?? 0));
    if (JSON.stringify(this.armoury.attrs) !== before) CardTool.allAttrsChanged();
    // Must come after take, since the hints and all panels below read the armoury.
    this.checkTips();
    this.onTabWeaponStore();
    if (WeaponStoreShenbingUpPanel.getMe().isOpen) WeaponStoreShenbingUpPanel.getMe().renderPanel();
    // The true draws the new pieces without opening the panel again.
    if (WeaponStorePiecesPanel.getMe().isOpen) WeaponStorePiecesPanel.getMe().openPanel(info, true);
    if (WeaponStoreLibraryPanel.getMe().isOpen) WeaponStoreLibraryPanel.getMe().refresh(this.entries);
  }

  /**
   * Brings each entry up to the armoury's state and gives back the same array every time. Fields
   * of a weapon that isn't owned keep what entriesOf gave them, apart from those set for all.
   */
  private _refreshEntries(): readonly WeaponEntry[] {
    this._entries ??= entriesOf(WeaponStoreBasicsTpl.all);
    for (const entry of this._entries) {
      entry.alive = canActivate(this.armoury, entry.id);
      entry.hot = entry.alive || readinessOf(this.armoury, entry.id).includes(true);
      entry.pieces = this.armoury.piecesOf(entry.id);
      // The library sets this to true in the same objects; the hall shows weapons as they are.
      entry.show = false;
      const own = this.armoury.get(entry.id);
      if (own) Object.assign(entry, { awake: own.awake, lvl: own.lvl, star: own.star, task: own.task });
    }
    return this._entries;
  }

  private _choose(index: number): void {
    const entry = this._ui.listShenbing.array[index];
    // refreshShenbing sets the index too. A select for the weapon already on the stand, or for -1,
    // ends here.
    if (!entry || entry.id === this._chosen) return;
    this._chosen = entry.id;
    this._showChosen();
  }

  /** On its stand, with what it gives by itself. */
  private _showChosen(): void {
    const { _ui, armoury } = this;
    const tpl = WeaponStoreBasicsTpl.queryByID(this._chosen);
    if (!tpl) return;
    const own = armoury.get(tpl.id);
    const [attr] = armoury.attrsOf(tpl.id);
    _ui.imgChosen.resID = `large_${tpl.icon}.webp`;
    _ui.imgChosen.alpha = own ? 1 : 0.55;
    // Each character gets its own line, so the name runs downwards.
    _ui.labChosen.text = [...tpl.name].join('\n');
    // An owned weapon shows its level, a missing one its pieces, such as 12/30.
    _ui.labLvl.text = own ? `${own.lvl}级` : `${armoury.piecesOf(tpl.id)}/${tpl.activeItem[1]}`;
    _ui.starChosen.render(own?.star ?? 0, { width: 24, height: 24, space: -2 });
    _ui.labGift.text = attr ? `${AttrType.toName(attr.type, false)} +${AttrType.toStr(attr.type, attr.value)}` : '';
    // The three cases must stay the same as in _growChosen, or the button would do something other
    // than it says.
    _ui.btnGrow.label = own ? '培养' : canActivate(armoury, tpl.id) ? '合成' : '来源';
  }

  private _growChosen(): void {
    const tpl = WeaponStoreBasicsTpl.queryByID(this._chosen);
    if (!tpl) return;
    if (this.armoury.get(tpl.id)) WeaponStoreShenbingUpPanel.getMe().openPanel(tpl.id);
    else if (canActivate(this.armoury, tpl.id)) this.activate(tpl.id);
    else this.showWays(tpl.id);
  }

  /**
   * Only code 1 goes on. Levels, stars and pieces are not touched here; they change with the sync.
   */
  private _grown(code: number, { nParam1 }: OperResult): void {
    if (code !== 1) return;
    const kind = Number(nParam1);
    // Stars, awakening and activation (2 to 4) play their effect in the raising panel; a level
    // makes just the sound.
    if (kind > WeaponAsk.LEVEL_UP) WeaponStoreShenbingUpPanel.getMe().playEff(kind);
    // Raising quickly would otherwise lay one sound over the other.
    this.stopSoundEff();
    this._soundEff = SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
    const tpl = WeaponStoreBasicsTpl.queryByID(this.aliveID);
    if (kind !== WeaponAsk.ACTIVATE || !tpl) return;
    const maxStar = WeaponStoreUplvlTpl.queryByID(tpl.id)?.maxStar ?? 1;
    this._chosen = tpl.id;
    // Level and star are given as 1 and not read from the armoury, so the panel doesn't depend on
    // the sync having come first.
    WeaponStoreAlivePanel.getMe().showPanel({ id: tpl.id, lev: 1, star: 1, maxStar, click: false, name: tpl.name }, 1);
  }
}
