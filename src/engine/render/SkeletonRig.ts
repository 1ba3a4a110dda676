/*
 * Shows a skeleton by copying ready-made poses onto a row of `SkPart` children. `show` goes from
 * the player's template to its `RigData`, from there to the look for the skins it wears, and on to
 * the pose for its run. A step is repeated only if what it depends on is another object than last
 * time. The rig keeps the data of its template until it gets another one or is destroyed.
 */
import { Container } from 'pixi.js';
import type { SkeletonPlayer } from '../animation/SkeletonPlayer';
import type { SkeletonTemplate } from '../animation/SkeletonTemplate';
import type { FigureLook } from './FigureLook';
import type { Pose } from './Pose';
import { RigData } from './RigData';
import { SkPart } from './SkPart';

/** Draws a player's skeleton in the pose of its time. */
export class SkeletonRig extends Container<SkPart> {
  private _template: SkeletonTemplate | null = null;
  private _look: FigureLook | null = null;
  /** What it has on: the player's list is a new one after each change. */
  private _skins: unknown = null;
  private _pose: Pose | null = null;

  show(player: SkeletonPlayer): void {
    const { run, slotSkins, template } = player;
    if (template !== this._template) this._change(template);
    if (template && slotSkins !== this._skins) {
      this._skins = slotSkins;
      this._look = RigData.of(template).lookOf(player);
    }
    // Poses are compared by identity: the same object again costs nothing, and without a pose the
    // parts stay as they were.
    const pose = this._look?.poseOf(run) ?? null;
    if (pose && pose !== this._pose) this._take(pose);
  }

  override destroy(): void {
    this._change(null);
    super.destroy();
  }

  private _change(template: SkeletonTemplate | null): void {
    for (const part of this.removeChildren()) part.destroy();
    // Looked up before `_template` is overwritten, or the drop at the end would hit the new data.
    // Clearing `_skins` there makes `show` fetch a look for the new template.
    const old = this._template && RigData.of(this._template);
    if (template) RigData.of(template).keep();
    this._template = template;
    this._look = this._skins = this._pose = null;
    old?.drop();
  }

  private _take(pose: Pose): void {
    const { looks, places } = pose;
    const { children } = this;
    this._pose = pose;
    while (children.length < looks.length) this.addChild(new SkPart());
    // Six numbers in `places` belong to one part, so part 2 reads from 12 to 17.
    for (let i = 0, n = 0; i < looks.length; i++, n += 6) {
      const part = children[i];
      part.wear(looks[i]);
      part.place.set(places[n], places[n + 1], places[n + 2], places[n + 3], places[n + 4], places[n + 5]);
      part._onUpdate();
    }
  }
}
