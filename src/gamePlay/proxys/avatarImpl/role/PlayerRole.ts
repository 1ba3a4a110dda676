/*
 * Adds to the common actor a walking sound, a death sound chosen by job, and a companion that is
 * disposed together with it.
 */
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { ImpactSoundRes } from '../../renderImpl/sysImple/Managers/sound/ImpactSoundRes';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { ActorBase } from './ActorBase';
import type { ChildRole } from './ChildRole';
import { RoleType } from './RoleType';

const { DEATH_BAR, DEATH_SOR, DEATH_AMA } = ImpactSoundRes;
const deathSounds = [DEATH_BAR, DEATH_SOR, DEATH_AMA];

/** A player on the map. */
export class PlayerRole extends ActorBase {
  override readonly roleType: RoleType = RoleType.PLAYER;
  /** Follows it. */
  childRole: ChildRole | null = null;

  updateNameColor(): void {
    this.overHead?.updateNameColor();
  }

  override headFor(point: Place): void {
    super.headFor(point);
    // Walk calls this for each new point of a way, so the sound is asked for once a point and not
    // once a frame.
    SysRef.soundCtrl.playEffectSound(ImpactSoundRes.WALK, true);
  }

  override dispose(): void {
    this.childRole?.dispose();
    super.dispose();
  }

  protected override get deathSound(): string {
    // The job is the index: 1 takes DEATH_SOR. A missing job counts as 0, and one outside the list
    // falls back to DEATH_BAR.
    return deathSounds[this.record.cret?.feature.Feature?.job ?? 0] ?? DEATH_BAR;
  }
}
