/** Ids of roles and guilds begin with the number of the server they were made on. */
const IDS_PER_SERVER = 1_000_000;
const MARKED = /^s\d+\./;

/** The name of a player, or of a guild when the role id is 0, with the mark of its server. The id can also be the server's own number. */
export function nameWithZone(name: string, roleId: number | string, guildId: number | string = 0): string {
  const id = Number(roleId) || Number(guildId);
  return nameAppendZone(name, id < IDS_PER_SERVER ? id : Math.floor(id / IDS_PER_SERVER));
}

/** As the chat names players: only those of other servers keep their mark. */
export function nameAtHome(name: string, ownRoleId: number): string {
  const mark = `s${Math.floor(ownRoleId / IDS_PER_SERVER)}.`;
  return name.startsWith(mark) ? name.slice(mark.length) : name;
}

export const nameAppendZone = (name: string, server: number): string =>
  name && server > 0 && !MARKED.test(name) ? `s${server}.${name}` : name;
