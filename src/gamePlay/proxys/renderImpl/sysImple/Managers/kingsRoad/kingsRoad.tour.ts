import { SysRef, standBattle } from '#game';
import { KingsRoadTipBuyManager } from './KingsRoadTipBuyManager';
import { KRSeasonRstPanel } from './KRSeasonRstPanel';

export default {
  KingsRoadTipBuyManager: () => KingsRoadTipBuyManager.getMe().showPnael(20),
  KRSeasonRstPanel: () => KRSeasonRstPanel.getMe().showRstOfTar(),
  KRField: () => standBattle(65_502_024, SysRef.krField),
};
