/*
 * Turns an invitation goal into a perk row: the goal's count and flags become text, progress and
 * state, while claiming and sharing are passed on to the manager on SysRef.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { WechatShareTpl } from './WechatShareTpl';

export interface ShareGoal {
  readonly tpl: WechatShareTpl;
  /** Invitations so far. */
  readonly count: number;
  /**
   * Stays true once the reward is taken, so lookOf has to test canHas before it.
   */
  readonly canGet: boolean;
  /** Its reward was taken. */
  readonly canHas: boolean;
}

/** So many invitations, and what they bring. */
export class WechatShareListCell extends PerkRow<ShareGoal> {
  protected override lookOf({ canGet, canHas, count, tpl }: ShareGoal): PerkLook {
    return {
      text: tpl.desc,
      progress: [count, tpl.shareNum],
      unit: '位',
      items: tpl.items,
      state: canHas ? 'got' : canGet ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: ShareGoal): void {
    SysRef.wechatShareManager.claim(tpl);
  }
  protected override go(): void {
    SysRef.wechatShareManager.share();
  }
}
