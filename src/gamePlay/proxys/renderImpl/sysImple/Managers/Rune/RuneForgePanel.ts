/*
 * Forges two to five runes of one quality into another, with a chance of failure. Taps on the list
 * and the automatic choice both fill `_chosen`, and its quality and length pick the recipe, which
 * gives the result, cost and rate that `_render` shows. `_forge` checks level and cost, asks about
 * valuable runes and sends 3.83; the 3.84 answer empties the choice and shows what came of it. Bag
 * changes pass through `_list`, which drops chosen runes that are gone. The page also shows how
 * far the player's wishes reach towards a rune of their own choice.
 */
import { timer } from '#engine';
import type { OperResult } from '#game';
import {
  askBeforeUse,
  CoinType,
  eGongFaEffect,
  Furnace,
  GameAction,
  GamePlayTpl,
  ItemGetPanel,
  ItemTool,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  RDBinder,
  SendMsgTools,
  SysRef,
  WealthType,
} from '#game';
import type { Int64 } from '#netData';
import { fuwenhechengUI } from '#views';
import type { Rune } from './Rune';
import { powerOf } from './Rune';
import { RuneComTpl } from './RuneComTpl';
import { RuneFreePanel } from './RuneFreePanel';
import { RuneSkillPanel } from './RuneSkillPanel';
import { isSame } from './RuneStore';

/**
 * The fewest runes that can be forged, and the lower end of the automatic count.
 */
const LEAST = 2;
/** The wish of the page, and its tab. */
const dots = [203, 204];
const WISH_PRICE = 147; // 符文许愿兑换的价格
const FULL = 1792; // 一次最多放入&0&枚符文
const MISFIT = 1793; // 只能放入相同品质的符文
const TOO_FEW = 2195; // 没有足够的同品质符文
const LEVEL = 2194; // 达到&0&级后可锻造&1&
const Result = { MADE: 0, FAILED: 6 } as const;
/** Players are asked before runes of it are forged. */
const RARE = 4;

/**
 * `zhuJueGongFa` may be absent, and `rateOf` then adds nothing.
 */
const techniques = neighboursOf<{ readonly zhuJueGongFa?: { getSpAddByType(kind: number): number } }>();

/** Whoever looks for one of them comes here. */
const WAY = 63604008;

/** The page of the furnace where runes become a rarer one, with some luck. */
export class RuneForgePanel extends ManagerBase<fuwenhechengUI> {
  static readonly MAX_CNT = 5;
  private _furnace: Furnace | null = null;
  private _listed: readonly Rune[] = [];
  private _chosen: readonly Rune[] = [];
  /** How many are chosen at a tap. */
  private _auto = RuneForgePanel.MAX_CNT;

  constructor() {
    super(fuwenhechengUI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  protected override initManager(): void {
    GameAction.bind(WAY, () => this.openMe());
    const check = (): void => timer.callLater(this, this._checkTip);
    // The answer may find the page closed, so `_forged` and `_render` test `isOpen` themselves.
    SendMsgTools.addOperMsgHandler('3.84', (_, code, result) => this._forged(code, result));
    this.follow({ masterBaseAttriChange: check, masterRuneChange: check });
    this.followOpen({ runesChanged: this._list, masterRuneChange: this._showWish });
  }

  // --- What is chosen
  get lenOfFruitArr(): number {
    return this._chosen.length;
  }
  /** Of all that are chosen; -1 is none. */
  get quality(): number {
    // The first speaks for all, since `settingFruit` refuses a second quality and `_chooseAuto`
    // takes from one quality only.
    return this._chosen[0]?.tpl.quality ?? -1;
  }
  selected(onlyid: Int64): boolean {
    return this._chosen.some((rune) => isSame(rune, onlyid));
  }
  /** Puts it in, or takes it out. */
  settingFruit(rune: Rune, remove: boolean): void {
    const { MAX_CNT } = RuneForgePanel;
    // Taking out comes before the limits, so it works with a full furnace. The first rune put in
    // sets the quality for the rest.
    if (remove) this._chosen = this._chosen.filter((each) => !isSame(each, rune.onlyid));
    else if (this.lenOfFruitArr >= MAX_CNT) SendMsgTools.messageLocalText(FULL, [MAX_CNT]);
    else if (this.lenOfFruitArr && rune.tpl.quality !== this.quality) SendMsgTools.messageLocalText(MISFIT);
    else this._chosen = [...this._chosen, rune];
    this._render();
  }

  /** There are wishes enough for a rune of one's own choice. */
  get enough(): boolean {
    return this.wishes >= GamePlayTpl.queryValueByID(WISH_PRICE);
  }
  get wishes(): number {
    return CoinType.getCoinNum(WealthType.RUNE_SCORE);
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    this._furnace = new Furnace(_ui, (window) => {
      // Windows follow the order of `_chosen`, so an empty window finds no rune.
      const rune = this._chosen[window];
      if (rune) SysRef.runeTips.openChosen(rune);
    });
    RDBinder.bindRD(_ui.imgWish, dots[0]);
    _ui.listRune.on('select', this, (index: number) => {
      const rune = this._listed[index];
      // Cleared so that the same row can be selected again to take its rune out. An index of -1
      // finds no rune, and the guard below ignores it.
      _ui.listRune.selectedIndex = -1;
      if (rune) this.settingFruit(rune, this.selected(rune.onlyid));
    });
    _ui.btnAdd.on('click', this, () => this._setAuto(this._auto + 1));
    _ui.btnDecrease.on('click', this, () => this._setAuto(this._auto - 1));
    _ui.btnAuto.on('click', this, this._chooseAuto);
    _ui.btnFruitCom.on('click', this, this._forge);
    _ui.btnSkill.on('click', this, () => RuneSkillPanel.getMe().openMe());
    _ui.btnWish.on('click', this, () => RuneFreePanel.getMe().openMe());
    this._setAuto(RuneForgePanel.MAX_CNT);
  }

  protected override afterOpen(): void {
    this._list();
    this._showWish();
  }

  protected override afterClose(): void {
    this._chosen = [];
  }

  /** Runes that came or went, too. */
  private _list(): void {
    // `RuneComTpl.of` gives null only for a quality without any recipe, whatever the count, so
    // this hides runes that can't be forged at all.
    this._listed = SysRef.runeManager.runeBag.filter(({ tpl }) => RuneComTpl.of(tpl.quality, LEAST) !== null);
    // Done before drawing, so that the count, recipe and rate rest on runes still in the bag.
    this._chosen = this._chosen.filter(({ onlyid }) => SysRef.runeManager.exitBag(onlyid));
    this._render();
  }

  private _render(): void {
    const { _chosen: chosen, _ui } = this;
    if (!this.isOpen) return;
    const recipe = this._recipe;
    const isReady = chosen.length >= LEAST;
    _ui.listRune.array = this._listed.map((item) => ({ item, isChosen: this.selected(item.onlyid) }));
    // The result shows from the first rune on, the rate only from the second: one rune reads
    // "1/5".
    this._furnace?.show({
      result: recipe && { dwBaseId: recipe.sucItems, dwCount: 1 },
      inputs: chosen,
      stock: isReady && recipe ? `成功率 ${rateOf(recipe)}%` : `${chosen.length}/${RuneForgePanel.MAX_CNT}`,
    });
    _ui.labHint.visible = !isReady;
    _ui.boxCost.visible = isReady;
    if (isReady && recipe) _ui.boxCost.setItem(recipe.cost[0]);
    _ui.btnFruitCom.disabled = !isReady;
  }

  private get _recipe(): RuneComTpl | null {
    // Changes with the count: if a quality has rows for 2, 3 and 5 runes in that order, four runes
    // use the row for 3.
    return this._chosen.length ? RuneComTpl.of(this.quality, this.lenOfFruitArr) : null;
  }

  private _setAuto(count: number): void {
    const { _ui } = this;
    // Keeps the count from 2 to 5, whatever the buttons add or take.
    this._auto = Math.min(RuneForgePanel.MAX_CNT, Math.max(LEAST, count));
    _ui.labAuto.text = `${this._auto}枚`;
    _ui.btnAdd.disabled = this._auto === RuneForgePanel.MAX_CNT;
    _ui.btnDecrease.disabled = this._auto === LEAST;
  }

  /** The plainest of which there are enough, and of these the least grown: those with the poorest rolls before others. */
  private _chooseAuto(): void {
    // A Set keeps the order of first sight, so qualities are tried from the end of the list
    // forwards. The plainest comes first as long as the bag lists rarer runes before plainer ones.
    const qualities = [...new Set(this._listed.toReversed().map(({ tpl }) => tpl.quality))];
    const found = qualities
      .map((quality) => this._listed.filter(({ tpl }) => tpl.quality === quality))
      .find(({ length }) => length >= this._auto);
    if (!found) SendMsgTools.messageLocalText(TOO_FEW);
    // `exp` decides before power: of runes with exp 0 and power 300, exp 0 and power 120, exp 50
    // and power 10, a count of two takes the 120 and the 300. If no quality has enough, the
    // earlier choice is emptied too.
    this._chosen = found?.toSorted((a, b) => a.exp - b.exp || powerOf(a) - powerOf(b)).slice(0, this._auto) ?? [];
    this._render();
  }

  private _forge(): void {
    const { _chosen: chosen, _recipe: recipe } = this;
    if (!recipe || chosen.length < LEAST) return;
    // Checked before the cost, so a player below the level hears of that first.
    if (MyLogicData.getLevel() < recipe.reqLev) {
      SendMsgTools.messageLocalText(LEVEL, [recipe.reqLev, ItemTpl.queryByID(recipe.sucItems)?.name ?? '']);
      return;
    }
    if (MyLogicData.isNotEnough(recipe.cost, true)) return;
    // A grown rune counts as valuable at any quality: one of quality 3 is named at `lev` 1 but not
    // at 0.
    const rare = chosen.filter(({ lev, tpl }) => tpl.quality >= RARE || lev > 0);
    askBeforeUse(
      rare.map(({ baseInfo }) => baseInfo.name),
      () => this.sendRpcNotice('3.83', { amulets: chosen.map(({ onlyid }) => onlyid) }),
    );
  }

  private _forged(code: number, { items }: OperResult): void {
    // Any other code leaves the choice in place for another try. A failed forging empties it like
    // a successful one, and can bring items as well.
    if (code !== Result.MADE && code !== Result.FAILED) return;
    this._chosen = [];
    this._render();
    if (code === Result.MADE && this.isOpen) this._furnace?.flash();
    if (items.length) ItemGetPanel.showPanel(ItemTool.srv2Client(items));
  }

  private _showWish(): void {
    const { barWish, labWish } = this._ui;
    const price = GamePlayTpl.queryValueByID(WISH_PRICE);
    // The bar stops at full, while the words show the true number: 30 of 120 fills a quarter, 150
    // of 120 all of it.
    barWish.value = Math.min(1, this.wishes / price);
    labWish.text = `${this.wishes}/${price}`;
  }

  private _checkTip(): void {
    for (const dot of dots) RDBinder.invite(this, dot, this.enough);
  }
}

/**
 * `rate / 100` turns ten-thousandths into percent, and the technique's share is rounded down to
 * whole percent. A rate of 6500 with a technique of 0.05 gives 65 + 5 = 70, and the sum stops at
 * 100.
 */
const rateOf = ({ rate }: RuneComTpl): number =>
  Math.min(
    100,
    rate / 100 + Math.floor(100 * (techniques.zhuJueGongFa?.getSpAddByType(eGongFaEffect.GFE_XIANYU_COMBINEUP) ?? 0)),
  );
