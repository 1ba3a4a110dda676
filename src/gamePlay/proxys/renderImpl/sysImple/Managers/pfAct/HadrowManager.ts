/*
 * Compares what was paid with the tiers of a rebate that runs on the server's first days, and
 * lights the entry and its dot. The state from 2.157 tells the total and the claimed tiers; the
 * tiers are worked out anew from it at each use, so nothing else has to be kept in step.
 * checkButton runs on each event that can change the outcome and closes the panel once the time is
 * over.
 */
import {
  afterTables,
  BtnID,
  ManagerBase,
  MyLogicData,
  RDBinder,
  ReChargeData,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type { pbQueryPellumarRebateRet } from '#netData';
import { wechat11UI } from '#views';
import { HadrowTpl } from './HadrowTpl';
import { restOfDay } from './restOfDay';

const FUNCTION = 137;
const DOT = 417;
/** Server days that it runs. */
const DAYS = 2;

export interface HadrowTier {
  readonly tpl: HadrowTpl;
  readonly got: boolean;
  /** It can be claimed. */
  readonly tip: boolean;
}

/** Rewards for all that was paid in a server's first two days. */
export class HadrowManager extends ManagerBase<wechat11UI> {
  private _state: pbQueryPellumarRebateRet | null = null;
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(wechat11UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '2.157': (state) => {
        this._state = state;
        if (this.isOpen) this._render();
        this.checkButton();
      },
      '2.47': this.checkButton,
      '28.29': this.checkButton,
      updateChargeData: this.checkButton,
    });
  }

  /** In yuan. */
  get rechargeRMB(): number {
    // A total of 0 falls back to the local charge data just as a missing state does. With a Total
    // of 1000 and a rate of 10, that gives 100.
    return this._state?.totalrmb || SysRef.reChargeData.Total / ReChargeData.PfYBRate;
  }

  get isOn(): boolean {
    const { openSrvDay } = MyLogicData.data;
    // Day 0 and below are ruled out explicitly, as they would pass the upper bound.
    return SysRef.funcopenManager.sysAvailable(FUNCTION) && openSrvDay > 0 && openSrvDay <= DAYS;
  }
  override beforeOpen(): boolean {
    return this.isOn;
  }

  checkButton(): void {
    const { isOn } = this;
    this._light();
    SysRef.actEntranceManager.setBtnState(BtnID.HADROW, isOn, this);
    if (!isOn) this.closeMe();
  }

  private readonly _light = afterTables((): void => {
    RDBinder.sendTip(this, DOT, this.isOn && this._tiers.some(({ tip }) => tip));
  });

  private get _tiers(): HadrowTier[] {
    // Tiers are bits, of which there are more than a number holds.
    const claimed = BigInt(this._state?.rebate_got ?? 0);
    return TplTable.getTbl(HadrowTpl)
      .getAll()
      .map((tpl) => {
        // The id is the position of the bit: if claimed is 5, ids 0 and 2 are got and id 1 isn't.
        const got = (claimed & (1n << BigInt(tpl.id))) !== 0n;
        return { tpl, got, tip: !got && this.rechargeRMB >= tpl.reqRMB };
      });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._clock.timerListener = (rest) => {
      this._ui.labRestT.text = TimerServer.getActivityShowText(rest);
    };
  }
  protected override afterOpen(): void {
    const { openSrvDay, srvSysMS } = MyLogicData.data;
    // The second argument is the number of days left after today: 1 on the first day, 0 on the
    // second.
    this._clock.startCount(restOfDay(srvSysMS, DAYS - openSrvDay));
    this._render();
  }
  protected override afterClose(): void {
    this._clock.stopCount();
  }

  private _render(): void {
    this._ui.labRechargedRMB.text = StrTools.getLocalText(Texts.YUAN, [this.rechargeRMB]);
    this._ui.listTask.array = this._tiers;
  }
}
