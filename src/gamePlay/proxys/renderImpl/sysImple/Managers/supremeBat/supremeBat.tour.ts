import { CardTool, SysRef, standBattle } from '#game';
import { until } from '#test/walk/waiting';
import { SupremeBatGroup } from './SupremeBatGroup';
import { SupremeBatHeroTip } from './SupremeBatHeroTip';
import { SupremeTopInfoTip } from './SupremeTopInfoTip';
import { SupremeAsk } from './supremeRules';

const openTab = async (tab: number): Promise<void> => {
  const { factionSuremeManager: window } = SysRef;
  window.openMe();
  await until(() => window.isOpen);
  window.showView(tab);
};

export default {
  SupremeBatField: () => standBattle(65_502_059, SysRef.supremeBatField),
  SupremeBattle: () => openTab(1),
  SupremeTopInfo: async () => {
    await openTab(2);
    await until(() => SupremeTopInfoTip.getMe().isOpen);
    SupremeTopInfoTip.getMe().closeMe();
  },
  SupremeBatRank: async () => {
    await openTab(1);
    SysRef.supremeBattle.sendRpcNotice('32.24', { operate: SupremeAsk.RANK });
  },
  SupremeBatGroup: () => SupremeBatGroup.getMe().open(null),
  SupremeBatHeroTip: () => SupremeBatHeroTip.getMe().open(CardTool.getCards().slice(0, 6)),
};
