/*
 * Runs the page where heroes wear charms and answers the rest of the game about them. Message 3.68
 * brings the bag, which replaces the one in the store; then open tips, this page and the red dots
 * are brought up to date. Requests to wear or take off only send a message and change nothing here
 * themselves. One cell index runs through both grid types and picks the seat, its choices and the
 * charm worn there.
 */
import { timer } from '#engine';
import type { Card, Seat, ShownHero, Step } from '#game';
import {
  AttrTip,
  bestFirst,
  CardTool,
  GameAction,
  Holdings,
  MyLogicData,
  OpenGridTpl,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  WornPage,
} from '#game';
import type { Int64 } from '#netData';
import { LateTables } from '#src/game/resource/loader/LateTables';
import { yunshiUI } from '#views';
import type { Charm, CharmChoice } from './Charm';
import { choiceOf, gainsOf, readCharms } from './Charm';
import { DivinationManager } from './DivinationManager';
import { DivineFuseManager } from './divine/divineFuse/DivineFuseManager';
import { FateDevourTip } from './FateDevourTip';
import { FateLibraryPanel } from './FateLibraryPanel';
import { FateStore } from './FateStore';
import { FateTips } from './FateTips';
import { canAdvance, FateUpPanel } from './FateUpPanel';

/** What opens a cell. */
interface FateCell {
  readonly star: number;
  readonly day: number;
  readonly isFairy: boolean;
}

/** Red dot of the whole feature. */
const FEATURE = 1000001;
const BY_STAR = 2008; // &0&解锁
/** What charms say about where to get them. */
const WAY = 1028;
/** Cells that show from the first day on. */
const FIRST = 6;

/** Charms of luck that heroes wear: their bag, what they give, and the page where they are worn. */
export class FateManager extends WornPage<CharmChoice, yunshiUI> {
  static override readonly FUN_ID = 28;
  readonly store = new FateStore();

  constructor() {
    super(yunshiUI, {
      tag: 'node2',
      place: 6,
      label: '运势',
      dot: 1000003,
      box: 'boxFate',
      ground: 'ui/yingxiong/heroFate.webp',
    });
  }

  protected override initManager(): void {
    // Whoever looks for a charm may come from this very page.
    GameAction.bind(WAY, (charm) => {
      if (!charm) this.openFirstPage();
      else if (SysRef.funcopenManager.panelCanOpen(FateManager.FUN_ID)) DivinationManager.getMe().openMe();
    });
    // Only charms in the bag count as held; the count doesn't look at heroes.
    Holdings.bind((item) => this.store.bag.filter(({ baseId }) => baseId === item).length);
    // Both bonuses run through the same sum: one finds the card by its id, the other takes the
    // fates handed to it.
    CardTool.bindBounsAttrByID((onlyId) => gainsOf(readCharms(CardTool.getCard(onlyId)?.Data.fates)));
    CardTool.bindBounsAttr(({ fates }: ShownHero) => gainsOf(readCharms(fates)));
    this.follow({
      '3.68': ({ infos }) => {
        // The store comes first, since whoever hears of the change reads the charms from it again.
        this.store.set(infos);
        this._changed();
      },
      '3.193': ({ result }) => SendMsgTools.msgByOper('3.193', result),
      formatrefresh: () => this._checkLater(),
      // What charms are fused with, or turned into rarer ones.
      itemCmdUpdateBagItem: () => this._checkLater(),
    });
  }

  // --- Cells, from 0 on
  get openGrid(): readonly FateCell[] {
    // Built anew from the table at each read. The gid is the place in the array, so the two types
    // need to share one numbering: for a gid found in both, the fairy row would win, as it is
    // written last.
    const { fairyFate, fate } = OpenGridTpl.TYPE;
    const cells: FateCell[] = [];
    for (const type of [fate, fairyFate])
      for (const { gid, openDay, star } of OpenGridTpl.queryAllGrid(type))
        cells[gid] = { star, day: openDay, isFairy: type === fairyFate };
    return cells;
  }

  /** What may go into a cell of the hero now, the strongest first. */
  choicesOf(card: Card | null, cell: number): readonly CharmChoice[] {
    // The cell must exist in openGrid. What it holds now is left out of the others, so a charm
    // doesn't bar its own type from its own cell. With a fairy charm of type 3 in another cell,
    // fairy charms of type 3 are no choice here.
    const { isFairy } = this.openGrid[cell];
    const others = readCharms(card?.Data.fates?.filter(({ cellIndex }) => cellIndex !== cell)).map(({ row }) => row);
    // Two of a type don't bear each other there.
    const isFree = ({ row }: Charm): boolean =>
      !isFairy || !others.some((other) => other.isFairy && other.type === row.type);
    return this._fitting(cell).filter(({ item }) => isFree(item));
  }

  /**
   * Experience items are never worn, and fairy charms and fairy cells go only with each other.
   * Types worn in other cells are not looked at here.
   */
  private _fitting(cell: number): CharmChoice[] {
    const { isFairy } = this.openGrid[cell];
    const fitting = this.store.bag.filter(({ row }) => !row.isExpProp && Boolean(row.isFairy) === isFairy);
    return bestFirst(fitting.map(choiceOf));
  }

  /**
   * The hero defaults to the one on the page, so a caller from elsewhere must name its own, as
   * FateEquipTip does. Without either, 0 is sent.
   */
  reqtTakeOn(onlyId: Int64, cellIndex: number, cardonlyid = this.card?.OnlyID ?? 0): void {
    this.sendRpcNotice('3.70', { onlyId, cellIndex, cardonlyid });
  }
  /**
   * Finds the wearer itself, so callers need only the charm's id. For a charm that nobody wears
   * nothing is sent.
   */
  reqTakeOff(onlyId: Int64): void {
    const wearer = this.store.wearerOf(onlyId);
    if (wearer) this.sendRpcNotice('3.71', { onlyId, cardonlyid: wearer.OnlyID });
  }

  // --- The page
  protected override initPanel(): void {
    super.initPanel();
    const { btnAttr, btnDivine, btnFuse, btnLib, imgTipFuse } = this._ui;
    btnAttr.on('click', this, () => this.card && AttrTip.getMe().open({ attr: gainsOf(this._wornBy(this.card)) }));
    btnDivine.on('click', this, () => DivinationManager.getMe().openMe());
    btnFuse.on('click', this, () => DivineFuseManager.getMe().openMe());
    btnLib.on('click', this, () => FateLibraryPanel.getMe().openMe());
    RDBinder.bindRD(imgTipFuse, RDType.FATE_TIPS);
  }

  protected override renderCard(card: Card): void {
    super.renderCard(card);
    this._ui.btnAttr.visible = this._wornBy(card).length > 0;
  }

  /**
   * The day is checked before the stars. A cell with day 3 and star 5 shows 3天 on day 2; from day
   * 3 on, a hero of 4 stars sees 5星, and one of 5 stars finds it open.
   */
  protected seatsOf(card: Card): readonly Seat<CharmChoice>[] {
    const { openSrvDay } = MyLogicData.data;
    const worn = this._wornBy(card);
    const seats = this.openGrid.map(({ day, star }, cell) => {
      // The raw fates know the cell and the read charms know the rest; the id joins them. A fate
      // without a read charm leaves the seat empty.
      const at = card.Data.fates?.find(({ cellIndex }) => cellIndex === cell);
      const charm = worn.find(({ onlyId }) => at && `${onlyId}` === `${at.onlyId}`) ?? null;
      const isEarly = openSrvDay < day;
      const isClosed = isEarly || card.Star < star;
      const note = isEarly
        ? StrTools.getLocalText(Texts.OPENS_ON_DAY, [day])
        : StrTools.getLocalText(BY_STAR, [`${star}星`]);
      return {
        worn: charm && { ...choiceOf(charm), explain: () => FateTips.getMe().open(charm) },
        ...(isClosed && { closed: isEarly ? `${day}天` : `${star}星`, note }),
        dot: charm !== null && canAdvance(charm),
      };
    });
    // Later cells stay hidden until the last plain cell's day has passed. If that day is 7, six
    // seats show up to day 7 and all of them from day 8.
    const lastDay = OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fate).at(-1)?.openDay ?? 0;
    return openSrvDay > lastDay ? seats : seats.slice(0, FIRST);
  }

  protected choicesFor(card: Card, seat: number): readonly CharmChoice[] {
    return this.choicesOf(card, seat);
  }

  protected put({ OnlyID }: Card, seat: number, choice: CharmChoice | null): void {
    const worn = this.card?.Data.fates?.find(({ cellIndex }) => cellIndex === seat);
    // An empty choice clears the seat; if the seat was empty already, nothing is sent.
    if (choice) this.reqtTakeOn(choice.item.onlyId, seat, OnlyID);
    else if (worn) this.reqTakeOff(worn.onlyId);
  }

  protected override together(_card: Card, things: readonly CharmChoice[]) {
    return { attrs: gainsOf(things.map(({ item }) => item)) };
  }
  protected override kindOf(seat: number): unknown {
    return this.openGrid[seat].isFairy;
  }
  protected override idOf({ item }: CharmChoice): unknown {
    return `${item.onlyId}`;
  }
  /** Of two of a type only one goes to the fairy cells. */
  protected override areAllowed(outfit: readonly (CharmChoice | null)[]): boolean {
    // Empty seats and plain charms add nothing to the list. Fairy types 2, 2 and 5 make a list of
    // three but a set of two, so that outfit is refused.
    const types = outfit.flatMap((charm) => (charm?.item.row.isFairy ? charm.item.row.type : []));
    return new Set(types).size === types.length;
  }
  /**
   * Unlike choicesFor, this keeps types worn in other cells, since areAllowed judges the outfit as
   * a whole.
   */
  protected override poolFor(_card: Card, seat: number): readonly CharmChoice[] {
    return this._fitting(seat);
  }

  protected override sourceOf(seat: number): number {
    const { fairyFate, fate } = OpenGridTpl.TYPE;
    const { isFairy } = this.openGrid[seat];
    return OpenGridTpl.queryByTypeNGridIndex(isFairy ? fairyFate : fate, seat)?.getwayItemID ?? 0;
  }

  protected override stepOf(_card: Card, _seat: number, { item }: CharmChoice): Step | null {
    // Advancing goes before devouring. The step is offered even when the costs can't be met; only
    // the dot depends on them.
    if (item.row.canUp) return { label: '进阶', dot: canAdvance(item), go: () => FateUpPanel.getMe().open(item) };
    return FateDevourTip.canEat(item) ? { label: '吞噬', go: () => FateDevourTip.getMe().openCharm(item) } : null;
  }

  private _wornBy({ Data }: Card): Charm[] {
    return readCharms(Data.fates);
  }

  private _changed(): void {
    SysRef.sendCall('fateBagRefresh', null);
    this.refreshLater();
    this._checkLater();
  }

  /** What a hero gains by another charm depends on all that they wear. */
  private _checkLater(): void {
    // The check reads tables that may load late, so it waits for them and then runs by callLater,
    // outside the message that asked for it.
    LateTables.getMe().when(this, () => timer.callLater(this, this._checkFeature));
  }

  private _checkFeature(): void {
    // Only heroes in the team can light the feature's dot, and one of them with a tip is enough.
    const fighters = CardTool.getCards().filter(({ OnlyID }) => CardTool.isInTeam(OnlyID));
    RDBinder.invite(
      this,
      FEATURE,
      fighters.some((card) => this.fits(card) && this.checkTip(card)),
    );
    DivineFuseManager.getMe().checkTip();
  }
}
