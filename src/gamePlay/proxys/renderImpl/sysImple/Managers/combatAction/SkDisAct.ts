/*
 * Chains buffs, cast, flight, hits and closing buffs, each step waiting for the one before it. The
 * hits wait for the flight as a whole and not for single missiles, so they land together with its
 * end.
 */
import type { RoleBase } from '#src/gamePlay/proxys/avatarImpl/role/RoleBase';
import { isDirectTarget, isSplash } from './resultRules';
import { SkillAct } from './SkillAct';
import { playFlight } from './skillEffects';
import { none } from './skillEntries';

/** From where it stands: something flies to each target. */
export class SkDisAct extends SkillAct {
  procDetail(): void {
    const before = this.dispatchProc(this.checkProcessBuffBeforeSkill, []);
    const cast = this.dispatchProc(this.castSkill, [before]);
    const fire = this.dispatchProc(this.checkFireSkill, [cast]);
    const hit = this.dispatchProc(this.hitSkill, [fire]);
    const after = this.dispatchProc(this.checkProcessBuffAfterSkill, [hit]);
    this.dispatchProc(this.finish, [this.hasToggleActs ? this.dispatchToggleActs([after]) : after]);
  }

  /** Gives when it all has arrived. */
  protected checkFireSkill(offT: number): number {
    const { flyEff, flyEffDelay, flyT } = this.skillTpl;
    if (none(flyEff)) return offT;
    // With offT 300, flyEffDelay 100 and flyT 400, missiles start at 400 and the hits may begin at
    // 800. Splashed targets and those without a model get no missile, but the time stays the same.
    const start = offT + flyEffDelay;
    for (const target of this.targets) {
      const model = isDirectTarget(target) && !isSplash(target) && this.getStage(target.maineffect!.tmpid)?.model;
      if (model) this.tRun(start, this, this.fireSkill, [model]);
    }
    return start + flyT;
  }

  protected fireSkill(target: RoleBase): void {
    // This runs later than it was planned, so both models are checked again at launch.
    const from = this.getActor()?.model;
    if (from && !target.destroyed) playFlight(this._field, from, target, this.skillTpl);
  }
}
