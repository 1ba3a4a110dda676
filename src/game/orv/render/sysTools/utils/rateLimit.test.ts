import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { debounce, throttle } from './rateLimit';
import { Time } from './Time';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  // Another test may have told the server's time.
  Time.sync(null);
});
afterEach(() => vi.useRealTimers());

/** What ran, and at which ms. */
function calls(limit: (run: (value: number) => void) => (value: number) => void): number[][] {
  const ran: number[][] = [];
  const limited = limit((value) => ran.push([value, Date.now() - 1_000_000]));
  for (let i = 0; i < 10; i++) {
    limited(i);
    vi.advanceTimersByTime(10);
  }
  vi.advanceTimersByTime(1000);
  return ran;
}

it.each([
  [
    'throttled',
    throttle,
    {},
    [
      [0, 0],
      [9, 200],
    ],
  ],
  ['throttled, not at once', throttle, { leading: false }, [[9, 200]]],
  ['throttled, not afterwards', throttle, { trailing: false }, [[0, 0]]],
  ['debounced', debounce, false, [[9, 290]]],
  ['debounced, at once', debounce, true, [[0, 0]]],
])('%s calls', (_, limit, options, ran) => {
  expect(calls((run) => limit(run, 200, options as never))).toEqual(ran);
});

it('runs nothing once cancelled', () => {
  const run = vi.fn();
  const limited = debounce(run, 10);
  limited();
  limited.cancel();
  vi.advanceTimersByTime(100);
  expect(run).not.toHaveBeenCalled();
});
