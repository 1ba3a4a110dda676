import { event, placeOf, rankBy, sample, sendPrize } from '#sample';

const LIMIT = 2;
/** Sub types, with how the client knows them and their ranking. */
const LOOPS = [
  ...([
    [21, 6, 14],
    [23, 7, 15],
    [25, 8, 16],
    [27, 9, 0],
  ] as const),
  ...([
    [33, 21, 18],
    [35, 22, 19],
    [37, 23, 20],
    [39, 24, 21],
  ] as const),
];

/** Tells how far the player has come in each, and gives the prize of their place when it ends. */
export default sample((player) => {
  const loops = LOOPS.map(([subType, type, rankType]) => {
    const over = () => sendPrize(player, rankType, loop.name);
    const rank = () => (rankType ? placeOf(player, rankType) : 0);
    const loop = event(player, LIMIT, subType, { over, rank });
    if (rankType) rankBy(player, rankType, () => loop.count);
    return { loop, type };
  });
  const tell = () => {
    const running = loops.filter(({ loop }) => loop.id);
    player.send('13.50', { info: running.map(({ loop, type }) => ({ type, num: loop.count })) });
  };
  return {
    login: tell,
    newDay: tell,
    did: (what) => {
      if (loops.some(({ loop }) => loop.items[0]?.['关键字4描述|s'] === what)) tell();
    },
  };
});
