/*
 * Shows what one sweep of a pillar floor gives, and sends the request for it. A caller hands
 * showMe a Sweep, which is kept until afterOpen lists its rewards and the button reads its floor
 * and insid. The count comes from that record first, and from the swept field of MSG_INFO after
 * that.
 */
import type { ItemEntry } from '#game';
import { ManagerBase, UIStage } from '#game';
import { shenzhuzhidi2UI } from '#views';
import { PillarOpt } from './pillarRules';
import { SG_GodCastCmd } from './SG_GodCastCmd';

/** Nobody else can sweep. */
const FROM = '天柱特权每日赠送扫荡次数';

interface Sweep {
  readonly rwd: readonly ItemEntry[];
  readonly floor: number;
  readonly insid: number;
  /** Sweeps left today. */
  readonly cnt: number;
}

/** What a sweep of the floor gives. */
export class SG_GodCastWipePanel extends ManagerBase<shenzhuzhidi2UI> {
  private _sweep!: Sweep;

  constructor() {
    super(shenzhuzhidi2UI);
  }

  showMe(sweep: Sweep): void {
    // Set before openMe, since afterOpen fills the panel from it.
    this._sweep = sweep;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ [SG_GodCastCmd.MSG_INFO]: ({ swept }) => this._showLeft(swept) });
  }

  protected override initPanel(): void {
    const { btnSweep, labTip } = this._ui;
    UIStage.getMe().setFree(this);
    labTip.text = FROM;
    btnSweep.on('click', this, () => {
      const { floor, insid } = this._sweep;
      this.sendRpcNotice(SG_GodCastCmd.REQ_OPER, { opt: PillarOpt.SWEEP, floor, insid });
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listItem.array = this._sweep.rwd.map((ctn) => ({ ctn }));
    this._showLeft(this._sweep.cnt);
  }

  private _showLeft(count: number): void {
    const { btnSweep, imgTip, labCnt } = this._ui;
    labCnt.text = `${count}`;
    imgTip.visible = count > 0;
    // With a count of 1 the tip shows and the button works; at 0 or below the tip hides and the
    // button is disabled.
    btnSweep.disabled = count <= 0;
  }
}
