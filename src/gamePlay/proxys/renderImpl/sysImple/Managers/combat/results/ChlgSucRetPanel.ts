/*
 * Reduces the inherited victory panel to a way back, a countdown and the statistics button.
 * Opening, entrance and closing stay those of ChlgSucPanel; only the visible parts and the end of
 * the countdown differ.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { MapActType } from '../../Others/MapActType';
import { ChlgSucPanel } from './ChlgSucPanel';

/** Height of the band below those who have won. */
const LOW = 90;

/** A victory without anything to read: it leads back by itself. */
export class ChlgSucRetPanel extends ChlgSucPanel {
  protected override renderPanel(): void {
    super.renderPanel();
    const { awardBox, boxHuntInfo, boxMapType, boxResult, btnBack, btnClose, btnConfirm, imgBurst } = this._ui;
    // Has to follow the super call, which shows boxMapType again. With these parts hidden,
    // showTween skips rewards and experience, and btnBack comes at 1000 ms.
    for (const part of [awardBox, boxHuntInfo, boxMapType, btnClose, btnConfirm]) part.visible = false;
    btnBack.visible = true;
    boxResult.height = LOW;
    imgBurst.visible = false;
  }

  protected override cd4Close(t: number): void {
    const { labCloseCD } = this._ui;
    labCloseCD.centerX = 0;
    labCloseCD.text = TimerServer.formatSeconds(StrTools.getLocalText(Texts.CLOSES_IN), t);
    if (t > 0) return;
    const goesOn = this._practiceFloor <= SysRef.huntHeadManager._stageID;
    // Battles of the DOMAIN type leave _back2Sys as it is, whatever the stage.
    if (this._mapActType !== MapActType.DOMAIN && goesOn) this._back2Sys = false;
    this.closeMe();
  }
}
