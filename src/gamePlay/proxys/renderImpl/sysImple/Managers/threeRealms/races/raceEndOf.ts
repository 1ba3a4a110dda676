import type { ThreeRealmsBaseTpl } from './ThreeRealmsBaseTpl';

/** When a race ends that is held on the day of this midnight, in ms. */
export const raceEndOf = (midnight: number, { startTimeHour, time }: ThreeRealmsBaseTpl, hour = 3_600_000): number =>
  midnight + startTimeHour * hour + time * 1000;
