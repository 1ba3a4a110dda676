import { timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { parseDir } from '../../mapImpl/gridDirections';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import type { Cret } from '../materias/Cret';
import type { SkillTpl } from '../types/tpl/SkillTpl';

/** Where the caster looks, and whom it strikes. */
interface Strike {
  /** On the map; 0 is nobody. */
  readonly targetID: number;
  /** -1 stays as it is. */
  readonly dir: number;
  readonly targetPos: Place;
}

/** -1 when there is nowhere to turn to. */
export const dirTo = (from: Place, to: Place): number =>
  from.x === to.x && from.y === to.y ? -1 : parseDir(to.x - from.x, to.y - from.y);

/** Ms of the motion. */
export const cycleOf = ({ castMotion }: SkillTpl): number =>
  OrvRender.orvAvatar?.avatarProxy?.getMasterMotionCycleTime(castMotion) ?? 0;

/** The caster turns to its target and strikes. */
export function playMotion(caster: Cret, skillInfo: SkillTpl, { dir, targetID, targetPos }: Strike): void {
  const { orvAvatar } = OrvRender;
  Object.assign(caster.motions, { began: timer.now, cycle: cycleOf(skillInfo) });
  SysRef.soundCtrl.playEffectSound(skillInfo.castSound);
  const show = { dwType: 0, dwDir: dir, dwCasterId: caster.tmpID, dwTargetId: targetID, targetPos, skillInfo };
  orvAvatar?.handleLogicCommand('avatarPlayerSkill', show);
  const stopRun = !skillInfo.isPositive;
  const strike = { attackerID: caster.tmpID, targetID, dir, skillTpl: skillInfo, actType: 1, stopRun };
  orvAvatar?.handleLogicCommand('attackCret', strike);
}
