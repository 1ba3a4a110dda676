import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { Global } from '../kelto/framework/Global';
import { GameArgs } from '../kelto/tools/GameArgs';
import { askOrder } from './askOrder';
import type { Goods } from './hostTypes';
import { orderFailed } from './orderFailed';
import { readReply } from './readReply';

/** What a channel makes of its orders. */
interface Orders {
  /** They go to the channel's own service, which knows the game rather than the device. */
  readonly isByGame: boolean;
  /** The last word on what an order says. */
  extsOf(exts: string): string;
  /** The service has taken one: the payment can begin. */
  placed(reply: string): void;
}

/** Asks the service for an order of a row of the recharge table. Players read why there is none. */
export function placeOrder(goods: Goods, exts: string, channel: Orders, mayChoose = true): void {
  const { qid, zoneID, SrvName, loginRole, mpf, imei, clientIP, appID } = LoginInfo;
  const order = {
    goodsid: goods.id,
    accountid: qid,
    zoneid: zoneID,
    zonename: SrvName,
    rolenameinfo: loginRole,
    mpf,
    ...(channel.isByGame ? { gameid: appID } : { imei, payIP: clientIP }),
    exts: channel.extsOf(exts),
  };
  const url = channel.isByGame
    ? GameArgs.urlIsRecharge
    : `${GameArgs.cp_pfAPIHost}/rechargeapi/is_recharge${Global.CVER}.php`;
  askOrder(goods, url, JSON.stringify(order), (reply) => {
    const { code, data } = readReply(reply) ?? {};
    // A single way to pay is taken, once. Nothing here could ask for one of several.
    if (code === 200 && Array.isArray(data) && data.length) {
      if (data.length === 1 && mayChoose) placeOrder(goods, `${exts}|${data[0].payTypeID}`, channel, false);
      else orderFailed();
    } else channel.placed(reply);
  });
}
