import type { Line } from '#server/game/Line';
import type { RealmOptions } from '#server/game/Realm';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import type { Rules } from '#server/game/Rules';
import { readRules } from '#server/host/readSources';
import type { Sample } from '#server/sample';

/** A Wednesday noon by the server's clock, in seconds. */
const NOON = 1_735_704_000;

let rules: Rules | null = null;

/** A server without clients, for what happens only there: between several players, or over a long time. Tests move its clock. */
export class TestRealm extends Realm {
  readonly clock: { now: number };

  /** `beside` another one it is a further server of the same world. */
  constructor(samples: readonly Sample[], options: Partial<RealmOptions> = {}, beside?: TestRealm) {
    const { clock = { now: NOON }, everywhere } = beside ?? {};
    const zone = everywhere && { id: everywhere.realms.length + 1, name: '九山' };
    rules ??= readRules();
    const start = { like: 60, level: 200, deeds: {} };
    super({ rules, samples, now: () => clock.now, start, ...options }, zone, everywhere);
    this.clock = clock;
  }

  /** New players of these names. */
  join(...names: readonly string[]): Role[] {
    return names.map((name) => this.accounts.create(name, name) as Role);
  }

  /** The player is there until the line is closed. */
  enter(role: Role): Line {
    const line = this.connect('game', { send: () => {}, close: () => {} });
    role.enter(line);
    return line;
  }
}
