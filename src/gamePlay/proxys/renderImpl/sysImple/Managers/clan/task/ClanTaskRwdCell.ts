/*
 * Turns one activity level into the look of a reward row, and asks the server for the reward when
 * it is claimed.
 */
import type { PerkLook } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';
import type { ClanActUpTpl } from './ClanActUpTpl';
import { ClanTaskCmd } from './ClanTaskCmd';

const REACHES = 1742; // 宗门活跃达到&0&级

interface LevelReward {
  readonly tpl: ClanActUpTpl;
  /** The player's own. */
  readonly lev: number;
  readonly gotted: boolean;
}

/** The reward of a level of activity. */
export class ClanTaskRwdCell extends PerkRow<LevelReward> {
  /**
   * Taken is tested before reached, since a taken level is also reached. At level 5, the reward of
   * level 3 is `got` or `ready`, and that of level 6 is `open`.
   */
  protected override lookOf({ gotted, lev, tpl }: LevelReward): PerkLook {
    return {
      text: StrTools.getLocalText(REACHES, [tpl.lev]),
      progress: [lev, tpl.lev],
      items: tpl.rwds,
      state: gotted ? 'got' : lev >= tpl.lev ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ tpl }: LevelReward): void {
    SysRef.sendRpcNotice(ClanTaskCmd.REQ_GET_RWD, { index: tpl.lev });
  }
}
