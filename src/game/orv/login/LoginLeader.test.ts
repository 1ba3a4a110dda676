import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { loader, mainLoop, reportTo, resetEngine, Sprite, stage } from '#engine';
import type { stLoginRole } from '#netData';
import { BundleContext } from '#src/kelto/framework/BundleContext';
import { BundleHeader } from '#src/kelto/framework/BundleHeader';
import { Framework } from '#src/kelto/framework/Framework';
import { Leader } from '#src/kelto/framework/Leader';
import { resetSingles } from '#src/kelto/framework/single';
import type { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import { PfApi } from '#src/pf/PfApi';
import { chuangjianjueseUI } from '#startViews';
import { GamePlay } from '../../GamePlay';
import { LateTables } from '../../resource/loader/LateTables';
import { TplParser } from '../../resource/pattern/resource/templates/TplParser';
import { useStartScenes } from '../../useStartScenes';
import type { Bodies } from '../render/Notices';
import { OrvRender } from '../render/OrvRender';
import { StrTools } from '../render/sysTools/utils/StrTools';
import { LoginInfo } from './business/LoginInfo';
import { takeServer } from './business/restart';
import type { ServerRecord } from './business/ServerRecord';
import { LoginLeader } from './LoginLeader';
import { CreateRolePanel } from './view/CreateRolePanel';
import type { LoginMessage } from './view/LoginMessage';
import { ReconnectTip } from './view/ReconnectTip';
import { TokenLoginView } from './view/TokenLoginView';

const server: ServerRecord = {
  id: 3,
  name: '雾泽',
  mpf: '0',
  state: 1,
  server: 'host',
  loginPort: 10,
  gamePort2: 20,
};
const role = (szName: string, nOrigSvrID: number, i64OnlyID: number): stLoginRole => ({
  szName,
  nOrigSvrID,
  i64OnlyID,
});

/** Stands for all other leaders: notes what login sends, and has the layer that messages show on. */
class Others extends Leader {
  readonly alert = new Sprite();
  readonly sent: string[] = [];
  getGameStage = () => ({ getAlert: () => this.alert });
  override getLeaderNoticeList(): string[] {
    return ['tryConnectServer', 'sendSessionToServer', 'changeState'];
  }
  override execute({ name, body, type }: TotemNotice): void {
    const { comesback, ip, port, szName, onlyId, token } = (body ?? {}) as Record<string, unknown>;
    const what = { tryConnectServer: `to ${ip}:${port}`, sendSessionToServer: `${type}` }[name] ?? `${body}`;
    this.sent.push([what, szName, onlyId, token, comesback && 'comes back'].filter(Boolean).join(' '));
  }
}

let others: Others;
let login: LoginLeader;
let reload: ReturnType<typeof vi.spyOn>;
const tell = <K extends keyof Bodies>(name: K, body: unknown): void => login.send(name, body as Bodies[K]);
const sent = (): string[] => others.sent.splice(0);
const texts = (sprite: Sprite): string[] => [
  (sprite as Sprite & { text?: string }).text ?? '',
  ...sprite.children.flatMap(texts),
];

beforeEach(() => {
  vi.restoreAllMocks();
  resetEngine();
  resetSingles();
  useStartScenes();
  loader.set('res/atlas/ui/denglu.json', 'atlas', []);
  Logger.getMe().level = 'OFF';
  GameArgs.args = {};
  const framework = new Framework();
  Framework.instance = framework;
  const contextOf = (totem: string) => new BundleContext(framework, new BundleHeader(totem, totem, totem));
  others = new Others(contextOf('display'));
  login = new LoginLeader(contextOf('login'));
  for (const leader of [others, login]) framework.addBundle(leader);
  framework.setProperty('system.skipIS', 'true');
  reload = vi.spyOn(PfApi.getMe(), 'reloadGame').mockReturnValue();
  tell('RestLogin', { szAccount: 'ann', username: 'ann' });
  sent();
});

/** The player has entered a server, and the login server knows the account. */
function logIn(...roles: stLoginRole[]): void {
  tell('baseLoadingOk', null);
  login.handleLoginClick(server);
  tell('1.2', { dwRet: 0 });
  tell('1.3', { dwRet: 0, arRoles: roles, dwAimSvrID: 5 });
  tell('1.8', { logintoken: 'secret', tokencheck: 7 });
}

test('a role of the chosen server goes on to the game server', () => {
  logIn(role('old', 3, 1), role('elsewhere', 4, 2), role('new', 3, 9));
  expect(sent()).toEqual(['to host:10', '1.14', 'normal', '1.6 new 9']);
  tell('1.7', { nErrorCode: 0, dwUserOnlyId: 9, gamesvr_id_type: 1, szName: 'new' });
  expect(sent()).toEqual(['to host:20', '1.4 secret']);
  expect([LoginInfo.loginRole, LoginInfo.newPlayer]).toEqual(['new', false]);
});

test.each([
  ['the first of an account', {}, false],
  ['one of a player who comes from another server', { rolename: 'old' }, true],
])('operators hear whether a new role is %s', (_, known, isRoll) => {
  vi.spyOn(CreateRolePanel.prototype, 'openMe').mockReturnValue();
  const createRole = vi.fn();
  GamePlay.code = { loginScreens: { setHasRole() {}, reporter: { createRole } } } as never;
  TokenLoginView.loginHis = { data: [server, { ...server, id: 4, ...known }], pagenum: 10, total: 2 };
  logIn();
  tell('1.10', { errorcode: 0, szPlayerName: 'ann', dwOnlyId: 8, createtime: 100 });
  expect(createRole.mock.calls).toEqual([[isRoll]]);
  TokenLoginView.loginHis = null;
  GamePlay.code = null;
});

test('without a role there, the player makes one and enters with it', () => {
  const open = vi.spyOn(CreateRolePanel.prototype, 'openMe').mockReturnValue();
  logIn(role('elsewhere', 4, 2));
  expect([open.mock.calls.length, LoginInfo.newPlayer]).toEqual([1, true]);
  sent();
  tell('1.10', { errorcode: 0, szPlayerName: 'ann', dwOnlyId: 8, createtime: 100 });
  expect(sent()).toEqual(['1.6 ann']);
  expect(LoginInfo.getData(31)).toEqual({ time: 100 });
});

test('a proposed name that somebody has gives way to the next, one that the player chose does not', () => {
  let names = 0;
  vi.spyOn(TplParser.getMe(), 'getRandomRoleName').mockImplementation((role) => {
    role.szName = `name${++names}`;
  });
  vi.spyOn(StrTools, 'getLocalText').mockReturnValue('一二三四五六七');
  OrvRender._this = others as never;
  logIn();
  sent();
  const taken = (): string[] => {
    tell('1.10', { errorcode: 246, szPlayerName: 'ann' });
    return sent();
  };
  expect([taken(), taken()]).toEqual([['1.9 name2'], ['1.9 name3']]);
  const view = others.alert.children.find((child) => child instanceof chuangjianjueseUI)!;
  const { btnRandom, txtName } = view as chuangjianjueseUI;
  btnRandom.emit('click', null as never);
  expect([taken(), texts(others.alert).includes('这个名字已经有人用了'), txtName.text]).toEqual([[], true, 'name5']);
  txtName.text = '阿竹';
  expect([taken(), txtName.text]).toEqual([[], '阿竹']);
});

test('a game that comes first leads on to the role that is there', () => {
  GameArgs.args = { miniGame: 7 };
  GamePlay.code = { loginScreens: { goHome() {}, openMiniGame: () => true, setHasRole() {} } } as never;
  logIn(role('new', 3, 9));
  expect(sent()).not.toContain('1.6 new 9');
  tell('firstGameOver', null);
  expect(sent()).toEqual(['1.6 new 9']);
  // Who comes back after a lost connection has played it.
  tell('1.7', { nErrorCode: 0, dwUserOnlyId: 9, szName: 'new' });
  logIn(role('new', 3, 9));
  expect(sent()).toContain('1.6 new 9');
  GamePlay.code = null;
});

test('a channel that fails to take reports keeps nobody out', () => {
  const fail = (): never => {
    throw new Error('no such function');
  };
  vi.spyOn(PfApi.getMe(), 'sendCreateRole').mockImplementation(fail);
  vi.spyOn(PfApi.getMe(), 'onInfoGameServerEntered').mockImplementation(fail);
  const reported = vi.fn();
  reportTo(reported);
  GameArgs.args = { needSDKReport: true };
  logIn();
  sent();
  tell('1.10', { errorcode: 0, szPlayerName: 'ann', dwOnlyId: 8, createtime: 100 });
  expect(sent()).toEqual(['1.6 ann']);
  tell('2.47', {});
  expect([LoginInfo.sendSave !== null, reported.mock.calls.length]).toEqual([true, 2]);
  reportTo();
});

test('a server chosen early waits for the tables', () => {
  login.handleLoginClick(server);
  expect(sent()).toEqual([]);
  tell('baseLoadingOk', null);
  expect(sent()).toEqual(['to host:10']);
});

test.each<[keyof Bodies, unknown, string, boolean]>([
  ['1.2', { dwRet: -2 }, '登录验证失败，请重新登录', true],
  ['1.3', { dwRet: -6 }, '服务器维护中', true],
  ['1.3', { dwRet: -3 }, '未知错误：-3', true],
  ['1.7', { nErrorCode: -15 }, '客户端版本过旧，请更新', true],
  ['1.5', { nErrorCode: 1 }, '登录验证失败，请重新登录', true],
  ['1.15', { blocktype: 1, blcokingtime: 0 }, '该账号已被冻结，暂无解封时间。如有疑问，请联系客服。', true],
  ['1.10', { errorcode: 246, szPlayerName: 'ann' }, '这个名字已经有人用了', false],
  ['1.10', { errorcode: 242, szPlayerName: 'ann' }, '这个名字已经有人用了', false],
  ['1.10', { errorcode: 225, szPlayerName: 'ann' }, '该服务器角色已满，请选择其他服务器', true],
  ['1.10', { errorcode: 221, szPlayerName: 'ann' }, '服务器繁忙，请稍后再试', true],
])('a refusal in %s %j shows its text', (cmd, body, text, reloads) => {
  tell(cmd, body);
  expect(texts(others.alert)).toContain(text);
  // The servers close the connection after it: no second message takes its place.
  if (reloads) tell('logicShowOffLine', null);
  expect(texts(others.alert)).toContain(text);
  const { btnSure } = others.alert.children[0] as Sprite & { btnSure: Sprite };
  btnSure.click();
  // The next start shows the servers, instead of entering the same one again.
  expect([reload.mock.calls.length, LoginInfo.getStorage('noAutoEnter')]).toEqual(reloads ? [1, '1'] : [0, '']);
});

test('who comes back to another role gets a new page for it', () => {
  logIn(role('ann', 3, 9));
  tell('1.7', { nErrorCode: 0, dwUserOnlyId: 9, gamesvr_id_type: 1, szName: 'ann' });
  expect(reload).not.toHaveBeenCalled();
  sent();
  for (const roles of [[], [role('ann', 3, 9), role('bea', 3, 10)]]) logIn(...roles);
  expect([reload.mock.calls.length, takeServer(), takeServer()]).toEqual([2, server, null]);
  expect(sent().filter((what) => what.startsWith('1.6'))).toEqual([]);
});

test('after a failed connection the chosen server stays chosen', () => {
  tell('baseLoadingOk', null);
  const list = { data: [{ ...server, id: 1 }, server], pagenum: 10, total: 2 };
  TokenLoginView.loginHis = list;
  login.handleLoginClick(server);
  tell('logicSocketConnectedOverNum', null);
  expect(LoginInfo.sid).toBe(server.id);
});

test('who can not be let in is tried again by itself once somebody looks, unless they have said no', () => {
  const failAndAnswer = (act: (message: LoginMessage) => void): string[] => {
    logIn();
    tell('logicSocketConnectedOverNum', null);
    act(others.alert.children.at(-1) as LoginMessage);
    sent();
    mainLoop.step(10_000);
    return sent();
  };
  mainLoop.hidden = true;
  expect(failAndAnswer(() => {})).toEqual([]);
  mainLoop.hidden = false;
  mainLoop.step(1000);
  expect([sent(), others.alert.children.some((child) => 'labMsg' in child)]).toEqual([['to host:10'], false]);
  expect(failAndAnswer(({ btnCancel }) => btnCancel.click())).toEqual([]);
});

test('below the message that nothing can be reached the screen of the login enters nowhere', () => {
  GameArgs.args = { autoEnterBefore: 0 };
  const enter = vi.spyOn(TokenLoginView.prototype, 'enterGame').mockReturnValue();
  TokenLoginView.loginHis = { data: [server], pagenum: 10, total: 1 };
  // The screen has gone by then.
  logIn();
  tell('logicSocketConnectedOverNum', null);
  mainLoop.step(1000);
  expect(enter).not.toHaveBeenCalled();
  (others.alert.children.at(-1) as LoginMessage).btnSure.click();
  expect(enter).toHaveBeenCalledOnce();
  TokenLoginView.loginHis = null;
});

test('a way back that breaks off, or leads nowhere, is tried again by itself, and at once by a tap', () => {
  OrvRender._this = others as never;
  logIn(role('ann', 3, 9));
  const reached = { nErrorCode: 0, dwUserOnlyId: 9, gamesvr_id_type: 1, szName: 'ann' };
  tell('1.7', reached);
  tell('logicShowOffLine', null);
  const [tip] = others.alert.children as (Sprite & Record<'boxAsk' | 'btnRetry', Sprite>)[];
  const failures: [string, () => void][] = [
    ['broken', () => tell('logicShowOffLine', null)],
    ['silent', () => mainLoop.step(35_000)],
  ];
  for (const [name, fail] of failures) {
    sent();
    mainLoop.step(1000);
    expect([name, sent(), tip.boxAsk.visible]).toEqual([name, ['to host:10'], false]);
    tell('1.7', reached);
    fail();
    tell('logicSocketConnectedOverNum', null);
    expect([name, tip.boxAsk.visible, others.alert.children.length]).toEqual([name, true, 1]);
    sent();
    for (const ms of [10_000, 1000]) mainLoop.step(ms);
    expect([name, sent(), tip.boxAsk.visible]).toEqual([name, ['to host:10'], true]);
    tip.btnRetry.click();
  }
});

test('a login begins anew when the servers say nothing, twice, then the player is told', () => {
  logIn(role('ann', 3, 9));
  sent();
  for (let i = 0; i < 2; i++) {
    tell('logicSocketSilent', null);
    expect([sent(), others.alert.children.length]).toEqual([['to host:10'], 0]);
  }
  tell('logicSocketSilent', null);
  expect([sent(), others.alert.children.length > 0]).toEqual([[], true]);
});

test('who is back by the time of the next try stays connected', () => {
  OrvRender._this = others as never;
  GamePlay.code = { loginScreens: { goHome() {}, playsAlone: true, setHasRole() {} } } as never;
  const entered = (): void => {
    tell('1.7', { nErrorCode: 0, dwUserOnlyId: 9, gamesvr_id_type: 1, szName: 'ann' });
    tell('2.47', {});
  };
  logIn(role('ann', 3, 9));
  entered();
  tell('logicShowOffLine', null);
  tell('logicSocketConnectedOverNum', null);
  // The host shows the game again, whose line is gone.
  ReconnectTip.getMe().lost();
  mainLoop.step(1000);
  entered();
  sent();
  for (const ms of [10_000, 1000]) mainLoop.step(ms);
  expect(sent()).toEqual([]);
  GamePlay.code = null;
});

test('a page that nobody looks at comes back only when it is seen: its player may be at another device', () => {
  OrvRender._this = others as never;
  logIn(role('ann', 3, 9));
  tell('1.7', { nErrorCode: 0, dwUserOnlyId: 9, gamesvr_id_type: 1, szName: 'ann' });
  tell('logicShowOffLine', null);
  sent();
  mainLoop.hidden = true;
  for (let second = 0; second < 5; second++) mainLoop.step(1000);
  expect(sent()).toEqual([]);
  mainLoop.hidden = false;
  mainLoop.step(1000);
  expect(sent()).toEqual(['to host:10']);
});

test.each([
  ['has slept on its way back still says that it comes back by itself', true],
  ['has only begun to let its player in says nothing of coming back: they want to play here', false],
])('a page that %s', (_, wasIn) => {
  OrvRender._this = others as never;
  logIn(role('ann', 3, 9));
  tell('1.7', { nErrorCode: 0, dwUserOnlyId: 9, gamesvr_id_type: 1, szName: 'ann' });
  if (wasIn) tell('2.47', {});
  tell('logicShowOffLine', null);
  mainLoop.step(1000);
  // The time for this try is over as well.
  mainLoop.step(400_000);
  tell('logicSocketSilent', null);
  sent();
  tell('1.2', { dwRet: 0 });
  expect(sent()).toEqual([wasIn ? '1.14 comes back' : '1.14']);
});

test('a name that the player has written stays when they look at the other figure, a proposed one makes room for it', () => {
  let names = 0;
  vi.spyOn(TplParser.getMe(), 'getRandomRoleName').mockImplementation((role) => {
    role.szName = `name${++names}`;
  });
  vi.spyOn(StrTools, 'getLocalText').mockReturnValue('一二三四五六七');
  logIn();
  const view = others.alert.children.find((child) => child instanceof chuangjianjueseUI) as chuangjianjueseUI;
  const { tabSex, txtName } = view;
  tabSex.selectedIndex = 1;
  expect(txtName.text).toBe('name2');
  stage.focus = txtName;
  expect(txtName.text).toBe('');
  stage.focus = null;
  expect(txtName.text).toBe('name2');
  stage.focus = txtName;
  txtName.type('阿竹');
  stage.focus = null;
  tabSex.selectedIndex = 0;
  expect(txtName.text).toBe('阿竹');
});

test('where channels want it, a new player gets a role without being asked', () => {
  vi.spyOn(TplParser.getMe(), 'getRandomRoleName').mockImplementation((role) => {
    role.szName = '阿竹';
  });
  vi.spyOn(StrTools, 'getLocalText').mockReturnValue('一二三四五六七');
  OrvRender._this = others as never;
  Object.assign(GameArgs.args, { autoCreateRole: 1 });
  onTestFinished(() => void Object.assign(GameArgs.args, { autoCreateRole: 0 }));
  logIn();
  expect(sent()).toContain('1.9 阿竹');
});

test('a new player whose line breaks on the way to the name, or there, gets in again, and sees the opening once', () => {
  vi.spyOn(StrTools, 'getLocalText').mockReturnValue('一二三四五六七');
  vi.spyOn(TplParser.getMe(), 'getRandomRoleName').mockReturnValue();
  Framework.instance!.setProperty('system.skipIS', 'false');
  const startFirstGuide = vi.fn(() => true);
  GamePlay.code = { loginScreens: { openMiniGame: () => false, setHasRole() {}, startFirstGuide } } as never;
  let areHere = false;
  vi.spyOn(LateTables.prototype, 'areHere', 'get').mockImplementation(() => areHere);
  vi.spyOn(TplParser.getMe(), 'parseLate').mockImplementation(() => {
    areHere = true;
  });
  for (const atlas of ['panels', 'folded']) loader.set(`res/atlas/ui/${atlas}.json`, 'atlas', []);
  let arrive = (): void => {};
  loader.fetcher = (_, done) => {
    arrive = () => done(new ArrayBuffer(8));
    return () => {};
  };

  logIn();
  mainLoop.step(16);
  tell('logicShowOffLine', null);
  arrive();
  expect([areHere, startFirstGuide.mock.calls.length]).toEqual([true, 0]);
  logIn();
  expect(startFirstGuide).toHaveBeenCalledOnce();
  // Its end.
  CreateRolePanel.getMe().openMe();
  sent();
  tell('logicShowOffLine', null);
  expect(sent()).toEqual(['to host:10']);
  const seen = () => others.alert.children.map(({ constructor: { name } }) => name);
  logIn();
  expect([seen(), startFirstGuide.mock.calls.length]).toEqual([['chuangjianjueseUI'], 1]);
  GamePlay.code = null;
});

test('a role that was asked for when the line broke is asked for again, unless it was made', () => {
  vi.spyOn(StrTools, 'getLocalText').mockReturnValue('一二三四五六七');
  OrvRender._this = others as never;
  logIn();
  const view = others.alert.children.find((child) => child instanceof chuangjianjueseUI) as chuangjianjueseUI;
  view.txtName.text = '阿竹';
  const breakAndComeBack = (...roles: stLoginRole[]): string[] => {
    tell('logicShowOffLine', null);
    sent();
    logIn(...roles);
    return sent().filter((what) => /^1\.[69]/.test(what));
  };
  expect(breakAndComeBack()).toEqual([]);
  view.btnCreate.click();
  expect([sent(), breakAndComeBack()]).toEqual([['1.9 阿竹'], ['1.9 阿竹']]);
  mainLoop.step(61_000);
  expect([breakAndComeBack(role('阿竹', 3, 9)), view.destroyed]).toEqual([['1.6 阿竹 9'], true]);
});
