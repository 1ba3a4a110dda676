import { CombatFieldBase, MapActType, SysRef } from '#game';
import { ThreeRealmsResultPanel } from '../honours/ThreeRealmsResultPanel';
import { neighbours } from '../neighbours';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';

const ACT = MapActType.THREEREALMS;

/** Where fights of a race are watched again; it leads back to the map. */
export class ThreeRealmsRecordField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(ACT, this);
    SysRef.combatChlgManager.registerChlgRetListener(ACT, this, this.handleChlgRet);
  }

  override get endOpenPanel() {
    return neighbours.threeRealmsMap ?? null;
  }

  override setCombatInfo(...fight: Parameters<CombatFieldBase['setCombatInfo']>): void {
    super.setCombatInfo(...fight);
    ThreeRealmsOtherData.isFromVideo = true;
  }

  protected override handleChlgFinish(): void {
    this.closeField();
  }

  override checkCloseFieldRelative(openPanel = true): void {
    if (SysRef.combatChlgManager.curField !== this) return;
    SysRef.funEntranceManager.changeUI2HomeMode();
    if (openPanel && neighbours.threeRealmsMap?.isGameOver) this._openEntrance();
  }

  closeField(): void {
    const { threeRealmsMap } = neighbours;
    const { enterBattleInfo } = ThreeRealmsInfo;
    if (threeRealmsMap?.isGameOver || !enterBattleInfo) {
      const isNews = threeRealmsMap?.isGameOver;
      this._openEntrance();
      // It has ended while they watched.
      if (isNews) ThreeRealmsResultPanel.getMe().open(null);
    } else {
      ThreeRealmsOtherData.isFromRecord = true;
      threeRealmsMap?.comeBack();
    }
    ThreeRealmsOtherData.isFromVideo = false;
  }

  private _openEntrance(): void {
    const { threeRealmsMainManager, threeRealmsPracticeMainManager } = SysRef;
    (ThreeRealmsInfo.isPractice ? threeRealmsPracticeMainManager : threeRealmsMainManager).openMe();
  }
}
