import { BtnID, ManagerBase, SendMsgTools, StrTools, SysRef, Texts, TplTable } from '#game';
import type { pbWechatHaoliSyncInfo } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { zhizunhaoliUI } from '#views';
import { ZSHLTpl } from './ZSHLTpl';

export interface ZSHLTier {
  readonly tpl: ZSHLTpl;
  readonly got: boolean;
}

/** Rewards for what is paid in a cycle, tier by tier. */
export class ZSHLManager extends ManagerBase<zhizunhaoliUI> {
  private _state: pbWechatHaoliSyncInfo | null = null;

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
    const { curround = 0, gotindexs = [] } = this._state ?? {};
    return TplTable.getTbl(ZSHLTpl)
      .getAll()
      .filter(({ round }) => round === curround)
      .map((tpl) => ({ tpl, got: gotindexs.includes(tpl.id) }));
  }

  protected override afterOpen(): void {
    this._render();
  }
  private _render(): void {
    this._ui.labRechargedRMB.text = StrTools.getLocalText(Texts.YUAN, [this.rechargeRMB]);
    this._ui.listTask.array = this._tiers;
  }
}
