/*
 * Lets the player mark heroes, shows what they would give back, and asks the server to take them.
 * The choice is kept as owned ids in one list, which taps and the automatic choice change and each
 * render cleans and draws. A normal request goes through a preview by the server, whose reply
 * opens the confirmation; giving up all free heroes skips that and works out the returns here.
 * Both ways end in the same request, which asks about borrowers and precious heroes before it
 * sends.
 */
import type { Card, ItemRecord, Reply } from '#game';
import {
  askForBorrowers,
  borrowersOf,
  CardCamp,
  CardTool,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MessageBox,
  reach,
  SendMsgTools,
  StrTools,
} from '#game';
import { yingxiongshendianzi2UI } from '#views';
import { BackPrevTip1 } from './BackPrevTip1';
import { BackPrevTip2 } from './BackPrevTip2';
import { CardOneKeyResolve } from './CardOneKeyResolve';
import { neighbours } from './neighbours';
import type { PalaceHero } from './palaceHeroes';
import { heroesOf } from './palaceHeroes';
import { sacrificeReturns } from './sacrificeReturns';

const HIGHEST_AUTO = 1305; // 英雄回退自动选择的最高星级
const RULES = 1018; // 1. 回退的英雄会离开，换回花在他们身上的大半材料。 2. 正在上阵、锁定或驻守…
const POINT_SHOP = [1, 3] as const;
const NOTHING_CHOSEN = 2298; // 请先选择要回退的英雄
const SURE = 2299; // 所选英雄中有&0&星以上的，回退后就会离开。确定吗？
const NONE_UP_TO = 2304; // 没有&0&至&1&星的闲置英雄
const NONE_FOUND = 2305; // 没有可以自动选择的英雄
const NONE_AT_ALL = 2306; // 没有多余的英雄，每个阵营会留下5位
const BACK = 2297; // 回退
const NOTHING_TO_SPLIT = 133; // 没有1级的凡品英雄可以分解
/** Stars of heroes that nobody gives up by accident. */
const PRECIOUS = 5;
/** The lowest star that heroes have: of these some stay when all go. */
const HELD = 4;
/** Heroes that the server takes at once. */
const MOST = 100;

/** The palace's page where heroes are given up for what was spent on them. */
export class CardBackManager extends ManagerBase<yingxiongshendianzi2UI> {
  static readonly NUM_BACK = 20;
  /** What a level above this one has cost comes back. */
  static readonly RET_LEV = 1;
  /** Heroes of the lowest star that each camp keeps when all go. */
  private readonly _allBackHold = 5;
  /**
   * Holds no id twice and at most NUM_BACK of them, since both ways of filling it keep to that
   * limit.
   */
  private _backs: number[] = [];

  constructor() {
    super(yingxiongshendianzi2UI);
  }

  /**
   * Changes to the bag, to cards or to formations can make a chosen hero busy, so each of them
   * renders anew and thereby checks the choice again.
   */
  protected override initManager(): void {
    this.followOpen({
      '3.80': this._ask,
      bagRefresh: this.renderPanel,
      cardrefresh: this.renderPanel,
      formatrefresh: this.renderPanel,
      updateCardState: this.renderPanel,
    });
  }

  /**
   * An unsent choice counts as an edit until it is sent, undone or dropped on closing.
   */
  override get holdsEdits(): boolean {
    return this._backs.length > 0;
  }

  /** The chosen heroes, by owned id. */
  get Backs(): readonly number[] {
    return this._backs;
  }

  /** Both answer whether the choice has changed. */
  addBack(onlyId: number): boolean {
    if (this._backs.length >= CardBackManager.NUM_BACK || this._backs.includes(onlyId)) return false;
    this._backs.push(onlyId);
    return true;
  }
  delBack(onlyId: number): boolean {
    const index = this._backs.indexOf(onlyId);
    if (index >= 0) this._backs.splice(index, 1);
    return index >= 0;
  }
  /**
   * Puts a new list in place rather than emptying the old one, then redraws the marks and the
   * buttons.
   */
  undoBack(): void {
    this._backs = [];
    this.renderPanel();
  }

  /**
   * Marks free heroes of up to four stars; the message takes 1 and 4 as the range in which none
   * was found.
   */
  autoBack(): void {
    if (!this._mark(HELD)) SendMsgTools.messageLocalText(NONE_UP_TO, [1, HELD]);
  }

  /**
   * Ids without a card are dropped first, so a hero that has left adds nothing to the returns.
   */
  getBackItem(onlyIds: readonly number[]): ItemRecord[] {
    const cards = onlyIds.map(CardTool.getCard).filter((card): card is Card => card !== null);
    return sacrificeReturns(cards, CardBackManager.RET_LEV);
  }

  /**
   * The ids are copied into the message when it is sent. Sending also clears the choice on the
   * page, even if the ids came from giving up all.
   */
  reqBack(onlyIds: readonly number[]): void {
    const send = (): void => {
      this.sendRpcNotice('3.79', { cardonlyid: [...onlyIds] });
      this.undoBack();
    };
    const cards = onlyIds.flatMap((id) => CardTool.getCard(id) ?? []);
    // One hero of five stars or more is enough for the extra question. It waits inside the
    // callback for borrowers, so the two questions don't appear together.
    const isPrecious = cards.some(({ Star }) => Star >= PRECIOUS);
    askForBorrowers(cards, () =>
      isPrecious ? MessageBox.showMsg(StrTools.getLocalText(SURE, [PRECIOUS]), send) : send(),
    );
  }

  renderPanel(): void {
    const { _ui } = this;
    // Must come before the rest, which counts and marks by this list. A hero that has left gives
    // undefined here, which isn't 0, so it drops out just like a busy one.
    this._backs = this._backs.filter((id) => CardTool.getCard(id)?.disOper() === 0);
    const heroes = this._heroes;
    _ui.listBag.array = heroes.map((hero) => ({ ...hero, isChosen: this._backs.includes(hero.card.OnlyID) }));
    _ui.labNum.text = `${heroes.length}`;
    _ui.labLow.text = `${heroes.filter(({ card }) => card.Star <= HELD).length}`;
    _ui.labChosen.text = `${this._backs.length}/${CardBackManager.NUM_BACK}`;
    _ui.btnUndo.disabled = _ui.btnDetail.disabled = this._backs.length === 0;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    // The list shows the heroes of one tab, so a choice kept across tabs could hold heroes that
    // the player no longer sees.
    _ui.tabBelong.on('select', this, () => {
      this._backs = [];
      this.renderPanel();
      _ui.listBag.scrollTo(0);
    });
    _ui.listBag.on('select', this, (index: number) => {
      const hero = _ui.listBag.array[index];
      // Nothing stays selected, so that the same one can be tapped again.
      _ui.listBag.selectedIndex = -1;
      if (hero) this._tap(hero.card);
    });
    const buttons: readonly [yingxiongshendianzi2UI['btnDone'], () => void][] = [
      [_ui.btnAuto, this._choose],
      [_ui.btnDone, this._preview],
      [_ui.btnAll, this._all],
      [_ui.btnUndo, this.undoBack],
    ];
    for (const [button, answer] of buttons) button.on('click', this, answer);
    // These returns are worked out on the spot, while btnDone asks the server for them.
    _ui.btnDetail.on('click', this, () => BackPrevTip1.getMe().open({ items: this.getBackItem(this._backs) }));
    _ui.btnShop.on('click', this, () => reach(neighbours.shopManager)?.openByType(...POINT_SHOP));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnResolve.on('click', this, this._resolve);
  }

  /**
   * The tab has to be set before afterOpen renders, because the heroes are picked by its index.
   */
  protected override preOpen(): void {
    this._ui.tabBelong.selectedIndex = 0;
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._backs = [];
  }

  private get _heroes(): readonly PalaceHero[] {
    const cards = CardTool.getCards().filter(({ own }) => own.Tpl.canBack);
    return heroesOf(cards, this._ui.tabBelong.selectedIndex);
  }
  /** Those that nobody misses. */
  private get _free(): readonly Card[] {
    // Leaves out heroes that are busy or borrowed. It builds on the heroes of the selected tab, so
    // the automatic choices depend on that tab too.
    return this._heroes.filter(({ card, isBusy }) => !isBusy && !borrowersOf(card)).map(({ card }) => card);
  }

  /** A busy hero says why. */
  private _tap(card: Card): void {
    // A tap on a chosen hero removes it, and a tap on another adds it. Both answer false only when
    // the hero isn't in the list and the list is full, so the message about the limit fits.
    if (card.disOper(true)) return;
    if (this.delBack(card.OnlyID) || this.addBack(card.OnlyID)) this.renderPanel();
    else SendMsgTools.message(`一次最多回退${CardBackManager.NUM_BACK}位英雄`);
  }

  private _choose(): void {
    if (!this._mark(GamePlayTpl.queryValueByID(HIGHEST_AUTO))) SendMsgTools.messageLocalText(NONE_FOUND);
  }

  /** Marks free heroes up to a star, as many as go at once. */
  private _mark(highest: number): boolean {
    // Replaces the earlier choice instead of adding to it. With 25 heroes found, the first 20 are
    // marked; with none, the old choice stays and the caller tells the player.
    const found = this._free.filter(({ Star }) => Star <= highest);
    if (!found.length) return false;
    this._backs = found.slice(0, CardBackManager.NUM_BACK).map(({ OnlyID }) => OnlyID);
    this.renderPanel();
    return true;
  }

  /**
   * Sends a copy of the choice and opens nothing yet; the reply under the same number reaches
   * _ask.
   */
  private _preview(): void {
    if (this._backs.length) this.sendRpcNotice('3.80', { cardonlyid: [...this._backs] });
    else SendMsgTools.messageLocalText(NOTHING_CHOSEN);
  }

  /**
   * The heroes named in the reply are the ones confirmed, and the current choice stands in only
   * when the reply names none. The callback keeps that list, so later taps on the page don't
   * change what is sent.
   */
  private _ask({ cardonlyid, items }: Reply<'3.80'>): void {
    // The player may have chosen others by now.
    const backs = cardonlyid.length ? cardonlyid : [...this._backs];
    const back = StrTools.getLocalText(BACK);
    BackPrevTip2.getMe().open({ items, backs, title: back, doneText: back, cb: () => this.reqBack(backs) });
  }

  private _all(): void {
    const free = this._free;
    // In each camp up to number 5, the last five matching heroes are cut off and stay. Of eight in
    // a camp the first three go; of five or fewer none go. The limit of 100 applies after the
    // camps are joined, so later camps are the ones cut short.
    const backs = CardCamp.campArr
      .filter((camp) => camp <= 5)
      .flatMap((camp) => free.filter(({ Camp, Star }) => Camp === camp && Star <= HELD).slice(0, -this._allBackHold))
      .map(({ OnlyID }) => OnlyID)
      .slice(0, MOST);
    if (!backs.length) {
      SendMsgTools.messageLocalText(NONE_AT_ALL);
      return;
    }
    const back = StrTools.getLocalText(BACK);
    const items = this.getBackItem(backs);
    BackPrevTip2.getMe().open({ items, backs, all: true, title: back, doneText: back, cb: () => this.reqBack(backs) });
  }

  /**
   * Looks for heroes before opening, since the window would refuse to open without any and the
   * player would get no answer.
   */
  private _resolve(): void {
    const resolver = CardOneKeyResolve.getMe();
    if (resolver.getOneKeyResovleCards().length) resolver.open();
    else SendMsgTools.messageLocalText(NOTHING_TO_SPLIT);
  }
}
