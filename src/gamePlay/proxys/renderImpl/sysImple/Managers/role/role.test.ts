import { vi } from 'vitest';
import { debugOverlay, sounds } from '#engine';
import { MessageBox, MyLogicData, RDBinder, RDType, SysRef, vipText } from '#game';
import { guildsOf } from '#sample';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { nameFault } from '#src/game/orv/login/business/nameFault';
import { TokenLoginView } from '#src/game/orv/login/view/TokenLoginView';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { expect, join, test } from '#test';
import { Client } from '#test/Client';
import { DelAccountTip } from './DelAccountTip';
import { PrivacyViewManager } from './PrivacyViewManager';
import { RenamePanel } from './RenamePanel';

const Relation = { FRIEND: 0, APPLICANT: 2 };
const Arena = { INFO: 0, FIGHT: 2, DETAIL: 3 };
/** Of rankings. */
const TOWER = 4;
/** Of "31.140": somebody is asked into a team. */
const TEAM_UP = 8;

test('the first new name is free, the next one takes a card, and without one the shop is near', (game) => {
  const settings = game.open(SysRef.roleInfoManager);
  const rename = (name: string) => {
    game.tap(settings.btnRename);
    const dialog = game.shown(RenamePanel.getMe());
    game.type(dialog.txtName, name);
    game.tap(dialog.btnDone);
    return dialog;
  };
  expect(rename('听钟人').labFree.visible).toBe(true);
  expect([settings.labName.text, MyLogicData.name, RenamePanel.getMe().isOpen]).toEqual(['听钟人', '听钟人', false]);
  expect(rename('敲钟人').labFree.visible).toBe(false);
  expect(game.shown(MessageBox.getMe()).htmlMsg.plainText).toContain('改名玉牒不足');
  expect([settings.labName.text, game.player.name]).toEqual(['听钟人', '听钟人']);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  game.player.gain('209005_1');
  game.tap(game.shown(RenamePanel.getMe()).btnDone);
  expect([settings.labName.text, game.player.count(209005)]).toEqual(['敲钟人', 0]);
});

test('who changes their mind while the channel checks a name keeps the old one, and the card', (game) => {
  const answers: (() => void)[] = [];
  PfApi.getMe().checkContentSensitive = (text, answer) => void answers.push(() => answer(false, text));
  game.player.gain('209005_1');
  const settings = game.open(SysRef.roleInfoManager);
  // The first new name is free.
  for (const [name, button] of [
    ['听钟人', 'btnDone'],
    ['敲钟人', 'btnCancel'],
  ] as const) {
    game.tap(settings.btnRename);
    const dialog = game.shown(RenamePanel.getMe());
    game.type(dialog.txtName, name);
    game.tap(dialog.btnDone);
    game.tap(dialog[button]);
    for (const answer of answers.splice(0)) answer();
    game.wait(100);
  }
  expect([game.player.name, game.player.count(209005)]).toEqual(['听钟人', 1]);
});

test('names that can not be sent', () => {
  const faults = { '': 2212, 听钟: 0, '听*': 1533, 一二三四五六七八九十: 0, 一二三四五六七八九十一: 461 };
  for (const [name, fault] of Object.entries(faults)) expect([name, nameFault(name, 100, 100)]).toEqual([name, fault]);
  expect(nameFault('wwww', 101, 100)).toBe(461);
  expect([vipText(10), vipText(12)]).toEqual(['V10', 'SV2']);
});

test('where new names are forbidden, the reason shows instead', (game) => {
  GameArgs.args = { ...GameArgs.args, forbidRename: '合服期间暂停改名' };
  game.tap(game.open(SysRef.roleInfoManager).btnRename);
  expect([game.messages(), RenamePanel.getMe().isOpen]).toEqual([['合服期间暂停改名'], false]);
});

test('sounds are switched one by one, and the looks stay as they were', (game) => {
  const settings = game.open(SysRef.roleInfoManager);
  game.tap(settings.checkMusic);
  game.tap(settings.checkSound);
  expect(game.sent('2.27')).toMatchObject([
    { dwUserConfig: 16, headId: 1, bodyId: 1 },
    { dwUserConfig: 0, headId: 1, bodyId: 1 },
  ]);
  expect([settings.checkMusic.selected, settings.checkSound.selected, sounds.soundVolume]).toEqual([false, false, 0]);
});

test('sounds are silent as soon as the player wants it, however slow the line is', (game) => {
  const { checkSound } = game.open(SysRef.roleInfoManager);
  vi.spyOn(game.player, 'send').mockImplementation(() => {});
  game.tap(checkSound);
  expect(sounds.soundVolume).toBe(0);
});

test('an answer to an earlier tap takes no later one back', (game) => {
  const { checkMusic } = game.open(SysRef.roleInfoManager);
  const send = game.player.send.bind(game.player);
  const answers: (() => void)[] = [];
  vi.spyOn(game.player, 'send').mockImplementation((...told) => void answers.push(() => send(...told)));
  for (let i = 0; i < 2; i++) game.tap(checkMusic);
  game.wait(100);
  answers.shift()?.();
  game.wait(20);
  expect(checkMusic.selected).toBe(true);
  game.tap(checkMusic);
  game.wait(100);
  for (const answer of answers) answer();
  game.wait(100);
  expect(checkMusic.selected).toBe(false);
});

test('a setting that is changed before the last one was answered takes that one along', (game) => {
  const { roleInfoManager } = SysRef;
  roleInfoManager.AutoSaf = true;
  roleInfoManager.changeSetting('chatframeid', 2);
  expect(game.sent('2.27')).toMatchObject([{ autosellconfig: 1 }, { autosellconfig: 1, chatframeid: 2 }]);
  game.wait(100);
  expect(roleInfoManager.AutoSaf).toBe(true);
});

test('the city is chosen by its province', (game) => {
  const settings = game.open(SysRef.roleInfoManager);
  game.tap(settings.btnArrow2);
  expect(game.messages()).toEqual(['请先选择省份']);
  game.tap(settings.btnArrow1);
  game.tap(settings.listProvince.cells[4]);
  game.tap(settings.listCity.cells[1]);
  expect(game.sent('2.27')).toMatchObject([{ dwTalkConfig: 6 }]);
  expect([settings.labProvince.text, settings.labCity.text, settings.boxCity.visible]).toEqual(['广东', '深圳', false]);
  game.tap(settings.btnArrow1);
  game.tap(settings.listProvince.cells[4]);
  expect([settings.boxProvince.visible, settings.boxCity.visible]).toEqual([false, true]);
  game.tap(settings.btnArrow1);
  game.tap(settings.listProvince.cells[3]);
  game.tap(settings.checkMusic);
  expect(game.sent('2.27').at(-1)).toMatchObject({ dwTalkConfig: 6 });
});

test('whoever is choosing a city keeps their province while other things are told', (game) => {
  const settings = game.open(SysRef.roleInfoManager);
  game.tap(settings.btnArrow1);
  game.tap(settings.listProvince.cells[4]);
  game.receive('29.23', { mywintime: 3 });
  game.tap(settings.checkSound);
  expect([settings.labWin.text, settings.labProvince.text]).toEqual(['切磋胜：3', '广东']);
  game.tap(settings.listCity.cells[1]);
  expect(settings.labCity.text).toBe('深圳');
});

test('ten quick taps show how well the game runs', (game) => {
  const { statToggle } = game.open(SysRef.roleInfoManager);
  for (let i = 0; i < 9; i++) game.tap(statToggle);
  game.wait(600);
  game.tap(statToggle);
  expect(debugOverlay.statsVisible).toBe(false);
  for (let i = 0; i < 9; i++) game.tap(statToggle);
  expect(debugOverlay.statsVisible).toBe(true);
  debugOverlay.statsVisible = false;
});

test('an account is deleted only after the player has agreed and confirmed, and leaves its guild to another', (game) => {
  const mate = join(game, '灯下客');
  const guilds = guildsOf(game.player);
  const guild = guilds.found(game.player, '听雨楼', '');
  guilds.admit(guild, mate.player);
  let reloads = 0;
  PfApi.getMe().reloadGame = () => void reloads++;
  GameArgs.args = { ...GameArgs.args, canDelID: true, urlLogoff: '/api/logoff' };
  game.tap(game.open(SysRef.roleInfoManager).btnDelAccount);
  const dialog = game.shown(DelAccountTip.getMe());
  game.tap(dialog.btnDel);
  expect([game.messages(), MessageBox.getMe().isOpen]).toEqual([['请先阅读并勾选注销须知'], false]);
  game.tap(dialog.cAgree);
  game.tap(dialog.btnDel);
  const { btnCancel, btnSure } = game.shown(MessageBox.getMe());
  // A second tap at the same place must not confirm.
  const finger = dialog.btnDel.localToGlobal(dialog.btnDel.width / 2, dialog.btnDel.height / 2);
  expect(btnSure.globalToLocal(finger.x, finger.y).x).toBeLessThan(0);
  game.tap(btnCancel);
  expect(reloads).toBe(0);
  GameArgs.args = { ...GameArgs.args, urlLogoff: '/api/created' };
  game.tap(dialog.btnDel);
  game.confirm();
  game.wait(100);
  expect([game.messages(), reloads]).toEqual([['注销还没有得到确认，请重新登录查看'], 0]);
  GameArgs.args = { ...GameArgs.args, urlLogoff: '/api/logoff' };
  game.tap(dialog.btnDel);
  game.confirm();
  game.wait(100);
  expect(reloads).toBe(1);
  expect([guild.master?.id, guild.members.size]).toEqual([`${mate.player.id}`, 1]);
});

test('nobody deletes an account that isn’t theirs', async () => {
  const { network } = await Client.start();
  const ask = (sign: string) => network.services.answer('/api/logoff', JSON.stringify({ openID: 'tester', sign }));
  expect([ask(''), ask('guess'), ask(LoginInfo.sign)]).toEqual(['{"code":404}', '{"code":404}', '{"code":200}']);
});

test('a document that can’t be had stays empty, and comes at the next opening', (game) => {
  const view = PrivacyViewManager.getMe();
  vi.spyOn(SimAPI, 'reportFailure').mockReturnValue();
  GameArgs.args = { ...GameArgs.args, urlGetGlasa: '/api/nowhere', convertHTML: true, 隐私政策: 'privacy.html' };
  view.openPanel('隐私政策');
  game.wait(100);
  const { panelAgeTip } = game.shown(view).boxAgeTip.nodes;
  expect(panelAgeTip.nodes.labAgeTip.plainText).toBe('');
  GameArgs.args = { ...GameArgs.args, urlGetGlasa: '/api/document' };
  view.closeMe();
  view.openPanel('隐私政策');
  game.wait(100);
  expect(panelAgeTip.nodes.labAgeTip.plainText).toContain('我们收集什么');
  expect(game.warnings()).toEqual([expect.stringContaining('[404]')]);
});

test('documents show as text or as pictures', (game) => {
  const view = PrivacyViewManager.getMe();
  view.openPanel('');
  expect(view.isOpen).toBe(false);
  GameArgs.args = { ...GameArgs.args, urlGetGlasa: '/api/document', convertHTML: true, 隐私政策: 'privacy.html' };
  view.openPanel('隐私政策');
  game.wait(100);
  const box = game.shown(view).boxAgeTip;
  expect(box.nodes.panelAgeTip.nodes.labAgeTip.plainText).toContain('我们收集什么');
  view.closeMe();
  GameArgs.args = { ...GameArgs.args, privacyImg: 'frame_1.png,,frame_2.png' };
  view.openPanel('隐私政策');
  const { panelAgeImg, panelAgeTip } = game.shown(view).boxAgeTip.nodes;
  expect([panelAgeImg.nodes.vBoxAgeImg.children.length, panelAgeTip.visible]).toEqual([2, false]);
});

test('a server without a name of its own is called as in the list of servers', (game) => {
  LoginInfo.srvCfg = { ...LoginInfo.srvCfg!, name: '', id: 7, mpf: '1' };
  expect(game.open(SysRef.roleInfoManager).labServer.text).toBe('雾泽7服');
});

test('another server is another game: a new role begins from nothing, and the old one is found again', async (game) => {
  const old = game.player;
  const choose = async (name: string): Promise<void> => {
    const settings = game.open(SysRef.roleInfoManager);
    game.tap(settings.labServer);
    // Those where the account has no role yet are only there.
    game.tap(settings.btnRec);
    game.tap(settings.listSrvs.cells[settings.listSrvs.array.findIndex((server) => server.name === name)]);
    await game.restart();
  };
  const robot = game.player.robots[0].name;
  game.player.gain('701002_100');
  await choose('九山');
  expect([LoginInfo.srvName, game.player === old, game.player.robots[0].name === robot]).toEqual([
    '九山',
    false,
    false,
  ]);
  expect([`${MyLogicData.data.OnlyId}`, LoginInfo.loginRole]).toEqual([`${game.player.id}`, game.player.name]);
  await choose('雾泽');
  expect([LoginInfo.srvName, game.player === old]).toEqual(['雾泽', true]);
  const [{ head, level }] = TokenLoginView.loginHis!.data;
  expect([head, level]).toEqual([SysRef.roleInfoManager.portrait, MyLogicData.getLevel()]);
});

test('the settings list the servers as they are now, not as they were at the login', (game) => {
  const { loginHis } = TokenLoginView;
  const [{ level = 0 }] = loginHis!.data;
  TokenLoginView.loginHis = { ...loginHis!, data: [{ ...loginHis!.data[0], level: level + 1 }] };
  const settings = game.open(SysRef.roleInfoManager);
  game.tap(settings.labServer);
  game.wait(100);
  expect(settings.listSrvs.array.map((server) => server.level)).toEqual(loginHis!.data.map((server) => server.level));
});

test('nobody takes the name of somebody else, of a robot, one that looks the same, or that of the operators', (game) => {
  const mate = join(game, '灯下客');
  const { name } = game.player;
  game.tap(game.open(SysRef.roleInfoManager).btnRename);
  const dialog = game.shown(RenamePanel.getMe());
  for (const taken of [
    mate.player.name,
    game.player.robots[0].name,
    '灯下客 ',
    '灯下\u200B客',
    '\u200B\u200B',
    '\u3164\u3164',
    '小gm',
    '小ＧＭ',
    '客\u200B服',
    '客 服',
  ]) {
    dialog.txtName.text = '';
    game.type(dialog.txtName, taken);
    game.tap(dialog.btnDone);
    expect([taken, game.player.name]).toEqual([taken, name]);
  }
});

test('who has deleted their account waits for no answer, and stands on no ladder', (game) => {
  const [mate, witness] = ['灯下客', '归舟'].map((name) => join(game, name));
  const { player } = game;
  const guild = guildsOf(player).found(player, '听雨楼', '');
  guild.rule = { asks: true, level: 0, power: 0 };
  mate.ask('6.6', { clanID: guild.id });
  mate.ask('10.3', { btType: Relation.FRIEND, szName: player.name, dwOnlyId: player.id });
  mate.ask('31.140', { eType: TEAM_UP, parm1: player.id });
  mate.ask('16.6', { querytype: Arena.INFO });
  const { botid, onlyid } = mate.heard('16.7').at(-1)!.targets![0];
  mate.ask('16.6', { querytype: Arena.FIGHT, onlyid: botid || onlyid });
  game.wait(1100);
  const traces = () => {
    witness.ask('16.6', { querytype: Arena.DETAIL, onlyid: mate.player.id });
    witness.ask('16.1', { _type: TOWER });
    const ranks = witness.heard('16.2').at(-1)!.info!;
    return [
      RDBinder.isOn(RDType.CLAN_APPLY),
      RDBinder.isOn(RDType.TEAM_ARENA_HALL),
      SysRef.friendManager.listOf(Relation.APPLICANT).length > 0,
      !witness.heard('16.12').at(-1)!.thecode,
      ranks.some(({ szName }) => szName === '灯下客'),
    ];
  };
  expect(traces()).toEqual([true, true, true, true, true]);
  mate.end();
  game.wait(1100);
  expect(traces()).toEqual([false, false, false, false, false]);
});
