/*
 * Turns one wave with a first reward into a perk row: claiming sends the wave number to the
 * server, and going on closes the panel that holds the list.
 */
import type { ItemRecord, PerkLook } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';

/** A wave that gives something once. */
export interface SuperRwd {
  readonly index: number;
  /** The best wave so far. */
  readonly curWave: number;
  readonly rwd: readonly ItemRecord[];
  readonly hasGet: boolean;
  readonly canGet: boolean;
  close(): void;
}

const WAVE = 1002; // 第&0&波

export class EndlessSuperRwdItem extends PerkRow<SuperRwd> {
  /**
   * Claimed is tested first, since a claimed wave still counts as reached. At a best of 12, wave
   * 10 is ready until claimed, and wave 15 stays open at 12 of 15.
   */
  protected override lookOf({ canGet, curWave, hasGet, index, rwd }: SuperRwd): PerkLook {
    return {
      text: StrTools.getLocalText(WAVE, [index]),
      progress: [curWave, index],
      items: rwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
    };
  }
  protected override claim({ index }: SuperRwd): void {
    SysRef.sendRpcNotice('13.9', { index });
  }
  protected override go({ close }: SuperRwd): void {
    close();
  }
}
