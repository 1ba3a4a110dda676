import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { rankAt, sample } from '#sample';

const PLAYERS = 8;
const MAX_STAR = 9;

/** The best of the arena show how they build a hero, beside all players who have it. */
export default sample((player) => {
  const forms = player.table('mydb_cardobj_tbl');
  const skills = [...new Set(player.table('mydb_juexue_tbl').map((row) => row['技能ID|d']))];

  return {
    '2.159': ({ type }) => {
      const ofHero = forms.filter((row) => row['英雄标识|d'] === type);
      const stars = ofHero.filter((row) => row['星级|d'] <= MAX_STAR).reverse();
      const players = player.robots.slice(0, stars.length && PLAYERS).map((robot, i) => {
        const form = stars[Math.min(i, stars.length - 1)];
        const { id, level, name, power } = robot;
        return {
          szName: name,
          val1: power,
          headId: 1 + (i % 4),
          headframeid: 1,
          level,
          onlyId: Number(id),
          card: {
            cardid: form['英雄ID|d'],
            cardonlyid: i + 1,
            cardlev: level,
            cardqualev: rankAt(level),
          },
        };
      });
      const learned = players.map((_, i) => skills[(type + i * i) % skills.length]);
      for (const owner of player.players) {
        const own = strongestOf(owner, type);
        if (!own) continue;
        const { cardid, cardonlyid, insqua: cardqualev, juexue = [], lev: cardlev } = owner.lifted(own);
        learned.push(...juexue.map(({ itemid }) => itemid).filter(Boolean));
        players.push({
          szName: owner.name,
          val1: owner.power,
          headId: owner.look,
          headframeid: owner.frame,
          level: owner.level,
          onlyId: Number(owner.id),
          card: { cardid, cardonlyid, cardlev, cardqualev },
        });
      }
      player.send('2.160', {
        players: players.sort((a, b) => b.val1 - a.val1),
        juexue: learned.map((itemid) => ({ itemid, itemcount: 1 })),
      });
    },
  };
});

const strongestOf = (player: Player, kind: number): stSingleCardInfo | undefined =>
  [...player.heroes.values()]
    .filter(({ cardid }) => Math.floor(cardid / 100) === kind)
    .toSorted((a, b) => player.powerOf(b.cardonlyid) - player.powerOf(a.cardonlyid))[0];
