import { beforeEach, expect, test } from 'vitest';
import { resetEngine } from '../core/reset';
import { Ease } from './Ease';
import { mainLoop } from './MainLoop';
import { Timer } from './Timer';
import { Tween } from './Tween';

const battle = new Timer();
class BattleTween extends Tween {
  protected static override get timer(): Timer {
    return battle;
  }
}

interface Thing {
  x: number;
  y: number | null;
  destroyed: boolean;
}

beforeEach(resetEngine);

const cases: [
  what: string,
  act: (thing: Thing, log: (text: string) => () => void) => void,
  course: (number | string)[],
][] = [
  ['to', (t, log) => Tween.to(t, { x: 30 }, 300, { complete: log('end') }), [0, 10, 20, 'end', 30, 30]],
  ['from', (t) => Tween.from(t, { x: 20 }, 200), [20, 10, 0, 0, 0]],
  [
    'from, and again before it is there',
    (t) => [Tween.from(t, { x: 20 }, 200), Tween.from(t, { x: 40 }, 200, { coverBefore: true })],
    [40, 20, 0, 0, 0],
  ],
  [
    'from, again to where it was set since',
    (t) => [
      Tween.from(t, { x: 20 }, 200),
      Object.assign(t, { x: 8 }),
      Tween.from(t, { x: 16 }, 200, { coverBefore: true }),
    ],
    [16, 12, 8, 8, 8],
  ],
  ['no time', (t, log) => Tween.to(t, { x: 5 }, 0, { complete: log('end') }), [0, 'end', 5, 5, 5, 5]],
  [
    'delay; starts are read after it',
    (t) => [Tween.to(t, { x: 40 }, 200, { delay: 150 }), Object.assign(t, { x: 20 })],
    [20, 20, 25, 35, 40],
  ],
  [
    'together, the later one on top',
    (t) => [Tween.to(t, { x: 10 }, 100), Tween.to(t, { x: 40 }, 400)],
    [0, 10, 20, 30, 40],
  ],
  ['covered', (t) => [Tween.to(t, { x: 9 }, 300), Tween.to(t, { y: 4 }, 200, { coverBefore: true })], [0, 0, 0, 0, 0]],
  [
    'cleared while it waits',
    (t) => [BattleTween.to(t, { x: 9 }, 100, { delay: 100 }), BattleTween.clearAll(t)],
    [0, 0, 0, 0, 0],
  ],
  ['others are not cleared', (t) => [BattleTween.to(t, { x: 40 }, 400), Tween.clearAll(t)], [0, 10, 20, 30, 40]],
  [
    'destroyed',
    (t, log) => [Tween.to(t, { x: 9 }, 100, { complete: log('end') }), Object.assign(t, { destroyed: true })],
    [0, 0, 0, 0, 0],
  ],
  [
    'completed',
    (t, log) => Tween.to(t, { x: 9 }, 500, { delay: 50, complete: log('end') }).complete(),
    ['end', 9, 9, 9, 9, 9],
  ],
  [
    'one after the other',
    (t) => Tween.to(t, { x: 10 }, 100, { complete: () => Tween.to(t, { x: 0 }, 200) }),
    [0, 10, 5, 0, 0],
  ],
  [
    'cleared by its update',
    (t, log) => {
      const tween: Tween = Tween.to(t, { x: 20 }, 200, { update: () => tween.clear(), complete: log('end') });
    },
    [0, 10, 10, 10, 10],
  ],
];

test.each(cases)('%s', (_, act, course) => {
  const thing: Thing = { x: 0, y: null, destroyed: false };
  const seen: (number | string)[] = [];
  act(thing, (text) => () => void seen.push(text));
  seen.push(thing.x);
  for (let i = 0; i < 4; i++) {
    mainLoop.step(100);
    seen.push(thing.x);
  }
  expect(seen).toEqual(course);
});

test('every ease leads from start to end', () => {
  for (const [name, ease] of Object.entries(Ease)) {
    const course = [0, 50, 100].map((time) => Math.round(ease(time, 10, 20, 100) * 10) / 10);
    expect([course[0], course[2]], name).toEqual([10, 30]);
  }
  expect(Ease.backOut(50, 0, 100, 100, 3)).toBeGreaterThan(Ease.backOut(50, 0, 100, 100));
});
