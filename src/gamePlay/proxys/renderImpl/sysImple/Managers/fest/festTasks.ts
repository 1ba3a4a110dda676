/** What is claimed, and how: with its own request, as a daily task, or as a row of the event. */
export const Claim = { USE: 0, DAILY: 1, EVENT: 2 } as const;
/** A request to use up something, as its row calls it. */
export const USE = 'use';
/** Rows of the event: its chests, and further requests. */
export const Row = { CHEST: 1, TASK: 2 } as const;

/** A request, wherever it comes from. */
export interface FestTask {
  readonly type: number;
  readonly id: number;
  readonly enum: number;
  readonly reward: string;
  readonly desc: string;
  readonly clip: number;
  readonly current: number;
  readonly condition: number;
  readonly canget: boolean;
  readonly isget: boolean;
}
