/*
 * Shows a peach in the general challenge panel and starts the battle with its guard. `openPeach`
 * dresses the peach up as a floor and carries it along, so that `challenge` can later read which
 * tree and peach to ask for.
 */
import type { ShownFloor } from '#game';
import { CardFormatType, ChallengePanel, SysRef } from '#game';
import { PeachCmd } from './PeachCmd';
import type { PeachTpl } from './PeachTpl';

interface GuardedPeach extends ShownFloor {
  readonly peach: PeachTpl;
}

/** A peach before the battle with its guard. */
export class PeachChaPanel extends ChallengePanel<GuardedPeach> {
  protected override get teamFormatIDs(): readonly number[] {
    // The hunting line-up is the only one used.
    return [CardFormatType.HUNT];
  }
  protected override get formatType(): number {
    return CardFormatType.HUNT;
  }

  openPeach(peach: PeachTpl): void {
    const { insId, order, rawrwd } = peach;
    const state = { index: order, com: false, curFloor: true, teams: [{ insID: insId, power: 0 }] };
    // The same reward serves for the first and for later wins.
    this.showPanel({ ...state, first4Com: rawrwd, rwd4Com: rawrwd, peach });
  }

  protected override renderPanel(): void {
    super.renderPanel();
    const { labFloor, labTip } = this._ui;
    // A peach of order 3 reads 第3颗.
    labFloor.text = `第${this._floor.index}颗`;
    labTip.text = '摘下可得';
  }

  protected override challenge(): void {
    const { order, treeIndex } = this._floor.peach;
    const asked = { treeindex: treeIndex, peachindex: order };
    // The request is handed to `peachField` as a callback, and the panel closes without waiting
    // for it.
    SysRef.peachField.challenge(() => this.sendRpcNotice(PeachCmd.REQ_CHA, asked));
    this.closeMe();
  }

  /** Saving the line-up begins the battle. */
  protected override wipe(): void {
    SysRef.cardFormatManager.openID(CardFormatType.HUNT, () => this.challenge(), null, true);
  }
}
