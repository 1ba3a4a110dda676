/*
 * Compares the time that 50 animated figures take as players on the stage with that of the same
 * figures moved directly by the DragonBones runtime. Both sides are built from one file made up in
 * memory, and each gives back a function that moves all its figures by one frame. These are timed
 * in turn, and the ratio of the best times is reported next to its goal.
 */
import * as pixi from 'pixi.js';
import { PixiFactory } from 'pixi-dragonbones-runtime';
import { stage } from '../display/Stage';
import { enterHost } from '../host/Device';
import { PageHost } from '../host/page/PageHost';
import { loader } from '../load/Loader';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { Painter } from '../render/Painter';
import { mainLoop } from '../time/MainLoop';
import { SkeletonPlayer } from './SkeletonPlayer';
import { SkeletonTemplate } from './SkeletonTemplate';

const FIGURES = 50;
const SLOTS = 30;
const FRAMES = 60;
/**
 * The fastest round of each side counts, which leaves out rounds that something else slowed down.
 */
const ROUNDS = 15;
const STEP = 16;

const names = Array.from({ length: SLOTS }, (_, i) => `part${i}`);
/**
 * The bones form one chain, each hanging on the one before, so a turn near the root moves all
 * those behind it. The animation lasts 30 frames at 30 a second, so a timed run of 60 steps of 16
 * ms covers 960 ms of its 1000.
 */
const file = {
  version: '5.5',
  frameRate: 30,
  armature: [
    {
      type: 'Armature',
      frameRate: 30,
      name: 'hero',
      bone: names.map((name, i) => ({ name, ...(i && { parent: names[i - 1] }), transform: { x: 5 } })),
      slot: names.map((name) => ({ name, parent: name })),
      skin: [{ slot: names.map((name) => ({ name, display: [{ name }] })) }],
      animation: [
        {
          name: 'idle',
          duration: 30,
          playTimes: 0,
          bone: names.map((name, i) => ({
            name,
            rotateFrame: [
              { duration: 15, tweenEasing: 0 },
              { duration: 15, tweenEasing: 0, rotate: i },
              { duration: 0 },
            ],
          })),
        },
      ],
    },
  ],
  textureAtlas: [
    {
      name: 'hero',
      imagePath: 'hero.png',
      width: 1,
      height: 1,
      SubTexture: names.map((name) => ({ name, x: 0, y: 0, width: 1, height: 1 })),
    },
  ],
};

/** Frames of 50 figures as players on the stage, against moving as many of the library's own. Nothing is rendered. */
export default async function benchSkeletons(): Promise<{ name: string; ratio: number; goal: number }[]> {
  enterHost(new PageHost(document.body));
  const ours = players();
  const bare = figures();
  const times = { ours: Number.POSITIVE_INFINITY, bare: Number.POSITIVE_INFINITY };
  // By turns, so that a slower moment of the machine hits both.
  for (let round = 0; round < ROUNDS; round++) {
    times.bare = Math.min(times.bare, time(bare));
    times.ours = Math.min(times.ours, time(ours));
  }
  // A ratio of 1.2 means that the players take a fifth longer than the bare library.
  return [{ name: '50 skeletons against the library alone', ratio: times.ours / times.bare, goal: 1.2 }];
}

function time(frame: () => void): number {
  const start = performance.now();
  for (let i = 0; i < FRAMES; i++) frame();
  return performance.now() - start;
}

function figures(): () => void {
  const factory = new PixiFactory(null, false);
  factory.parseDragonBonesData(file, 'bare');
  factory.updateTextureAtlases([pixi.Texture.WHITE], 'bare');
  const rigs = Array.from({ length: FIGURES }, () => factory.buildArmature('hero', 'bare')!);
  for (const rig of rigs) rig.animation.gotoAndPlayByTime('idle', 0, 0);
  return () => {
    // The library counts in seconds, the main loop in ms: both sides move by the same 16 ms.
    for (const rig of rigs) rig.advanceTime(STEP / 1000);
  };
}

function players(): () => void {
  const painter = new Painter(stage, { background: {}, context: {}, render() {} } as never);
  mainLoop.draw = () => painter.draw();
  // Both files are put into the loader before the template asks for them, the picture under the
  // imagePath that the skeleton names.
  loader.set('hero.sk', 'json', file);
  loader.set('hero.png', 'image', new Texture(new Page(document.createElement('canvas'), 1, 1)));
  const template = new SkeletonTemplate();
  template.load('hero.sk');
  mainLoop.step(STEP);
  for (let i = 0; i < FIGURES; i++) {
    const player = stage.addChild(new SkeletonPlayer());
    player.init(template);
    player.play('idle', true);
  }
  // A whole step of the main loop is timed, not just the movement of the rigs.
  return () => mainLoop.step(STEP);
}
