import type { PerkLook } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';
import { AdventureAsk } from './AdventureAsk';
import type { AdventureRoundTpl } from './AdventureRoundTpl';

const ROUND = 363; // 第&0&圈

/** The reward of a round. */
export class AdventureRoundRewardCell extends PerkRow<AdventureRoundTpl> {
  protected override lookOf({ id, reward }: AdventureRoundTpl): PerkLook {
    const { currentReward: claimed, currentRound: rounds } = SysRef.adventureBoard;
    return {
      text: StrTools.getLocalText(ROUND, [id]),
      progress: [rounds, id],
      items: reward,
      state: claimed.includes(id) ? 'got' : rounds >= id ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ id }: AdventureRoundTpl): void {
    SysRef.adventureBoard.ask(AdventureAsk.EOT_GETROUNDPRIZE, id);
  }
}
