/*
 * Turns a riddle into a row of gifts and claims it under OP_CHAPTER, which keeps the gift apart
 * from the riddle's own reward.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { MiniGameTpl } from './MiniGameTpl';
import { OP_CHAPTER } from './riddleClaims';

/** What a riddle brings besides. */
export class RiddleGiftCell extends PerkRow<MiniGameTpl> {
  protected override lookOf({ id, passId, rwd1 }: MiniGameTpl): PerkLook {
    // With stage 5 next, the gift of riddle 4 shows 4 of 4.
    const { miniGame } = SysRef;
    return {
      text: `猜着第${passId}题`,
      progress: [miniGame.stageId - 1, id],
      items: rwd1,
      state: miniGame.hasGet(id) ? 'got' : miniGame.canGet(id) ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ id }: MiniGameTpl): void {
    SysRef.miniGame.claim(id, OP_CHAPTER);
  }
}
