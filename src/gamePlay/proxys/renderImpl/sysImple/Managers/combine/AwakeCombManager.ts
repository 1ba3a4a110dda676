/*
 * Turns three equal pieces of gear and some coins into one awakened piece. A recipe (_chosen)
 * leads to three piece ids (_select), and from these the furnace, the price and the chances are
 * drawn; reqComb sends the ids as request 2.214. The ids are picked by autoSelect until the player
 * changes them by hand. Bag and purse updates pass through _bagChanged, which repairs the
 * selection and redraws. The answer and the new piece in the bag may come in either order, so
 * _made holds the id until both are there.
 */
import type { GridItem } from '#game';
import {
  askBeforeUse,
  CoinType,
  changesOf,
  EquipTpl,
  Furnace,
  GetWayTip,
  ItemGetPanel,
  ItemTpl,
  linesOf,
  ManagerBase,
  MyLogicData,
  moreWords,
  neighboursOf,
  QueryTools,
  RDBinder,
  SendMsgTools,
  SysRef,
  TplTable,
} from '#game';
import type { Int64, pbEquipMarkInfo } from '#netData';
import { juexingUI } from '#views';

const neighbours = neighboursOf<{
  readonly awakeEquipTip?: { openTips(gear: GridItem, showBtn?: boolean): void };
}>();

const dots = { tab: 223 };
export const AWAKE_TAB = 3;
const AWAKENED = 3;
/** The slot of each tab. */
const _sort = [0, 1, 3, 2];
const COIN_TYPE = 1;
/** Pieces that one takes. */
const NUM = 3;
const NOT_THREE = 1564; // 请先放入三件材料装备，穿着的先卸下
const AWAKEN = 3;
const DONE = 1;

/** The page where three pieces of the highest grade become one that is awake. */
export class AwakeCombManager extends ManagerBase<juexingUI> {
  /**
   * Null until _recipes is first read, then kept, so the table is filtered and sorted once.
   */
  private _tpls: readonly EquipTpl[] | null = null;
  /** Ids of the pieces in the windows; '' is an empty one. */
  private _select: string[] = [];
  /** The player has put them in. */
  private _isByHand = false;
  /**
   * Survives redraws but not closing: afterClose clears it, so that the next opening can begin
   * with a recipe that is ready.
   */
  private _chosen: EquipTpl | null = null;
  /** Those of the tab. */
  private _listed: readonly EquipTpl[] = [];
  private _furnace: Furnace | null = null;
  private _bagVis = false;
  /** What was made, until the bag has it: 0 is nothing. */
  private _made: Int64 = 0;

  constructor() {
    super(juexingUI);
  }

  /**
   * True from the first change by hand until autoSelect fills the windows again.
   */
  override get holdsEdits(): boolean {
    return this._isByHand;
  }

  protected override initManager(): void {
    this.follow({
      '2.214': this._answered,
      '2.47': this.checkTip,
      itemCmdUpdateBagItem: this._bagChanged,
      updateBagWealth: this._bagChanged,
    });
  }

  /** What can be made, from the lowest grade on. */
  private get _recipes(): readonly EquipTpl[] {
    // In com the first entry is the material's id and the third the price. The order by grade
    // matters: every find on this list returns the lowest grade that fits.
    this._tpls ??= [...TplTable.getTbl(EquipTpl).getFlattenList()]
      .filter(({ com, type }) => type === AWAKENED && com.length > 1)
      .sort((a, b) => a.grade - b.grade);
    return this._tpls;
  }

  // --- For tips and dots
  canAwake(id: number): boolean {
    return this._recipes.some(({ com }) => com[0] === id);
  }

  /** Whether the piece, worn or not, could be awake by now. */
  checkTipEquip(row: { readonly id: number } | null | undefined): boolean {
    // The table is searched only when the feature is available. Only the id of the row is
    // compared; the pieces and coins are then counted by isReady, so a row of null or undefined
    // gives false.
    const isOpen = SysRef.funcopenManager.sysAvailable(AWAKE_FUN);
    return isOpen && this._recipes.some((recipe) => recipe.com[0] === row?.id && isReady(recipe));
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(AWAKE_FUN, true);
  }

  /** Opens the page with a piece of gear in the first window. */
  open(gear: GridItem): void {
    const recipe = this._recipes.find(({ com }) => com[0] === gear.dwBaseId);
    if (!recipe || !this.openMe()) return;
    // Set even when the view is not open yet, since afterOpen then turns to this recipe. A page
    // that is open is turned at once.
    this._chosen = recipe;
    if (this.isOpen) this._turnTo(recipe, gear);
  }

  get BagVis(): boolean {
    return this._bagVis;
  }
  /**
   * The wish is stored even while the page is closed, but the view is touched only when open. The
   * window around the pages sets this to false on each change of tab, whether or not this page was
   * ever shown.
   */
  set BagVis(on: boolean) {
    this._bagVis = on;
    if (!this.isOpen) return;
    this._ui.boxBag.visible = on;
    if (on) this._renderMaterials();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._furnace = new Furnace(_ui, (window) => this._tapWindow(window));
    _ui.tabSlot.on('select', this, this.renderBag);
    _ui.listAwake.on('select', this, (index: number) => this._choose(this._listed[index]?.id));
    _ui.listMaterial.on('select', this, this.refreshSelect);
    _ui.btnBag.on('click', this, this._openBag);
    _ui.btnMask.on('click', this, () => (this.BagVis = false));
    _ui.btnComb.on('click', this, this.reqComb);
  }

  protected override afterOpen(): void {
    this.BagVis = false;
    this.checkTip();
    // First the recipe asked for, then the lowest grade that is ready, then the lowest of all.
    this._turnTo(this._chosen ?? this._recipes.find(isReady) ?? this._recipes[0]);
  }

  protected override afterClose(): void {
    this._chosen = null;
  }

  // --- Drawing
  private _turnTo(recipe: EquipTpl | undefined, first?: GridItem): void {
    if (!recipe) return;
    // Goes from slot to tab, the reverse of renderBag: slot 3 is at index 2, slot 2 at index 3.
    this._ui.tabSlot.selectedIndex = _sort.indexOf(recipe.index);
    // Must come before _choose, which looks up the row of the recipe in _listed.
    this.renderBag();
    this._choose(recipe.id, first);
  }

  /** What can be made for the slot. */
  renderBag(): void {
    const slot = _sort[Math.max(0, this._ui.tabSlot.selectedIndex)];
    this._listed = this._recipes.filter(({ index }) => index === slot);
    this._ui.listAwake.array = this._listed.map(({ id }) => ({ dwBaseId: id, dwCount: 1 }));
    // A recipe of this slot stays chosen. Only when the tab has moved to another slot does its
    // first recipe take over.
    if (this._chosen?.index !== slot) this._choose(this._listed[0]?.id);
  }

  private _choose(id: number | undefined, first?: GridItem): void {
    const recipe = this._recipes.find((each) => each.id === id);
    if (!recipe) return;
    this._chosen = recipe;
    this._ui.listAwake.selectedIndex = this._listed.indexOf(recipe);
    this.autoSelect(first);
    this.renderEquip();
  }

  /** Plain pieces first: marks and gems are the player's to give. */
  autoSelect(first?: GridItem): void {
    // Gives 0 to 2: one for a mark, one for a gem. Mark 0 is a real mark and a missing one counts
    // as -1, so a piece with mark 0 and a gem scores 2 and goes in last.
    const worth = ({ gemstoneID, mark = -1 }: GridItem): number => Number(mark >= 0) + Number(!!gemstoneID);
    // Sorting in place is harmless here, because _materials builds a new array at each read.
    const pieces = this._materials.sort((a, b) => worth(a) - worth(b));
    const begun = pieces.filter(({ i64Id }) => `${i64Id}` === `${first?.i64Id ?? ''}`);
    // The piece the page was opened with leads, even if it has a mark or a gem. The others follow
    // by worth until there are three; with fewer in the bag the selection is simply shorter.
    const chosen = [...begun, ...pieces.filter((piece) => !begun.includes(piece))].slice(0, NUM);
    this._select = chosen.map(({ i64Id }) => `${i64Id}`);
    this._isByHand = false;
  }

  renderEquip(): void {
    const { _chosen: recipe, _ui } = this;
    if (!recipe) return;
    const [material, , price] = recipe.com;
    _ui.boxCost.setItem({ dwBaseId: CoinType.getCoinItem(COIN_TYPE), dwCount: price });
    _ui.icnNow.dataSource = { dwBaseId: material, dwCount: 1 };
    _ui.listGain.array = linesOf(recipe.attrs);
    // Compares the result with its material and keeps the first difference only, as there is one
    // label for it.
    const [change] = changesOf(recipe.attrs, EquipTpl.queryByID(material)?.attrs ?? []);
    this._furnace?.show({
      result: { dwBaseId: recipe.id, dwCount: 1 },
      inputs: this._select.map((id) => MyLogicData.data.bag.items[id]),
      stock: `${ItemTpl.queryByID(material)?.name} ${this._materials.length}/${NUM}`,
      more: change ? `${linesOf([change])[0]?.name} ${moreWords(change)}` : '',
    });
    this.renderCost();
  }

  /** How likely the new piece has a mark and entries: more so with each chosen one that has. */
  renderCost(): void {
    const { _chosen: recipe, _ui } = this;
    const { _pieces: pieces } = this;
    // The rates are in hundredths of a percent, so 2000 is shown as 20%. The index is the number
    // of pieces that have the trait: with one marked piece and two with entries, the label shows
    // rates[1] for the mark and rates[2] for the entries. A missing rate reads as 0%.
    const rates = (recipe?.markOppo ?? []).map((rate) => Math.round(rate / 100));
    const marked = pieces.filter(({ mark = -1 }) => mark >= 0).length;
    const entered = pieces.filter(({ markInfo }) => markInfo?.entry_attr?.length).length;
    _ui.labRate.text = `${rates[marked] ?? 0}%/${rates[entered] ?? 0}%`;
  }

  /** What lies in the windows. */
  private get _pieces(): readonly Piece[] {
    // Falling back to an empty array lets flatMap drop the ids that have left the bag.
    return this._select.flatMap((id) => (MyLogicData.data.bag.items[id] as Piece) ?? []);
  }

  private _renderMaterials(): void {
    this._ui.listMaterial.array = this._materials.map((item) => ({
      item,
      isChosen: this._select.includes(`${item.i64Id}`),
    }));
    // A tap serves as a switch here, not as a lasting selection: what is chosen is shown by
    // isChosen.
    this._ui.listMaterial.selectedIndex = -1;
  }

  // --- Choosing
  private get _materials(): GridItem[] {
    return [...MyLogicData.data.bag.getItemsByBaseId(this._chosen?.com[0] ?? 0)];
  }

  private _tapWindow(window: number): void {
    // An empty window opens the bag. So does a filled one when no feature offers awakeEquipTip.
    const gear = MyLogicData.data.bag.items[this._select[window] ?? ''];
    if (gear && neighbours.awakeEquipTip) neighbours.awakeEquipTip.openTips(gear);
    else this._openBag();
  }

  private _openBag(): void {
    if (this._materials.length) this.BagVis = true;
    else this._showSource();
  }

  /** Where the pieces that are missing can be had. */
  private _showSource(): void {
    GetWayTip.getMe().openID(this._chosen?.com[0] ?? 0);
  }

  /** Puts a piece of the bag in or takes it out. */
  refreshSelect(index: number): void {
    // Index -1, which _renderMaterials sets, has no row, so the method ends here and nothing
    // changes.
    const { item } = this._ui.listMaterial.array[index] ?? {};
    if (!item) return;
    const id = `${item.i64Id}`;
    // With a, b and c chosen, tapping b leaves a and c, and c moves up a window. Tapping d instead
    // drops a, the oldest, and gives b, c and d.
    if (this._select.includes(id)) this._select = this._select.filter((each) => each !== id);
    else if (this._select.length < NUM) this._select = [...this._select, id];
    else this._select = [...this._select.slice(1), id];
    this._isByHand = true;
    this._renderMaterials();
    this.renderEquip();
  }

  // --- Asking
  reqComb(): void {
    const { _chosen: recipe, _select } = this;
    if (!recipe) return;
    if (_select.length !== NUM) {
      SendMsgTools.msgByID(NOT_THREE);
      // The sources are shown only when the bag itself has too few. If there are enough and the
      // player took some out, the message will do.
      if (this._materials.length < NUM) this._showSource();
      return;
    }
    if (MyLogicData.isNotEnough([{ id: CoinType.getCoinItem(COIN_TYPE), count: recipe.com[2] }], true)) return;
    // _select is always replaced and never changed in place, so this stays the list of the moment
    // the button was pressed, even if the bag changes before the player agrees.
    const costitemonlyid: Int64[] = _select;
    // They are put in by themselves where there are no others.
    const marked = this._pieces.filter(({ mark = -1, markInfo }) => mark >= 0 || !!markInfo?.entry_attr?.length);
    askBeforeUse(
      marked.map(({ baseInfo }) => baseInfo.name),
      () => this.sendRpcNotice('2.214', { costitemonlyid, targetequipbaseid: recipe.id, object: 0, operate: AWAKEN }),
    );
  }

  private _answered({ errcode, itemonlyid, operate }: pbEquipMarkInfo): void {
    // Message 2.214 also answers other operations, such as the one that gives the pieces back, so
    // only a successful awakening goes on.
    if (errcode !== DONE || operate !== AWAKEN) return;
    if (this.isOpen) this._furnace?.flash();
    this._made = itemonlyid;
    this._showMade();
  }

  private _showMade(): void {
    // Tried on the answer and again on each bag change; whichever comes second finds the piece.
    // _made is then cleared, so that later bag changes don't show the reward again.
    const made = MyLogicData.data.bag.items[`${this._made}`];
    if (!made) return;
    this._made = 0;
    ItemGetPanel.showPanel([QueryTools.readItemTemplate({ ...made })]);
  }

  private _bagChanged(): void {
    this._showMade();
    this.checkTip();
    if (!this.isOpen) return;
    const { items } = MyLogicData.data.bag;
    // Picks anew when a chosen piece has left the bag, as all three do after an awakening, even if
    // they were chosen by hand. Windows that are not full are topped up only if the player hasn't
    // touched them; otherwise a piece just taken out would come back.
    if (this._select.some((id) => !items[id]) || (this._select.length < NUM && !this._isByHand)) this.autoSelect();
    this.renderEquip();
    if (this.BagVis) this._renderMaterials();
  }

  checkTip(): void {
    // While the feature is not available the list is empty, which puts out the dot and the marks
    // on the tabs alike.
    const ready = SysRef.funcopenManager.sysAvailable(AWAKE_FUN) ? this._recipes.filter(isReady) : [];
    RDBinder.invite(this, dots.tab, ready.length > 0);
    // The dot must be right while the page is closed too; the marks belong to the view and need it
    // open.
    if (!this.isOpen) return;
    for (const [tab, slot] of _sort.entries())
      this._ui[`imgTip${tab as 0}`].visible = ready.some(({ index }) => index === slot);
  }
}

/**
 * Declared below the class, as is isReady. That works because only methods read them, after the
 * module has loaded; a static field using them would throw.
 */
export const AWAKE_FUN = 220;

type Piece = GridItem & { readonly markInfo?: { readonly entry_attr?: readonly object[] } | null };

/**
 * Exactly three pieces and exactly the price are enough. Only the bag is counted.
 */
const isReady = ({ com: [material, , price] }: EquipTpl): boolean =>
  MyLogicData.data.bag.getItemCountByBaseId(material) >= NUM && CoinType.getCoinNum(COIN_TYPE) >= price;
