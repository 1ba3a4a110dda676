/*
 * Plays the server's part for the wheels of one player. WheelHall keeps the wheels and carries out
 * what is asked, and WheelWins keeps the record of wins. Each '2.44' is led to one of three
 * actions, and the hooks for login, time and level pass the news on.
 */
import { sample } from '#sample';
import { WHEEL_FUNCTION, WheelHall, WheelRefusal } from './wheel/WheelHall';
import { WheelWins } from './wheel/WheelWins';
import { WheelAsk } from './wheelRules';

/** Wheels that turn for a prize. */
export default sample((player) => {
  const wins = new WheelWins(player);
  const hall = new WheelHall(player, wins);
  return {
    opensWith: WHEEL_FUNCTION,
    login: () => {
      hall.tell();
      wins.tell();
    },
    ends: () => wins.forget(),
    newDay: (isNewWeek) => {
      if (isNewWeek) hall.startWeek();
    },
    // Prizes grow with the player.
    did: (what) => {
      if (what === 'roleLevel') hall.tellEach();
    },
    passes: () => {
      wins.pass();
      hall.pass();
    },
    '2.44': ({ parm1, querytype, zhuanpantype }) => {
      const wheel = hall.find(zhuanpantype);
      let thecode: number = wheel ? 0 : WheelRefusal.CLOSED;
      if (wheel && querytype === WheelAsk.TURN) thecode = hall.turn(wheel, parm1 === 1);
      else if (wheel && querytype === WheelAsk.REFRESH) thecode = hall.refill(wheel, !!parm1);
      else if (wheel && querytype === WheelAsk.LUCK_BOX) thecode = hall.openBox(wheel, parm1);
      // Zero means done, and the hall has then sent its own messages; only a refusal is answered
      // here.
      if (thecode) player.send('2.45', { thecode });
    },
  };
});
