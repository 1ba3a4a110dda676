/*
 * Picks and plays the motions of an actor's skills, and keeps the one effect that lasts while it
 * chants. Strikes count up per skill, so that repeated use walks through the skill's motions. A
 * chant holds its looped motion and effect until it is ended or another begins.
 */
import { AvatarScene } from '../AvatarScene';
import { RoleBaseEffect } from '../effect/RoleBaseEffect';
import { splitEffectName } from '../publics/splitEffectName';
import type { ActorBase } from './ActorBase';
import { RoleType } from './RoleType';

/** How the actor moves for a skill. */
export interface SkillMotions {
  readonly id: number;
  /** "0" has no motion. */
  readonly wieldSingle?: string;
  /** Played in turn. */
  readonly motionArr?: readonly string[];
  readonly castMotion?: string;
  readonly chantMotion?: string;
  /** With its motion. */
  readonly chantEff?: string;
}

/** What an actor does for its skills. */
export class ActorSkills {
  private _chantEffect: RoleBaseEffect | null = null;
  /** By skill. */
  private readonly _counts = new Map<number, number>();

  constructor(private readonly _actor: ActorBase) {}

  getSkillMotionCount(skillId: number): number {
    return this._counts.get(skillId) ?? 0;
  }

  /** Strikes. Monsters do so in passing. */
  attackHandle(skill: SkillMotions, stopRun: boolean): void {
    const { id, wieldSingle, motionArr, castMotion = '' } = skill;
    const { _actor: actor } = this;
    if (stopRun && actor.roleType !== RoleType.MONSTER) actor.walk.stopMove();
    const motions = motionArr?.length ? motionArr : [castMotion];
    const count = this.getSkillMotionCount(id);
    // The count wraps around: with three motions, a count of 4 picks index 1, the second.
    const motion = motions[count % motions.length];
    if (wieldSingle === '' || wieldSingle === '0' || !motion || actor.dead) return;
    // Counted only once the motion really plays, so a dead actor or a skill without motion does
    // not advance the turn.
    this._counts.set(id, count + 1);
    actor.gotoAndPlay(false, motion, true);
  }

  chant({ chantMotion, chantEff }: SkillMotions): void {
    // Must come first: it removes the former effect and makes the actor stand, which would
    // otherwise cut off the new motion.
    this.endChant();
    if (chantMotion) this._actor.gotoAndPlay(true, chantMotion);
    const name = splitEffectName(chantEff);
    if (!name) return;
    const effect = new RoleBaseEffect(this._actor, name.id, name.motion, true, true);
    this._chantEffect = AvatarScene.getMe().addSkillEffect(effect);
  }

  /** The actor stands again. */
  endChant(): void {
    this._chantEffect?.dispose();
    this._chantEffect = null;
    this._actor.toStand();
  }
}
