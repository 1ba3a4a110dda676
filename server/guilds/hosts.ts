import type { Guild } from './Guild';

/** Members who received the chieftain that day: they share what the auction of the same evening brings. */
export function hostsOf(guild: Guild, day: number): Set<string> {
  const hosts = guild.state('hosts', () => ({ day, ids: new Set<string>() }));
  if (hosts.day !== day) Object.assign(hosts, { day, ids: new Set<string>() });
  return hosts.ids;
}

/** Guardians that a victory of the guild has woken for all its members, with the second at which each falls asleep. */
export const wokenOf = (guild: Guild): Map<number, number> => guild.state('woken', () => new Map<number, number>());
