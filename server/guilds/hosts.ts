import type { Player } from '../Player';
import type { Guild } from './Guild';

/** Row in the calendar of guilds: the chieftain's evening. */
const FEAST = 208;

/** A guild that was founded after the chieftain had come is visited the next day: tonight it has neither guest nor goods. */
export function isLateFor(player: Player, { founded }: Guild): boolean {
  const [from] = player.row('mydb_guildhuodong_tbl', FEAST)!['活动时间|s'].split('|').map(Number);
  return founded > player.beginOf(player.today) + from;
}

/** Members who received the chieftain that day: they share what the auction of the same evening brings. */
export function hostsOf(guild: Guild, day: number): Set<string> {
  const hosts = guild.state('hosts', () => ({ day, ids: new Set<string>() }));
  if (hosts.day !== day) Object.assign(hosts, { day, ids: new Set<string>() });
  return hosts.ids;
}

/** Guardians that a victory of the guild has woken for all its members, with the second at which each falls asleep. */
export const wokenOf = (guild: Guild): Map<number, number> => guild.state('woken', () => new Map<number, number>());
