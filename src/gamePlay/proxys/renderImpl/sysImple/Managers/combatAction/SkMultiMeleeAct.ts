/*
 * Runs one move, one cast and one round of hits for all targets, each step waiting for the last.
 */
import { SkillAct } from './SkillAct';

/** Goes to the middle of its targets and strikes them all. */
export class SkMultiMeleeAct extends SkillAct {
  procDetail(): void {
    const before = this.dispatchProc(this.checkProcessBuffBeforeSkill, []);
    const move = this.dispatchProc(this.checkMove2CastSkill, [before]);
    const cast = this.dispatchProc(this.castSkill, [move]);
    const hit = this.dispatchProc(this.hitSkill, [cast]);
    const after = this.dispatchProc(this.checkProcessBuffAfterSkill, [hit]);
    if (this.hasToggleActs) {
      // Toggled actions must end before it goes home; otherwise the return overlaps the hits and
      // `finish` waits for both.
      const home = this.dispatchProc(this.checkMoveBack, [this.dispatchToggleActs([after]), cast]);
      this.dispatchProc(this.finish, [home]);
    } else this.dispatchProc(this.finish, [after, this.dispatchProc(this.checkMoveBack, [cast])]);
  }

  protected checkMove2CastSkill(offT: number): number {
    return this.checkMoveTo(offT, this.getAoeAimTarget());
  }
}
