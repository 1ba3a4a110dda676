/*
 * Fills in the base tip for restoring a team's stamina with an item. The request goes out on
 * confirmation, and the team is remembered so that its march can continue afterwards.
 */
import { SendMsgTools, StrTools, Texts } from '#game';
import { neighbours } from '../neighbours';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsTipBase } from './ThreeRealmsTipBase';

const OVER = 6;
const NO_FORT = 11;
const NO_FOOD = 20;

/** Feeds a team that is too tired to march. */
export class ThreeRealmsTiLiHuiFuTip extends ThreeRealmsTipBase {
  /** The team that was fed last: it marches on when the server has answered. */
  selectMapTeamInfo: { readonly index: number } | null = null;

  protected override get sureBtnLabel(): string {
    return StrTools.getLocalText(Texts.USE);
  }
  protected override get sureBtnDisabled(): boolean {
    return this.held < (this.tpl?.reviveHpItemOneCost ?? 0);
  }
  protected override get cost() {
    const { tpl } = this;
    return tpl && { item: tpl.reviveHpItemId, need: tpl.reviveHpItemOneCost };
  }
  protected override get innerHtml(): string {
    // `tpl` can't be null here, since the base tip refuses to open without a race.
    const { reviveHpItem, reviveHpItemNum } = this.tpl!;
    const params = [this._info.stamValue, reviveHpItem.baseInfo?.name ?? '', reviveHpItemNum];
    return StrTools.formatHTMLById(this.stringID, params);
  }

  /**
   * Checks from the broadest obstacle to the narrowest, so the player reads one reason only: the
   * game is over, no fort is owned, or the item is short. The tip closes after any of them.
   */
  protected override sureBtnCall(): void {
    const { threeRealmsMap } = neighbours;
    if (threeRealmsMap?.isGameOver) SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, OVER);
    else if (!threeRealmsMap?.ownForts.size) SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, NO_FORT);
    else if (this.sureBtnDisabled) SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, NO_FOOD);
    else {
      // Set before the request, so that it is in place when the answer comes; closing the tip
      // doesn't clear it.
      this.selectMapTeamInfo = this._info.value;
      this.sendRpcNotice(Cmd.REQ_RECOVER_STEM, { teamID: this.teamID });
    }
  }
}
