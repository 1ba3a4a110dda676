import { zoneOf } from '../game/robots';
import type { Person } from '../sample';

/** A name as somebody typed it, without the mark of its server: "s2.守钟人" comes from the second one. */
export const bareName = (typed: string): string => typed.trim().replace(/^s\d+\./i, '');

/** A name as somebody reads it: with its mark when it comes from another server. */
export const nameFor = (reader: Pick<Person, 'id'>, { id, name }: Pick<Person, 'id' | 'name'>): string =>
  zoneOf({ id }) === zoneOf(reader) ? name : `s${zoneOf({ id })}.${name}`;
