import { beforeEach, expect, test, vi } from 'vitest';
import { HttpRequest, localStore, resetEngine } from '#engine';
import { Channel } from '#server/game/Channel';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { resetSingles } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { adapterFor } from '#src/pf/adapterFor';
import { PfApi } from '#src/pf/PfApi';
import type { ServiceReply } from './AccountService';
import { LoginManager } from './LoginManager';
import type { PfApiWelk } from './PfApiWelk';
import { UserWrapper } from './UserWrapper';

const service = new Channel();

/**
 * Calls `onload` inside `send`, so a login is over when the call returns and the tests await
 * nothing but `start`.
 */
class Request {
  status = 200;
  responseText = '';
  onload: (() => void) | null = null;
  private _url = '';
  open(_method: string, url: string): void {
    this._url = url;
  }
  setRequestHeader(): void {}
  send(body: string): void {
    const answer = this._url.endsWith('login.php') ? service.login(body) : service.register(body);
    this.responseText = JSON.stringify(answer);
    this.onload?.();
  }
}

/**
 * Puts its own `HttpRequest.create` in place, so a test that wants other answers must set `create`
 * again after awaiting this.
 */
const start = async (): Promise<PfApiWelk> => {
  resetEngine();
  resetSingles();
  GameArgs.init({ cver: 'WELK', urlVal: '?a=1', testAPIPath: '/welk' });
  HttpRequest.create = () => new Request() as unknown as XMLHttpRequest;
  await PfApi.initPfInfo(adapterFor);
  return PfApi.getMe() as PfApiWelk;
};

beforeEach(() => localStore.remove('welk.user'));

test('a new device plays as a guest, who can take a name and stays the same player', async () => {
  const pf = await start();
  const enter = vi.fn();
  pf.initSdkNLogin('', enter);
  const guest = LoginInfo.qid;
  expect([enter.mock.calls.length, UserWrapper.getLastLoginUser()?.guest]).toEqual([1, true]);
  const replies: ServiceReply[] = [];
  const keep = (reply: ServiceReply) => void replies.push(reply);
  pf.bindNewUserWithGuest('short', 'password1', keep);
  pf.bindNewUserWithGuest('keeper01', 'password1', keep);
  pf.getUserInfo('keeper01', 'password2', keep);
  pf.getUserInfo('keeper01', 'password1', keep);
  // In order: the name "short" is refused with 2, "keeper01" is bound with 0, the wrong password
  // gives 1 and the right one 0. The fourth reply, `replies[3]`, therefore carries the user for
  // the login below.
  expect(replies.map(({ errCode }) => errCode)).toEqual([2, 0, 1, 0]);
  pf.login(new UserWrapper(replies[3].userInfo!));
  expect(LoginInfo.qid).toBe(guest);
  // Nothing that the device keeps tells the password.
  expect(JSON.stringify(localStore.getJSON('welk.user'))).not.toContain('password');
  const show = vi.spyOn(LoginManager.prototype, 'showLogin').mockReturnValue();
  pf.initSdkNLogin('', enter);
  expect(show.mock.calls[0][0]).toMatchObject({ account: 'keeper01', guest: false });
  // Without the password nobody plays that player: a guest is a new one.
  pf.createGuestNLogin();
  // The first guest after the binding gets a new id; asking again must give that same id, not a
  // third player.
  const next = LoginInfo.qid;
  expect(next).not.toBe(guest);
  pf.createGuestNLogin();
  expect(LoginInfo.qid).toBe(next);
});

test('in the app a login that the channel didn’t hear can be tried again, by the same player', async () => {
  const globals = globalThis as { nativeShell?: object };
  const call = vi.fn();
  // The shell is on the global just while `start` runs. The API built then still passes the
  // payment to `call` at the end.
  globals.nativeShell = { os: 'android', createClass: () => ({ call, callWithBack() {} }) };
  const pf = await start();
  delete globals.nativeShell;
  // Each request takes the next answer off this list: the first login meets the 404, the retry the
  // 200.
  const answers = [{ status: 404 }, { status: 200, response: '?cm=1&ext=e' }];
  const request = () => ({ open() {}, setRequestHeader() {}, ...answers.shift(), send: answer });
  function answer(this: { onload(): void }): void {
    this.onload();
  }
  HttpRequest.create = () => request() as unknown as XMLHttpRequest;
  const enter = vi.fn();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const show = vi.spyOn(LoginMessage, 'show').mockReturnValue();
  vi.spyOn(LoginManager.prototype, 'showLogin').mockReturnValue();
  new UserWrapper({ account: '游客1', guest: true, openID: 'welk-1' }).save2CurUser();
  pf.initSdkNLogin('', enter);
  pf.login(UserWrapper.getLastLoginUser()!);
  expect([enter.mock.calls.length, show.mock.calls.length, warn.mock.calls.length]).toEqual([0, 1, 1]);
  warn.mockRestore();
  // The second argument of `show` is the retry callback. Calling it sends the second request, and
  // only then is the game entered.
  show.mock.calls[0][1]!();
  expect([enter.mock.calls.length, LoginInfo.qid]).toEqual([1, 'welk-1']);
  pf.processSDKRecharge('{"order_id":1}');
  expect(call.mock.calls).toEqual([['pay', '{"order_id":1}']]);
});
