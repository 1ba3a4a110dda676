import type { Timer } from './Timer';

/** The time of all frames so far. */
export const clock = {
  time: 0,
  /** The same, with stalls cut short. */
  steadyTime: 0,
  /** Timers that have calls to make. */
  timers: new Set<Timer>(),
  advance(elapsed: number): void {
    clock.time += elapsed;
    clock.steadyTime += Math.min(elapsed, 100);
  },
};
