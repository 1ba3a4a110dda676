/*
 * Checks how `ResGetTools` places, times and ends effects, on a clock that moves only when a test
 * says so. `loader.fetcher` serves one made-up file for every effect, at once or after `delay`.
 * Callbacks made by `say` write into `heard`, and `listen` steps the main loop by 100 ms and notes
 * the time of each event. The expected strings therefore give times since the test began, also
 * across several calls of `listen`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, loader, mainLoop, Point, reportTo, resetEngine, Sprite, stage } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { SimAPI } from '#src/simAPI/SimAPI';
import { EffectConfigTpl } from './animation/EffectConfigTpl';
import { ResGetTools } from './ResGetTools';

/** Motions of all files, in ms. */
const motions = { texiao: 1000, open: 500, loop: 300 };
/**
 * Durations are in frames at 30 a second: 1000 ms make 30 frames, 500 make 15, 300 make 9.
 */
const animation = Object.entries(motions).map(([name, ms]) => ({ name, duration: (ms * 30) / 1000 }));
const file = { frameRate: 30, armature: [{ animation }] };
let ctn: Box;
/** Ms that each file takes to load. */
let delay: number;
let heard: string[];

beforeEach(() => {
  resetEngine();
  resetSingles();
  vi.spyOn(EffectConfigTpl, 'find').mockReturnValue(null);
  reportTo(() => {});
  heard = [];
  delay = 0;
  ctn = stage.addChild(new Box());
  ctn.width = 101;
  ctn.height = 51;
  loader.fetcher = (address, done) => {
    const bytes = new TextEncoder().encode(JSON.stringify(file)).buffer as ArrayBuffer;
    // `delay` has to be a multiple of 100, because `listen` compares times exactly and would
    // otherwise pass over the file.
    if (delay) waiting.push({ at: time + delay, run: () => done(bytes) });
    else done(address.endsWith('.sk') ? bytes : null);
    return () => {};
  };
  waiting.length = 0;
  time = 0;
});

/**
 * Stands below `beforeEach` but is set by the time its callback first runs.
 */
const waiting: { at: number; run: () => void }[] = [];
let time = 0;

/** What is heard, with its ms. */
function listen(until: number): string {
  const told: string[] = [];
  while (time < until) {
    time += 100;
    // Files that are due arrive before the step, so their effects already take part in it.
    for (const { run } of waiting.filter(({ at }) => at === time)) run();
    mainLoop.step(100);
    told.push(...heard.splice(0).map((event) => `${event} ${time}`));
  }
  return told.join(', ');
}

const say = (event: string) => () => void heard.push(event);

test('without an id there is no effect', () => {
  for (const id of ['', '0', null]) expect(ResGetTools.playSkEffect(ctn, id)).toBeNull();
  // Without a container the effect is still made, only without a parent: null here, where a
  // missing effect would give undefined.
  expect([ctn.children.length, ResGetTools.playSkEffect(null, '1066')?.parent]).toEqual([0, null]);
});

test('an effect plays in the middle of its container, and goes', () => {
  const effect = ResGetTools.playSkEffect(ctn, '1066', 'texiao', false, 0, true, say('done'))!;
  // The container measures 101 by 51, so the expected middle is in whole pixels, 50 and 25 instead
  // of 50.5 and 25.5.
  expect(new Point(effect.x, effect.y)).toEqual(new Point(50, 25));
  expect(listen(1100)).toBe('done 1000');
  expect(listen(1200)).toBe('');
  expect(ctn.children).toEqual([]);
});

test('a file that comes late finds its effect where it would be by now', () => {
  delay = 400;
  ResGetTools.playSkEffect(ctn, '1066', 'texiao', false, 500, true, say('fast'));
  ResGetTools.playSkEffect(ctn, '1067', 'texiao', false, 0, true, say('done'));
  // Both files come at 400, yet the effects end 500 and 1000 ms after their start, not after
  // loading.
  expect(listen(3000)).toBe('fast 500, done 1000');
});

test('an effect of a battle keeps its pace', () => {
  ResGetTools.playComBatSkEffect(ctn, '1', 'texiao')!.on('stopped', heard, say('done'));
  // At double pace the 1000 ms of the motion pass in 500.
  SimAPI.combatTimer.scale = 2;
  expect(listen(1500)).toBe('done 500');
});

test('opens once, then loops', () => {
  const effect = ResGetTools.playOpenLoopSkEffect('1', ctn, 'open', 'loop', say('open'))!;
  expect(listen(3000)).toBe('open 500');
  expect([effect.motion, effect.parent]).toEqual(['loop', ctn]);
});

test('one effect after another, or fading into it', () => {
  const part = { effID: '1', ctn, center: true, pox: 5 };
  const { onceSk, loopSk } = ResGetTools.playOpenLoopSkEffect2(
    { ...part, motion: 'open', onCompleted: say('open') },
    { ...part, motion: 'loop' },
  );
  // The middle of the container is 50, and `pox` adds 5.
  expect([listen(700), onceSk?.parent, loopSk?.motion, loopSk?.x]).toEqual(['open 500', null, 'loop', 55]);
  const fading = ResGetTools.playOpenLoopSkEffect2(
    { ...part, motion: 'texiao', watiTime: 800, onCompleted: say('faded') },
    { ...part, motion: 'loop' },
  );
  expect(fading.loopSk?.alpha).toBe(0);
  // The fade takes the difference of 1000 and 800, so 200 ms; it begins at 700 and ends at 900.
  expect([listen(1500), fading.loopSk?.alpha]).toEqual(['faded 900', 1]);
});

test('begins in the middle, then loops the whole', () => {
  const second = ResGetTools.playSkEffectFromMiddle(ctn, '1', 700, 'texiao', 0, true, say('rest'))!;
  expect(second.visible).toBe(false);
  // From 700 on, 300 of the 1000 ms remain. The first effect is gone after that, so one child is
  // left.
  expect([listen(1500), second.visible, second.loop, ctn.children.length]).toEqual(['rest 300', true, true, 1]);
});

test('a queue passes over what is no effect', () => {
  const one = (index: number): void => void heard.push(`${index}`);
  ResGetTools.playQueueSkEffect(['1', 'open', '0', 'open', '2', 'loop'], ctn, true, say('all'), one);
  // The pair with the id 0 is reported at once, at the same 500 as the one before it; the last
  // adds 300.
  expect(listen(2000)).toBe('0 500, 1 500, 2 800, all 800');
  // An empty queue doesn't report its end either.
  ResGetTools.playQueueSkEffect([], ctn, true, say('never'));
  expect(listen(2200)).toBe('');
});

test('a sequence ends once', () => {
  class Doll extends Sprite {
    changeMotion(motion: string, loop: boolean): void {
      heard.push(`${motion} ${loop}`);
    }
  }
  const doll = new Doll();
  ResGetTools.playSequenceMotion({ doll }, ['start', 'idle'], say('done'));
  // The first event leads to the looping motion, the second ends the sequence, and the third finds
  // no listener any more.
  for (let i = 0; i < 3; i++) doll.emit('motionComplete');
  expect(heard).toEqual(['start false', 'idle true', 'done']);
});

test('a target has one tip effect', () => {
  const effect = ResGetTools.showTipOperEff(ctn, true);
  expect(ResGetTools.showTipOperEff(ctn, true)).toBe(effect);
  ResGetTools.showTipOperEff(ctn, false);
  expect(ctn.children.length).toBe(0);
  ResGetTools.showTipOperEff(ctn, true);
  // Hiding took it off its target but kept it, so the same object comes back.
  expect(ctn.children).toEqual([effect]);
});
