import { report } from '#engine';
import type { pbSingleCardAction, pbSingleRound, pbStatusEffect } from '#netData';
import { toBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { Framework } from '#src/kelto/framework/Framework';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { zhandouUI } from '#views';
import { ActionType } from '../ActionType';
import { CombatConst } from '../CombatConst';
import { neighbours } from '../neighbours';
import type { BattleStep } from './BattleStep';
import type { CombatFieldBase } from './CombatFieldBase';
import type { CombatSlot } from './CombatSlot';
import { hopAlong } from './hopAlong';

/** Ms that reserves need to come in. */
const SWITCH_TIME = 1300;
const LAST_FALL = 1200;
/** How dark it is behind them then. */
const NIGHT = 0.7;
/** Ms until the winners hop for joy. */
const GLAD = 250;
/** Ms for which they do. */
const JOY = 700;
/** Ms by which one begins after the other. */
const AFTER = 60;
/** Ms in which all but those who fight grow dark, and light up again. */
const DUSK = 140;
/** Ms after which an action that doesn't end is left behind. */
const PATIENCE = 20_000;

/** Plays a battle round by round: first what statuses do, then the actions. */
export class BattleRounds {
  private _round = 0;
  private _roundInfo: pbSingleRound | null = null;
  private _effects: readonly pbStatusEffect[] = [];
  /** Still to play, in their order. */
  private _steps: BattleStep[] = [];
  private _step: BattleStep | null = null;
  /** When it was dark last, on the battle's clock. */
  private _darkUntil = -1;
  /** After the last step. */
  private _next: () => void = () => {};

  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  get round(): number {
    return this._round;
  }

  /** Nothing of the record follows what plays now. */
  get endsNow(): boolean {
    return !this._steps.length && this._round === this._field.chlgInfo?.rounds.length;
  }

  set round(value: number) {
    const { _field, _ui } = this;
    this._round = value;
    const rounds = _field.chlgInfo?.rounds ?? [];
    this._roundInfo = rounds[value - 1] ?? null;
    if (value < 1) return;
    if (!this._roundInfo) {
      // The last one to fall does so in sight.
      this._cheer();
      _field.timeRun(LAST_FALL, _field, () => _field.finishChlg(), []);
      return;
    }
    this.showRound(value);
    SysRef.combatInfoManager.adjustPanel4Act(true);
    if (value > 1) this._endRound();
    _field.myEnergy = this._roundInfo.leftElixir;
    _field.foeEnergy = this._roundInfo.rightElixir;
    for (const { tmpid, finalval } of this._roundInfo.xsenergychanges) {
      const slot = _field.getCombatStage(tmpid);
      if (slot) _field.refreshEnergy(slot, finalval);
    }
    _field.renderBeautyHead(false);
    this._effects = [...this._roundInfo.statuseffects];
    this._checkProcessRoundBuff();
  }

  showRound(round: number): void {
    const { chlgInfo, insTpl } = this._field;
    this._ui.labRound.text = `${round}/${insTpl?.maxRound || chlgInfo?.rounds.length}`;
  }

  stepEnded(step: BattleStep): void {
    if (step !== this._step) return;
    const { _field } = this;
    _field.timeRun(_field.addSwitchAlter(step.actInfo), this, this._closeStep, [step]);
  }

  beginStep(step: BattleStep): void {
    if (!step.skillTpl) return;
    const { boxFuryMask, boxLowEffLayer, boxAniRoot } = this._ui;
    const lights = !!step.skillTpl.hilightCrets;
    boxFuryMask.visible = lights;
    // Between two arts it stays as dark as it is.
    if (lights) this._shade(this._darkUntil === SimAPI.combatTimer.now ? NIGHT : 0, NIGHT);
    (lights ? boxFuryMask : boxAniRoot).addChildAt(boxLowEffLayer, lights ? boxFuryMask.children.length : 0);
    // Nobody's hat covers the life of who stands behind.
    const lit = lights ? this._slotsOf(step.actInfo).sort((a, b) => b.y - a.y) : [];
    for (const slot of lit) slot.changeRootLayer(boxFuryMask);
    if (!lights) this._raiseSide(this._actsLeft(step.actInfo.tmpid));
  }

  /** The blows of the running step have been seen, and in so many ms it ends. */
  dawn(ms: number): void {
    const isLast = !this._steps[0]?.skillTpl?.hilightCrets;
    if (this._ui.boxFuryMask.visible && isLast)
      this._field.timeRun(ms - DUSK, this, () => this._shade(this._ui.imgFuryMask.alpha, 0), []);
  }

  addSwitchAlter(info: pbSingleCardAction): number {
    if (!info.switchs.length) return 0;
    this._clearStep(info);
    return this._field.switchAlter(info.switchs) ? SWITCH_TIME : 0;
  }

  finishStep(info: pbSingleCardAction): number {
    this._clearStep(info);
    this._field.showAlters();
    const { chlgInfo } = this._field;
    if (chlgInfo && CombatConst.isBeauty(chlgInfo, info.tmpid)) this._field.renderBeautyHead(true);
    return 0;
  }

  clean(): void {
    this._round = 0;
    this._roundInfo = this._step = null;
    this._effects = [];
    this._steps = [];
    const { boxFuryMask, boxLowEffLayer, boxAniRoot } = this._ui;
    boxFuryMask.visible = false;
    boxAniRoot.addChildAt(boxLowEffLayer, 0);
  }

  private _cheer(): void {
    const sides = [this._field.selfStages, this._field.tarStages].map((slots) =>
      slots.flatMap(({ cret, model }) => (model && cret && cret.curHP > 0 ? [model] : [])),
    );
    // Time has run out: nobody has won in the field.
    if (sides.every(({ length }) => length)) return;
    sides.flat().forEach((model, i) => {
      this._field.timeRun(GLAD + (i % 3) * AFTER, model, hopAlong, [model, JOY]);
    });
  }

  private _checkProcessRoundBuff(): void {
    const [effect, ...rest] = this._effects;
    this._effects = rest;
    if (!effect) {
      this._play(this._roundInfo?.allaction?.actions ?? [], false, () => this._field.roundUp(this._round + 1, true));
      return;
    }
    const slot = this._field.getCombatStage(effect.tmpid);
    const cost = this._field.processBuffs(slot, effect.selfstatuschange?.changeInfo ?? [], 0);
    const actions = effect.statusactions?.actions ?? [];
    this._field.timeRun(cost, this, this._play, [actions, true, () => this._checkProcessRoundBuff()]);
  }

  private _play(actions: readonly pbSingleCardAction[], isPreRound: boolean, next: () => void): void {
    this._steps = this._parse(actions, isPreRound);
    this._next = next;
    this._checkNextDrivingStep();
  }

  /** Actions that others set off hang on those. */
  private _parse(actions: readonly pbSingleCardAction[], isPreRound: boolean): BattleStep[] {
    const steps: BattleStep[] = [];
    for (const info of actions) {
      const action = neighbours.battleActions.create(this._field, info);
      action.isPreRound = isPreRound;
      const driving = steps.at(-1) ?? null;
      if (ActionType.getType(info) !== ActionType.SKILL || !action.isToggle) steps.push(action);
      else if (driving) {
        action.drivingAct = driving;
        driving.addToggleAct(action);
      } else if (Framework.getMe().isDebug) report('触发类技能未找到触发者action');
    }
    return steps;
  }

  private _checkNextDrivingStep(): void {
    const step = this._steps.shift() ?? null;
    this._step = step;
    if (!step) {
      this._next();
      return;
    }
    this._field.timeRun(PATIENCE, this, this._leave, [step]);
    try {
      this._field.beginStep(step);
      step.procDetail();
    } catch (error) {
      report('An action of the battle failed', error);
      this._field.timeRun(0, this, this.stepEnded, [step]);
    }
  }

  private _leave(step: BattleStep): void {
    if (step !== this._step) return;
    report(`An action of the battle ${this._field.insTpl?.id} did not end`);
    this._closeStep(step);
  }

  private _closeStep(step: BattleStep): void {
    if (step !== this._step) return;
    this._field.finishStep(step.actInfo);
    this._spendEnergy(step.actInfo.tmpid);
    this._checkNextDrivingStep();
  }

  /** Statuses last a round less, arts come a round nearer. */
  private _endRound(): void {
    for (const { cret } of [...this._field.selfStages, ...this._field.tarStages]) cret?.updateStatesAfterRound();
    this._field.renderDaofaCd();
  }

  /** A main character's art takes all of it. */
  private _spendEnergy(tmpid: number): void {
    if (!this._field.isRelic(tmpid)) return;
    if (this._field.getCardObj(tmpid)?.isplayerteam) this._field.myEnergy = 0;
    else this._field.foeEnergy = 0;
  }

  /** The actor and whom it aims at. A main character stays in its place. */
  private _slotsOf({ tmpid, castskills }: pbSingleCardAction): CombatSlot[] {
    const { _field } = this;
    const ids = castskills?.targets.flatMap(({ maineffect }) => maineffect?.tmpid ?? []) ?? [];
    if (!_field.isRelic(tmpid)) ids.push(tmpid);
    return [...new Set(ids.flatMap((id) => _field.getCombatStage(id) ?? []))];
  }

  private _shade(from: number, to: number): void {
    const { imgFuryMask } = this._ui;
    imgFuryMask.alpha = from;
    CombatTween.to(imgFuryMask, { alpha: to }, DUSK, { coverBefore: true });
  }

  private _clearStep(info: pbSingleCardAction): void {
    if (this._ui.boxFuryMask.visible) this._darkUntil = SimAPI.combatTimer.now;
    this._ui.boxFuryMask.visible = false;
    for (const slot of this._slotsOf(info)) slot.recoverStagePos();
    this._field.hideStepShows();
  }

  private _raiseSide(left: boolean): void {
    const { boxAniRoot, boxLowEffLayer, boxSelfStage, boxTargetStage } = this._ui;
    boxAniRoot.addChildAt(boxLowEffLayer, 0);
    const group = boxSelfStage.parent!;
    const [below, above] = left ? [boxTargetStage, boxSelfStage] : [boxSelfStage, boxTargetStage];
    if (group.children.indexOf(below) > group.children.indexOf(above)) group.addChild(above);
  }

  private _actsLeft(tmpid: number): boolean {
    const { chlgInfo, cardDic } = this._field;
    if (!chlgInfo) return false;
    if (CombatConst.isBeauty(chlgInfo, tmpid)) return !CombatConst.isFoeBeauty(chlgInfo, tmpid);
    if (CombatConst.isGuardian(chlgInfo, tmpid)) return CombatConst.isLeftGuardian(chlgInfo, tmpid);
    if (CombatConst.isVipSkill(chlgInfo, tmpid)) return CombatConst.isLeftVipSkill(chlgInfo, tmpid);
    if (!cardDic[tmpid]) this._reportActor(tmpid);
    return !!cardDic[tmpid]?.isplayerteam;
  }

  private _reportActor(tmpid: number): void {
    const { cardDic, origChlgInfo } = this._field;
    const heroes = Object.values(cardDic).map(
      ({ cardid, cardlev, tmpid: id, isplayerteam, iscrystalslothero }, i) =>
        `hero${i}:${[cardid, cardlev, id, isplayerteam, iscrystalslothero].join(',')}`,
    );
    NetUtils.submitErrorInfo(['beginStep: getCardObj', ...heroes, `nowtmpid:${tmpid}`].join('\n'));
    if (!origChlgInfo) return;
    // As the server has sent it: names are bytes there.
    const [attackername, targetname] = [origChlgInfo.attackername, origChlgInfo.targetname].map(toBytes);
    NetUtils.uploadFightResult({ ...origChlgInfo, attackername, targetname });
  }
}
