import { sample } from '#sample';

const JADE = 701002;
const [LOCK, UNLOCK] = [0, 1];
const [NO_HERO, FIGHTS] = [1, 2];
const [TOO_DEAR, NO_MORE] = [1, 2];

/** Heroes that have been with the player for a while: form and level. */
const COMPANY: readonly (readonly [form: number, level: number])[] = [
  ...([
    [201009, 66],
    [303008, 58],
    [600608, 55],
    [400107, 52],
    [500607, 47],
    [101107, 45],
    [200307, 41],
  ] as const),
  ...([
    [300806, 38],
    [400306, 33],
    [600206, 30],
    [502206, 26],
    [200506, 22],
    [100906, 20],
  ] as const),
  ...([
    [302305, 16],
    [400405, 12],
    [500805, 10],
    [601005, 5],
    [201205, 1],
    [500205, 1],
  ] as const),
  ...([
    [100404, 8],
    [300704, 4],
    [400904, 1],
    [600704, 1],
    [503004, 1],
    [200904, 1],
  ] as const),
];
const LEVELS_A_RANK = 20;

/** Gives room for more heroes, and locks those that must not be used up. */
export default sample((player) => {
  const { lockedHeroes: locked } = player;

  return {
    begin: () => {
      for (const [form, lev] of COMPANY) {
        player.gain(`${form}_1`);
        const cardonlyid = [...player.heroes.keys()].at(-1)!;
        player.updateHero({ cardonlyid, lev, insqua: Math.floor(lev / LEVELS_A_RANK) });
      }
    },
    login: () => player.send('3.123', { lockedids: [...locked] }),
    '3.36': () => {
      const { heroPlaces: places } = player;
      const offer = player.table('mydb_yingxiongbeibao_tbl').find((row) => row['元宝开启次数|d'] === places.bought + 1);
      if (!offer) return player.send('3.37', { thecode: NO_MORE });
      if (!player.pay(`${JADE}_${offer['元宝消耗|d']}`)) return player.send('3.37', { thecode: TOO_DEAR });
      places.bought++;
      places.size += offer['开启格子|d'];
      player.send('3.37', { finalherobagsize: places.size, buyherobagcount: places.bought });
    },
    '3.122': ({ opttype, param1 }) => {
      if (!player.heroes.has(param1)) return player.result('3.122', NO_HERO);
      if (opttype !== LOCK && opttype !== UNLOCK) return player.result('3.122', FIGHTS);
      if (opttype === LOCK) locked.add(param1);
      else locked.delete(param1);
      player.result('3.122', 0, { parm1: opttype, parm2: param1 });
    },
  };
});
