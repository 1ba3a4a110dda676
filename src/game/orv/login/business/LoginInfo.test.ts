/*
 * Pins down how LoginInfo turns a launch address and the launch arguments into its static fields,
 * and how saved values travel to and from the game server. The saving tests put a fake sendSave in
 * place of the connection and record what it is handed, so the order of calls in each test is the
 * order of a login, a loss and a new login.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { device, mainLoop, resetEngine } from '#engine';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { LoginInfo } from './LoginInfo';

// LoginInfo is all static, so state would leak from one test to the next without a reset; it hooks
// its own reset into the engine through onReset.
beforeEach(() => {
  resetEngine();
  GameArgs.args = {};
});

test('the launch address: only what stands between the first two question marks', () => {
  GameArgs.args = { gameid: '7', ostype: 2 };
  // The second question mark ends the query, so subchannel falls back to "0" and the empty gameid
  // to the launch argument "7". Only the first "=" of a pair splits it, which keeps the one that
  // ends the signature.
  LoginInfo.parseInfo('/play?username=dev%201&sign=a+b=&cm=1&giftID=&focus=1&gameid=?subchannel=9');
  const { qid, sign, verify, giftID, followed, appID, sub_channel, qidWithOS } = LoginInfo;
  expect({ qid, sign, verify, giftID, followed, appID, sub_channel, qidWithOS }).toEqual({
    qid: 'dev 1',
    sign: 'a+b=',
    verify: 1,
    giftID: 0,
    followed: true,
    appID: '7',
    sub_channel: '0',
    qidWithOS: 'dev 1_2',
  });
});

test('an address without parameters is told, and the servers are still reached securely', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  GameArgs.args = { wss: true };
  device.isAndroid = true;
  LoginInfo.parseInfo('/play');
  // These two fields are set before the query is looked at, so they hold although parseInfo
  // returns early; qid keeps its blank from the reset.
  const { mpf, qid, isHttps } = LoginInfo;
  expect([mpf, qid, isHttps, error.mock.calls.length]).toEqual([1, '', true, 1]);
});

test.each([
  [{ wss: true }, false, '', true],
  [{}, true, 'release', true],
  [{}, true, 'develop', false],
  [{}, false, '', false],
])('secure connection: %j, mini-game %s %s', (args, isMiniGame, wxEnv, secure) => {
  Object.assign(GameArgs.args, args);
  device.isMiniGame = isMiniGame;
  // Must precede parseInfo, which works out isHttps once and doesn't follow later changes of
  // wxEnv.
  LoginInfo.wxEnv = wxEnv;
  LoginInfo.parseInfo('?a=1');
  expect(LoginInfo.isHttps).toBe(secure);
});

test('saved values wait for the game server and are saved once', () => {
  const sent: string[] = [];
  LoginInfo.changeData([{ type: 31, data: { time: 5 } }]);
  // Dropped, because the change of type 31 is still unsaved and fresh; type 26 has no such change
  // and is taken.
  LoginInfo.takeSaved(31, '{"time":1}');
  LoginInfo.takeSaved(26, '{"8":1}');
  LoginInfo.sendSave = (type, text) => sent.push(`${type} ${text}`);
  LoginInfo.reqSave();
  LoginInfo.changeData([{ type: 14, data: 3 }]);
  LoginInfo.changeData([{ type: 14, data: 3 }]);
  // Without compare even an equal value goes out, hence the second "14 3"; the call before it sent
  // nothing.
  LoginInfo.changeData([{ type: 14, data: 3 }], false);
  expect(sent).toEqual(['31 {"time":5}', '14 3', '14 3']);
  expect(LoginInfo.getData(26)).toEqual({ 8: 1 });
});

test('what went out before the connection was lost goes out again, and outlasts what the server still has', () => {
  const sent: string[] = [];
  LoginInfo.sendSave = (type, text) => sent.push(`${type} ${text}`);
  LoginInfo.changeData([{ type: 14, data: 3 }]);
  // Moves type 14 from sent back to unsaved, so the server's 2 is ignored.
  LoginInfo.saveLater();
  LoginInfo.takeSaved(14, '2');
  LoginInfo.sendSave = (type, text) => sent.push(`again ${type} ${text}`);
  LoginInfo.reqSave();
  expect(sent).toEqual(['14 3', 'again 14 3']);
});

test('a page that slept takes what another device has saved meanwhile', () => {
  const sent: string[] = [];
  LoginInfo.sendSave = (type, text) => sent.push(`${type} ${text}`);
  LoginInfo.changeData([{ type: 14, data: 3 }]);
  // Ten minutes exceed the five after which a change is outdated. saveLater keeps the time of the
  // change itself, so the server's 4 wins and nothing is left to send.
  mainLoop.step(600_000);
  LoginInfo.saveLater();
  LoginInfo.takeSaved(14, '4');
  LoginInfo.sendSave = (type, text) => sent.push(`again ${type} ${text}`);
  LoginInfo.reqSave();
  expect([sent, LoginInfo.getData(14)]).toEqual([['14 3'], 4]);
});
