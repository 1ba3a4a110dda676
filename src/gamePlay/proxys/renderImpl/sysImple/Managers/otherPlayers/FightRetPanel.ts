/*
 * Shows who won a friendly duel, with both players side by side, and closes itself after five
 * seconds. showPanel stores the result and opens; afterOpen then looks up the rival, draws, and
 * starts the countdown last. Closing stops the timer, disposes the effect and leaves the fight
 * field. Opening the statistics ends the countdown, so the panel stays until something else closes
 * it.
 */
import type { PointerInput } from '#engine';
import type { SkEffect } from '#game';
import {
  CombatStatisticsPanel,
  EventSoundRes,
  FeatureTool,
  ManagerBase,
  MapActType,
  MyLogicData,
  ResGetTools,
  SexType,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { pk8UI } from '#views';

const CLOSES_AFTER = 5000;
const CLOSES = 2591; // [s]秒后关闭
const WON = '1012';
const LOST = '1013';

/** How a friendly duel ended. */
export class FightRetPanel extends ManagerBase<pk8UI> {
  private _ret: Pick<pbQueryFightResultRet, 'win'> | null = null;
  private _effect: SkEffect | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(pk8UI);
  }

  showPanel(ret: Pick<pbQueryFightResultRet, 'win'>): void {
    this._ret = ret;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // Set once for all openings; a count that reaches 0 closes the panel.
    this._timer.timerListener = (ms) => {
      this._ui.labTime.text = TimerServer.formatSeconds(StrTools.getLocalText(CLOSES), ms);
      if (ms <= 0) this.closeMe();
    };
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    // The result holds no rival here, so the rival is taken from the duel's answer, looked up by
    // the player's own id. Without one the panel closes before anything is drawn.
    const rival = SysRef.playerInter.getfightInfo(MyLogicData.roleOnlyId)?.tardisplayinfo?.simpleinfo;
    if (!rival) {
      this.closeMe();
      return;
    }
    const win = !!this._ret?.win;
    SysRef.soundCtrl.playEffectSound(win ? EventSoundRes.SUCCESS : EventSoundRes.FAILED, true);
    _ui.labRivalName.text = StrTools.asWritten(rival.myname);
    _ui.labRivalLev.text = `${rival.lev}`;
    FeatureTool.setPortrait(_ui.imgRivalIcon, _ui.imgRivalBorder, rival.headId, rival.headframeid);
    _ui.labMyName.text = MyLogicData.name;
    _ui.labMyLev.text = `${MyLogicData.getLevel()}`;
    _ui.imgMyIcon.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(_ui.imgMyBorder, 0, true);
    // The rival's mark is the opposite of the player's: a win shows the rival's losing image.
    for (const image of [_ui.imgResultWin, _ui.imgMyResultWin, _ui.imgRivalResultLose]) image.visible = win;
    for (const image of [_ui.imgResultLose, _ui.imgMyResultLose, _ui.imgRivalResultWin]) image.visible = !win;
    // An effect from an earlier drawing has to go before the field is overwritten, or nothing
    // could dispose of it later.
    this._effect?.dispose();
    this._effect = ResGetTools.playSkEffect(_ui.boxEff, win ? WON : LOST, 'texiao', true);
    this._timer.startCount(CLOSES_AFTER);
  }

  protected override afterClose(): void {
    this._timer.stopCount();
    this._effect?.dispose();
    this._effect = null;
    SysRef.fightField.leave();
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target !== this._ui.btnStatus) return;
    const record = SysRef.combatChlgManager.getFieldByType(MapActType.FIGHT)?.lastChlgInfo;
    if (!record) return;
    // Who reads them decides when to go on.
    this._timer.stopCount();
    // Emptied so that the last count doesn't stay on the label.
    this._ui.labTime.text = '';
    CombatStatisticsPanel.getMe().showStatistics(record);
  }
}
