import { timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MapUtil } from '../../mapImpl/MapUtil';
import { getShiftSkillPos } from '../../mapImpl/shiftSkill';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import type { Cret } from '../materias/Cret';
import type { CretSkill } from '../materias/CretSkill';
import type { Cell } from '../types/BehaveType';
import { CretType } from '../types/CretType';
import type { SkillTpl } from '../types/tpl/SkillTpl';
import { Aim, aimOf, rangeOf, reachesTarget, waitsForServer } from './aimOf';
import { cellOf, distanceOf } from './cells';
import { pixelsOf } from './pixelsOf';
import { cycleOf, dirTo, playMotion } from './playMotion';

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
  OUT_OF_RANGE: 8,
  NO_TARGET: 9,
  NO_FOE: 10,
  UNKNOWN_PLACE: 11,
} as const;

/** A creature, a cell of the ground, or both. */
export interface Goal {
  readonly target: Cret | null;
  readonly cell: Cell | null;
}

/** Where the caster looks. */
interface Spot {
  readonly cell: Cell;
  readonly pixels: Place | null;
}

/** Ms between two requests. */
const PAUSE = 300;

/** Ms from the beginning of the motion to the blow, which is asked for only then. */
const swingOf = (row: SkillTpl): number => (waitsForServer(row) ? 0 : cycleOf(row));

/** Ms until it can be cast again: by the time of the blow it must be ready. */
export function restOf({ dwRestCDTime = 0, lastCDTime = 0, templateInfo }: CretSkill): number {
  const rest = lastCDTime + dwRestCDTime - timer.now;
  return rest > 0 ? Math.max(0, rest - (templateInfo ? swingOf(templateInfo) : 0)) : 0;
}

/** A hostile skill may hit it. */
export const isFoe = (cret: Cret): boolean => CretType.isType(CretType.MONSTER, cret) && cret.lifeState === 0;

/** Lets the caster strike, and asks the server for the blow. */
export function castSkill(caster: Cret, skill: CretSkill | null, goal: Goal): number {
  const row = skill?.templateInfo;
  if (!skill || !row) return Cast.NO_SKILL;
  const fault = hindranceOf(caster, skill) || faultOf(caster, row, goal);
  if (fault) return fault;
  const { cell, pixels: targetPos } = spotOf(caster, row, goal);
  const from = pixelsOf(caster.tmpID);
  if (!from || !targetPos) return Cast.UNKNOWN_PLACE;
  if (aimOf(row) === Aim.CRET && distanceOf(cellOf(caster), cell) > rangeOf(row)) return Cast.DONE;

  const strike = { targetID: struckBy(caster, row, goal), dir: dirTo(from, targetPos), targetPos };
  const request = { skillid: skill.dwBaseId, target: strike.targetID, ...cell, dir: strike.dir };
  const ask = (): void => void SysRef.sendRpcNotice('121.6', request);
  const swing = swingOf(row);
  caster.motions.requested = timer.now + swing;
  if (swing) timer.once(swing, caster.motions, ask);
  else ask();
  if (!waitsForServer(row)) playMotion(caster, row, strike);
  return Cast.DONE;
}

/** What keeps the caster from any goal. */
function hindranceOf({ beatenDown, motions, paralysis, skillSilent }: Cret, skill: CretSkill): number {
  if (motions.requested && timer.now - motions.requested < PAUSE) return Cast.TOO_SOON;
  if (timer.now - motions.began < motions.cycle) return Cast.IN_MOTION;
  if (restOf(skill) > 0) return Cast.COOLS_DOWN;
  if (skillSilent) return Cast.SILENCED;
  if (paralysis) return Cast.PARALYSED;
  return beatenDown ? Cast.BEATEN_DOWN : Cast.DONE;
}

/** What is wrong with the goal. */
function faultOf(caster: Cret, row: SkillTpl, goal: Goal): number {
  const aim = aimOf(row);
  if (aim === Aim.CELL) {
    const cell = landingOf(caster, row, goal);
    return cell && distanceOf(cellOf(caster), cell) <= rangeOf(row) ? Cast.DONE : Cast.OUT_OF_RANGE;
  }
  if (aim !== Aim.CRET) return Cast.DONE;
  if (!goal.target) return Cast.NO_TARGET;
  return row.isPositive || isFoe(goal.target) ? Cast.DONE : Cast.NO_FOE;
}

/** The cell that it is aimed at. Who goes along gets as far as the way is free. */
const landingOf = (caster: Cret, row: SkillTpl, { cell }: Goal): Cell | null =>
  row.isShift ? getShiftSkillPos(MapUtil.curCfg, cellOf(caster), cell, rangeOf(row)) : cell;

function spotOf(caster: Cret, row: SkillTpl, goal: Goal): Spot {
  const locked = OrvRender.logicData?.crets[caster.targetID] ?? null;
  const cret = { [Aim.SELF]: caster, [Aim.CRET]: goal.target, [Aim.CELL]: null, [Aim.AROUND]: locked }[aimOf(row)];
  if (cret) return { cell: cellOf(cret), pixels: pixelsOf(cret.tmpID) };
  const cell = landingOf(caster, row, goal) ?? cellOf(caster);
  return { cell, pixels: MapUtil.grid2Pix(cell, true) };
}

/** Its id on the map; 0 is nobody. */
function struckBy({ tmpID }: Cret, row: SkillTpl, { target }: Goal): number {
  const aim = aimOf(row);
  const isAimed = aim === Aim.CELL || (aim === Aim.CRET && reachesTarget(row));
  return isAimed ? (target?.tmpID ?? 0) : tmpID;
}
