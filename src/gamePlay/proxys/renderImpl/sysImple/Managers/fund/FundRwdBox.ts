import type { PerkLook } from '#game';
import { GameAction, PerkRow, SysRef } from '#game';
import type { FundTpl } from './FundTpl';

interface FundReward {
  readonly config: FundTpl;
  readonly hasGet: boolean;
  /** The player has come far enough. */
  readonly canGet: boolean;
  readonly hasBuy: boolean;
  readonly realValue: number;
}

const TO_STAGES = 901;
const TO_TOWER = 1014;
/** The fund that counts floors of the trial tower; all others grow with the stages. */
const FLOORS = 3;
const wayOf = ({ type }: FundTpl): number => (type === FLOORS ? TO_TOWER : TO_STAGES);

/** A reward of a fund. */
export class FundRwdBox extends PerkRow<FundReward> {
  protected override lookOf({ canGet, config, hasBuy, hasGet, realValue }: FundReward): PerkLook {
    return {
      text: config.desc,
      items: config.rwd,
      progress: [realValue, config.req],
      state: hasGet ? 'got' : canGet && hasBuy ? 'ready' : 'open',
      isUnpaid: canGet && !hasBuy,
      action: wayOf(config),
    };
  }

  protected override go({ config }: FundReward): void {
    GameAction.doAction(wayOf(config));
  }
  protected override claim({ config }: FundReward): void {
    SysRef.sendRpcNotice('13.32', { type: config.type, step: config.grade, order: config.order });
  }
}
