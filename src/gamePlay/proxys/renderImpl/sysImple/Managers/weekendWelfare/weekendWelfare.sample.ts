import { sample, weekdayOf, weekOf } from '#sample';
import { typeOfDay } from './typeOfDay';

const Result = { DONE: 0, CLOSED: 1, GOT: 2 } as const;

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
    if (!row || type !== typeOfDay(weekdayOf(player.today))) return Result.CLOSED;
    if (got.includes(type)) return Result.GOT;
    got = [...got, type];
    player.award(row['福利奖励|s']);
    return Result.DONE;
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
