import { CardPanel, CardTool, SysRef } from '#game';
import { FairyIntenPanel, FairyUpPanel } from './FairyRaise';

const hero = () => CardTool.getCards().find((card) => SysRef.fairyManager.fits(card))!;

export default {
  FairyManager: () => {
    CardPanel.getMe().openCard(hero());
    SysRef.fairyManager.openMe();
  },
  FairyTips: () => SysRef.fairyTips.openTips(SysRef.fairyManager.fairys[0]),
  FairyIntenPanel: () => FairyIntenPanel.getMe().open(SysRef.fairyManager.fairys[0]),
  FairyUpPanel: () => FairyUpPanel.getMe().open(SysRef.fairyManager.fairys[0]),
};
