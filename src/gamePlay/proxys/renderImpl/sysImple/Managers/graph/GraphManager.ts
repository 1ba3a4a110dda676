/*
 * Runs the inscription panel, which shows one page of the stock at a time and turns taps into
 * requests. A request leaves the stock as it is; the stock changes when one of the messages
 * followed in initManager arrives, and _changed then refreshes heroes, the open panel and other
 * listeners. currentPage counts from 0, but a hero's graph counts from 1, with 0 for no page, so
 * going from one to the other takes a step of 1.
 */
import type { PointerInput } from '#engine';
import type { Card } from '#game';
import {
  AttrTip,
  CardPanel,
  CardTool,
  CostMessageBox,
  checkWords,
  GameAction,
  Holdings,
  IntroPanel,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type { Int64, stMingwenPage, stSyncMingwenData } from '#netData';
import { mingwenUI } from '#views';
import { GraphBoard, unlockPrice } from './GraphBoard';
import { GraphBonuses, isForCamp } from './GraphBonuses';
import { GraphStock } from './GraphStock';
import { GraphTpl } from './GraphTpl';
import { kindOf } from './graphCells';
import { attrsOf } from './graphRules';
import type { Inscription } from './Inscription';
import { GraphBagTip } from './tip/GraphBagTip';
import { GraphCardPanel } from './tip/GraphCardPanel';
import { GraphOneKeyResolveTip } from './tip/GraphOneKeyResolveTip';
import { GraphOperPanel } from './tip/GraphOperPanel';
import { GraphRenameTip } from './tip/GraphRenameTip';
import { GraphTips } from './tip/GraphTips';

const BAD_NAME = 54; // 名称中含有不合适的字词，请换一个
const OPEN_CELL = 61986000; // 在旧石上再开一格，要用开格凿。

/** Whoever looks for one of them comes here. */
const WAY = 61986005;

/** Inscriptions on pages: each hero wears one page. */
export class GraphManager extends ManagerBase<mingwenUI> {
  currentPage = 0;
  private readonly _stock = new GraphStock();
  private _board: GraphBoard | null = null;
  /**
   * Has to stay below _stock, because fields are initialised in order and this one takes the
   * stock. Creating it also registers the bonus callbacks with CardTool.
   */
  readonly bonuses = new GraphBonuses(this._stock);

  constructor() {
    super(mingwenUI);
  }

  protected override initManager(): void {
    GameAction.bind(WAY, () => this.openMe());
    // Each inscription is an entry of its own, so three with the same baseId count as 3.
    Holdings.bind((item) => this._stock.all.filter(({ baseId }) => baseId === item).length);
    this.follow({
      '3.161': this.updateInfo,
      '3.168': ({ info }) => {
        if (info) this._stock.set(info);
        this._changed();
      },
      '3.169': ({ info, page }) => {
        // Replaces the whole page, and the stock then recounts what is worn.
        if (info) this._stock.setPage(page, info);
        this._changed();
      },
    });
    this.followOpen({
      cardrefresh: this.renderPanel,
      petRefresh: this.renderPanel,
      bagRefresh: this.renderPanel,
      itemCmdUpdateBagItem: this.checkLockTip,
      masterLevelChange: this.checkLockTip,
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(_ui, { noTween: true });
    // Looks up the cells once and throws if the panel lacks one. Until this has run, renderPanel
    // has no board to draw on.
    this._board = new GraphBoard(_ui);
    _ui.listPage.on('select', this, this.onPageSelect);
  }

  protected override afterOpen(): void {
    // A hero with graph 3 opens index 2. Graph 0, or no hero, would give -1 and is raised to the
    // first page.
    this.currentPage = Math.max(0, (CardPanel.getMe().card?.graph ?? 0) - 1);
    this.renderPanel();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnRename: () => GraphRenameTip.getMe().open(null),
      btnIntro: () =>
        IntroPanel.getMe().showIntro(
          1103 /* 1. 每位英雄佩戴一页铭文，得到这一页的属性。 2. 上方十二格属性铭文的等级满… */,
        ),
      btnAGift: () => GraphBagTip.getMe().openMe(),
      btnDorpAll: () => this.reqDropAll(),
      btnTakeOn: () => this.reqTakeOn(),
      btnAttr: () => this.openAttr(),
      btnShop: openShop,
      btnOneKeyResolve: resolveMany,
      btnPreview: () => GraphCardPanel.getMe().openMe(),
    });
  }

  // --- What the player has
  get currentPageInfo(): stMingwenPage | null {
    return this._stock.pages[this.currentPage] ?? null;
  }

  getInfo(onlyId: Int64): Inscription | null {
    return this._stock.get(onlyId);
  }

  isEquiped(onlyId: Int64): boolean {
    return this._stock.isWorn(onlyId);
  }

  /** -1 is all pages. */
  getEquipsId(page = 0): string[] {
    return this._stock.wornOn(page);
  }

  getUnequips(page = 0, type = 0, unEquip = true): Inscription[] {
    // Ids are compared as text. With page -1, whatever is worn on some page is left out; with
    // unEquip false nothing is, and type 0 lets all types through.
    const worn = unEquip ? this.getEquipsId(page) : [];
    return this._stock.all.filter(({ onlyId, tpl }) => !worn.includes(`${onlyId}`) && (!type || tpl.type === type));
  }

  /** Whether the player has what an upgrade costs, apart from further ones of it. */
  isAchieveByTpl({ costCoin, costItem }: GraphTpl): boolean {
    const [coin, amount] = GraphTpl.getCostCoin(costCoin);
    const [item, count] = GraphTpl.getCostItem(costItem);
    const costs = [
      { id: coin, count: amount },
      { id: item, count },
    ].filter(({ id }) => id);
    // Costs without an id were dropped above. If none remains the answer is false, though nothing
    // would be lacking.
    return costs.length > 0 && !MyLogicData.isNotEnough(costs);
  }

  /** The hero wears no page; unless `anyway`, only when one has something on it. */
  checkTip(card: Card | null, anyway = false): boolean {
    // Without a hero this is false, since undefined is not 0.
    return card?.graph === 0 && (anyway || this.getEquipsId(-1).length > 0);
  }

  // --- What the player asks for
  /** Puts it into the cell of this page, or takes it out of there. */
  reqSet(cellindex: number, onlyId: Int64): void {
    // An empty cell gives the text "undefined", which matches no id. If the cell already holds
    // this inscription, 0 is sent in place of its id, and that clears the cell.
    const isThere = `${this._stock.placed(this.currentPage)[cellindex]?.onlyId}` === `${onlyId}`;
    this.sendRpcNotice('3.163', { pageVal: this.currentPage, cellindex, onlyId: isThere ? 0 : onlyId });
  }

  reqResolve(onlyIds: readonly Int64[]): void {
    this.sendRpcNotice('3.165', { onlyIds: [...onlyIds] });
  }

  reqUpgrade(onlyId: Int64): void {
    this.sendRpcNotice('3.164', { onlyId });
  }

  reqDropAll(): void {
    if (!this.getEquipsId(this.currentPage).length) SendMsgTools.message('这一页还没有铭文');
    this.sendRpcNotice('3.170', { pageVal: this.currentPage });
  }

  reqTakeOn(): void {
    const { currID } = CardPanel.getMe();
    if (currID) this.sendRpcNotice('3.166', { cardonlyid: currID, pageVal: this.currentPage });
  }

  /** Of the page that shows, by the panel where it was written. */
  reqRename(name: string, panel: ManagerBase): void {
    // Read before the check, so that a callback which comes after the player has turned the page
    // still renames the right one.
    const pageVal = this.currentPage;
    if (StrTools.hasBannedWords(name)) SendMsgTools.messageLocalText(BAD_NAME);
    else checkWords(panel, name, BAD_NAME, (szName) => this.sendRpcNotice('3.162', { pageVal, szName }));
  }

  /** Offers what fits into the cell in place of what stands there. */
  openOper(equip: Inscription | null, index: number): void {
    // Leaves out only what this page holds, so an inscription worn on another page is still
    // offered. The filter returns a new array, so sorting it does not disturb the stock. Highest
    // level comes first.
    const bag = this.getUnequips(this.currentPage, kindOf(index)).sort((a, b) => b.tpl.lev - a.tpl.lev);
    GraphOperPanel.getMe().open({ equip, bag, index });
  }

  /** Asks whether to open a locked cell. */
  openCell(cellindex: number): void {
    const page = this.currentPageInfo;
    if (!page) return;
    // The price is just for the question; the request names only page and cell.
    const { dwBaseId: coin, dwCount: num } = unlockPrice(page, cellindex);
    const { icon } = ItemTpl.queryByID(coin) ?? {};
    const desc = StrTools.getLocalText(OPEN_CELL);
    const fun = (): void => this.sendRpcNotice('3.186', { pageVal: this.currentPage, cellindex });
    CostMessageBox.getMe().open({ desc, icon, coin, num, fun });
  }

  explain(info: Inscription): void {
    GraphTips.getMe().open(info);
  }

  openAttr(): void {
    const { card } = CardPanel.getMe();
    // Sums the page that shows, not the one the hero wears, and counts only cells open to this
    // hero's camp.
    AttrTip.getMe().open({ attr: attrsOf(this._stock.placed(this.currentPage), (cell) => isForCamp(card, cell)) });
  }

  // --- What it shows
  renderPanel(): void {
    const { _board, _stock, _ui, currentPage, currentPageInfo } = this;
    _ui.listPage.array = _stock.pages.map((_, i) => ({ num: `${i + 1}` }));
    _ui.listPage.selectedIndex = currentPage;
    _ui.labName.text = currentPageInfo?.szName ?? '';
    // Without a page the name is blank, and the cells and buttons stay as they were.
    if (!currentPageInfo) return;
    _board?.renderGraph(currentPageInfo, _stock.placed(currentPage));
    const { card, currID } = CardPanel.getMe();
    const isWorn = card?.graph === currentPage + 1;
    // Whoever was led here by an inscription has no hero in mind.
    _ui.btnTakeOn.visible = currID !== 0;
    _ui.btnTakeOn.disabled = isWorn;
    _ui.btnTakeOn.label = isWorn ? '英雄佩戴中' : '给英雄佩戴';
    // Needs a hero without a page and something on this very page; a filled page elsewhere is not
    // enough.
    _ui.imgTipTake.visible = this.checkTip(card) && this.getEquipsId(currentPage).length > 0;
    this.checkLockTip();
  }

  checkLockTip(): void {
    if (this.currentPageInfo) this._board?.checkLockTip(this.currentPageInfo);
  }

  private onPageSelect(page: number): void {
    // renderPanel sets selectedIndex itself. Should the list report that as a selection, ignoring
    // the current page keeps the two from calling each other endlessly.
    if (page < 0 || page === this.currentPage) return;
    this.currentPage = page;
    this.renderPanel();
  }

  private updateInfo(all: stSyncMingwenData): void {
    this._stock.reset(all);
    this._changed();
  }

  private _changed(): void {
    // Heroes who wear a page come first, so that the panel and the listeners below find their
    // attributes already renewed.
    for (const card of CardTool.getCards()) if (card.graph) card.initAttr();
    if (this.isOpen) this.renderPanel();
    SysRef.sendCall('refreshgraph', null);
    SysRef.sendCall('heroChanged', null);
  }
}

function resolveMany(): void {
  const tip = GraphOneKeyResolveTip.getMe();
  if (tip.isGraphResolve()) tip.openMe();
  else SendMsgTools.messageLocalText(144 /* 没有可分解的铭文 */);
}

/** As soon as there is one. */
function openShop(): void {
  const { shopManager } = neighboursOf<{
    readonly shopManager?: { openByType(type: number, subType: number): void };
  }>();
  reach(shopManager)?.openByType(2, 2);
}
