/*
 * Turns a star task into the look of a generic perk row and sends the claim for its number of
 * stars, leaving the task itself unchanged.
 */
import type { ItemEntry, PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import { GodCastRwdPanel } from './GodCastRwdPanel';

/** What so many stars give, and how far the player is. */
export interface StarTask {
  readonly star: number;
  /** Stars won so far. */
  readonly have: number;
  readonly rwd: readonly ItemEntry[];
  readonly hasGet: boolean;
  readonly canGet: boolean;
  readonly desc: string;
}

export class RwdCell extends PerkRow<StarTask> {
  protected override lookOf({ canGet, desc, hasGet, have, rwd, star }: StarTask): PerkLook {
    // hasGet is tested first, so a task with both flags set shows as got and not as ready.
    return { text: desc, progress: [have, star], items: rwd, state: hasGet ? 'got' : canGet ? 'ready' : 'open' };
  }
  protected override claim({ star }: StarTask): void {
    SysRef.sendRpcNotice('28.169', { stars: star });
  }
  protected override go(): void {
    GodCastRwdPanel.getMe().closeMe();
  }
}
