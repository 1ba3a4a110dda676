import { timer } from '#engine';
import { CardTool, SysRef, standBattle } from '#game';
import { until } from '#test/walk/waiting';
import { SBRaceInfoPanel } from './SBRaceInfoPanel';
import { SupremeBatGroup } from './SupremeBatGroup';
import { SupremeBatHeroTip } from './SupremeBatHeroTip';
import { SupremeBatReportTip } from './SupremeBatReportTip';
import { SupremeTopInfoTip } from './SupremeTopInfoTip';
import { SupremeAsk } from './supremeRules';

const openTab = async (tab: number): Promise<void> => {
  const { factionSuremeManager: window } = SysRef;
  window.openMe();
  await until(() => window.isOpen);
  window.showView(tab);
};

/** The last fight of the bracket, or the one that is fought while a contest runs. */
async function lastFight() {
  const group = SupremeBatGroup.getMe();
  const known = () => group.final ?? SysRef.supremeBattle.battle;
  group.open(null);
  await until(() => group.isOpen && known());
  return known()!;
}

export default {
  SupremeBatField: () => standBattle(65_502_059, SysRef.supremeBatField),
  SupremeBattle: () => openTab(1),
  SupremeTopInfo: async () => {
    await openTab(2);
    await until(() => SupremeTopInfoTip.getMe().isOpen);
    SupremeTopInfoTip.getMe().closeMe();
  },
  SupremeTopInfoTip: async () => {
    await openTab(2);
    await until(() => SupremeTopInfoTip.getMe().isOpen);
  },
  SupremeBatRank: async () => {
    await openTab(1);
    SysRef.supremeBattle.sendRpcNotice('32.24', { operate: SupremeAsk.RANK });
  },
  SBRaceInfoPanel: async () => SBRaceInfoPanel.getMe().showInfo(await lastFight()),
  SupremeBatReportTip: async () => {
    const report = SupremeBatReportTip.getMe();
    report.open({ battleinfo: [await lastFight()] });
    await until(() => report.isOpen);
    // It would go before its picture is taken.
    timer.clear(report, report.closeMe);
  },
  SupremeBatGroup: () => SupremeBatGroup.getMe().open(null),
  SupremeBatHeroTip: () => SupremeBatHeroTip.getMe().open(CardTool.getCards().slice(0, 6)),
};
