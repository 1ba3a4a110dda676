import { ItemGetPanel, SendMsgTools, TplTable, tellShort } from '#game';
import type { pbSpecialShopOperateRet } from '#netData';
import { shop2UI } from '#views';
import { RandShopCmd } from './RandShopCmd';
import { RandShopTpl } from './RandShopTpl';
import { RandShopView } from './RandShopView';

const TOO_DEAR = 4;

/** Within the shop's window. It tells what came of each purchase, also of those made elsewhere. */
export class RandShopManager extends RandShopView<shop2UI> {
  constructor() {
    super(shop2UI);
  }

  protected override handleRet(result: pbSpecialShopOperateRet): number {
    const { querytype, shoptype: type, thecode } = result;
    const shop = TplTable.getTbl(RandShopTpl).getFirstTplInfo({ type });
    // What new goods cost differs from shop to shop.
    if (shop && thecode === TOO_DEAR && querytype === RandShopCmd.OPER_REFRESH)
      tellShort(Number.parseInt(shop.resetCost, 10));
    else SendMsgTools.msgByOper(RandShopCmd.RET_OPER, thecode);
    const times = super.handleRet(result);
    const { itemcount = 0, itemid = 0 } = result.itemupdate ?? {};
    if (times > 0) ItemGetPanel.showPanel([{ itemid, itemcount: Number(itemcount) * times }]);
    return times;
  }
}
