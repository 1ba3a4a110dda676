/*
 * Brings each window of the contest into a state fit for a picture, whatever the hour of the week.
 * Windows that live on a tab go through openTab, and those that show a fight wait for lastFight.
 * Where real data may be lacking, made-up supremes stand in.
 */
import { timer } from '#engine';
import { CardTool, SaveDataEnum, SysRef, standBattle } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { until } from '#test/walk/waiting';
import { SBRaceInfoPanel } from './SBRaceInfoPanel';
import { SupremeBatGroup } from './SupremeBatGroup';
import { SupremeBatHeroTip } from './SupremeBatHeroTip';
import { SupremeBatReportTip } from './SupremeBatReportTip';
import { SupremeTopInfoTip } from './SupremeTopInfoTip';
import { SupremeAsk } from './supremeRules';

/**
 * The index is the camp; place 3 is never read, as the list of camps below leaves it out.
 */
const NAMES = ['s5.铜钱落井', 's7.茶馆说书的', 's3.半块钟片', '', 's4.灯笼漏风', 's2.渡口打烊'];

const openTab = async (tab: number): Promise<void> => {
  const { factionSuremeManager: window } = SysRef;
  window.openMe();
  // The tab can be chosen only once the window is open.
  await until(() => window.isOpen);
  window.showView(tab);
};

/** The last fight of the bracket, or the one that is fought while a contest runs. */
async function lastFight() {
  const group = SupremeBatGroup.getMe();
  // A function and not a value, so that each try of until sees what has arrived in the meantime.
  const known = () => group.final ?? SysRef.supremeBattle.battle;
  group.open(null);
  await until(() => group.isOpen && known());
  return known()!;
}

export default {
  SupremeBatField: () => standBattle(65_502_059, SysRef.supremeBatField),
  SupremeBattle: () => openTab(1),
  SupremeTopInfo: async () => {
    // The new supremes would be told of over it.
    await openTab(0);
    const { SeasonIndex: season } = SysRef.factionSuremeManager;
    // Marks the season as told of before tab 2 is shown, which keeps the tip closed.
    LoginInfo.changeData([{ type: SaveDataEnum.CAMP_SUPREME_TIP, data: { season } }], false);
    SysRef.factionSuremeManager.showView(2);
  },
  // In some hours of the week there are none.
  SupremeTopInfoTip: () =>
    SupremeTopInfoTip.getMe().open(
      new Map(
        [0, 1, 2, 4, 5].map((camp) => {
          const look = 1001 + camp;
          // Numbers derive from the camp to keep the five apart: camp 4 gets look 1005, onlyId 5
          // and a fightscore of 3120000 - 4000 = 3116000.
          const info = { szName: NAMES[camp], onlyId: camp + 1, bodyId: look, headId: look, lev: 180, headFrameId: 0 };
          return [camp, { camp, fightscore: 3_120_000 - 1000 * camp, info }] as const;
        }),
      ) as never,
    ),
  SupremeBatRank: async () => {
    await openTab(1);
    // Only asks for the ranking; nothing here opens the window itself.
    SysRef.supremeBattle.sendRpcNotice('32.24', { operate: SupremeAsk.Rank });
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
