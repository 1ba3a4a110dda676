import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { HadrowTier } from './HadrowManager';
import { HadrowManager } from './HadrowManager';

/** A tier of the rebate for new servers. */
export class HadrowCell extends PerkRow<HadrowTier> {
  protected override lookOf({ got, tip, tpl }: HadrowTier): PerkLook {
    return {
      text: tpl.reqDesc,
      progress: [HadrowManager.getMe().rechargeRMB, tpl.reqRMB],
      items: tpl.rwd,
      state: got ? 'got' : tip ? 'ready' : 'open',
    };
  }
  /** The server gives all that is due. */
  protected override claim(): void {
    SysRef.sendRpcNotice('2.156', {});
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
