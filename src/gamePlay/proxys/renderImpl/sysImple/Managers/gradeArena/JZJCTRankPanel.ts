import { namedTier, TipsBase, TplTable, UITools } from '#game';
import { juezhanchongtian9UI } from '#views';
import { JZJCTRankTpl } from './JZJCTRankTpl';

/** What the places of the peak get. */
export class JZJCTRankPanel extends TipsBase<juezhanchongtian9UI> {
  constructor() {
    super(juezhanchongtian9UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listRank, this._ui.imgRankNext, null, true);
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    this._ui.listRank.array = TplTable.getTbl(JZJCTRankTpl)
      .getAll()
      .map(({ desc, rwd }) => namedTier(desc, rwd));
  }
}
