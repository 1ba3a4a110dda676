/*
 * Shows a result of free draws with a button to keep it, which appears once the hunt's stage has
 * reached the value in GamePlayTpl.
 */
import { GamePlayTpl, SendMsgTools, SysRef } from '#game';
import { askToKeepElement } from './askToKeep';
import { LitRetPanel } from './LitRetPanel';
import { FreeSummonCmd } from './SummonCmd';

const STAGE = 374; // 通过第几关后可以保留免费十鸣的结果（提示在说明里）
const TOO_EARLY = 2445; // 通关第&0&关后可以保留鸣钟结果
const LEFT = 243;
const MIDDLE = 375;

/** Ten that were drawn for nothing, and can be kept once the player has come far enough. */
export class FreeSummonRetPanel extends LitRetPanel {
  protected override readonly light = 1389;

  protected override initPanel(): void {
    this.setFree();
    this._ui.btnGet.on('click', this, this._keep);
  }

  protected override renderPanel(): void {
    const { btnClose, btnGet, htmlDesc } = this._ui;
    htmlDesc.innerHTML = this._desc;
    btnGet.visible = this._mayKeep;
    // Beside the keep button the close button stands at 243; alone it moves to 375.
    btnClose.x = btnGet.visible ? LEFT : MIDDLE;
  }

  private get _mayKeep(): boolean {
    return SysRef.autoHuntingManager.stageID >= GamePlayTpl.queryValueByID(STAGE);
  }

  private _keep(): void {
    // A callback from the opener comes first and is called without a question here, since
    // FreeSummonManager's already asks. Without one, the panel asks by itself and sends the pool
    // it was opened with.
    const { _callBack, _mapActType: thetype } = this;
    if (!this._mayKeep) SendMsgTools.messageLocalText(TOO_EARLY, [GamePlayTpl.queryValueByID(STAGE)]);
    else if (_callBack) _callBack();
    else askToKeepElement(() => this.sendRpcNotice(FreeSummonCmd.REQ_GET, { thetype }));
  }
}
