/** A game server, as the server-list service tells it. */
export interface ServerRecord {
  readonly id: number;
  /** Empty for a usual name. */
  readonly name: string;
  /** "1" for Android, "2" for iOS, else for all. */
  readonly mpf: string;
  /** Bits: 1 recommended, 2 hot, 4 in maintenance, 8 closed. */
  readonly state: number;
  readonly server: string;
  readonly loginPort: number;
  readonly gamePort2: number;
  /** Of the account's role there, if it has one; `head` names its portrait. */
  readonly head?: string;
  readonly level?: number;
  readonly rolename?: string;
  readonly versionType?: number;
}

/** A choice of servers: a page number or a group of the service's own. */
export interface SectionRecord {
  readonly type: string | number;
  readonly name: string;
}

export interface ServerList {
  readonly data: readonly ServerRecord[];
  /** Servers a page. */
  readonly pagenum: number;
  /** Of all servers. */
  readonly total: number;
  readonly group?: readonly SectionRecord[];
}

/** The account has a role on none of its servers. */
export const isNewPlayer = ({ data }: ServerList): boolean => !data.some(({ rolename }) => rolename);

type Loose = Readonly<Record<string, unknown>>;
const isRecord = (value: unknown): value is Loose => typeof value === 'object' && value !== null;

/** Takes the service's answer, or throws: services write numbers as texts, and some answer with a page. */
export function readServerList(answer: unknown): ServerList {
  if (!isRecord(answer) || !Array.isArray(answer.data)) throw new Error('no server list');
  const group = Array.isArray(answer.group) ? answer.group.filter(isRecord) : null;
  return {
    data: answer.data.filter(isRecord).map(readServer),
    pagenum: Math.max(1, Number(answer.pagenum) || 10),
    total: Number(answer.total) || 0,
    ...(group && { group: group.map(({ type, name }) => ({ type: type as string, name: `${name}` })) }),
  };
}

function readServer(record: Loose): ServerRecord {
  const number = (key: string): number => Number(record[key]) || 0;
  const optional = (key: string) => (record[key] === undefined || record[key] === null ? {} : { [key]: number(key) });
  return {
    id: number('id'),
    name: `${record.name ?? ''}`,
    mpf: `${record.mpf ?? ''}`,
    state: number('state'),
    server: `${record.server ?? ''}`,
    loginPort: number('loginPort'),
    gamePort2: number('gamePort2'),
    ...(record.head === undefined || record.head === null ? {} : { head: `${record.head || ''}` }),
    ...optional('level'),
    ...optional('versionType'),
    ...(record.rolename ? { rolename: `${record.rolename}` } : {}),
  };
}
