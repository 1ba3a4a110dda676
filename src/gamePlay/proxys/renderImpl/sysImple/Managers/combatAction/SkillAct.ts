import type { pbSingleCardAction, pbSkillEffectTarget } from '#netData';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { StateChange } from '#src/gamePlay/proxys/logicImpl/materias/CretState';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { SimAPI } from '#src/simAPI/SimAPI';
import { ClanGuardianUpdataSkillTpl } from '../clanGuardian/ClanGuardianUpdataSkillTpl';
import { CombatConst } from '../combat/CombatConst';
import { DmgType } from '../combat/DmgType';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ResolveEffType } from '../combat/ResolveEffType';
import { EventSoundRes } from '../sound/EventSoundRes';
import { ActionBase } from './ActionBase';
import { AoeType } from './AoeType';
import { aimIndex } from './aimIndex';
import type { CombatStage, StatusChange } from './CombatStage';
import type { Result } from './resultRules';
import { isDirectTarget, isPureBuffTarget, isSplash, lastDirect } from './resultRules';
import { SkillResults } from './SkillResults';
import { playCastEffects, playExplodeEffects, playHelperEffects } from './skillEffects';
import { none, readNumbers } from './skillEntries';

/** Ms that protectors stay after their last hit, and puppets stand. */
const STAY = 500;
const LINGER = 400;
/** Ms in which the sum of an art counts up and can be read. */
const SUM = 750;
/** `relive` of those who never fell. */
const KEPT_ALIVE = 2;

/** What the targets of one pass share. */
interface HitParams {
  /** Jumps so far, of a skill that goes from one target to the next. */
  hop: number;
  readonly delays: readonly number[];
  /** Nobody before this target is knocked down; -1 is all may be. */
  readonly beatDownFrom: number;
}

/** A skill is cast. The kinds of skills only put these steps in order; all numbers come from the server. */
export abstract class SkillAct extends ActionBase {
  protected readonly _results: SkillResults;
  /** When the last result of each fighter shows, on the battle's clock. */
  private readonly _shown = new Map<number, number>();
  /** When all blows have landed, on the same clock. */
  private _landed = 0;

  constructor(
    field: CombatFieldBase,
    actInfo: pbSingleCardAction,
    override readonly skillTpl: SkillTpl,
  ) {
    super(field, actInfo, skillTpl);
    this._results = new SkillResults(field, skillTpl);
  }

  abstract override procDetail(): void;

  protected get targets(): readonly pbSkillEffectTarget[] {
    return this.actInfo.castskills?.targets ?? [];
  }

  /** `targetInfo` is the one that this cast is for, when there is one for each. Gives the end of the motion. */
  protected castSkill(offT: number, targetInfo: pbSkillEffectTarget | null = null): number {
    const { skillTpl, _field, actInfo } = this;
    const { tmpid } = actInfo;
    const actor = this.getActor();
    if (this._results.isHealedByAttack(targetInfo?.maineffect ?? null) || !(actor || this._isHelper())) return offT;
    this.tRun(offT, this, this._showNames, []);
    let castT = 0;
    if (!none(skillTpl.castMotion) && actor?.model) {
      castT = actor.model.doll.getMotionT(skillTpl.castMotion);
      this.tRun(offT, actor, actor.playCast, [skillTpl.castMotion, !none(skillTpl.castWord)]);
    }
    this.checkProtectMove(offT);
    const showEffects = (): void => {
      const { chlgInfo } = _field;
      if (actor) playCastEffects(_field, actor, skillTpl);
      else if (chlgInfo && CombatConst.isGuardian(chlgInfo, tmpid))
        playHelperEffects(_field, !CombatConst.isLeftGuardian(chlgInfo, tmpid), skillTpl);
    };
    this.tRun(offT, this, showEffects, []);
    _field.checkPlaySound(skillTpl.castTalk, offT);
    // The name of an art is called out, whatever its blow sounds like.
    _field.checkPlaySound(skillTpl.castSound || (skillTpl.castWord && EventSoundRes.CAST), offT);
    return offT + castT;
  }

  /** Who takes the hits of others is there when the cast begins. */
  protected checkProtectMove(offT: number): void {
    const start = offT - CombatConst.MOVE_TIME;
    let protects = false;
    for (const effect of this.targets.flatMap(({ specialeffects }) => specialeffects)) {
      const slot = this.getStage(effect.tmpid);
      const other = this.getStage(effect.attackertmpid);
      if (!slot || !other) continue;
      const change = puppetOf(effect);
      if (effect.effecttype === ResolveEffType.SHARE_PAIN_PUPPET && change)
        this.tRun(start, slot, slot.genPuppet, [other, change]);
      if (effect.effecttype === ResolveEffType.SHARE_PAIN && !protects) {
        protects = true;
        this.tRun(start, slot, () => void slot.move2Target(other, null), []);
      }
    }
  }

  /** All targets; gives the end of the last. */
  protected hitSkill(offT: number): number {
    const { skillTpl, targets } = this;
    const aim = skillTpl.aoeType && !skillTpl.explodeOnTarget ? this.getAoeAimTarget() : null;
    if (aim) this._processExplode(offT, aim);
    const params = this.hitParams();
    let start = offT;
    let end = offT;
    targets.forEach((target, i) => {
      const last = this.hitOne(start, i, params);
      const together = skillTpl.isRange || skillTpl.aoeType !== AoeType.SINGLE || isSplash(target);
      end = together ? Math.max(end, last) : last;
      if (!together) start = last;
    });
    return end;
  }

  /** What the cast has cost, or brought. */
  protected override checkProcessBuffAfterSkill(offT: number): number {
    this.tRun(offT, this, this._setEnergy, []);
    return super.checkProcessBuffAfterSkill(offT);
  }

  /** The light on the fighters stays until their blows are seen, the sum of an art until it is read. */
  protected override finish(offT: number): number {
    const { castWord, hilightCrets } = this.skillTpl;
    const sums = castWord && this.targets.some(({ maineffect }) => Number(maineffect?.changehp) < 0);
    const stay = sums ? SUM : hilightCrets ? LINGER : 0;
    // Who has struck goes home meanwhile.
    const end = Math.max(offT, this._landed + stay - SimAPI.combatTimer.now);
    if (!this.drivingAct) this._field.stepEnds(end);
    return super.finish(end);
  }

  protected hitParams(): HitParams {
    const { infectionHit, infectionDelay } = this.skillTpl;
    return {
      hop: -1,
      delays: infectionHit ? readNumbers(infectionDelay) : [],
      beatDownFrom: infectionHit ? lastDirect(this.targets) : -1,
    };
  }

  /** One target, and what else its hit brings about. */
  protected hitOne(offT: number, targetIndex: number, params: HitParams): number {
    const { skillTpl, _results, _field } = this;
    const target = this.targets[targetIndex];
    const main = target?.maineffect;
    const slot = main && this.getStage(main.tmpid);
    if (!main || !slot) return offT;
    const changes: StatusChange[] = main.statuschange?.changeInfo ?? [];
    for (const change of changes) change.tempSkillTpl = skillTpl;
    const mayFall = targetIndex >= params.beatDownFrom;
    const isPure = isPureBuffTarget(target);
    if (Number(main.changehp) < 0 && _field.isRelic(this.actInfo.tmpid)) main.damagemask |= DmgType.CRIT;
    let t = offT;
    if (!isPure && isDirectTarget(target) && skillTpl.infectionHit) {
      params.hop++;
      t += params.delays[Math.min(params.hop, params.delays.length - 1)] ?? 0;
    }
    const explodes = !skillTpl.aoeType || skillTpl.explodeOnTarget;
    if (explodes && _results.showSkillRetEff(main.damagemask, isPure) && !_results.isHealedByAttack(main))
      this._processExplode(t, slot);
    t = this._inTurn(main.tmpid, t + skillTpl.retDelay);
    const protectT = t;
    t += _results.processAtkRet(slot, main, t, isPure, params.hop, mayFall);
    this._landed = Math.max(this._landed, SimAPI.combatTimer.now + t);
    t += _field.processBuffs(slot, changes, t);
    const fallT = mayFall && this.willBeatDown(target) ? (slot.model?.doll.getMotionT('die') ?? 0) : 0;
    return Math.max(t + fallT, this._showSides(target, t, protectT));
  }

  protected willBeatDown(target: pbSkillEffectTarget): boolean {
    const { maineffect } = target;
    const slot = maineffect && this.getStage(maineffect.tmpid);
    if (!slot || this._results.isHealedByAttack(maineffect) || isPureBuffTarget(target) || !isDirectTarget(target))
      return false;
    return !!this.skillTpl.beatDown && !!slot.cret?.getTplInfo()?.canBeatDown;
  }

  /** The place that a skill for many aims at: on the side of who is hurt most. */
  protected getAoeAimTarget(): CombatStage | null {
    const first = this.targets
      .filter((target) => {
        const { maineffect } = target;
        const mask = maineffect?.damagemask ?? 0;
        return maineffect && !isSplash(target) && this._results.showSkillRetEff(mask, isPureBuffTarget(target));
      })
      .sort((a, b) => Number(a.maineffect!.changehp) - Number(b.maineffect!.changehp))
      .map(({ maineffect }) => this.getStage(maineffect!.tmpid))
      .find((slot) => slot !== null);
    const index = first ? aimIndex(this.skillTpl.aoeType, first.index) : -1;
    const side = first?.isFoe ? this._field.tarStages : this._field.selfStages;
    return (side[index] as CombatStage | undefined) ?? null;
  }

  /** What the hit brings others; gives the end of the last of them. */
  private _showSides({ maineffect, specialeffects }: pbSkillEffectTarget, hitEnd: number, protectT: number): number {
    const { _field, _results } = this;
    let end = hitEnd;
    let guardT = protectT;
    for (const effect of specialeffects as readonly Result[]) {
      const slot = this.getStage(effect.tmpid);
      if (!slot) continue;
      const other = this.getStage(effect.attackertmpid);
      const { effecttype } = effect;
      const revives = effecttype === ResolveEffType.REVIVE && effect.relive !== KEPT_ALIVE;
      // Whom this very hit has killed falls first.
      const falls = revives && maineffect?.tmpid === effect.tmpid && Number(maineffect.finalhp) <= 0;
      const guards = effecttype === ResolveEffType.SHARE_PAIN && other;
      const due = falls ? hitEnd + (slot.model?.doll.getMotionT('die') ?? 0) : hitEnd;
      const start = this._inTurn(effect.tmpid, guards ? guardT : due);
      if (_field.isRelic(effect.attackertmpid)) effect.damagemask |= DmgType.CRIT;
      if (effecttype === ResolveEffType.SHARE_PAIN) {
        effect.damagemask = DmgType.BUFF;
        const hitT = _results.processAtkRet(slot, effect, start);
        if (guards) {
          guardT = start + hitT;
          // It may be on its own way by then.
          this.tRun(guardT + STAY, slot, () => void (slot.movedTo === other && slot.moveBack(0)), []);
        }
      } else if (effecttype === ResolveEffType.SHARE_PAIN_PUPPET) {
        const change = puppetOf(effect);
        guardT += readNumbers(this.skillTpl.dmgDelay).reduce((sum, delay) => sum + delay, 0);
        if (other && change) this.tRun(guardT + STAY, slot, slot.breakPuppet, [change]);
      } else if (effecttype === ResolveEffType.REFLECT_DMG) {
        const { changehp, finalhp } = effect;
        const fly = (): void => void _field.flyNum(slot, DmgType.BUFF, Number(changehp), Number(finalhp), effect);
        this.tRun(start, slot, fly, []);
      } else {
        if (revives) slot.reliveLater++;
        this.tRun(start, _results, _results.processDmgRet, [slot, effect]);
      }
      const changesT = Math.max(start, due);
      end = Math.max(end, changesT + _field.processBuffs(slot, effect.statuschange?.changeInfo ?? [], changesT));
    }
    return end;
  }

  /** What befalls a fighter shows in the order of the record: the last result is what stays. */
  private _inTurn(tmpid: number, offT: number): number {
    const { now } = SimAPI.combatTimer;
    const t = Math.max(offT, (this._shown.get(tmpid) ?? 0) - now);
    this._shown.set(tmpid, now + t);
    return t;
  }

  private _processExplode(offT: number, slot: CombatStage): void {
    this.tRun(offT, slot, () => playExplodeEffects(this._field, slot, this.skillTpl), []);
  }

  /** It has no place on the field, and casts all the same. */
  private _isHelper(): boolean {
    const { chlgInfo } = this._field;
    const { tmpid } = this.actInfo;
    if (!chlgInfo) return false;
    const { isGuardian, isBeauty } = CombatConst;
    return this._field.isRelic(tmpid) || isGuardian(chlgInfo, tmpid) || isBeauty(chlgInfo, tmpid);
  }

  private _showNames(): void {
    const { id, level, castWord } = this.skillTpl;
    const guardian = TplTable.getTbl(ClanGuardianUpdataSkillTpl).getFirstTplInfo({ skill: `${id}_${level}` });
    this._field.flyWord(this.actInfo.tmpid, castWord, guardian?.skillPort ?? '');
    // The statuses that set it off.
    for (const { changetype, statusid } of this.actInfo.selfstatuschange2?.changeInfo ?? [])
      if (changetype === StateChange.SCT_NORMAL)
        this._field.flyImgWord(this.getActor(), StatusTpl.queryByIDNLevel(statusid)?.toggleWord ?? '');
  }

  private _setEnergy(): void {
    const actor = this.getActor();
    if (actor?.cret) this._field.refreshEnergy(actor, this.actInfo.xsenergyfinal);
  }
}

const puppetOf = ({ statuschange }: Result) =>
  statuschange?.changeInfo.find(({ changetype }) => changetype === StateChange.SCT_TISHEN);
