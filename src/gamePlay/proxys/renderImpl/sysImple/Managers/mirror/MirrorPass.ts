import { RewardBaseManager } from '#game';

/** The pass of the mirror game: it is never sold, and has a free side alone. */
export class MirrorPass extends RewardBaseManager {
  override renderView(): void {
    super.renderView();
    this._ui.boxPaid.visible = this._ui.btnAct.visible = false;
  }
}
