import { Everywhere } from './Everywhere';
import type { RealmOptions } from './Realm';
import { Realm } from './Realm';
import type { Role } from './Role';
import type { Rules } from './Rules';

const SERVERS = ['雾泽', '九山'];

/** The servers that players choose from. Each has its own roles, robots and events; an account can play on all of them. */
export class World {
  readonly realms: readonly Realm[];
  private readonly _everywhere = new Everywhere();

  constructor(options: RealmOptions) {
    this.realms = SERVERS.map((name, i) => new Realm(options, { id: i + 1, name }, this._everywhere));
  }

  get rules(): Rules {
    return this.realms[0].rules;
  }

  get start(): Realm['start'] {
    return this.realms[0].start;
  }

  get roles(): readonly Role[] {
    return this.realms.flatMap(({ roles }) => roles);
  }

  settle(): void {
    for (const realm of this.realms) realm.settle();
  }

  tick(): void {
    for (const realm of this.realms) realm.tick();
  }

  skipDay(): void {
    this.realms[0].skipDay();
  }

  skip(seconds: number): void {
    this.realms[0].skip(seconds);
  }

  reload(rules: Rules, samples: Realm['samples']): void {
    this._everywhere.forget();
    for (const realm of this.realms) realm.reload(rules, samples);
  }

  drop(): void {
    for (const realm of this.realms) realm.drop();
  }
}
