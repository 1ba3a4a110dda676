/*
 * Runs the page on which a hero gains a star by using up other heroes and items. `checkTip` reads
 * the heroes and marks those that can rise, `renderBag` lists those of the selected tab, and
 * choosing one builds its cost slots with an empty choice. Tapping a slot opens `cardStarBag`,
 * which reports back through `refreshCardData`. `reqUpStar` then sends '3.56', and a successful
 * reply passes through `_rise` to the success panel. The bag and this page share one selection
 * object, and comparing it tells whether the choice is still this page's own.
 */
import { timer } from '#engine';
import type { Card, OperResult, Selection, SlotCounts } from '#game';
import {
  AttrType,
  afterTables,
  CardCamp,
  CardJob,
  CardPanel,
  CardStarTpl,
  CardTool,
  heroRequest,
  IntroPanel,
  itemOfUnit,
  Kind,
  ManagerBase,
  RDBinder,
  RDType,
  SendMsgTools,
  StarBook,
  StarRise,
  SysRef,
  spentOf,
} from '#game';
import { bagCount } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { single } from '#src/kelto/framework/single';
import { yingxiongshendianzi1UI } from '#views';
import { CardAttrPanel } from './CardAttrPanel';
import { neighbours } from './neighbours';
import type { RisingHero } from './risingHeroes';
import { canAnyRise, costsOf, heroesOf, isNear, isReady, readHeroes } from './risingHeroes';

const IS_DEPUTY = 926; // 该英雄是副将，请先下阵
const NOT_CHOSEN = 938; // 升星材料还没有选齐
const RULES = 62530001; // 1. 第一格放要升星的英雄，其余放消耗的英雄；缺的英雄可以用道具顶替。 2. 升…
const CELL = 127;
/** Ms without a change after which it looks for heroes that can rise. */
const PAUSE = 500;

/** The palace's page of heroes that can rise by another star. */
export class CardUpStarManager extends ManagerBase<yingxiongshendianzi1UI> {
  /**
   * Read once, by the first `checkTip`, and kept. Later checks renew only `tip` and `isNear`, so
   * the entries stay the same objects and `_chosen` can be found among them by identity.
   */
  private _heroes: readonly RisingHero[] | null = null;
  private _chosen: RisingHero | null = null;
  /**
   * The bag's own object, not a copy: `holdsEdits` relies on its identity, and a copy would make
   * it false.
   */
  private _selectCard: Selection = {};
  private readonly _rise = new StarRise((card) => this._showRise(card));

  constructor() {
    super(yingxiongshendianzi1UI);
  }

  /**
   * True only after the player has confirmed a choice in the bag and while no other cost has been
   * begun there.
   */
  override get holdsEdits(): boolean {
    return SysRef.cardStarBag.holdsChoice(this._selectCard);
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler('3.56', (_, code, result) => this._raised(code, result));
    // Several events in one frame lead to a single refresh.
    const later = (): void => timer.callLater(this, this._refresh);
    const changed = (): void => {
      later();
      this._rise.heroesChanged();
    };
    this.followOpen({ updateCardState: later, bagRefresh: later, itemCmdUpdateBagItem: later, petRefresh: changed });
    // Belongings change many at a time, and the search takes a while.
    const invite = afterTables((): void => timer.once(PAUSE, this, this._invite));
    this.follow({ '2.47': invite, updateCardState: invite, bagRefresh: invite, itemCmdUpdateBagItem: invite });
  }

  /** Items that can stand in for heroes of a camp and star: for certain ones, or with type 0 for any. */
  getItemNum(camp: number, star: number, cardType = 1): number {
    const items = CardTool.getCampArr1(camp).flatMap((each) => CardPanel.getMe().getItem(each, star, cardType) ?? []);
    return items.reduce((sum, { id }) => sum + bagCount(id), 0);
  }

  /** The picker tells what was chosen. */
  refreshCardData(counts: SlotCounts, selection: Selection): void {
    this._selectCard = selection;
    const { listCardStar } = this._ui;
    for (const slot of listCardStar.array) {
      if (slot.isitem) continue;
      // A slot missing from the counts has been emptied, so it falls back to 0.
      slot.curCount = counts[slot.index] ?? 0;
      // Paid by items alone, their picture tells so.
      const chosen = Object.values(selection[Kind.CARD]?.[slot.index] ?? {});
      // The length is checked because `every` is true for an empty list. One real hero among the
      // chosen is enough to keep the slot's usual picture.
      const isByItems = slot.isCard && chosen.length > 0 && chosen.every(({ starid }) => starid);
      slot.standIn = isByItems ? itemOfUnit(chosen.at(-1)!.starid!) : 0;
    }
    listCardStar.refresh();
  }

  /** The first place is for the hero that rises. */
  keeps(index: number): boolean {
    // The bag asks this too: for a kept slot it leaves out heroes whose level is borrowed, prefers
    // the most grown, and doesn't ask about borrowers or star tasks, since this hero isn't used
    // up.
    return index === 0;
  }

  /** Which camps have heroes that can rise now. */
  checkTip(): void {
    this._heroes ??= readHeroes(single(StarBook));
    for (const hero of this._heroes) {
      hero.tip = isReady(hero.entry);
      hero.isNear = isNear(hero.entry);
    }
    const camps = new Set(this._heroes.flatMap(({ card, tip }) => (tip ? card.Camp : [])));
    for (const [i, tab] of this._ui.tabBelong.items.entries()) {
      const dot = tab.nodes.tip;
      // The first tab stands for all camps, so the others are shifted by one: tab 2 shows
      // `campArr[1]`.
      if (dot) dot.visible = i === 0 ? camps.size > 0 : camps.has(CardCamp.campArr[i - 1]);
    }
  }

  /**
   * Needs `checkTip` first, which fills `_heroes`. If the chosen hero isn't under this tab, the
   * first one listed takes its place. Under an empty tab the old hero stays on display and nothing
   * is selected.
   */
  renderBag(): void {
    const { listCard, tabBelong } = this._ui;
    listCard.array = heroesOf(this._heroes ?? [], tabBelong.selectedIndex);
    if (!this._chosen || !listCard.array.includes(this._chosen)) this._choose(listCard.array[0] ?? null);
    listCard.selectedIndex = this._chosen ? listCard.array.indexOf(this._chosen) : -1;
  }

  /**
   * Also throws away the materials chosen so far, through `refreshSelectList`. To keep them, use
   * `_refresh`.
   */
  renderPanel(): void {
    const { _chosen: hero, _ui } = this;
    if (!hero) return;
    const { card } = hero;
    _ui.labLev.text = `${card.Level}`;
    _ui.labName.text = card.Name;
    _ui.labTitle.text = card.Tpl.title ? `【${card.Tpl.title}】` : '';
    _ui.imgJob.resID = CardJob.getIcon(card.job);
    _ui.boxModel.resID = card.picture;
    _ui.listStar.Star = card.Star;
    _ui.listAttr.array = AttrType.getRoundAttrs(card.Attrs).slice(0, _ui.listAttr.repeatY);
    this.refreshSelectList();
  }

  /** What the chosen hero costs, with nothing chosen yet. */
  refreshSelectList(): void {
    const { _chosen: hero, _ui } = this;
    if (!hero) return;
    SysRef.cardStarBag.initData(0);
    this._selectCard = {};
    const slots = costsOf(hero, single(StarBook), bagCount);
    const { listCardStar } = _ui;
    listCardStar.array = slots.map((slot) => ({ ...slot, tip: hero.tip, choose: () => this._pick(slot) }));
    // Three slots take 3 * 127 = 381 and two gaps.
    listCardStar.width = CELL * slots.length + listCardStar.spaceX * (slots.length - 1);
  }

  reqUpStar(): void {
    // Has to come first: it takes heroes that have become busy out of the selection and reports
    // the change here, and the player then has to choose again.
    if (SysRef.cardStarBag.dropBusy()) return;
    const { Parm1OnlyId, Parm3Item: _, ...spent } = spentOf(this._selectCard);
    const [HeroOnlyId] = Object.keys(this._selectCard[Kind.CARD]?.[0] ?? {}).map(Number);
    if (!HeroOnlyId || this._ui.listCardStar.array.some(({ count, curCount }) => curCount < count))
      SendMsgTools.messageLocalText(NOT_CHOSEN);
    else if (neighbours.cardFukushoGrid?.isSISCard(HeroOnlyId)) SendMsgTools.messageLocalText(IS_DEPUTY);
    else {
      // The rising hero is among the chosen ones too and must not be sent as spent: with hero 7
      // and [7, 12, 15], [12, 15] goes out.
      const others = Parm1OnlyId.filter((id) => id !== HeroOnlyId);
      const hero = CardTool.getCard(HeroOnlyId);
      // Told before the request leaves, so that the reply finds a hero waiting.
      if (hero) this._rise.ask(hero);
      this.sendRpcNotice('3.56', { HeroOnlyId, Parm1OnlyId: others, ...spent });
    }
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabBelong.on('select', this, this.renderBag);
    // An index without an entry, such as -1, falls back to the chosen hero, which `_choose`
    // ignores.
    _ui.listCard.on('select', this, (index: number) => this._choose(_ui.listCard.array[index] ?? this._chosen));
    _ui.btnDone.on('click', this, this.reqUpStar);
    _ui.btnDetail.on('click', this, () => CardAttrPanel.getMe().open({ card: this._chosen?.card }));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this.checkTip();
    this.renderBag();
    // `renderBag` draws the panel only when the hero changes. On reopening with the same one, this
    // call renews it and clears the old choice.
    this.renderPanel();
  }

  private _invite(): void {
    RDBinder.invite(this, RDType.PALACE_STARS, canAnyRise(single(StarBook)));
  }

  /** What was chosen so far stays. */
  private _refresh(): void {
    if (!this.isOpen) return;
    this.checkTip();
    this.renderBag();
    const { listCardStar } = this._ui;
    // Only item slots are counted anew; those for heroes get their count from the bag.
    for (const slot of listCardStar.array) if (slot.isitem) slot.curCount = bagCount(slot.id);
    listCardStar.refresh();
  }

  private _choose(hero: RisingHero | null): void {
    // Leaving early for the same hero is what lets a refresh or a repeated tap keep the chosen
    // materials.
    if (!hero || hero === this._chosen) return;
    this._chosen = hero;
    this.renderPanel();
  }

  private _pick(slot: ReturnType<typeof costsOf>[number]): void {
    if (slot.isitem) return;
    SysRef.cardStarBag.showMe({ ...heroRequest(slot), open: true, man: this, notSelf: this.keeps(slot.index) });
  }

  private _raised(code: number, { nParam1 }: OperResult): void {
    if (this.isOpen && code === 0) this._rise.grant(Number(nParam1));
  }

  private _showRise(card: Card): void {
    const tpl = CardStarTpl.queryByID(card.Tpl.lowID);
    if (!tpl) return;
    SysRef.upStarSucPanel.showPanel({ tpl, card });
    // Draws the hero with its new star and the costs of the next one, with nothing chosen.
    this.renderPanel();
  }
}
