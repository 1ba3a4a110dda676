/*
 * Shows one tier against the money paid in the cycle, which it reads from ZSHLManager, as the
 * entry holds only the tier and whether it was claimed. Both amounts are in yuan.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { ZSHLTier } from './ZSHLManager';
import { ZSHLManager } from './ZSHLManager';

/** A tier of the exclusive rewards. */
export class ZSHLCell extends PerkRow<ZSHLTier> {
  protected override lookOf({ got, tpl }: ZSHLTier): PerkLook {
    const { rechargeRMB } = ZSHLManager.getMe();
    return {
      text: tpl.reqDesc,
      progress: [rechargeRMB, tpl.reqRMB],
      items: tpl.rwd,
      state: got ? 'got' : rechargeRMB >= tpl.reqRMB ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: ZSHLTier): void {
    SysRef.sendRpcNotice('28.103', { getindex: tpl.id });
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
