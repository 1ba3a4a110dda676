/*
 * Starts an effect in the given container by one of two ways and returns it, or null when there is
 * none.
 */
import type { Sprite } from '#engine';
import type { EffectAnimation } from '#src/gamePlay/proxys/avatarImpl/animation/EffectAnimation';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { SimAPI } from '#src/simAPI/SimAPI';

export type BattleEffect = SkEffect | EffectAnimation;

/** At the pace of the battle: a skeleton, or single pictures. */
export function playBattleEffect(
  ctn: Sprite,
  id: number,
  isSkeleton: number,
  loop = false,
  center = false,
): BattleEffect | null {
  if (isSkeleton) return ResGetTools.playComBatSkEffect(ctn, id, 'texiao', loop, 0, center);
  const effect = ResGetTools.playEffect(ctn, id, 'start', loop, 0, center);
  // Single pictures are put on the battle's clock here, so that they follow its speed and pauses.
  if (effect) effect.timer = SimAPI.combatTimer;
  return effect;
}
