/*
 * Shows one hero and lets the player raise its level, rank and star, while pages of other features
 * appear in its tabs. openCard stores the hero and either opens the panel, where afterOpen draws
 * it, or redraws the open one. The drawing is split among the parts made in initPanel, which
 * report back through callbacks. Game events lead to partial redraws, many of them put off with
 * callLater. A star-up runs from reqUpStar through the reply to _showRise, and ordinary messages
 * about changed power are held back until then.
 */
import { timer } from '#engine';
import type { Reply } from '#src/game/orv/netconnection/business/Commands';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { single } from '#src/kelto/framework/single';
import { ViewSwitcher } from '#src/script/ViewSwitcher';
import { yingxiongxinxiUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import type { WayBack } from '../../WaysBack';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardLevTpl } from '../card/tpl/CardLevTpl';
import type { CardStarItemTpl } from '../card/tpl/CardStarItemTpl';
import type { CardStarTask } from '../card/tpl/CardStarTask';
import { CardTpl } from '../card/tpl/CardTpl';
import { CardCamp } from '../card/type/CardCamp';
import { CardJob } from '../card/type/CardJob';
import { CoinType } from '../economy/CoinType';
import { EventSoundRes } from '../sound/EventSoundRes';
import { FOLDED, HeroDoors, UPGRADE } from './HeroDoors';
import { HeroDots } from './HeroDots';
import { HeroExtras } from './HeroExtras';
import { HeroFigure } from './HeroFigure';
import { HeroGear } from './HeroGear';
import { HeroMenu } from './HeroMenu';
import { HeroPage } from './HeroPage';
import { HeroPet } from './HeroPet';
import type { TabPage } from './HeroTabBar';
import { HeroTabBar } from './HeroTabBar';
import type { Side } from './heroBeside';
import { heroBeside } from './heroBeside';
import { capOf, isLent, LevelPage } from './LevelPage';
import type { LevelUps } from './levelRules';
import { affordableLevels } from './levelRules';
import { neighbours } from './neighbours';
import { RunningNumber } from './RunningNumber';
import { StarBook } from './StarBook';
import { StarPage } from './StarPage';
import { StarRise } from './StarRise';
import type { StarSlot } from './StarSlot';
import { StarStock } from './StarStock';
import { SwitchBox } from './SwitchBox';
import type { Selection, SlotCounts } from './selection';
import { spentOf } from './selection';
import { starBarOf } from './starBar';
import type { StarGain } from './starTexts';
import { gainOf, risingSkill } from './starTexts';

const WAR_DRUM = 117;
const GRAPH = 944; // &0&·群英谱
/** Result of a star-up beyond the last one. */
const ALL_STARS = 4;
/**
 * Dots that this panel switches itself, through RDBinder.invite; the images that show them are
 * bound to the same numbers below.
 */
const dots = { star: 200, otherPage: 228 };
/** Images of single features, with the numbers that these report. */
const bound = {
  imgTipStar: dots.star,
  imgTipAll: dots.otherPage,
  imgBreakCardTip: 413,
  imgTipSwitch: FOLDED,
  imgTipUpgrade: UPGRADE,
  imgTipFeature: 238,
  imgLinkTip: 251,
} as const;
const STAR = { width: 36, height: 36, space: 0, isHero: true };

/** A hero with all that it can grow in. Its other features show their pages in here. */
export class CardPanel extends ManagerBase<yingxiongxinxiUI> {
  static readonly MAX_STAR = 16;
  static readonly MAX_INS = 6;
  /** Roles that have looked at a hero. */
  static readonly record: Record<string, boolean> = {};

  /** False while a star rises: its result tells of the combat power. */
  isShowCPChange = true;
  /**
   * Unrounded power at the moment of the request; _showRise subtracts it from the power after the
   * star.
   */
  cpBeforeUpStar = 0;
  protected _card: Card | null = null;
  /**
   * Passed on to heroBeside, where it takes part in choosing whom the arrows lead to.
   */
  private _isLibra = false;
  /**
   * Number of the tab that afterOpen selects: 2 stands for the tag node2. Closing sets it back to
   * 0.
   */
  private _openTab = 0;
  /**
   * Rounded power last shown. 0 marks a hero that hasn't been drawn yet, so nothing is told about
   * a difference.
   */
  private _prevCP = 0;
  private readonly _book = single(StarBook);
  private readonly _dots = new HeroDots(this, this._book);
  private readonly _stock = new StarStock(this, this._book);
  /**
   * It hears of the request through ask, of the good reply through grant and of new hero data
   * through heroesChanged; its callback ends the rise.
   */
  private readonly _rise = new StarRise((card) => this._showRise(card));
  /** Made with the view. */
  private _parts!: ReturnType<CardPanel['_makeParts']>;

  /** Panels derived from it have views of their own: the parts bind to theirs. */
  constructor(isShared = true) {
    super(yingxiongxinxiUI, null, null, isShared);
  }

  override get holdsEdits(): boolean {
    // This check comes first because the parts exist only once the view has been made.
    if (!this.isOpen) return false;
    const { cardRiseMan, cardStarBag } = neighbours;
    const isPaying = cardRiseMan?.holdsEdits || cardStarBag?.holdsChoice(this._parts.star.picks);
    return super.holdsEdits || !!isPaying;
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler('3.56', (_, code, { nParam1 }) => this._starRaised(code, Number(nParam1)));
    this.follow({ '3.32': this._raised });
    this.followOpen({
      cardcrystallvl: this.onBagRefresh,
      bagRefresh: this.onBagRefresh,
      updateCardState: () => timer.callLater(this, this._showMenu),
      updateBagWealth: () => timer.callLater(this, this.renderCost),
      itemCmdUpdateBagItem: () => timer.callLater(this, this.renderCost),
      // The redraw goes first, while isShowCPChange is still false. If heroesChanged ended the
      // rise before it, updateCP would tell the same gain a second time.
      petRefresh: () => {
        this._refill();
        this._rise.heroesChanged();
      },
      heroChanged: () => timer.callLater(this, this._changedElsewhere),
      // Changes to heroes other than the shown one cause no redraw here.
      cardAttrChange: ({ onlyid }) => onlyid === this.currID && timer.callLater(this, this._changedElsewhere),
      daoyun_refresh: this._showExtras,
    });
  }

  // --- The hero shown
  get card(): Card | null {
    return this._card;
  }
  /** Null also while the panel is closed, or loads. */
  private get _shown(): Card | null {
    return this.isOpen ? this._card : null;
  }
  get currID(): number {
    // 0 stands for no hero, and also for one that the player doesn't own.
    return this._card?.OnlyID ?? 0;
  }
  /** -1 without a hero. */
  get star(): number {
    return this._card?.Star ?? -1;
  }
  get lev(): number {
    return this._card?.Level ?? -1;
  }
  /** Other features place their pages in its boxes. */
  get View(): yingxiongxinxiUI {
    return this._ui;
  }

  // --- Opening
  openCard(card: Card | null, isLibra = false): void {
    if (!card) return;
    // Has to be worked out before _card is replaced. -1 means that the new hero is the one before
    // the old, and anything else counts as forward.
    const side = this._card && card === this._card.Prev ? -1 : 1;
    const isOther = card !== this._card;
    this._card = card;
    this._isLibra = isLibra;
    // Without this, going from a hero of 5000 to one of 8000 would be told as a gain of 3000.
    this._prevCP = 0;
    // The parts may not exist yet, so a closed panel only keeps the fields set above; afterOpen
    // draws from them.
    if (!this.isOpen) {
      this.openMe();
      return;
    }
    const { figure, star, switches, tabs } = this._parts;
    // renderCardStar runs later, but the redraw below already reads isReady for the star dot. The
    // last hero's readiness would light it for this one.
    if (isOther) star.isReady = false;
    figure.show(card, isOther ? side : 0);
    this._refill();
    switches.reset(card.OnlyID !== 0);
    tabs.refresh(card);
  }

  /** A hero that the player doesn't have. */
  openID(templateId: number): void {
    if (CardTpl.queryByID(templateId)) this.openCard(CardTool.getNewCard(templateId));
  }

  openCardTabs(onlyId: number, tab: number): void {
    // Read before openCard, which may open the panel. If it was closed, afterOpen selects the tab
    // from _openTab; if it was open, the tab is selected here.
    const { isOpen } = this;
    this._openTab = tab;
    this.openCard(CardTool.getCard(onlyId));
    if (isOpen) this._parts.tabs.select(`node${tab}`);
  }

  /** One of the pages that other features show in it; false when the hero lacks it. */
  openPage(tag: string): boolean {
    this._openTab = Number(tag.slice('node'.length));
    if (!this.isOpen) {
      const page = HeroPage.all().find(({ tab }) => tab.tag === tag);
      // A hero already set is kept. Otherwise the first in the sorted list that fits the page is
      // taken, and if none does, beforeOpen falls back to any hero there is.
      this._card ??= CardTool.getSortCpCards(true).find((card) => page?.fits(card)) ?? null;
      return this.openMe();
    }
    this._parts.tabs.select(tag);
    // Selecting may leave the tab bar elsewhere, so the answer is read from the tag it has
    // afterwards.
    return this._parts.tabs.tag === tag;
  }

  nextCard(card: Card | null = this._card): boolean {
    return this._step(card, 'Next');
  }
  prevCard(card: Card | null = this._card): boolean {
    return this._step(card, 'Prev');
  }

  override wayBack(): WayBack {
    // Copied now, because afterClose clears these fields before the way back is used.
    const { _card: card, _isLibra: isLibra, _parts: parts } = this;
    const tab = Number(parts.tabs.tag.slice('node'.length));
    const open = super.wayBack();
    return () => {
      // It may have changed meanwhile, or be gone.
      this._card = card?.OnlyID ? CardTool.getCard(card.OnlyID) : card;
      this._isLibra = isLibra;
      this._openTab = tab;
      // beforeOpen leaves a restored hero alone, and takes the first of the player's heroes if the
      // lookup above found none.
      return open?.() ?? false;
    };
  }

  override beforeOpen(): boolean {
    // Keeps the hero that openCard or wayBack has set. Without any hero the panel refuses to open.
    this._card ??= CardTool.getCards()[0] ?? null;
    return this._card !== null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { noTween: true });
    if (neighbours.cardFrame) UIStage.getMe().setFriend(this, neighbours.cardFrame as ManagerBase);
    // Made before the handlers are attached, since those reach into the parts when tapped.
    this._parts = this._makeParts();
    for (const [image, id] of Object.entries(bound) as [keyof typeof bound, number][]) RDBinder.bindRD(_ui[image], id);
    _ui.btnPrev.on('click', this, () => this.prevCard());
    _ui.btnNext.on('click', this, () => this.nextCard());
    _ui.btnToStar.on('click', this, () => this._parts.tabs.select('node1'));
    _ui.btnUpStar.on('click', this, this.reqUpStar);
    _ui.btnEquip.on('click', this, this.reqTakeAll);
  }

  protected override afterOpen(): void {
    const { _parts: parts, _shown: card, _ui } = this;
    if (!card) return;
    const { guideManager } = neighbours;
    const asked = guideManager?.running ? guideManager.curGuide?.progs[0].cardInfoActId : 0;
    // A running guide that names a tab wins over the tab the caller asked for; 0 or nothing leaves
    // the caller's choice.
    if (asked) this._openTab = asked;
    neighbours.cardStarBag?.initData(1);
    // Choices from the last opening are dropped before free heroes fill the places, and both
    // happen before anything is drawn from them.
    parts.star.forget();
    parts.star.refill();
    const isOwned = card.OnlyID !== 0;
    parts.menu.reset(card);
    _ui.operMask.visible = !isOwned;
    _ui.btnWarDrum.visible = isOwned && !!neighbours.warDrumPanel && SysRef.funcopenManager.sysAvailable(WAR_DRUM);
    CardPanel.record[`${MyLogicData.roleOnlyId}`] = false;
    parts.figure.show(card);
    parts.figure.speak(card);
    this.cardInfoChanged();
    this.renderPanel();
    parts.switches.reset(isOwned);
    // Comes after the drawing; the tab that gets selected decides in _tabShown which of the boxes
    // are visible.
    parts.tabs.refresh(card, `node${this._openTab}`);
    const { peizhuangmanager } = neighbours;
    if (peizhuangmanager) peizhuangmanager.card = card;
  }

  protected override afterClose(): void {
    const { figure, gear, level, tabs } = this._parts;
    figure.rest();
    level.stop();
    tabs.close();
    gear.forget();
    neighbours.cardRiseMan?.checkClose(true);
    // Drops redraws that were put off and would otherwise run for a closed panel.
    timer.clearAll(this);
    this._openTab = 0;
    this._card = null;
    this._isLibra = false;
    this._prevCP = 0;
    neighbours.starTaskPanel?.closeMe();
    // Must stay behind clearAll: it is registered for the same caller and would be wiped with the
    // rest.
    timer.frameOnce(1, this, () => neighbours.cardBagManager?.checkTipCard(true));
  }

  // --- Drawing
  /** What the hero is and could have; with `force` also what it wears, and what only changes with the hero. */
  refresh(force = false): void {
    if (!this._shown) return;
    // renderPanel includes renderBase, so just one of the two is called.
    if (force) this.renderPanel();
    else this.renderBase();
    this.cardInfoChanged();
    // What changed may have been what a tab's dot called for.
    timer.callLater(this, this._updateTabs);
  }

  /** The same, and free heroes fill the places of its next star anew: there are others, or they have changed. */
  private _refill(): void {
    this._parts.star.refill();
    this.refresh(true);
  }

  private _updateTabs(): void {
    if (this._shown) this._parts.tabs.update(this._shown);
  }

  renderPanel(): void {
    const { _shown: card, _ui } = this;
    if (!card) return;
    this.renderBase();
    _ui.btnGraph.visible = card.OnlyID !== 0 && !!neighbours.graphMan;
    _ui.labGraph.text = StrTools.getLocalText(GRAPH, [CardJob.getName(card.job)]);
    // Together they would take slow phones a quarter of a second, in which no tap is heard.
    for (const show of [this.renderCardStar, this._showGear, this._showExtras, this.checkUpgradeRD])
      timer.callLater(this, show);
  }

  private _showGear(): void {
    if (!this._shown) return;
    this._parts.gear.show(this._shown);
    this._parts.gear.showJewel(this._shown);
  }

  /** Who it is, how far it has come, and what it can do. */
  renderBase(): void {
    const { _parts: parts, _shown: card, _ui } = this;
    if (!card) return;
    // Read before updateCP below stores the new power, after which every hero would look like the
    // one already shown.
    const isOther = this._prevCP === 0;
    _ui.boxCamp.getComponent(ViewSwitcher)?.changeView(`${card.Camp}`);
    _ui.labJob.text = `${CardCamp.getNameTitle(card.Camp, false)} · ${CardJob.getName(card.job)}`;
    _ui.labName.text = card.Name;
    _ui.boxRiseLev.visible = card.isRise;
    _ui.listStar.visible = !card.isRise;
    if (card.isRise) _ui.labRiseLev.text = CardTool.getStarStr(card.Star);
    else _ui.listStar.render(card.Star, STAR);
    _ui.btnPrev.visible = !!this.heroBefore(card);
    _ui.btnNext.visible = !!this.heroAfter(card);
    parts.level.show(card, isOther);
    if (isOther) parts.power.forget();
    this.updateCP();
    parts.pet.show(card);
    parts.menu.show(card);
  }

  /** To whom the arrow leads from there. */
  heroAfter(card: Card): Card | null {
    return heroBeside(card, 'Next', this._isLibra);
  }
  heroBefore(card: Card): Card | null {
    return heroBeside(card, 'Prev', this._isLibra);
  }

  /**
   * For changes of purse or bag: costs and dots are renewed, while the figure and the chosen star
   * places stay.
   */
  renderCost(): void {
    const { _parts: parts, _shown: card } = this;
    if (!card) return;
    parts.level.showCosts();
    parts.star.countItems(card);
    this.cardInfoChanged();
    timer.callLater(this, this._updateTabs);
  }

  updateCP(): void {
    const { _parts: parts, _shown: card } = this;
    if (!card) return;
    // Rounded before comparing, so the difference fits the numbers on screen: from 100.4 to 101.6
    // the label goes from 100 to 102, and 2 is told.
    const power = Math.round(card.Cp);
    parts.power.show(power);
    if (this._prevCP && this.isShowCPChange) parts.figure.tellPower(power - this._prevCP);
    // Stored even when nothing was told; a change kept quiet during a star-up is then not made up
    // for at the next redraw.
    this._prevCP = power;
  }

  /** Another feature has changed something of a hero: what it wears, how it looks, what it could have. */
  private _changedElsewhere(): void {
    const { _parts: parts, _shown: card } = this;
    if (!card) return;
    parts.figure.show(card);
    parts.gear.show(card);
    parts.star.showPower(card);
    // Not forced: figure, gear and star power were just drawn, and the places chosen for the next
    // star are left alone.
    this.refresh();
  }

  private _showExtras(): void {
    // What is shown depends on the tab too, which is why _tabShown calls this at every change of
    // tab.
    if (this._shown) this._parts.extras.show(this._shown, this._parts.tabs.tag === 'node0');
  }

  private _showMenu(): void {
    if (this._shown) this._parts.menu.show(this._shown);
  }

  shine(): void {
    this._parts.figure.shine(true);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
  }

  // --- Rising
  checkUpLev(card: Card | null = this._card): LevelUps | null {
    // Null says that levels can't be raised here at all: there is no hero, its level is 0, or it
    // is lent.
    if (!card?.Level || isLent(card)) return null;
    return affordableLevels(
      card.Level,
      capOf(card),
      (level) => CardLevTpl.queryByID(level)?.cost2,
      CoinType.getCoinNum,
    );
  }

  /** The next level waits for the next rank, and the player can pay for it. */
  checkUpRank(card: Card): boolean {
    return this._dots.isRankReady(card);
  }

  /** The next star waits only for a tap: free heroes fill its places by themselves. */
  checkUpStar(card: Card): boolean {
    return this._dots.isStarFilled(card);
  }

  reqTakeAll(): void {
    if (this._shown) this._parts.gear.takeAll(this._shown);
  }

  renderCardStar(): void {
    const { _parts: parts, _shown: card } = this;
    if (!card) return;
    const { star, tabs } = parts;
    // Not ready until star.show finds otherwise, so that the paths below without a next star can't
    // leave an old yes behind.
    star.isReady = false;
    // These climb a mountain instead.
    const climbs = neighbours.cardRiseMan?.checkTpl(card.CardID) ?? false;
    const entry = card.OnlyID && !climbs ? this._book.entryOf(card.CardID) : null;
    if (entry) {
      star.show(card, entry);
      return;
    }
    neighbours.starTaskPanel?.closeMe();
    // Those who climb keep node1, where _tabShown puts their own page. Others without an entry are
    // sent back to node0, as nothing is left to show there.
    if (climbs) return;
    star.addLev = 0;
    if (tabs.tag === 'node1') tabs.select('node0');
  }

  /** The picker tells what was chosen. */
  refreshCardData(counts: SlotCounts, picks: Selection): void {
    this._parts.star.choose(counts, picks);
  }

  reqUpStar(): void {
    const { _parts: parts, _shown: card } = this;
    const bar = card && starBarOf(card);
    // The bar is the code of the reason why this hero can't rise, so it can be told like an answer
    // of the server.
    if (bar) SendMsgTools.msgByOper('3.56', bar);
    // Evaluated from the left: dropBusy is asked only for a hero that has no bar, and a yes from
    // it ends the request.
    if (!card || bar || neighbours.cardStarBag?.dropBusy()) return;
    const refusal = this._stock.refusalOf(card, parts.star.slots);
    if (refusal) {
      SendMsgTools.messageLocalText(...refusal);
      return;
    }
    // Hero data may arrive before the result is shown, and updateCP would then give the gain away.
    // A failed reply or _showRise turns this on again.
    this.isShowCPChange = false;
    this.cpBeforeUpStar = card.Cp;
    // The rise has to know its hero before the request goes out, as the reply is matched with it
    // in grant.
    this._rise.ask(card);
    // Parm3Item is taken out here; the remaining fields of the choice go into the message next to
    // the hero's id.
    const { Parm3Item: _, ...spent } = spentOf(parts.star.picks);
    this.sendRpcNotice('3.56', { HeroOnlyId: card.OnlyID, ...spent });
  }

  /** Lent heroes, deputies and linked ones do none. */
  canDoTask(card: Card, task: CardStarTask): boolean {
    return !starBarOf(card) && this._dots.canDoTask(card, task);
  }

  getItemNum(slot: StarSlot): number {
    return this._stock.countOf(slot);
  }
  checkCamp(slot: StarSlot): number {
    return this._stock.chosenOrFree(slot);
  }
  checkCanUpStar(slot: Pick<StarSlot, 'camp' | 'star'>): number {
    return this._stock.freeOf(slot);
  }

  /** The item that stands in for a hero: type 1 for a certain one, 0 for any of the camp. */
  getItem(camp: number, star: number, type = 0): CardStarItemTpl | null {
    return this._book.itemOf(camp, star, type);
  }
  getItems(camp: number, star: number): CardStarItemTpl[] {
    // Type 0 comes before type 1. A missing item turns into an empty list, which flatMap leaves
    // out, so the result holds no nulls.
    return [0, 1].flatMap((type) => this.getItem(camp, star, type) ?? []);
  }

  /** The next star as texts. */
  renderStarSkill(): string {
    const entry = this._card && this._book.entryOf(this._card.CardID);
    return entry ? risingSkill(entry.cardTpl, CardTpl.queryByID(entry.starTpl.newID)) : '';
  }
  getDescById(templateId: number): StarGain {
    const entry = this._book.entryOf(templateId);
    return gainOf(entry?.cardTpl ?? null, CardTpl.queryByID(entry?.starTpl.newID ?? 0));
  }
  getDesc(): StarGain {
    return this.getDescById(this._card?.CardID ?? 0);
  }

  /** Whether the shared crystal allows the hero's next star. */
  get crysOk(): boolean {
    return this._card !== null && this.iscrysOk(this._card);
  }
  iscrysOk(card: Card): boolean {
    const needs = this._book.entryOf(card.CardID)?.starTpl.lev ?? 0;
    // Without the crystal feature the need is compared with itself and passes. With it, a need of
    // 120 fails at crystal level 100.
    return (neighbours.levelShareMaster?.crystalLev ?? needs) >= needs;
  }

  // --- Red dots
  /** Whether the page of a function has something to do for the hero. */
  hasWork(card: Card, funID: number): boolean {
    // Several pages may share a function; one that fits the hero and has a tip is enough.
    return HeroPage.all().some((page) => page.FUN_ID === funID && page.fits(card) && page.checkTip(card));
  }

  /** Of any of the player's heroes. */
  checkTip(card: Card | null): boolean {
    return card !== null && this._dots.check(card);
  }
  checkAllImgTip(card: Card | null, page: TabPage): boolean {
    return card !== null && this._dots.checkOther(card, page);
  }
  checkTipRunePos(card: Card, pos: number): boolean {
    return this._dots.checkTipRunePos(card, pos);
  }

  /** What the hero costs to raise has changed, or the player's purse. */
  cardInfoChanged(): void {
    const { _shown: card } = this;
    if (!card) return;
    // Only added to: items noticed for heroes shown earlier stay noticed.
    for (const item of this._dots.itemsFor(card)) this.notice_items.add(item);
    // Prices of the level after the current one; past the last level there is no entry and nothing
    // is added.
    for (const { type } of CardLevTpl.queryByID(card.Level + 1)?.cost2 ?? []) this.notice_wealth.add(type);
    const { cardRiseMan } = neighbours;
    // For a hero that climbs, readiness of the star page doesn't count and cardRiseMan decides.
    // Without that feature the star page decides alone.
    const canRise =
      (!cardRiseMan?.checkTpl(card.CardID) && this._parts.star.isReady) || !!cardRiseMan?.checkTipCard(card.OnlyID);
    // A hero barred from rising gets no dot, however complete its places are.
    this._sendStarTip(canRise && !starBarOf(card));
    this._parts.doors.show(card);
  }

  /** Each place of the cost list can be paid. */
  checkTipStar(): void {
    if (this._shown) this._parts.star.checkCosts(this._shown);
  }
  upStarTaskTip(): void {
    if (this._shown) this._parts.star.checkTasks(this._shown);
  }

  checkUpgradeRD(): void {
    this._parts.doors.foldDots();
  }

  private _sendStarTip(on: boolean): void {
    RDBinder.invite(this, dots.star, on);
  }

  /**
   * The return type is left to inference, as the type of _parts is derived from it.
   */
  private _makeParts() {
    const { _ui } = this;
    // The id is read at the moment of asking, so the parts needn't be made anew when the hero
    // changes.
    const ask = (lev: number): void => this.sendRpcNotice('3.32', { cardonlyid: this.currID, lev });
    const tipOther = (page: TabPage): void =>
      RDBinder.invite(this, dots.otherPage, this.checkAllImgTip(this._card, page));
    return {
      figure: new HeroFigure(_ui, (way) => (way === 1 ? this.nextCard() : this.prevCard())),
      level: new LevelPage(_ui, ask, (card) => this.checkUpLev(card)),
      star: new StarPage(_ui, this._book, this._stock, (isReady) => this._sendStarTip(isReady)),
      gear: new HeroGear(_ui),
      doors: new HeroDoors(_ui, this),
      pet: new HeroPet(_ui),
      extras: new HeroExtras(_ui),
      menu: new HeroMenu(_ui),
      switches: new SwitchBox(_ui),
      tabs: new HeroTabBar(_ui, (tag) => this._tabShown(tag), tipOther),
      power: new RunningNumber(_ui.labCP),
    };
  }

  /** The panel's own pages; those of other features show by themselves. */
  private _tabShown(tag: string): void {
    const { _ui } = this;
    // The tab is left a little later, not from inside its own callback. _leaveStars checks again,
    // since hero or tab may have changed by then.
    if (tag === 'node1' && this._hasAllStars) {
      SendMsgTools.msgByOper('3.56', ALL_STARS);
      timer.callLater(this, this._leaveStars);
    }
    _ui.boxLevel.visible = tag === 'node0';
    // _showClimb also opens the climbing page, so it must run for node1 only; the order of the
    // condition sees to that.
    const climbs = tag === 'node1' && this._showClimb();
    _ui.boxRise.visible = climbs;
    _ui.boxRaiseStar.visible = tag === 'node1' && !climbs;
    // Depends on the two boxes set above. What the hero wears is hidden on the climbing page and
    // on those of other features.
    _ui.boxWorn.visible = _ui.boxLevel.visible || _ui.boxRaiseStar.visible;
    // Covers both leaving node1 and staying there with a hero that doesn't climb.
    if (!climbs && neighbours.cardRiseMan) this.turnFrom(neighbours.cardRiseMan);
    this._showExtras();
  }

  /** Nothing is left on the page of its stars. */
  private get _hasAllStars(): boolean {
    const { _book: book, _card: card } = this;
    return !!card?.OnlyID && !neighbours.cardRiseMan?.checkTpl(card.CardID) && !book.entryOf(card.CardID);
  }
  private _leaveStars(): void {
    if (this._hasAllStars && this._parts.tabs.tag === 'node1') this._parts.tabs.select('node0');
  }

  /** Ascended heroes have a page of their own in place of their stars. */
  private _showClimb(): boolean {
    const { _card: card } = this;
    const { cardRiseMan } = neighbours;
    if (!card || !cardRiseMan?.checkTpl(card.CardID)) return false;
    cardRiseMan.openByOnly(card.OnlyID);
    return true;
  }

  private _step(card: Card | null, side: Side): boolean {
    // With nobody on that side the answer is false and the panel stays as it was, which
    // onBagRefresh uses to try the other side.
    const next = card && heroBeside(card, side, this._isLibra);
    if (!next) return false;
    this._prevCP = 0;
    this.openCard(next, this._isLibra);
    this._parts.figure.speak(next);
    if (neighbours.peizhuangmanager) neighbours.peizhuangmanager.card = next;
    return true;
  }

  /** Heroes came or went. */
  private onBagRefresh(): void {
    const { _card: before } = this;
    // A hero that isn't owned can't be found among the player's, and would be mistaken for one
    // that has gone.
    if (!before?.OnlyID) return;
    const card = CardTool.getCard(before.OnlyID);
    if (!card) {
      // The hero is gone, so its old card still serves to find a neighbour: first the next, then
      // the previous. With neither, the panel closes.
      if (!this.nextCard(before) && !this.prevCard(before)) this.closeMe();
      return;
    }
    // The lookup may give another object for the same id, and later comparisons by identity need
    // the current one.
    this._card = card;
    this._refill();
  }

  private _raised({ cardonlyid, thecode }: Reply<'3.32'>): void {
    if (thecode) SendMsgTools.msgByOper('3.32', thecode);
    // The player may have moved on to another hero, or closed the panel, before the reply came.
    if (!this.isOpen || cardonlyid !== this.currID) return;
    const { figure, level } = this._parts;
    // The level page is told of failures too, so this stands before the return. Its answer says
    // whether a rank was raised, which adds the sound and the other shine.
    const isRank = level.answered(thecode === 0);
    if (thecode) return;
    figure.shine(isRank);
    if (isRank) SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
  }

  private _starRaised(code: number, id: number): void {
    if (!this.uiLoader) return;
    const { _shown: card } = this;
    // A reply without an id, or with 0, is taken to mean the shown hero; one that names another
    // hero grants nothing.
    if (code === 0 && card?.OnlyID && (!id || id === card.OnlyID)) this._rise.grant(card.OnlyID);
    else this.isShowCPChange = true;
  }

  private _showRise(card: Card): void {
    // Set before the check below. If the player has changed heroes meanwhile, later changes of
    // power would otherwise stay untold.
    this.isShowCPChange = true;
    if (card !== this._shown) return;
    const tpl = CardTpl.queryByID(card.CardID);
    this._parts.figure.shine(true);
    // Rounded after subtracting, unlike in updateCP: from 5000.4 to 5600.2 gives 599.8, told as
    // 600.
    this._parts.figure.tellPower(Math.round(card.Cp - this.cpBeforeUpStar));
    // The card already has its new template, so the star just gained is found through lowID, in
    // the entry of the form before it.
    const before = tpl && this._book.entryOf(tpl.lowID);
    if (before) neighbours.upStarSucPanel?.showPanel({ tpl: before.starTpl, card });
  }
}
