/*
 * Keeps the sum that 2.158 reports for the day and shows it above the rebate tiers. The sum is
 * stored whether or not the panel is open: an open panel is drawn again at once, a closed one when
 * it opens. The countdown starts with the opening and stops with the closing.
 */
import { BtnID, ManagerBase, MyLogicData, SysRef, TimerCountMode, TimerServer, TplTable } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { huodongzi28UI } from '#views';
import { DRFLTpl } from './DRFLTpl';
import { restOfDay } from './restOfDay';

/** What some channels give back for the payments of a day. The customer service hands it out. */
export class DRFLManager extends ManagerBase<huodongzi28UI> {
  /** Today's payments, in yuan. */
  dayRMB = 0;
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(huodongzi28UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '2.47': () => SysRef.actEntranceManager.setBtnState(BtnID.DRFL, !!GameArgs.args.pfDRFL, this),
      '2.158': ({ rmb }) => {
        this.dayRMB = rmb;
        if (this.isOpen) this._render();
      },
      '28.29': () => {
        // The sum belongs to one day, so the next starts from zero.
        this.dayRMB = 0;
        this.closeMe();
      },
    });
  }

  protected override initPanel(): void {
    this._clock.timerListener = (_, text) => {
      this._ui.labTime.text = text;
    };
  }
  protected override afterOpen(): void {
    this._clock.startCount(restOfDay(MyLogicData.data.srvSysMS));
    this._render();
  }
  protected override afterClose(): void {
    this._clock.stopCount();
  }

  private _render(): void {
    this._ui.labDayRecharge.text = PfApi.getMe().rmb2PFMoneyDesc(this.dayRMB, false);
    // The rows read dayRMB from this manager, so the list is assigned again although the tiers
    // stay the same.
    this._ui.listTask.array = TplTable.getTbl(DRFLTpl).getAll();
  }
}
