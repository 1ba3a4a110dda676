import type { Sprite } from '#engine';
import type { CombatStage, SkillTpl } from '#game';
import { CombatTween, LayerType, ResGetTools } from '#game';
import type { zhandou1UI } from '#views';
import type { EffectPlace } from './huntSkill';
import { effectsOf } from './huntSkill';

/** Where things leave a hand, and where they hit. */
const [HAND, CHEST] = [-70, -80];

/** What skills look like in the hunt. */
export class SkillShow {
  constructor(private readonly _ui: zhandou1UI) {}

  cast(caster: CombatStage, skill: SkillTpl): void {
    if (skill.castMotion) caster.model?.gotoAndPlay(false, skill.castMotion, true);
    for (const effect of effectsOf(skill.castEff)) this._put(caster, effect, !!skill.skCast);
  }

  beat(target: CombatStage, skill: SkillTpl): void {
    for (const effect of effectsOf(skill.beatEff)) this._put(target, effect, !!skill.skBeaten);
  }

  /** Things fly from one to the other. */
  fire(caster: CombatStage, target: CombatStage, skill: SkillTpl): void {
    const { boxHighEffLayer } = this._ui;
    for (const { id, pivotX, pivotY, x, y } of effectsOf(skill.flyEff)) {
      const effect = play(boxHighEffLayer, id, !!skill.skFly, true);
      if (!effect) continue;
      const start = caster.modelStage.localToLocal(x, HAND + y, boxHighEffLayer);
      const end = target.modelStage.localToLocal(0, CHEST, boxHighEffLayer);
      const angle = Math.atan2(end.y - start.y, end.x - start.x);
      const place = {
        x: end.x - skill.flyEndOffLen * Math.cos(angle),
        y: end.y - skill.flyEndOffLen * Math.sin(angle),
      };
      setPivot(effect, pivotX, pivotY);
      Object.assign(effect, { x: start.x, y: start.y, rotation: (angle * 180) / Math.PI });
      CombatTween.to(effect, place, skill.flyT, { complete: () => effect.destroy() });
    }
  }

  /** On the figure, or on a layer of the field. */
  private _put(slot: CombatStage, { id, layer, pivotX, pivotY }: EffectPlace, isSkeleton: boolean): void {
    const { boxHighEffLayer, boxLowEffLayer } = this._ui;
    const { modelStage } = slot;
    const isBelow = layer === LayerType.UNDER_MODEL;
    const layers = [modelStage, boxLowEffLayer, modelStage, boxHighEffLayer];
    const container = layers[layer] ?? modelStage;
    const effect = play(container, id, isSkeleton, false);
    if (!effect) return;
    if (isBelow) container.addChildAt(effect, 0);
    // Figures are turned to their enemies; the layers aren't.
    if (container !== modelStage) {
      const { x, y } = modelStage.localToLocal(0, 0, container);
      Object.assign(effect, { x, y, scaleX: slot.isFoe ? -1 : 1 });
    }
    setPivot(effect, pivotX, pivotY);
  }
}

const play = (container: Sprite, id: number, isSkeleton: boolean, loop: boolean): Sprite | null =>
  isSkeleton
    ? ResGetTools.playComBatSkEffect(container, id, 'texiao', loop, 0, false)
    : ResGetTools.playEffect(container, id, 'start', loop, 0, false);

/** Without one the effect keeps its own. */
function setPivot(effect: Sprite, x: number, y: number): void {
  if (x || y) Object.assign(effect, { pivotX: x, pivotY: y });
}
