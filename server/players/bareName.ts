import { zoneOf } from '../game/robots';
import type { Person } from '../Player';

/** Letters of a role's name. */
export const SHORTEST_NAME = 2;
export const LONGEST_NAME = 12;
const MARK = /^s(\d+)\./i;

/** A name as somebody typed it, without the mark of its server: "s2.守钟人" comes from the second one. */
export const bareName = (typed: string): string => typed.trim().replace(MARK, '');

/** A name as somebody reads it: with its mark when it comes from another server. Robots of contests between servers bring their own, if any. */
export const nameFor = (reader: Pick<Person, 'id'>, { id, name }: Pick<Person, 'id' | 'name'>): string => {
  const zone = zoneOf({ id });
  return zone > 0 && zone !== zoneOf(reader) ? `s${zone}.${name}` : name;
};

/** Those whom somebody looks for by a part of their name. With a mark only those of that server are meant, else the own ones come first. */
export function named<P extends Pick<Person, 'id' | 'name'>>(
  reader: Pick<Person, 'id'>,
  people: readonly P[],
  typed: string,
): P[] {
  const name = bareName(typed);
  const zone = Number(MARK.exec(typed.trim())?.[1] ?? 0);
  const found = people.filter((each) => name && each.name.includes(name) && (!zone || zoneOf(each) === zone));
  const isForeign = (each: P): number => Number(zoneOf(each) !== zoneOf(reader));
  return found.sort((a, b) => isForeign(a) - isForeign(b));
}
