/*
 * Plays the perks through from the host to the reward. A test puts abilities on `PfApi`, opens a
 * panel or receives a message, taps, waits for client and server to talk, and then compares
 * labels, messages and balances. `back` stands for the return from the host's pages, after which
 * panels look again at what was done there. `sendRpcNotice` goes round the buttons to try the
 * server's own refusals, while `game.player` acts on the server's side. Balances are compared as
 * differences, so what the player starts with does not matter.
 */
import { vi } from 'vitest';
import type { PerkRow } from '#game';
import { Data, EventBridge, JADE, RDBinder, SysRef } from '#game';
import { postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { Home } from '#test/walk/Home';
import { RecordSharePanel } from './RecordSharePanel';

/** A page has none of this: it plays a host that does. */
const host = (abilities: object): void => {
  // Defining the property rather than assigning it also works where the class has only a getter.
  // `configurable` lets a later call in the same test replace it, as when `deskAdded` goes from
  // false to true.
  for (const [name, value] of Object.entries(abilities))
    Object.defineProperty(PfApi.getMe(), name, { value, configurable: true, writable: true });
};
/**
 * The event tells the game that it is in front again; the 100 ms leave time for the messages that
 * follow from it.
 */
const back = (game: Game): void => {
  EventBridge.getMe().emit('sceneChange');
  game.wait(100);
};

test('a plain page offers none of the perks', (game) => {
  const { addDeskManager, gameClubManager, recordManager, sidebarManager, subscribeManager, wechatShareManager } =
    SysRef;
  const all = [addDeskManager, gameClubManager, recordManager, sidebarManager, subscribeManager, wechatShareManager];
  expect(all.map((perk) => perk.openMe())).toEqual(all.map(() => false));
  game.wait(100);
});

test('after the login the host’s own menu has a card of the game to share', (game) => {
  const titles: string[] = [];
  host({ offerInMenu: ({ title }: { title: string }) => titles.push(title) });
  game.receive('2.47');
  // One title in all, and not an empty one: the pattern `.` needs at least one character.
  expect(titles).toEqual([expect.stringMatching('.')]);
});

test('the day’s share is rewarded once', (game) => {
  const shares: unknown[] = [];
  host({ wxApp: true, showGameClub: true, shareGame: (card: object) => shares.push(card) });
  const club = game.open(SysRef.gameClubManager);
  const before = game.player.count(JADE);
  // Whoever comes back without having left from here has shared nothing.
  back(game);
  expect(game.sent('2.204')).toEqual([]);
  game.tap(club.btnOper);
  back(game);
  // Only the tap before this return makes it count as a share: the button now offers the reward.
  expect([shares.length, club.btnOper.label, club.shareTip.visible]).toEqual([1, '领取', true]);
  game.tap(club.btnOper);
  game.wait(100);
  expect([game.player.count(JADE) - before, club.btnOper.disabled]).toEqual([20, true]);
  // The button is disabled by now, so the second claim is sent without it. The server has to
  // refuse by itself, and the balance stays at 20 above the start.
  SysRef.sendRpcNotice('2.204', { operate: 0, taskid: 1 });
  game.wait(100);
  expect([game.player.count(JADE) - before, game.messages().at(-1)]).toEqual([20, '奖励已领取']);
});

test('friends are invited and rewarded on the page of the day’s share, too', (game) => {
  host({ wxApp: true, showGameClub: true, shareGame: () => true });
  const { listInvite } = game.open(SysRef.gameClubManager);
  game.tap(listInvite.cells[0], 'go');
  back(game);
  // Taken after the invitation has been told, so that the 50 can come only from the claim.
  const before = game.player.count(JADE);
  game.tap(listInvite.cells[0], 'get');
  game.wait(100);
  const [{ look }] = listInvite.cells as readonly PerkRow[];
  expect([game.player.count(JADE) - before, look?.progress, look?.state]).toEqual([50, [1, 1], 'got']);
});

test('where the host can share nothing, a tap is no invitation', (game) => {
  // `shareGame` is not given here, though the host says that it can share. Both ways to share are
  // tried, and the return after them must send neither an invitation nor a share.
  host({ canShare: true, wxApp: true, showGameClub: true });
  SysRef.wechatShareManager.share();
  game.tap(game.open(SysRef.gameClubManager).btnOper);
  back(game);
  expect([game.sent('28.95'), game.sent('2.204'), game.messages().at(-1)]).toEqual([[], [], '当前平台无法分享']);
});

test('tasks of the game club count what the host has seen', (game) => {
  // The host's answer holds this very array, so the entry pushed further down is part of what it
  // says the next time.
  const dataList = [{ dataType: { type: 4 }, value: 3 }];
  const allowed = { successInfo: { authSetting: { 'scope.gameClubData': true } } };
  host({
    wxApp: true,
    showGameClub: true,
    isEnoughLowestSDKVersion: true,
    gameClubActiveSend() {},
    getPrivacySetting: (answer: (told: object) => void) => answer({ code: 0, data: {} }),
    getSetting: (answer: (told: object) => void) => answer({ code: 0, data: allowed }),
    getGameClubData: (answer: (told: object) => void) => answer({ code: 0, data: { dataList } }),
  });
  const club = game.open(SysRef.gameClubManager);
  club.tabType.selectedIndex = 1;
  game.wait(100);
  // Type 4 with a value of 3 completes the first of six tasks in the client's eyes; type 6 adds a
  // second one later.
  expect(club.listTask.array.map(({ rwdCanGet }) => rwdCanGet)).toEqual([true, false, false, false, false, false]);
  // Back from the host's pages, it is counted again.
  dataList.push({ dataType: { type: 6 }, value: 1 });
  back(game);
  expect(club.listTask.array.filter(({ rwdCanGet }) => rwdCanGet)).toHaveLength(2);
  // The server believes its own service, not the client.
  SysRef.sendRpcNotice('2.204', { operate: 0, taskid: 3 });
  game.wait(100);
  expect(game.messages()).toContain('任务尚未完成');
  // Now the server has counted 3 for type 4 itself, and the claim that it has just refused goes
  // through.
  game.player.did('gameClub4', 3);
  SysRef.sendRpcNotice('2.204', { operate: 0, taskid: 3 });
  game.wait(100);
  expect(SysRef.gameClubManager.dayshareIsComplete(3)).toBe(true);
});

test('a host that answers late asks nothing of who has left the game club', (game) => {
  // Keeps the host's answers back until the test lets them go, after the panel has closed.
  const late: (() => void)[] = [];
  const asked: string[] = [];
  const ask = (name: string) => () => void asked.push(name);
  host({
    wxApp: true,
    showGameClub: true,
    isEnoughLowestSDKVersion: true,
    // `late.length` is read when the answer is let go, not when it is stored. In the first round
    // it is 1, so authorisation is needed and `privacy` could be asked; in the second it is 2, so
    // the way leads on to the settings, where `setting` could be asked.
    getPrivacySetting: (answer: (told: object) => void) =>
      late.push(() => answer({ code: 0, data: { needAuthorization: late.length === 1 } })),
    requirePrivacyAuthorize: ask('privacy'),
    getSetting: (answer: (told: object) => void) => answer({ code: 0, data: {} }),
    getGameClubData: (answer: (told: object) => void) => answer({ code: 1 }),
    navigateToSetting: ask('setting'),
  });
  for (let i = 0; i < 2; i++) {
    game.open(SysRef.gameClubManager).tabType.selectedIndex = 1;
    game.wait(100);
    SysRef.gameClubManager.closeMe();
    SysRef.gameClubManager.firstGetGameClubData = false;
    late.at(-1)?.();
  }
  // The 2 shows that the host was really asked in both rounds; without it the empty lists would
  // prove nothing.
  expect([late.length, asked, game.messages()]).toEqual([2, [], []]);
});

test('the game on the desktop brings its reward, and the offer goes', (game) => {
  // `add2Desktop` answers false, so the tap ends in a message. What turns the button to claiming
  // is `deskAdded`, looked at again after the return.
  host({ canAddDesk: true, deskAdded: false, add2Desktop: () => false });
  const desk = game.open(SysRef.addDeskManager);
  game.tap(desk.btnOper);
  expect(game.messages()).toEqual(['当前平台无法添加到桌面']);
  host({ deskAdded: true });
  back(game);
  expect(desk.btnOper.label).toBe('领取');
  game.tap(desk.btnOper);
  game.wait(100);
  expect([SysRef.vipServiceManager.rwdGot(1), SysRef.addDeskManager.isCanOpen]).toEqual([true, false]);
  game.closeRewards();
  // Whoever has taken it away may put it back, for nothing.
  host({ deskAdded: false });
  // The reward was taken before, so the panel offers the adding alone and hides the list of
  // rewards.
  const again = game.open(SysRef.addDeskManager);
  expect([again.btnOper.label, again.listRwd.visible]).toEqual(['添加到桌面', false]);
  host({ deskAdded: true });
  back(game);
  // With nothing left to claim, the panel closes by itself once the game is on the desktop again.
  expect(SysRef.addDeskManager.isOpen).toBe(false);
});

test('whoever follows the channel or keeps the game among favourites is rewarded once', (game) => {
  host({ canAddFav: true, canFollow: true });
  game.receive('28.96', {});
  const { favouriteManager, followManager } = SysRef;
  for (const perk of [favouriteManager, followManager]) {
    // Counted anew for each perk, or the second would show 100 instead of 50.
    const before = game.player.count(JADE);
    const { btnOper } = game.open(perk);
    game.tap(btnOper);
    game.wait(100);
    expect([game.player.count(JADE) - before, btnOper.disabled]).toEqual([50, true]);
    game.closeRewards();
    perk.closeMe();
  }
  // After their rewards the two part ways: favourites no longer open, following still does.
  expect([favouriteManager, followManager].map((perk) => perk.beforeOpen())).toEqual([false, true]);
});

test('the city has an entry for what the host offers', (game) => {
  const asked: string[] = [];
  host({ canFollow: true, canService: true, navi2Service: () => asked.push('service') });
  game.receive('28.96', {});
  game.receive('2.47');
  game.wait(1000);
  const entries = game.shown(SysRef.actEntranceManager).boxLT1.shown;
  const names = entries.map(({ name }) => name);
  // Other entries may stand beside these two; `btnAddFav` may not, since this host was not given
  // `canAddFav`.
  expect(names).toEqual(expect.arrayContaining(['btnFollow', 'btnService']));
  expect(names).not.toContain('btnAddFav');
  // `names` was mapped from `entries`, so a place in one is the same place in the other.
  entries[names.indexOf('btnService')].emit('click', {} as never);
  expect(asked).toEqual(['service']);
});

test('a phone number is bound by a code', (game) => {
  // Makes a host function that answers at once through its last argument, whatever comes before
  // it: `ok` calls back with true, `E1` with false and the code that the message then repeats.
  const answers =
    (told: string) =>
    (...args: unknown[]) =>
      (args.at(-1) as (ok: boolean, code: string) => void)(told === 'ok', told);
  host({ showBindPhone: true, getPhoneVeriCode: answers('ok'), veriPhone: answers('E1') });
  const panel = game.open(SysRef.bindPhoneManager);
  game.tap(panel.btnGetCode);
  game.type(panel.inPhoneNum, '13800000000');
  game.tap(panel.btnGetCode);
  // The first tap found no number and sent nothing; the second, with a number, sent the code and
  // locked the button. Reading the messages also empties them, so the next check sees only the
  // failure.
  expect([game.messages(), panel.btnGetCode.disabled]).toEqual([['请输入手机号', '验证码已发送'], true]);
  game.type(panel.inVeriCode, '1234');
  game.tap(panel.btnVerify);
  expect(game.messages()).toEqual(['验证失败：E1']);
  host({ veriPhone: answers('ok') });
  game.tap(panel.btnVerify);
  expect([panel.boxGetRwd.visible, panel.labPhone.text]).toEqual([true, '13800000000']);
  game.tap(panel.btnGetRwd);
  game.wait(100);
  expect(SysRef.vipServiceManager.rwdGot(107)).toBe(true);
});

test('a shared clip is rewarded, one that wasn’t shared is not', (game) => {
  // Takes the handler that the game gives to `onStop`, so that the test can end the recording when
  // it likes.
  let stopped = (_result: object): void => {};
  let code = 1;
  const recorder = {
    start() {},
    stop() {},
    onStart() {},
    onStop(handler: typeof stopped) {
      stopped = handler;
    },
  };
  // `code` is read at each share: the same function fails with 1 at first and succeeds once it is
  // 0.
  host({ recorder, shareVideo: (_path: string, done: (told: object) => void) => done({ code }) });
  game.tap(game.open(SysRef.recordManager).btnRecord);
  stopped({ videoPath: 'a' });
  game.wait(1000);
  const { btnShare: share } = game.shown(RecordSharePanel.getMe());
  game.tap(share);
  expect(game.sent('28.95')).toEqual([]);
  code = 0;
  game.tap(share);
  game.wait(100);
  expect(SysRef.vipServiceManager.rwdGotNum(112)).toBe(1);
});

test('what was paid in a cycle is rewarded tier by tier, each once', (game) => {
  // Claims without the panel and returns the last message, which is how the server's refusals are
  // told apart.
  const claim = (getindex: number) => {
    SysRef.sendRpcNotice('28.103', { getindex });
    game.wait(100);
    return game.messages().at(-1);
  };
  const [tier] = game.open(SysRef.zshlManager).listTask.array;
  expect(claim(tier.tpl.id)).toBe('尚未达成条件');
  game.player.paid(1);
  game.wait(100);
  const paid = SysRef.zshlManager.rechargeRMB;
  // One payment counts for both: it reaches the first tier of the cycle and is also the whole sum
  // of the day.
  expect([paid >= tier.tpl.reqRMB, SysRef.drflManager.dayRMB]).toEqual([true, paid]);
  claim(tier.tpl.id);
  expect(claim(tier.tpl.id)).toBe('奖励已领取');
});

test('who has paid on a new server sees after the next login that rewards wait', async (game) => {
  // Set on the prototype, so that it holds for any `Data` object the next login may bring. It
  // would outlive the test as well, hence the restoring at the end.
  const day = vi.spyOn(Data.prototype, 'openSrvDay', 'get').mockReturnValue(2);
  game.player.paid(1);
  await game.changeDevice();
  game.wait(5000);
  expect(RDBinder.isOn(417)).toBe(true);
  day.mockRestore();
});

test('what was paid for and never claimed comes by mail, once', (game) => {
  // A new server.
  Object.defineProperty(game.player, 'serverDay', { value: 2, configurable: true });
  game.player.paid(1);
  // Removes the object's own property, which `configurable` allows, so that the class's own day
  // counts again while eight days go by.
  Reflect.deleteProperty(game.player, 'serverDay');
  game.wait(8 * 24 * 3_600_000);
  const mails = postOf(game.player).of(game.player);
  // Mails without items are left out, so what is counted brings rewards: each title once, however
  // many midnights have passed.
  const titles = mails.filter(({ items }) => items.length).map(({ title }) => title);
  expect(['至尊好礼', '首日返利'].map((title) => titles.filter((each) => each === title).length)).toEqual([1, 1]);
});

test('the channel’s shop has an entry while it is open, which leads there', (game) => {
  const opened: string[] = [];
  const isPfStoreAv = (answer: (reply: object) => void) => answer({ status: 200 });
  host({ isPfStoreAv, showPFStore: () => opened.push('shop') });
  game.receive('2.47');
  game.wait(100);
  // Read only after the wait, when the answer with status 200 has had time to bring the entry.
  const { boxLT1 } = SysRef.actEntranceManager.uiLoader!.view!;
  const entry = boxLT1.getChildByName('btnPfStore')!;
  expect(entry.visible).toBe(true);
  entry.emit('click', null as never);
  expect(opened).toEqual(['shop']);
});

test('who streams is paid for what they do meanwhile, once a day', (game) => {
  const { liveTaskManager } = SysRef;
  expect(liveTaskManager.openMe()).toBe(false);
  host({ showLive: true });
  const panel = game.open(liveTaskManager);
  const counts = () => panel.listTask.array.map(({ ins }) => ins.nVal);
  game.player.did('arenaFight', 2);
  game.wait(100);
  // Fights before the stream has started count for none of the four tasks.
  expect(counts()).toEqual([0, 0, 0, 0]);
  game.tap(panel.btnLive);
  game.player.did('arenaFight', 2);
  game.player.did('towerFight');
  game.wait(100);
  // Sorted, so that the order of the rows does not matter; two arena fights give the 2.
  expect([panel.btnLive.label, ...counts().sort()]).toEqual(['结束直播', 0, 1, 1, 2]);
  const before = game.player.count(JADE);
  game.tap(panel.listTask.getCell(0)!, 'get');
  game.wait(200);
  game.closeRewards();
  expect([game.sent('9.11'), game.player.count(JADE) - before]).toEqual([[{ theindex: 67628001 }], 10]);
  expect(panel.listTask.array.filter(({ hasGet }) => hasGet).length).toBe(1);
  game.tap(panel.btnLive);
  game.player.did('summonTimes', 10);
  game.wait(100);
  // Ten summons after the stream has stopped add nothing: the highest count is still the arena's
  // 2.
  expect(Math.max(...counts())).toBe(2);
});

test('all entries that a channel brings to the city lead somewhere', (game) => {
  const left: string[] = [];
  host({
    wxApp: true,
    showLive: true,
    showBindPhone: true,
    canShare: true,
    canAddDesk: true,
    canAddSideBar: 1,
    checkPhoneVerified() {},
    isPfStoreAv: (answer: (reply: object) => void) => answer({ status: 200 }),
    showPFStore: () => left.push('btnPfStore'),
    showSvipPrivilege: () => left.push('btnSvip'),
  });
  game.receive('2.47');
  SysRef.svipManager.showMe();
  SysRef.sendCall('perksChanged', null);
  game.wait(100);
  const home = new Home();
  const dead: string[] = [];
  const { boxLT1 } = SysRef.actEntranceManager.uiLoader!.view!;
  // `filter` makes a list of its own, so entries that come or go through a click do not upset the
  // loop.
  const entries = boxLT1.children.filter(({ visible }) => visible);
  for (const entry of entries) {
    const before = left.length;
    entry.emit('click', null as never);
    game.wait(100);
    // An entry is alive if its click opened a panel or reached the host, which makes `left`
    // longer. Shop and privileges take the second way, hence the 2 at the end.
    if (!home.others.length && left.length === before) dead.push(entry.name);
    // Without this, a panel still open would make the next entry look alive.
    home.closeOthers();
  }
  game.messages();
  expect([left.length, dead]).toEqual([2, []]);
});
