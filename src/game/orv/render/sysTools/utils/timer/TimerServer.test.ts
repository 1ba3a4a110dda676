/*
 * Runs countdowns and stopwatches by stepping the main loop by hand and compares what their
 * listeners hear with the expected frame times, values and texts. Further tests cover the
 * formatters and the server clock. The engine and Time are shared state, so both are reset before
 * each test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { mainLoop, resetEngine, timer } from '#engine';
import { ServerDate } from '../ServerDate';
import { Time } from '../Time';
import { TimerCountMode } from './TimerCountMode';
import { TimerServer } from './TimerServer';

beforeEach(() => {
  Time.sync(null);
  // The expected frame times count from 0, so timer.now must not carry over from the test before.
  resetEngine();
});
afterEach(() => vi.restoreAllMocks());

/** What a timer told, at which frame time. */
function run(mode: 0 | 1, ms: number, ...start: Parameters<TimerServer['startCount']>): (string | number)[][] {
  const heard: (string | number)[][] = [];
  const server = new TimerServer(mode, true, '[ss]');
  server.timerListener = (value, text) => heard.push([timer.now, value, text]);
  // The listener has to be set by now, since a start without delay reports at once, at frame time
  // 0.
  server.startCount(...start);
  // Frames of 100 ms divide the delays and intervals used below, so a tick falls exactly on a
  // frame.
  for (let i = 0; i < ms; i += 100) mainLoop.step(100);
  server.stopCount();
  return heard;
}

describe('timers', () => {
  // Each row holds the mode, the arguments of startCount and the expected reports. In [600, 1000,
  // 500] the second number is the delay, so the first report comes at 1000. With 700 ms and ticks
  // of 500, the second tick would leave -300 but reports 0, and nothing follows it.
  it.each([
    [
      'a countdown ends once, also when it lands on 0',
      0,
      [1000, 0, 500],
      [
        [0, 1000, '01'],
        [500, 500, '00'],
        [1000, 0, '00'],
      ],
    ],
    [
      'a countdown between ticks',
      0,
      [700, 0, 500],
      [
        [0, 700, '00'],
        [500, 200, '00'],
        [1000, 0, '00'],
      ],
    ],
    [
      'a countdown that waits',
      0,
      [600, 1000, 500],
      [
        [1000, 600, '00'],
        [1500, 100, '00'],
        [2000, 0, '00'],
      ],
    ],
    ['a countdown from below 0', 0, [-5], [[0, 0, '00']]],
    [
      'a stopwatch',
      1,
      [5000, 0, 1000],
      [
        [0, 5000, '05'],
        [1000, 6000, '06'],
        [2000, 7000, '07'],
        [3000, 8000, '08'],
      ],
    ],
  ] as const)('%s', (_, mode, start, heard) => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    expect(run(mode, 3000, ...start)).toEqual(heard);
  });

  // The largest unit of the format takes what lies above it: 3605 s as "[mm]:[ss]" is 60:05. The
  // rows of 49 hours switch to days and hours instead.
  it.each([
    ['[hh]:[mm]:[ss]', 49 * 3600, '2天01小时'],
    ['[hour]:[mm]:[ss]', 49 * 3600, '2天01小时'],
    ['[hh]:[mm]:[ss]', 23 * 3600, '23:00:00'],
    ['剩余[h]小时[mm]分', 25 * 3600 + 60, '剩余25小时01分'],
    ['[mm]:[ss]', 3605, '60:05'],
    ['[s]秒后重新获取', 60, '60秒后重新获取'],
  ])('a countdown as %s of %i s loses nothing', (format, seconds, shown) => {
    const server = new TimerServer(TimerCountMode.COUNT_DOWN, true, format);
    const heard = vi.fn();
    server.timerListener = heard;
    server.startCount(seconds * 1000);
    // No frame has been stepped, so this is the report that startCount itself makes.
    expect(heard).toHaveBeenCalledWith(seconds * 1000, shown);
  });

  it('ends a short countdown at 1', () => {
    // Seconds are rounded up here: 4001 ms shows 5 and 20 ms shows 1, so 0 does not appear while
    // time is left.
    const said = [60_000, 5000, 4001, 4000, 20].map((rest) => TimerServer.formatSeconds('[s]秒后关闭', rest));
    expect(said).toEqual(['60秒后关闭', '5秒后关闭', '5秒后关闭', '4秒后关闭', '1秒后关闭']);
  });

  it('can be started anew by its own listener', () => {
    const heard: number[] = [];
    const server = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
    server.timerListener = (rest) => {
      heard.push(rest);
      // The restart happens inside the last report of the first run, whose ending must not stop
      // the new one. The limit allows a single restart: the first 0 is entry 2, the second is
      // entry 4.
      if (rest === 0 && heard.length < 4) server.startCount(500);
    };
    server.startCount(500);
    for (let i = 0; i < 20; i++) mainLoop.step(100);
    expect([heard, server.running]).toEqual([[500, 0, 500, 0], false]);
  });

  it('counts an owner down into the label of its first call', () => {
    const owner = { done: 0 };
    const labels = [{ text: '' }, { text: '' }] as never[];
    // An arrow function would ignore the owner that the timer passes as `this`.
    const end = function (this: typeof owner): void {
      this.done++;
    };
    TimerServer.countDown(90, owner, labels[0], end);
    expect(labels).toEqual([{ text: '01分钟30秒' }, { text: '' }]);
    // The second call sets a new time of 1 s but keeps the label and the end callback of the
    // first: labels[1] stays empty, and done still becomes 1 within the 2 s stepped here.
    TimerServer.countDown(1, owner, labels[1]);
    for (let i = 0; i < 20; i++) mainLoop.step(100);
    expect([labels, owner.done]).toEqual([[{ text: '' }, { text: '' }], 1]);
  });
});

/**
 * 1 day, 2 hours, 3 minutes and 4 seconds: 86_400_000 + 7_200_000 + 180_000 + 4000 ms.
 */
const long = 93_784_000;
// "[hh]" starts again after a day while "[hour]" counts on, so the same duration gives 02 and 26.
// An unknown token such as "[what]" stays as written.
it.each([
  [
    TimerServer.formatByMiniSec('[hh]:[mm]:[ss] [hour] [day]天[hh]小时 [what]', long, true),
    '02:03:04 26 1天02小时 [what]',
  ],
  [TimerServer.formatByMiniSec('[hourhour]:[mm]:[ss] [minute]', 3_723_000, true), '01:02:03 62'],
  [TimerServer.formatByDate('[yy]-[momo]-[dd] [h]:[m]:[s]', ServerDate.of(2024, 2, 5, 7, 8, 9)), '2024-03-5 7:8:9'],
  [[long, 7_384_000, 184_000, 4000, 0].map((ms) => TimerServer.getDownStrBySec(ms)).join(), '1天,02小时,03分钟,04秒,'],
  [
    [long, 7_384_000, 184_000, 4000, -5].map(TimerServer.getDownStrBySec2).join(),
    '1天02小时,02小时03分,03分钟04秒,04秒,',
  ],
  [
    [long, 86_460_000, 86_400_000, 3_723_000, 3_605_000, 3_600_000, 125_000, 120_000, 5000, 500, 0]
      .map(TimerServer.getActivityShowText)
      .join(),
    '1天2小时,1天1分,1天,1小时2分,1小时5秒,1小时,2分5秒,2分,5秒,0秒,',
  ],
  [TimerServer.getDownStrBySec2(400), '01秒'],
])('writes %s', (text, expected) => expect(text).toBe(expected));

it('keeps the server clock in the server zone', () => {
  // With the minute stepped next this is 16:31 UTC, which is 00:31 on Wednesday, 6 March, at
  // UTC+8.
  Time.sync(Date.UTC(2024, 2, 5, 16, 30));
  mainLoop.step(60_000);
  const { now } = Time;
  expect([now.date, now.weekday, now.hour, now.minute]).toEqual([6, 3, 0, 31]);
  // The next day begins at 16:00 UTC on the 6th. Date.UTC counts months from 0, the text '03' from
  // 1.
  expect(TimerServer.getNextDay(false)).toBe(Date.UTC(2024, 2, 6, 16));
  expect(TimerServer.getTimeByDay(['2024', '03', '07'])).toBe(Date.UTC(2024, 2, 6, 16));
  expect([Time.isSameOrAfter({ minute: 31 }), Time.isSameOrAfter({ hour: 1 })]).toEqual([true, false]);
});
