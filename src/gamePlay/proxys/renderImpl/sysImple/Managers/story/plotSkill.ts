import { SkillTpl } from '#game';

/** What scenes on the map know of a skill beyond its row, as far as tables tell. */
interface MapSide {
  /** 1 and 3 are the caster, 2 and 4 the first target, 5 and 6 a cell. */
  readonly targetType?: number;
  /** It carries its caster along; with `isMotionShift` its motion does so. */
  readonly isShift?: number;
  readonly isMotionShift?: number;
  /** Nothing flies. */
  readonly isMoment?: number;
  readonly explodeType?: number;
  readonly showBlood?: number;
  readonly wepEffect?: string;
  readonly relateStatus1?: number;
  readonly relateStatus2?: number;
  readonly relateStatus3?: number;
}

export interface PlotSkill extends MapSide {
  readonly id: number;
  readonly isPositive: number;
  readonly castMotion: string;
  readonly castSound: string;
  readonly castEffect: string;
  readonly flyEffect: string;
  readonly beatenEffect: string;
}

/** The first of a battle's effects, as the map names it. */
const onMap = (effects: string): string => {
  const id = effects.split('|')[0]?.split('_')[0];
  return id ? `${id}_start` : '';
};

export function plotSkill(id: number): PlotSkill | null {
  const row = SkillTpl.queryByIDNLevel(id) as (SkillTpl & MapSide) | null;
  if (!row) return null;
  const { castMotion, castSound, isPositive, isShift, isMotionShift, explodeType, showBlood, wepEffect } = row;
  return {
    id,
    castMotion,
    castSound,
    isPositive,
    isShift,
    isMotionShift,
    explodeType,
    showBlood,
    wepEffect,
    relateStatus1: row.relateStatus1,
    relateStatus2: row.relateStatus2,
    relateStatus3: row.relateStatus3,
    targetType: row.targetType ?? (isPositive ? 1 : 2),
    isMoment: row.isMoment ?? (row.flyEff ? 0 : 1),
    castEffect: onMap(row.castEff),
    flyEffect: onMap(row.flyEff),
    beatenEffect: onMap(row.beatEff),
  };
}
