import { CardPanel, CardTool, SysRef } from '#game';
import { StarKingEffPanel } from './StarKingEffPanel';
import { StarKingNotTips } from './StarKingNotTips';
import { StarkingTpl } from './StarkingTpl';

export default {
  StarKingManager: () => SysRef.starKingManager.openLord(20),
  StarKingPage: () => {
    CardPanel.getMe().openCard(CardTool.getCards().find((card) => card.job === 2 && card.Star >= 8)!);
    SysRef.starKingPage.openMe();
  },
  StarKingEffPanel: () => StarKingEffPanel.getMe().showPanel(StarkingTpl.queryByID(100)!),
  StarKingNotTips: () => StarKingNotTips.getMe().openView(StarkingTpl.queryByID(200)!),
};
