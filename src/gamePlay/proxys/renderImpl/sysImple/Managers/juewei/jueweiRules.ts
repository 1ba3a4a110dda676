/** What the client asks for. */
export const Ask = { RISE: 0, DAILY: 1, REWARD: 2 } as const;

/** How a task stands. */
export interface TaskState {
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** To claim first, then to do, then done; each in its own order. */
export function sortTasks<T extends TaskState>(tasks: readonly T[]): T[] {
  const rankOf = ({ canGet, hasGet }: TaskState): number => (hasGet ? 2 : canGet ? 0 : 1);
  return tasks.toSorted((a, b) => rankOf(a) - rankOf(b));
}
