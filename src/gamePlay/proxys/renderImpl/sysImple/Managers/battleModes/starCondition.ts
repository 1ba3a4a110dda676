/** What a star of a stage asks of the line-up. */
export interface StarCondition {
  /** Whom it counts: 0 to 5 a camp, 6 to 9 a job, 13 those of so many stars. 14 asks for a level instead. */
  readonly kind: number;
  /** 0 exactly so many, 1 at most, 2 at least. */
  readonly compare: number;
  readonly count: number;
}

interface Judged {
  readonly camp: number;
  readonly job: number;
  readonly star: number;
  readonly level: number;
}

const JOBS = 6;
const STARS = 13;
const LEVEL = 14;
/** The first two kinds stand for each other's camp. */
const campOf = [1, 0, 2, 3, 4, 5];

function counts(kind: number, { camp, job, star }: Judged): boolean {
  if (kind < JOBS) return camp === campOf[kind];
  return kind === STARS ? star >= STARS : job === kind - JOBS;
}

export function meetsCondition({ compare, count, kind }: StarCondition, heroes: readonly Judged[]): boolean {
  if (kind === LEVEL) return heroes.every(({ level }) => level >= LEVEL);
  const fitting = heroes.filter((hero) => counts(kind, hero)).length;
  return [fitting === count, fitting <= count, fitting >= count][compare] ?? false;
}
