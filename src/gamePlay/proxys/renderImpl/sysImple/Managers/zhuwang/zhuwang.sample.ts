/*
 * Wires the arena together for one player. One stand is created and handed to both the fights and
 * the planner, so they work on the same points, setup and rival. Requests arrive as '65.1', and
 * their type picks the handler.
 */
import { sample } from '#sample';
import { TeamPlanner } from './tuned/TeamPlanner';
import { TunedFights } from './tuned/TunedFights';
import { TunedStand } from './tuned/TunedStand';
import { ZhuwangAsk } from './zhuwangRules';

const FUNCTION = 65548000;
const BEST = 50;

/** An arena in which all heroes are lent, and tuned alike by the tier. */
export default sample((player) => {
  const stand = new TunedStand(player);
  const fights = new TunedFights(player, stand);
  const planner = new TeamPlanner(player, stand);
  return {
    opensWith: FUNCTION,
    login: () => {
      // Settling comes first, so that the state told is already that of the new season.
      stand.settle();
      stand.tell();
    },
    newDay: () => stand.startDay(),
    passes: () => stand.settle(),
    '65.1': ({ arts, parm, teams, type }) => {
      // A season may have ended since the last request, and the answers depend on the points.
      stand.settle();
      const answers: Readonly<{ [ask: number]: () => void }> = {
        [ZhuwangAsk.STATE]: () => stand.tell(),
        [ZhuwangAsk.MATCH]: () => fights.match(),
        [ZhuwangAsk.FIGHT]: () => fights.fight(),
        [ZhuwangAsk.TEAMS]: () => planner.saveTeams(teams),
        [ZhuwangAsk.ARTS]: () => planner.saveArts(arts),
        [ZhuwangAsk.TASK]: () => stand.claim(parm),
        [ZhuwangAsk.RANKS]: () =>
          player.send('65.5', { infos: stand.contest.list.slice(0, BEST).map((each) => stand.infoOf(each)) }),
        [ZhuwangAsk.RECORDS]: () => player.send('65.6', { infos: [...stand.contest.recordsOf(player)] }),
      };
      // An unknown type has no entry and is passed over without an answer.
      answers[type]?.();
    },
  };
});
