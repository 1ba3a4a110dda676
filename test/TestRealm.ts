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

  constructor(samples: readonly Sample[], options: Partial<RealmOptions> = {}) {
    const clock = { now: NOON };
    rules ??= readRules();
    super({ rules, samples, now: () => clock.now, start: { like: 60, level: 200, deeds: {} }, ...options });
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
