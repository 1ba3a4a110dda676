import type { Label, Sprite } from '#engine';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';

/** Of a number that counts up. */
const STEPS = 4;

/** Adds up what the running skill does, on its caster's side. */
export class SkillDamage {
  private _accumDmg = 0;
  private readonly _shown = { value: 0 };
  private _tween: CombatTween | null = null;

  constructor(private readonly _ui: zhandouUI) {}

  /** `onRight`: who is hit stands there. */
  add(onRight: boolean, dmg: number): void {
    const { boxMySkillDmg, labMySkillDmg, boxFoeSkillDmg, labFoeSkillDmg } = this._ui;
    const [box, label]: [Sprite, Label] = onRight ? [boxMySkillDmg, labMySkillDmg] : [boxFoeSkillDmg, labFoeSkillDmg];
    this._accumDmg += dmg;
    this._tween?.complete();
    const step = Math.max(1, dmg / STEPS);
    let written = this._shown.value;
    const update = (): void => {
      // Each text is drawn anew.
      const value = Math.round(this._shown.value);
      if (value !== this._accumDmg && Math.abs(value - written) < step) return;
      written = value;
      label.text = groupDigits(value);
    };
    this._tween = CombatTween.to(this._shown, { value: this._accumDmg }, 200, { update });
    YYTween.shake(label, 0, 6, 200, true);
    // Some skills only help.
    box.visible = this._accumDmg > 0;
  }

  clean(): void {
    this._tween?.clear();
    this._tween = null;
    this._accumDmg = this._shown.value = 0;
    const { boxMySkillDmg, labMySkillDmg, boxFoeSkillDmg, labFoeSkillDmg } = this._ui;
    boxMySkillDmg.visible = boxFoeSkillDmg.visible = false;
    labMySkillDmg.text = labFoeSkillDmg.text = '0';
  }
}
