/** Skill nodes on a floor. */
export const FLOOR = 6;
const JOBS = [0, 1, 2, 3];
/** What raises attributes; the other two are skills. */
const TRACKS = [1, 2, 3, 4];
export const GROUPS = [...TRACKS, 5, 6];

/** How far a player's guild skills are. */
export interface SkillLevels {
  /** Base steps by job. */
  readonly steps: readonly number[];
  levelOf(job: number, order: number): number;
}

interface SkillNeed {
  readonly job: number;
  readonly isPvp: boolean;
  readonly floors: number;
  /** Levels of all attributes of this job, and of three jobs. */
  readonly own: number;
  readonly three: number;
}

const floorsOf = ({ steps }: SkillLevels, job: number): number => Math.floor((steps[job] ?? 0) / FLOOR);
const lowestOf = (levels: SkillLevels, job: number): number =>
  Math.min(...TRACKS.map((order) => levels.levelOf(job, order)));

/** Why the server refuses a step; 0 when it doesn't. */
export function refusalOf({ floors, isPvp, job, own, three }: SkillNeed, levels: SkillLevels): 0 | 75 | 76 | 77 | 78 {
  if (isPvp) {
    if (floorsOf(levels, job) < floors) return 76;
    if (lowestOf(levels, job) < own) return 77;
    return JOBS.filter((each) => lowestOf(levels, each) >= three).length < 3 ? 78 : 0;
  }
  return JOBS.some((each) => floorsOf(levels, each) < floors) ? 75 : 0;
}
