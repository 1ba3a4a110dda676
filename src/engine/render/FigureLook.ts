import type { Armature } from 'pixi-dragonbones-runtime';
import type { MotionRun } from '../animation/MotionRun';
import { MotionPoses, poseOf } from './MotionPoses';
import type { Pose } from './Pose';

/** All poses of a figure in one set of skins, shared by everybody who shows it. */
export class FigureLook {
  private readonly _motions = new Map<string, MotionPoses>();
  private _still: Pose | null = null;

  /** `build` makes a rig in these skins. */
  constructor(private readonly _build: () => Armature) {}

  /** Without a motion it stands as it was drawn. */
  poseOf(run: MotionRun | null): Pose {
    if (!run) {
      this._still ??= this._stand();
      return this._still;
    }
    const name = `${run.motion.name} ${run.loop}`;
    let poses = this._motions.get(name);
    if (!poses) {
      poses = new MotionPoses(this._build(), run);
      this._motions.set(name, poses);
    }
    return poses.at(run.position);
  }

  dispose(): void {
    for (const { rig } of this._motions.values()) rig.dispose();
    this._motions.clear();
  }

  private _stand(): Pose {
    const rig = this._build();
    const pose = poseOf(rig);
    rig.dispose();
    return pose;
  }
}
