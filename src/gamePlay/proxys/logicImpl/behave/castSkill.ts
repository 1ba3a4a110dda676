import { timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { parseDir } from '../../mapImpl/gridDirections';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import type { Cret } from '../materias/Cret';
import type { CretSkill } from '../materias/CretSkill';
import { CretType } from '../types/CretType';
import type { SkillTpl } from '../types/tpl/SkillTpl';

/** Why a skill isn't cast; 0 when it is, or when its target is still too far away. */
export const Cast = {
  DONE: 0,
  NO_SKILL: 1,
  TOO_SOON: 2,
  IN_MOTION: 3,
  COOLS_DOWN: 4,
  SILENCED: 5,
  PARALYSED: 6,
  BEATEN_DOWN: 7,
  NO_TARGET: 9,
  NO_FOE: 10,
  UNKNOWN_PLACE: 11,
} as const;

/** Ms between two requests. */
const PAUSE = 300;
const SELF = 1;

export const rangeOf = (skill: SkillTpl | null | undefined): number => skill?.castDistanceMax || 1;

/** Ms until it can be cast again. */
export function restOf({ dwRestCDTime = 0, lastCDTime = 0 }: CretSkill): number {
  return Math.max(0, lastCDTime + dwRestCDTime - timer.now);
}

/** A hostile skill may hit it. */
export const isFoe = (cret: Cret): boolean => CretType.isType(CretType.MONSTER, cret) && cret.lifeState === 0;

/** Asks the server to cast it at a creature, and lets the caster strike. */
export function castSkill(caster: Cret, skill: CretSkill | null, target: Cret | null): number {
  const row = skill?.templateInfo;
  if (!skill || !row) return Cast.NO_SKILL;
  const { motions } = caster;
  if (motions.requested && timer.now - motions.requested < PAUSE) return Cast.TOO_SOON;
  if (timer.now - motions.began < motions.cycle) return Cast.IN_MOTION;
  if (restOf(skill) > 0) return Cast.COOLS_DOWN;
  if (caster.skillSilent) return Cast.SILENCED;
  if (caster.paralysis) return Cast.PARALYSED;
  if (caster.beatenDown) return Cast.BEATEN_DOWN;
  const aim = row.targetType === SELF ? caster : target;
  if (!aim) return Cast.NO_TARGET;
  if (aim !== caster && !isFoe(aim)) return Cast.NO_FOE;
  const actors = OrvRender.orvAvatar?.avatarProxy;
  const [from, to] = [caster, aim].map(({ tmpID }) => actors?.getRolePixPoint(tmpID));
  const here = caster.location;
  const there = aim.location;
  if (!from || !to || !here || !there) return Cast.UNKNOWN_PLACE;
  const far = Math.max(Math.abs(here.wCurX - there.wCurX), Math.abs(here.wCurY - there.wCurY));
  if (aim !== caster && far > rangeOf(row)) return Cast.DONE;
  motions.requested = timer.now;
  const request = { skillid: skill.dwBaseId, target: aim.tmpID, x: there.wCurX, y: there.wCurY };
  SysRef.sendRpcNotice('121.6', request);
  playMotion(caster, row, aim.tmpID, from, to);
  return Cast.DONE;
}

/** The caster turns to its target and strikes. */
export function playMotion(caster: Cret, skillInfo: SkillTpl, targetID: number, from: Place, targetPos: Place): void {
  const { orvAvatar } = OrvRender;
  const isSelf = targetID === caster.tmpID;
  const dir = isSelf ? -1 : parseDir(targetPos.x - from.x, targetPos.y - from.y);
  const cycle = orvAvatar?.avatarProxy?.getMasterMotionCycleTime(skillInfo.castMotion) ?? 0;
  Object.assign(caster.motions, { began: timer.now, cycle });
  SysRef.soundCtrl.playEffectSound(skillInfo.castSound);
  const show = { dwType: 0, dwDir: dir, dwCasterId: caster.tmpID, dwTargetId: targetID, targetPos, skillInfo };
  orvAvatar?.handleLogicCommand('avatarPlayerSkill', show);
  const strike = { attackerID: caster.tmpID, targetID, dir, skillTpl: skillInfo, actType: 1, stopRun: !isSelf };
  orvAvatar?.handleLogicCommand('attackCret', strike);
}
