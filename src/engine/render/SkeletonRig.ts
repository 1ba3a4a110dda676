import { Container } from 'pixi.js';
import type { Armature } from 'pixi-dragonbones-runtime';
import type { MotionRun } from '../animation/MotionRun';
import type { SkeletonPlayer } from '../animation/SkeletonPlayer';
import type { SkeletonTemplate } from '../animation/SkeletonTemplate';
import { RigData } from './RigData';
import { skFactory } from './SkFactory';

/** Draws a player's skeleton in the pose of its time. */
export class SkeletonRig extends Container {
  private _template: SkeletonTemplate | null = null;
  private _rig: Armature | null = null;
  private _run: MotionRun | null = null;
  /** Where the rig stands in the motion. */
  private _at = 0;
  /** What it has on: the player's list is a new one after each change. */
  private _skins: unknown = null;
  private _isDressed = false;

  show(player: SkeletonPlayer): void {
    const { template, run } = player;
    if (template !== this._template) this._change(template);
    if (!this._rig) return;
    if (player.slotSkins !== this._skins) this._dress(this._rig, player);
    if (run) this._pose(this._rig, run);
  }

  override destroy(): void {
    this._change(null);
    super.destroy();
  }

  private _change(template: SkeletonTemplate | null): void {
    if (this._rig) {
      // It is used again, or the library destroys it later.
      this.removeChildren();
      RigData.of(this._template!).dropRig(this._rig, this._isDressed);
    }
    this._template = template;
    this._rig = template && RigData.of(template).createRig();
    this._run = null;
    this._skins = null;
    this._isDressed = false;
    if (this._rig) this.addChild(this._rig.display);
  }

  private _pose(rig: Armature, run: MotionRun): void {
    const { position, start, end, motion, loop } = run;
    let passed = position - this._at;
    if (passed < 0 && loop && end - start === motion.duration) passed += motion.duration;
    if (run !== this._run || passed < 0) {
      // At its very end it would begin again.
      const from = Math.min(position, motion.duration - 1);
      rig.animation.gotoAndPlayByTime(motion.name, Math.max(from, 0) / 1000, loop ? 0 : 1);
      rig.advanceTime(Math.max(position - from, 0) / 1000);
    } else if (passed > 0) rig.advanceTime(passed / 1000);
    this._run = run;
    this._at = position;
  }

  private _dress(rig: Armature, { skin, slotSkins }: SkeletonPlayer): void {
    const isNew = !this._skins;
    this._skins = slotSkins;
    if (isNew && !skin && !slotSkins.size) return;
    this._isDressed = true;
    // The motion begins anew where it stands: poses that rigs share are those of the usual skin.
    this._run = null;
    const { armatureData } = rig;
    const whole = skin ? armatureData.getSkin(skin) : armatureData.defaultSkin;
    if (whole) skFactory().replaceSkin(rig, whole);
    for (const [slot, name] of slotSkins) {
      const other = armatureData.getSkin(name);
      const rest = armatureData.sortedSlots.map((each) => each.name).filter((each) => each !== slot);
      if (other) skFactory().replaceSkin(rig, other, false, rest);
    }
  }
}
