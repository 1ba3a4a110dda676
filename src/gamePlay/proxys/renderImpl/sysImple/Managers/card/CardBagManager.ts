/*
 * Keeps the player's heroes in step with the server's messages and shows them on a page. A message
 * about heroes changes the store in OwnHeroes first, then redraws the list, and two frames later
 * starts a search for heroes that deserve a dot. That search runs in CardDots over several frames
 * and reports to _searched, which redraws the list if someone asked for it. The getters and camp
 * methods pass on what the store holds, so other code sees the same heroes as the list.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { AttrEntry, Card, ItemChange, OperResult } from '#game';
import {
  CardPanel,
  CardTool,
  CostMessageBox,
  Holdings,
  ItemTpl,
  ItemType,
  ManagerBase,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  WealthType,
} from '#game';
import type { stBuyHeroBagRet } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { kapaibeibaoUI } from '#views';
import { CardDots } from './CardDots';
import { taskAttrs } from './cardBase/starTasks';
import { byLevel, ofTab } from './cardListRules';
import { HeroList } from './HeroList';
import { getAllSkillAttrs, getSkillAttrById, getSkillAttrByObj, getSkills } from './heroSkills';
import { LockOper } from './LockOper';
import { neighbours } from './neighbours';
import { OwnHeroes } from './OwnHeroes';
import { CardBagTpl } from './tpl/CardBagTpl';

const MAIN_TEAM = 0;
const MORE_PLACES = 62512000; // 再添&0&个英雄位
const ALL_PLACES = 62512001; // 英雄位已经全部开启
const LOCKED = 1107; // 已锁定
const UNLOCKED = 1108; // 已解锁
const DONE = 476; // 操作成功

/** What heroes grow by: currencies, kinds of items, and single items. */
const currencies: readonly number[] = [WealthType.GOLD, WealthType.HERO_EXP];
const kinds: readonly number[] = [1, 10, 20, 23];
const items: readonly number[] = [206006, 206009, 206019, 206058, 206059, 206060, 206061, 206062, 400166, 400167];

/** The player's heroes, and the page that lists them. */
export class CardBagManager extends ManagerBase<kapaibeibaoUI> {
  private readonly _own = new OwnHeroes();
  /**
   * CardDots calls this back when a search has run to its end; one that is begun anew meanwhile
   * doesn't report.
   */
  private readonly _dots = new CardDots(() => this._searched());
  private _list: HeroList | null = null;
  /** The list waits for what the search finds. */
  private _waits = false;

  constructor() {
    super(kapaibeibaoUI);
    // CardTool is given the skill functions here, so it can count skill bonuses once this manager
    // has been built.
    CardTool.bindBonusCP(getSkills);
    CardTool.bindBounsAttrByID(getAllSkillAttrs);
    CardTool.bindBounsAttr(getSkillAttrByObj);
  }

  protected override initManager(): void {
    // Lets holdings of hero items be counted from the heroes themselves; items of other types
    // count 0 here.
    Holdings.bind(countHeroes);
    SendMsgTools.addOperMsgHandler('3.122', (_, code, result) => this.handleOper(code, result));
    const search = (): void => this.checkTipCard(true);
    this.follow({
      '2.47': search,
      '2.129': () => this.renderPanel(),
      '3.21': ({ cardonlyids }) => this._changed(() => this._own.remove(cardonlyids)),
      '3.37': this._placesBought,
      '124.1': ({ cardonlyid }) => {
        // An unknown hero gives an empty name, so the name of an earlier one doesn't linger.
        SendMsgTools.busyHero = CardTool.getCard(cardonlyid)?.Name ?? '';
      },
      '3.45': (all) => this._changed(() => this._own.replace(all)),
      '3.46': ({ cardinfo }) => cardinfo && this._changed(() => this._own.update(cardinfo)),
      '3.97': ({ thecode }) => SendMsgTools.msgByOper('3.97', thecode),
      '3.98': ({ thecode }) => SendMsgTools.msgByOper('3.98', thecode),
      '3.99': ({ thecode }) => SendMsgTools.msgByOper('3.99', thecode),
      '3.114': (levels) => this._changed(() => this._own.share(levels)),
      '3.123': ({ lockedids }) => this._own.lockAll(lockedids),
      formatrefresh: search,
      funcConditionInited: () => this._own.warmUp(),
      // Bags change often, so a search is started only for items that heroes grow by.
      itemCmdUpdateBagItem: (change) => growsBy(change) && this._searchLater(),
      updateBagWealth: ({ type }) => currencies.includes(Number(type)) && this._searchLater(),
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._list = new HeroList(_ui, (card) => CardPanel.getMe().openCard(card));
    RDBinder.bindRD(_ui.imgTipBtnOpenShareMaster, RDType.LC_CAN_LEVUP_SHARELEV);
  }

  protected override afterOpen(): void {
    this._ui.btnFashionShop.visible = PfApi.getMe().canPay();
    // Goes back to the tab with all heroes first, so that the drawing below already uses it.
    this._list?.begin();
    this.renderPanel();
    this.checkTipCard();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnAddGrid: () => this._buyPlaces(),
      btnFormat: () => SysRef.cardFormatManager.openID(MAIN_TEAM),
      btnFashionShop: () => lead(neighbours.fashionShopManager),
      btnRecomm: () => lead(neighbours.cardRecommTeamPanel),
      btnOpenShareMaster: () => lead(neighbours.levelShareMaster),
    });
  }

  // --- The heroes
  get Cards(): readonly Card[] {
    return this._own.heroes.all;
  }
  get CardDic(): Readonly<Record<number, Card>> {
    return this._own.heroes.byId;
  }
  /** The best star and level of each hero, by sign. */
  get CardMaxLecDic() {
    return this._own.heroes.best;
  }
  /** The highest star that the player ever had. */
  get maxStar(): number {
    return this._own.maxStar;
  }
  set maxStar(star: number) {
    this._own.maxStar = star;
  }

  /** -1 is all. */
  getCardsOfCamp(camp: number): readonly Card[] {
    return this._own.heroes.ofCamp(camp);
  }
  addCard2Camp(card: Card): void {
    this._own.heroes.enterCamps(card);
  }
  delCardFromCamp(card: Card): void {
    this._own.heroes.leaveCamps(card);
  }

  /** Those of a tab's camp; -1 is the tab with all. They fit every line-up. */
  getListCardByCamp(cards: readonly Card[], campIndex: number, _type = MAIN_TEAM): Card[] {
    // Camps count from -1 and tabs from 0: -1 becomes tab 0 with all heroes, camp 2 becomes tab 3.
    return cards.filter(ofTab(campIndex + 1));
  }

  readonly getCardsByLevel = byLevel;
  readonly getSkills = getSkills;
  readonly getSkillAttrById = getSkillAttrById;

  /** What finished star tasks gave an own hero. `id` and `task` stand for another form and other tasks. */
  getExtraAttrs(onlyid: number, id = 0, task = 0): AttrEntry[] {
    const card = CardTool.getCard(onlyid);
    // A 0 for either value means the hero's own, and a hero that isn't found falls back to 0 for
    // both.
    return taskAttrs(id || (card?.CardID ?? 0), task || (card?.Task ?? 0), 'attr');
  }
  getExtraAttrs2(onlyid: number, id = 0, task = 0): AttrEntry[] {
    const card = CardTool.getCard(onlyid);
    return taskAttrs(id || (card?.CardID ?? 0), task || (card?.Task ?? 0), 'fixAttr');
  }

  // --- The list
  /** Unless `force` is set, only while it can be seen. */
  renderPanel(force = false): void {
    // A hidden list may go stale without harm, since afterOpen draws it again. The page also
    // counts as hidden while CardPanel is open.
    if (force || (this.isOpen && !CardPanel.getMe().isOpen)) this._list?.render();
  }

  /** Searches for heroes that the player can do something for; with `refresh` the list is drawn anew afterwards. */
  checkTipCard(refresh = false): void {
    // Once a redraw is wanted, a later call without refresh restarts the search but doesn't cancel
    // it.
    this._waits ||= refresh;
    this._dots.start();
  }

  private _searched(): void {
    // Passes no argument, so force stays false and a page closed during the search isn't drawn.
    if (this._waits) timer.callLater(this, this.renderPanel);
    this._waits = false;
  }

  private _searchLater(): void {
    timer.callLater(this, this.checkTipCard, [true]);
  }

  /**
   * The change must come first, as the list reads the store while it draws. The search waits two
   * frames and then redraws once more with fresh dots.
   */
  private _changed(change: () => void): void {
    change();
    this.renderPanel();
    timer.frameOnce(2, this, this.checkTipCard, [true]);
  }

  // --- Places for more heroes
  private _buyPlaces(): void {
    // Offers are numbered by purchase: after two purchases the third is looked up. No row means
    // that all places are bought.
    const offer = CardBagTpl.queryByID(MyLogicData.data.BagBuyTime + 1);
    if (!offer) {
      SendMsgTools.messageLocalText(ALL_PLACES);
      return;
    }
    // Runs when the player agrees in the box; nothing is stored yet, as the new size comes with
    // the answer in _placesBought.
    const fun = (): void => this.sendRpcNotice('3.36');
    const desc = StrTools.getLocalText(MORE_PLACES, [offer.grid]);
    CostMessageBox.getMe().open({ desc, coin: WealthType.YB, num: offer.cost, fun });
  }

  private _placesBought({ buyherobagcount, finalherobagsize, thecode }: stBuyHeroBagRet): void {
    SendMsgTools.msgByOper('3.37', thecode);
    if (thecode !== 0) return;
    // Both values are stored before drawing, since the list shows the bag size and the next offer
    // depends on the number of purchases.
    Object.assign(MyLogicData.data, { BagSize: finalherobagsize, BagBuyTime: buyherobagcount });
    this.renderPanel();
  }

  /** The result of locking and unlocking. */
  private handleOper(code: number, { nParam1, nParam2 }: OperResult): void {
    if (code !== 0) return;
    const operation = Number(nParam1);
    // Other operations arrive here too; they get a general message and leave the heroes alone.
    if (operation !== LockOper.LOCK && operation !== LockOper.UNLOCK) {
      SendMsgTools.messageLocalText(DONE);
      return;
    }
    const locks = operation === LockOper.LOCK;
    SendMsgTools.messageLocalText(locks ? LOCKED : UNLOCKED);
    this._own.setLocked(Number(nParam2), locks);
    // Told after the lock is stored, so that listeners read the new state.
    SysRef.sendCall('heroChanged', null);
    this.renderPanel();
  }
}

/** Those that an item stands for, of any star. */
const countHeroes = (item: number): number =>
  ItemTpl.queryByID(item)?.type === ItemType.CARD ? CardTool.getCardsBySign(QueryTools.itemIsCard(item)).length : 0;

/**
 * A tplID of -1 names no single item and always counts. An item without a template gets kind 0,
 * which isn't in the list.
 */
const growsBy = ({ tplID }: ItemChange): boolean =>
  tplID === -1 || items.includes(tplID) || kinds.includes(ItemTpl.queryByID(tplID)?.type ?? 0);

/**
 * Opens another feature's page, or does nothing if that feature is absent or reach gives none
 * back.
 */
function lead(feature: { openMe(): boolean } | undefined): void {
  reach(feature)?.openMe();
}
