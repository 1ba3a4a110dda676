import { bareName, LONGEST_NAME, SHORTEST_NAME } from '../players/bareName';
import { seen } from '../players/written';
import { isAccountOf } from './isAccountOf';
import type { Realm } from './Realm';
import { Role } from './Role';
import { IDS } from './robots';

/** Why a role can't be made, by the codes that the client knows. */
const TAKEN = 246;
const SHORT = 243;
const FLAWS = { banned: 245, empty: 241, long: 240 } as const;

interface Pass {
  readonly account: string;
  readonly token: string;
  readonly check: number;
  /** That it was given to. */
  readonly page: string;
}

/** Who has which roles, and who may play one. */
export class Accounts {
  roles: readonly Role[] = [];
  private readonly _passes = new Map<string, Pass>();
  /** How each account's last login was signed. */
  private readonly _signatures = new Map<string, string>();
  /** On which page each role was played last. */
  private readonly _pages = new Map<Role, string>();

  constructor(private readonly _realm: Realm) {}

  /** Ids begin with the number of the server: names are marked with it. */
  private get _firstId(): number {
    return this._realm.zone.id * IDS;
  }

  rolesOf(account: string): Role[] {
    return this.roles.filter((role) => role.account === account);
  }

  /** Whether nobody else may take it: it is somebody's, or looks like it, also on another server. Robots have theirs for good, too. */
  has(name: string): boolean {
    const own = seen(name);
    return (
      !own ||
      own !== bareName(own) ||
      [...this.roles, ...this._realm.rules.robotsOn(this._realm.zone.id)].some((person) => seen(person.name) === own)
    );
  }

  /** All that the account has, for good. False when it has nothing. */
  delete(account: string): boolean {
    const own = this.rolesOf(account);
    for (const role of own) role.end();
    this.roles = this.roles.filter((role) => role.account !== account);
    this._passes.delete(account);
    for (const role of own) this._pages.delete(role);
    return own.length > 0;
  }

  /** The role, or the code of what is wrong with its name. */
  create(account: string, typed: string, sex = 0): Role | number {
    const { flaw, text: name } = this._realm.rules.written(typed, LONGEST_NAME);
    if (flaw) return FLAWS[flaw];
    if ([...name].length < SHORTEST_NAME) return SHORT;
    if (this.has(name)) return TAKEN;
    const role = new Role(this._realm, account, this._firstId + this._realm.nextId(), name, sex ? 2 : 1);
    this.roles = [...this.roles, role];
    return role;
  }

  /** All accounts of a person who signs as at the last login; services know nobody else. */
  signedBy(id: string, signature: string): string[] {
    return [...this._signatures].flatMap(([account, own]) =>
      isAccountOf(account, id) && own === signature ? [account] : [],
    );
  }

  /** Lets an account into the game server; an earlier pass of it ends. */
  issue(account: string, signature = '', page = ''): Pass {
    this._signatures.set(account, signature);
    const random = crypto.getRandomValues(new Uint32Array(5));
    const pass = { account, token: [...random].map((part) => part.toString(36)).join(''), check: random[0], page };
    this._passes.set(account, pass);
    return pass;
  }

  /** The role that someone with this token may play. */
  admit(token: string, check: number, roleId: string): Role | null {
    const pass = [...this._passes.values()].find((pass) => pass.token === token && pass.check === check);
    const role = pass && this.rolesOf(pass.account).find((role) => String(role.id) === roleId);
    if (role) this._pages.set(role, pass.page);
    return role ?? null;
  }

  /** Whether somebody is in the game with this account, and not by a line of that page which is lost and stands here still. */
  isPlayedBeside(page: string, account: string): boolean {
    return this.rolesOf(account).some((role) => role.isOnline && this._pages.get(role) !== page);
  }
}
