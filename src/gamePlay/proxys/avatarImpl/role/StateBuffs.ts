import { timer } from '#engine';
import { Constant } from '../../logicImpl/Constant';
import type { StatusTpl } from '../../logicImpl/types/tpl/StatusTpl';
import { ResGetTools } from '../ResGetTools';
import type { ActorBase } from './ActorBase';
import { RoleType } from './RoleType';

/** A state as the logic tells it. */
export interface ShownState {
  readonly dwStatusId: number;
  /** It has just come. */
  readonly bNew: boolean;
  /** Ms that are left. */
  readonly restTime: number;
  readonly templateInfo?: StatusTpl | null;
}

/** Makes a state leave its actor in time. */
interface RoleStateBuff {
  end(): void;
}

/** The states that lie on an actor of the map. */
export class StateBuffs {
  private readonly _buffs = new Map<number, RoleStateBuff>();

  constructor(private readonly _actor: ActorBase) {}

  /** All that it has; others are over. */
  show(states: readonly ShownState[]): void {
    for (const id of this._buffs.keys()) if (!states.some(({ dwStatusId }) => dwStatusId === id)) this.remove(id);
    for (const state of states) this._add(state);
  }

  remove(id: number): void {
    const buff = this._buffs.get(id);
    if (!buff) return;
    timer.clearAll(buff);
    this._buffs.delete(id);
    this._actor.delStateEff(id);
  }

  clear(): void {
    for (const id of this._buffs.keys()) this.remove(id);
  }

  private _add({ dwStatusId: id, bNew, restTime, templateInfo }: ShownState): void {
    if (!templateInfo) return;
    const { _actor: actor } = this;
    if (bNew && !this._buffs.has(id)) {
      ResGetTools.playSkEffect(actor, templateInfo.toggleEff.split('|')[0].split('_')[0], 'texiao', false, 0, false);
      const isPlayer = actor.roleType === RoleType.PLAYER || actor.roleType === RoleType.MASTER;
      if (isPlayer) actor.signs.stateFlyWord(templateInfo.toggleWord);
    }
    const buff = this._buffs.get(id) ?? { end: () => this.remove(id) };
    this._buffs.set(id, buff);
    actor.addStateEff(templateInfo);
    timer.clearAll(buff);
    if (restTime !== Constant.IFINIT_STATE_TIME) timer.once(restTime, buff, buff.end);
  }
}
