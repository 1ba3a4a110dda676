/*
 * Plays the chat through its real panel: lines are received as commands or typed and tapped, then
 * cells, sent commands, red dots and messages are read back. Time passes only where a test waits,
 * so pauses, robots' answers and whole days run without delay. Some tests skip the panel and drive
 * a ChatRoom or the notices directly. The helpers at the top build a received line, read a cell as
 * plain text and raise the player's level.
 */
import { Box, Label, RichText } from '#engine';
import type { ItemEntry } from '#game';
import { RDBinder, StrTools, SysRef } from '#game';
import type { stCretChat } from '#netData';
import { asList, guildsOf, heraldOf, News, postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { ChatAssist } from './ChatAssist';
import { ChatBriefBox } from './ChatBriefBox';
import { ChatItem } from './ChatItem';
import { ChatManager } from './ChatManager';
import type { ChatMsgItem } from './ChatMsgItem';
import { shorten } from './ChatPMCell';
import { ChatRoom, isNews, said } from './ChatRoom';
import { ChatType } from './ChatType';
import { NoticeDef } from './NoticeDef';
import type { NoticeManager } from './NoticeManager';

const { PRIVATE, WORLD } = ChatType;
const HOSTILE = '<img src="http://a"></span><span href="100?1">{c:ff0000 here}[5|0]&lt;b&gt;';
const BRACES = '{c:ff0000 here}[5|0]';

/**
 * The name carries a tag, so a test that reads names also checks that markup in them stays text.
 * The send time is fixed: two lines from the same speaker differ in their words or channel alone,
 * unless a test sets more.
 */
const from = (dwSrcOnlyId: number, szChatMsg: string, btChatType: number = WORLD): Partial<stCretChat> => ({
  btChatType,
  szChatMsg,
  dwSrcOnlyId,
  szName: `<b>${dwSrcOnlyId}`,
  headId: 2,
  dwSendTime: 2e9,
});

/** What can be read in a cell. */
function textsOf(cell: ChatMsgItem): string[] {
  // A cell shows either news or one of its sides whose names begin with "chat", so the visible
  // side is the one to read. Non-breaking spaces become plain ones, which lets the tests write
  // their expected texts normally.
  const news = cell.nodes.news;
  if (news.visible) return [news.plainText];
  const side = cell.children.find(({ name, visible }) => visible && name.startsWith('chat'))!;
  const box = side.getChildByName('box', Box)!;
  return [
    box.getChildByName('labName', Label)!.text,
    box.getChildByName('bg')!.getChildByName('msg', RichText)!.plainText.replaceAll('\u00a0', ' '),
  ];
}

function grown(game: Game): void {
  // Tests that type a line call this first, since channels ask for a level before anybody may
  // speak in them.
  game.receive('2.12', { dwLevel: 60, onlyid: game.player.id });
}

test('what others write is text, on the panel and in the city', (game) => {
  game.receive('2.9', from(7, HOSTILE));
  const { boxMsg } = game.open(SysRef.chatManager);
  const cell = boxMsg.cells.at(-1)!;
  // Just the escaped pair is decoded, to a literal tag; the image, the span, the braces and the
  // brackets stand there letter by letter.
  expect(textsOf(cell)).toEqual(['<b>7', HOSTILE.replace('&lt;b&gt;', '<b>')]);
  const city = SysRef.actEntranceManager.uiLoader!.view!.boxChat;
  const strip = city.children.find((child) => child instanceof ChatBriefBox)!;
  const last = (): unknown[] => {
    // The lowest visible line of the strip is the latest one. Its links are read as well, because
    // text that looks right could still have turned the received href into something to tap.
    const [line] = strip.children.filter(({ visible }) => visible).sort((a, b) => b.y - a.y) as RichText[];
    return [line.plainText.replaceAll('\u00a0', ' '), line.links];
  };
  expect(last()).toEqual([expect.stringContaining('<img src="http://a">'), []]);
  // There is room for the beginning alone.
  game.receive('2.9', from(7, BRACES));
  expect(last()).toEqual([expect.stringContaining(BRACES), []]);
});

test('what is shared stands dark on the bubble, and has a link', (game) => {
  for (const chatspecialtype of [1, 2, 3, 4]) game.receive('2.9', { ...from(7, '来看'), chatspecialtype, i64parm1: 5 });
  const { boxMsg } = game.open(SysRef.chatManager);
  const texts = boxMsg.array.slice(-4).map(({ line }) => line.szChatMsg);
  for (const text of texts) {
    expect(text).toContain('href=');
    // Collects the colours other than the two that are allowed on a bubble, so a failure names the
    // wrong ones instead of merely saying that there are some.
    expect([...text.matchAll(/color:(#\w+)/g)].filter(([, color]) => !['#242424', '#147558'].includes(color))).toEqual(
      [],
    );
  }
});

test('no line takes the room of others', (game) => {
  // Forty line breaks shrink to one space, the encoded break does the same, and the forty
  // combining marks that would pile up over the last character are dropped. What is left is three
  // characters with two spaces between them.
  game.receive('2.9', from(7, `一${'\n'.repeat(40)}二&#10;三${'\u0301'.repeat(40)}`));
  const { boxMsg } = game.open(SysRef.chatManager);
  expect(textsOf(boxMsg.cells.at(-1)!)[1]).toBe('一 二 三');
});

test('a line goes out once a pause, and comes back as the own one', (game) => {
  grown(game);
  const { boxMsg, btnSend, inputWords } = game.open(SysRef.chatManager);
  game.type(inputWords, ' ');
  game.tap(btnSend);
  // Reading the sent commands or the messages also empties them. That is why the later check can
  // expect no 2.9 at all, although the first real line has gone out before it.
  expect([game.sent('2.9'), game.messages()]).toEqual([[], ['请先写点什么']]);
  game.type(inputWords, 'a < b');
  game.tap(btnSend);
  expect(game.sent('2.9')).toMatchObject([{ btChatType: WORLD, szChatMsg: 'a &lt; b', forceself: 0 }]);
  expect(inputWords.text).toBe('');
  game.type(inputWords, '再来');
  game.tap(btnSend);
  expect([game.sent('2.9'), game.messages()]).toEqual([[], ['发言太快了，请稍候片刻']]);
  expect(boxMsg.array.at(-1)).toBeDefined();
});

test('a check that never answers keeps nobody silent', (game) => {
  grown(game);
  const { btnSend, inputWords } = game.open(SysRef.chatManager);
  const answers: (() => void)[] = [];
  // Replaces the platform's check by one that only stores its answers, so the test decides when
  // each of them arrives. The first argument, false, lets the text pass.
  PfApi.getMe().checkContentSensitive = (text, answer) => void answers.push(() => answer(false, text));
  game.type(inputWords, '听得见吗');
  game.tap(btnSend);
  // After a little more than five seconds without an answer the words are in the field and nothing
  // was sent, so the player can tap again.
  game.wait(5100);
  expect([inputWords.text, game.sent('2.9')]).toEqual(['听得见吗', []]);
  game.tap(btnSend);
  // The answer to the first tap comes after the second tap has started a new check, so it must
  // send nothing. Without that rule both answers would send, and the line would go out twice.
  answers[0]();
  expect(game.sent('2.9')).toEqual([]);
  answers[1]();
  expect(game.sent('2.9')).toHaveLength(1);
});

test('whoever whispers becomes a partner, and waits behind the red dot until read', (game) => {
  game.receive('2.9', from(7, '在吗', PRIVATE));
  expect(RDBinder.isOn(9)).toBe(true);
  const { boxPMMsg, listPMTargets, tabType } = game.open(SysRef.chatManager);
  // Choosing the private tab counts as reading the talk that is open there, which puts out the red
  // dot. The whisper from 8 that follows is counted as unread, because the talk with 7 stays the
  // open one.
  tabType.selectedIndex = 3;
  expect(boxPMMsg.cells.map(textsOf)).toEqual([['<b>7', '在吗']]);
  expect([listPMTargets.array.length, RDBinder.isOn(9)]).toEqual([1, false]);
  game.receive('2.9', from(8, '我也在', PRIVATE));
  expect(listPMTargets.array.map(({ unread }) => unread)).toEqual([0, 1]);
  // Who is sent away makes room for the next, and nobody turns to them.
  game.receive('2.9', from(9, '还有我', PRIVATE));
  game.tap(listPMTargets.getCell(1)!, 'imgClose');
  game.wait(100);
  expect(listPMTargets.array.map(({ dwOnlyId, unread }) => [Number(dwOnlyId), unread])).toEqual([
    [7, 0],
    [9, 1],
  ]);
});

test('robots answer who speaks to them in private', (game) => {
  grown(game);
  const [robot] = game.player.robots;
  SysRef.chatManager.openWith({ dwOnlyId: robot.id, szName: robot.name, headId: 1, headframeid: 1, dwLevel: 60 });
  const { boxPMMsg, btnSend, inputWords } = game.shown(SysRef.chatManager);
  game.type(inputWords, '你好');
  game.tap(btnSend);
  game.wait(12_000);
  expect(boxPMMsg.array.map(({ line }) => line.szName)).toEqual([game.player.name, robot.name]);
});

test('what the platform lets nobody else hear still stands in the talk', (game) => {
  grown(game);
  const [robot] = game.player.robots;
  SysRef.chatManager.openWith({ dwOnlyId: robot.id, szName: robot.name, headId: 1, headframeid: 1, dwLevel: 60 });
  const { boxPMMsg, btnSend, inputWords, listPMTargets } = game.shown(SysRef.chatManager);
  // With true as third argument the text passes but stays with its writer. No robot hears it, so
  // even after 20 seconds, longer than the 12 in which a robot answers in the test above, the own
  // line stands alone.
  PfApi.getMe().checkContentSensitive = (text, answer) => answer(false, text, true);
  game.type(inputWords, '你好');
  game.tap(btnSend);
  game.wait(20_000);
  expect([listPMTargets.array.length, boxPMMsg.cells.map((cell) => textsOf(cell)[1])]).toEqual([1, ['你好']]);
});

test('the blocked are heard no more, and those who are forgiven are again', (game) => {
  const { boxMsg } = game.open(SysRef.chatManager);
  const before = boxMsg.array.length;
  // Gives how many lines there are more than at the start, not how many the call added. So 0 after
  // the block means that the earlier line of 7 has gone too, and 1 after the pardon means that it
  // hasn't come back: only the newest line counts.
  const say = (text: string) => {
    game.receive('2.9', from(7, text));
    game.wait(50);
    return boxMsg.array.length - before;
  };
  expect(say('一')).toBe(1);
  game.receive('2.9', from(7, '在吗', PRIVATE));
  expect(RDBinder.isOn(9)).toBe(true);
  SysRef.sendCall('friendBlockListUpdate', [{ dwOnlyId: '7' }]);
  expect([say('二'), RDBinder.isOn(9)]).toEqual([0, false]);
  SysRef.sendCall('friendBlockListUpdate', []);
  expect(say('三')).toBe(1);
});

test('keeps the latest lines, and leaves older ones in place for who reads them', (game) => {
  const { boxMsg, imgGo2Latest } = game.open(SysRef.chatManager);
  // Counting starts at 0, so with 20 lines too many the last one has the number maxMsgNum + 19.
  // The panel is filled by then, and the next line has to push out an old one.
  for (let i = 0; i < ChatManager.maxMsgNum + 20; i++) game.player.send('2.9', from(7, `第${i}句`));
  game.wait(100);
  expect(boxMsg.array).toHaveLength(ChatManager.maxMsgNum);
  expect(textsOf(boxMsg.cells.at(-1)!)[1]).toBe(`第${ChatManager.maxMsgNum + 19}句`);
  // Scrolls up to older lines. The line that arrives next must leave the topmost cell as it was,
  // even though the list is full and loses its oldest entry.
  boxMsg.scrollBar.value = 100;
  const [top] = boxMsg.cells.map(textsOf);
  game.receive('2.9', from(7, '最后一句'));
  game.wait(100);
  expect(boxMsg.cells.map(textsOf)[0]).toEqual(top);
  game.tap(imgGo2Latest);
  expect([textsOf(boxMsg.cells.at(-1)!)[1], imgGo2Latest.visible]).toEqual(['最后一句', false]);
});

test('nobody shows a line-up stronger than it is, or that of somebody else', (game) => {
  const boaster = join(game, '夜行人');
  // Both values are made up: the id belongs to another player and the power is far too high. Any
  // i64parm1 other than 0 merely asks to show a line-up; Speaker then fills in the speaker's own
  // id and rounded power.
  boaster.ask('2.9', { btChatType: WORLD, szChatMsg: '1', i64parm1: game.player.id, i32parm1: 99_999_999 });
  const { id, power } = boaster.player;
  expect(boaster.heard('2.9')).toMatchObject([{ i64parm1: id, i32parm1: Math.round(power) }]);
});

test('who has changed looks the same in older lines of all channels', (game) => {
  const { boxMsg } = game.open(SysRef.chatManager);
  const { CITY } = ChatType;
  for (const channel of [WORLD, CITY]) game.receive('2.9', from(7, '旧', channel));
  game.receive('2.9', { ...from(7, '新', CITY), szName: '换了名', headId: 1, headframeid: 3 });
  // This line arrives last but was sent first, at 1e9 against 2e9, and carries the old name. The
  // look must follow the latest send time and not the latest arrival, so even this line shows the
  // new name, head and frame.
  game.receive('2.76', { infos: [{ ...from(7, '更旧'), dwSendTime: 1e9 }] });
  game.wait(100);
  const old = boxMsg.array.find(({ line }) => Number(line.dwSrcOnlyId) === 7)!.line;
  expect([old.szChatMsg, old.szName, old.headId, old.headframeid]).toEqual(['更旧', '换了名', 1, 3]);
});

test('what is told again after a lost connection stands there once', (game) => {
  const { boxMsg } = game.open(SysRef.chatManager);
  // Both lines have the same words, channel and time and differ in who speaks. Telling them twice
  // must therefore add two lines: one would mean that different speakers are mixed up, four that
  // repeats are kept.
  const infos = [from(7, '你好', WORLD), from(8, '你好', WORLD)];
  const before = boxMsg.array.length;
  for (let i = 0; i < 2; i++) game.receive('2.76', { infos });
  game.wait(100);
  expect(boxMsg.array.length - before).toBe(2);
});

test('a line that was lost with the connection comes back to where it was written; one that others heard does not', (game) => {
  grown(game);
  const { btnSend, inputWords } = game.open(SysRef.chatManager);
  // In the first round the line is lost on its way up, so nobody heard it and the words return to
  // the field. In the second only the way down is broken: the line was told, and returning it
  // would invite the player to say it twice.
  const after = [false, true].map((isHeard) => {
    game.type(inputWords, '雾里有人吗');
    game.loseLine(true, isHeard ? 'down' : 'up');
    game.tap(btnSend);
    game.wait(60_000);
    const words = inputWords.text;
    game.open(SysRef.chatManager);
    // Clears the field for the next round, which otherwise could find the returned words of this
    // one.
    inputWords.text = '';
    return words;
  });
  expect(after).toEqual(['雾里有人吗', '']);
});

test('what was said in private while the line was broken stands there after it, and nobody is asked to say it again', (game) => {
  grown(game);
  const { id: dwOnlyId, name: szName } = join(game, '夜行人').player;
  const mate = { dwOnlyId, szName, headId: 1, headframeid: 1, dwLevel: 60 };
  const { chatManager } = SysRef;
  chatManager.openWith(mate);
  const { boxPMMsg, btnSend, inputWords } = game.shown(chatManager);
  game.type(inputWords, '雾里有人吗');
  game.loseLine(true);
  game.tap(btnSend);
  game.wait(60_000);
  chatManager.openWith(mate);
  game.shown(chatManager);
  // The empty field and the single line belong together: a line that reached the other player must
  // neither be offered again nor be missing from the talk.
  expect([inputWords.text, boxPMMsg.array.map(({ line }) => line.szChatMsg)]).toEqual(['', ['雾里有人吗']]);
});

test('what was read in private is not new after the game was started again, what came since is', async (game) => {
  const { id, name } = join(game, '夜行人').player;
  const whisper = (text: string) => {
    const line = {
      ...from(Number(id), text, PRIVATE),
      szName: name,
      dwDestOnlyId: game.player.id,
      dwSendTime: game.player.now,
    };
    // Telling the line through a room directly passes by the rules on level, length and pause that
    // Speaker applies, so two whispers need no preparation.
    new ChatRoom(game.player).tell(line, [game.player]);
    game.wait(1000);
  };
  const { chatManager } = SysRef;
  whisper('在吗');
  chatManager.openWith({ dwOnlyId: id, szName: name, headId: 1, headframeid: 1, dwLevel: 60 });
  game.shown(chatManager);
  chatManager.closeMe();
  const isTold: boolean[] = [];
  // The first round adds nothing before the restart, so what was read has to stay read. The second
  // adds a whisper that nobody opens, and the dot has to be lit after the restart.
  for (const text of ['', '还在吗']) {
    if (text) whisper(text);
    PfApi.getMe().reloadGame();
    await game.restart();
    isTold.push(RDBinder.isOn(9));
  }
  // Whoever closes a talk needn't read it.
  SysRef.chatManager.checkDelPMTarget(id);
  PfApi.getMe().reloadGame();
  await game.restart();
  expect([...isTold, RDBinder.isOn(9)]).toEqual([false, true, false]);
});

test('what was said to somebody who is away waits for them, however long they talk to others and however often they start the game', (game) => {
  const { player } = game;
  const room = new ChatRoom(player);
  // Inherits everything from the player, the id included, and differs only in being offline. Lines
  // told to either of the two thus belong to the same reader.
  const away = Object.create(player, { isOnline: { value: false } }) as typeof player;
  const whisper = (dwSrcOnlyId: number, text: string, reader: typeof player) =>
    room.tell({ ...said(PRIVATE, text, player.now), dwSrcOnlyId }, [reader]);
  whisper(7, '等你回来', away);
  // Of these 25 lines the latest 20 stay, so the sixth is the oldest one left. Together with the
  // line of 7, which the talk with 8 must not push out, that makes 21. Reading them twice shows
  // that reading removes nothing.
  for (let i = 1; i <= 25; i++) whisper(8, `第${i}句`, player);
  for (let login = 0; login < 2; login++) {
    const texts = room.privateLines(player).map(({ szChatMsg }) => szChatMsg);
    expect([texts.length, ...texts.slice(0, 2)]).toEqual([21, '等你回来', '第6句']);
  }
});

test('robots make news of great heroes only, of each hero once, and never run out of them', ({ player }) => {
  let time = player.now;
  const told: { readonly dwSendTime: number; readonly nID: number; readonly nParam: readonly number[] }[] = [];
  // A player with a clock that the test moves and with one listener, who records each announcement
  // of the kind 2.28. The time is a getter so that the room sees each step of the loops below.
  const listener = Object.create(player, {
    now: { get: () => time },
    players: { value: [{ send: (cmd: string, body: never) => cmd === '2.28' && told.push(body) }] },
  }) as typeof player;
  const room = new ChatRoom(listener);
  for (; told.length < 100; time += 100) room.tick(listener);
  expect(new Set(told.map(({ nParam }) => nParam.join())).size).toBe(told.length);
  expect(told.filter(({ nID, nParam }) => !isNews(player, nID, nParam[1]))).toEqual([]);
  // Time is counted in seconds here. After the hundred news two more days pass in steps of 100,
  // and the last news must then be less than two hours old, which shows that the supply of heroes
  // lasts.
  for (const until = time + 2 * 86_400; time < until; time += 100) room.tick(listener);
  expect(time - told.at(-1)!.dwSendTime).toBeLessThan(2 * 3600);
});

test('without a guild its tab leads back to the world', (game) => {
  const { tabType } = game.open(SysRef.chatManager);
  tabType.selectedIndex = 4;
  expect(tabType.selectedIndex).toBe(1);
});

test('all hear of great deeds', (game) => {
  const notices = SysRef.noticeManager as unknown as NoticeManager;
  heraldOf(game.player).celebrate(game.player, News.FIRST_IN_ARENA, 1);
  const running = () => notices.running.replace(/<[^>]+>/g, '');
  // Looks every half second, for 20 seconds at most, and stops as soon as something is running, so
  // the test doesn't depend on the exact moment when the notice begins.
  for (let waited = 0; waited < 20_000 && !running(); waited += 500) game.wait(500);
  expect(running()).toContain('登上论剑台第1名');
});

test('all hear of rare gems, of guests of honour who rise, and of what begins', (game) => {
  const { player } = game;
  const heard = new Set<string>();
  const { send } = player;
  Object.assign(player, {
    // Keeps the readable text of each announcement and then passes the call on with the original
    // receiver, so the game goes on as usual while the test listens.
    send: (...told: Parameters<typeof send>) => {
      if (told[0] === '2.28') heard.add(NoticeDef.getFmtedMsg(told[1] as never).replace(/<[^>]+>/g, ''));
      send.apply(player, told);
    },
  });
  player.paid(3);
  const gear = player.table('mydb_item_equip_tbl').find((row) => row['inlayGem|d'])!;
  // The gem must fit the place where the gear is worn, or it couldn't be inlaid. The request
  // further down names the gear by the id of the pile that the player got, not by its id in the
  // table.
  const gem = player
    .table('mydb_baoshishuxing_tbl')
    .find((row) => row['宝石等级|d'] === 9 && row['装备部位|d'] === gear['index|d'])!;
  player.gain(`${gear['id|d']}_1|${gem['宝石ID|d']}_1`);
  const [{ i64ItemID: itemOnlyId }] = player.pilesOf(gear['id|d']);
  SysRef.sendRpcNotice('3.90', { itemOnlyId, stoneId: gem['宝石ID|d'] });
  // Boxes of badges, which hold rare ones this time.
  const BOX = 140904;
  // Fixes what the box gives, so the outcome doesn't depend on luck. Opening two at once must lead
  // to a single announcement with x2 and not to two announcements.
  player.shared<Record<number, () => string>>('boxes', () => ({}))[BOX] = () => '140101_1';
  const CHIMES = 150012;
  player.gain(`${BOX}_2|${CHIMES}_1`);
  SysRef.sendRpcNotice('3.26', { i64ID: player.pilesOf(BOX)[0].i64ItemID, nCnt: 2 });
  // An old thing that is looked at is no box.
  SysRef.sendRpcNotice('2.21', { i64Id: player.pilesOf(CHIMES)[0].i64ItemID });
  guildsOf(player).found(player, '灯下客', '');
  // Two days pass hour by hour, so that the guild's war and auction, which begin at their own
  // times, both come up. The guild was founded before for their sake.
  for (let hour = 0; hour < 48; hour++) game.wait(3_600_000);
  const news = ['打开宝箱，获得[', '镶嵌了[华', '的贵客等级升至VIP', '宗门战已经开始', '宗门拍卖已经开市'];
  // Leaves the phrases that no announcement contained, so a failure shows which news is missing.
  expect(news.filter((words) => ![...heard].some((text) => text.includes(words)))).toEqual([]);
  expect([...heard].filter((text) => text.includes('打开宝箱'))).toEqual([
    expect.stringMatching(/获得\[[^\]]+\]x2&nbsp;$/),
  ]);
});

test('an announcement that is told again after a lost connection runs once', (game) => {
  const notices = SysRef.noticeManager as unknown as NoticeManager;
  const news = { nID: 10, nParam: [], szNames: [], BoardItems: [], dwSendTime: game.player.now };
  for (let i = 0; i < 2; i++) game.receive('2.28', news);
  game.wait(100);
  expect(notices.running).toContain('夺魁赛已经开始');
  // A second run would follow the first and still be showing now; the empty text proves that the
  // repeat was dropped and not merely queued.
  game.wait(12_000);
  expect(notices.running).toBe('');
});

test('a new login tells the names of gems in earlier announcements, too', async (game) => {
  const [gem] = game.player.table('mydb_baoshishuxing_tbl');
  heraldOf(game.player).celebrate(game.player, News.GEM_INLAID, gem['宝石ID|d']);
  game.wait(20_000);
  // The new login gets the stored announcements again through Listener. They hold the gem as a
  // number, so its name has to be looked up anew on this device.
  await game.changeDevice();
  game.wait(5000);
  const { boxMsg, tabType } = game.open(SysRef.chatManager);
  tabType.selectedIndex = 0;
  expect(boxMsg.array.map(({ line }) => line.szChatMsg).join()).toContain(gem['宝石名称|s']);
});

test('announcements name players and things', (game) => {
  game.wait(0);
  const say = (nID: number, nParam: number[], more: object = {}) =>
    StrTools.extractBodyContent(
      NoticeDef.getFmtedMsg({ nID, nParam, BoardItems: [], szNames: ['[5|1]'], dwSendTime: 0, ...more }),
    ).replace(/<[^>]+>/g, '');
  // The second parameter is the place that was reached, here 3. The name looks like markup in
  // brackets and has to come out unchanged.
  expect(say(4, [7, 3])).toBe('[5|1]登上论剑台第3名。');
  expect(say(2, [7, 510000 + 1001])).toMatch(/^\[5\|1\]的\[.+\]升至\d+星，雾泽又亮了一分。$/);
  expect(say(3, [7], { BoardItems: [{ itemid: 701002, itemcount: 5 }] })).toMatch(/获得\[鸣玉\]x5&nbsp;$/);
  // Where the hero or the kind of news is unknown the result is an empty text, not a sentence with
  // gaps.
  expect([say(2, [7, 1]), say(999, [])]).toEqual(['', '']);
});

test('names below faces are cut where the room ends', () => {
  // There is room for five Chinese characters or nine letters. Longer names give up enough for the
  // ellipsis to fit as well: six characters keep four, and ten letters keep eight.
  expect(['一二三四五六', '一二三四五', 'abcdefghi', 'abcdefghij'].map(shorten)).toEqual([
    ...['一二三四…', '一二三四五', 'abcdefghi', 'abcdefgh…'],
  ]);
});

test('only channels that the player may read call for a look, until they have looked', (game) => {
  const { player } = game;
  const { chatManager } = SysRef;
  const guilds = guildsOf(player);
  guilds.found(player, '听雨楼', '');
  game.wait(2000);
  const { tabType, tip2, tip4, tip5 } = game.open(chatManager);
  tabType.selectedIndex = 2;
  chatManager.closeMe();
  game.receive('2.12', { dwLevel: 30, onlyid: player.id });
  game.wait(2000);
  // Carries the present time, since whether a channel calls for a look depends on what came after
  // the last one; the fixed time of the helper would tell nothing about that.
  const say = (channel: number) => game.receive('2.9', { ...from(7, '在吗', channel), dwSendTime: player.now });
  for (const channel of [ChatType.CS, ChatType.GUILD]) say(channel);
  guilds.leave(player);
  game.wait(2000);
  game.open(chatManager);
  // The guild has been left and the other channel is closed to the player, so the lines received
  // from both light no tip, and the panel opens on the world.
  expect([tabType.selectedIndex, tip4.visible, tip5.visible]).toEqual([1, false, false]);
  tabType.selectedIndex = 2;
  chatManager.closeMe();
  game.wait(2000);
  for (const channel of [ChatType.CITY, WORLD]) say(channel);
  game.open(chatManager);
  expect([tabType.selectedIndex, tip2.visible]).toEqual([1, true]);
});

test('the guild brings together what a member asks for', (game) => {
  const guild = guildsOf(game.player).found(game.player, '听雨楼', '');
  game.wait(100);
  const { btnAssist, btnGet, box_assist, boxMsg, tabType } = game.open(SysRef.chatManager);
  expect([tabType.selectedIndex, box_assist.visible]).toEqual([4, true]);
  game.tap(btnAssist);
  const { btnSure, labBase, listBase } = game.shown(ChatAssist.getMe());
  game.tap(listBase.getCell(0)!);
  expect(labBase.text).not.toBe('');
  const [{ dwBaseId, dwCount }] = listBase.array as ItemEntry[];
  game.tap(btnSure);
  game.wait(100);
  expect(boxMsg.array.flatMap(({ line }) => line.assistInfo?.length ?? [])).toEqual([1]);
  // A request is filled by other members, so six robots join first; 90 seconds are enough for them
  // to bring together the whole amount.
  for (const robot of game.player.robots.slice(0, 6)) guild.join(robot.id, 0, 0);
  game.wait(90_000);
  const before = game.player.count(dwBaseId);
  game.tap(btnGet);
  expect(game.player.count(dwBaseId) - before).toBe(dwCount);
  game.wait(100);
  // The request of the day is made and its goods are taken, so there is nothing left to ask for or
  // to fetch.
  expect(btnAssist.visible || btnGet.visible).toBe(false);
});

test('whoever comes to a guild at any hour finds all five that they may help', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.ranking.find(({ members }) => members.size > 8)!;
  guilds.admit(guild, player);
  game.wait(3_600_000);
  const { boxMsg, tabType } = game.open(SysRef.chatManager);
  tabType.selectedIndex = 4;
  let helped = 0;
  player.did = (what) => {
    if (what === 'guildAssist') helped++;
  };
  // Each round offers help for every request on display, those already helped included. Twenty
  // rounds try far more often than five times, so the count shows both that five can be reached
  // and that repeats don't raise it.
  for (let i = 0; i < 20; i++) {
    for (const { line } of boxMsg.array)
      if (line.assistInfo) SysRef.sendRpcNotice('6.151', { qzid: line.dwSrcOnlyId, yzid: player.id });
    game.wait(20_000);
  }
  expect(helped).toBe(5);
});

test('what the guild brought together by the end of the day comes by mail', (game) => {
  const { player } = game;
  const guild = guildsOf(player).found(player, '听雨楼', '');
  game.wait(100);
  const [{ itemcount, itemid }] = asList(player.table('mydb_qiuyuan_tbl')[0]['基础奖池|s']);
  SysRef.sendRpcNotice('6.150', { qzid: player.id, info: [{ itemid, itemcount }] });
  for (const robot of player.robots.slice(0, 6)) guild.join(robot.id, 0, 0);
  game.wait(90_000);
  // The goods are complete but never fetched by hand. When the day has ended they must arrive by
  // mail, once and in the full amount.
  game.wait(24 * 3_600_000);
  const mails = postOf(player).of(player);
  const gifts = mails.filter(({ text }) => text.includes('昨日同门')).flatMap(({ items }) => items);
  expect(gifts).toMatchObject([{ itemid, itemcount }]);
});

test('another guild brings no second request on the same day', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  guilds.found(player, '听雨楼', '');
  game.wait(100);
  const [{ itemcount, itemid }] = asList(player.table('mydb_qiuyuan_tbl')[0]['基础奖池|s']);
  const ask = () => SysRef.sendRpcNotice('6.150', { qzid: player.id, info: [{ itemid, itemcount }] });
  ask();
  game.wait(100);
  guilds.leave(player);
  game.wait(2000);
  guilds.found(player, '望潮阁', '');
  game.wait(2000);
  expect(game.open(SysRef.chatManager).btnAssist.visible).toBe(false);
  // Sends the request without the button, which is hidden by now. The refusal must therefore come
  // from the side that receives it, and must outlast the change of guild.
  ask();
  game.wait(100);
  expect(game.messages()).toContain('今天已经求援过了');
});

test('a shared battle can be watched by whoever reads of it', (game) => {
  game.player.fight(1001);
  const [{ id }] = game.player.lastFights;
  const { boxMsg } = game.open(SysRef.chatManager);
  const share = { opttype: 3, recordindex: id, fightresulttype: 0, chattype: WORLD, strvsinfo: '{h:66 甲}对乙' };
  SysRef.sendRpcNotice('2.70', share);
  game.wait(200);
  // The braces in the description stay text; the word for watching at the end is the link that was
  // added.
  expect(textsOf(boxMsg.cells.at(-1)!)[1]).toBe('{h:66 甲}对乙查看');
  expect(game.messages()).toContain('录像已分享');
  SysRef.sendRpcNotice('2.70', share);
  game.wait(200);
  expect(game.messages()).toEqual(['发言太快了，请稍候片刻']);
  // Empties the record of the two shares, so the check below sees only what the tapped link sends.
  game.sent('2.70');
  ChatItem.linkClick(`101?${id}_0`);
  game.wait(500);
  expect(game.sent('2.70')).toMatchObject([{ opttype: 1 }]);
  expect(SysRef.combatChlgManager.curField).not.toBeNull();
});
