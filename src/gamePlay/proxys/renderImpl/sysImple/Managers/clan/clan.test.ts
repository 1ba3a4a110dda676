/*
 * Plays the guild feature from the panels down to the sample guilds behind them. Tests either tap
 * their way like a player or prepare a state directly through `guildsOf`, and then compare panels,
 * `SysRef`, messages and the player's belongings. Changes made directly on the guilds reach the
 * panels only after some game time, so a `game.wait` stands between such a change and what reads
 * it.
 */
import { vi } from 'vitest';
import { ItemGetPanel, RDBinder, RDType, StrTools, SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { awayFor } from './box/ClanPalBox';
import { ClanCreatePanel } from './ClanCreatePanel';
import { ClanDefNoticePanel } from './ClanDefNoticePanel';
import { ClanDonatePanel } from './ClanDonatePanel';
import { ClanListPanel } from './ClanListPanel';
import { ClanMemberPanel } from './ClanMemberPanel';
import { ClanRecruitPanel } from './ClanRecruitPanel';
import { ClanTreasuryGivePanel } from './treasury/ClanTreasuryGivePanel';

test('who has no guild founds one, gives to it and leaves it', (game) => {
  SysRef.clanManager.openMe();
  const list = game.shown(ClanListPanel.getMe());
  expect(list.listGuild.array.length).toBeGreaterThan(4);
  game.tap(list.btnCreate);
  const create = game.shown(ClanCreatePanel.getMe());
  expect(create.iNotice.text).not.toBe('');
  // No name has been entered yet, so the complaint is about its length.
  game.tap(create.btnCreate);
  expect(game.messages().join()).toContain('长度');
  create.iName.text = '官方茶会';
  game.tap(create.btnCreate);
  // Compares the whole list, so the earlier complaint about the length must be gone from it by
  // now.
  expect(game.messages()).toEqual(['宗门名称中含有不合适的字词']);
  create.iName.text = '灯下客';
  game.tap(create.btnCreate);
  const home = game.shown(SysRef.clanManager);
  expect([home.labName.text, SysRef.myClanData.isMaster()]).toEqual(['灯下客', true]);
  // Founding brings the first contribution, and says so.
  const gains = game.shown(ItemGetPanel.getMe());
  // The guild is new, so the gain shown equals the whole contribution held.
  expect(gains.listItem.array).toMatchObject([{ dwCount: SysRef.myClanData.MyContribute }]);
  game.tap(gains.btnSure);

  game.tap(home.btnDonate);
  const donate = game.shown(ClanDonatePanel.getMe());
  // Taken after founding, which has already brought some contribution, so that only the gift is
  // measured.
  const before = SysRef.myClanData.MyContribute;
  game.tap(donate.listType.getCell(1)!, 'btnCon');
  expect(SysRef.myClanData.MyContribute - before).toBe(63);
  // One gift uses up this player's allowance for the day. The button depends on that allowance
  // alone, not on the kind given.
  expect(donate.listType.getCell(1)!.nodes.btnCon.disabled).toBe(true);
  game.tap(game.shown(ItemGetPanel.getMe()).btnSure);
  game.tap(donate.btnClose);

  game.tap(home.btnMember);
  game.tap(game.shown(ClanMemberPanel.getMe()).btnDissolve);
  game.confirm();
  // Dissolving clears the id and closes the guild's main panel, too.
  expect([SysRef.myClanData.ClanId, SysRef.clanManager.isOpen]).toEqual([0, false]);
});

test('each call for members costs more than the last, and says so', (game) => {
  const guilds = guildsOf(game.player);
  guilds.found(game.player, '灯下客', '');
  game.wait(100);
  game.open(ClanMemberPanel.getMe());
  // Reads both texts before the tap, since they announce the price and the calls left for the call
  // about to be made. The tap then yields what was really paid, so each round gives text, text and
  // cost.
  const told = [0, 1].map(() => {
    const { btnConfirm, labCostDesc, labRestT } = game.open(ClanRecruitPanel.getMe());
    const jade = game.player.count(2);
    const texts = [labCostDesc.text, labRestT.text];
    game.tap(btnConfirm);
    game.wait(500);
    return [...texts, jade - game.player.count(2)];
  });
  expect(told).toEqual([
    ['花费50鸣玉，在世界频道发布招募', '今日还可发布5次', 50],
    ['花费100鸣玉，在世界频道发布招募', '今日还可发布4次', 100],
  ]);
  // Nobody pays for a call that nobody can follow.
  vi.spyOn(guilds, 'room').mockReturnValue(1);
  // With `room` returning 1, the founder alone fills the guild, and the call must be refused
  // before any jade is taken.
  const jade = game.player.count(2);
  game.tap(game.open(ClanRecruitPanel.getMe()).btnConfirm);
  expect([jade - game.player.count(2), game.messages().at(-1)]).toEqual([0, '宗门人数已满']);
});

test('an application waits for the answer of the guild', (game) => {
  const guilds = guildsOf(game.player);
  // The test needs an application that stays pending, so it looks for a guild whose rule asks.
  const guild = guilds.ranking.find(({ rule }) => rule.asks)!;
  SysRef.clanManager.openMe();
  const list = game.shown(ClanListPanel.getMe());
  // The place in the list is searched by id, as the order shown need not be that of `ranking`.
  const at = list.listGuild.array.findIndex(({ ClanInfo }) => Number(ClanInfo?.clanID) === guild.id);
  game.tap(list.listGuild.getCell(at)!, 'btnApply');
  expect(list.listGuild.array[at].apply).toBe(true);
  // A second tap on the same button withdraws the application; both the list and the guild must
  // forget it.
  game.tap(list.listGuild.getCell(at)!, 'btnApply');
  expect([list.listGuild.array[at].apply, guild.applicants.size]).toEqual([false, 0]);
  game.tap(list.listGuild.getCell(at)!, 'btnApply');
  // Applied for a third time, the guild gets fifteen seconds to answer. Its consent alone must
  // then open the main panel.
  game.wait(15_000);
  expect([SysRef.myClanData.ClanId, SysRef.clanManager.isOpen]).toEqual([guild.id, true]);
});

test('whatever others have written stays plain and in its lines', (game) => {
  // Joiners within an emoji are kept, while the one left dangling at the end is dropped.
  expect(StrTools.asWritten('👨‍👩‍👧❤️👍🏽\u200D')).toBe('👨‍👩‍👧❤️👍🏽');
  // Tags and braces stay as plain characters, while the direction override and the loose accent
  // go. The limit of 2 lines turns the last break into a space, so "b" and "c" share a line.
  expect(StrTools.asWritten('<b>a</b>\u202E{c:1}\u0301\r\n\nb\nc', 2)).toBe('<b>a</b>{c:1}\nb c');
  const guilds = guildsOf(game.player);
  guilds.found(game.player, '灯下客', '<img src=x>{c:#ff0000 红}\n\n\n'.repeat(7));
  game.wait(100);
  const home = game.open(SysRef.clanManager);
  expect(home.labNotice.text).toContain('<img src=x>{c:#ff0000 红}');
  // Each of the seven repeats ends in three breaks. Runs of breaks shrink to one and the trailing
  // ones vanish, which leaves seven lines.
  expect(home.labNotice2.text.split('\n')).toHaveLength(7);
});

test('members read a notice as it was typed, and so does whoever changes it', (game) => {
  const guilds = guildsOf(game.player);
  guilds.found(game.player, '灯下客', '');
  game.wait(100);
  const home = game.open(SysRef.clanManager);
  // Both texts hold characters that escaping would change, and 200 ampersands would also grow far
  // beyond what was typed.
  for (const typed of [`茶&酒 "今晚" <8点>`, '&'.repeat(200)]) {
    game.tap(home.btnNotice);
    const { btnEnter, inputMsg } = game.shown(ClanDefNoticePanel.getMe());
    inputMsg.text = typed;
    game.tap(btnEnter);
    game.wait(500);
    expect(home.labNotice2.text).toBe(typed);
    // A long one waits to be unfolded.
    if (!home.pNotice.visible) game.tap(home.btnExpend);
    game.tap(home.btnNotice);
    // The editor must open with the raw text; otherwise saving it again would alter the notice a
    // little more each time.
    expect(game.shown(ClanDefNoticePanel.getMe()).inputMsg.text).toBe(typed);
    ClanDefNoticePanel.getMe().closeMe();
    game.wait(500);
  }
});

test('being sent away closes all that only members see', (game) => {
  const guilds = guildsOf(game.player);
  const [robot] = game.player.robots;
  // The player joins the robot's guild, so that the robot can send them away later.
  guilds.admit(guilds.of(robot)!, game.player);
  game.wait(100);
  // Measured while in the guild, as the reference for the loss on leaving and the full return on
  // rejoining.
  const { power } = game.player;
  game.open(SysRef.clanManager);
  const panels = [
    ...[ClanMemberPanel.getMe(), ClanDonatePanel.getMe(), SysRef.clanTaskManager, SysRef.clanSkillManager],
    ...[SysRef.clanNewRedBagManager, SysRef.clanLeaderMan, SysRef.clanBattleManager, SysRef.markManager],
  ];
  // Each round opens one panel, expels the player, checks that the panel closed, and lets them
  // join again for the next.
  for (const panel of panels) {
    panel.openMe();
    game.wait(100);
    expect(panel.isOpen).toBe(true);
    guilds.expel(robot, game.player.id);
    game.wait(500);
    expect([panel.isOpen, SysRef.myClanData.ClanName]).toEqual([false, '']);
    expect(game.player.power).toBeLessThan(power);
    guilds.admit(guilds.of(robot)!, game.player);
    // Clears the guild's tally of expulsions, as this loop sends the same player away eight times
    // without a new day.
    guilds.of(robot)!.expelled = { day: 0, count: 0 };
    game.wait(500);
    expect([game.player.power, RDBinder.isOn(RDType.CLAN_TASK)]).toEqual([power, true]);
  }
  // With the main panel itself open, expulsion closes it and brings up the list of guilds instead.
  game.open(SysRef.clanManager);
  guilds.expel(robot, game.player.id);
  game.wait(500);
  expect([SysRef.clanManager.isOpen, ClanListPanel.getMe().isOpen]).toEqual([false, true]);
  expect([RDType.CLAN_TASK, RDType.CLAN_SKILL, RDType.CLAN_BOSS].map((dot) => RDBinder.isOn(dot))).toEqual([
    ...[false, false, false],
  ]);
});

test('the treasury gives whole lots for merit', (game) => {
  const guilds = guildsOf(game.player);
  const guild = guilds.found(game.player, '灯下客', '');
  game.wait(4 * 86_400_000);
  game.player.gain('44_1000|206006_30');
  const treasury = game.open(SysRef.clanTreasury);
  // This item goes in lots of five, so three are refused.
  SysRef.clanTreasury.sendRpcNotice('6.125', { itemid: 206006, itemnum: 3 });
  game.wait(100);
  expect(game.messages().join()).toContain('数量有误');
  SysRef.clanTreasury.sendRpcNotice('6.125', { itemid: 206006, itemnum: 5 });
  game.wait(100);
  // One lot earns 20 merit, from 1000 to 1020, and leaves four of the day's five puts.
  expect([game.player.count(44), treasury.labTreasuryGive.text]).toEqual([1020, StrTools.getLocalText(1743, ['4/5'])]);
  // More lots at once than are left of today's puts.
  SysRef.clanTreasury.sendRpcNotice('6.125', { itemid: 206006, itemnum: 25 });
  game.wait(500);
  // 25 items are five lots, one more than the four left, and the request is refused as a whole
  // rather than cut down.
  expect(game.player.count(44)).toBe(1020);
  const held = game.player.count(206006);
  SysRef.clanTreasury.sendRpcNotice('6.126', { itemid: 206006, itemnum: 5 });
  game.wait(100);
  // Taking a lot back out costs 30 merit, from 1020 to 990, and brings the five items.
  expect([game.player.count(44), game.player.count(206006) - held, guild.members.size > 0]).toEqual([990, 5, true]);
});

test('gear with a gem stays with its owner, also where the treasury takes its like', (game) => {
  const SWORD = 110130;
  const { player } = game;
  guildsOf(player).admit(guildsOf(player).ranking[0], player);
  game.wait(4 * 86_400_000);
  player.gain(`${SWORD}_1`);
  // Remembers the single piece, not just its kind, because a plain sword of the same kind must be
  // told apart from it.
  const [{ i64ItemID: best }] = player.pilesOf(SWORD);
  player.changeItem(best, { gemstoneID: 120001 });
  game.wait(100);
  const { listGive } = game.open(ClanTreasuryGivePanel.getMe());
  // Looked up anew at each call, since the list changes once something is given.
  const place = (): number => listGive.array.findIndex(({ item }) => item === SWORD);
  game.tap(listGive.getCell(place())!, 'btnPut');
  game.confirm();
  game.wait(500);
  // Asks directly, past the list, which no longer offers the sword. The piece with the gem must
  // stay even so.
  SysRef.sendRpcNotice('6.125', { itemid: SWORD, itemnum: 1 });
  game.wait(100);
  expect([player.pilesOf(SWORD).map(({ i64ItemID }) => i64ItemID), place()]).toEqual([[best], -1]);
});

test('the treasury takes pieces of heroes, which lie outside the bag', (game) => {
  const PIECE = 521001;
  guildsOf(game.player).found(game.player, '灯下客', '');
  game.wait(4 * 86_400_000);
  game.player.gain(`${PIECE}_10`);
  const before = game.player.count(PIECE);
  const { listGive } = game.open(ClanTreasuryGivePanel.getMe());
  const at = listGive.array.findIndex(({ item }) => item === PIECE);
  // Brings the entry into view first, so that there is a cell to tap.
  listGive.scrollTo(at);
  game.tap(listGive.getCell(at)!, 'btnPut');
  // One tap hands over all ten pieces; the difference is used because the player may hold some
  // already.
  expect(before - game.player.count(PIECE)).toBe(10);
});

test('the treasury still takes what players bring after half a year of robots', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.ranking[0];
  const [robot] = guild.members.values();
  guilds.admit(guild, player);
  game.wait(4 * 86_400_000);
  const { listRec } = game.open(SysRef.clanTreasury);
  const visitor = guilds.person(robot.id)!;
  // Calls the treasury visit itself 180 times instead of letting half a year of game time pass, so
  // all these visits carry the same moment.
  for (let day = 0; day < 180; day++) guilds.visits.get('treasury')!(guild, robot, visitor, player.now);
  game.wait(100);
  // Who looks on sees it.
  expect((listRec.array[0] as { desc: string }).desc).toContain(visitor.name);
  const lots = player.table('mydb_guildbaoku_tbl');
  // The remainder keeps the index within the table, whatever the robot's id and the day add up to.
  const { 'item|d': itemid, 'treasuryItemCnt|d': itemnum } = lots[(Number(robot.id) + player.today) % lots.length];
  player.gain(`${itemid}_${itemnum}`);
  const before = player.count(itemid);
  SysRef.sendRpcNotice('6.125', { itemid, itemnum });
  game.wait(100);
  expect(before - player.count(itemid)).toBe(itemnum);
});

test('the treasury tells when members came, not when the player did', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  guilds.admit(guilds.ranking[0], player);
  const { listRec } = game.open(SysRef.clanTreasury);
  const times = (listRec.array as readonly { time: number }[]).map(({ time }) => time);
  // Several different times, the latest of them before now, show that the entries were not all
  // stamped when the player joined.
  expect(new Set(times).size).toBeGreaterThan(2);
  expect(Math.max(...times)).toBeLessThan(player.now);
});

test('the time since somebody was there is told in its largest unit', (_game) => {
  // The values sit on the borders: 60 is still "just now", 61 is the first to count in minutes,
  // and 3600 reads as one hour, not sixty minutes.
  expect([60, 61, 3600, 86_400].map(awayFor)).toEqual(['刚刚在线', '1分钟前在线', '1小时前在线', '1天前在线']);
});

test('errands to the random shop are done there, not in other shops', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  // Found by words of its description and read afresh at each call, so it gives the progress of
  // that moment.
  const errand = () => SysRef.clanTaskManager.tasks.find(({ desc }) => desc.includes('奇货摊'))?.srvData;
  // An ordinary purchase must leave the errand at 0.
  player.did('shopBuy');
  game.wait(100);
  expect(errand()).toBe(0);
  player.gain('1_9000000|2_9000');
  const slot = { shoptype: 1, querytype: 1, buynum: 1 };
  for (let itemindex = 0; itemindex < 3; itemindex++) SysRef.sendRpcNotice('2.52', { ...slot, itemindex });
  game.wait(100);
  expect(errand()).toBeGreaterThan(0);
});

test('errands of the guild lead to where they are done', (game) => {
  const { player } = game;
  guildsOf(player).admit(guildsOf(player).ranking[0], player);
  game.wait(1100);
  const { clanTaskManager } = SysRef;
  // Opens the tasks again for each errand, since following one leads to another panel.
  const go = (errand: string): void => {
    const { listTask } = game.open(clanTaskManager);
    const at = listTask.array.findIndex(({ desc }) => desc.includes(errand));
    listTask.scrollTo(at);
    game.wait(100);
    game.tap(listTask.getCell(at)!, 'btnAct');
  };
  go('捐献');
  game.shown(ClanDonatePanel.getMe());
  ClanDonatePanel.getMe().closeMe();
  go('援助同门');
  expect(game.shown(SysRef.chatManager).box_assist.visible).toBe(true);
  SysRef.chatManager.closeMe();
  go('奇货摊');
  player.gain('1_9000000|2_9000');
  const { listGoods } = game.shown(SysRef.mythShopManager);
  game.tap(listGoods.cells[0], 'btn');
  game.tap(game.shown(SysRef.goodTips).btnBuy);
  // Exactly one purchase through the shop's own panels must count as one.
  expect(clanTaskManager.tasks.find(({ desc }) => desc.includes('奇货摊'))?.srvData).toBe(1);
});

test('who leaves by the page of members sees which guilds there are', (game) => {
  const guilds = guildsOf(game.player);
  guilds.admit(guilds.of(game.player.robots[0])!, game.player);
  game.wait(100);
  game.open(SysRef.clanManager);
  game.tap(game.open(ClanMemberPanel.getMe()).btnLeave);
  game.confirm();
  game.wait(500);
  // `isShown` asks for more than being open: the list must really be in sight after the member
  // panel led out of the guild.
  expect([SysRef.clanManager.isOpen, ClanListPanel.getMe().isShown]).toEqual([false, true]);
});

test('whoever writes or fights as they are sent away goes on with it', (game) => {
  const { chatManager, clanManager } = SysRef;
  const guilds = guildsOf(game.player);
  const [robot] = game.player.robots;
  guilds.admit(guilds.of(robot)!, game.player);
  game.wait(100);
  game.open(clanManager);
  game.open(chatManager);
  guilds.expel(robot, game.player.id);
  game.wait(500);
  // The main panel closes, but the list of guilds does not push itself in front of the chat the
  // player is using.
  expect([clanManager, chatManager, ClanListPanel.getMe()].map(({ isShown }) => isShown)).toEqual([false, true, false]);
});
