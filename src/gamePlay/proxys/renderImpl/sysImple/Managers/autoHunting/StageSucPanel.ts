import type { PointerInput } from '#engine';
import { AutoHuntingTpl, ChlgSucPanel, GamePlayTpl, StrTools, SysRef, TimerServer } from '#game';
import { neighbours } from './neighbours';

const BACK = 1760; // 返回
const CLOSES = 1007; // 秒后关闭
const GOES_ON = 1008; // 秒后继续
/** From this stage on the next boss follows by itself. */
const PRACTICE = 830; // 从第几关起自动挑战下一关
/** Beside the middle, where two buttons stand. */
const ASIDE = 180;

/** A stage is cleared: the player fights the next boss, or goes back to the hunt. */
export class StageSucPanel extends ChlgSucPanel {
  private _chlgNext = false;

  constructor() {
    super();
    this._practiceFloor = GamePlayTpl.queryValueByID(PRACTICE);
  }

  /** Not before the guide has spoken of what the stage has brought. */
  protected override get btnConfirmVisible(): boolean {
    const guide = AutoHuntingTpl.queryByID(SysRef.autoHuntingManager.stageID - 1)?.finishGuideID;
    const isGuided = !!guide && !!neighbours.guideManager && !SysRef.othersManager.checkGuide(guide);
    return !isGuided && super.btnConfirmVisible && SysRef.adventureManager.hasBoss;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._back2Sys = false;
    this._ui.btnClose.label = StrTools.getLocalText(BACK);
  }

  protected override afterOpen(): void {
    this._chlgNext = false;
    super.afterOpen();
  }

  protected override renderPanel(): void {
    const { awardBox, boxHuntInfo, boxMapType, btnClose, btnConfirm } = this._ui;
    const { btnConfirmVisible } = this;
    btnConfirm.visible = btnConfirmVisible;
    btnClose.centerX = btnConfirmVisible ? -ASIDE : 0;
    super.renderPanel();
    boxMapType.visible = false;
    awardBox.visible = this.awardInfo !== null;
    boxHuntInfo.bottom = this.awardInfo ? 30 : 100;
  }

  /** Some stages wait for the player. */
  protected override setTimer(): void {
    if (AutoHuntingTpl.queryByID(SysRef.autoHuntingManager.stageID - 1)?.jump) super.setTimer();
    else this._ui.labCloseCD.text = '';
  }

  protected override cd4Close(rest: number): void {
    const { btnConfirm, labCloseCD } = this._ui;
    // Nobody who has left sees one window after another.
    const goesOn =
      SysRef.stageField.isOpen &&
      this._practiceFloor <= SysRef.huntHeadManager._stageID &&
      btnConfirm.visible &&
      !SysRef.adventureManager.wantsLineUp;
    const format = `[s]${StrTools.getLocalText(goesOn ? GOES_ON : CLOSES)}`;
    labCloseCD.text = TimerServer.formatSeconds(format, rest);
    labCloseCD.centerX = goesOn ? ASIDE : 0;
    if (rest > 0) return;
    if (goesOn) this._goOn();
    else this.closeMe();
  }

  protected override mouse_click(event: PointerInput): void {
    const { btnBack, btnClose, btnConfirm } = this._ui;
    if (event.target === btnConfirm) this._goOn(true);
    else if (event.target === btnClose || event.target === btnBack) this.closeMe();
    else super.mouse_click(event);
  }

  protected override afterClose(): void {
    const { stageField } = SysRef;
    // The field stays for the next boss.
    if (this._chlgNext) stageField.open2Combat = stageField.isOpen;
    else super.afterClose();
  }

  /** Who asks for it sees the next boss from the city, too; else it is fought while they do other things. */
  private _goOn(isAsked = false): void {
    const { adventureManager, stageField } = SysRef;
    // A line-up is made at the hunt: whoever thinks better of it doesn't stand on an empty field.
    this._chlgNext = !adventureManager.wantsLineUp;
    this.closeMe();
    if (isAsked) stageField.open2Combat = true;
    adventureManager.reqChlgBoss();
  }
}
