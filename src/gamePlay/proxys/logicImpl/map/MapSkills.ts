/*
 * Turns what the server tells of skills into the role's skill table and cooldowns, and into the
 * motions and effects that actors show. A cast passes through `handleSkillCastSync`, which notes
 * who was struck, starts the own cooldown, asks `goalOf` for the place, plays the caster's motion
 * and leaves the effects to `_showBlow`. Cooldowns are written into the entries that
 * `handleSkills` made, so skills that haven't come through it don't cool down. One `EffectLimit`
 * serves the casts of all casters.
 */
import { timer } from '#engine';
import type { pbMapSkillCast, pbMapSkillChant, pbMapSkills } from '#netData';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MapUtil } from '../../mapImpl/MapUtil';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { Aim, aimOf, waitsForServer } from '../behave/aimOf';
import { pixelsOf } from '../behave/pixelsOf';
import { dirTo, playMotion } from '../behave/playMotion';
import type { Data } from '../materias/Data';
import { SkillTpl } from '../types/tpl/SkillTpl';
import { EffectLimit } from './EffectLimit';
import { tellActors } from './tellActors';

/** Of `btType`. */
const BEGINS = 1;
/** What a skill shows: see `SkillShow`. */
const FLIGHT = 1;
const HIT = 2;
const EXPLOSION = 3;
/** Of `targetType`: all around the one that it is aimed at. */
const CROWD = 4;
/** Of `explodeType`. */
const AS_ONE = 1;

interface Cooling {
  readonly SkillID: number;
  /** Ms. */
  readonly dwColdTime: number;
  /** Ids, and their ms. */
  readonly others: readonly { readonly itemid: number; readonly itemcount: number }[];
}

/** What the server tells of skills on the map. */
export class MapSkills {
  private readonly _limit = new EffectLimit();

  constructor(private readonly _data: Data) {}

  /** What the player's own role can do. */
  handleSkills({ skills }: pbMapSkills): void {
    const { mainRole } = this._data;
    // The old entry is spread first, so a skill keeps its running cooldown while level and
    // template are renewed. A skill that isn't in the message is dropped from the table.
    const entries = skills.map(({ itemcount, itemid }) => {
      const templateInfo = SkillTpl.queryByIDNLevel(itemid, Number(itemcount));
      return [itemid, { ...mainRole.skills[itemid], dwBaseId: itemid, dwLevel: Number(itemcount), templateInfo }];
    });
    mainRole.sv('skills', Object.fromEntries(entries));
    // It stands on another map.
    this._limit.clear();
  }

  /** Somebody begins to chant, or ends: with the skill, or because it was disturbed. */
  handleSkillChantSync({ btType, dwChanter, dwSkillID, dwSkillLev, dwTarget }: pbMapSkillChant): void {
    const { operRole } = this._data;
    const bStart = btType === BEGINS;
    const skillTpl = SkillTpl.queryByIDNLevel(dwSkillID, dwSkillLev);
    if (operRole?.tmpID === dwChanter) {
      // The end of a chant, or a skill without a template, gives 0. The same time becomes the
      // cycle of the motion that begins now.
      const nTime = bStart ? (skillTpl?.chantTime ?? 0) : 0;
      operRole.sv('chantting', bStart);
      Object.assign(operRole.motions, { began: timer.now, cycle: nTime });
      SysRef.sendCall('skillChantSync', { bStart, nTime });
    }
    tellActors('avatarChant', { dwChanter, dwTarget, skillTpl, bStart });
  }

  /** A skill of the player's own role cools down, and others with it. */
  handleSkillCD({ dwColdTime, others, SkillID }: Cooling): void {
    const { mainRole } = this._data;
    // With a cold time of 0 the skill itself is left out, and only the others cool down.
    const used = dwColdTime ? [{ bUsing: true, dwBaseId: SkillID, dwCD: dwColdTime }] : [];
    const shared = others.map(({ itemcount, itemid }) => ({ bUsing: false, dwBaseId: itemid, dwCD: itemcount }));
    // Skills that the role doesn't have are dropped, since the loop below writes into their
    // entries.
    const arr = [...used, ...shared].filter(({ dwBaseId }) => mainRole.skills[dwBaseId]);
    for (const { dwBaseId, dwCD } of arr)
      Object.assign(mainRole.skills[dwBaseId], { lastCDTime: timer.now, dwRestCDTime: dwCD });
    mainRole.motions.requested = 0;
    SysRef.sendCall('showCoolDown', { arr, type: 0 });
  }

  /** Others strike now, and so does the player's own role if it has waited for this. */
  handleSkillCastSync(cast: pbMapSkillCast): void {
    const { arTargets, caster, cold, skillid, target } = cast;
    const { crets, mainRole } = this._data;
    // Noted before the return further down, so that `handleHealthChange` finds the caster even
    // when the cast shows nothing.
    for (const struck of arTargets) if (crets[struck]) crets[struck].struckBy = caster;
    const skillInfo = SkillTpl.queryByIDNLevel(skillid, 1);
    const own = caster === mainRole.tmpID ? mainRole.skills[skillid] : null;
    if (own) this.handleSkillCD({ SkillID: skillid, dwColdTime: cold, others: [] });
    const from = pixelsOf(caster);
    // Without a template, a place for the caster or a goal there is nothing to show, and the cast
    // ends below. The own cooldown has begun by then.
    const targetPos = skillInfo && from && goalOf(cast, skillInfo, from);
    if (!targetPos || skillInfo.isMoment) return;
    // Nobody has told the caster to do so.
    if (skillInfo.heals) tellActors('avatarPassiveSkill', { dwTmpId: caster, statusid: skillid });
    // An own skill that didn't wait for the server gets no motion here; only its effects follow.
    const strikesNow = !skillInfo.isToggled && (!own || waitsForServer(skillInfo));
    // A skill aimed at oneself has its goal where it starts, so the two points give no direction
    // and -1 is passed.
    const dir = aimOf(skillInfo) === Aim.SELF ? -1 : dirTo(from, targetPos);
    if (strikesNow && crets[caster]) playMotion(crets[caster], skillInfo, { targetID: target, dir, targetPos });
    this._showBlow(cast, skillInfo, targetPos);
  }

  private _showBlow({ arTargets, caster, target, wDx, wDy }: pbMapSkillCast, skillInfo: SkillTpl, goal: Place): void {
    const castEndPos = MapUtil.grid2Pix({ x: wDx, y: wDy }, true);
    const show = (dwType: number, dwTargetId: number, targetPos = goal): void =>
      tellActors('avatarPlayerSkill', { dwType, castEndPos, dwCasterId: caster, dwTargetId, targetPos, skillInfo });
    const { beatenEffect, explodeEffect, explodeType, id, targetType } = skillInfo;
    const struck = targetType === CROWD ? arTargets.filter((each) => pixelsOf(each)) : [target];
    // A crowd gets one flight, to the common goal and with target 0, if the skill explodes as one
    // or nobody struck can be placed. Otherwise three struck creatures mean three flights, each to
    // its own place.
    if (targetType === CROWD && (explodeType === AS_ONE || !struck.length)) show(FLIGHT, 0);
    else for (const each of struck) show(FLIGHT, each, pixelsOf(each) ?? goal);
    // Explosions are counted by skill and hits by the one struck, while flights aren't limited. Of
    // three quick casts on one creature, the third shows no hit, but still its flight.
    if (explodeEffect && this._limit.takes(explodeEffect, id)) show(EXPLOSION, target);
    for (const each of struck) if (this._limit.takes(beatenEffect, each)) show(HIT, each);
  }
}

/** Where it reaches its goal. */
function goalOf({ caster, target, wDx, wDy }: pbMapSkillCast, skill: SkillTpl, from: Place): Place | null {
  const aim = aimOf(skill);
  // A negative coordinate counts as no cell. A skill aimed at a cell then has no goal, and its
  // cast isn't shown.
  const cell = wDx < 0 || wDy < 0 ? null : MapUtil.grid2Pix({ x: wDx, y: wDy }, true);
  if (aim === Aim.SELF) return from;
  if (aim === Aim.CELL) return cell;
  // The cell counts only if the caster is its own target. Otherwise the skill goes around the
  // target, or around the caster if there is none; other aims without a target yield null.
  if (aim === Aim.AROUND && caster === target && cell) return cell;
  return target ? pixelsOf(target) : aim === Aim.AROUND ? from : null;
}
