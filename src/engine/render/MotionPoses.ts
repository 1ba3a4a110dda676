import { Texture } from 'pixi.js';
import type { Armature } from 'pixi-dragonbones-runtime';
import type { MotionRun } from '../animation/MotionRun';
import type { PartLook, Pose } from './Pose';
import { SkPart } from './SkPart';

/** Poses a second: as many as screens show. */
const RATE = 60;
const NUMBERS = 6;

/** The poses of a motion. Each is computed when somebody first shows it, by a rig that nobody sees. */
export class MotionPoses {
  private readonly _poses: Pose[] = [];
  /** What the rig shows: an index of the poses. */
  private _at = Number.POSITIVE_INFINITY;
  private _looks: readonly PartLook[] = [];

  constructor(
    readonly rig: Armature,
    private readonly _run: MotionRun,
  ) {}

  at(position: number): Pose {
    const index = Math.floor((position * RATE) / 1000);
    this._poses[index] ??= this._compute(index);
    return this._poses[index];
  }

  private _compute(index: number): Pose {
    const { rig } = this;
    const { loop, motion } = this._run;
    if (index < this._at) {
      // At its very end it would begin again.
      const from = Math.min(index / RATE, (motion.duration - 1) / 1000);
      rig.animation.gotoAndPlayByTime(motion.name, Math.max(from, 0), loop ? 0 : 1);
      rig.advanceTime(Math.max(index / RATE - from, 0));
    } else rig.advanceTime((index - this._at) / RATE);
    this._at = index;
    const pose = poseOf(rig, this._looks);
    this._looks = pose.looks;
    return pose;
  }
}

/** How the rig stands now. `before` are looks that may still hold. */
export function poseOf(rig: Armature, before: readonly PartLook[] = []): Pose {
  const parts = (rig.display as SkPart).children.filter((part) => part instanceof SkPart);
  const places = new Float32Array(parts.length * NUMBERS);
  const looks = parts.map((part, i) => {
    const { a, b, c, d, tx, ty } = part.place;
    places.set([a, b, c, d, tx, ty], i * NUMBERS);
    const { alpha, blendMode, texture, tint } = part;
    // The library hides parts without a picture now and then. Whoever draws them would begin anew each time.
    const visible = part.visible && texture !== Texture.EMPTY;
    const old = before[i];
    const isSame =
      old?.texture === texture &&
      old.visible === visible &&
      old.alpha === alpha &&
      old.tint === tint &&
      old.blendMode === blendMode;
    return isSame ? old : { alpha, blendMode, texture, tint, visible };
  });
  return { places, looks };
}
