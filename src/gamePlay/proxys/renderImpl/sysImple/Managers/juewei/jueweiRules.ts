import { claimPlace } from '#src/game/orv/render/sysTools/utils/claims';
/** What the client asks for. */
export const Ask = { RISE: 0, DAILY: 1, REWARD: 2 } as const;

/** How a task stands. */
export interface TaskState {
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** To claim first, then to do, then done; each in its own order. */
export const sortTasks = <T extends TaskState>(tasks: readonly T[]): T[] =>
  tasks.toSorted((a, b) => claimPlace(a) - claimPlace(b));
