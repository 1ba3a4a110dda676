import type { Guild } from './Guild';

/** Members who received the chieftain that day: they share what the auction of the same evening brings. */
export function hostsOf(guild: Guild, day: number): Set<string> {
  const hosts = guild.state('hosts', () => ({ day, ids: new Set<string>() }));
  if (hosts.day !== day) Object.assign(hosts, { day, ids: new Set<string>() });
  return hosts.ids;
}
