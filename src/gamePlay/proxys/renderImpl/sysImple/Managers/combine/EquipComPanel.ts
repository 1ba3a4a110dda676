/*
 * Merges several equal pieces of gear into one of the next grade, either a chosen merger some
 * number of times or a whole slot at once. The tab picks a chain of mergers, the list picks one of
 * them, and Steps holds the count that the furnace and the price are drawn from. Both ways fill
 * equipInfo before request 3.100 goes out, because the answer 3.101 may come without items. Bag
 * and purse changes refresh the dots, the rows and the upper limit of the count.
 */
import type { ItemEntry } from '#game';
import {
  AttrType,
  changesOf,
  EquipTpl,
  Furnace,
  ItemGetPanel,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  moreWords,
  RDBinder,
  SendMsgTools,
  Steps,
  StrTools,
  WealthType,
} from '#game';
import type { pbMerageEquipRet } from '#netData';
import { hecheng1UI } from '#views';
import { AllComPanel } from './AllComPanel';
import type { Merge } from './merges';
import { allMerges, canMerge, mergeAll, stockOf } from './merges';

const dots = { tab: 211, slots: 212 };
/** The slot of each tab. */
const SLOTS = [0, 1, 3, 2];
const NO_COUNT = 2407; // 请先选择合成数量
const NOTHING = 2408; // 材料不足，无法合成
export const MERGE_TAB = 0;

/** The page where gear becomes gear of the next grade. */
export class EquipComPanel extends ManagerBase<hecheng1UI> {
  /**
   * One chain for each slot, with the slot as the index. Built at first use and then kept.
   */
  private _merges: readonly Merge[][] | null = null;
  private _furnace: Furnace | null = null;
  private _steps: Steps | null = null;
  /** What the last request should give. */
  equipInfo: readonly ItemEntry[] = [];

  constructor() {
    super(hecheng1UI);
  }

  protected override initManager(): void {
    this.follow({ '3.101': this._merged, '2.47': this.checkTip, itemCmdUpdateBagItem: this._bagChanged });
    this.followOpen({ updateBagWealth: this._bagChanged });
  }

  initTpl(): readonly Merge[][] {
    this._merges ??= allMerges();
    return this._merges;
  }

  get comCount(): number {
    return this._steps?.count ?? 0;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._furnace = new Furnace(_ui);
    this._steps = new Steps(_ui, () => this._showCount());
    // Dots are numbered by slot, images by tab: the image of tab 2 listens to 212 + 3 = 215, since
    // that tab shows slot 3.
    for (const [i, slot] of SLOTS.entries()) RDBinder.bindRD(_ui[`imgTip${i as 0}`], dots.slots + slot);
    _ui.tabSlot.on('select', this, this._turn);
    _ui.listMerge.on('select', this, this.renderItem);
    _ui.btnCom.on('click', this, this._merge);
    _ui.btnAll.on('click', this, this.autoComAll);
  }

  protected override afterOpen(): void {
    this._turn();
  }

  /** The chosen merger, with as many as there can be. */
  renderItem(): void {
    const { _chosen: merge } = this;
    if (!this.isOpen || !merge) return;
    this._steps?.reset(mostOf(merge));
    this._showCount();
  }

  checkTip(): void {
    // The order of the chains is the slot number, which the loop below adds to the first slot's
    // dot.
    const ready = this.initTpl().map((chain) => chain.some(canMerge));
    const isAny = ready.includes(true);
    for (const [slot, on] of ready.entries()) RDBinder.invite(this, dots.slots + slot, on);
    RDBinder.invite(this, dots.tab, isAny);
  }

  /** All mergers of the slot at once, after the player has seen what comes of it. */
  autoComAll(): void {
    const { gold, items } = mergeAll(this._chain);
    if (!items.length) SendMsgTools.messageLocalText(NOTHING);
    else if (!MyLogicData.isNotEnough([{ id: WealthType.GOLD, count: gold }], true)) {
      // Kept before the player agrees, for _merged to fall back on.
      this.equipInfo = items;
      AllComPanel.getMe().showPanel(items, this._chain[0].slot, gold);
    }
  }

  private get _chain(): readonly Merge[] {
    // With no tab selected the index is -1, which is read as the first tab.
    return this.initTpl()[SLOTS[Math.max(0, this._ui.tabSlot.selectedIndex)]];
  }

  private get _chosen(): Merge | null {
    return this._chain[this._ui.listMerge.selectedIndex] ?? null;
  }

  /** Begins with the best that can be made. */
  private _turn(): void {
    // Selecting a tab can lead here as well as afterOpen, and the view may be filled only while
    // open.
    if (!this.isOpen) return;
    const { listMerge } = this._ui;
    const chain = this._chain;
    // Takes the last merger in the chain that can be done, or row 0 if there is none. Scrolling to
    // two rows before it keeps its neighbours in sight: best 5 scrolls to row 3.
    const best = chain.findLastIndex(canMerge);
    listMerge.array = chain;
    listMerge.selectedIndex = Math.max(0, best);
    listMerge.scrollTo(Math.max(0, best - 2));
    this.renderItem();
  }

  private _showCount(): void {
    const { _chosen: merge, _ui } = this;
    if (!merge) return;
    const { id, reqCnt, reqGold, reqId } = merge;
    const stock = stockOf(reqId);
    const [change] = changesOf(EquipTpl.queryByID(id)?.attrs ?? [], EquipTpl.queryByID(reqId)?.attrs ?? []);
    this._furnace?.show({
      result: { dwBaseId: id, dwCount: 1 },
      times: this.comCount,
      inputs: Array.from({ length: Math.min(reqCnt, stock) }, () => ({ dwBaseId: reqId, dwCount: 1 })),
      stock: `${ItemTpl.queryByID(reqId)?.name} ${stock}/${reqCnt}`,
      more: change ? `${AttrType.toName(change.type, false)} ${moreWords(change)}` : '',
    });
    // With a count of 0 the price of a single merger is shown instead of nothing.
    _ui.labGold.text = StrTools.getCurrencyStr(reqGold * Math.max(1, this.comCount));
  }

  private _merge(): void {
    const { _chosen: merge, comCount } = this;
    if (!merge || !comCount) {
      // Tells two cases apart. With 9 pieces at 3 each and the count at 0, the player only has to
      // choose a number; with 2 pieces no merger is possible at all.
      SendMsgTools.messageLocalText(merge && mostOf(merge) ? NO_COUNT : NOTHING);
      return;
    }
    if (MyLogicData.isNotEnough([{ id: WealthType.GOLD, count: merge.reqGold * comCount }], true)) return;
    this.equipInfo = [{ dwBaseId: merge.id, dwCount: comCount }];
    this.sendRpcNotice('3.100', {
      isbatch: false,
      srcequipid: merge.reqId,
      targetnum: comCount,
      equippos: merge.slot,
    });
  }

  private _merged({ items, thecode }: pbMerageEquipRet): void {
    SendMsgTools.msgByOper('3.101', thecode);
    // Any code other than 0 is a refusal, so no reward is shown.
    if (thecode) return;
    if (this.isOpen) this._furnace?.flash();
    const made = items.map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) }));
    ItemGetPanel.showPanel(made.length ? made : [...this.equipInfo]);
  }

  private _bagChanged(): void {
    this.checkTip();
    if (!this.isOpen) return;
    this._ui.listMerge.refresh();
    const { _chosen: merge } = this;
    // Uses limit and not reset, so that a number the player lowered survives an update: 2 out of 3
    // stays 2 when coins come in.
    if (merge) this._steps?.limit(mostOf(merge));
  }
}

/** How often it can be done with the gear in the bag. */
const mostOf = ({ reqCnt, reqId }: Merge): number => Math.floor(stockOf(reqId) / reqCnt);
