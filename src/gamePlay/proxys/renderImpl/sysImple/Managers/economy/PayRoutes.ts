import { device, globalOf, host } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Global } from '#src/kelto/framework/Global';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { askOrder } from '#src/pf/askOrder';
import { callSoftware } from '#src/pf/callSoftware';
import { orderFailed } from '#src/pf/orderFailed';
import { PAYMENT_PAGE } from '#src/pf/PfApi';

type Order = Readonly<Record<string, string | number | undefined>>;

/** What the VIVO app says of a payment: 0 is done, then what went wrong, from -1 down. */
const outcomes: readonly number[] = [2410, 2411, 2412, 2413, 2414, 2415, 2416]; // 支付成功、支付已取消、支付失败，请重试、订单信息有误，请重试、网络不稳定，请重试、当前设备无法支付、请先登录支付账号

/** Objects of the Vantry box. */
interface VantryPay {
  activatePay(amount: unknown, name: unknown, id: unknown, info: unknown): void;
}
interface VantryGameBox {
  vantryPay(amount: unknown, name: unknown, id: string): void;
}

/** Ways to pay for pages that have no software of their channel. */
export class PayRoutes {
  /** Takes the way of the launch settings. */
  static payByRoute(goods: { readonly id: number }, exts: string): void {
    const { payRoute } = GameArgs.args;
    PayRoutes.recharge(goods, exts, (reply) => {
      if (!orderOf(reply)) orderFailed();
      else if (payRoute === 'vivo') PayRoutes.processVIVORecharge(reply);
      else if (payRoute === 'vantry') PayRoutes.processVantryRecharge(reply);
      else {
        const { code, data } = orderOf(reply) ?? {};
        if (code === PAYMENT_PAGE && data) PayRoutes.processIFrameRecharge(`${data}`);
        else orderFailed();
      }
    });
  }

  /** Orders by a form. */
  static recharge(goods: { readonly id: number }, exts = '', callBack?: (reply: string) => void): void {
    const { loginRole, qid, sid } = LoginInfo;
    const form = formOf({
      goodsid: goods.id,
      accountid: qid,
      zoneid: sid,
      rolenameinfo: loginRole,
      mpf: device.isAndroid ? 1 : device.isIOS ? 2 : 0,
      exts,
    });
    const url = `${GameArgs.cp_pfAPIHost}/harrowAPI/qzoneapi/is_recharge${Global.CVER}.php`;
    askOrder(goods, url, form, (reply) => callBack?.(reply), { 'Content-Type': 'application/x-www-form-urlencoded' });
  }

  /** On a page that nobody sees; it opens the channel's own payment. */
  static processIFrameRecharge(url: string): void {
    host.openUnseen(url);
  }

  /** In the app around the page. */
  static processVIVORecharge(retStr: string): void {
    const order = orderOf(retStr);
    if (!order) return;
    const isOpen = callSoftware(LoginInfo.pfSDK, 'pay', order, (reply: string) => {
      const answer = orderOf(reply);
      const text = outcomes[-Number(answer?.code)];
      if (!answer) host.alert('充值请求返回格式错误');
      else if (text) SendMsgTools.messageLocalText(text);
    });
    if (!isOpen) orderFailed();
  }

  /** In the game box, else on its page. */
  static processVantryRecharge(retStr: string): void {
    const order = orderOf(retStr);
    if (!order) return;
    const { id, orderAmount, orderAttach, otherInfo, productName, thirdOrderId } = order;
    const pay = globalOf<VantryPay>('VantryPay');
    if (pay) pay.activatePay(orderAmount, productName, id, otherInfo);
    else if (PayRoutes.inVantryApp())
      globalOf<VantryGameBox>('VantryGameBox')?.vantryPay(orderAmount, productName, `${id}attach:${otherInfo}`);
    else {
      const { appID: gid, channel, qid: gouzaiId } = LoginInfo;
      const query = formOf({ gouzaiId, thirdOrderId, productName, orderAmount, gid, channel, orderAttach });
      host.replace(`${GameArgs.args.urlPrepay ?? ''}/h5game/pay/prepay?${query}`);
    }
  }

  static inVantryApp(): boolean {
    return !!(globalOf('VantryPay') ?? globalOf('VantryGameBox'));
  }
}

/** Null for what is no record. */
function orderOf(text: string): Order | null {
  try {
    const order: unknown = JSON.parse(text);
    return typeof order === 'object' ? (order as Order | null) : null;
  } catch {
    return null;
  }
}

const formOf = (fields: Readonly<Record<string, unknown>>): string =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(`${value ?? ''}`)}`)
    .join('&');
