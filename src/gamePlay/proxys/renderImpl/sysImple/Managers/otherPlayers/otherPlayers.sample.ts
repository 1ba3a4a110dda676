import type { stItemInfo } from '#netData';
import type { Person, Player } from '#sample';
import { sample } from '#sample';

/** What a hero has of its own. Robots go without. */
function ownOf(person: Person | Player, cardonlyid: number) {
  const hero = 'heroes' in person ? person.heroes.get(cardonlyid) : undefined;
  if (!hero || !('heroes' in person)) return {};
  const siscards = (hero.sisterInfos ?? []).flatMap(({ itemcount, itemid: gridindex }) => {
    const { cardid = 0 } = person.heroes.get(Number(itemcount)) ?? {};
    const starlev = person.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
    return cardid ? [{ gridindex, cardid, starlev, fightscore: person.powerOf(Number(itemcount)) }] : [];
  });
  const { badges = [], breakskills = [], danyao = [], fates = [] } = hero;
  return { equips: person.wornBy(cardonlyid) as stItemInfo[], badges, breakskills, danyao, fates, siscards };
}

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
          ...{ cardid, cardonlyid, cardlev: lev, cardqualev: insqua, ...ownOf(person, cardonlyid) },
        })),
        formationOnlyIds: [{ onlyId: fighters.map(({ cardonlyid }) => cardonlyid) }],
      },
    });
  },
}));
