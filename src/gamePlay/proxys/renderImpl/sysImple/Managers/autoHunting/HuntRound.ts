/*
 * Plans a whole round in advance: attackHuntingTarget gives each hero a monster and adds up times,
 * while _shoot and _strike put their steps on the timer and return when the next hero may start.
 * Nothing waits for an animation to report its end; only the computed times keep the steps in
 * order. Hits write to the monster and call back, and a last step tells that the round is
 * finished.
 */
import type { CombatStage, SkillTpl } from '#game';
import { CombatTween, takeOne } from '#game';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { HuntTroops } from './HuntTroops';
import { hitsOf } from './huntSkill';
import type { SkillShow } from './SkillShow';

/** Ms of the way to a target. */
const MOVE = 300;
/** Ms until hits are over. */
const AFTER_HITS = 500;
/** Ms until the next round. */
const MOB_REST = 500;
/** How far from its target a fighter stops. */
const REACH = 180;

/** Plays the rounds of the hunt: each hero beats a monster. All of it goes by the clock of battles. */
export class HuntRound {
  private readonly _huntTimer = SimAPI.combatTimer;

  constructor(
    private readonly _troops: HuntTroops,
    private readonly _show: SkillShow,
    private readonly _beaten: (target: CombatStage) => void,
    private readonly _finished: () => void,
  ) {}

  attackHuntingTarget(): void {
    // A working copy that takeOne draws from, so each monster gets one attacker. Heroes for whom
    // no target is left sit the round out.
    const targets = [...this._troops.foes];
    // Moment at which the next hero starts. A shot with a cast of 400 and a rest of 500 sets it to
    // 900; the longest rest of the shots so far is what gets added.
    let time = 0;
    let longest = 0;
    for (const [caster, skill] of this._troops.heroes) {
      const target = takeOne(targets);
      if (!target) continue;
      if (skill.isRange) {
        const branch = this._shoot(time, caster, target, skill);
        time = branch.castEnd;
        longest = Math.max(longest, branch.rest);
        time += longest;
      } else time = this._strike(time, caster, target, skill);
    }
    // Scheduled even if nobody fought; the round then ends after 500 ms.
    this.later(time + MOB_REST, this._finished);
  }

  /** On the clock of battles. */
  later(delay: number, step: () => void): void {
    // A delay of 0 runs at once, within the caller, so the first hero acts before
    // attackHuntingTarget returns.
    if (delay > 0) this._huntTimer.once(delay, this, step);
    else step();
  }

  stop(): void {
    // Drops the steps that later has scheduled, which all belong to this object. Tweens of the
    // fighters are ended by HuntTroops.clear.
    this._huntTimer.clearAll(this);
  }

  private _shoot(
    start: number,
    caster: CombatStage,
    target: CombatStage,
    skill: SkillTpl,
  ): { readonly castEnd: number; readonly rest: number } {
    this.later(start, () => this._show.cast(caster, skill));
    let castEnd = start + castTime(caster, skill);
    let rest = 0;
    // With a cast of 400, a flyEffDelay of 100 and a flyT of 300 from 0, the shot leaves at 500
    // and hits from 800 plus retDelay.
    if (skill.flyEff) {
      castEnd += skill.flyEffDelay;
      rest = skill.flyT;
      this.later(castEnd, () => this._show.fire(caster, target, skill));
    }
    rest += this._hit(castEnd + rest + skill.retDelay, target, skill);
    // With infectionHit the cast counts as ended only after flight and hits, which holds the next
    // hero back longer.
    return { castEnd: skill.infectionHit ? castEnd + rest : castEnd, rest };
  }

  private _strike(start: number, caster: CombatStage, target: CombatStage, skill: SkillTpl): number {
    this.later(start, () => this.move2Target(caster, target, skill));
    const there = start + MOVE;
    this.later(there, () => this._show.cast(caster, skill));
    const castEnd = there + castTime(caster, skill);
    this.later(castEnd, () => this.moveBack(caster));
    const hits = castEnd + skill.retDelay;
    // The later of two ends: back home, or all hits over. From 0 with a cast of 400 and no delays,
    // the hero is home at 1000 and the hits end at 1200, so 1200 is returned.
    return Math.max(castEnd + MOVE, hits + this._hit(hits, target, skill));
  }

  private move2Target({ root }: CombatStage, target: CombatStage, skill: SkillTpl): void {
    // Converts a point beside the target into the coordinates of the fighter's parent, in which
    // its x and y are measured.
    const { x, y } = target.root.localToLocal(REACH + skill.castPosOffX, 0, root.parent ?? root);
    CombatTween.to(root, { x, y }, MOVE, { coverBefore: true });
  }

  private moveBack({ origRootX, origRootY, root }: CombatStage): void {
    CombatTween.to(root, { x: origRootX, y: origRootY }, MOVE, { coverBefore: true });
  }

  /** Gives the ms until all hits are over. */
  private _hit(start: number, target: CombatStage, skill: SkillTpl): number {
    // Held from the time of planning: if the slot has another monster or none when a hit is due,
    // that hit is dropped. Each hit sets a life worked out beforehand instead of subtracting.
    const { cret } = target;
    const hits = hitsOf(skill, cret?.maxHP ?? 0);
    this.later(start, () => this._show.beat(target, skill));
    for (const { delay, life } of hits)
      this.later(start + delay, () => {
        if (!cret || target.cret !== cret) return;
        target.model?.gotoAndPlay(false, 'beaten', true);
        cret.sv('curHP', life);
        target.refreshHPNFury();
        this._beaten(target);
      });
    return hits.reduce((sum, { delay }) => sum + delay, AFTER_HITS);
  }
}

/**
 * Without a motion or a model the cast takes no time, and the next step follows directly.
 */
const castTime = ({ model }: CombatStage, { castMotion }: SkillTpl): number =>
  castMotion ? (model?.doll.getMotionT(castMotion) ?? 0) : 0;
