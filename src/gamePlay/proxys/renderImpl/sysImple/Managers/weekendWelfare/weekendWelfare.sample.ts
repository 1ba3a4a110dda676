import { sample, weekdayOf, weekOf } from '#sample';
import { typeOfDay } from './typeOfDay';

const DONE = 0;
const CLOSED = 1;
const GOT = 2;

/** A gift on each day of the weekend. */
export default sample((player) => {
  let got: number[] = [];
  let week = 0;
  const tell = (): void => {
    if (weekOf(player.today) !== week) got = [];
    week = weekOf(player.today);
    player.send('50.61', { got });
  };
  const claim = (type: number): number => {
    const row = player.row('mydb_zhoumofuli_tbl', type);
    if (!row || type !== typeOfDay(weekdayOf(player.today))) return CLOSED;
    if (got.includes(type)) return GOT;
    got = [...got, type];
    player.send('28.43', { infos: player.gain(row['福利奖励|s']) });
    return DONE;
  };
  return {
    login: tell,
    newDay: tell,
    '2.198': ({ rewardType }) => {
      player.result('2.198', claim(rewardType));
      tell();
    },
  };
});
