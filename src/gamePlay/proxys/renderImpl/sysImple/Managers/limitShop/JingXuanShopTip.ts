import { BuyTip, SysRef } from '#game';
import type { JingXuanGoods } from './JingXuanGoods';
import { JingXuanShopCmd } from './JingXuanShopCmd';

/** Exchanges chips. */
export class JingXuanShopTip extends BuyTip<JingXuanGoods> {
  protected override buy({ tpl: { index } }: JingXuanGoods, times: number): void {
    SysRef.sendRpcNotice(JingXuanShopCmd.REQ_JINGXUANSHOP_BUY, { index, times });
  }
}
