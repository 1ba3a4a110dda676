/*
 * Serves the towers to one player: climb holds the progress, while week scores the robots and
 * rewards the places. Requests arrive as "16.63" and are told apart by querytype, with the camp in
 * parm1 and the floor in parm3.
 */
import { rankBy, sample } from '#sample';
import { RaceClimb } from './climb/RaceClimb';
import { RaceWeek } from './climb/RaceWeek';
import { RACE_FUNCTION, RACE_RANKING, RaceAsk } from './raceTower';

/** Battles for the floors of camp towers. */
export default sample((player) => {
  const climb = new RaceClimb(player);
  const week = new RaceWeek(player);
  // The score is passed as a function because it changes with each won floor.
  rankBy(player, RACE_RANKING, () => climb.score, { worthOf: (robot) => week.scoreOf(robot) });
  return {
    opensWith: RACE_FUNCTION,
    login: () => climb.tell(),
    newDay: (isNewWeek) => {
      if (isNewWeek) week.reward();
      climb.tell();
    },
    '16.63': ({ parm1, parm3, querytype }) => {
      if (querytype === RaceAsk.FIGHT) {
        const thecode = climb.fight(parm1, parm3);
        // fight sends its own "16.64" when it goes ahead, so only a refusal is answered here.
        if (thecode) player.send('16.64', { thecode });
      } else if (querytype === RaceAsk.SWEEP) {
        const thecode = climb.sweep(parm1, parm3);
        if (thecode) player.send('16.65', { thecode });
      } else if (querytype === RaceAsk.BUY) {
        player.send('16.66', { thecode: climb.buy() });
        climb.tell();
      }
    },
  };
});
