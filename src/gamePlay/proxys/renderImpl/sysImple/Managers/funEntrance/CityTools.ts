import { timer } from '#engine';
import { SendMsgTools, TplTable } from '#game';
import type { zhujiemian1UI } from '#views';
import { managerOf, neighbours } from './neighbours';
import { openPanel } from './openPanel';
import { StageRwdAdTpl } from './StageRwdAdTpl';

/** Ms that a recording must last before it can end. */
const SHORTEST = 3000;
const TOO_SHORT = 2092; // 录制时间太短，再多录一会儿吧

/** Entries that are needed now and then, unfolded by a button. Some hosts bring more than others. */
export class CityTools {
  /** When the recording began; null while none runs. */
  private _rcdSTime: number | null = null;

  constructor(
    private readonly _ui: zhujiemian1UI,
    private _treaAdCnt: number,
    private _stagesPassed: number,
  ) {
    this.BoxLDVis = false;
    const { btnRecord, btnGameClub, btnActNotice } = _ui;
    btnRecord.visible = neighbours.recordManager?.isOffered ?? false;
    btnGameClub.visible = neighbours.gameClubManager?.isOffered ?? false;
    btnActNotice.visible = !!neighbours.activityNotice;
    this.refreshTreaVis();
  }

  get BoxLDVis(): boolean {
    return this._ui.boxLD.visible;
  }
  set BoxLDVis(unfolded: boolean) {
    this._ui.boxLD.visible = unfolded;
    // They take its place, so that no building loses its name.
    this._ui.boxChat.visible = !unfolded;
    // Up, or down again.
    this._ui.btnExpend.rotation = unfolded ? 90 : -90;
  }

  /** True when the button is one of these. */
  follow(button: string): boolean {
    if (button === 'btnExpend') this.BoxLDVis = !this.BoxLDVis;
    else if (button === 'btnRecord') this._record();
    else if (button === 'btnGameClub') neighbours.gameClubManager?.showMe();
    else if (button === 'btnActNotice') neighbours.activityNotice?.open({});
    else if (button === 'boxAdEff') openPanel(managerOf('actADTipPanel'));
    else return false;
    return true;
  }

  setRcding(on: boolean): void {
    this._rcdSTime = on ? timer.now : null;
  }

  /** So many advertisements were watched for passed stages. */
  watched(count: number): void {
    this._treaAdCnt = count;
    this.refreshTreaVis();
    if (neighbours.actADTipPanel?.isOpen) neighbours.actADTipPanel.refreshPanel();
  }

  passed(stages: number): void {
    this._stagesPassed = stages;
    this.refreshTreaVis();
  }

  /** The next advertisement shows once its stages are passed. */
  refreshTreaVis(): void {
    const next = TplTable.getTbl(StageRwdAdTpl).getAll()[this._treaAdCnt];
    this._ui.boxAdEff.visible =
      (neighbours.actADTipPanel?.isOffered ?? false) && !!next && next.reqStage <= this._stagesPassed;
  }

  private _record(): void {
    const { recordManager } = neighbours;
    if (this._rcdSTime === null) openPanel(recordManager ?? null);
    else if (timer.now - this._rcdSTime > SHORTEST) recordManager?.stopRecord();
    else SendMsgTools.messageLocalText(TOO_SHORT);
  }
}
