/*
 * Turns one result of a skill into timed effects, motions, sounds and numbers on a fighter.
 * `processAtkRet` splits the result into hits, `processBeaten` puts each on the field's timer, and
 * `processDmgRet` shows the numbers once the time comes. Results that are not blows can go
 * straight to `processDmgRet`. Nothing is kept here between calls, but `processDmgRet` writes
 * `fromRising` into the result it is given.
 */
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { DmgType } from '../combat/DmgType';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ResolveEffType } from '../combat/ResolveEffType';
import { EventSoundRes } from '../sound/EventSoundRes';
import type { CombatStage } from './CombatStage';
import type { Result } from './resultRules';
import { playBeatenEffects } from './skillEffects';
import { planHits, readNumbers } from './skillEntries';

const BLOCKED = '20005';
const { BUFF_ONLY, LEECH } = ResolveEffType;
/** Only the first of these shows. */
const words = [DmgType.CRIT, DmgType.CRIT_HEAL, DmgType.DODGE, DmgType.RELIVE, DmgType.KEEP_ALIVE, DmgType.BUFF];

/** Shows what a skill did to one fighter after another. */
export class SkillResults {
  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _skill: SkillTpl,
  ) {}

  /** An attack that heals, say a fire that its target drinks. */
  isHealedByAttack(ret: Result | null): boolean {
    // A missing result counts as no change, so it is not a heal.
    return !this._skill.isPositive && Number(ret?.changehp ?? 0) > 0;
  }

  showSkillRetEff(mask: number, pureBuffTarget: boolean): boolean {
    return pureBuffTarget || DmgType.isDirect(mask);
  }

  /** Who is helped keeps still. */
  showSkillBeatMotion(mask: number, pureBuffTarget: boolean): boolean {
    return !pureBuffTarget && !this._skill.isPositive && DmgType.isDirect(mask);
  }

  /** All hits of a result; gives the ms that they take. */
  processAtkRet(
    target: CombatStage,
    ret: Result,
    offT: number,
    pureBuffTarget = false,
    index = -1,
    checkBeatDown = false,
  ): number {
    const delays = readNumbers(this._skill.dmgDelay);
    // A single delay is not added here, as `processBeaten` adds it by itself. With dmgDelay 200
    // and offT 1000, the effects start at 1000, the fighter reacts at 1200, and 200 is returned.
    if (delays.length <= 1) {
      this.processBeaten(offT, target, ret, pureBuffTarget, index, checkBeatDown);
      return delays[0] ?? 0;
    }
    const total = {
      changehp: Number(ret.changehp),
      elechangehp: Number(ret.elechangehp),
      finalhp: Number(ret.finalhp),
    };
    const hits = planHits(total, delays, readNumbers(this._skill.dotDmgs));
    // Each hit gets its own copy of the result with its part of the numbers, so the parts don't
    // overwrite each other.
    hits.forEach(({ at, ...part }, i) => {
      // Only the last hit may knock down; the ones before it would otherwise put the fighter on
      // the ground too early.
      const isLast = i === hits.length - 1;
      this.processBeaten(offT + at, target, { ...ret, ...part }, pureBuffTarget, index, checkBeatDown && isLast);
    });
    return hits.at(-1)!.at;
  }

  /** One hit: its effects, then how the fighter takes it. */
  processBeaten(
    offT: number,
    target: CombatStage,
    ret: Result,
    pureBuffTarget: boolean,
    index: number,
    checkBeatDown: boolean,
  ): void {
    const { _field, _skill } = this;
    const delays = readNumbers(_skill.dmgDelay);
    // A heal shows its numbers at offT, without the blow's effects, sound, recoil or delay.
    if (this.isHealedByAttack(ret)) {
      _field.timeRun(offT, this, this.processDmgRet, [target, ret]);
      return;
    }
    if (this.showSkillRetEff(ret.damagemask, pureBuffTarget)) {
      _field.timeRun(offT, this, () => playBeatenEffects(_field, target, _skill, index), []);
      const isDodged = DmgType.hasType(ret.damagemask, DmgType.DODGE);
      _field.playBlow(isDodged ? EventSoundRes.MISS : _skill.beatSound, offT);
      if (checkBeatDown) _field.checkShakeScreen(_skill.shakeScreen, offT, !target.isFoe);
    }
    const take = (): void => {
      if (this.showSkillBeatMotion(ret.damagemask, pureBuffTarget)) this._recoil(target, ret, checkBeatDown);
      this.processDmgRet(target, ret);
    };
    // With several delays, offT already holds the time of this hit, so adding one here would count
    // it twice.
    _field.timeRun(offT + (delays.length === 1 ? delays[0] : 0), this, take, []);
  }

  /** Numbers and words. */
  processDmgRet(target: CombatStage, ret: Result): void {
    const { _field } = this;
    // `|` binds before `||`: NORMAL is used only when neither the mask nor `relive` sets a bit.
    const mask = ret.damagemask | DmgType.getReliveType(ret.relive) || DmgType.NORMAL;
    const change = Number(ret.changehp);
    const final = Number(ret.finalhp);
    const has = (type: number): boolean => DmgType.hasType(mask, type);
    const word = (type: number): unknown => _field.flyNum(target, type, 0, final);
    // Must be worked out before the shield is refreshed below. With a current shield of 300, a new
    // one of 120 and no change of life, the shield has taken the hit.
    const isAbsorbed = change === 0 && Number(ret.shield) < (target.cret?.curShield ?? 0);
    ret.fromRising = !!_field.getCombatStage(ret.attackertmpid)?.isRising;
    // Results that change life skip this, and so do BUFF_ONLY and LEECH, whatever gauge values
    // they carry.
    if (change === 0 && ret.effecttype !== BUFF_ONLY && ret.effecttype !== LEECH) {
      _field.refreshSd(target, Number(ret.shield));
      _field.refreshESd(target, Number(ret.xsshield));
      _field.refreshEnergy(target, ret.xsenergy);
    }
    if (change < 0 && this._skill.castWord) _field.showAccumDmg(target, -change);
    if (has(DmgType.BLOCK)) {
      if (target.model) ResGetTools.playComBatSkEffect(target.model, BLOCKED);
      word(DmgType.BLOCK);
    } else if (isAbsorbed) word(DmgType.ABSORB);
    // One bit stands for all dice.
    if (has(DmgType.DICE_GOOD)) word(DmgType.DICE_GOOD);
    // The order of `words` decides: a critical hit that also has the BUFF bit flies as CRIT alone.
    // Plain numbers come last and only for a change other than 0.
    const special = words.find(has);
    if (special === DmgType.DODGE) word(special);
    else if (special) _field.flyNum(target, special, change, final, ret);
    else if (has(DmgType.LEECH)) _field.flyNum(target, DmgType.LEECH, change, final);
    else if (has(DmgType.REFLECT)) _field.flyNum(target, DmgType.REFLECT, change, final);
    else if (change !== 0) _field.flyNum(target, DmgType.NORMAL, change, final, ret);
    // Elemental damage flies as a number of its own, besides whatever was chosen above.
    if (Number(ret.elechangehp) < 0) _field.flyNum(target, DmgType.ELE, Number(ret.elechangehp), final);
  }

  private _recoil(target: CombatStage, { damagemask }: Result, checkBeatDown: boolean): void {
    const { model, cret } = target;
    // Who lies on the ground stays there.
    if (!model || model.dead) return;
    if (DmgType.hasType(damagemask, DmgType.DODGE)) {
      target.checkDodge();
      return;
    }
    // Three things must agree: this hit may knock down, the skill can, and the fighter's row
    // allows it. Who falls is not pushed back as well.
    const falls = checkBeatDown && this._skill.beatDown && cret?.getTplInfo()?.canBeatDown;
    if (!falls) target.checkRepulse(this._skill.repulseDis);
    model.gotoAndPlay(false, falls ? 'die' : 'beaten', true);
  }
}
