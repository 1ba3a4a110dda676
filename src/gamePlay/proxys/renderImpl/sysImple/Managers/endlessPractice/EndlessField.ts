import type { InsTpl, ManagerBase } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, ItemTool, MapActType, ModeField, SendMsgTools, SysRef } from '#game';
import type { pbQueryFightResult, pbQueryFightResultRet } from '#netData';
import { BuffRwdPanel } from './BuffRwdPanel';
import { EC_OTHERDAY, EC_SUCC_BUFF } from './EndlessCmd';

/** Where the waves of the endless trial are fought, one after the other. */
export class EndlessField extends ModeField {
  /** The player has left in the middle of a wave: the next one waits. */
  private _leaves = false;

  protected override get playsType(): number {
    return MapActType.ENDLESS_PRACTICE;
  }
  protected override get home(): ManagerBase {
    return SysRef.endlessManager;
  }

  protected override handleChlgStart(): void {
    this._leaves = false;
    // A replay is of another wave, perhaps of another player.
    if (!this.isWatched) BuffRwdPanel.getMe().openMe();
  }

  override finishChlg(noCombat = false): void {
    this._leaves = SysRef.combatInfoManager.disContinue;
    super.finishChlg(noCombat);
  }

  /** Whoever doesn't give up goes on to the next wave. */
  protected override resultRequest(fighttype: number, givesUp: boolean): Partial<pbQueryFightResult> {
    return { Giveup: Number(givesUp), fighttype };
  }

  protected override afterClose(): void {
    super.afterClose();
    BuffRwdPanel.getMe().closeMe();
  }

  /** True goes on here: the next blessing comes by itself. */
  override handleChlgRet({ items, thecode, win }: pbQueryFightResultRet, { id }: InsTpl): boolean {
    if (thecode === EC_OTHERDAY) SendMsgTools.message('新的一天开始了，昨日的路先走到这里');
    if (thecode === EC_SUCC_BUFF && !this._leaves) {
      this.sendRpcNotice('13.5');
      return true;
    }
    if (thecode !== 0) return false;
    const rwds = items.flatMap(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`));
    if (win || rwds.length) ChlgRwdPanel.getMe().showPanel({ rwds }, this.playsType, false, id);
    else ChlgFailPanel.getMe().showPanel(this.playsType, id);
    return false;
  }
}
