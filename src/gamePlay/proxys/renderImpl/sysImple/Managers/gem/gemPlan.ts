/** Gems of this level are never combined. */
export const TOP = 10;
/** How many make one of the next level. */
export const NEEDED = 3;

/** What happens at one level while all gems of a group are combined, three by three and as far up as they go. */
interface Step {
  readonly lev: number;
  /** New ones that stay at this level. */
  readonly obtained: number;
  /** Those that the player had here, and that go up. */
  readonly used: number;
  /** New ones, whether or not they stay. */
  readonly made: number;
}

/** Old gems stay rather than new ones. */
export function cascade(had: (lev: number) => number): Step[] {
  const steps: Step[] = [];
  for (let lev = 1, made = 0; lev <= TOP; lev++) {
    const old = had(lev);
    const all = old + made;
    const left = lev === TOP ? all : all % NEEDED;
    const obtained = lev === TOP ? made : Math.max(0, left - old);
    steps.push({ lev, made, obtained, used: old - left + obtained });
    made = Math.floor(all / NEEDED);
  }
  return steps;
}
