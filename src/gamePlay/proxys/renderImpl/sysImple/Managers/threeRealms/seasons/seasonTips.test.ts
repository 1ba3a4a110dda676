/*
 * Feeds the client three `5.1` messages and watches the list of race days and the panel of the
 * season. Both open under one season, must show other texts after the second message, and must
 * have closed themselves after the third.
 */
import { MyLogicData } from '#game';
import { expect, test } from '#test';
import { ThreeRealmsSaiChengTip } from '../races/ThreeRealmsSaiChengTip';
import { ThreeRealmsSeasonPanel } from './ThreeRealmsSeasonPanel';

const WEEK = 7 * 86_400;

test('what is open of a season turns with it, and goes while practice is held', (game) => {
  const { data } = MyLogicData;
  // Old enough for it.
  data.openSrvSec -= 30 * 86_400;
  const season = { status: 3, raceID: 1, seasonID: 2, seasonFeatureID: 5, buffOrder: [5, 6, 7, 8], practiceDay: 0 };
  game.receive('5.1', { ...season, raceStartTime: data.srvSysSec });
  const days = ThreeRealmsSaiChengTip.getMe();
  const special = ThreeRealmsSeasonPanel.getMe();
  days.open(null);
  special.open(null);
  const { list } = game.shown(days);
  const { title } = game.shown(special);
  const before = [list.array[0].timeTxt, title.text];
  game.receive('5.1', { ...season, seasonID: 3, seasonFeatureID: 1, raceStartTime: data.srvSysSec + 5 * WEEK });
  expect([list.array[0].timeTxt === before[0], title.text === before[1]]).toEqual([false, false]);
  // Feature -1 with season 0 stands for no season; with race 5 it is what the client receives
  // while practice is held.
  game.receive('5.1', { ...season, raceID: 5, seasonID: 0, seasonFeatureID: -1, raceStartTime: 1 });
  expect([days.isOpen, special.isOpen]).toEqual([false, false]);
});
