import type { Person, Player } from '#sample';
import type { Clan } from './League';

/** Ids begin with the number of a server. */
const SERVER = 1_000_000;
/** Those before it can be played on. */
const FIRST_SERVER = 3;
const NAMES = ['望江楼', '铁笛社', '听雪庄', '六出寨', '采薇馆', '无灯阁'];
const MEMBERS = 3;
/** The first robot of this server whom they are like. */
const FIRST = 6;
/** From it to the next. */
const STEP = 2;

/** Guilds of other servers, which only races meet. They are as far as those of this one. */
export function strangersOf(player: Player): readonly Clan[] {
  const known = player.shared('realms strangers', () => ({ like: [] as Player['robots'], clans: [] as Clan[] }));
  if (known.like !== player.robots) Object.assign(known, { like: player.robots, clans: clansLike(player) });
  return known.clans;
}

function clansLike(player: Player): Clan[] {
  const words = (tag: number) =>
    player.table('mydb_playername_tbl_utf8').flatMap((row) => (row['tag|d'] === tag ? row['char|s'] : []));
  const first = words(1);
  const last = words(4);
  return NAMES.map((name, i) => {
    const server = (FIRST_SERVER + i) * SERVER;
    const robots = Array.from({ length: MEMBERS }, (_, n): Person => {
      const index = i * MEMBERS + n;
      const like = player.robots[(FIRST + index * STEP) % player.robots.length];
      return {
        ...like,
        id: server + n + 1,
        name: `${first[(index * 7) % first.length]}${last[(index * 3) % last.length]}`,
      };
    });
    const power = robots.reduce((sum, robot) => sum + robot.power, 0) * 3;
    return { id: server + 1, name, robots, power };
  });
}
