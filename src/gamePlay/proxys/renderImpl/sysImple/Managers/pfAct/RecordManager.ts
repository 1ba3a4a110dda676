/*
 * Offers recording where the host has a recorder, starts it from the panel and passes the finished
 * clip to RecordSharePanel. Control goes from the button through _record to the host, and comes
 * back in the callbacks that _listen registers.
 */
import { ManagerBase, RDBinder, RDType, StrTools, SysRef, showInRow, TplTable } from '#game';
import { Logger } from '#src/kelto/tools/log/Logger';
import { PfApi } from '#src/pf/PfApi';
import { fenxiangUI } from '#views';
import { PFActTpl } from './PFActTpl';
import { RecordSharePanel } from './RecordSharePanel';

const REWARD = 112;
const CHANCES = 2500; // 已领取次数：&0&
/** Seconds. */
const LONGEST = 300;

/** Records a clip of the game, where the host can, and rewards who shares it. */
export class RecordManager extends ManagerBase<fenxiangUI> {
  /**
   * The callbacks stay registered for later clips; without this flag each new recording would
   * register them again.
   */
  private _isListening = false;

  constructor() {
    super(fenxiangUI);
  }

  protected override initManager(): void {
    this.follow({ '2.47': () => RDBinder.invite(this, RDType.RECORD, this.isOffered) });
  }

  get isOffered(): boolean {
    return PfApi.getMe().recorder !== null;
  }
  override beforeOpen(): boolean {
    return this.isOffered;
  }

  private get _tpl(): PFActTpl | null {
    return TplTable.getTbl(PFActTpl).getTplInfo(REWARD);
  }

  protected override initPanel(): void {
    showInRow(this._ui.listRwd, SysRef.vipServiceManager.itemsOf(this._tpl));
    this._ui.btnRecord.on('click', this, this._record);
  }

  protected override afterOpen(): void {
    // With one claim so far and a param of 3 this reads "1/3"; without a row in the table the
    // second number is 0.
    const chances = `${SysRef.vipServiceManager.rwdGotNum(REWARD)}/${this._tpl?.param ?? 0}`;
    this._ui.labChance.text = StrTools.getLocalText(CHANCES, [chances]);
  }

  private _record(): void {
    this.closeMe();
    // Comes before start, so that the callbacks are in place when the recording begins.
    this._listen();
    PfApi.getMe().recorder?.start({ duration: LONGEST, isMarkOpen: false });
  }

  private _listen(): void {
    const { recorder } = PfApi.getMe();
    if (this._isListening || !recorder) return;
    this._isListening = true;
    recorder.onStart(() => {
      Logger.getMe().debug('录屏开始');
      SysRef.actEntranceManager.setRcding(true);
    });
    recorder.onStop(({ videoPath }) => {
      SysRef.actEntranceManager.setRcding(false);
      if (this._tpl) RecordSharePanel.getMe().showShare(videoPath, this._tpl);
    });
  }

  /**
   * Only asks the host to stop. The entrance and the share panel follow when onStop reports the
   * clip.
   */
  stopRecord(): void {
    PfApi.getMe().recorder?.stop();
  }
}
