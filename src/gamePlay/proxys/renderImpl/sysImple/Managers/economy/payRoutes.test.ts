/*
 * Checks how a payment leaves the page on three routes. `pay` sets the route, answers the order
 * request with a given reply and returns the form that was sent, while the test stands in for the
 * host, the channel's software and the game box, and looks at what reached them.
 */
import { vi } from 'vitest';
import { HttpRequest, host } from '#engine';
import { EconomySrv, ReChargeTpl } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

const six = 1;
const order = {
  id: 7,
  orderAmount: 600,
  productName: '鸣玉 60',
  otherInfo: 'x',
  thirdOrderId: 't',
  orderAttach: 'a&b',
};

/** Pays by a route whose service answers so; gives the form. */
function pay(payRoute: string, reply: object | string): string {
  let form = '';
  GameArgs.init({ ...GameArgs.args, payRoute } as never);
  // This has to be a plain function, as `this` is the request that must emit "complete". The
  // answer comes within `send`, so the form is filled when `pay` returns.
  const send = vi.spyOn(HttpRequest.prototype, 'send').mockImplementation(function (this: HttpRequest, url, data) {
    form = `${url} ${data}`;
    this.emit('complete', typeof reply === 'string' ? reply : JSON.stringify(reply));
  });
  PfApi.getMe().rechargeReq(ReChargeTpl.queryByID(six)!, 'e|1');
  send.mockRestore();
  return form;
}

test('pages without software of their channel pay in a frame, by their app, or by the game box', (game) => {
  const unseen = vi.spyOn(host, 'openUnseen').mockImplementation(() => {});
  const form = pay('frame', { code: 300, data: 'https://pay.example/1' });
  expect(form).toMatch(
    /is_rechargeLOCAL\.php goodsid=1&accountid=tester&zoneid=\d+&rolenameinfo=[%\w]+&mpf=0&exts=e%7C1$/,
  );
  expect(unseen.mock.calls).toEqual([['https://pay.example/1']]);

  const { pfSDK } = LoginInfo;
  LoginInfo.pfSDK = { pay: (_order: object, told: (reply: string) => void) => told('{"code":-1}') };
  pay('vivo', order);
  LoginInfo.pfSDK = pfSDK;
  expect(game.messages()).toEqual(['支付已取消']);

  // Without the global of the game box the page itself is replaced. The attachment "a&b" must
  // arrive as a%26b, or it would split the query.
  const replace = vi.spyOn(host, 'replace').mockImplementation(() => {});
  pay('vantry', order);
  expect(replace.mock.calls[0][0]).toContain('/h5game/pay/prepay?gouzaiId=tester&thirdOrderId=t&');
  expect(replace.mock.calls[0][0]).toContain('&orderAttach=a%26b');
  const vantryPay = vi.fn();
  vi.stubGlobal('VantryGameBox', { vantryPay });
  pay('vantry', order);
  // A reply that isn't JSON must not reach the game box: the list below holds the call of the
  // order before it alone.
  pay('vantry', 'no record');
  expect([EconomySrv.inVantryApp(), vantryPay.mock.calls]).toEqual([true, [[600, '鸣玉 60', '7attach:x']]]);
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
