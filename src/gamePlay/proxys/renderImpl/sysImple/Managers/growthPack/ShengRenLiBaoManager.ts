import { SysRef } from '#game';
import { SanXiLiBaoManager } from './SanXiLiBaoManager';

/** Line-ups of the late game. */
const PAGE = 3;

/** Packs for those who are about to ascend, with advice on their line-ups. */
export class ShengRenLiBaoManager extends SanXiLiBaoManager {
  protected override get isShowGongLue(): boolean {
    return true;
  }

  protected override openStrategy(): void {
    SysRef.cardRecommTeamPanel.showPanel(PAGE);
  }
}
