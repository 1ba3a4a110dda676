/*
 * Builds a chain of waits in which each new approach starts once the hits before it are done. For
 * a direct A, splashed B and C, then a direct D: B and C both wait for the hit on A, and the move
 * to D waits for both B and C.
 */
import { isDirectTarget, isSplash } from './resultRules';
import { SkillAct } from './SkillAct';

/** Goes to one target after another and strikes each. */
export class SkMeleeAct extends SkillAct {
  procDetail(): void {
    // Shared by all hits, because `hitOne` counts the jumps in it.
    const params = this.hitParams();
    let waits = [this.dispatchProc(this.checkProcessBuffBeforeSkill, [])];
    /** What splashes in a row wait for: the hit before them. */
    let splashWaits: number[] | null = null;
    let lastCast: number[] = [];
    this.targets.forEach((target, i) => {
      const splashes = isDirectTarget(target) && isSplash(target);
      if (splashes) {
        const before: number[] = splashWaits ?? waits;
        const hit = this.dispatchProc(this.hitOne, before, i, params);
        waits = splashWaits ? [...waits, hit] : [hit];
        splashWaits = before;
        return;
      }
      splashWaits = null;
      let hitWaits = waits;
      // An infecting skill moves and casts for the first target only; later ones are just hit in
      // turn.
      if (isDirectTarget(target) && (!this.skillTpl.infectionHit || i === 0)) {
        const slot = target.maineffect && this.getStage(target.maineffect.tmpid);
        const move = this.dispatchProc(this.checkMoveTo, waits, slot ?? null);
        lastCast = [this.dispatchProc(this.castSkill, [move], target)];
        hitWaits = lastCast;
      }
      waits = [this.dispatchProc(this.hitOne, hitWaits, i, params)];
    });
    const after = this.dispatchProc(this.checkProcessBuffAfterSkill, waits);
    if (this.hasToggleActs) {
      // Toggled actions come before the way home; without them the fighter returns right after its
      // last cast.
      const home = this.dispatchProc(this.checkMoveBack, [this.dispatchToggleActs([after]), ...lastCast]);
      this.dispatchProc(this.finish, [home]);
    } else this.dispatchProc(this.finish, [after, this.dispatchProc(this.checkMoveBack, lastCast)]);
  }
}
