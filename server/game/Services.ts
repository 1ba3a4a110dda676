import { Cashier } from './Cashier';
import { Channel } from './Channel';
import { Comments } from './Comments';
import type { Realm } from './Realm';
import type { World } from './World';

/** Where a server's login and its game are reached. */
interface Place {
  readonly server: string;
  readonly loginPort: number;
  readonly gamePort2: number;
}

interface Profile {
  readonly rolename: string;
  readonly level: number;
  /** Names the portrait. */
  readonly head: string;
}

/** What the launch arguments name below /api/: the server list, what players say of heroes, reports of players, roles and faults. */
export class Services {
  /** Faults that clients have reported. */
  readonly errors: string[] = [];
  /** Players whom others have reported. */
  readonly reports: string[] = [];
  readonly cashier: Cashier;
  readonly channel = new Channel();
  private readonly _comments = new Comments(
    (typed, longest) => this._world.realms[0].rules.written(typed, longest),
    (guid) => this._world.roles.find(({ id }) => `${id}` === guid)?.name,
  );
  /** By account and server. */
  private readonly _profiles = new Map<string, Profile>();
  /** Where each account has played last. */
  private readonly _lastServers = new Map<string, number>();
  private readonly _answers: Readonly<Record<string, (query: URLSearchParams, body: string) => unknown>> = {
    '/api/servers': (query) => {
      const type = query.get('type');
      const account = query.get('account') ?? '';
      if (type === 'canlogin') return 1;
      if (type !== 'logged') return this._servers(account, type === 'his');
      this._lastServers.set(account, Number(query.get('serverid')));
      return {};
    },
    '/api/level': (_, body) => {
      const { account, head, level, rolename, serverid } = JSON.parse(body);
      // Nothing else that is said may change where the server is.
      this._profiles.set(`${account} ${serverid}`, {
        rolename: `${rolename}`,
        level: Number(level),
        head: `${head}`,
      });
    },
    '/api/created': () => {},
    // The pass of a server in maintenance.
    '/api/pass': (query) => query.get('pass') === 'dev',
    // A page of ours, by its name alone.
    '/api/document': (_, body) => {
      const name = new URLSearchParams(body).get('url') ?? '';
      return /^[a-z]+\.html$/.test(name) ? this._page(name) : '';
    },
    '/api/logoff': (_, body) => {
      const { openID, sign } = JSON.parse(body);
      const { realms } = this._world;
      const own = new Set(realms.flatMap(({ accounts }) => accounts.signedBy(`${openID}`, `${sign}`)));
      const gone = realms.flatMap(({ accounts }) => [...own].filter((account) => accounts.delete(account)));
      return { code: gone.length ? 200 : 404 };
    },
    '/api/balance': (_, body) => this.cashier.balance(body),
    '/api/pay': (_, body) => this.cashier.pay(body),
    '/api/vouchers': (_, body) => this.cashier.voucher(body),
    // What channels need.
    '/api/verification': (_, body) => this.channel.verify(body),
    '/api/order': (_, body) => this.cashier.order(body),
    '/api/rechargeapi/is_rechargeLOCAL.php': (_, body) => this.cashier.order(body),
    '/api/verification/is_LOCAL.php': (_, body) => (JSON.parse(body).openid ? '1' : '0'),
    '/api/verification/is_check_LOCAL.php': (_, body) => ({ ...JSON.parse(body), sign: 'dev' }),
    '/api/settled': (_, body) => this.cashier.settle(body),
    '/api/speech': (_, body) => this.channel.check(body),
    '/api/club': (_, body) => this._takeClubData(JSON.parse(body)),
    '/api/letter': () => this.channel.letter(),
    '/api/welk/login.php': (_, body) => this.channel.login(body),
    '/api/welk/register.php': (_, body) => this.channel.register(body),
    '/api/comments': (_, body) => this._comments.answer(body),
    '/api/reports': (_, body) => {
      this.reports.push(body);
    },
    '/api/errors': (_, body) => {
      this.errors.push(body);
      this._world.realms[0].log.fault('A client reports:', readable(body));
    },
  };

  constructor(
    private readonly _world: World,
    private readonly _place: (realm: Realm) => Place,
    private readonly _page: (name: string) => string,
  ) {
    this.cashier = new Cashier(_world);
  }

  /** What the address answers, texts as they are and all else as JSON; null when there is no such service. */
  answer(address: string, body: string): string | null {
    const { pathname, searchParams } = new URL(address, 'http://localhost');
    if (!Object.hasOwn(this._answers, pathname)) return null;
    const answer = this._answers[pathname](searchParams, body) ?? {};
    return typeof answer === 'string' ? answer : JSON.stringify(answer);
  }

  /** Hosts seal what players did in their game club; here it comes as it is: what was done, and how often today. */
  private _takeClubData({ encryptedData, onlyid }: Readonly<Record<string, unknown>>): void {
    const role = this._world.roles.find(({ id }) => `${id}` === `${onlyid}`);
    const done = new URLSearchParams(`${encryptedData}`);
    for (const [kind, count] of done)
      if (/^\d+$/.test(kind) && /^\d+$/.test(count)) role?.did(`gameClub${kind}`, Number(count));
  }

  /** With `isOwn` those where the account has a role, the one that it has played on last first. Who has none may choose among all. */
  private _servers(account: string, isOwn: boolean): object {
    const all = this._world.realms.map((realm) => this._server(realm, account));
    const own = isOwn ? all.filter((server) => 'rolename' in server) : [];
    const last = this._lastServers.get(account);
    own.sort((a, b) => Number(b.id === last) - Number(a.id === last));
    return { data: own.length ? own : all, pagenum: 10, total: all.length };
  }

  private _server(realm: Realm, account: string) {
    const { id, name } = realm.zone;
    const role = realm.accounts.rolesOf(account).at(-1);
    const profile = role && { rolename: role.name, level: role.level, head: '' };
    const server = { id, name, mpf: '0', state: 1 };
    return Object.assign(server, this._place(realm), profile, role && this._profiles.get(`${account} ${id}`));
  }
}

/** Reports come as a form field or as JSON. */
function readable(body: string): string {
  return new URLSearchParams(body).get('errorInfo') ?? body;
}
