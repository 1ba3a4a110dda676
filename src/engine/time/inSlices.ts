import { mainLoop } from './MainLoop';
import { timer } from './Timer';

/**
 * Does work that would make one long frame a piece at a time, up to the next `yield`, for at most so many ms a frame. Where nobody looks it
 * is done at once.
 */
export function inSlices(ms: number, work: Iterator<unknown, void>, then: () => void = () => {}): void {
  const isSeen = (): boolean => !!mainLoop.draw && !mainLoop.hidden;
  const run = (): void => {
    for (const end = performance.now() + ms; !work.next().done; ) {
      if (!isSeen() || performance.now() < end) continue;
      timer.once(0, work, run);
      return;
    }
    then();
  };
  if (isSeen()) timer.once(0, work, run);
  else run();
}
