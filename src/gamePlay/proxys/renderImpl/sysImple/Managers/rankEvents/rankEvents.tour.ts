import { ActivityType, SysRef } from '#game';
import { until } from '#test/walk/waiting';
import type { RankPage } from './RankPage';

const { BOSS_CAVES, FW_DS, GEMRANK, MB_DS, PET_RANK, ST_DS, YB_PAY_RANK } = ActivityType;

const page = (type: number) => async () => {
  SysRef.rankHall.jumpToBottomView(type, 1);
  const shown = SysRef.rankHall.id2Open[type][1] as RankPage;
  await until(() => shown.title);
  return shown;
};

export default {
  GemRankNewManager: page(GEMRANK),
  TreasureRankNewManager: page(MB_DS),
  BossCavesActManager: page(BOSS_CAVES),
  PetRankNewManager: page(PET_RANK),
  RuneRankManager: page(FW_DS),
  SkillRankManager: page(ST_DS),
  chargeRankNewManager: page(YB_PAY_RANK),
  RankBaseGift: () => {
    SysRef.rankHall.jumpToBottomView(GEMRANK, 2);
    return SysRef.rankHall.id2Open[GEMRANK][2];
  },
  RankGoals: async () => {
    (await page(GEMRANK)()).openRankRwd();
    return SysRef.rankGoals;
  },
  FateRankList: async () => {
    (await page(PET_RANK)()).ranks.openList();
    return SysRef.fateRankList;
  },
  FateRankRwd: async () => {
    (await page(BOSS_CAVES)()).ranks.openRewards();
    return SysRef.fateRankRwd;
  },
};
