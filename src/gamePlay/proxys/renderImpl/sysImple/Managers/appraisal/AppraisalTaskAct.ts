/*
 * Shows the appraiser's goals under three tabs and keeps a red dot for each. Tabs, dots and
 * `KINDS` are matched by position: `initPanel` binds a dot to an index and `checkTip` reports to
 * the same index, so their orders must agree.
 */
import type { ActFrameManager, Goal } from '#game';
import { canClaim, GoalTab, RDBinder, RDType } from '#game';
import { jianbao1UI } from '#views';

/** As its rows number them. */
const KINDS = [1, 2, 3];

/** What the appraiser asks for: stones opened, daily errands, jade spent. */
export class AppraisalTaskAct extends GoalTab<jianbao1UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, jianbao1UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.tab.on('select', this, this.renderPanel);
    for (const [i, dot] of [_ui.rdAppraisal, _ui.rdDaily, _ui.rdConsume].entries())
      RDBinder.bindRD(dot, RDType.genType(RDType.APPRAISAL_TASKS, i, 0));
  }

  private _of(kind: number): readonly Goal[] {
    return this.goals.filter(({ tpl }) => tpl.type === kind);
  }

  protected override renderPanel(): void {
    // A tab index without a kind falls back to the first.
    this._ui.listRwd.array = this._of(KINDS[this._ui.tab.selectedIndex] ?? KINDS[0]);
  }

  protected override checkTip(): void {
    super.checkTip();
    // Looks at all kinds, not just the chosen tab, so dots light up on the tabs that aren't shown.
    for (const [i, kind] of KINDS.entries())
      RDBinder.sendTip(this, RDType.genType(RDType.APPRAISAL_TASKS, i, 0), this._of(kind).some(canClaim));
  }
}
