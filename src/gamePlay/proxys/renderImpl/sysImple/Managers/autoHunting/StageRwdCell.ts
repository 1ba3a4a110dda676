import type { PerkLook } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';
import type { StageRwdTpl } from './StageRwdTpl';

const CLEAR = 62822000; // 通关&0&关

export interface StageEntry {
  readonly tpl: StageRwdTpl;
  readonly got: boolean;
  /** The same again, for an advertisement. */
  readonly adGot: boolean;
  /** Stages still to clear. */
  readonly rest: number;
}

/** A reward for stages cleared, and how far it is away. */
export class StageRwdCell extends PerkRow<StageEntry> {
  protected override lookOf({ got, rest, tpl }: StageEntry): PerkLook {
    return {
      text: StrTools.getLocalText(CLEAR, [tpl.reqStage]),
      progress: [tpl.reqStage - rest, tpl.reqStage],
      items: tpl.rwdInfo,
      state: got ? 'got' : rest ? 'open' : 'ready',
      hasNoWay: true,
    };
  }

  protected override claim(): void {
    SysRef.stageRwdManager.claim();
  }
}
