import { isPlayer } from '../contests/Contest';
import type { Person } from '../Player';

/** How somebody stands with one of their line-ups; the main one if that is empty, and for robots. */
export interface Stand {
  readonly power: number;
  /** Of their battle array. */
  readonly array: number;
  readonly fighters: Person['fighters'];
}

export function standOf(person: Person, team: number): Stand {
  const line = isPlayer(person) ? person.teams[team] : null;
  if (!isPlayer(person) || !line?.infos.length) {
    const { array, fighters, power } = person;
    return { power, array: array?.type ?? 0, fighters };
  }
  const fighters = line.infos.flatMap(({ cardonlyid, postype }) => {
    const hero = person.heroes.get(cardonlyid);
    return hero ? [{ ...hero, postype }] : [];
  });
  return { power: Number(line.fightscore), array: line.zhenfatype, fighters };
}
