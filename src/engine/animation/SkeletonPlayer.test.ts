import { beforeEach, expect, test } from 'vitest';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { stage } from '../display/Stage';
import { loader } from '../load/Loader';
import { mainLoop } from '../time/MainLoop';
import { Timer } from '../time/Timer';
import { SkeletonPlayer } from './SkeletonPlayer';
import { SkeletonTemplate } from './SkeletonTemplate';

const heard: string[] = [];
let files: Record<string, unknown>;

beforeEach(() => {
  resetEngine();
  reportTo((message) => heard.push(message));
  heard.length = 0;
  files = { 'effect/1/1.sk': hero(1000) };
  loader.fetcher = (address, done) => {
    const content = files[address];
    done(content ? (new TextEncoder().encode(JSON.stringify(content)).buffer as ArrayBuffer) : null, 'status 404');
    return () => {};
  };
});

/** "idle" of a second; "attack" of 1200 ms with a hit at 500; "pose" that takes no time. */
function hero(idle: number): unknown {
  const animation = [
    { name: 'idle', duration: (idle * 30) / 1000, frame: [{ duration: 30, events: [{ name: 'breath' }] }] },
    { name: 'attack', duration: 36, frame: [{ duration: 15 }, { duration: 21, events: [{ name: 'hit' }] }] },
    { name: 'pose', duration: 0 },
  ];
  return { version: '5.5', frameRate: 30, armature: [{ name: 'hero', animation }] };
}

function loaded(url = 'effect/1/1.sk'): SkeletonTemplate {
  const template = new SkeletonTemplate();
  template.load(url);
  mainLoop.step(0);
  return template;
}

function shown(timer?: Timer): SkeletonPlayer {
  const player = stage.addChild(new SkeletonPlayer());
  if (timer) player.timer = timer;
  player.init(loaded());
  player.on('label', heard, (name) => heard.push(name));
  player.on('stopped', heard, () => heard.push('stopped'));
  return player;
}

/** What was heard, with the ms at which it was, in steps of 100. */
function listen(until: number, at: Record<number, () => void> = {}): string {
  const told: string[] = [];
  for (let time = 0; time < until; ) {
    at[time]?.();
    time += 100;
    mainLoop.step(100);
    for (const event of heard.splice(0)) told.push(`${event} ${time}`);
  }
  return told.join(', ');
}

test('motions are known without any drawing', () => {
  const template = loaded();
  expect(template.motions[1]).toEqual({ name: 'attack', duration: 1200, events: [{ name: 'hit', time: 500 }] });
  expect([template.parsed, template.motionIndex('pose'), template.motionIndex('none')]).toEqual([true, 2, -1]);
});

test.each<[string, (player: SkeletonPlayer) => void, string]>([
  ['once', (player) => player.play('attack', false), 'hit 500, stopped 1200'],
  ['for ever', (player) => player.play('idle', true), 'breath 100, breath 1000, breath 2000'],
  ['from the middle', (player) => player.play(1, false, true, 600), 'stopped 600'],
  ['to the middle', (player) => player.play('attack', false, true, 100, 500), 'hit 400, stopped 400'],
  ['over before it began', (player) => player.play('attack', false, true, 5000), 'stopped 100'],
  ['without length', (player) => player.play('pose', false), 'stopped 100'],
  ['without length for ever', (player) => player.play('pose', true), ''],
  [
    'twice as fast',
    (player) => {
      player.play('attack', false);
      player.playbackRate(2);
    },
    'hit 300, stopped 600',
  ],
  [
    'another on the end of one',
    (player) => {
      player.play('attack', false);
      player.once('stopped', player, () => player.play('attack', false));
    },
    'hit 500, stopped 1200, hit 1700',
  ],
])('plays %s', (_, play, expected) => {
  play(shown());
  expect(listen(2000)).toBe(expected);
});

test('its timer, a pause and the stage hold it up', () => {
  const battle = new Timer();
  const player = shown(battle);
  player.play('attack', false);
  const at = {
    200: () => player.pause(),
    300: () => player.resume(),
    400: () => player.removeSelf(),
    500: () => stage.addChild(player),
    600: () => {
      battle.scale = 0;
    },
    700: () => {
      battle.scale = 2;
    },
  };
  // 400 ms had passed at 700; the rest goes twice as fast.
  expect(listen(1500, at)).toBe('hit 800, stopped 1100');
});

test('a stall tells each label once, a listener can end it all', () => {
  const player = shown();
  player.play('idle', true);
  mainLoop.step(10_500);
  expect(heard).toEqual(['breath']);
  player.play('attack', false);
  player.once('label', player, player.destroy);
  mainLoop.step(5000);
  expect(heard.slice(1)).toEqual(['hit']);
});

test('a new template takes over without a jump', () => {
  const player = shown();
  player.play('attack', false);
  expect(listen(600)).toBe('hit 500');
  player.init(loaded());
  expect(player.currentTime).toBe(600);
  expect(listen(1000)).toBe('stopped 600');
});

test.each([
  ['missing', undefined, /the file is missing/],
  ['of an unknown version', { version: '6.0', armature: [] }, /version is 6\.0/],
  ['without its picture', { armature: [{}], textureAtlas: [{ imagePath: '2.png' }] }, /effect\/2\/2\.png is missing/],
  ['that leaves its folder', { armature: [{}], textureAtlas: [{ imagePath: '../2.png' }] }, /no bare file name/],
])('a file %s is told as an error', (_, file, reason) => {
  files['effect/2/2.sk'] = file;
  const template = new SkeletonTemplate();
  const errors: string[] = [];
  template.on('error', errors, (message) => errors.push(message));
  template.load('effect/2/2.sk');
  mainLoop.step(0);
  expect([errors, template.parsed]).toEqual([[expect.stringMatching(reason)], false]);
});
