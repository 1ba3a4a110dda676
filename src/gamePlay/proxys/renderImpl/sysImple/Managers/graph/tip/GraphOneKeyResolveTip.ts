/*
 * Asks before resolving many inscriptions in one go. The caller runs isGraphResolve first, which
 * gathers the list and tells whether opening makes sense; afterOpen and _resolve then work on that
 * same list. What the player confirms is thus what was described.
 */
import { GamePlayTpl, ManagerBase, StrTools, SysRef, UIStage } from '#game';
import { yingxiongchaifenUI } from '#views';
import { superfluous, yieldOf } from '../graphRules';
import type { Inscription } from '../Inscription';

/** Of each variant with a skill, so many stay. */
const KEPT = 1312; // 铭文一键分解时，带技能的每种留下几枚

/** So many kinds are named. */
const NAMED = 4;

/** Resolves all that the player hardly needs. */
export class GraphOneKeyResolveTip extends ManagerBase<yingxiongchaifenUI> {
  /**
   * Filled by isGraphResolve alone; opening without that call shows the previous list, or none.
   */
  private _showList: readonly Inscription[] = [];

  constructor() {
    super(yingxiongchaifenUI);
  }

  /** Whether there is anything. */
  isGraphResolve(): boolean {
    this._showList = this.getResovleGraph();
    return this._showList.length > 0;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnDone.on('click', this, this._resolve);
  }

  protected override afterOpen(): void {
    // The set drops repeated names, so several copies of an inscription are named once.
    const names = [...new Set(this._showList.map(({ tpl }) => tpl.name))];
    // Five names give the first four and the closing 等; exactly four are joined without it. The
    // count in the text below is of pieces, not of names.
    const shown = names.slice(0, NAMED).join('、') + (names.length > NAMED ? '等' : '');
    this._ui.labDesc.text = `${StrTools.getLocalText(143 /* 分解所选铭文，可获得以下材料 */)}\n${shown}，共${this._showList.length}枚`;
    this._ui.listItems.array = yieldOf(this._showList);
  }

  private getResovleGraph(): Inscription[] {
    const { graphMan } = SysRef;
    const isWorn = ({ onlyId }: Inscription): boolean => graphMan.isEquiped(onlyId);
    // The rule for what can go lies in superfluous, which gets the test for worn ones and the
    // number to keep.
    return superfluous(graphMan.getUnequips(0, 0, false), isWorn, GamePlayTpl.queryValueByID(KEPT));
  }

  private _resolve(): void {
    // An empty list sends no request, but the dialog closes either way.
    if (this._showList.length) SysRef.graphMan.reqResolve(this._showList.map(({ onlyId }) => onlyId));
    this.closeMe();
  }
}
