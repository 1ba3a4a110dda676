/*
 * Sets up made-up war data so that the map, the result panel and the mini map can be opened
 * without a real race. Each entry goes through inRace, which fills ThreeRealmsInfo, opens the map
 * within a guild, brings in teams and then runs the entry's own step. The other two panels thus
 * open with the map's state already in place.
 */
import { MyLogicData, SysRef, ThreeRealmsInfo } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { until } from '#test/walk/waiting';
import type { Entry, SeenTeam } from './messages';
import { ThreeRealmsMiniMap } from './ThreeRealmsMiniMap';

const heroes = [1003, 2005, 4001, 3005, 5004, 6003];

/** A race in its first minutes. */
const inRace = (then: () => unknown = () => {}) =>
  inGuild(async () => {
    const practice = { status: 3, raceID: 5, seasonID: 0, seasonFeatureID: -1, buffOrder: [], practiceDay: 0 };
    const { srvSysSec } = MyLogicData.data;
    ThreeRealmsInfo.mainInfo = { ...practice, raceStartTime: srvSysSec };
    const own = Number(MyLogicData.role.feature.dwGuildId);
    const team = (roleID: number | string, teamID: number, sectID: number, fort: number, queue: number, status = 0) => {
      // The hero follows from role and team, so a team looks the same on every run: role 7 with
      // team 0 takes index 1, hero 2005, and gets card 200505.
      const cardID = heroes[(Number(roleID) + teamID) % heroes.length] * 100 + 5;
      // The fort must exist in the templates, as a missing one would throw here.
      const spot = ThreeRealmsInfo.getFortTplById(fort)!.fortPos;
      return {
        roleID,
        teamID,
        sectID,
        strongholdID: fort,
        queue,
        status,
        stamina: 80,
        featureData: [],
        sectName: '听雪庄',
        nickName: '爱笑的渔翁',
        captain: { cardID, lifeValue: 10_000 },
        position: { x: spot[0] - 150, y: spot[1] + 160 },
        heroes: [{ cardID, lifeValue: 8000 }],
      } satisfies SeenTeam;
    };
    // Five teams of the player at fort 205, the first with status 2 and the others with 0.
    const mine = [0, 1, 2, 3, 4].map((i) => team(MyLogicData.roleOnlyId, i, own, 205, 2, i ? 0 : 2));
    const held = [108, 109, 205, 206].map((ID) => [ID, own, '灯下客'] as const);
    const others = [106, 204, 302, 303].map((ID) => [ID, 3_000_001, '听雪庄'] as const);
    // Own forts come before the others, and the index sets their state: fort 109, at index 1, has
    // a life of 1300 and 90 seconds of protection, while 303, the last at index 7, has 3700 and
    // none.
    const entry: Entry = {
      myTeams: mine,
      reviveCount: 0,
      featureData: [],
      usedSkills: [],
      birthStrongholdID: 205,
      sectBirthPoints: [{ key: own, val: 205 }],
      strongholds: [...held, ...others].map(([ID, sectID, sectName], i) => ({
        ID,
        sectID,
        sectName,
        lifeValue: 900 + 400 * i,
        protectEndTime: i === 1 ? srvSysSec + 90 : 0,
      })),
      markList: [{ strongholdID: 204, markType: 1, markTime: 1 }],
      fightStartTime: srvSysSec - 900,
    };
    // The panel has to be open before teams enter sight, hence the wait between the two. Among
    // those that follow are a rival at the player's own fort 205 and a guild mate at the rival
    // fort 303.
    SysRef.threeRealmsMap.openPanel(entry);
    await until(() => SysRef.threeRealmsMap.isOpen);
    for (const each of [
      ...mine,
      team(7, 0, 3_000_001, 205, 1, 2),
      team(8, 0, 3_000_001, 204, 2),
      team(9, 0, own, 303, 3, 1),
    ])
      SysRef.threeRealmsMap.enterSight(each);
    await then();
  });

const tops = { roleID: 1, nickName: '半盏渡舟', value: 12 };
const forts = [108, 109, 205, 206, 303].map((ID) => ({
  ID,
  sectID: 1_000_001,
  sectName: '灯下客',
  lifeValue: 900,
  protectEndTime: 0,
}));

export default {
  ThreeRealmsMap: inRace(),
  ThreeRealmsResultPanel: inRace(() => {
    const own = { rank: 3, kills: 7, deaths: 2, revives: 2, maxCombo: 5 };
    const scores = { killScore: 70, occupationScore: 150, maintainScore: 85 };
    // Stored before the panel opens, since open is handed null and not the figures.
    ThreeRealmsInfo.gameOverInfo = {
      sectFinalResult: {
        rank: 2,
        strongholds: forts,
        kills: 31,
        deaths: 18,
        revives: 16,
        topKiller: tops,
        topReviver: tops,
        topRaider: tops,
        topProtector: tops,
      },
      personFinalResult: { ...own, ...scores },
    };
    SysRef.threeRealmsResult.open(null);
  }),
  ThreeRealmsMiniMap: inRace(() => ThreeRealmsMiniMap.getMe().openPanel([205])),
};
