/*
 * Runs the antiques page and answers the rest of the game on what antiques give. The server's list
 * goes into the store, and page, hero attributes and combat power are all read from there. Player
 * actions, from buttons, taps or the board, only send requests; the store changes when a new list
 * arrives, which then recounts the heroes and redraws the page. Shelf and collection share the
 * page, and the selected tab decides which of them the buttons and the bag list serve.
 */
import type { AttrEntry, Card, ResultLine, ShownHero, Swap } from '#game';
import {
  AttrType,
  CardCamp,
  CardPanel,
  CardTool,
  CardTpl,
  changesOf,
  GameAction,
  GamePlayTpl,
  HeroPage,
  Holdings,
  IntroPanel,
  ItemTool,
  OpenGridTpl,
  SendMsgTools,
  SkillTpl,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import type { Int64, pbCollectionInfo_WX } from '#netData';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { gudongUI } from '#views';
import type { Antique } from './Antique';
import { attrsFor, isSame, isShown, isStored, kindOf, linesFor, plainAntique } from './Antique';
import { AntiqueBag, countSuits, skillsOf } from './AntiqueBag';
import { ChipAttrPanel } from './ChipAttrPanel';
import { ChipBoard } from './ChipBoard';
import { ChipCollectTpl } from './ChipCollectTpl';
import { ChipLevTpl } from './ChipLevTpl';
import { ChipOper } from './ChipOper';
import { ChipSuitTpl } from './ChipSuitTpl';
import { ChipTools } from './ChipTools';
import { ALL, RARE } from './chipRules';
import { collectPlan } from './collectPlan';
import { askReset } from './giveUp';
import type { Place } from './shelf';
import { Shelf } from './shelf';

/** The other tab. */
const COLLECTION = 1;
/**
 * The collection has a function id of its own, since it opens apart from the page.
 */
const COLLECTION_FUN = 114;
const CAPACITY = 570; // 古玩行囊的容量
/** Leads to the old tomb, where antiques lie. */
const TOMB = 1089;
/** The job of each filter. */
const JOBS = [ALL, 0, 1, 2, 3];
const RULES = 1145; // 1. 摆在架上的古玩给英雄属性，有些只给某个阵营或职业。 2. 架上和收藏里同一…
const MISFIT = 1139; // 这里放不下
const NO_SLOT = 1142; // 没有空余的收藏格
const NONE_SUCH = 63408001; // 没有这样的古玩
const NONE_YET = 63408002; // 还没有古玩，去寻宝就能挖到
const NONE_TO_STORE = 63408003; // 没有能收藏的古玩
const TOO_MANY = 1143; // 该英雄佩戴的古玩已达上限

/** Antiques: the shelf of a hero, its collection, and all that belongs to them. */
export class ChipManager extends HeroPage<gudongUI> {
  static override readonly FUN_ID = 115;
  readonly store = new AntiqueBag();
  /** The one that the exchange event holds: nothing else may touch it. */
  ChipConvertId = 0;
  /**
   * Made when the panel is first set up; until then there is none, hence the optional calls.
   */
  private _board: ChipBoard | null = null;
  /** What comes back for this one is on the way. */
  private _previewed: Int64 = 0;

  constructor() {
    super(gudongUI, { tag: 'node21', place: 6, label: '古玩', box: 'boxChip' });
  }

  protected override initManager(): void {
    // Only copies that no hero has count as held, whether shelf or collection.
    Holdings.bind((item) => this.bag.filter(({ chipInfo }) => !chipInfo.cardonlyid && chipInfo.baseid === item).length);
    // These callbacks read the store when they are called, so heroes get the new values once it
    // has been replaced.
    CardTool.bindBounsAttrByID((onlyId) => this.getAttrByOnlyid(onlyId));
    CardTool.bindBounsAttr((hero) => this.getAttrByObj(hero));
    CardTool.bindBonusCP((hero) => this.getSkills(hero));
    // The list is taken as complete: antiques missing from it vanish from the store.
    this.follow({ '3.178': ({ iteminfos }) => this.updateItem(iteminfos) });
    SendMsgTools.addOperMsgHandler('3.179', (_, code, { items }) => {
      // The handler reads no antique id from the answer, so the one asked for comes from
      // _previewed. A failed answer, or one without items, opens nothing.
      if (!code && items.length) askReset(this._previewed, ItemTool.srv2Client(items));
    });
  }

  // --- What there is
  get bag(): readonly Antique[] {
    return this.store.all;
  }
  getChipByFilter(shape = ALL, camp: number = CardCamp.ENUM_MAX, job = ALL, quality = ALL): Antique[] {
    return this.store.sifted({ shape, camp, job, quality });
  }
  getItemByCard(cardOnlyId: number, isCollect = false): Antique[] {
    if (!isCollect) return this.store.shownBy(cardOnlyId);
    // Empty while the collection is closed to the player, even if the store has something there.
    return SysRef.funcopenManager.sysAvailable(COLLECTION_FUN) ? this.store.storedBy(cardOnlyId) : [];
  }
  checkEquip(antique: Antique, isCollect: boolean): boolean {
    return isCollect ? isStored(antique) : isShown(antique);
  }
  checkLock(slot: ChipCollectTpl, card = this.card): boolean {
    return card !== null && this.store.isOpen(slot, card.OnlyID);
  }
  /** Pieces that the hero has of an antique's suit. */
  getSuitNum2(baseid: number, cardOnlyId: number): number {
    // A plain antique is made only to look up the suit. Those without a suit are never counted, so
    // they give 0.
    return this.store.suitsOf(cardOnlyId).get(plainAntique(baseid).chipTpl.suitID) ?? 0;
  }
  /** How many of these are of its suit. */
  countSuit(baseid: number, antiques: readonly { readonly baseid: number }[]): number {
    // Counts just the given ones, not what any hero has: with suits 4, 4 and 9, a baseid of suit 4
    // gives 2.
    const suits = countSuits(antiques.map((each) => plainAntique(each.baseid)));
    return suits.get(plainAntique(baseid).chipTpl.suitID) ?? 0;
  }
  /** '' when the hero may hold antiques, else what opens its shelf. */
  closedFor(card: Card): string {
    const place = OpenGridTpl.queryByTypeNGridIndex(OpenGridTpl.TYPE.chip, 0);
    // Without a row for the first place there is nothing to wait for, and the shelf counts as
    // open.
    return place ? OpenGridTpl.opensAt(card, place) : '';
  }
  isGotLimited(card: Card): boolean {
    return !this.closedFor(card);
  }
  /** What an antique gives at a level, line by line. */
  linesOf(baseid: number, level: number): ResultLine[] {
    const tpl = ChipLevTpl.of(baseid, level);
    return tpl ? linesFor(tpl) : [];
  }
  /** Whose heroes it is for; -1 is all. */
  ownersOf(baseid: number, level: number): { readonly camp: number; readonly job: number } {
    // An unknown level is treated as being for everyone.
    return ChipLevTpl.of(baseid, level) ?? { camp: ALL, job: ALL };
  }
  /** The exchange event holds it. */
  isReserved({ chipInfo }: Antique): boolean {
    // The id may come as a string, so it is made a number first; 0 means that nothing is held.
    return this.ChipConvertId !== 0 && Number(chipInfo.onlyid) === this.ChipConvertId;
  }
  /** What nobody has, and may be given for another one. */
  canConvertBag(): Antique[] {
    // Reserved ones are still in here; callers that must not touch them ask isReserved. The
    // filter's new array may be sorted freely.
    return this.bag.filter(({ chipInfo }) => !chipInfo.cardonlyid).sort(byWorth);
  }

  // --- What it gives
  getAttrByOnlyid(onlyId: number): AttrEntry[] {
    const card = CardTool.getCard(onlyId);
    return card ? AttrType.combineAttrs([], this.store.attrsOf(card)) : [];
  }
  getAttrByObj({ cardid, collections = [] }: ShownHero): AttrEntry[] {
    // Works from the hero's own record and not from the store, so it also serves heroes that
    // aren't the player's. An unknown hero falls back to ALL for camp and job.
    const { camp = ALL, job = ALL } = CardTpl.queryByID(cardid) ?? {};
    const attrs = collections.flatMap(({ baseid, level, posx, posy }) => {
      // A posy of 0 or more is a bay on the shelf, filtered by camp and job. Below 0 the piece
      // lies in the collection, and posx is the index of its place.
      if (posy >= 0) return attrsFor(plainAntique(baseid, level), { camp, job });
      const slot = ChipCollectTpl.all[posx];
      return slot ? ChipTools.countAllAttr(slot, level) : [];
    });
    return AttrType.combineAttrs([], attrs);
  }
  getSkills({ cardonlyid, collections = [] }: Pick<ShownHero, 'cardonlyid' | 'collections'>) {
    // A record without antiques is looked up in the store by its hero; otherwise every piece in
    // the record counts, with no check of whether its place is open.
    if (!collections.length) return this.store.skillsOf(cardonlyid);
    return skillsOf(countSuits(collections.map(({ baseid }) => plainAntique(baseid))));
  }

  /** A free antique fits the hero, and there is room for it. */
  override checkTip(card: Card): boolean {
    if (!this.fits(card) || !this.isGotLimited(card)) return false;
    const shown = this.store.shownBy(card.OnlyID);
    // One shelf serves all candidates, since each is tried alone against what stands there now.
    const shelf = new Shelf(shown.map(({ chipInfo, chipTpl }) => ({ ...chipInfo, shape: chipTpl.gridType })));
    const free = this.bag.filter((antique) => !this.isReserved(antique));
    return free.some(({ chipInfo, chipTpl, chipTpl2: { attrJob, camp, job } }) => {
      const copies = shown.filter(({ dwBaseId }) => dwBaseId === chipInfo.baseid).length;
      // Job -1 can mean "every job" or "no job attributes", so the length tells them apart. An
      // antique for every camp isn't enough by itself.
      const isRight = camp === card.Camp || (attrJob.length > 0 && (job === ALL || job === card.job));
      // Three more hurdles: nobody has it, the hero shows fewer copies than equipMax, and its
      // shape finds a gap.
      return !chipInfo.cardonlyid && isRight && copies < chipTpl.equipMax && shelf.placeFor(chipTpl.gridType) !== null;
    });
  }

  // --- What is asked of the server
  private _ask(opttype: number, collectiononlyid: Int64, more: object = {}): void {
    // One message serves several operations; opttype tells them apart, and what the other fields
    // mean depends on it.
    this.sendRpcNotice('3.179', { opttype, collectiononlyid, ...more });
  }
  reqOn({ chipInfo }: Antique, cardonlyid: number, { posx, posy }: Place): void {
    // For this operation param1 is the hero, while for raising it is the amount of clay.
    this._ask(ChipOper.PUT, chipInfo.onlyid, { param1: cardonlyid, posx, posy });
  }
  reqMove(antique: Antique, place: Place): void {
    // Moving is putting it again for the same hero, at another place.
    this.reqOn(antique, antique.chipInfo.cardonlyid, place);
  }
  reqOff(onlyid: Int64): void {
    this._ask(ChipOper.OFF, onlyid);
  }
  reqIntens(onlyid: Int64, food: readonly Int64[] = [], clay = 0): void {
    this._ask(ChipOper.ENHANCE, onlyid, { resolveids: [...food], param1: clay });
  }
  /** The answer opens the question whether to reset it. */
  reqPreview(onlyid: Int64): void {
    // Must be remembered before asking, because the answer is matched to it.
    this._previewed = onlyid;
    this._ask(ChipOper.PREVIEW, onlyid);
  }
  reqBack(onlyid: Int64): void {
    this._ask(ChipOper.RESET, onlyid);
  }
  reqResolve(onlyids: readonly Int64[]): void {
    // No single antique is meant, so the id is 0 and the list goes in resolveids.
    this._ask(ChipOper.RESOLVE, 0, { resolveids: [...onlyids] });
  }
  autoSet(card: Card): void {
    // When the shelf is closed, the check itself tells the player why and nothing is sent.
    if (!this._tellClosed(card)) this.sendRpcNotice('3.183', { cardonlyid: card.OnlyID });
  }
  autoOff(card: Card): void {
    // One request for each piece, unlike the collection, which is emptied by a single message.
    for (const { chipInfo } of this.store.shownBy(card.OnlyID)) this.reqOff(chipInfo.onlyid);
  }
  autoSet2(card: Card): void {
    const storeinfos = this.getCollectSuitArr(card);
    // With nothing to send, the message depends on the cause: free places but no antiques, or no
    // free place.
    if (storeinfos.length) this.sendRpcNotice('3.188', { cardonlyid: card.OnlyID, storeinfos });
    else SendMsgTools.messageLocalText(this._freeSlots(card).length ? NONE_TO_STORE : NO_SLOT);
  }
  autoOff2(card: Card): void {
    const ids = this.store.storedBy(card.OnlyID).map(({ chipInfo }) => chipInfo.onlyid);
    this.sendRpcNotice('3.189', { cardonlyid: card.OnlyID, collectiononlyids: ids });
  }

  private _store({ OnlyID: cardonlyid }: Card, { chipInfo }: Antique, posx: number): void {
    // The place is sent by its index alone; there is no posy in a collection.
    this.sendRpcNotice('3.188', { cardonlyid, storeinfos: [{ collectiononlyid: chipInfo.onlyid, posx }] });
  }

  /** What could fill the free places of the collection. */
  getCollectSuitArr(card: Card): { collectiononlyid: Int64; posx: number }[] {
    // Only free ones are offered, so automatic filling never takes an antique from another hero.
    const spares = this._collected
      .filter((antique) => !antique.chipInfo.cardonlyid && !this.isReserved(antique))
      .map(({ chipInfo, chipTpl }) => ({ id: `${chipInfo.onlyid}`, suit: chipTpl.suitID, level: chipInfo.level }));
    // The suits that the hero has already go into the plan, along with free places and spares.
    return collectPlan(this._freeSlots(card), spares, this.store.suitsOf(card.OnlyID)).map(({ id, posx }) => ({
      collectiononlyid: id,
      posx,
    }));
  }

  /** What it would bring the hero whose shelf is open; null when it stands there already. */
  swapFor(antique: Antique): Swap | null {
    const { card } = this;
    // Also null with no hero, with the page closed or on its collection tab, and for an antique
    // with id 0, which the player doesn't own.
    if (!card || !this.isOpen || this.collectVis || !Number(antique.chipInfo.onlyid)) return null;
    const shown = this.store.shownBy(card.OnlyID);
    if (shown.some((each) => isSame(each, antique.chipInfo.onlyid))) return null;
    const attrs = attrsFor(antique, kindOf(card));
    const suits = this.store.suitsOf(card.OnlyID);
    // A copy with one more piece: from 1 to 2 pieces, a row that needs 2 is reached, and its power
    // shows in the difference below. The map in hand stays as it was.
    const more = new Map(suits).set(antique.chipTpl.suitID, (suits.get(antique.chipTpl.suitID) ?? 0) + 1);
    const power = AttrType.getCPByAttrs(attrs) + suitPower(more) - suitPower(suits);
    return { title: '陈列后', changes: changesOf(attrs, []), power };
  }

  /** Finds a place for it on the page that is open. */
  setGrid(antique: Antique): void {
    const { card } = this;
    if (!card) return;
    if (this.collectVis) {
      // No free place gives a message, several let the player choose, and exactly one is filled at
      // once.
      const [posx, ...others] = this._freeSlots(card);
      if (posx === undefined) SendMsgTools.messageLocalText(NO_SLOT);
      else if (others.length) this._showCollection(card, antique);
      else this._store(card, antique, posx);
      return;
    }
    const shown = this.store.shownBy(card.OnlyID);
    const shelf = new Shelf(shown.map(({ chipInfo, chipTpl }) => ({ ...chipInfo, shape: chipTpl.gridType })));
    // The first check is for room; _mayAdd then tells its own reason if it refuses.
    const place = shelf.placeFor(antique.chipTpl.gridType);
    if (!place) SendMsgTools.messageLocalText(MISFIT);
    else if (this._mayAdd(antique, card)) this.reqOn(antique, card.OnlyID, place);
  }

  // --- The page
  get collectVis(): boolean {
    // The tab is read only while the page is open, so with it closed this is false.
    return this.isOpen && this._ui.tabTask.selectedIndex === COLLECTION;
  }

  openCard(card: Card): void {
    CardPanel.getMe().openCard(card);
    this.openMe();
  }

  openAttr(card = this.card): void {
    if (card) ChipAttrPanel.getMe().open(card);
  }

  updateItem(iteminfos: readonly pbCollectionInfo_WX[]): void {
    // The store comes first: recounting the heroes, the listeners and the redraw all read from it.
    this.store.replace(iteminfos);
    CardTool.allAttrsChanged();
    SysRef.sendCall('antiquesChanged', null);
    this.refresh();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._board = new ChipBoard(
      _ui,
      (antique) => SysRef.chipTips.open(antique),
      (antique, place) => this._carried(antique, place),
    );
    // These filters change only what is listed, yet the whole page is drawn again. That also ends
    // a pending offer to take an antique.
    for (const tabs of [_ui.tabType, _ui.tabCamp, _ui.tabJob]) tabs.on('select', this, this.refresh);
    _ui.tabTask.on('select', this, () => {
      // Collections open later than shelves.
      if (this.collectVis && !SysRef.funcopenManager.panelCanOpen(COLLECTION_FUN, true)) _ui.tabTask.selectedIndex = 0;
      else this.refresh();
    });
    _ui.btnPrev.on('click', this, () => CardPanel.getMe().prevCard());
    _ui.btnNext.on('click', this, () => CardPanel.getMe().nextCard());
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnGo.on('click', this, () => GameAction.doAction(TOMB));
    _ui.btnBoxFilter.on('click', this, () => (_ui.boxFilter.visible = !_ui.boxFilter.visible));
    _ui.btnAutoSet.on(
      'click',
      this,
      () => this.card && (this.collectVis ? this.autoSet2(this.card) : this.autoSet(this.card)),
    );
    _ui.btnAutoOff.on(
      'click',
      this,
      () => this.card && (this.collectVis ? this.autoOff2(this.card) : this.autoOff(this.card)),
    );
  }

  protected renderCard(card: Card): void {
    const { _ui } = this;
    const isCollection = this.collectVis;
    // Empty when open, else the text of the condition, so it serves both as a flag and as words.
    const closed = this.closedFor(card);
    _ui.btnPrev.visible = !!CardPanel.getMe().heroBefore(card);
    _ui.btnNext.visible = !!CardPanel.getMe().heroAfter(card);
    _ui.labHero.text = card.Name;
    _ui.labCp.text = groupDigits(card.Cp);
    _ui.boxShelf.visible = !isCollection && !closed;
    _ui.listStore.visible = isCollection && !closed;
    // An open shelf leaves the empty string here, which clears the label.
    _ui.labClosed.text = closed && StrTools.getLocalText(Texts.OPENS_AT_HERO, [closed]);
    _ui.btnAutoSet.label = isCollection ? '一键收藏' : '一键陈列';
    // The hint is about room on the shelf, so it is not shown on the collection tab.
    _ui.imgTip.visible = !isCollection && this.checkTip(card);
    const shown = this.store.shownBy(card.OnlyID);
    _ui.btnAutoOff.disabled = !(isCollection ? this.store.storedBy(card.OnlyID) : shown).length;
    // Given the pieces on either tab; the box around them is what is hidden.
    this._board?.show(shown);
    if (isCollection) this._showCollection(card);
    this._showSuits(card);
    this._showBag(isCollection);
  }

  /** Places give different things: each free one offers to take the antique that was chosen, until anything changes. */
  private _showCollection(card: Card, chosen: Antique | null = null): void {
    const stored = this.store.storedBy(card.OnlyID);
    this._ui.listStore.array = ChipCollectTpl.all.map((tpl, i) => {
      // The index in the table is the posx of what lies there, so the table's order must match the
      // one the server uses.
      const antique = stored.find(({ chipInfo }) => chipInfo.posx === i) ?? null;
      const isOpen = this.checkLock(tpl, card);
      // The closure keeps the chosen antique, so it lasts only until the list is filled again
      // without one.
      const take = chosen && isOpen && !antique ? () => this._store(card, chosen, i) : null;
      return { tpl, antique, isOpen, take, tap: () => antique && SysRef.chipTips.open(antique) };
    });
  }

  private _showSuits(card: Card): void {
    const counts = this.store.suitsOf(card.OnlyID);
    // Suits are found through the antiques the player owns, so a suit without any piece in the bag
    // isn't listed.
    const names = new Map(this.bag.map(({ chipTpl }) => [chipTpl.suitID, chipTpl.suitName]));
    this._ui.listSuit.array = [...names]
      .filter(([suit]) => suit)
      .sort(([a], [b]) => (counts.get(b) ?? 0) - (counts.get(a) ?? 0) || a - b)
      .map(([suit, name]) => {
        const count = counts.get(suit) ?? 0;
        const needs = ChipSuitTpl.of(suit).map(({ needNum }) => needNum);
        // The next goal, or the last one when all are reached: with needs 2 and 4, count 1 aims at
        // 2, count 2 at 4, and count 4 stays at 4.
        const next = needs.find((need) => need > count) ?? needs[needs.length - 1];
        return { id: suit, name, count, next, isOn: count >= needs[0], explain: () => this.openAttr(card) };
      });
  }

  private _showBag(isCollection: boolean): void {
    const { _ui } = this;
    // The first tab is no filter, so tab 1 stands for shape 0.
    const shape = [ALL, 0, 1, 2, 3][_ui.tabType.selectedIndex] ?? ALL;
    // Shifted by one for the first tab, which lets every camp through.
    const camp = _ui.tabCamp.selectedIndex > 0 ? CardCamp.campArr[_ui.tabCamp.selectedIndex - 1] : CardCamp.ENUM_MAX;
    const sifted = this.getChipByFilter(shape, camp, JOBS[_ui.tabJob.selectedIndex] ?? ALL);
    // On the shelf tab stored pieces are left out, while those on other heroes' shelves remain and
    // can be chosen.
    const wanted = isCollection ? this._collected : this.bag.filter((antique) => !isStored(antique));
    // Both lists hold the same objects from the store, so comparing by identity is enough.
    const listed = sifted.filter((antique) => wanted.includes(antique) && !this.isReserved(antique));
    // Those on this shelf are there to see already.
    _ui.listBag.array = listed.filter(({ chipInfo }) => chipInfo.cardonlyid !== this.card?.OnlyID).sort(byWorth);
    // The count covers the whole bag, including what heroes have, and ignores the filters.
    _ui.labCount.text = `${this.bag.length}/${GamePlayTpl.queryValueByID(CAPACITY)}`;
    _ui.labNone.visible = !_ui.listBag.array.length;
    // Something wanted but nothing listed means that the filters, or this hero having it, left the
    // list empty; otherwise there is nothing at all to show.
    _ui.labNone.text = StrTools.getLocalText(wanted.length ? NONE_SUCH : NONE_YET);
    _ui.btnAutoSet.disabled = !wanted.length;
  }

  /** What can lie in the collection, and doesn't stand on a shelf. */
  private get _collected(): readonly Antique[] {
    // Pieces that lie in a hero's collection are included; callers that need free ones check
    // cardonlyid themselves.
    return this.getChipByFilter(ALL, CardCamp.ENUM_MAX, ALL, RARE).filter((antique) => !isShown(antique));
  }
  private _freeSlots(card: Card): number[] {
    // A place is free only if it is both empty and open, so a piece in a closed place still keeps
    // it taken.
    const taken = new Set(this.store.storedBy(card.OnlyID).map(({ chipInfo }) => chipInfo.posx));
    return ChipCollectTpl.all.flatMap((slot, i) => (!taken.has(i) && this.checkLock(slot, card) ? [i] : []));
  }
  /** Says what opens the shelf, if it is closed. */
  private _tellClosed(card: Card): boolean {
    const closed = this.closedFor(card);
    if (closed) SendMsgTools.messageLocalText(Texts.OPENS_AT_HERO, [closed]);
    return !!closed;
  }
  private _mayAdd({ chipTpl, dwBaseId }: Antique, card: Card): boolean {
    if (this._tellClosed(card)) return false;
    // The limit is for copies of the same antique on one shelf: with equipMax 1, a hero that shows
    // it can't get a second.
    const copies = this.store.shownBy(card.OnlyID).filter((each) => each.dwBaseId === dwBaseId).length;
    const isRoom = copies < chipTpl.equipMax;
    if (!isRoom) SendMsgTools.messageLocalText(TOO_MANY);
    return isRoom;
  }

  /** A finger has brought it there; null is off the shelf. */
  private _carried(antique: Antique, place: Place | null): void {
    const { card } = this;
    if (!card) return;
    // A move within the shelf skips _mayAdd, which would count the piece itself and refuse it at
    // its limit.
    const isOwn = antique.chipInfo.cardonlyid === card.OnlyID;
    // Null must be dealt with first, as fits needs a place.
    if (!place) this.reqOff(antique.chipInfo.onlyid);
    else if (!this._board?.fits(antique, place)) SendMsgTools.messageLocalText(MISFIT);
    else if (isOwn) this.reqMove(antique, place);
    else if (this._mayAdd(antique, card)) this.reqOn(antique, card.OnlyID, place);
  }
}

/**
 * Sums the power of the skills reached; a skill without a table row adds 0.
 */
const suitPower = (counts: ReadonlyMap<number, number>): number =>
  skillsOf(counts).reduce(
    (sum, { dwBaseId, dwLevel }) => sum + (SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.bonusCP ?? 0),
    0,
  );

/** Free ones first, then the rarest. */
const byWorth = (a: Antique, b: Antique): number =>
  Number(a.chipInfo.cardonlyid > 0) - Number(b.chipInfo.cardonlyid > 0) ||
  b.chipTpl.quality - a.chipTpl.quality ||
  b.chipTpl2.camp - a.chipTpl2.camp ||
  b.dwBaseId - a.dwBaseId ||
  b.chipInfo.level - a.chipInfo.level;
