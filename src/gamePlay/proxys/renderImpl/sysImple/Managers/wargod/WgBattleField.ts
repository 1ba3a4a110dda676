import { ContestField, SysRef } from '#game';
import { ACT } from './tournamentRules';
import { WbBetInfoTip } from './WbBetInfoTip';
import { WgBattleGroupTip } from './WgBattleGroupTip';
import { WgBattleRecsTip } from './WgBattleRecsTip';
import { WgBattleRecTip } from './WgBattleRecTip';

/** Where fights of the tournament are watched again. */
export class WgBattleField extends ContestField {
  protected get act(): number {
    return ACT;
  }

  override get endOpenPanel() {
    return SysRef.wbInfoManager;
  }

  /** Lists that led to a fight lie above the page again. */
  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    super.handleChlgFinish(isOpenWhenFinish);
    const lists = [WgBattleGroupTip.getMe(), WgBattleRecsTip.getMe(), WbBetInfoTip.getMe(), WgBattleRecTip.getMe()];
    for (const list of lists) if (list.isOpen) list.openMe();
  }
}
