/*
 * Opens each screen of the guild battle with made-up data, so that it can be looked at without
 * playing an evening. Screens that need a guild are wrapped in `inGuild`; the field is put on
 * stage by `standBattle`.
 */
import { SysRef, standBattle, toBytes } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { CBChlgRcdPanel } from './CBChlgRcdPanel';
import { CBMatchPanel } from './CBMatchPanel';
import { CBTargetPanel } from './CBTargetPanel';

/**
 * Heads repeat after seven and names after five: member 7 gets head 1003, the third name and a
 * score of 62,000. A robot has no head of its own and gets 0.
 */
const member = (i: number, starVal: number, robotId = 0) => ({
  robotId,
  headId: robotId ? 0 : [1003, 2001, 1005, 2004, 3008, 1011, 2009][i % 7],
  onlyId: i,
  scoreVal: 90_000 - 4000 * i,
  starVal,
  szName: toBytes(['苇白', '燕七', '渡舟的阿九', '柳伯安', '小满'][i % 5]),
});

export default {
  ClanBattleManager: inGuild(() => SysRef.clanBattleManager.openMe()),
  ClanBattleField: () => standBattle(65_502_012, SysRef.clanBattleField),
  CBMatchPanel: inGuild(() =>
    CBMatchPanel.getMe().showMatchInfo({
      onlyId: 1,
      clanId: 1,
      cantType: 0,
      buffLev: 1,
      myClanstarVal: 7,
      tarClanstarVal: 5,
      myInfos: [member(0, 1), member(1, 0)],
      tarInfos: [0, 1, 2, 3, 4, 5].map((i) => member(i, i % 4)).concat([7, 8, 9, 10].map((i) => member(i, 0, 100 + i))),
    }),
  ),
  // With `info` null, only the robotId tells who stands at place 4.
  CBTargetPanel: () =>
    CBTargetPanel.getMe().showTarget({
      onlyId: 1,
      clanId: 2,
      starVal: 1,
      battleVal: 2,
      robotId: 104,
      info: null,
      tarPosVal: 4,
      tarClanLev: 1,
    }),
  CBChlgRcdPanel: inGuild(() => CBChlgRcdPanel.getMe().openMe()),
};
