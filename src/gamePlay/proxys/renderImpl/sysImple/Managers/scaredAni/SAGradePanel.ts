import { SysRef, TipsBase, UITools } from '#game';
import { shengshou1UI } from '#views';
import type { SAGradeTpl } from './SAGradeTpl';

/** All grades of a beast. */
export class SAGradePanel extends TipsBase<shengshou1UI, readonly SAGradeTpl[]> {
  constructor() {
    super(shengshou1UI);
  }

  showGradeAttr(rows: readonly SAGradeTpl[]): void {
    this.open(rows);
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listGrade, this._ui.imgTipMoreGrade, null, true);
  }

  /** At the present one. */
  protected override afterOpen(): void {
    super.afterOpen();
    const { listGrade } = this._ui;
    const { curGrade } = SysRef.sacredAniManager;
    const now = listGrade.array.findIndex(({ grade }) => grade === curGrade);
    UITools.reveal(listGrade, now);
  }

  protected override renderInfo(): void {
    this._ui.listGrade.array = this._info;
  }
}
