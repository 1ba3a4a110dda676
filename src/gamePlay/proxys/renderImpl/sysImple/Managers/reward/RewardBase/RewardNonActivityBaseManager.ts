/*
 * Adapts the reward pass base to passes that hang on no event: they count as open at all times,
 * and refreshJueWeiMsg drives both their check and their drawing. The red dot state runs through
 * sendRed, which keeps a copy for tip on its way to RDBinder.
 */
import type { View } from '#engine';
import { RDBinder } from '#src/gamePlay/proxys/renderImpl/sysImple/RDBinder';
import { RDType } from '#src/gamePlay/proxys/renderImpl/sysImple/RDType';
import type { PassRow } from '../PassRow';
import { RewardBaseManager } from './RewardBaseManager';

/** A reward pass that belongs to no event. */
export class RewardNonActivityBaseManager extends RewardBaseManager {
  private _tip = false;

  static override getRDType(kind: number): number {
    return RDType.genType(RewardBaseManager.FUN_ID, kind, 1);
  }

  constructor(rewardType: number, uiClass?: new () => View) {
    super(0, 0, rewardType, null, uiClass);
  }

  protected override register(): void {
    this.follow({ refreshJueWeiMsg: this._checkLater });
    this.followOpen({ refreshJueWeiMsg: this.renderView });
  }

  override get activityIsOpen(): boolean {
    return true;
  }

  /** The last red dot, for those who show it elsewhere as well. */
  get tip(): boolean {
    return this._tip;
  }

  /** The row with this threshold. */
  getListInfoByType(kind: number, value: number): PassRow | null {
    return this.getListArrByType(kind).find(({ tpl }) => tpl.con === value) ?? null;
  }

  protected override sendRed(isOn: boolean): void {
    // Stored before it is sent, so whatever reads tip during sendTip already gets the new state.
    this._tip = isOn;
    // The class is named here, so a subclass with a getRDType of its own still sends this dot.
    RDBinder.sendTip(this, RewardNonActivityBaseManager.getRDType(this.rewardType), isOn);
  }

  protected override showState(): void {}
}
