import type { StarCondition } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/starCondition';
import { meetsCondition } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/starCondition';
import { starsOf } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/starGifts';
import { LineUps, MAIN } from '../heroes/LineUps';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';
import { sum } from '../sum';

const SIX = 6;
const ALL = 3;
/** Battles of a visit. */
const MOST = 12;
/** Whoever was thrown back tries again with so much more power. */
const STRONGER = 1.1;

export interface StarStage {
  readonly id: number;
  /** What its second and third star ask of the line-up. */
  readonly asked: readonly StarCondition[];
}

/** Stages whose stars ask for certain heroes: somebody who wants all of them sends those, and the best only where the others fail. */
export class StarRoad {
  private readonly _lineUps = new LineUps(this._keeper);
  /** The player's power at the last defeat of each stage. */
  private readonly _defeats = new Map<number, number>();

  /** `bitsOf` tells the stars that a stage has brought, 0 before it is won. */
  constructor(
    private readonly _keeper: Keeper,
    private readonly _bitsOf: (stage: number) => number,
    private readonly _fight: (stage: number) => boolean | null,
  ) {}

  walk(stages: readonly StarStage[]): void {
    const { power } = this._keeper.role;
    let battles = 0;
    for (const { asked, id } of stages) {
      const bits = this._bitsOf(id);
      if (starsOf(bits) === ALL) continue;
      const isHopeless = power < STRONGER * (this._defeats.get(id) ?? 0);
      const fitting = isHopeless ? null : this._teamFor(asked);
      if (bits && !fitting) continue;
      if (battles++ >= MOST) break;
      if (fitting && this._send(fitting, id)) continue;
      this._defeats.set(id, power);
      // The way on leads through each of them.
      if (!bits && !this._send(this._keeper.team.fighters, id)) break;
    }
    this._lineUps.arrange();
  }

  private _send(heroes: readonly Hero[], stage: number): boolean | null {
    this._lineUps.save(MAIN, heroes);
    return this._fight(stage);
  }

  /** The best six who win all stars. */
  private _teamFor(asked: readonly StarCondition[]): Hero[] | null {
    const { heroes, team } = this._keeper;
    const judged = (hero: Hero) => ({
      camp: heroes.campOf(hero),
      job: heroes.jobOf(hero),
      star: heroes.starOf(hero),
      level: hero.lev,
    });
    const isCounted = (hero: Hero, one: StarCondition): boolean =>
      meetsCondition({ ...one, compare: 2, count: 1 }, [judged(hero)]);
    const worthOf = (hero: Hero): number =>
      hero.lev + 10 * heroes.starOf(hero) + (team.fighters.includes(hero) ? 50 : 0);
    // Whoever counts for the same stars can stand in for each other: the best of each kind are enough to choose from.
    const kinds = new Map<string, Hero[]>();
    for (const hero of team.free.sort((a, b) => worthOf(b) - worthOf(a))) {
      const kind = asked.map((one) => isCounted(hero, one)).join();
      kinds.set(kind, [...(kinds.get(kind) ?? []), hero]);
    }
    let teams: Hero[][] = [[]];
    for (const same of kinds.values())
      teams = teams.flatMap((begun) =>
        Array.from({ length: SIX + 1 - begun.length }, (_, count) => [...begun, ...same.slice(0, count)]),
      );
    const sumOf = (six: readonly Hero[]): number => sum(six.map(worthOf));
    const [best] = teams
      .filter((six) => six.length && asked.every((one) => meetsCondition(one, six.map(judged))))
      .sort((a, b) => sumOf(b) - sumOf(a));
    return best?.sort((a, b) => heroes.jobOf(a) - heroes.jobOf(b)) ?? null;
  }
}
