import type { PerkLook } from '#game';
import { GameAction, PerkRow, SysRef } from '#game';
import type { WealLeapTpl } from './WealLeapTpl';

/** A gift for days with a payment, as the player stands with it. */
export interface WealLeap {
  readonly config: WealLeapTpl;
  /** Days that count for it. */
  readonly days: number;
  readonly hasGet: boolean;
}

const RECHARGE = 1056;

/** Claims it, or leads to where it is earned. */
export class WealLeapBox extends PerkRow<WealLeap> {
  protected override lookOf({ config, days, hasGet }: WealLeap): PerkLook {
    return {
      text: config.name,
      progress: [days, config.days],
      items: config.award,
      state: hasGet ? 'got' : days >= config.days ? 'ready' : 'open',
    };
  }
  protected override claim({ config }: WealLeap): void {
    SysRef.sendRpcNotice('13.23', { ntype: config.type });
  }
  protected override go(): void {
    GameAction.doAction(RECHARGE);
  }
}
