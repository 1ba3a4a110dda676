import { ItemGetPanel, SendMsgTools } from '#game';
import type { pbSpecialShopOperateRet } from '#netData';
import { shop2UI } from '#views';
import { RandShopCmd } from './RandShopCmd';
import { RandShopView } from './RandShopView';

/** Within the shop's window. It tells what came of each purchase, also of those made elsewhere. */
export class RandShopManager extends RandShopView<shop2UI> {
  constructor() {
    super(shop2UI);
  }

  protected override handleRet(result: pbSpecialShopOperateRet): number {
    SendMsgTools.msgByOper(RandShopCmd.RET_OPER, result.thecode);
    const times = super.handleRet(result);
    const { itemcount = 0, itemid = 0 } = result.itemupdate ?? {};
    if (times > 0) ItemGetPanel.showPanel([{ itemid, itemcount: Number(itemcount) * times }]);
    return times;
  }
}
