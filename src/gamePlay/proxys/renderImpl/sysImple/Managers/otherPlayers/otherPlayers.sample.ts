import { sample } from '#sample';

const HEROES = [100105, 100605, 100905, 303105, 500205];

/** Whoever is asked for has the same heroes, a little ahead of the player. */
export default sample((player) => ({
  '2.16': ({ onlyid }) => {
    if (!Number(onlyid)) return player.send('2.17', { errorcode: 1 });
    const lev = player.level + 3;
    player.send('2.17', {
      displayInfo: {
        simpleinfo: { onlyId: onlyid, myname: '青衣', lev, headId: 2, clanname: '听雨楼', fightscore: [lev * 1200] },
        formations: HEROES.map((cardid, i) => ({ cardid, cardonlyid: i + 1, cardlev: lev })),
        formationOnlyIds: [{ onlyId: HEROES.map((_, i) => i + 1) }],
      },
    });
  },
}));
