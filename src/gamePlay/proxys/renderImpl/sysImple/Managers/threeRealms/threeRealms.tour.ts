import { MyLogicData, SysRef, standBattle, ThreeRealmsInfo } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { ThreeRealmsAwardTip } from './honours/ThreeRealmsAwardTip';
import { ThreeRealmsHonorManager } from './honours/ThreeRealmsHonorManager';
import type { Entry, ReportDetail } from './messages';
import { ThreeRealmsCanSaiMingDanTip } from './races/ThreeRealmsCanSaiMingDanTip';
import { ThreeRealmsPracticeCanSaiMingDanTip } from './races/ThreeRealmsPracticeCanSaiMingDanTip';
import { ThreeRealmsSaiChengTip } from './races/ThreeRealmsSaiChengTip';
import { ThreeRealmsRecordDetail } from './records/ThreeRealmsRecordDetail';

/** A season runs, with something to choose. */
const inSeason = (open: () => unknown) => () => {
  const raceStartTime = MyLogicData.data.srvSysSec;
  const buffOrder = [5, 6, 7, 8];
  const season = { status: 3, raceID: 1, seasonID: 2, seasonFeatureID: 5, raceStartTime, buffOrder, practiceDay: 0 };
  ThreeRealmsInfo.mainInfo = season;
  // Old enough for it.
  MyLogicData.data.openSrvSec -= 30 * 86_400;
  open();
};
const inPractice = (open: () => unknown) =>
  inGuild(() => {
    const practice = { status: 3, raceID: 5, seasonID: 0, seasonFeatureID: -1, raceStartTime: 1, buffOrder: [] };
    ThreeRealmsInfo.mainInfo = { ...practice, practiceDay: 0 };
    open();
  });

const hero = (cardid: number, fightpos: number) => ({ cardid, cardlev: 60, fightpos, iscrystalslothero: 0 });
const side = (name: string, heroes: readonly number[]) => ({
  name,
  onlyid: 1,
  level: 60,
  fightscore: 64_000,
  racerank: 0,
  zhenfatype: 0,
  fightobjs: heroes.map(hero),
  headid: 1,
  headframeid: 0,
  sex: 1,
  arena: false,
});
const fighter = (nick: string, sectName: string, headID: number, level: number) => ({
  nick,
  sectName,
  headID,
  level,
  zoneID: 1,
  winside: 0,
  featureData: [],
});
const reports = [0, 1, 2, 0].map((winside, i) => ({
  recordID: i,
  startTime: 1_735_732_800 - 95 * i,
  winside,
  both: [
    fighter('灯客ann', '灯下客', 1, 60),
    fighter(['爱笑的渔翁', '迷路的南枝'][i % 2], '听雪庄', 2 + (i % 2), 58 + i),
  ],
}));
const sects = ['松烟斋', '晚钟堂', '铁笛社', '折柳门', '灯下客'].map((sectName, i) => ({
  rank: i + 1,
  xianMeng: {
    sectID: 1_000_001 + i,
    sectName,
    strongholds: [101, 102, 201, 202, 301, 401].slice(i).map((ID) => ({
      ID: ID + i,
      sectID: 0,
      sectName,
      lifeValue: 900,
      protectEndTime: 0,
    })),
  },
}));

const honoured = [
  ['松烟斋', '煮茶的茶客', 1005],
  ['晚钟堂', '折柳的浅浅', 1003],
  ['铁笛社', '竹里更夫', 1001],
].map(([sectName, masterName, avatarID], i) => ({
  sectID: 1_000_001 + i,
  sectName,
  masterName,
  avatarID,
  sectMasterID: 1_800_001 + i,
  titleID: 0,
}));

const question = { title: '喂饱队伍', teamId: 0, stringId: 68212000, stamValue: 4, value: { index: 0 } };

export default {
  ThreeRealmsFormatManager: inPractice(() => {
    ThreeRealmsInfo.enterBattleInfo = { myTeams: [] } as unknown as Entry;
    SysRef.threeRealmsFormat.openID(100_001);
  }),
  ThreeRealmsRecord: inPractice(async () => {
    SysRef.threeRealmsRecord.open(null);
    await until(() => SysRef.threeRealmsRecord.isOpen);
    SysRef.threeRealmsRecord.uiLoader!.view!.list.array = reports;
  }),
  ThreeRealmsRankManager: inPractice(async () => {
    SysRef.threeRealmsRank.openMe();
    await until(() => SysRef.threeRealmsRank.isOpen);
    SysRef.threeRealmsRank.uiLoader!.view!.list.array = sects;
  }),
  ThreeRealmsHonorManager: async () => {
    await opened(ThreeRealmsHonorManager.getMe());
    SysRef.sendNotice('5.5' as never, { topPromotedList: honoured } as never);
  },
  ThreeRealmsRecordField: () => standBattle(68_202_001, SysRef.threeRealmsRecordField),
  ThreeRealmsMainManager: inGuild(inSeason(() => SysRef.threeRealmsMainManager.openMe())),
  ThreeRealmsPracticeMainManager: inPractice(() => SysRef.threeRealmsPracticeMainManager.openMe()),
  ThreeRealmsAwardTip: inSeason(() => ThreeRealmsAwardTip.getMe().open(null)),
  ThreeRealmsSaiChengTip: inSeason(() => ThreeRealmsSaiChengTip.getMe().open(null)),
  ThreeRealmsCanSaiMingDanTip: inSeason(() => ThreeRealmsCanSaiMingDanTip.getMe().open(null)),
  ThreeRealmsPracticeCanSaiMingDanTip: inPractice(() => ThreeRealmsPracticeCanSaiMingDanTip.getMe().open(null)),
  ThreeRealmsSeasonPanel: inSeason(() => SysRef.threeRealmsSeasonPanel.open(null)),
  ThreeRealmsSelectPanel: inSeason(() =>
    SysRef.threeRealmsSelectPanel.open({
      formations: [{ formationtype: 5, setinfos: [], beautyplanid: -1, zhenfatype: 0, guardianspiritid: -1 }],
    }),
  ),
  ThreeRealmsTiLiHuiFuTip: inPractice(() => SysRef.threeRealmsFeedTip.open(question)),
  ThreeRealmsFuHuoTip: inPractice(() =>
    SysRef.threeRealmsReviveTip.open({ ...question, title: '点灯引魂', stringId: 68212001 }),
  ),
  ThreeRealmsRecordDetail: () =>
    ThreeRealmsRecordDetail.getMe().showMe({
      recordID: 1,
      left: [],
      right: [],
      briefinginfo: {
        fightindex: 1,
        timetick: 1_735_732_800,
        rounds: 6,
        roundsmax: 15,
        winside: 0,

        leftPlayer: side('灯客ann', [100305, 200505, 400105, 300505, 500405]),
        rightPlayer: side('爱笑的渔翁', [600305, 100305, 500405, 200505]),
      },
    } as unknown as ReportDetail),
};
