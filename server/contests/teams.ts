import type { Person, Player } from '../sample';

/** Opponents are heroes by this number and their sign. */
const HEROES = 1_000_000;
const LEVELS_A_RANK = 20;

interface RobotTeam extends Pick<Person, 'id' | 'name' | 'level' | 'power'> {
  /** "1001009_0|1002010_1" */
  readonly team: string;
}

/** Somebody without a player, as a mode's table has them, with one of their line-ups. */
export function robotOf(player: Player, { team, ...robot }: RobotTeam): Person {
  const forms = player.known(
    'hero forms',
    () => new Map([...player.table('mydb_cardobj_tbl')].reverse().map((row) => [row['英雄标识|d'], row['英雄ID|d']])),
  );
  const { level: lev } = robot;
  const fighters = team.split('|').flatMap((fighter, i) => {
    const [foe, postype] = fighter.split('_').map(Number);
    const cardid = forms.get(foe - HEROES);
    return cardid ? [{ cardid, postype, cardonlyid: i + 1, lev, insqua: Math.floor(lev / LEVELS_A_RANK) }] : [];
  });
  return { ...robot, fighters };
}

/** Fills empty line-ups of a group with the best heroes that are left, so many in each. */
export function fillTeams(player: Player, types: readonly number[], sizes: readonly number[]): void {
  const taken = new Set(types.flatMap((type) => player.teams[type].infos.map(({ cardonlyid }) => cardonlyid)));
  const starOf = (cardid: number) => player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  for (const [i, type] of types.entries()) {
    if (player.teams[type].infos.length) continue;
    const kinds = new Set<number>();
    const heroes = [...player.heroes.values()]
      .filter(({ cardonlyid }) => !taken.has(cardonlyid))
      .sort((a, b) => starOf(b.cardid) - starOf(a.cardid) || b.lev - a.lev)
      .filter(({ cardid }) => {
        const kind = Math.floor(cardid / 100);
        return !kinds.has(kind) && kinds.add(kind);
      })
      .slice(0, sizes[i]);
    for (const { cardonlyid } of heroes) taken.add(cardonlyid);
    const infos = heroes.map(({ cardonlyid }, postype) => ({ cardonlyid, postype, belongtype: type, fromonlyid: 0 }));
    if (infos.length) player.updateTeam(type, { infos });
  }
}
