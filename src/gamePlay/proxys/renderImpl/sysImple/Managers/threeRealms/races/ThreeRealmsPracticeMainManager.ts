import type { PointerInput } from '#engine';
import { RDType, SysRef } from '#game';
import { xianmenglianxi1UI } from '#views';
import { ThreeRealmsAwardTip } from '../honours/ThreeRealmsAwardTip';
import { neighbours } from '../neighbours';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { RaceEntrance } from './RaceEntrance';
import { ThreeRealmsPracticeCanSaiMingDanTip } from './ThreeRealmsPracticeCanSaiMingDanTip';
import { ThreeRealmsPracticeOtherData } from './ThreeRealmsPracticeOtherData';

const SEASON_RUNS = 68202038;

/** The entrance of the practice, which is held when no season runs. */
export class ThreeRealmsPracticeMainManager extends RaceEntrance<xianmenglianxi1UI> {
  static override readonly FUN_ID = 209;

  constructor() {
    super(xianmenglianxi1UI);
  }

  protected override get data() {
    return ThreeRealmsPracticeOtherData;
  }
  protected override get isActive(): boolean {
    return ThreeRealmsInfo.isPractice;
  }
  protected override get other() {
    return { entrance: SysRef.threeRealmsMainManager, words: SEASON_RUNS };
  }
  protected override get redDot(): number {
    return RDType.THREEREALMS_PRACTICE_RED;
  }
  protected override get sign() {
    const view = neighbours.actEntranceManager.uiLoader?.view;
    return view ? { image: view.sanjieTimePracticeImage, label: view.labTiemrPractice } : null;
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    this.tapped(event.target.name, {
      btnRwd: () => ThreeRealmsAwardTip.getMe().open(null),
      btnList: () => ThreeRealmsPracticeCanSaiMingDanTip.getMe().open(null),
    });
  }
}
