/*
 * Lists the riddles that carry a second gift, ordered by how their claims stand. Opening runs
 * refresh, which asks SysRef.miniGame anew for each riddle.
 */
import { claimPlace, ManagerBase, SysRef, UIStage, UITools } from '#game';
import { mini11UI } from '#views';
import { MiniGameTpl } from './MiniGameTpl';

/** What so many riddles bring besides. */
export class MinigameRwdPanel extends ManagerBase<mini11UI> {
  constructor() {
    super(mini11UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listRwds, this._ui.imgTipNext);
  }

  protected override afterOpen(): void {
    this.refresh();
  }

  /** Those to claim first, those claimed last. */
  refresh(): void {
    const { miniGame } = SysRef;
    const placeOf = ({ id }: MiniGameTpl): number =>
      claimPlace({ canGet: miniGame.canGet(id), hasGet: miniGame.hasGet(id) });
    // filter makes a new array, so sort leaves the table's own list in its order; equal places
    // fall back to passId.
    this._ui.listRwds.array = MiniGameTpl.getAll()
      .filter(({ rwd1 }) => rwd1.length > 0)
      .sort((a, b) => placeOf(a) - placeOf(b) || a.passId - b.passId);
  }
}
