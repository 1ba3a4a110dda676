/*
 * Checks how requests are written, tried again and reported, and how rows are sorted. `Host` takes
 * the place of the browser's request and answers within `send`, taking its status from a queue, so
 * a first try is over when the call returns. Further tries wait for the main loop, which the test
 * steps by hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { HttpRequest, mainLoop, resetEngine } from '#engine';
import { GameArgs } from '../kelto/tools/GameArgs';
import { SimAPI } from './SimAPI';

/** Answers at once, with each status in turn; 0 is no connection. */
class Host {
  /**
   * Static because the factory makes a new `Host` on each call, while the tests look at the tries
   * together.
   */
  static sent: string[] = [];
  static statuses: number[] = [];
  status = 0;
  statusText = '';
  responseText = '{"ok":1}';
  timeout = 0;
  onload = (): void => {};
  onerror = (): void => {};
  private _line = '';
  open(method: string, url: string): void {
    this._line = `${method} ${url}`;
  }
  setRequestHeader(name: string, value: string): void {
    // The content type is left out, so the expected lines name just the headers that a caller
    // gave.
    if (name !== 'Content-Type') this._line += ` ${name}:${value}`;
  }
  send(body: unknown): void {
    Host.sent.push(`${this._line} ${body ?? ''} ${this.timeout}`);
    // An empty queue means success. A status of 0 is not nullish, so it stays 0 and leads to
    // `onerror`.
    this.status = Host.statuses.shift() ?? 200;
    if (this.status) this.onload();
    else this.onerror();
  }
}

const reported = vi.fn();
const seen: unknown[] = [];
const done = (reply: unknown): void => void seen.push(reply);
const failed = (message: string): void => void seen.push(message);

beforeEach(() => {
  resetEngine();
  HttpRequest.create = () => new Host() as unknown as XMLHttpRequest;
  vi.spyOn(console, 'warn').mockReturnValue();
  SimAPI.reportFailure = reported;
  reported.mockClear();
  seen.length = 0;
  Host.sent = [];
  Host.statuses = [];
  GameArgs.args = { errorLogURL: '/log' };
});

// Values are encoded so that the "&" in a name can't split the query. Headers are a flat list of
// name and value, and a missing body leaves two spaces before the timeout.
test.each<[what: string, send: () => void, line: string]>([
  ['get', () => SimAPI.GET('/a', { id: 1, name: '甲&b' }), 'get /a?id=1&name=%E7%94%B2%26b  5000'],
  ['get with a query', () => SimAPI.GET('/a?x=1', { id: 1 }), 'get /a?x=1&id=1  5000'],
  ['get without data', () => SimAPI.GET('/a'), 'get /a  5000'],
  ['post', () => SimAPI.POST('/a', { id: 1 }, null, null, { timeout: 9 }), 'post /a {"id":1} 9'],
  ['headers', () => SimAPI.POST('/a', 'x', null, null, { headers: ['k', 'v'] }), 'post /a k:v x 5000'],
])('sends a %s', (_, send, line) => {
  send();
  expect(Host.sent).toEqual([line]);
});

// Three more tries follow a failure, four in all, unless one succeeds. A 404 is final at once, and
// `reqRetry` can forbid further tries.
test.each<[what: string, statuses: number[], args: object, tries: number, reply: unknown]>([
  ['a passing failure', [0, 503], {}, 3, { ok: 1 }],
  ['a lasting failure', [0, 0, 0, 0], {}, 4, expect.stringContaining('Request failed')],
  ['404', [404], {}, 1, expect.stringContaining('[404]')],
  ['no tries left by the launch', [0], { reqRetry: 0 }, 1, expect.stringContaining('Request failed')],
])('after %s', (_, statuses, args, tries, reply) => {
  Host.statuses = statuses;
  GameArgs.args = { ...GameArgs.args, ...args };
  SimAPI.GET('/a', null, done, failed);
  // The second try must not start right away, even though the first has already failed.
  expect(Host.sent.length).toBe(1);
  for (let i = 0; i < 5; i++) mainLoop.step(1000);
  expect([Host.sent.length, seen]).toEqual([tries, [reply]]);
});

test('failures are reported without secrets, but not those of the report itself', () => {
  Host.statuses = [404, 404];
  SimAPI.sendURLRequest('/a', { token: 'abc' });
  SimAPI.sendURLRequest('/log', 'errorInfo=x', 'text', null, null, 'post');
  // Just the first failure is told: reporting a failed report could go on without end. The token
  // is masked in the address, the data and the answer.
  expect(reported.mock.calls).toEqual([['/a?token=***,send: {\n  "token": "***"\n},recv: [404]:/a?token=*** errMsg:']]);
});

test('sorts by numbers, also those written as text, and keeps the order of equals', () => {
  const list = [
    { id: '10', n: 1 },
    { id: 9, n: 2 },
    { id: 10, n: 3 },
  ];
  // As text "10" would come before "9". The two tens are equal although one is a string, so they
  // keep their order upwards (1) and downwards (3).
  expect(SimAPI.sortOn([...list], 'id', 1).map(({ n }) => n)).toEqual([2, 1, 3]);
  expect(SimAPI.sortOn([...list], 'id', 3).map(({ n }) => n)).toEqual([1, 3, 2]);
});
