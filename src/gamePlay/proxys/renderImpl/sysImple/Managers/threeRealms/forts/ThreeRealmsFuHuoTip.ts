/*
 * Fills in the base tip for reviving a fallen team. Price, text and button all follow from
 * `fuHuoCount`, the revivals already used, set against the limits of the current race.
 */
import { SendMsgTools, StrTools } from '#game';
import { neighbours } from '../neighbours';
import { returnsIn } from '../seasons/seasonRules';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { ThreeRealmsTipBase } from './ThreeRealmsTipBase';

const REVIVE = 1036; // 复活
const OVER = 6;

/** Lights the way back for a team that has fallen: free at first, then dearer each time. */
export class ThreeRealmsFuHuoTip extends ThreeRealmsTipBase {
  protected override get sureBtnLabel(): string {
    return StrTools.getLocalText(REVIVE);
  }
  protected override get sureBtnDisabled(): boolean {
    // A free revival has no cost and so needs 0, which an empty bag meets too.
    return !this._left || this.held < (this.cost?.need ?? 0);
  }
  protected override get cost() {
    const { tpl } = this;
    // With 2 free revivals, a count of 1 gives -1 and no cost; a count of 2 gives 0 and the base
    // price; a count of 3 gives 1 and adds `reviveProgress` once.
    const paid = ThreeRealmsInfo.fuHuoCount - (tpl?.freeReviveCount ?? 0);
    return tpl && paid >= 0 ? { item: tpl.reviveItem, need: tpl.reviveItemNum + paid * tpl.reviveProgress } : null;
  }
  protected override get innerHtml(): string {
    const { _left: left } = this;
    const free = Math.max(0, (this.tpl?.freeReviveCount ?? 0) - ThreeRealmsInfo.fuHuoCount);
    // Capped by what is left, so that the text never promises free revivals where none remain.
    return StrTools.formatHTMLById(this.stringID, [Math.min(free, left), left]);
  }

  protected override sureBtnCall(): void {
    if (neighbours.threeRealmsMap?.isGameOver) SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, OVER);
    else this.sendRpcNotice(Cmd.REQ_REVIVE_TEAM, { teamID: this.teamID });
  }

  private get _left(): number {
    const [option = 0] = ThreeRealmsInfo.enterBattleInfo?.featureData ?? [];
    // Without a season feature and chosen option that allow a return, nothing is left and the
    // button stays off.
    if (!returnsIn({ feature: ThreeRealmsInfo.seasonFeatureID }, option)) return 0;
    return Math.max(0, (this.tpl?.reviveCount ?? 0) - ThreeRealmsInfo.fuHuoCount);
  }
}
