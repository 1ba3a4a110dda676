/*
 * Picks the invitation rewards from the table and shows each as a row. Counts and claims are read
 * from vipServiceManager, which also sends the claim.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef, TplTable } from '#game';
import { PFActTpl } from './PFActTpl';

interface SharePerk {
  readonly tpl: PFActTpl;
}

/** Rewards for invitations. */
const INVITATIONS = 2;

export const invitationPerks = (): SharePerk[] =>
  TplTable.getTbl(PFActTpl)
    .getAll()
    .filter(({ fun }) => fun === INVITATIONS)
    .map((tpl) => ({ tpl }));

/** A reward for so many invitations. */
export class ShareRwdCell extends PerkRow<SharePerk> {
  protected override lookOf({ tpl }: SharePerk): PerkLook {
    const { vipServiceManager: perks } = SysRef;
    // All invitations count, not just today's: for a param of 5, the fifth makes the row 'ready'.
    const isReached = perks.totalShareNum >= tpl.param;
    return {
      text: tpl.title,
      progress: [perks.totalShareNum, tpl.param],
      unit: '位',
      items: tpl.rwd,
      state: perks.rwdGot(tpl.id) ? 'got' : isReached ? 'ready' : 'open',
    };
  }

  protected override claim({ tpl }: SharePerk): void {
    // Sent without a count, which makes it a claim and adds no invitations.
    SysRef.vipServiceManager.sendOper(tpl);
  }
  protected override go(): void {
    SysRef.wechatShareManager.share();
  }
}
