/*
 * Shows the ranking alone, in the same view that ChapionRwdPanel uses with its tabs and rewards,
 * which are hidden here. It asks for 16.50 on opening and again whenever 16.49 or 16.54 arrives;
 * the answer fills the list.
 */
import { ManagerBase, UIStage } from '#game';
import type { pbClQueryChart } from '#netData';
import { chapionship5UI } from '#views';
import { MOST } from './ChapionRwdPanel';

/** The whole ranking of a championship that is over. */
export class ChapionRankPanel extends ManagerBase<chapionship5UI> {
  constructor() {
    super(chapionship5UI);
  }

  protected override initManager(): void {
    this.followOpen({ '16.49': this._ask, '16.50': this._render, '16.54': this._ask });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { boxOwn, boxRank, boxRwd, listRank, tabType } = this._ui;
    boxOwn.visible = boxRwd.visible = tabType.visible = false;
    // The list takes the room of what isn't shown.
    boxRank.top = tabType.y - boxRank.parent!.y;
    listRank.bottom = 0;
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('16.50', {});
  }

  private _render({ infos }: pbClQueryChart): void {
    const { imgNull, listRank } = this._ui;
    listRank.visible = infos.length > 0;
    imgNull.visible = !infos.length;
    // The answer carries no places that are used here: its order is the ranking, so the first
    // entry becomes place 1.
    listRank.array = infos.slice(0, MOST).map((info, i) => ({ ...info, index: i + 1 }));
  }
}
