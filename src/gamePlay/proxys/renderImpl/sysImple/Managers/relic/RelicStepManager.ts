import { leadToMissing, ManagerBase, SysRef, TabNav } from '#game';
import { shenqi3UI } from '#views';
import type { RelicRecord } from './Relics';
import type { ShownRelic } from './relicText';
import { skillText } from './relicText';
import type { StepCost } from './stepCost';
import { costsOf } from './stepCost';
import { RelicTpl } from './tpl/RelicTpl';

interface Step extends StepCost {
  readonly level: number;
  /** The level that the relic needs for the next step. */
  readonly relicLev: number;
}

/** A page of the relics that raises their art, now on the left and then on the right. */
export abstract class RelicStepManager extends ManagerBase<shenqi3UI> {
  /** `words` stand before a level. */
  constructor(
    tab: number,
    box: 'boxSkill' | 'boxRefine',
    private readonly _grade: number,
    private readonly _words: string,
  ) {
    super(shenqi3UI);
    TabNav.addCoInfo('tabRelicOper', tab, this, box, null, SysRef.relicManager);
  }

  protected override initManager(): void {
    this.followOpen({ updateIndex: this._render, updateSubSys: this._render });
  }

  /** The row of its present level, or another one. */
  protected abstract stepOf(relic: RelicRecord, more?: number): Step | null;
  /** The relic as it will be. */
  protected abstract raised(relic: RelicRecord): RelicRecord;

  protected override initPanel(): void {
    this._ui.btnStep.on('click', this, () => {
      const { CurrIndex: index, CurrRelic: relic } = SysRef.relicManager;
      const row = relic && this.stepOf(relic);
      if (row) leadToMissing(costsOf(row));
      this.sendRpcNotice('3.52', { index, gradetype: this._grade });
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _ui } = this;
    const { CurrIndex, CurrRelic: data } = SysRef.relicManager;
    const row = data && this.stepOf(data);
    if (!data || !row) return;
    const next = this.stepOf(data, 1);
    const shown: ShownRelic = { tpl: RelicTpl.of(CurrIndex), data };
    _ui.labNow.text = `${this._words}${row.level}级`;
    _ui.htmlNow.innerHTML = skillText(shown, true, 0, false, '#5A5A5A', 20);
    _ui.labNext.text = next ? `${this._words}${next.level}级` : '已到最高';
    _ui.htmlNext.innerHTML = next
      ? skillText({ ...shown, data: this.raised(data) }, true, 0, false, '#242424', 20)
      : '';
    const isHigh = data.lev >= row.relicLev;
    _ui.boxCost.visible = !!next;
    // The highest step leads nowhere and has no price.
    if (next) {
      _ui.boxCost1.setItem(row.cost1);
      if (row.cost2[0]) _ui.boxCost2.setItem(row.cost2[0]);
    }
    _ui.labNeeds.text = next && !isHigh ? `法器需达到${row.relicLev}级` : '';
    _ui.btnStep.visible = !!next;
    _ui.btnStep.disabled = !isHigh;
  }
}
