import type { Chosen, HeroRequest, ItemRecord, PickOwner, Selection } from '#game';
import {
  borrowersOf,
  CardPanel,
  CardTool,
  itemOfUnit,
  Kind,
  ManagerBase,
  MessageBox,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { yingxiongbeibaoUI } from '#views';
import type { Candidate, CostSlot } from './CostSlot';
import { asCandidate, heroesFor, kindOf, leastGrown, mostGrown, sortHeroes, unitsFor } from './CostSlot';
import { neighbours } from './neighbours';

const CHOOSE = 969; // 请选择要消耗的英雄
const FULL = 62532000; // 已经选够&0&个，可先取消其他选择
const NONE_FREE = 2305; // 没有可以自动选择的英雄
const HAS_TASKS = 7;

type Chosens = Record<number, Record<number, Record<number, Chosen>>>;

/** Chooses the heroes, and the items that stand in for them, that a growing hero or thing uses up. */
export class CardStarBag extends ManagerBase<yingxiongbeibaoUI> {
  private _slot: CostSlot | null = null;
  private _list: readonly Candidate[] = [];
  private _selectCards: Chosens = {};
  /** The player has chosen some of them, not only the bag itself. */
  private _isByHand = false;
  isIntensify = false;
  isUpgrade = false;
  isBreakCardSkill = false;

  constructor() {
    super(yingxiongbeibaoUI);
  }

  /** Others are marked than those that pay it by now. */
  override get holdsEdits(): boolean {
    const chosen = this._slot ? this._chosenFor(this._slot) : {};
    return this._list.some(({ isPicked, key }) => isPicked !== key in chosen);
  }

  protected override initManager(): void {
    // A hero was unlocked or left a line-up, or came, or went.
    this.followOpen({ formatrefresh: this._listAgain, bagRefresh: this._listAgain });
    SendMsgTools.addOperMsgHandler('3.122', (_, code) => code === 0 && this.isOpen && this._listAgain());
  }

  // --- For those who ask for heroes
  /** Before the first slot of another cost. The number tells who asks. */
  initData(_tag: number): void {
    this._selectCards = {};
    this._isByHand = false;
  }

  /** Lets the player choose what pays a slot, or fills it with free heroes. */
  showMe({ isUniversal = true, notSelf = true, open = false, task: isTask = false, ...asked }: HeroRequest): void {
    const { id = 0 } = asked;
    const takesItems = id > 0 ? !notSelf : id === 0 && isUniversal;
    this._show({ onlyid: 0, camp: 0, star: 0, man: null, desc: '', ...asked, id, takesItems, isTask }, open);
  }

  /** Any of these items, `count` of them together. */
  showItems(
    index: number,
    onlyid: number,
    items: readonly number[],
    task = false,
    count = 0,
    man: PickOwner | null = null,
  ): void {
    const slot = { index, id: 0, onlyid, count, camp: 0, star: 0, takesItems: true, items, isTask: task, man };
    this._show({ ...slot, desc: '' }, true);
  }

  /** The item of a chosen unit. */
  getItem(starid: number): ItemRecord | null {
    const item = QueryTools.readItemTemplate({ dwBaseId: itemOfUnit(starid), dwCount: 1 });
    return item.baseInfo ? item : null;
  }

  /** False when another slot has the hero already. */
  exitOthers(index: number, isCard: boolean, onlyId: number): boolean {
    const kind = isCard ? Kind.CARD : Kind.CAMP;
    return !this._placesOf(onlyId).some((place) => place.kind !== kind || place.index !== index);
  }

  getSelectCardByCardOnlyId(onlyId: number): boolean {
    return this._placesOf(onlyId).length > 0;
  }

  // Who hears of the choice when nobody was named.
  setIsIntensify(flag: boolean): void {
    this.isIntensify = flag;
  }
  setIsUpgrade(flag: boolean): void {
    this.isUpgrade = flag;
  }
  setIsBreakCardSkill(flag: boolean): void {
    this.isBreakCardSkill = flag;
  }

  /** Before the choice is sent: whether a chosen hero has become busy, or is gone. It is left out, and says why. */
  dropBusy(): boolean {
    const lost: number[] = [];
    const isFree = ([, { OnlyID }]: [string, Chosen]): boolean => {
      if (!OnlyID || CardTool.getCard(OnlyID)?.disOper() === 0) return true;
      lost.push(OnlyID);
      return false;
    };
    const free = mapRecord(this._selectCards, (slots) =>
      mapRecord(slots, (chosen) => Object.fromEntries(Object.entries(chosen).filter(isFree))),
    );
    if (!lost.length) return false;
    this._selectCards = free;
    if (this._slot) this._ownerOf(this._slot)?.refreshCardData(this._countInfo, this._selectCards as Selection);
    const hero = CardTool.getCard(lost[0]);
    if (hero) hero.disOper(true);
    else SendMsgTools.messageLocalText(CHOOSE);
    return true;
  }

  /** Nobody has begun another cost since. */
  holds(picks: Selection): boolean {
    return this._selectCards === picks;
  }

  /** The same, and the player would miss them. */
  holdsChoice(picks: Selection): boolean {
    return this._isByHand && this.holds(picks);
  }

  getCount(index: number): number {
    const chosen = Object.values(this._selectCards).map((slots) => Object.keys(slots[index] ?? {}).length);
    return chosen.reduce((sum, count) => sum + count, 0);
  }

  // --- The open list
  /** How many are marked. */
  getTmpCount(): number {
    return this._list.filter(({ isPicked }) => isPicked).length;
  }

  changeState(entry: Candidate, add: boolean): void {
    entry.isPicked = add;
    this._showCount();
    this._shownList.refresh();
  }

  /** Marks items and free heroes until there are enough. */
  autoSelectCard(): void {
    const before = this.getTmpCount();
    for (const entry of this._isKept ? mostGrown(this._list) : leastGrown(this._list)) {
      if (this.getTmpCount() >= this._need) return;
      if (!entry.isPicked) this.changeState(entry, true);
    }
    if (this.getTmpCount() > before) return;
    SendMsgTools.messageLocalText(this._slot?.items ? Texts.NOT_ENOUGH_ITEMS : NONE_FREE);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnAuto.on('click', this, this.autoSelectCard);
    _ui.btnSure.on('click', this, this._commit);
    for (const list of [_ui.listCard, _ui.listXiyin])
      list.on('select', this, (index: number) => {
        const entry = list.array[index];
        // Nothing stays selected, so that the same one can be tapped again.
        list.selectedIndex = -1;
        if (entry) this._tap(entry);
      });
  }

  protected override afterOpen(): void {
    const { _slot: slot, _ui } = this;
    if (!slot) return;
    const isItems = slot.items !== undefined;
    _ui.listCard.visible = _ui.imgTitle.visible = !isItems;
    _ui.listXiyin.visible = _ui.imgTitle2.visible = isItems;
    _ui.labDesc.text = slot.desc || StrTools.getLocalText(CHOOSE);
    this._shownList.array = this._list;
    this._shownList.scrollTo(0);
    this._showCount();
  }

  private get _need(): number {
    return this._slot?.count ?? 0;
  }

  private get _isKept(): boolean {
    const { index = 0, man } = this._slot ?? {};
    return man?.keeps?.(index) ?? false;
  }

  private get _shownList() {
    return this._slot?.items ? this._ui.listXiyin : this._ui.listCard;
  }

  private _showCount(): void {
    this._ui.labCnt.text = `${this.getTmpCount()}/${this._need}`;
    this._ui.btnAuto.disabled = this.getTmpCount() >= this._need;
  }

  /** A busy hero tells why, and offers what sets it free. One with star tasks or borrowers is asked for. */
  private _tap(entry: Candidate): void {
    const { hero, isPicked } = entry;
    const borrowers = this._isKept ? 0 : borrowersOf(hero);
    if (isPicked) this.changeState(entry, false);
    else if (this.getTmpCount() >= this._need) SendMsgTools.messageLocalText(FULL, [this._need]);
    else if (hero?.disOper(true)) return;
    else if (borrowers)
      MessageBox.showMsg(`有${borrowers}位英雄正与其共鸣，消耗后会一并取下。确定选择？`, () =>
        this.changeState(entry, true),
      );
    else if (!this._isKept && hero?.disOper(false, HAS_TASKS))
      hero.disOper(true, HAS_TASKS, () => this.changeState(entry, true));
    else this.changeState(entry, true);
  }

  private _show(slot: CostSlot, open: boolean): void {
    if (!open && this.isOpen) return;
    this._slot = slot;
    this._list = this._candidatesOf(slot);
    if (open) this.openMe();
    else this._fill(slot);
  }

  /** By their keys. */
  private _chosenFor(slot: CostSlot): Readonly<Record<string, Chosen>> {
    return this._selectCards[kindOf(slot)]?.[slot.index] ?? {};
  }

  /** What can pay the slot, items first. What pays it already is marked. */
  private _candidatesOf(slot: CostSlot): Candidate[] {
    const isCard = kindOf(slot) === Kind.CARD;
    const keeps = slot.man?.keeps?.(slot.index) ?? false;
    // One that is to grow has its level from nobody.
    const heroes = heroesFor(slot).filter(
      ({ Data, OnlyID }) => this.exitOthers(slot.index, isCard, OnlyID) && !(keeps && Data.own),
    );
    const list = [...unitsFor(slot), ...sortHeroes(heroes).map((hero) => asCandidate(slot, hero))];
    const chosen = this._chosenFor(slot);
    for (const entry of list) entry.isPicked = entry.key in chosen && !entry.hero?.disOper();
    return list;
  }

  private _listAgain(): void {
    const { _slot: slot } = this;
    if (!slot) return;
    const picked = new Set(this._list.flatMap(({ isPicked, key }) => (isPicked ? key : [])));
    this._list = this._candidatesOf(slot);
    for (const entry of this._list) entry.isPicked = picked.has(entry.key) && !entry.hero?.disOper();
    this._shownList.array = this._list;
    this._showCount();
  }

  /** Items are left to the player. */
  private _fill(slot: CostSlot): void {
    for (const entry of leastGrown(this._list))
      if (entry.hero && this.getTmpCount() < slot.count) entry.isPicked = true;
    this._choose(slot);
  }

  private _commit(): void {
    this._isByHand = true;
    if (this._slot) this._choose(this._slot);
    this.closeMe();
  }

  private _choose(slot: CostSlot): void {
    const picked = this._list.filter(({ isPicked }) => isPicked);
    const kind = kindOf(slot);
    const chosen = Object.fromEntries(picked.map((entry) => [entry.key, entry.chosen]));
    this._selectCards = {
      ...this._selectCards,
      [kind]: { ...this._selectCards[kind], [slot.index]: chosen },
    };
    this._ownerOf(slot)?.refreshCardData(this._countInfo, this._selectCards as Selection);
  }

  private get _countInfo(): Readonly<Record<number, number>> {
    const slots = Object.values(this._selectCards).flatMap((kind) => Object.keys(kind).map(Number));
    return Object.fromEntries(slots.map((index) => [index, this.getCount(index)]));
  }

  private _ownerOf({ isTask, man }: CostSlot): PickOwner | undefined {
    if (isTask) return SysRef.starTaskPanel;
    if (man) return man;
    if (this.isIntensify) return neighbours.jewIntensMan;
    if (this.isUpgrade) return neighbours.jewUpgradeMan;
    return this.isBreakCardSkill ? neighbours.breakCardSkill : CardPanel.getMe();
  }

  private _placesOf(onlyId: number): { readonly kind: number; readonly index: number }[] {
    return Object.entries(this._selectCards).flatMap(([kind, slots]) =>
      Object.entries(slots).flatMap(([index, chosen]) =>
        chosen[onlyId]?.OnlyID ? [{ kind: Number(kind), index: Number(index) }] : [],
      ),
    );
  }
}

const mapRecord = <T>(record: Readonly<Record<number, T>>, change: (value: T) => T): Record<number, T> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
