/*
 * Lists the rewards by place. The rows come straight from the reward table in its own order, so
 * nothing is asked of the server.
 */
import { ManagerBase, namedTier, TplTable, UIStage } from '#game';
import { zhenyingzhizun3UI } from '#views';
import { SupremeRankRwdTpl } from './SupremeRankRwdTpl';

/** Of the first place, the second, and so on. */
const TITLES = ['至尊', '亚军', '四强', '八强', '参赛'];

/** What all places get. */
export class SupremeBatRwd extends ManagerBase<zhenyingzhizun3UI> {
  constructor() {
    super(zhenyingzhizun3UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const rows = TplTable.getTbl(SupremeRankRwdTpl).getFlattenList();
    // Rank 1 takes the first title and rank 5 the last; a rank beyond them shows its number.
    this._ui.listRwd.array = rows.map(({ rank, rwds }) => namedTier(TITLES[rank - 1] ?? `${rank}`, rwds));
  }
}
