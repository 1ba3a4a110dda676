/*
 * Turns one goal into the look of a row: its progress, its items and whether it can be claimed.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import { FRiftCmd } from './FRiftCmd';
import type { KillingRwd } from './FRiftKillingRwdPanel';
import { FRiftKillingRwdPanel } from './FRiftKillingRwdPanel';

/** What so many woken ones give. */
export class FRiftKillingRwdCell extends PerkRow<KillingRwd> {
  /**
   * A claimed goal is tested first, since it has also been reached. With 5 required, 4 woken is
   * open and 5 is ready.
   */
  protected override lookOf({ got, killedNum, tpl }: KillingRwd): PerkLook {
    return {
      text: tpl.desc,
      progress: [killedNum, tpl.reqNum],
      items: tpl.rwdInfo,
      state: got ? 'got' : killedNum >= tpl.reqNum ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: KillingRwd): void {
    // Sent through the manager, because a row is no panel of its own.
    SysRef.fRiftManager.sendRpcNotice(FRiftCmd.REQ_GET_KILLING_RWD, { index: tpl.id });
  }
  protected override go(): void {
    FRiftKillingRwdPanel.getMe().closeMe();
  }
}
