import type { pbFormationUnitDB } from '#netData';
import { fightersAt } from '../game/robots';
import { dutyOf } from '../heroes/duties';
import type { Person, Player } from '../Player';

interface RobotTeam extends Pick<Person, 'id' | 'name' | 'level' | 'power'> {
  /** "100912_0|201010_1" */
  readonly team: string;
}

/** Somebody without a player, as a mode's table has them, with one of their line-ups. */
export const robotOf = ({ team, ...robot }: RobotTeam): Person => ({
  ...robot,
  fighters: fightersAt(team, robot.level),
});

/** Of all line-ups of a group, so many may hold heroes of one name. */
const MOST_ALIKE = 2;

/** Fills empty line-ups of a group with the best heroes that are left, so many in each, as players may save them. */
export function fillTeams(player: Player, types: readonly number[], sizes: readonly number[]): void {
  const taken = new Set(types.flatMap((type) => player.teams[type].infos.map(({ cardonlyid }) => cardonlyid)));
  const filled = new Map<number, { readonly infos: pbFormationUnitDB[] }>();
  const starOf = (cardid: number) => player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  const kindOf = (id: number): number => Math.floor((player.heroes.get(id)?.cardid ?? 0) / 100);
  for (const [i, type] of types.entries()) {
    if (player.teams[type].infos.length) continue;
    const kinds = new Set<number>();
    const links = new Set<number>();
    const isRare = (kind: number): boolean => [...taken].filter((id) => kindOf(id) === kind).length < MOST_ALIKE;
    const heroes = [...player.heroes.values()]
      .filter(({ cardonlyid: id }) => !taken.has(id) && !dutyOf(player, id, 'fight') && isRare(kindOf(id)))
      .sort((a, b) => starOf(b.cardid) - starOf(a.cardid) || b.lev - a.lev)
      .filter(({ LianJieOnlyid: link, cardonlyid }) => {
        const kind = kindOf(cardonlyid);
        if (kinds.has(kind) || links.has(link)) return false;
        if (link) links.add(link);
        return kinds.add(kind);
      })
      .slice(0, sizes[i]);
    for (const { cardonlyid } of heroes) taken.add(cardonlyid);
    const infos = heroes.map(({ cardonlyid }, postype) => ({ cardonlyid, postype, belongtype: type, fromonlyid: 0 }));
    if (infos.length) filled.set(type, { infos });
  }
  player.updateTeams(filled);
}
