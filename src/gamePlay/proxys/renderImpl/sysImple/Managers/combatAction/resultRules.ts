import type { pbSkillEffectDetail, pbSkillEffectTarget } from '#netData';
import { DmgType } from '../combat/DmgType';
import { ResolveEffType } from '../combat/ResolveEffType';

/** What a skill did to a fighter, and what its show adds. */
export type Result = pbSkillEffectDetail & {
  /** Whoever did it was immortal then. */
  fromRising?: boolean;
};

export const isSplash = ({ maineffect }: pbSkillEffectTarget): boolean =>
  maineffect?.effecttype === ResolveEffType.SPLASH;

/** The skill itself reached this fighter. */
export const isDirectTarget = ({ maineffect }: pbSkillEffectTarget): boolean =>
  !!maineffect && DmgType.isDirect(maineffect.damagemask);

/** Nothing but its statuses change. */
export function isPureBuffTarget({ maineffect }: pbSkillEffectTarget): boolean {
  if (!maineffect) return false;
  const { effecttype, changehp, damagemask, statuschange } = maineffect;
  const changesNothing = Number(changehp) === 0 && damagemask === 0 && !!statuschange?.changeInfo.length;
  return effecttype === ResolveEffType.BUFF_ONLY || changesNothing;
}

/** Of a chain: up to this target none is knocked down. */
export const lastDirect = (targets: readonly pbSkillEffectTarget[]): number =>
  targets.findLastIndex((target) => isDirectTarget(target) && !isSplash(target) && !isPureBuffTarget(target));
