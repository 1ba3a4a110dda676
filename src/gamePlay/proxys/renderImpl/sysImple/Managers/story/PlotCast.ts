/*
 * Plays one skill cast of a scene: the motion at once, what it sends after `FIRE` ms, and the blow
 * on each target when the flight is over. Damage and effects come from the scene's row and are not
 * worked out by battle rules. Logic changes go through the shared `PlotActors`, pictures through
 * notices. The later stages look their creatures up again, because these may be gone by then.
 */
import type { Point } from '#engine';
import { SysRef } from '#game';
import { parseDir } from '#src/gamePlay/proxys/mapImpl/gridDirections';
import { MapUtil } from '#src/gamePlay/proxys/mapImpl/MapUtil';
import { knockedTo } from './knockedTo';
import { PlotActors } from './PlotActors';
import type { PlotTpl } from './PlotTpl';
import { actors, tellActors, tellMap } from './plotScene';
import type { PlotSkill } from './plotSkill';
import { plotSkill } from './plotSkill';

/** Bits of a blow. */
const Blow = { KNOCK: 2, SHAKE: 4, PULL: 16 } as const;
const PULLED = 10300;
const QUAKE = { mode: 1, times: 5, offsetX: 40, offsetY: 40, speed: 32 };
/** Ms from the motion to what it sends. */
const FIRE = 500;
/** Cells a second. */
const FLIGHT = 15;
const BLOOD = { player: 43092, other: 43105 };
/** `dwType` of `SkillShow`. */
const Show = { CAST: 0, FLY: 1, HIT: 2, BLEED: 4 } as const;

/** Somebody in a scene on the map casts a skill. */
export class PlotCast {
  private readonly _skill: PlotSkill | null;
  private readonly _targets: readonly number[];
  private readonly _scene = PlotActors.getMe();

  constructor(private readonly _row: PlotTpl) {
    this._skill = plotSkill(_row.skillID);
    // Empty parts must go before the conversion: `Number('')` is 0, which would pass for an
    // actor's id.
    this._targets = _row.targetActors.filter(Boolean).map(Number);
  }

  castSkill(): void {
    const { _row, _skill, _targets, _scene } = this;
    const { actorID } = _row;
    const cret = _scene.table.get(actorID);
    const from = placeOf(actorID);
    if (!cret || !_skill) return;
    const targetPos = this._aim();
    if (!from || !targetPos) return;
    // Only the logic stands at the goal from here on. The figure follows in `_settleSkill`, unless
    // `isMotionShift` is set.
    if (_skill.isShift) _scene.locate(cret, _row.targetCoord);
    // Without a shift these two types aim at the caster's own place, which gives no direction, so
    // -1 is sent.
    const isOwn = _skill.targetType === 1 || _skill.targetType === 3;
    const dir = isOwn ? -1 : parseDir(targetPos.x - from.x, targetPos.y - from.y);
    // Drawn once, so that both notices below carry the same number.
    const motionRand = Math.random();
    const [first = 0] = _targets;
    const skillTpl = { ..._skill, spEffect: _row.spEffect };
    const strike = { dir, targetID: first, attackerID: actorID, endPos: targetPos, actType: 0, skillTpl };
    tellActors('attackCret', { ...strike, wepEffect: _skill.wepEffect, motionRand });
    tellActors('avatarPlayerSkill', {
      dwType: Show.CAST,
      dwDir: dir,
      dwCasterId: actorID,
      dwTargetId: first,
      targetPos,
      motionRand,
      skillInfo: _skill,
    });
    if (_skill.castSound) SysRef.soundCtrl.playEffectSound(_skill.castSound);
    _scene.later(FIRE, () => this._fireSkill(_skill));
  }

  /**
   * Shifts and types above 4 aim at the row's cell. Of the rest, odd types (1, 3) aim at the
   * caster and even ones (0, 2, 4) at the first target. When this gives null, `castSkill` stops
   * before any motion.
   */
  private _aim(): Point | null {
    const { targetType = 0, isShift } = this._skill!;
    if (isShift || targetType > 4) return MapUtil.grid2Pix(this._row.targetCoord, true);
    return placeOf(targetType % 2 ? this._row.actorID : (this._targets[0] ?? -1));
  }

  private _fireSkill(skill: PlotSkill): void {
    const { actorID: dwCasterId, spEffect, targetCoord, skillDamage, balanceType } = this._row;
    if (!this._scene.table.has(dwCasterId)) return;
    // Set only for a pull; `_settleSkill` takes its mere presence as the sign to pull.
    const castEndPos = spEffect & Blow.PULL ? MapUtil.grid2Pix(targetCoord, true) : undefined;
    if (!skill.isMoment) this._fly(skill, castEndPos);
    for (const id of this._targets) {
      const cret = this._scene.table.get(id);
      const from = placeOf(dwCasterId);
      const targetPos = placeOf(id);
      if (!cret || !from || !targetPos) continue;
      const cell = { x: cret.location?.wCurX ?? 0, y: cret.location?.wCurY ?? 0 };
      const dir = parseDir(targetPos.x - from.x, targetPos.y - from.y);
      // Without a knock the target keeps its cell.
      const { x: nCoordX, y: nCoordY } = spEffect & Blow.KNOCK ? knockedTo(cell, dir) : cell;
      // Fixed when the skill is fired and applied when it lands. A blow of 150 on 100 leaves 0,
      // not -50; a positive skill adds instead.
      const targetResHp = Math.max(0, cret.curHP + (skill.isPositive ? skillDamage : -skillDamage));
      const hit = {
        targetTmpId: id,
        playerTmpId: dwCasterId,
        targetDamage: skillDamage,
        playerDamage: 0,
        balanceType,
        targetResHp,
        btSpEffect: spEffect,
        nCoordX,
        nCoordY,
        castEndPos,
      };
      const show = { dwType: Show.HIT, dwCasterId, dwTargetId: id, targetPos, skillInfo: skill };
      // Seconds of flight, measured in cell widths whatever the direction: with cells 60 wide, 450
      // pixels take 450 / (15 * 60) = 0.5, so the blow lands after 500 ms.
      const flight = Math.hypot(targetPos.x - from.x, targetPos.y - from.y) / (FLIGHT * MapUtil.curCfg.gwidth);
      if (skill.isMoment) this._settleSkill(skill, hit, show);
      else this._scene.later(flight * 1000, () => this._settleSkill(skill, hit, show));
    }
  }

  private _fly(skill: PlotSkill, castEndPos?: Point): void {
    const { targetType, explodeType = 0 } = skill;
    const show = { dwType: Show.FLY, dwCasterId: this._row.actorID, castEndPos, skillInfo: skill };
    // One flight towards the first target, or 0 if there is none. Type 5 with `explodeType` 0 or 2
    // sends one to each target instead, and with other values than these and 1 it shows no flight.
    if (targetType !== 5 || explodeType === 1)
      tellActors('avatarPlayerSkill', { ...show, dwTargetId: this._targets[0] ?? 0 });
    else if (explodeType === 0 || explodeType === 2)
      for (const dwTargetId of this._targets)
        tellActors('avatarPlayerSkill', { ...show, dwTargetId, targetPos: placeOf(dwTargetId) });
  }

  private _settleSkill(skill: PlotSkill, hit: Hit, show: object): void {
    const { _scene } = this;
    const { actorID, spEffect, targetCoord } = this._row;
    const { balanceType, castEndPos, nCoordX: x, nCoordY: y, targetResHp, targetTmpId } = hit;
    const cret = _scene.table.get(targetTmpId);
    // The target may have been removed during the flight.
    if (!cret) return;
    cret.sv('curHP', targetResHp);
    tellActors('avatarRoleBeaten', hit);
    const row = cret.getTplInfo() as { readonly type?: number } | null;
    if (skill.showBlood && balanceType === 1 && row) {
      // The rounding gives 43105, 43106 or 43107, the middle one about half the time.
      const effectId = row.type === 0 ? BLOOD.player : BLOOD.other + Math.round(2 * Math.random());
      tellActors('avatarPlayerSkill', { ...show, dwType: Show.BLEED, effectId: `${effectId}` });
    }
    tellActors('avatarPlayerSkill', show);
    if (spEffect & Blow.KNOCK) _scene.momentMove(targetTmpId, MapUtil.grid2Pix({ x, y }, true));
    if (spEffect & Blow.SHAKE) tellMap('mapShakeScreen', QUAKE);
    if (castEndPos) {
      // Comes after the knock, so a blow with both bits ends at the pull's cell.
      _scene.momentMove(targetTmpId, castEndPos);
      _scene.attachStatus(targetTmpId, PULLED);
    }
    if (skill.isShift && !skill.isMotionShift) _scene.momentMove(actorID, MapUtil.grid2Pix(targetCoord, true));
    // Type 1 puts the statuses on the caster, other types on whoever was struck. A 0 means no
    // status.
    for (const status of [skill.relateStatus1, skill.relateStatus2, skill.relateStatus3])
      if (status) _scene.attachStatus(skill.targetType === 1 ? actorID : targetTmpId, status);
  }
}

/**
 * What `_fireSkill` works out for one target and `_settleSkill` applies.
 */
interface Hit {
  readonly targetTmpId: number;
  readonly targetResHp: number;
  readonly balanceType: number;
  /** The cell where it stands after the blow. */
  readonly nCoordX: number;
  readonly nCoordY: number;
  /** Where it is pulled to. */
  readonly castEndPos?: Point;
}

const placeOf = (id: number): Point | null => actors()?.getRolePixPoint(id) ?? null;
