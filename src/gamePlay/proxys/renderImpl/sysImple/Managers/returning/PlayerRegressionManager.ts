import type { Sprite } from '#engine';
import type { ManagerBase } from '#game';
import { BtnID, PageFrame, RDBinder, SendMsgTools, SysRef, tellShort, WealthType } from '#game';
import type { stOAReturnOnline } from '#netData';
import { huiguizhuUI } from '#views';
import { PlayerRegressionZL } from './PlayerRegressionZL';

/** Red dots of its pages follow its own, by their types. */
/** What the server answers. */
const TOO_DEAR = 6;
const RETURN_DOT = 67642000;

/** Welcomes a player who was away for long. */
export class PlayerRegressionManager extends PageFrame<huiguizhuUI> {
  readonly RdType = RETURN_DOT;
  protected override readonly bar = 'listTab';
  private _state: stOAReturnOnline = { isopen: false, reddot: [] };

  constructor() {
    super(huiguizhuUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.29': this.closeMe,
      '28.129': this._told,
      '28.131': ({ errcode, type }) => {
        if (errcode === TOO_DEAR) tellShort(WealthType.YB);
        else SendMsgTools.msgByOper('28.131', errcode);
        if (!errcode) this.sendRpcNotice('28.130', { type });
      },
    });
  }

  /** The player has come back, and hasn't been here for long since. */
  get isWelcome(): boolean {
    return this._state.isopen;
  }

  private _told(state: stOAReturnOnline): void {
    this._state = state;
    SysRef.actEntranceManager.setBtnState(BtnID.PLAYERREGRESSION, state.isopen, this);
    for (const { hasdot, subid } of state.reddot) this.setSubActTip(subid, state.isopen && hasdot !== 0);
    if (!state.isopen) this.closeMe();
  }

  /** A page has something to claim. */
  setSubActTip(type: number, on: boolean): void {
    RDBinder.sendTip(this, RETURN_DOT + type, on);
    RDBinder.leadTo(RETURN_DOT + type, RETURN_DOT);
  }

  /** The pass brings a window of its own, which leaves the tabs free. */
  protected override boxFor(page: ManagerBase): Sprite {
    return page instanceof PlayerRegressionZL ? this._ui.boxAct : super.boxFor(page);
  }
}
