/*
 * Opens three screens of the towers, each through a function under its name: a battle, the line-up
 * editor and the ranking with invented climbers.
 */
import { SysRef, standBattle } from '#game';
import { RaceTowerFormat } from './RaceTowerFormat';
import { RaceTowerRankPanel } from './RaceTowerRankPanel';
import { RACE_TEAM } from './raceTower';

const FIRST = 65224001;
const climbers = ['韩堰', '祝千灯', '苇白', '墨狸'];

export default {
  RaceTowerField: () => standBattle(FIRST, SysRef.raceTowerField),
  RaceTowerFormat: () => RaceTowerFormat.getMe().openID(RACE_TEAM, null, null, true, false),
  // Scores fall by 20 a place, 400, 380, 360 and 340, so the rows come sorted as the panel needs
  // them.
  RaceTowerRankPanel: () =>
    RaceTowerRankPanel.getMe().showPanel(
      climbers.map((szName, i) => ({
        szName,
        rank: i + 1,
        dwValue: 400 - 20 * i,
        guid: i + 1,
        headId: (i % 2) + 1,
        headFrameId: 0,
        dwLevel: 60,
        dwValue2: 0,
        titleId: 0,
      })) as never,
    ),
};
