import { GamePlayTpl, ManagerBase, StrTools, SysRef, Texts, UIStage, UITools } from '#game';
import type { pbSyncCostYBRewardInfo } from '#netData';
import { fushen1UI } from '#views';
import type { LuckGodTpl } from './LuckGodTpl';
import { RATE } from './luckGodRules';

const WORDS = 1208; // 活动期间累计消耗鸣玉，可以领取以下奖励：
/** Global parameter: how much jade must be bought. */
const NEED = 67020001; // 神话赏要求的充值鸣玉
/** The text that says so. */
const NEED_WORDS = 67020001; // 充值满&0&元，即可领取

/** Rewards for those who have bought enough jade besides. */
export class MythLuckGodPanel extends ManagerBase<fushen1UI> {
  private _data: Pick<pbSyncCostYBRewardInfo, 'costyb' | 'rechargeyb'> = { costyb: 0, rechargeyb: 0 };
  private _rows: readonly LuckGodTpl[] = [];
  private _log: readonly number[] = [];

  constructor() {
    super(fushen1UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** With `refresh` it shows them only if it is open. `log` names the rows that were claimed. */
  showPanel(data: typeof this._data, rows: readonly LuckGodTpl[], log: readonly number[], refresh = false): void {
    this._data = data;
    this._rows = rows;
    this._log = log;
    if (!refresh) this.openMe();
    else if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.htmlDesc.innerHTML = StrTools.formatHTMLById(WORDS);
    UITools.bindListScrollTip(this._ui.listItem, this._ui.imgTipNext, null, true);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { costyb, rechargeyb } = this._data;
    const { rmbEnough } = SysRef.tfyManger.LuckGod;
    this._ui.labCharge.text = StrTools.getLocalText(Texts.YUAN, [rechargeyb / RATE]);
    this._ui.labNeed.text = rmbEnough
      ? ''
      : StrTools.getLocalText(NEED_WORDS, [GamePlayTpl.queryValueByID(NEED) / RATE]);
    this._ui.listItem.array = this._rows.map(({ cost, id, rwd }) => ({
      cost,
      costyb,
      id,
      rwd,
      hasGet: this._log.includes(id),
      canGet: costyb >= cost && rmbEnough,
    }));
  }
}
