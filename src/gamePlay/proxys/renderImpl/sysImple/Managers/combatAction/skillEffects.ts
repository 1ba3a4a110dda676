import type { Sprite } from '#engine';
import { stage } from '#engine';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { BattleEffect } from '../combat/field/playBattleEffect';
import { playBattleEffect } from '../combat/field/playBattleEffect';
import { LayerType } from '../combat/LayerType';
import type { CombatStage } from './CombatStage';
import type { SkillEffect } from './skillEntries';
import { hopEffects, none, readEffects } from './skillEntries';

type Figure = Sprite & { readonly bodyHeight?: number };

/** Gives the layer of a code; null is below the figure. */
export interface EffectLayers {
  getLayerOfEff(stage: Sprite | null, index: number): Sprite | null;
}

/** Who is hit can be seen through what hits. */
const SHEER = 0.6;
/** How high hands are when something flies from them, and where it hits. */
const HAND = -70;
const CHEST = -80;
/** Height of the bodies that effects are drawn for. */
const UPRIGHT = 200;

/** Plays it in its layer, else below the others in `own`. */
function playIn(
  layers: EffectLayers,
  own: Sprite,
  { id, layer }: SkillEffect,
  isSkeleton: number,
  center = false,
): BattleEffect | null {
  const ctn = layers.getLayerOfEff(own, layer);
  const effect = playBattleEffect(ctn ?? own, id, isSkeleton, false, center);
  if (effect && !ctn) own.addChildAt(effect, 0);
  return effect;
}

/** Those that the screen places are mirrored on it as a whole. */
function setPivot(effect: BattleEffect, { pivotX, pivotY, absolute }: SkillEffect): void {
  effect.pivotX = absolute && effect.scaleX < 0 ? stage.designWidth + pivotX : pivotX;
  effect.pivotY = pivotY;
}

/** What a caster shows. Those on the right may have effects of their own. */
export function playCastEffects(layers: EffectLayers, slot: CombatStage, skill: SkillTpl): void {
  const isFoeList = slot.isFoe && !!skill.foeCastEff;
  const { modelStage } = slot;
  for (const entry of readEffects(isFoeList ? skill.foeCastEff : skill.castEff)) {
    const effect = playIn(layers, modelStage, entry, skill.skCast);
    if (!effect) continue;
    const { parent } = effect;
    const isOwn = parent === modelStage;
    if (isFoeList ? isOwn : !isOwn && slot.isFoe && !skill.tarCastMirror) effect.scaleX = -1;
    if (!entry.absolute && parent) place(effect, modelStage, 0, 0);
    setPivot(effect, entry);
  }
}

/** What helpers without a place on the field show. */
export function playHelperEffects(layers: EffectLayers, isFoe: boolean, skill: SkillTpl): void {
  for (const entry of readEffects(isFoe && !none(skill.foeCastEff) ? skill.foeCastEff : skill.castEff)) {
    const ctn = layers.getLayerOfEff(null, entry.layer);
    const effect = ctn && playBattleEffect(ctn, entry.id, skill.skCast);
    if (!effect) continue;
    if (isFoe && !skill.tarCastMirror) effect.scaleX = -1;
    setPivot(effect, entry);
  }
}

/** On whom is hit; `hop` counts the jumps of a skill that goes from one to the next. */
export function playBeatenEffects(layers: EffectLayers, target: CombatStage, skill: SkillTpl, hop: number): void {
  const { model, isFoe } = target;
  if (!model) return;
  const jumps = skill.infectionHit && skill.infectionBeatEff && hop >= 0;
  for (const entry of jumps ? hopEffects(skill.infectionBeatEff, hop) : readEffects(skill.beatEff)) {
    const effect = playIn(layers, model, entry, skill.skBeaten);
    if (!effect) continue;
    if (!isFoe || effect.parent === model) effect.scaleX = -1;
    effect.alpha = SHEER;
    if (entry.pivotX || entry.pivotY) {
      effect.pivotX = -entry.pivotX;
      effect.pivotY = entry.pivotY;
    }
    place(effect, model, effect.x, effect.y + lowerOn(model));
  }
}

export function playExplodeEffects(layers: EffectLayers, target: CombatStage, skill: SkillTpl): void {
  const { modelStage } = target;
  for (const entry of readEffects(skill.explodeEff)) {
    const effect = playIn(layers, modelStage, entry, skill.skExplode, true);
    const parent = effect?.parent;
    if (!effect || !parent) continue;
    effect.alpha = SHEER;
    if (entry.layer === LayerType.FURY_MASK) parent.addChildAt(effect, 0);
    if (parent !== modelStage) {
      if (!target.isFoe) effect.scaleX = -1;
      if (!entry.absolute) place(effect, target, target.origRootX, target.origRootY);
    }
    setPivot(effect, entry);
  }
}

/** Sends something from a fighter to another; it is there after `flyT` ms. */
export function playFlight(layers: EffectLayers, from: Sprite, to: Figure, skill: SkillTpl): void {
  const layer = layers.getLayerOfEff(null, LayerType.ABOVE_ALL);
  if (!layer) return;
  for (const { id, pivotX, pivotY, absolute: offsetX, offsetY } of readEffects(skill.flyEff)) {
    const effect = playBattleEffect(layer, id, skill.skFly, true);
    if (!effect) continue;
    if (pivotX || pivotY) Object.assign(effect, { pivotX, pivotY });
    const start = from.localToLocal(offsetX, HAND + offsetY, layer);
    const end = to.localToLocal(0, CHEST + lowerOn(to), layer);
    const angle = Math.atan2(end.y - start.y, end.x - start.x);
    Object.assign(effect, { x: start.x, y: start.y, rotation: (angle * 180) / Math.PI });
    const x = end.x - Math.cos(angle) * skill.flyEndOffLen;
    const y = end.y - Math.sin(angle) * skill.flyEndOffLen;
    CombatTween.to(effect, { x, y }, skill.flyT, { complete: () => effect.dispose() });
  }
}

/** How much lower the middle of a crouching body lies: above it nothing is hit. */
const lowerOn = ({ bodyHeight }: Figure): number => (bodyHeight ? Math.max(0, (UPRIGHT - bodyHeight) / 2) : 0);

/** Puts it where that point of another sprite is. */
function place(effect: Sprite, of: Sprite, x: number, y: number): void {
  const { parent } = effect;
  if (!parent) return;
  const point = of.localToLocal(x, y, parent);
  effect.x = point.x;
  effect.y = point.y;
}
