import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { ModelBox } from '#src/script/ModelBox';
import { MapActType } from '../../Others/MapActType';
import type { Fighter } from '../FightRecord';
import { ChlgSucPanel } from './ChlgSucPanel';

/** The line-up that hunts. */
const MAIN = 0;

const modelOf = ({ feature }: Fighter): number => feature[0] ?? 0;

/** A victory without anything to read: it leads back by itself. */
export class ChlgSucRetPanel extends ChlgSucPanel {
  protected override renderPanel(): void {
    super.renderPanel();
    const { awardBox, boxHuntInfo, boxMapType, btnBack, btnClose, btnConfirm } = this._ui;
    for (const part of [awardBox, boxHuntInfo, boxMapType, btnClose, btnConfirm]) part.visible = false;
    btnBack.visible = true;
    this._showTeam();
  }

  /** Who has won stands here, from side to side. */
  private _showTeam(): void {
    const { boxTeam } = this._ui;
    const record = SysRef.combatChlgManager.getFieldByType(this._mapActType)?.lastChlgInfo;
    const models = record
      ? record.carobjs.filter(({ cardpos, isplayerteam }) => isplayerteam && !CretType.isDaofa(cardpos)).map(modelOf)
      : SysRef.cardFormatManager.getCardsOfType(MAIN).map(({ Tpl }) => Tpl?.sceneModel ?? 0);
    boxTeam.visible = true;
    boxTeam.children.forEach((place, i) => {
      place.visible = i < models.length;
      if (!place.visible) return;
      place.x = (boxTeam.width * (i + 0.5)) / models.length;
      place.getComponent(ModelBox)?.show(models[i]);
    });
  }

  protected override cd4Close(t: number): void {
    const { labCloseCD } = this._ui;
    labCloseCD.centerX = 0;
    labCloseCD.text = TimerServer.formatSeconds(StrTools.getLocalText(Texts.CLOSES_IN), t);
    if (t > 0) return;
    const goesOn = this._practiceFloor <= SysRef.huntHeadManager._stageID;
    if (this._mapActType !== MapActType.DOMAIN && goesOn) this._back2Sys = false;
    this.closeMe();
  }
}
