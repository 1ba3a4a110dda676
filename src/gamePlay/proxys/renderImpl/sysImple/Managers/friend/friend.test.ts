/*
 * Tests friends from both ends. Some tests play through the panels against the sample server, with
 * robots or a second player who joins; others feed messages in with `game.receive` and check what
 * the client shows or sends. Where the way to a friendship doesn't matter, `relationsOf` sets the
 * ties directly. The waits are part of the tests, since robots answer only after some seconds.
 */
import { RDBinder, SysRef, WealthType } from '#game';
import type { stRelationInfo } from '#netData';
import { postOf, relationsOf } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { FriendAddPanel } from './FriendAddPanel';
import { RelationType } from './RelationType';

const { APPLICANT, BLOCKED, FRIEND, GIFT } = RelationType;
/**
 * `more` is spread last, so it replaces the defaults: `person(4, { dwLevel: 90 })` is online with
 * level 90.
 */
const person = (dwOnlyId: number, more: Partial<stRelationInfo> = {}): Partial<stRelationInfo> => ({
  dwOnlyId,
  szName: `道友${dwOnlyId}`,
  dwLevel: 10,
  headId: 1,
  btState: 1,
  ...more,
});
/**
 * Ids run on from `first`: `people(3)` has 1, 2 and 3, `people(1, 9)` only 9.
 */
const people = (count: number, first = 1) => Array.from({ length: count }, (_, i) => person(first + i));
const list = (game: Game, btType: number, friendlist: Partial<stRelationInfo>[]) =>
  game.receive('10.2', { btType, friendlist });

test('a stranger becomes a friend: found, asked, greeted with a gift, and let go', (game) => {
  const { btnAddFriend, btnDelFriend, btnMeet, listFriends } = game.open(SysRef.friendManager);
  // Nobody is there yet: the empty list leads on, too.
  game.tap(btnMeet);
  expect(FriendAddPanel.getMe().isOpen).toBe(true);
  FriendAddPanel.getMe().closeMe();
  game.wait(500);
  game.tap(btnAddFriend);
  const { btnAdd, inputName, listRecFriends } = game.shown(FriendAddPanel.getMe());
  const [robot] = game.player.robots;
  game.type(inputName, robot.name);
  game.tap(btnAdd);
  expect(listRecFriends.array.map(({ dwOnlyId }) => Number(dwOnlyId))).toEqual([robot.id]);
  game.tap(listRecFriends.cells[0], 'btnAdd');
  const ask = listRecFriends.cells[0].nodes.btnAdd;
  expect([ask.disabled, ask.label]).toEqual([true, '已递名帖']);
  // Longer than a robot thinks: 4 seconds and up to 8 more.
  game.wait(13_000);
  expect(game.messages()).toEqual(['名帖已递上，等对方点头', `${robot.name}已成为你的道友`]);
  // The same search now finds a friend, whom the player can't ask again.
  game.tap(btnAdd);
  expect(listRecFriends.cells[0].nodes.btnAdd.disabled).toBe(true);
  FriendAddPanel.getMe().closeMe();
  game.wait(500);
  game.tap(listFriends.cells[0], 'btnGive');
  // No gift from this robot waits, so its thanks come with the first plan and bring 10 points.
  game.wait(13_000);
  const points = game.player.count(WealthType.FRIEND_POINT);
  game.tap(listFriends.cells[0], 'btnTake');
  expect(game.player.count(WealthType.FRIEND_POINT) - points).toBe(10);
  game.wait(3000);
  SysRef.friendManager.openMe();
  game.tap(btnDelFriend);
  game.tap(listFriends.cells[0], 'btnPart');
  game.confirm();
  expect(listFriends.array).toEqual([]);
  // Who makes up again is no new friend.
  const met = game.player.done('friendCount');
  // The friendship is made anew, but the pair is already in `_met`, so the list grows to one and
  // the count stays.
  SysRef.sendRpcNotice('10.3', { btType: FRIEND, dwOnlyId: robot.id });
  game.wait(13_000);
  expect([listFriends.array.length, game.player.done('friendCount')]).toEqual([1, met]);
});

test('two players become friends, one sends gifts on two days while the other is away, and each sees when the other goes', (game) => {
  const mate = join(game, '夜行人');
  const { friendManager } = SysRef;
  const { listApp, listFriends, tabFriendFunc } = game.open(friendManager);
  // The one asked is a player and no robot: the request goes on their list at once and waits for
  // an answer.
  mate.ask('10.3', { btType: FRIEND, szName: game.player.name, dwOnlyId: game.player.id });
  game.wait(100);
  expect(RDBinder.isOn(800000)).toBe(true);
  tabFriendFunc.selectedIndex = 1;
  game.tap(listApp.cells[0], 'btnAgree');
  tabFriendFunc.selectedIndex = 0;
  game.wait(100);
  // A function, so that each check reads the cell as it is then.
  const shown = () => listFriends.cells[0].nodes;
  expect([shown().labName.text.includes('夜行人'), shown().labOffT.text]).toEqual([true, '在线']);
  // `_befriend` sends its event to both sides, so the one who asked hears of it too.
  expect(mate.heard('10.27').some(({ szName }) => szName === game.player.name)).toBe(true);

  // The mate is online for these three hours. The one minute shown below therefore counts from
  // when they left, not from their login.
  game.wait(3 * 3_600_000);
  mate.leave();
  game.wait(2000);
  expect(shown().labOffT.text).toBe('1分钟前');
  game.tap(listFriends.cells[0], 'btnGive');
  // A new day clears `given`; without it the second gift to the same friend would be skipped.
  game.wait(86_400_000);
  SysRef.sendRpcNotice('10.4', { onlyids: [mate.player.id] });
  game.wait(100);
  mate.enter();
  const points = mate.player.count(WealthType.FRIEND_POINT);
  mate.ask('10.5', { onlyids: [game.player.id] });
  // The first request takes both gifts and deletes the entry, so this one finds nothing: 20
  // points, not 40.
  mate.ask('10.5', { onlyids: [game.player.id] });
  expect(mate.player.count(WealthType.FRIEND_POINT) - points).toBe(20);

  mate.ask('10.23', { btType: FRIEND, szName: game.player.name, dwOnlyId: game.player.id });
  game.wait(100);
  expect(friendManager.isRelation(mate.player.id)).toBe(false);
});

test('an open list shows how friends grow and what they are called now, and two who part at once hear nothing odd', (game) => {
  const mate = join(game, '夜行人');
  const { player } = mate;
  // Goes past `Bonds`, so there is no request to answer first.
  relationsOf(player).befriend(player, game.player);
  const { listFriends } = game.open(SysRef.friendManager);
  const power = Number(listFriends.array[0].dwFightScore);
  for (const { cardonlyid } of player.fighters) player.updateHero({ cardonlyid, lev: 240 });
  mate.ask('2.55', { newname: '晚归人' });
  // Nobody touches the open panel meanwhile: it has to catch up with the new power and name by
  // itself.
  game.wait(12_000);
  expect([Number(listFriends.array[0].dwFightScore) > power, listFriends.cells[0].nodes.labName.text]).toEqual([
    true,
    expect.stringContaining(player.name),
  ]);
  // Clears away earlier messages, so that only those of the parting are compared.
  game.messages();
  const part = { btType: FRIEND, szName: '' };
  mate.ask('10.23', { ...part, dwOnlyId: game.player.id });
  // By now the friendship is gone. `remove` then just sends the list again, without a second
  // event, which leaves one message.
  SysRef.sendRpcNotice('10.23', { ...part, dwOnlyId: player.id });
  game.wait(100);
  expect([game.messages(), listFriends.array]).toEqual([[`你与${player.name}已不再是道友`], []]);
});

test('a gift stays when its giver is no friend any more', (game) => {
  const mate = join(game, '夜行人');
  relationsOf(game.player).befriend(game.player, mate.player);
  mate.ask('10.4', { onlyids: [game.player.id] });
  // Parting leaves `gifts` alone, and `takeFrom` doesn't ask whether the giver is still a friend.
  mate.ask('10.23', { btType: FRIEND, szName: game.player.name, dwOnlyId: game.player.id });
  game.wait(100);
  const { listGifts, tabFriendFunc } = game.open(SysRef.friendManager);
  tabFriendFunc.selectedIndex = 2;
  const points = game.player.count(WealthType.FRIEND_POINT);
  game.tap(listGifts.cells[0], 'btnOper');
  expect(game.player.count(WealthType.FRIEND_POINT) - points).toBe(10);
});

test('a gift comes by mail when its giver is gone for good', (game) => {
  const mate = join(game, '夜行人');
  relationsOf(game.player).befriend(game.player, mate.player);
  mate.ask('10.4', { onlyids: [game.player.id] });
  // `Circle.all` leaves out people without an account, so the gift could no longer be listed.
  // `leave` takes it off the list and mails its points instead.
  mate.end();
  const [letter] = postOf(game.player)
    .of(game.player)
    .filter(({ title }) => title === '道友的心意');
  expect(letter.items).toMatchObject([{ itemid: 701_000 + WealthType.FRIEND_POINT, itemcount: 10 }]);
});

test('thanks for a gift wait until the gift before has been taken', (game) => {
  const { player } = game;
  const [robot] = player.robots;
  const relations = relationsOf(player);
  relations.befriend(player, robot);
  // This gift is in the way of the robot's thanks.
  relations.of(player).gifts.set(`${robot.id}`, 1);
  const points = player.count(WealthType.FRIEND_POINT);
  SysRef.sendRpcNotice('10.4', { onlyids: [robot.id] });
  // The plan comes due, finds the old gift still there and plans itself again.
  game.wait(15_000);
  // The first round takes the old gift and leaves time for the thanks, the second takes those: 10
  // and 10 points.
  for (let i = 0; i < 2; i++) {
    SysRef.sendRpcNotice('10.5', { onlyids: [robot.id] });
    game.wait(15_000);
  }
  expect(player.count(WealthType.FRIEND_POINT) - points).toBe(20);
});

test('gifts go to those who have none, as long as the day allows', (game) => {
  const { btnSendAllGift } = game.open(SysRef.friendManager);
  list(game, FRIEND, people(30));
  // Friends 1 to 18 have their gift. A limit of 20 leaves two, which go to 19 and 20 although ten
  // more have none.
  const sentToday = Array.from({ length: 18 }, (_, i) => i + 1);
  game.receive('10.7', { onlyids: sentToday, Recieve: 0 });
  game.tap(btnSendAllGift);
  expect(game.sent('10.4')).toEqual([{ onlyids: [19, 20] }]);
  game.wait(50);
  game.receive('10.7', { onlyids: [...sentToday, 19, 20], Recieve: 0 });
  game.tap(btnSendAllGift);
  expect([game.sent('10.4'), game.messages()]).toEqual([[], ['今日赠送次数已用完']]);
});

test('gifts are taken until the day has had enough', (game) => {
  const { friendManager } = SysRef;
  game.open(friendManager);
  list(game, GIFT, people(7));
  // Seven gifts wait, but 18 of 20 are taken, so only the first two are asked for.
  game.receive('10.7', { onlyids: [], Recieve: 18 });
  expect(RDBinder.isOn(800001)).toBe(true);
  friendManager.checkGetAllGift();
  expect(game.sent('10.5')).toEqual([{ onlyids: [1, 2] }]);
  game.wait(50);
  game.receive('10.7', { onlyids: [], Recieve: 20 });
  friendManager.checkGetAllGift();
  expect([game.messages(), RDBinder.isOn(800001)]).toEqual([['今日领取次数已用完'], false]);
});

test('a friend’s own buttons tell when the day has had enough gifts, too', (game) => {
  const { player } = game;
  const relations = relationsOf(player);
  const [robot] = player.robots;
  relations.befriend(player, robot);
  const own = relations.of(player);
  own.gifts.set(`${robot.id}`, 1);
  own.taken = 20;
  // Twenty others fill the day's limit. The friend, robot 0, isn't among them, so giving fails
  // because of the limit and not because they already have a gift.
  for (const { id } of player.robots.slice(1, 21)) own.given.add(`${id}`);
  const { listFriends } = game.open(SysRef.friendManager);
  // The ties are changed by hand here, which tells the client nothing, so it has to ask for the
  // list.
  const askGifts = () => {
    SysRef.sendRpcNotice('10.1', { btType: GIFT });
    game.wait(500);
  };
  askGifts();
  game.messages();
  game.tap(listFriends.cells[0], 'btnTake');
  own.gifts.clear();
  askGifts();
  game.tap(listFriends.cells[0], 'btnGive');
  expect(game.messages()).toEqual(['今日领取次数已用完', '今日赠送次数已用完']);
});

test('who is there stands first, then the highest level', (game) => {
  const { listFriends } = game.open(SysRef.friendManager);
  const levels = [
    [1, 50, 1],
    [2, 99, 0],
    [3, 80, 1],
  ];
  list(
    game,
    FRIEND,
    levels.map(([id, dwLevel, btState]) => person(id, { dwLevel, btState })),
  );
  const shown = () => listFriends.array.map(({ dwLevel }) => dwLevel);
  // 80 and 50 are online; 99 is the highest level but offline, so it comes last.
  expect(shown()).toEqual([80, 50, 99]);
  // Nobody moves under the finger.
  game.wait(2000);
  SysRef.friendManager.updateFriendOnlineState(3, 0);
  // Sorted anew, an online friend of level 90 would stand first; in the open list they join at the
  // end.
  game.receive('10.8', { friendinfo: { ...person(4, { dwLevel: 90 }), btType: FRIEND } });
  expect(shown()).toEqual([80, 50, 99, 90]);
});

test('applicants light the way to them, and all can be let in at once', (game) => {
  const { btnAgree, listApp, tabFriendFunc } = game.open(SysRef.friendManager);
  list(game, APPLICANT, people(2));
  expect([RDBinder.isOn(800000), RDBinder.isOn(8)]).toEqual([true, true]);
  tabFriendFunc.selectedIndex = 1;
  expect(listApp.array).toHaveLength(2);
  game.tap(btnAgree);
  // One message answers both applicants; 1 is the verdict that accepts.
  expect(game.sent('10.32')).toEqual([{ nType: 1 }]);
});

test('the avoided are silent in the chat, too', (game) => {
  const CITY = 18;
  const [robot] = game.player.robots;
  game.receive('2.9', { btChatType: CITY, szChatMsg: '来听', dwSrcOnlyId: robot.id, dwSendTime: game.player.now });
  // Blocking goes through the friend manager alone, and the chat has to follow it.
  SysRef.friendManager.addRelationReq(BLOCKED, robot.name, robot.id);
  game.wait(100);
  expect(SysRef.chatManager.isBlocked(robot.id)).toBe(true);
  // Nothing new waits on a channel where nobody else has spoken.
  const { tabType, tip2 } = game.open(SysRef.chatManager);
  expect([tabType.selectedIndex === 2, tip2.visible]).toEqual([false, false]);
  SysRef.friendManager.delRelationReq(BLOCKED, robot.name, robot.id);
  game.wait(100);
  expect(SysRef.chatManager.isBlocked(robot.id)).toBe(false);
});

test('who is avoided before they answer stays a stranger', (game) => {
  const { friendManager } = SysRef;
  game.wait(0);
  const [robot] = game.player.robots;
  friendManager.addRelationReq(FRIEND, robot.name, robot.id);
  // The robot's answer is already planned and still comes due. It looks at `blocked` before it
  // makes friends, which is what this test guards.
  friendManager.addRelationReq(BLOCKED, robot.name, robot.id);
  game.wait(13_000);
  expect([friendManager.isRelation(robot.id), friendManager.isBlocked(robot.id)]).toEqual([false, true]);
});

test('a search leaves no trace at the next opening', (game) => {
  const panel = FriendAddPanel.getMe();
  game.open(panel);
  const { btnAddAllRec, listRecFriends } = game.shown(panel);
  game.receive('10.29', { _infos: people(3) });
  // The one found takes the place of the three proposed, and the button that asks all of them
  // hides.
  game.receive('10.10', { _infos: people(1, 9) });
  expect([listRecFriends.array.length, btnAddAllRec.visible]).toEqual([1, false]);
  panel.closeMe();
  game.open(panel);
  expect([listRecFriends.array.length, btnAddAllRec.visible]).toEqual([3, true]);
});

test('all who were proposed are asked at once, and stand there as asked at the next opening', (game) => {
  const panel = FriendAddPanel.getMe();
  game.tap(game.open(panel).btnAddAllRec);
  const words = game
    .open(panel)
    .listRecFriends.cells.flatMap((cell) => (cell.dataSource ? cell.nodes.btnAdd.label : []));
  // Equal sets mean that each filled cell has this label and that there is at least one.
  expect(new Set(words)).toEqual(new Set(['已递名帖']));
});

test('a player can ask to be a friend however long the requests of robots have waited', (game) => {
  // Time for up to 144 requests, one each half hour. `knock` stops at ten waiting robots, so the
  // list keeps room for the player who asks now.
  game.wait(72 * 3_600_000);
  const mate = join(game, '渡口阿苇');
  mate.ask('10.3', { btType: FRIEND, dwOnlyId: game.player.id });
  game.wait(100);
  const applicants = SysRef.friendManager.listOf(APPLICANT).map(({ dwOnlyId }) => Number(dwOnlyId));
  expect(applicants).toContain(mate.player.id);
});
