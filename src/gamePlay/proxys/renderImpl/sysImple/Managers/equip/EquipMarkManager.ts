import type { PointerInput } from '#engine';
import type { ItemEntry } from '#game';
import {
  AttrType,
  CardCamp,
  CardTool,
  CardTpl,
  EventSoundRes,
  IntroPanel,
  ManagerBase,
  MessageBox,
  MyLogicData,
  pairsOf,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type { Int64, pbEquipMark, pbEquipMarkInfo } from '#netData';
import { mingke1UI } from '#views';
import { CampSpin } from './CampSpin';
import { EquipMarkDetails } from './EquipMarkDetails';
import { EquipMarkOper } from './EquipMarkOper';
import { EquipMarkTip } from './EquipMarkTip';
import { EquipMarkTpl } from './EquipMarkTpl';
import type { Gear, MarkInfo } from './Gear';
import { MarkStore, readMark } from './MarkStore';

const MARK_FUN = 221;
const ENTRY_FUN = 222;
/** Tabs: requests count them from 1. */
const Tab = { MARK: 0, ENTRIES: 1 } as const;
const DONE = 1;
const REDO = 1207; // 重铸
const BEGIN = 1208; // 铭印
const RULES = 1091; // 1. 为装备铭印，对应阵营的英雄穿上它，可以获得额外属性。雷部没有铭印。 2. …
/** Only awakened gear takes marks. */
const AWAKENED = 3;
const GOOD_MARK = 63640000; // 这枚铭印已有&0&%，重铸便换掉了，确定吗？
const NOT_AWAKENED = 63640001; // 觉醒后的装备才有词条
const SAME_CAMP = 63640002; // 同阵营的上阵英雄
const OTHER_CAMP = 63640003; // &0&用不上这枚铭印，这些上阵英雄可以
/** From this share of the best value on, players are asked before they roll a mark again. */
const GOOD = 80;
const FLASH = '1116';
const ACTIVE = '#147558';
const IDLE_COLOUR = '#5A5A5A';
const camps = CardCamp.campArrWithoutRaiden;

/** Engraves gear with a camp, whose heroes alone have what it gives, and with entries that add up over all gear of a hero. */
export class EquipMarkManager extends ManagerBase<mingke1UI> {
  private readonly _store = new MarkStore();
  private _item: Gear | null = null;
  /** The hero that colours the mark. */
  private _cardTpl: CardTpl | null = null;
  private _spin: CampSpin | null = null;
  /** The camp that was drawn. */
  private _effMark = 0;
  private _tab: number = Tab.MARK;
  /** New entries came in: they appear one by one. */
  private _isFresh = false;

  constructor() {
    super(mingke1UI);
  }

  protected override initManager(): void {
    this.follow({ '2.214': this.handleMark, '2.215': ({ info }) => this._store.updateMarkInfo(info) });
    this.followOpen({ itemCmdUpdateBagItem: this.renderView });
  }

  // --- What gear has
  readEntryAndMark<T extends object>(item: T): T {
    return this._store.readEntryAndMark(item);
  }

  /** The same for gear of somebody else's hero. `echoDict` sums up the entries of all that it wears. */
  setEntryAndMark(equip: Partial<Gear>, info: pbEquipMark | undefined, echoDict: Record<number, number>): void {
    equip.echoDict = echoDict;
    if (!info) return;
    const markInfo = readMark(info);
    Object.assign(equip, { markInfo, mark: markInfo.mark ?? -1 });
    CardTool.toEchoDictionary(markInfo.entry_attr ?? [], echoDict);
  }

  delMarkInfo(id: Int64): void {
    this._store.delMarkInfo(id);
  }

  static isMark({ mark = -1 }: Gear): boolean {
    return mark >= 0;
  }

  static isEntry({ markInfo }: Gear): boolean {
    return (markInfo?.entry_attr?.length ?? 0) > 0;
  }

  canOpen({ equipInfo }: Gear, tip: boolean): boolean {
    return !!equipInfo?.markAttr?.length && (tip ? canOpen(MARK_FUN) : SysRef.funcopenManager.sysAvailable(MARK_FUN));
  }

  static showEntry(equipInfo: Gear['equipInfo'], showTip: boolean): boolean {
    const applies = (equipInfo?.entryCostArr?.length ?? 0) > 0;
    if (!applies && showTip) SendMsgTools.messageLocalText(NOT_AWAKENED);
    return applies;
  }

  /** Something can be engraved for the first time, and paid. */
  checkTipEquip(gear: Gear): boolean {
    const { equipInfo } = gear;
    if (equipInfo?.type !== AWAKENED) return false;
    const isReady = (cost: readonly ItemEntry[], fun: number): boolean =>
      cost.length > 0 && SysRef.funcopenManager.sysAvailable(fun) && !MyLogicData.isNotEnough(cost, false);
    return (
      (!EquipMarkManager.isMark(gear) && isReady(equipInfo.markCost, MARK_FUN)) ||
      (!EquipMarkManager.isEntry(gear) && isReady(equipInfo.entryCostArr, ENTRY_FUN))
    );
  }

  // --- The panel
  openTip(info: Gear, cardId = 0): void {
    const wearer = CardTool.getCard(SysRef.cardEquipManager.getOnlyidByEquipId(info.i64ItemID ?? info.i64Id));
    this._item = { ...info };
    this._cardTpl = cardId ? CardTpl.queryByID(cardId) : (wearer?.Tpl ?? null);
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { noTween: true });
    // Whoever opened it, the hero or the bag, waits below.
    UIStage.getMe().setFree(this);
    this._spin = new CampSpin(_ui.tabCamp, () => this._finish(true));
    _ui.tabEnchantment.on('select', this, this._turn);
    _ui.tabCamp.mouseEnabled = false;
    _ui.listEntry.on('select', this, (index: number) => {
      const entry = this._entries[index];
      _ui.listEntry.selectedIndex = -1;
      if (entry) EquipMarkTip.getMe().showEffect(entry);
    });
  }

  protected override afterOpen(): void {
    // New entries wait for an answer.
    this._tab = this._candidates.length ? Tab.ENTRIES : Tab.MARK;
    this._ui.tabEnchantment.selectedIndex = this._tab;
    this.renderView();
  }

  protected override afterClose(): void {
    this._spin?.stop();
    this._item = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnDone: () => this._engrave(),
      btnSave: () => this._decide(EquipMarkOper.KEEP),
      btnBack: () => this._decide(EquipMarkOper.DROP),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnEcho: () => EquipMarkDetails.getMe().openByDict(this._echo),
    });
  }

  // --- Asking
  private get _cost(): readonly ItemEntry[] {
    const { _item: item } = this;
    const row = item?.equipInfo;
    if (!item || !row) return [];
    if (this._tab === Tab.MARK) return EquipMarkManager.isMark(item) ? row.markRedo : row.markCost;
    return EquipMarkManager.isEntry(item) ? row.reEchoCostArr : row.entryCostArr;
  }

  private _engrave(): void {
    const { _item: item } = this;
    if (!item || this._spin?.isRunning || MyLogicData.isNotEnough(this._cost, true)) return;
    const isThere = this._tab === Tab.MARK ? EquipMarkManager.isMark(item) : EquipMarkManager.isEntry(item);
    const ask = (): void => this._ask(isThere ? EquipMarkOper.AGAIN : EquipMarkOper.FIRST, this._tab + 1);
    const share = this._tab === Tab.MARK && isThere ? shareOf(item) : 0;
    if (share >= GOOD) MessageBox.showMsg(StrTools.getLocalText(GOOD_MARK, [share]), ask);
    else ask();
  }

  private _decide(operate: number): void {
    if (this._candidates.length) this._ask(operate, Tab.ENTRIES + 1);
  }

  private _ask(operate: number, object: number): void {
    const itemonlyid = this._item?.i64ItemID ?? 0;
    const cardonlyid = SysRef.cardEquipManager.getOnlyidByEquipId(itemonlyid);
    this.sendRpcNotice('2.214', { operate, object, itemonlyid, ...(cardonlyid > 0 && { cardonlyid }) });
  }

  // --- Answers
  handleMark(body: pbEquipMarkInfo): void {
    const { entry_attr, errcode, mark_attr, object, operate } = body;
    if (errcode !== DONE) {
      SendMsgTools.msgByOper('2.214', errcode);
      return;
    }
    // What it was before it awakened takes neither marks nor entries.
    if (operate === EquipMarkOper.REVERT) this._store.delMarkInfo(body.itemonlyid);
    else if (operate === EquipMarkOper.AWAKEN) {
      if (mark_attr) this._store.changeMarkInfo(body);
      if (entry_attr.length) this._store.changeEntryInfo(body);
    } else if (
      operate === EquipMarkOper.KEEP ||
      operate === EquipMarkOper.DROP ||
      (object === Tab.ENTRIES + 1 && operate >= EquipMarkOper.FIRST)
    )
      this.playEntry(this._store.changeEntryInfo(body), operate <= EquipMarkOper.AGAIN);
    else if (operate === EquipMarkOper.FIRST || operate === EquipMarkOper.AGAIN)
      this.playEff(this._store.changeMarkInfo(body));
    if (operate === EquipMarkOper.AGAIN) SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
  }

  /** A first mark is drawn by lot: light goes around the camps until it stops. */
  playEff(info: MarkInfo): void {
    const { _item: item } = this;
    if (!this.isOpen || !item || `${item.i64ItemID}` !== `${info.i64ItemID}`) return;
    const wasMarked = EquipMarkManager.isMark(item);
    this._effMark = info.mark ?? 0;
    item.markInfo = info;
    if (wasMarked) {
      this._ui.tabCamp.selectedIndex = camps.indexOf(this._effMark);
      this._finish(true);
      return;
    }
    this._spin?.start(camps.indexOf(this._effMark));
    this.renderView();
  }

  playEntry(info: MarkInfo, isFresh = true): void {
    const { _item: item } = this;
    if (!this.isOpen || !item || `${item.i64ItemID}` !== `${info.i64ItemID}`) return;
    item.markInfo = info;
    this._isFresh = isFresh;
    if (isFresh) ResGetTools.playSkEffect(this._ui.boxEffect, FLASH);
    this.renderView();
  }

  private _finish(withEffect: boolean): void {
    const { _item: item, _ui } = this;
    this._spin?.stop();
    if (!item) return;
    item.mark = this._effMark;
    if (withEffect)
      for (const box of [_ui.tabCamp.items[_ui.tabCamp.selectedIndex], _ui.boxEffect])
        ResGetTools.playSkEffect(box, FLASH);
    this.renderView();
  }

  // --- Drawing
  private _turn(tab: number): void {
    if (tab < 0 || tab === this._tab || !this._item) return;
    const isAllowed =
      tab === Tab.MARK
        ? canOpen(MARK_FUN)
        : canOpen(ENTRY_FUN) && EquipMarkManager.showEntry(this._item.equipInfo, true);
    if (!isAllowed) {
      this._ui.tabEnchantment.selectedIndex = this._tab;
      return;
    }
    this._tab = tab;
    if (this._spin?.isRunning) this._finish(false);
    else this.renderView();
  }

  renderView(): void {
    const { _item: item, _tab: tab, _ui } = this;
    if (!this.isOpen || !item) return;
    _ui.boxItem.canOperate = false;
    _ui.boxItem.dataSource = { ...item };
    _ui.labName.text = item.baseInfo.name;
    _ui.boxMark.visible = tab === Tab.MARK;
    _ui.boxEntry.visible = tab === Tab.ENTRIES;
    if (tab === Tab.MARK) this._renderMark(item);
    else this._renderEntries();
    const isWaiting = tab === Tab.ENTRIES && this._candidates.length > 0;
    const isThere = tab === Tab.MARK ? EquipMarkManager.isMark(item) : EquipMarkManager.isEntry(item);
    _ui.btnEcho.visible = tab === Tab.ENTRIES && !isWaiting;
    _ui.btnDone.visible = !isWaiting;
    _ui.btnSave.visible = _ui.btnBack.visible = isWaiting;
    _ui.btnDone.label = StrTools.getLocalText(isThere ? REDO : BEGIN);
    _ui.btnDone.disabled = this._spin?.isRunning ?? false;
    const cost = isWaiting ? [] : this._cost;
    _ui.boxCost.visible = cost.length > 0;
    if (cost.length) _ui.boxCost.setItem(cost[0]);
  }

  private _renderMark(item: Gear): void {
    const { _ui } = this;
    const isMarked = EquipMarkManager.isMark(item);
    const { mark = -1 } = item;
    if (!this._spin?.isRunning) _ui.tabCamp.selectedIndex = isMarked ? camps.indexOf(mark) : -1;
    _ui.boxAttr.visible = isMarked;
    _ui.boxHint.visible = !isMarked;
    const [range] = item.equipInfo?.markAttr ?? [];
    if (range) {
      const [least, most] = [range.minValue, range.maxValue].map((value) => AttrType.toStr(range.type, value));
      _ui.labRange.text = `${AttrType.toName(range.type, false)} +${least}～${most}`;
    }
    if (isMarked && range) {
      const value = item.markInfo?.attrObj?.[range.type] ?? 0;
      const { maxValue, type } = range;
      const share = shareOf(item);
      _ui.labAttr.text = `${AttrType.toName(type, false)}：${AttrType.toStr(type, value)}/${AttrType.toStr(type, maxValue)}`;
      _ui.labShare.text = `${share}%`;
      _ui.barShare.value = share / 100;
      _ui.labAttr.color = _ui.labShare.color = this._cardTpl?.camp === mark ? ACTIVE : IDLE_COLOUR;
    }
    const fighters = isMarked ? CardTool.getCardsByCamp2(mark).filter(({ OnlyID }) => CardTool.isInTeam(OnlyID)) : [];
    _ui.listCards.array = [...fighters].sort((a, b) => b.Star - a.Star || b.Level - a.Level || b.Cp - a.Cp);
    _ui.labFighters.visible = isMarked;
    const { _cardTpl: wearer } = this;
    _ui.labFighters.text =
      wearer && wearer.camp !== mark
        ? StrTools.getLocalText(OTHER_CAMP, [wearer.name])
        : StrTools.getLocalText(SAME_CAMP);
    _ui.labNobody.visible = isMarked && !fighters.length;
  }

  private _renderEntries(): void {
    const { _ui } = this;
    const [old, now] = [this._entries, this._candidates].map((list) =>
      list.map((entry) => ({
        key: entry.type,
        name: EquipMarkTpl.nameOf(entry.type),
        value: entry.value,
        words: `+${entry.value}`,
        explain: () => EquipMarkTip.getMe().showEffect(entry),
      })),
    );
    _ui.boxPairs.visible = now.length > 0;
    _ui.boxOwn.visible = now.length === 0;
    _ui.listEntry.array = old;
    _ui.labEntryHint.visible = !old.length;
    _ui.listPairs.array = now.length ? pairsOf(old, now) : [];
    if (this._isFresh) for (const [i, row] of _ui.listPairs.cells.entries()) row.reveal(i);
    this._isFresh = false;
  }

  private get _entries() {
    return this._item?.markInfo?.entry_attr ?? [];
  }
  private get _candidates() {
    return this._item?.markInfo?.tmp_entry ?? [];
  }
  /** Of all gear of who wears it, or of this piece alone. */
  private get _echo(): Readonly<Record<number, number>> {
    const wearer = SysRef.cardEquipManager.getOnlyidByEquipId(this._item?.i64ItemID ?? 0);
    return wearer > 0 ? CardTool.getAwakeEchoDictionary(wearer) : CardTool.toEchoDictionary(this._entries);
  }
}

/** How far its mark is on the way from the least to the best value, in percent. */
function shareOf({ equipInfo, markInfo }: Gear): number {
  const [range] = equipInfo?.markAttr ?? [];
  if (!range) return 0;
  const { maxValue, minValue, type } = range;
  const value = markInfo?.attrObj?.[type] ?? 0;
  return Math.max(Math.floor(((value - minValue) / (maxValue - minValue)) * 100), 0);
}

const canOpen = (fun: number): boolean => SysRef.funcopenManager.panelCanOpen(fun, true);
