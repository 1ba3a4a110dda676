import type { SoundChannel, Sprite } from '#engine';
import { sounds } from '#engine';
import type { pbActionSwitchFightObj, pbSingleCardAction, pbSkillEffectDetail, pbStatusChangeDetail } from '#netData';
import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { BattleStep } from './BattleStep';
import type { CombatSlot } from './CombatSlot';
import { FieldState } from './FieldState';
import { shakeScreen } from './shakeScreen';

/** The effect behind a number. `fromRising`: whoever did it was in an immortal state. */
export type HitEffect = Partial<pbSkillEffectDetail> & { fromRising?: boolean };

/** What a battle field does for the actions that play on it. */
export abstract class FieldServices extends FieldState {
  /** An action and all that it set off are over. */
  stepEnded(step: BattleStep): void {
    this.parts.rounds.stepEnded(step);
  }
  /** What it shows has been seen, and it ends in so many ms. */
  stepEnds(ms: number): void {
    this.parts.rounds.dawn(ms);
  }
  /** Calls in so many ms of the battle. It never comes when the battle ends before. */
  timeRun<C extends object, A extends unknown[]>(
    delay: number,
    caller: C,
    method: (this: C, ...args: A) => void,
    args: A,
  ): void {
    this._timeCallers.add(caller);
    SimAPI.combatTimer.once(delay, caller, method as (this: C, ...args: unknown[]) => void, args, false);
  }
  /** Shows what happens to a fighter's statuses; gives the ms that deaths add. */
  processBuffs(targetStage: CombatSlot | null, buffs: readonly pbStatusChangeDetail[], delay: number): number {
    return this.parts.life.processBuffs(targetStage, buffs, delay);
  }
  processBuffRet(target: CombatSlot, buff: pbStatusChangeDetail, shieldOnly = false): number {
    return this.parts.life.processBuffRet(target, buff, shieldOnly);
  }
  /** `type` is of `DmgType`; gives the ms until the number shows. */
  flyNum(
    target: CombatSlot,
    type: number,
    change: number,
    finalParam: number,
    lostParam: HitEffect | null = null,
  ): number {
    return this.parts.numbers.flyNum(target, type, change, finalParam, lostParam);
  }
  flyImgWord(target: CombatSlot | null, wordRes: string): void {
    this.parts.numbers.flyImgWord(target, wordRes);
  }
  ready2FlyWord(word: Sprite, attachObj: Sprite, targetStage: CombatSlot): void {
    this.parts.numbers.ready2FlyWord(word, attachObj, targetStage);
  }
  /** The name of a skill, across the field. */
  flyWord(targetTmpID: number, wordRes: string, guardianWord = ''): void {
    this.parts.banners.flyWord(targetTmpID, wordRes, guardianWord);
  }
  skillWordTween(isFoe: boolean, wordRes: string, skillPort: string): void {
    this.parts.banners.skillWordTween(isFoe, wordRes, skillPort);
  }
  showAccumDmg(target: CombatSlot, addDmg: number): void {
    this.parts.damage.add(target.isFoe, addDmg);
  }
  refreshHP(target: CombatSlot, finalHP: number): void {
    this.parts.life.refreshHP(target, finalHP);
  }
  refreshSd(target: CombatSlot, value: number): void {
    this.parts.life.refresh(target, 'curShield', value);
  }
  refreshESd(target: CombatSlot, value: number): void {
    this.parts.life.refresh(target, 'curEShield', value);
  }
  refreshEnergy(target: CombatSlot, value: number): void {
    this.parts.life.refresh(target, 'curRage', value);
  }
  /** "angle_distance_ms" or with a delay as the fourth. */
  checkShakeScreen(shake: string, delay = 0, mirror = false): void {
    shakeScreen(this, this._ui, shake, delay, mirror);
  }
  /** Only whoever sees the battle hears it. */
  checkPlaySound(sound: string, delay = 0): void {
    if (sound && sound !== '0') this.timeRun(delay, this, this._hear, [() => SysRef.soundCtrl.playEffectSound(sound)]);
  }
  /** The same for what is heard again and again. */
  playBlow(sound: string, delay = 0): void {
    if (sound && sound !== '0') this.timeRun(delay, this, this._hear, [() => SysRef.soundCtrl.playBlow(sound)]);
  }
  /** By the layer codes of effects; null is below the figure, in its own slot. */
  getLayerOfEff(stage: Sprite | null, index: number): Sprite | null {
    const { boxLowEffLayer, boxHighEffLayer, boxFuryMask } = this._ui;
    return [null, boxLowEffLayer, stage, boxHighEffLayer, boxFuryMask][index] ?? null;
  }
  renderBeautyHead(finish: boolean): void {
    this.parts.bar.renderBeautyHead(finish);
  }
  showRelicEnergy(left: boolean, right: boolean): void {
    this.parts.energy.show(left, right);
  }
  renderDaofaCd(): void {
    this.parts.bar.renderDaofaCd();
  }
  beginStep(step: BattleStep): void {
    this.parts.rounds.beginStep(step);
  }
  /** Brings reserves in; gives the ms that this takes. */
  addSwitchAlter(stepInfo: pbSingleCardAction): number {
    return this.parts.rounds.addSwitchAlter(stepInfo);
  }
  finishStep(stepInfo: pbSingleCardAction): number {
    return this.parts.rounds.finishStep(stepInfo);
  }
  /** Reserves come in; false when none did. */
  switchAlter(switchs: readonly pbActionSwitchFightObj[]): boolean {
    return this.parts.troops.switchIn(switchs);
  }
  showAlters(): void {
    this.parts.troops.showAlters();
  }
  /** What the running action has put over the field. */
  hideStepShows(): void {
    this.parts.banners.clean();
    this.parts.damage.clean();
  }
  /** On the bar of the whole side, or of a boss. */
  updateGlobalHPBar(cret: Cret, percentObj: { readonly percent: number } | null = null): void {
    this.parts.life.updateGlobalHPBar(cret, percentObj);
  }

  /** The faster a battle, the more sounds at a time: each is softer, so that it is no louder as a whole. */
  private _hear(play: () => SoundChannel | null): void {
    const channel = this.isOpen ? play() : null;
    if (channel) channel.volume = sounds.soundVolume / Math.sqrt(Math.max(1, SysRef.combatInfoManager.combatScale));
  }
}
