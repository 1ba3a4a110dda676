import { timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { Constant } from '../Constant';
import { StatusTpl } from '../types/tpl/StatusTpl';
import type { CretModel } from './CretModel';
import type { CretState } from './CretState';
import { StateChange } from './CretState';
import type { CretValues } from './CretValues';
import { Record } from './Record';

/** What a state keeps its creature from doing, by the number in its row. */
const controls = { 1: 'shackled', 3: 'paralysis', 4: 'skillSilent', 23: 'beatenDown' } as const;

const BODY = 0;

/** The side of a creature that bears states. */
export class CretStates extends Record<CretValues> {
  /** In the order in which they came, as battles show them. */
  readonly stateArr: CretState[] = [];
  /** Its models from before any transformation. */
  origModels: readonly (number | string)[] = [];
  /** States end when their rounds are over; else the server ends them. */
  autoDelState = false;

  get states(): CretValues['states'] {
    return this.v('states') ?? {};
  }
  get model(): CretModel | null {
    return this.v('model') ?? null;
  }
  get shackled(): boolean {
    return !!this.v('shackled');
  }
  get paralysis(): boolean {
    return !!this.v('paralysis');
  }
  get skillSilent(): boolean {
    return !!this.v('skillSilent');
  }
  get beatenDown(): boolean {
    return !!this.v('beatenDown');
  }

  /** A change that a battle or the map tells of. Without `add2Arr` stages don't list it. */
  attachState(info: CretState, updateDye = false, add2Arr = true): void {
    const row = StatusTpl.queryByIDNLevel(info.dwStatusId, info.dwLevel);
    const held = this.states[info.dwStatusId];
    for (const state of Object.values(this.states)) state.bNew = false;
    const comes = info.changetype === StateChange.SCT_ADD || info.changetype === StateChange.SCT_OVERLAY;
    const state: CretState = { ...info, bNew: comes, templateInfo: row };
    state.dwRestRound = comes ? roundsOf(info, row) : held?.dwRestRound;
    if (comes && row) this._transform(row);
    this._unlist(held);
    if (add2Arr) this.stateArr.push(state);
    this.states[info.dwStatusId] = state;
    if (!row) return;
    this.addSpEffOfBuff(row);
    this.model?.addStateEff(row, info.statusplies);
    if (updateDye) this.renderAvatarStates();
  }

  deleteStatus(statusID: number, updateDye = false): void {
    const state = this.states[statusID];
    if (!state) return;
    this._unlist(state);
    delete this.states[statusID];
    const { model } = this;
    const { changeModel = '', changeAlpha = -1 } = state.templateInfo ?? {};
    if (model) {
      if (changeModel) model.changeModel({ type: BODY, model: this.origModels[BODY] ?? 0 });
      if (changeAlpha !== -1) model.stayAlpha = -1;
      model.delStateEff(statusID);
    }
    if (!updateDye) return;
    this._freeAll();
    for (const { templateInfo } of Object.values(this.states)) if (templateInfo) this.addSpEffOfBuff(templateInfo);
    this.renderAvatarStates();
  }

  /** Each state has a round less. */
  updateStatesAfterRound(): void {
    this._freeAll();
    for (const state of Object.values(this.states)) {
      state.dwRestRound = (state.dwRestRound ?? 0) - 1;
      if (state.dwRestRound <= 0 && this.autoDelState) this.deleteStatus(state.dwStatusId);
      else if (state.templateInfo) this.addSpEffOfBuff(state.templateInfo);
    }
    this.renderAvatarStates();
  }

  /** In place of all that it had. */
  refreshStates(states: readonly CretState[]): void {
    for (const { dwStatusId } of Object.values(this.states)) this.deleteStatus(dwStatusId);
    this._freeAll();
    for (const state of states) this.attachState(state);
    this.renderAvatarStates();
  }

  addSpEffOfBuff({ spEffect }: Pick<StatusTpl, 'spEffect'>): void {
    const control = controls[spEffect as keyof typeof controls];
    if (control) this.sv(control, true);
  }

  /** Tints the figure, and lets it stand still while it can't move. */
  renderAvatarStates(): void {
    const states = Object.values(this.states);
    const dwDyeType = states.findLast(({ templateInfo }) => templateInfo?.dyeType)?.templateInfo?.dyeType ?? 0;
    const { orvAvatar } = OrvRender;
    const dwTmpId = this.v('tmpId') ?? 0;
    orvAvatar?.handleLogicCommand('avatarAcceptStateBuff', { dwTmpId, states: shownStates(states) });
    orvAvatar?.handleLogicCommand('avatarRoleDyeing', { dwTmpId, dwDyeType });
    this.model?.dye(dwDyeType);
    if (this.paralysis) this.model?.doll?.pause();
    else this.model?.doll?.resume();
  }

  private _transform({ changeModel, fashionModel, changeAlpha }: StatusTpl): void {
    const { model } = this;
    if (!model) return;
    const skin = fashionModel ? (this.v('insData')?.fashion?.modelOff ?? '') : '';
    if (changeModel) model.changeModel({ type: BODY, model: skin + changeModel });
    if (changeAlpha !== -1) model.stayAlpha = changeAlpha / 100;
  }

  private _unlist(state: CretState | undefined): void {
    const index = state ? this.stateArr.indexOf(state) : -1;
    if (index >= 0) this.stateArr.splice(index, 1);
  }

  private _freeAll(): void {
    for (const control of Object.values(controls)) this.sv(control, false);
  }
}

/** What comes with a skill of no period has begun its first round already. */
function roundsOf({ tempSkillTpl }: CretState, row: StatusTpl | null): number {
  const rounds = row?.lastRound ?? 0;
  return tempSkillTpl?.castPeriod === 0 ? Math.max(0, rounds - 1) : rounds;
}

/** As the map shows them beside a creature, oldest first. */
function shownStates(states: readonly CretState[]): object[] {
  return states
    .filter(({ templateInfo }) => templateInfo)
    .map(({ dwStatusId, bNew, dwCreateTime = 0, dwRestTime = Constant.IFINIT_STATE_TIME, templateInfo }) => ({
      dwStatusId,
      bNew,
      effectId: templateInfo?.effID,
      startTime: dwCreateTime,
      templateInfo,
      restTime: dwRestTime === Constant.IFINIT_STATE_TIME ? dwRestTime : dwRestTime - (timer.now - dwCreateTime),
    }))
    .sort((a, b) => a.startTime - b.startTime);
}
