import type { Person, Player } from '../Player';

const DAY = 24 * 3600;
/** Its contests begin so long after a season of two weeks: on the sixth day of each. */
export const CONTESTS: readonly number[] = [5 * DAY, 12 * DAY];

/** Its robots come from so many servers. */
const SERVERS = 4;

/** The server of a robot, by its place in their table. */
export const serverOfClimber = (place: number): number => 1 + (place % SERVERS);

/** A hero of a run, as messages carry it. */
interface RunHero {
  readonly onlyid: number;
  readonly baseid: number;
}

/** What somebody has in the overlord tower, for the contest that is fought with its heroes. */
interface TowerRun {
  /** The season that its heroes belong to: who is away for long still has those of an earlier one. */
  season(): number;
  /** Those who climb, by place. */
  line(): readonly { readonly onlyid: number; readonly skills: readonly number[] }[];
  readonly heroes: ReadonlyMap<number, RunHero>;
  /** Those given, or else what suits the hero. */
  skillsOf(hero: RunHero, chosen: readonly number[]): readonly number[];
  fighterOf(hero: RunHero, place: number, chosen: readonly number[]): Person['fighters'];
}

interface Tower {
  season(): { readonly number: number; readonly begin: number };
  readonly runs: Map<Player, TowerRun>;
  /** Contests that are over by now are fought, before the season's heroes go. */
  settle(): void;
}

/** One for all: the tower says what is in it. */
export const towerOf = ({ everywhere }: Player): Tower =>
  everywhere.shared(
    'overlord tower',
    (): Tower => ({ season: () => ({ number: 0, begin: 0 }), runs: new Map(), settle: () => {} }),
  );
