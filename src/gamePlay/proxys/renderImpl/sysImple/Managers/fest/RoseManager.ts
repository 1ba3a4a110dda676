import { GamePlayTpl, ManagerBase, SendMsgTools, StrTools } from '#game';
import { RoseCmd } from './RoseCmd';
import { RoseUsePanel } from './RoseUsePanel';

const ROSE = 478; // 赠送用的蔷薇（道具）
const GOT = 67386000; // 收到&0&送来的&1&朵蔷薇

/** Tells of roses that were given and received. It has no panel of its own. */
export class RoseManager extends ManagerBase {
  protected override initManager(): void {
    this.follow({
      [RoseCmd.RET_USE_ROSE]: ({ thecode }) => SendMsgTools.msgByOper(RoseCmd.RET_USE_ROSE, thecode),
      [RoseCmd.MSG_GET_ROSE]: ({ name, num }) => SendMsgTools.messageLocalText(GOT, [StrTools.asWritten(name), num]),
    });
  }

  /** The item that is a rose. */
  get itemID(): number {
    return GamePlayTpl.queryValueByID(ROSE);
  }

  /** Whoever uses a rose gives it to somebody. */
  use(): void {
    RoseUsePanel.getMe().open(null);
  }
}
