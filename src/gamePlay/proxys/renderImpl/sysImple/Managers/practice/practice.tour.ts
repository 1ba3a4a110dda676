/*
 * Opens the screens of the trial tower one by one, each through a function that hands over the
 * data it needs. State comes from the tower manager where it has some, while records are made up,
 * so no battle has to be fought first.
 */
import { CardFormatType, SysRef, standBattle } from '#game';
import { PracticeTowerChaPanel } from './PracticeTowerChaPanel';
import { PracticeTowerRankPanel } from './PracticeTowerRankPanel';
import { PracticeTowerRecordPanel } from './PracticeTowerRecordPanel';
import { PracticeTowerRwdPanel } from './PracticeTowerRwdPanel';
import { PracticeTowerTimeBuyPanel } from './PracticeTowerTimeBuyPanel';

const FIRST = 65204001;
const tower = () => SysRef.practiceTower;
const best = { fightid: 1, fightscore: 9800, name: '韩堰', nheadId: 1, onlyid: 0, floor: 1 };

export default {
  PracticeFormat: () => {
    // Set before opening, so that the screen finds the number of teams when it is built.
    SysRef.practiceTowerCha2Teams.teams = 1;
    SysRef.practiceTowerCha2Teams.openID(CardFormatType.CARD_FT_BABEL_ATK_1, null, null, true);
  },
  // Shows the floor after the highest one won: with a topfloor of 0 that is floor 1.
  PracticeTowerChaPanel: () => PracticeTowerChaPanel.getMe().showPanel(tower().floorAt(tower().topfloor + 1)!),
  PracticeTowerField: () => standBattle(FIRST, SysRef.practiceTowerField),
  PracticeTowerRankPanel: () => PracticeTowerRankPanel.getMe().showPanel(tower().TowerInfo),
  PracticeTowerRwdPanel: () => PracticeTowerRwdPanel.getMe().showPanel(tower().myInfo),
  // A price of 50 for a sweep (type 1); the flag stays 0, so nothing follows the purchase.
  PracticeTowerTimeBuyPanel: () => PracticeTowerTimeBuyPanel.getMe().showPnael(50, 1),
  PracticeTowerRecordPanel: () =>
    PracticeTowerRecordPanel.getMe().showPanel(
      [
        { ...best, rectype: 0, round: 3, noOne: false },
        { rectype: 1, noOne: true },
        { ...best, rectype: 2, round: 5, noOne: false },
      ],
      tower().floorAt(1)!,
    ),
};
