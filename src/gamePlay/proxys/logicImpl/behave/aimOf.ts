import type { SkillTpl } from '../types/tpl/SkillTpl';

/** What a skill of the world map is aimed at. */
export const Aim = {
  /** Its caster, who doesn't turn. */
  SELF: 0,
  CRET: 1,
  /** The ground. */
  CELL: 2,
  /** Its caster too, who turns to the foe. */
  AROUND: 3,
} as const;

/** Of `targetType`. */
const ANY = 3;
const CRETS = [2, 4, 8];
const CELLS = [5, 6];
/** Of `spProp`. */
const REACHES_TARGET = 4;

export function aimOf({
  isPositive,
  needTarget,
  targetType,
}: Pick<SkillTpl, 'isPositive' | 'needTarget' | 'targetType'>): (typeof Aim)[keyof typeof Aim] {
  if (needTarget || CRETS.includes(targetType)) return Aim.CRET;
  if (CELLS.includes(targetType)) return Aim.CELL;
  return targetType === ANY && !isPositive ? Aim.AROUND : Aim.SELF;
}

/** From how many cells away. */
export const rangeOf = (skill: SkillTpl | null | undefined): number => skill?.castDistanceMax || 1;

/** Whether the caster first goes to the creature that it is aimed at. */
export const walksFor = (row: SkillTpl): boolean =>
  aimOf(row) === Aim.CRET && !(row.targetType === ANY && row.isPositive);

/** Whether the creature that it is aimed at is also the one that it reaches. */
export const reachesTarget = ({ spProp, targetType }: SkillTpl): boolean =>
  targetType !== ANY || spProp === REACHES_TARGET;

/** Whether its motion begins only when the server says so. */
export const waitsForServer = (row: SkillTpl): boolean =>
  row.chantTime > 0 || (row.svrVerify > 0 && aimOf(row) === Aim.CRET);
