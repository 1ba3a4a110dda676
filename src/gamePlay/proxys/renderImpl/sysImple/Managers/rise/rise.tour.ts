/*
 * Opens each screen of ascension directly, with the first hero that can ascend, and puts the field
 * into a standing battle.
 */
import { CardPanel, CardTool, SysRef, standBattle } from '#game';
import { RealmPanel } from './RealmPanel';
import { RiseChlgPanel } from './RiseChlgPanel';
import { RiseField } from './RiseField';

/**
 * The player needs such a hero; without one, the entries that read its OnlyID throw.
 */
const ascended = () => CardTool.getCards().find(({ isRise }) => isRise)!;

export default {
  CardRiseManager: () => {
    CardPanel.getMe().openCardTabs(ascended().OnlyID, 1);
  },
  RealmPanel: () => RealmPanel.getMe().show(ascended()),
  RiseChlgPanel: () => RiseChlgPanel.getMe().open({ card: ascended() }),
  RiseField: () => standBattle(63786001, RiseField.getMe()),
  RiseFormatManager: () => SysRef.riseFormatMan.openChlgID(12, ascended().OnlyID),
};
