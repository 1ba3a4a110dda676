/*
 * Shows one rune on two pages, feeding it other runes or raising its grade, and sends the request
 * for either. showMe has to supply the rune first, since drawing stops without one. _render
 * rebuilds the page and the list of food and ends in _preview, which runs alone when just the
 * choice of food changes. The rune isn't altered here: once the server has answered, a notice
 * leads to _again, which fetches the rune anew from runeManager.
 */
import {
  askBeforeUse,
  askBeforeWaste,
  linesOf,
  ManagerBase,
  MyLogicData,
  PickPiles,
  ResGetTools,
  risePairs,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
  YYBling,
} from '#game';
import { fuwenqianghuaUI } from '#views';
import type { Rune } from './Rune';
import { attrsOf, linesOfRoll } from './Rune';
import { RuneAttrTpl } from './RuneAttrTpl';
import { RuneIntenTpl } from './RuneIntenTpl';
import { isSame } from './RuneStore';
import { autoFood, expOf, foodFor, levelWith } from './runeFeeding';
import { attrsAs, LEVELS_A_GRADE, skillsAs } from './runeGrowth';

const Page = { INTENSIFY: 0, GRADE: 1 } as const;
const GRADES = 5;
/** What each grade brings, from the first on. */
const GRADE_WORDS = 1184;
const NEEDS_LEVEL = 2197; // 强化&0&级激活
const NO_FOOD = 2204; // 请先放入强化材料
const AT_TOP = 63604000; // 已到顶级
/** Players are asked before runes of it are eaten. */
const RARE = 3;
const SHINE = '1116';

/** Raises a rune: by feeding it others, and by grades. */
export class RuneIntensPanel extends ManagerBase<fuwenqianghuaUI> {
  private _rune: Rune | null = null;
  private _food: readonly Rune[] = [];
  private _chosen: readonly Rune[] = [];
  private readonly _piles = new PickPiles<Rune>();

  constructor() {
    super(fuwenqianghuaUI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  showMe(rune: Rune): void {
    this._rune = rune;
    // Food picked for the rune shown before must not be fed to this one.
    this._chosen = [];
    this.openMe();
  }

  /**
   * Compares by identity, so it holds just for objects taken from the current _food; _render swaps
   * the chosen ones for their fresh counterparts to keep this true.
   */
  isSelect(rune: Rune): boolean {
    return this._chosen.includes(rune);
  }
  setSelect(rune: Rune): void {
    this._chosen = this.isSelect(rune) ? this._chosen.filter((each) => each !== rune) : [...this._chosen, rune];
    this._preview();
  }

  protected override initManager(): void {
    this.followOpen({ runesChanged: this._again, petRefresh: this._again, updateBagWealth: this._render });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    YYBling.register(_ui.labPreLev);
    _ui.tabPage.on('select', this, this._render);
    _ui.listFood.on('select', this, (index: number) => {
      // Clears the selection so that no cell stays marked; a select with -1 ends at the index
      // check below.
      _ui.listFood.selectedIndex = -1;
      // At its top it eats nothing more.
      if (index < 0 || _ui.btnInten.disabled) return;
      this._chosen = this._piles.tapped(index, this._chosen);
      this._preview();
    });
    _ui.btnAuto.on('click', this, () => {
      // Replaces what was chosen by hand instead of adding to it.
      this._chosen = this._rune ? autoFood(this._rune, this._food) : [];
      this._preview();
    });
    _ui.btnInten.on('click', this, this._feed);
    _ui.btnUpgrade.on('click', this, this._rise);
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** As it is now; closed when the rune is gone. */
  private _again(): void {
    const now = this._rune && SysRef.runeManager.find(this._rune.onlyid);
    if (!now) {
      this.closeMe();
      return;
    }
    // The old rune is compared with the fresh one before it is replaced: a higher level or another
    // template means that it has grown, which sets off the shine.
    const { lev, tpl } = this._rune!;
    if (now.lev > lev || now.tpl !== tpl) ResGetTools.playSkEffect(this._ui.boxShine, SHINE);
    this._rune = now;
    this._render();
  }

  private _render(): void {
    const { _rune: rune, _ui } = this;
    if (!rune) return;
    // Only runes that were broken through have grades.
    const hasGrades = rune.tpl.broke > 0;
    // Without grades the second tab is hidden, and the selection has to go back to the first, or
    // the page of a rune shown earlier would stay open.
    _ui.tabPage.items[Page.GRADE].visible = hasGrades;
    if (!hasGrades) _ui.tabPage.selectedIndex = Page.INTENSIFY;
    const page = _ui.tabPage.selectedIndex;
    _ui.icnRune.canOperate = false;
    _ui.icnRune.dataSource = rune;
    _ui.labName.text = rune.baseInfo.name;
    _ui.boxFeed.visible = page === Page.INTENSIFY;
    _ui.boxGrade.visible = page === Page.GRADE;
    if (page === Page.GRADE) this._showGrades(rune);
    this._food = foodFor(rune, SysRef.runeManager.allRune);
    // Others may have come meanwhile.
    this._chosen = this._food.filter(({ onlyid }) => this._chosen.some((each) => isSame(each, onlyid)));
    // What only feeds has nothing of its own.
    this._piles.lay(this._food, ({ dwBaseId, onlyid, tpl }) => `${tpl.isExp ? dwBaseId : `#${onlyid}`}`);
    this._preview();
  }

  /** What the chosen runes would make of it. */
  private _preview(): void {
    const { _chosen: chosen, _rune: rune, _ui } = this;
    if (!rune) return;
    _ui.listFood.array = this._piles.cells(chosen);
    // Null at the highest level, which fills both bars, disables both buttons and shows the text
    // for the top.
    const next = RuneIntenTpl.queryByID(rune.lev + 1);
    const more = chosen.reduce((sum, each) => sum + expOf(each), 0);
    const { level, row } = levelWith(rune.lev, rune.exp + more);
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [rune.lev]);
    _ui.labPreLev.text = level && next ? StrTools.getLocalText(Texts.LEVEL, [level]) : '';
    _ui.imgTo.visible = _ui.labPreLev.text !== '';
    _ui.btnAuto.disabled = _ui.btnInten.disabled = !next;
    const needed = next?.reqExp ?? rune.exp;
    // Experience is a running total, so the bars compare totals: with 300 gained, 150 chosen and
    // 400 needed, barExp stands at 0.75, barMore is cut from 1.125 to 1, and the text reads
    // 300+150/400.
    _ui.barExp.value = next ? rune.exp / needed : 1;
    _ui.barMore.value = next ? Math.min(1, (rune.exp + more) / needed) : 1;
    _ui.labExp.text = next ? `${rune.exp}${more ? `+${more}` : ''}/${needed}` : StrTools.getLocalText(AT_TOP);
    // The right side is built from the rune's own attributes, its refinement and the row of the
    // level that the food would reach. That row adds just to attributes that the rune has.
    if (_ui.boxFeed.visible)
      _ui.listPairs.array = risePairs(
        linesOf(attrsOf(rune)),
        next ? linesOf([...rune.attrs, ...rune.refine, ...row.addedTo(rune.attrs)]) : null,
      );
  }

  private _showGrades(rune: Rune): void {
    const { _ui } = this;
    const { star, upGradeId } = rune.tpl;
    const next = RuneAttrTpl.queryByID(upGradeId);
    // With star 2 the first two grades are active, and the third asks for level 3 *
    // LEVELS_A_GRADE.
    _ui.listGrade.array = Array.from({ length: GRADES }, (_, i) => ({
      words: StrTools.toStr(GRADE_WORDS + i),
      state:
        star > i ? StrTools.getLocalText(Texts.ACTIVE) : StrTools.getLocalText(NEEDS_LEVEL, [(i + 1) * LEVELS_A_GRADE]),
      isActive: star > i,
    }));
    _ui.listRise.array = risePairs(
      linesOfRoll(attrsOf(rune), rune.skills),
      next ? linesOfRoll(attrsOf({ ...rune, attrs: attrsAs(next, rune.attrs) }), skillsAs(next, rune.skills)) : null,
    );
    // Items come before resources; a slot without a cost is hidden, not cleared.
    const costs = this._costs;
    for (const i of [0, 1] as const) {
      _ui[`cost${i}`].visible = i < costs.length;
      if (costs[i]) _ui[`cost${i}`].setItem(costs[i]);
    }
    _ui.btnUpgrade.disabled = !this._canRise;
  }

  private get _costs() {
    const { upGradeItemCost = [], upGradeSrcCost = [] } = this._rune?.tpl ?? {};
    return [...upGradeItemCost, ...upGradeSrcCost];
  }
  private get _canRise(): boolean {
    const { lev = 0, tpl } = this._rune ?? {};
    // The grade after star 2 needs level 3 * LEVELS_A_GRADE, and a template without upGradeId
    // can't rise at all.
    return !!tpl?.upGradeId && lev >= (tpl.star + 1) * LEVELS_A_GRADE;
  }

  private get _names() {
    const { onlyid = 0 } = this._rune ?? {};
    // A rune that nobody wears is sent with cardonlyid 0.
    return { cardonlyid: SysRef.runeManager.wearerOf(onlyid)?.OnlyID ?? 0, amuletonlyid: onlyid };
  }

  private _feed(): void {
    const { _chosen: chosen, _rune: rune } = this;
    if (!chosen.length) {
      SendMsgTools.messageLocalText(NO_FOOD);
      return;
    }
    // Runes made only for feeding never need a question; others do from quality RARE up, or once
    // they have been levelled.
    const rare = chosen.filter(({ lev, tpl }) => !tpl.isExp && (tpl.quality >= RARE || lev > 0));
    const names = rare.map(({ baseInfo }) => baseInfo.name);
    const send = (): void =>
      this.sendRpcNotice('3.146', { ...this._names, resAmuletonlyid: chosen.map(({ onlyid }) => onlyid) });
    // What the rune can still take up: with 1000 in the last row and 940 gained, 60 is missing,
    // and food worth more would be partly lost.
    const missing = (RuneIntenTpl.all.at(-1)?.reqExp ?? 0) - (rune?.exp ?? 0);
    // The questions are nested, waste first and rare runes second, and the request goes out only
    // from the innermost callback.
    askBeforeWaste(chosen.map(expOf), missing, () => askBeforeUse(names, send));
  }

  private _rise(): void {
    if (!MyLogicData.isNotEnough(this._costs, true)) this.sendRpcNotice('3.148', this._names);
  }
}
