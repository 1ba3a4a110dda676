/*
 * Keeps the server's last state of the cycle and derives the tiers, the entrance button and the
 * countdown from it. A '28.102' notice replaces the state and redraws an open panel. The cells
 * send the claims; '28.103' only reports errors, so a tier shows as claimed with the next
 * '28.102'.
 */
import {
  BtnID,
  ManagerBase,
  MyLogicData,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
} from '#game';
import type { pbWechatHaoliSyncInfo } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { zhizunhaoliUI } from '#views';
import { ZSHLTpl } from './ZSHLTpl';

/** Seconds that a cycle lasts. */
const CYCLE = 7 * 24 * 3600;

export interface ZSHLTier {
  readonly tpl: ZSHLTpl;
  readonly got: boolean;
}

/** Rewards for what is paid in a cycle, tier by tier. */
export class ZSHLManager extends ManagerBase<zhizunhaoliUI> {
  private _state: pbWechatHaoliSyncInfo | null = null;
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zhizunhaoliUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '28.102': (state) => {
        this._state = state;
        // Tiers not yet reached also keep the entrance; it goes once all tiers of the round are
        // claimed.
        const isOffered = PfApi.getMe().wxApp && this._tiers.some(({ got }) => !got);
        SysRef.actEntranceManager.setBtnState(BtnID.ZSHL, isOffered, this);
        if (this.isOpen) this._render();
      },
      '28.103': ({ errcode }) => errcode && SendMsgTools.msgByOper('28.103', errcode),
    });
  }

  /** In yuan. */
  get rechargeRMB(): number {
    return this._state?.currechargermb ?? 0;
  }

  private get _tiers(): ZSHLTier[] {
    // The table holds tiers of several rounds: with curround 2, those of round 1 are left out.
    const { curround = 0, gotindexs = [] } = this._state ?? {};
    return TplTable.getTbl(ZSHLTpl)
      .getAll()
      .filter(({ round }) => round === curround)
      .map((tpl) => ({ tpl, got: gotindexs.includes(tpl.id) }));
  }

  protected override initPanel(): void {
    this._clock.timerListener = (rest) => {
      this._ui.labRest.text = TimerServer.getActivityShowText(rest);
    };
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override afterClose(): void {
    this._clock.stopCount();
  }

  private _render(): void {
    const { roundstarttime = 0 } = this._state ?? {};
    // The start is in seconds and the server's clock in milliseconds. A start of 1000 ends at
    // 605,800,000; at 605,000,000 there are 800,000 left. A cycle that is over gives 0, not a
    // negative rest.
    this._clock.startCount(Math.max(0, 1000 * (roundstarttime + CYCLE) - MyLogicData.data.srvSysMS));
    this._ui.labRechargedRMB.text = StrTools.getLocalText(Texts.YUAN, [this.rechargeRMB]);
    this._ui.listTask.array = this._tiers;
  }
}
