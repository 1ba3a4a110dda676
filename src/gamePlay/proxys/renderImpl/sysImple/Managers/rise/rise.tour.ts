import { CardPanel, CardTool, SysRef } from '#game';
import { RiseChlgPanel } from './RiseChlgPanel';

const ascended = () => CardTool.getCards().find(({ isRise }) => isRise)!;

export default {
  CardRiseManager: () => {
    CardPanel.getMe().openCardTabs(ascended().OnlyID, 1);
  },
  RiseChlgPanel: () => RiseChlgPanel.getMe().open({ card: ascended() }),
  RiseFormatManager: () => SysRef.riseFormatMan.openChlgID(12, ascended().OnlyID),
};
