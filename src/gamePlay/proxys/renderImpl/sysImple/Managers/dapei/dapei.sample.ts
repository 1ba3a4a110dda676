/*
 * Answers the request for a hero's builds from sample data. Up to eight robots get forms of the
 * hero with gear from the tables, and players who have the hero join with their strongest copy.
 * Both groups are sorted together by power and sent as 2.160, along with the skills they use.
 */
import type { stSingleCardInfo } from '#netData';
import type { Player, Row } from '#sample';
import { numbers, rankAt, sample, shownHeroes } from '#sample';

const PLAYERS = 8;
const MAX_STAR = 9;
const SKILL_LEVEL = 4;

/** The best of the arena show how they build a hero, beside all players who have it. */
export default sample((player) => {
  const forms = player.table('mydb_cardobj_tbl');
  // The set keeps each skill id once, however many rows it has.
  const skills = [...new Set(player.table('mydb_juexue_tbl').map((row) => row['技能ID|d']))];

  return {
    '2.159': ({ type }) => {
      const ofHero = forms.filter((row) => row['英雄标识|d'] === type);
      // Reversed, so the last fitting row of the table goes to the first robot.
      const stars = ofHero.filter((row) => row['星级|d'] <= MAX_STAR).reverse();
      // Square steps spread the picks, and the remainder keeps them in range: with 10 skills and
      // type 3, ranks 0 to 3 take the indexes 3, 4, 7 and 2.
      const skillOf = (rank: number): number => skills[(type + rank * rank) % skills.length];
      // Without a fitting form the end of the slice is 0, so there are no robots and the lookup
      // below never meets an empty list.
      const robots = player.robots.slice(0, stars.length && PLAYERS).map((robot, i) => {
        // Robots beyond the last form share it: with 3 forms, robots 0, 1 and 2 take one each and
        // the others take the third.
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
            ...shownHeroes(robot, [
              { cardid: form['英雄ID|d'], cardonlyid: i + 1, lev: level, insqua: rankAt(level) },
            ])[0],
            ...usualGear(player, form),
            juexue: [{ itemid: skillOf(i), itemcount: SKILL_LEVEL }],
          },
        };
      });
      const learned = robots.map((_, i) => skillOf(i));
      // An empty array drops a player who lacks the hero.
      const owners = player.players.flatMap((owner) => {
        const own = strongestOf(owner, type);
        if (!own) return [];
        // Empty slots with the id 0 are left out.
        learned.push(...(own.juexue ?? []).map(({ itemid }) => itemid).filter(Boolean));
        return [
          {
            szName: owner.name,
            val1: owner.power,
            headId: owner.look,
            headframeid: owner.frame,
            level: owner.level,
            onlyId: Number(owner.id),
            card: shownHeroes(owner, [own])[0],
          },
        ];
      });
      // The panel numbers players by position, so the strongest must come first. Skills may repeat
      // with a count of 1 each; the receiver adds them up.
      player.send('2.160', {
        players: [...robots, ...owners].sort((a, b) => b.val1 - a.val1),
        juexue: learned.map((itemid) => ({ itemid, itemcount: 1 })),
      });
    },
  };
});

/** Robots have nothing of their own: their heroes wear what suits the job and the star. */
function usualGear(player: Player, { '星级|d': star, '职业|d': job }: Row<'mydb_cardobj_tbl'>) {
  // There may be no row for this job and star; then the lists are empty and yibaolv is 0.
  const row = player.rowWith('mydb_Arsenal_tbl', { '英雄职业|d': job, '英雄星级|d': star });
  const idsIn = (text?: string): number[] => numbers(text).flat();
  // Takes the second number of the text, or 0 if there are fewer than two.
  const [, yibaolv = 0] = idsIn(row?.['挂接异宝|s']);
  return {
    equips: idsIn(row?.['对应装备|s']).map((dwBaseID) => ({ dwBaseID, dwCount: 1 })),
    amulets: idsIn(row?.['对应符文|s']).map((baseid, pos) => ({ baseid, pos, lev: 1 })),
    fates: idsIn(row?.['对应运势|s']).map((baseId, cellIndex) => ({ baseId, cellIndex, level: 1 })),
    yibaolv,
  };
}

/**
 * The hero is the card id without its last two digits: 100105 gives 1001. Undefined if the player
 * has none.
 */
const strongestOf = (player: Player, kind: number): stSingleCardInfo | undefined =>
  [...player.heroes.values()]
    .filter(({ cardid }) => Math.floor(cardid / 100) === kind)
    .toSorted((a, b) => player.powerOf(b.cardonlyid) - player.powerOf(a.cardonlyid))[0];
