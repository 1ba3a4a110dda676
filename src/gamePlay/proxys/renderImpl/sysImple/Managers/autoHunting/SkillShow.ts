import type { Sprite } from '#engine';
import type { CombatStage, EffectLayers, SkillTpl } from '#game';
import { playBeatenEffects, playCastEffects, playFlight } from '#game';
import type { zhandou1UI } from '#views';

/** What skills look like in the hunt. */
export class SkillShow implements EffectLayers {
  constructor(private readonly _ui: zhandou1UI) {}

  cast(caster: CombatStage, skill: SkillTpl): void {
    if (skill.castMotion) caster.playCast(skill.castMotion);
    playCastEffects(this, caster, skill);
  }

  beat(target: CombatStage, skill: SkillTpl): void {
    playBeatenEffects(this, target, skill, -1);
  }

  /** Things fly from one to the other. */
  fire(caster: CombatStage, target: CombatStage, skill: SkillTpl): void {
    playFlight(this, caster.modelStage, target.modelStage, skill);
  }

  /** On the figure, or on a layer of the field. */
  getLayerOfEff(stage: Sprite | null, index: number): Sprite | null {
    const { boxHighEffLayer, boxLowEffLayer } = this._ui;
    return [null, boxLowEffLayer, stage, boxHighEffLayer][index] ?? null;
  }
}
