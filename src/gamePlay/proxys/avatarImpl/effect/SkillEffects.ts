/*
 * Takes one report of a skill and shows the stage of it that dwType names: cast, flight, hit,
 * explosion or blood, or the strike of a fairy. playerSkill finds the actors and picks the method;
 * effect names are split into id and motion, and a name that yields nothing shows nothing. The
 * finished effects mostly go to AvatarScene, which holds them. Flights and the fairy's number may
 * wait on a timer, so the actors can have changed by then.
 */
import type { Sprite } from '#engine';
import { timer } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { AvatarScene } from '../AvatarScene';
import { splitEffectName } from '../publics/splitEffectName';
import type { ActorBase } from '../role/ActorBase';
import type { HitReport } from '../words/FlyWordManager';
import { ExplodeEffect } from './ExplodeEffect';
import { ParticleEffectManager } from './particleEffect/ParticleEffectManager';
import { playDash } from './playDash';
import { RoleBaseEffect } from './RoleBaseEffect';
import { RoleBeatenEffect } from './RoleBeatenEffect';
import { RoleToPointEffect } from './RoleToPointEffect';
import { RoleToRoleEffect } from './RoleToRoleEffect';
import { SkillEffect10100 } from './SkillEffect10100';

const DASH = 110500;
const FAIRY = '40066';

/** A skill, as the map shows it. Effects come with their motions. */
interface MapSkill {
  readonly id: number;
  readonly castEffect?: string;
  /** One for each of its motions, in turn. */
  readonly castEffectArr?: readonly string[];
  /**
   * Not 0 makes the effect go with the caster; otherwise it stays where the cast began.
   */
  readonly castEffOnCaster?: number;
  /** It turns to where the caster looks. */
  readonly castDir?: number;
  /** Ms until something flies. */
  readonly castMotionTime?: number;
  readonly flyEffect?: string;
  readonly beatenEffect?: string;
  readonly beatenEffectNeedDir?: number;
  readonly explodeEffect?: string;
  readonly explodeOnTarget?: number;
  readonly xMirror?: number;
}

/**
 * The type decides what is read: skillInfo for 0 to 3, dwDir for 0, targetPos for 1 and 3,
 * effectId for 4, and the three numbers of the target for 5.
 */
export interface SkillShow {
  /** 0 cast, 1 flight, 2 hit, 3 explosion, 4 blood, 5 the strike of a fairy. */
  readonly dwType: number;
  readonly dwCasterId: number;
  readonly dwTargetId: number;
  /** -1 is where the caster looks. */
  readonly dwDir?: number;
  readonly targetPos?: Place;
  readonly skillInfo?: MapSkill;
  readonly effectId?: string | number;
  readonly targetResHp?: number;
  readonly targetMaxHp?: number;
  readonly targetDamage?: number;
}

/** Shows what skills do on the map. */
export class SkillEffects {
  private readonly _scene = AvatarScene.getMe();

  constructor(
    /** How often the role has cast the skill. */
    private readonly _castsOf: (role: ActorBase, skillId: number) => number,
    private readonly _beatenWord: (report: HitReport) => void,
  ) {}

  /**
   * A cast and an explosion need the caster, a hit and blood the target; without it the report is
   * dropped. A flight is passed on unchecked, as it looks for its actors when it starts.
   */
  playerSkill(show: SkillShow): void {
    const skill = show.skillInfo ?? { id: 0 };
    const caster = this._scene.getRole(show.dwCasterId);
    const target = this._scene.getRole(show.dwTargetId);
    if (show.dwType === 0 && caster) this.createCastEffect(show, skill, caster, target);
    else if (show.dwType === 1) this._flyLater(show, skill);
    else if (show.dwType === 2 && target) this.createBeatenEffect(skill, caster, target);
    else if (show.dwType === 3 && caster) this.createExplodeEffect(show, skill, caster, target);
    else if (show.dwType === 4 && target) this._playOn(target, `${show.effectId ?? ''}`);
    else if (show.dwType === 5) this.createFairyExplodeEffect(show, caster, target);
  }

  createCastEffect(show: SkillShow, skill: MapSkill, caster: ActorBase, target: ActorBase | null): void {
    const { castEffect = '', castEffectArr = [], castEffOnCaster, castDir } = skill;
    const names = castEffectArr.length ? castEffectArr : [castEffect];
    // The count of casts picks the motion in turn: with three names, a count of 4 gives the
    // second. castEffect must be a valid name even when the list is used, or nothing shows.
    const name = splitEffectName(castEffect) && splitEffectName(names[this._castsOf(caster, skill.id) % names.length]);
    // When the particles take the effect over, no ordinary one is made.
    if (!name || ParticleEffectManager.play(name.id, name.motion, caster)) return;
    if (skill.id === DASH) playDash(caster, target, name.id, name.motion);
    else if (!SkillEffect10100.play(skill.id, name.id, name.motion, caster, target)) {
      const effect = new RoleBaseEffect(caster, name.id, name.motion, !!castEffOnCaster);
      const { dwDir = -1 } = show;
      // A missing direction counts as -1, and so as the caster's own.
      if (castDir) effect.changeDir(dwDir < 0 ? caster.dir : dwDir);
      this._scene.addSkillEffect(effect);
    }
  }

  createBeatenEffect(skill: MapSkill, caster: ActorBase | null, target: ActorBase): void {
    // The angle runs from caster to target, so without a caster such an effect is not even made.
    if (skill.beatenEffectNeedDir && !caster) return;
    const effect = this._playOn(target, skill.beatenEffect ?? '');
    if (effect && caster && skill.beatenEffectNeedDir)
      effect.rotation = MyMath.getSimilarAngleByTwoPoint(caster, target);
  }

  createExplodeEffect({ targetPos }: SkillShow, skill: MapSkill, caster: ActorBase, target: ActorBase | null): void {
    const name = splitEffectName(skill.explodeEffect);
    if (!name || !targetPos) return;
    // Its constructor puts it at an actor's feet, but the place is overwritten below. It must not
    // follow, or the next move would bring it back to the actor.
    const effect = this._scene.addSkillEffect(new ExplodeEffect(target ?? caster, name.id, name.motion, false));
    const { x, y } = targetPos;
    // Raised to the target's hit point only when the skill asks for it and the target is here.
    Object.assign(effect, { x, y: y + (skill.explodeOnTarget && target ? target.beatenAnchorY : 0) });
    // Mirrored when the caster stands to the right of the burst.
    if (skill.xMirror && caster.x > x) effect.scaleX = -1;
  }

  /**
   * The picture needs both actors, but the damage is reported without them too, 300 ms later.
   */
  createFairyExplodeEffect(show: SkillShow, caster: ActorBase | null, target: ActorBase | null): void {
    const effect = caster && target && this._playOn(target, FAIRY);
    if (effect && caster.x > target.x) effect.scaleX = -1;
    const { dwCasterId: playerTmpId, dwTargetId: targetTmpId } = show;
    const { targetResHp = 0, targetMaxHp = 0, targetDamage = 0 } = show;
    // Built from the report alone, so it holds even if the actors leave during the wait.
    const report = {
      playerTmpId,
      targetTmpId,
      targetResHp,
      targetMaxHp,
      targetDamage,
      balanceType: 1,
      fromFairy: true,
    };
    timer.once(300, { report }, () => this._beatenWord(report));
  }

  private _flyLater(show: SkillShow, skill: MapSkill): void {
    // Without a castMotionTime it flies at once, in the same call.
    if (skill.castMotionTime) timer.once(skill.castMotionTime, { show }, () => this._fly(show, skill));
    else this._fly(show, skill);
  }

  private _fly({ dwCasterId, dwTargetId, targetPos }: SkillShow, { flyEffect }: MapSkill): void {
    const name = splitEffectName(flyEffect);
    // Looked up only now, since an actor may have left while the flight was waiting.
    const caster = this._scene.getRole(dwCasterId);
    const target = this._scene.getRole(dwTargetId);
    if (!name || !caster) return;
    // A target that has an id but is not here gets no flight. Only without an id, or with 0, does
    // it go to targetPos.
    if (target) this._scene.addSkillEffect(new RoleToRoleEffect(caster, target, name.id, name.motion));
    else if (!dwTargetId && targetPos)
      this._scene.addSkillEffect(new RoleToPointEffect(caster, targetPos, name.id, name.motion));
  }

  /**
   * Plays once at the role's hit point and stays there. The sprite is handed back so that callers
   * can turn or mirror it; null means the name gave no effect.
   */
  private _playOn(role: ActorBase, effect: string): Sprite | null {
    const name = splitEffectName(effect);
    return name && this._scene.addSkillEffect(new RoleBeatenEffect(role, name.id, name.motion, false));
  }
}
