import type { stItemInfo } from '#netData';
import type { Person, Player } from '#sample';
import { sample } from '#sample';

/** Robots go without. */
const wornBy = (person: Person | Player, cardonlyid: number) =>
  'wornBy' in person && {
    equips: person.wornBy(cardonlyid) as stItemInfo[],
    badges: person.heroes.get(cardonlyid)?.badges ?? [],
  };

/** Shows players of this server and its robots. */
export default sample((player) => ({
  '2.16': ({ onlyid }) => {
    const person = [...player.players, ...player.robots].find(({ id }) => `${id}` === `${onlyid}`);
    if (!person) return player.send('2.17', { errorcode: 1 });
    const { fighters, id, level, name, power } = person;
    player.send('2.17', {
      displayInfo: {
        simpleinfo: { onlyId: id, myname: name, lev: level, headId: 2, fightscore: [power] },
        formations: fighters.map(({ cardid, cardonlyid, insqua, lev }) => ({
          ...{ cardid, cardonlyid, cardlev: lev, cardqualev: insqua, ...wornBy(person, cardonlyid) },
        })),
        formationOnlyIds: [{ onlyId: fighters.map(({ cardonlyid }) => cardonlyid) }],
      },
    });
  },
}));
