import { Time } from './Time';

/** A function that runs less often than it is called. */
interface Limited<A extends unknown[], R> {
  (...args: A): R | undefined;
  cancel(): void;
}

/** Runs once the calls have paused for `wait` ms, or with `immediate` at the first of them. */
export function debounce<A extends unknown[], R>(
  func: (...args: A) => R,
  wait: number,
  immediate = false,
): Limited<A, R> {
  let pending: ReturnType<typeof setTimeout> | null = null;
  let result: R | undefined;
  const limited = (...args: A): R | undefined => {
    const runsNow = immediate && pending === null;
    if (pending !== null) clearTimeout(pending);
    pending = setTimeout(() => {
      pending = null;
      if (!immediate) func(...args);
    }, wait);
    if (runsNow) result = func(...args);
    return result;
  };
  const cancel = (): void => {
    if (pending !== null) clearTimeout(pending);
    pending = null;
  };
  return Object.assign(limited, { cancel });
}

/** Runs at most once in `wait` ms: at the first call, and for all others at the end. */
export function throttle<A extends unknown[], R>(
  func: (...args: A) => R,
  wait: number,
  { leading = true, trailing = true } = {},
): Limited<A, R> {
  let pending: ReturnType<typeof setTimeout> | null = null;
  let lastRun = 0;
  let latest: A;
  let result: R | undefined;
  const stop = (): void => {
    if (pending !== null) clearTimeout(pending);
    pending = null;
  };
  const limited = (...args: A): R | undefined => {
    const now = Time.nowMs;
    latest = args;
    if (!lastRun && !leading) lastRun = now;
    const rest = wait - (now - lastRun);
    if (rest <= 0 || rest > wait) {
      stop();
      lastRun = now;
      result = func(...args);
    } else if (pending === null && trailing) {
      pending = setTimeout(() => {
        pending = null;
        lastRun = leading ? Time.nowMs : 0;
        result = func(...latest);
      }, rest);
    }
    return result;
  };
  const cancel = (): void => {
    stop();
    lastRun = 0;
  };
  return Object.assign(limited, { cancel });
}
