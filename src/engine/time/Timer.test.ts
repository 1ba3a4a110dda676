import { beforeEach, expect, test, vi } from 'vitest';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { clock } from './clock';
import { mainLoop } from './MainLoop';
import { Timer, timer } from './Timer';

/** Notes what was called, and when. */
class Diary {
  destroyed = false;
  readonly lines: string[] = [];
  constructor(private readonly _timer: Timer = timer) {}
  note(text = ''): void {
    this.lines.push(`${text}${this._timer.now}`);
  }
  other(): void {
    this.lines.push(`other${this._timer.now}`);
  }
}

beforeEach(() => {
  resetEngine();
  reportTo();
});

const frames = (count: number, elapsed = 100): void => {
  for (let i = 0; i < count; i++) mainLoop.step(elapsed);
};

const cases: [what: string, act: (diary: Diary) => void, lines: string[]][] = [
  [
    '0 and less come with the next frame',
    (d) => [timer.once(0, d, d.note, ['a']), timer.once(-160, d, d.other)],
    ['other100', 'a100'],
  ],
  [
    'a new call covers the pending one',
    (d) => [timer.once(100, d, d.note, ['a']), timer.once(200, d, d.note, ['b'])],
    ['b200'],
  ],
  [
    'uncovered calls stay',
    (d) => [timer.once(100, d, d.note, ['a']), timer.once(200, d, d.note, ['b'], false)],
    ['a100', 'b200'],
  ],
  ['a loop keeps its beat and fires once a frame', (d) => timer.loop(150, d, d.note), ['200', '300', '500']],
  ['a fast loop fires once a frame', (d) => timer.loop(10, d, d.note), ['100', '200', '300', '400', '500']],
  [
    'calls of one frame come in their order',
    (d) => [timer.once(90, d, d.note), timer.once(50, d, d.other)],
    ['other100', '100'],
  ],
  ['frames', (d) => [timer.frameLoop(2, d, d.note), timer.frameOnce(3, d, d.other)], ['200', 'other300', '400']],
  ['clear', (d) => [timer.loop(100, d, d.note), timer.callLater(d, d.note), timer.clear(d, d.note)], []],
  ['clearAll', (d) => [timer.loop(100, d, d.note), timer.callLater(d, d.other), timer.clearAll(d)], []],
  [
    'a deferred call leaves a loop alone',
    (d) => [timer.loop(300, d, d.note), timer.callLater(d, d.note, ['now'])],
    ['now100', '300'],
  ],
];

test.each(cases)('%s', (_, act, lines) => {
  const diary = new Diary();
  act(diary);
  frames(5);
  expect(diary.lines).toEqual(lines);
});

test('a scaled timer counts its own time, and stands still at 0', () => {
  const games = new Timer();
  const diary = new Diary(games);
  games.scale = 2;
  games.once(300, diary, diary.note);
  games.loop(200, diary, diary.other);
  frames(1);
  games.scale = 0;
  games.once(0, diary, diary.note, ['late'], false);
  frames(5);
  expect(diary.lines).toEqual(['other200']);
  games.scale = 1;
  frames(2, 50);
  expect(diary.lines).toEqual(['other200', 'late250', '300']);
});

test('a steady timer takes a stall as a short frame', () => {
  const battle = new Timer(true);
  frames(1, 5000);
  expect([battle.now, timer.now]).toEqual([100, 5000]);
});

test('calls may add, clear and destroy while they run; one that fails stops no other', () => {
  const diary = new Diary();
  const gone = new Diary();
  const reports = vi.fn();
  reportTo(reports);
  const caller = {
    start(): void {
      timer.once(0, caller, caller.start);
      timer.clear(diary, diary.note);
      gone.destroyed = true;
      throw new Error('broken');
    },
  };
  timer.once(10, caller, caller.start);
  timer.once(20, diary, diary.note);
  timer.loop(20, gone, gone.note);
  timer.once(30, diary, diary.other);
  frames(2);
  expect(diary.lines).toEqual(['other100']);
  expect(gone.lines).toEqual([]);
  expect(reports).toHaveBeenCalledTimes(2);
});

test('deferred calls merge, run before the drawing in the order asked for, and take along what they ask for', () => {
  const lines: string[] = [];
  const panel = {
    show: (text: string) => void lines.push(text),
    layOut(): void {
      lines.push('layout');
      timer.callLater(panel, panel.show, ['inner']);
    },
    again(): void {
      timer.callLater(panel, panel.again);
    },
  };
  mainLoop.draw = () => void lines.push('draw');
  timer.callLater(panel, panel.show, ['old']);
  timer.callLater(panel, panel.layOut);
  timer.callLater(panel, panel.show, ['new']);
  timer.callLater(panel, panel.again);
  frames(1);
  expect(lines).toEqual(['new', 'layout', 'inner', 'draw']);
});

test.each([
  ['fast', {}, 10, 10],
  ['slow', { mode: 'slow' }, 5, 5],
  ['mouse', { mode: 'mouse' }, 5, 5],
  ['mouse in high movement', { mode: 'mouse', highMoveState: 2 }, 10, 10],
  ['sleep', { mode: 'sleep' }, 1, 1],
  ['hidden', { hidden: true }, 0, 2],
  ['not drawing', { drawing: false }, 0, 10],
] as const)('of ten frames, %s', (_, state, drawn, timed) => {
  const draw = vi.fn();
  const diary = new Diary();
  Object.assign(mainLoop, state, { draw });
  // The first is always a whole one.
  frames(1);
  draw.mockClear();
  timer.frameLoop(1, diary, diary.note);
  frames(10);
  expect([draw.mock.calls.length, diary.lines.length]).toEqual([drawn, timed]);
});

test('what is due comes on time, wherever the clock stands', () => {
  const late: number[] = [];
  for (let start = 0; start < 5000; start += 100) {
    clock.time = start;
    resetEngine();
    mainLoop.step(0.1);
    let isDone = false;
    timer.once(500, late, () => (isDone = true));
    for (const ms of [499.9, 0.1]) mainLoop.step(ms);
    if (!isDone) late.push(start);
  }
  expect(late).toEqual([]);
});
