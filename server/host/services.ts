import type { IncomingMessage } from 'node:http';
import { ZONE } from '../game/login';
import type { Realm } from '../game/Realm';
import type { Handler } from './serveFiles';

const LIMIT = 2 ** 20;

/** Where the login server and the game server listen. */
export interface Ports {
  readonly loginPort: number;
  readonly gamePort2: number;
}

interface Profile {
  readonly rolename: string;
  readonly level: number;
  readonly head: number;
}

/** The addresses below /api/ that the launch arguments name. Faults that clients report are added to `errors`. */
export function services(realm: Realm, ports: () => Ports, errors: string[]): Handler {
  const profiles = new Map<string, Profile>();

  const serverList = (account: string): object => {
    const role = realm.accounts.rolesOf(account).at(-1);
    const profile = role && { rolename: role.name, level: role.level, head: 0, ...profiles.get(account) };
    const server = { id: ZONE, name: '雾泽', mpf: '0', state: 1, server: '127.0.0.1', ...ports(), ...profile };
    return { data: [server], pagenum: 10, total: 1 };
  };

  const answers: Readonly<Record<string, (query: URLSearchParams, body: string) => unknown>> = {
    '/api/servers': (query) => {
      const type = query.get('type');
      if (type === 'canlogin') return 1;
      return type === 'logged' ? {} : serverList(query.get('account') ?? '');
    },
    '/api/level': (_, body) => {
      const { account, ...profile } = JSON.parse(body);
      profiles.set(String(account), profile);
    },
    '/api/created': () => {},
    // The pass of a server in maintenance.
    '/api/pass': (query) => query.get('pass') === 'dev',
    '/api/errors': (_, body) => {
      errors.push(body);
      console.error(`A client reports: ${readable(body)}`);
    },
  };

  return async (request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    const answer = Object.hasOwn(answers, pathname) ? answers[pathname] : null;
    if (!answer) return false;
    const reply = answer(searchParams, await bodyOf(request)) ?? {};
    response.writeHead(200, { 'Content-Type': 'application/json' }).end(JSON.stringify(reply));
    return true;
  };
}

async function bodyOf(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request) {
    length += part.length;
    if (length > LIMIT) throw new RangeError('The body is too long');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

/** Reports come as a form field or as JSON. */
function readable(body: string): string {
  return new URLSearchParams(body).get('errorInfo') ?? body;
}
