import { Chore, isUnlocked, sample } from '#sample';
import { Achievements } from './tracks/Achievements';
import { TaskTracks } from './tracks/TaskTracks';

/** The function that opens the panel. */
const TASKS = 22;

/** Counts what players do for their daily and weekly tasks and achievements, and pays for each once. */
export default sample((player) => {
  const tracks = new TaskTracks(player);
  const achievements = new Achievements(player);
  return {
    opensWith: TASKS,
    login: () => {
      tracks.endStream();
      tracks.tell();
      achievements.tell();
    },
    dayEnds: (isNewWeek) => {
      if (isUnlocked(player, TASKS)) tracks.endDay(isNewWeek);
    },
    newDay: (isNewWeek) => {
      tracks.startDay(isNewWeek);
      tracks.tell();
    },
    did: (what, count) => {
      // The campaign ends one day, the tower goes on.
      if (what === 'towerFight') player.did('stageFight', count);
      tracks.count(what, count);
      achievements.follow(what);
    },
    rises: (what) => achievements.follow(what),
    assists: (chore, all) => (chore === Chore.TASKS && tracks.finishDay(all)) || undefined,
    '2.126': () => tracks.switchStream(),
    '9.11': ({ theindex, useggtime }) => {
      if (useggtime) tracks.double(theindex);
      else tracks.claim(theindex);
    },
    '9.13': ({ tasktype }) => tracks.openChests(tasktype),
    '9.44': ({ nIndex }) => achievements.claim(nIndex),
  };
});
