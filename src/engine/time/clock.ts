import type { Timer } from './Timer';

/** Of a ms. Times are whole numbers of it: so what lies between two of them is exact, and nothing is due a frame late. */
const TICK = 2 ** -20;

/** The time of all frames so far. */
export const clock = {
  time: 0,
  /** The same, with stalls cut short. */
  steadyTime: 0,
  /** Timers that have calls to make. */
  timers: new Set<Timer>(),
  advance(elapsed: number): void {
    const passed = Math.round(elapsed / TICK) * TICK;
    clock.time += passed;
    clock.steadyTime += Math.min(passed, 100);
  },
};
