/*
 * Plays the year-beast event through its panels: tests open a tab, tap, let time pass and then
 * compare the panels with the player's goods and letters. Most amounts follow from the crackers a
 * test hands out, so changing a gain or the number of shots shifts the figures expected later on.
 * Several tests close a MessageBox after first opening the beast's tab, before they tap anything
 * there.
 */
import { vi } from 'vitest';
import {
  ChlgRwdPanel,
  GetWayTip,
  MessageBox,
  NianMonsterRankPanel,
  NianMonsterRecordPanel,
  ownDots,
  RDBinder,
  SysRef,
} from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const TYPE = 49;
const BEAST = 113;
const TASKS = 115;
const CRACKER = 400003;
const TOKEN = 673200;
const LUCKY = 209103;
const BELL = 209102;
const DAY = 86_400_000;

test('each beast shows its own gifts before a challenge', (game) => {
  const { nianMonsterManager: year } = SysRef;
  year.jumpToBottomView(TYPE, BEAST);
  const { listRwd } = game.shown(year.nianMonsterAct);
  // Feeds the panel a bare state for the given level and reads the count of the first gift shown;
  // an empty list gives undefined, which fails the comparison.
  const tokensOf = (bosslevel: number) => {
    game.receive('16.83', { rettype: 1, bosslevel, nowhp: 1 });
    return listRwd.array[0]?.item?.dwCount;
  };
  expect([1, 12].map(tokensOf)).toEqual([20, 42]);
});

test('buttons lead to tasks, packs and store where no tab does', (game) => {
  const { nianMonsterManager: year } = SysRef;
  const ways = () => {
    const { btnGift, btnPointShop, btnTask } = game.shown(year.nianMonsterAct);
    return [btnGift, btnPointShop, btnTask].map(({ visible }) => visible);
  };
  year.jumpToBottomView(TYPE, BEAST);
  MessageBox.getMe().closeMe();
  expect(ways()).toEqual([false, false, false]);
  year.closeMe();
  // With tabs reported as absent, the three buttons must take their place; the first half has
  // shown them hidden while the tabs exist.
  vi.spyOn(year, 'hasTabOf').mockReturnValue(false);
  year.jumpToBottomView(TYPE, BEAST);
  expect(ways()).toEqual([true, true, true]);
  game.tap(game.shown(year.nianMonsterAct).btnTask);
  game.shown(year.nianMonsterTask);
});

test('crackers frighten the beast, one by one or ten at once; tasks and damage pay for it', (game) => {
  const { player } = game;
  const { nianMonsterManager: year } = SysRef;
  // Pays away whatever crackers the player starts with, so that the next shot has nothing to use.
  player.pay(`${CRACKER}_${player.count(CRACKER)}`);
  year.jumpToBottomView(TYPE, BEAST);
  const street = game.shown(year.nianMonsterAct);
  // On the last day the shop is a tap away, once.
  MessageBox.getMe().closeMe();
  game.tap(street.btnZhan);
  game.shown(GetWayTip.getMe());
  GetWayTip.getMe().closeMe();
  // Only the request with optype 1 has gone out: the tap without crackers led to the GetWayTip and
  // sent no challenge.
  expect(game.sent('16.82')).toEqual([{ optype: 1 }]);

  // Twelve are enough for one single shot and one rage: 12 - 1 leaves 11, and 11 - 10 leaves 1, as
  // checked below.
  player.gain(`${CRACKER}_12`);
  const tokens = player.count(TOKEN);
  game.tap(street.btnZhan);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  const victory = game.shown(ChlgRwdPanel.getMe());
  const harm = year.nianMonsterAct.getOneDamage();
  expect([victory.imgTotalDmg.visible, harm > 0, player.count(CRACKER)]).toEqual([true, true, 11]);
  expect(player.count(TOKEN) - tokens).toBeGreaterThanOrEqual(20);
  ChlgRwdPanel.getMe().closeMe();

  const again = game.shown(year.nianMonsterAct);
  // Rage needs checkBack ticked first: this tap leaves it unticked and brings a message, while the
  // same tap after checkBack is accepted.
  game.tap(again.checkRage);
  expect([again.checkRage.selected, game.messages()]).toEqual([
    false,
    ['爆竹不足，这次要用1个', '请先开启跳过战斗，才能使用狂暴挑战'],
  ]);
  game.tap(again.checkBack);
  game.tap(again.checkRage);
  // Crackers held stand before the slash, those that one challenge takes after it.
  expect(again.labWealth1.text).toBe('11/10');
  game.tap(again.btnZhan);
  game.wait(1000);
  game.shown(ChlgRwdPanel.getMe());
  ChlgRwdPanel.getMe().closeMe();
  // The total includes the first single shot, yet it must still exceed five times that shot's
  // damage, which a rage counted as one cracker could hardly reach.
  expect([player.count(CRACKER), year.getAlldamage() > 5 * harm]).toEqual([1, true]);
  // Unticking checkBack takes the rage with it, and the price falls back to one cracker.
  game.tap(again.checkBack);
  expect([again.checkRage.selected, again.labWealth1.text]).toEqual([false, '1/1']);

  game.tap(again.imgItem);
  const tiers = game.shown(year.nianMonsterDamage);
  // Counted before anything is claimed, since it is compared with the number of claimed tiers
  // after btnReset is tapped.
  const reached = tiers.listDamage.array.filter(({ canGet }) => canGet).length;
  // Makes sure that the first row has a cell to tap, wherever the list opened.
  tiers.listDamage.scrollTo(0);
  game.tap(tiers.listDamage.getCell(0)!, 'getBox');
  game.wait(200);
  expect([reached > 1, tiers.listDamage.array[0].hasGet]).toEqual([true, true]);
  game.closeRewards();
  game.tap(tiers.btnReset);
  game.wait(200);
  // The tier claimed by hand and those claimed together add up to all that were reached, and
  // nothing is left for the button.
  expect([tiers.listDamage.array.filter(({ hasGet }) => hasGet).length, tiers.btnReset.disabled]).toEqual([
    reached,
    true,
  ]);
  game.closeRewards();
  year.nianMonsterDamage.closeMe();

  year.jumpToBottomView(TYPE, TASKS);
  const tasks = game.shown(year.nianMonsterTask);
  // Looks the row up anew on each call, because claiming a task moves it within the list.
  const ten = () => tasks.listTask.array.findIndex(({ tpl }) => tpl.type === 'draw' && tpl.condition === 10);
  // One single shot and a rage of ten count as 11 draws, which meets the 10 that this task asks
  // for.
  expect(tasks.listTask.array[ten()]).toMatchObject({ condition: 11, canGet: true, hasGet: false });
  game.tap(tasks.listTask.getCell(ten())!, 'get');
  game.wait(200);
  // Once claimed, the row sinks to the end of the list.
  expect(tasks.listTask.array.at(-1)).toMatchObject({ tpl: { condition: 10 }, hasGet: true });
});

test('a rage is still ticked when the street was left for hours', (game) => {
  const { nianMonsterManager: year } = SysRef;
  const look = () => {
    year.jumpToBottomView(TYPE, BEAST);
    return game.shown(year.nianMonsterAct);
  };
  const before = look();
  MessageBox.getMe().closeMe();
  game.tap(before.checkBack);
  game.tap(before.checkRage);
  year.closeMe();
  // Two hours away from the closed panel; both ticks have to outlast it.
  game.wait(2 * 3_600_000);
  const { checkRage, labWealth1 } = look();
  expect([checkRage.selected, labWealth1.text.endsWith('/10')]).toEqual([true, true]);
});

test('others drive beasts away, too; who is placed when the year is over gets a prize', (game) => {
  const { player } = game;
  const { nianMonsterManager: year } = SysRef;
  player.gain(`${CRACKER}_100`);
  // A day passes first, so that there are beasts driven away by others to list in the records.
  game.wait(DAY);
  year.jumpToBottomView(TYPE, BEAST);
  const street = game.shown(year.nianMonsterAct);
  MessageBox.getMe().closeMe();
  game.tap(street.btnRecord);
  const { listRecord } = game.shown(NianMonsterRecordPanel.getMe());
  // One entry holds both heroes of a beast: type 0, who drove it away, before type 1.
  expect(listRecord.array[0].map(({ type }) => type)).toEqual([0, 1]);
  NianMonsterRecordPanel.getMe().closeMe();

  game.tap(street.checkBack);
  game.tap(street.checkRage);
  // Ten rages at ten crackers each use up exactly the 100 gained above.
  for (let i = 0; i < 10; i++) {
    // A tap on the beast itself does the same.
    game.tap(i % 2 ? street.btnZhan : street.btnChlg);
    game.wait(1000);
    ChlgRwdPanel.getMe().closeMe();
  }
  expect(player.count(CRACKER)).toBe(0);
  game.tap(street.btnDetail);
  const { boxOwn } = game.shown(NianMonsterRankPanel.getMe());
  expect(boxOwn.dataSource?.rank).toBeGreaterThan(0);
  // Others go on meanwhile.
  game.receive('16.2', { _type: year.nianMonsterAct.rankType, retmsgValid: true, info: [] });
  // An empty ranking has no place for the player, which the own row tells as rank 0.
  expect(boxOwn.dataSource?.rank).toBe(0);
  // Leaves tokens in hand for the end of the event, when they are cashed in and a letter tells of
  // it.
  player.gain('673200_3');
  // With the day waited above this makes seven days, enough for the event to end and its letters
  // to arrive.
  game.wait(6 * DAY);
  const mails = postOf(player).of(player);
  expect(mails.map(({ title }) => title)).toEqual(expect.arrayContaining(['排名奖励', '爆竹筹换灵贝']));
  expect(mails.some(({ text }) => text.includes('《年兽》'))).toBe(true);
});

test('the prizes that the street shows are given: for luck, and for the last blow', (game) => {
  const { player } = game;
  const { nianMonsterManager: year } = SysRef;
  player.gain(`${CRACKER}_1000`);
  year.jumpToBottomView(TYPE, BEAST);
  const street = game.shown(year.nianMonsterAct);
  MessageBox.getMe().closeMe();
  game.tap(street.checkBack);
  game.tap(street.checkRage);
  const shoot = (): void => {
    game.tap(street.btnZhan);
    game.wait(1000);
    ChlgRwdPanel.getMe().closeMe();
  };
  const before = player.count(LUCKY);
  // Such a low roll makes each cracker of the rage win the lucky item, hence 10 of them from one
  // shot.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.001);
  shoot();
  // Chance must be real again before the shots that follow, or each of them would be rolled the
  // same way.
  random.mockRestore();
  expect(player.count(LUCKY) - before).toBe(10);
  const bells = player.count(BELL);
  const name = street.labBossName.text;
  // A new name means that the beast has been driven away. At most 90 rages take 900 crackers,
  // which the 990 left after the first one cover, so the loop cannot run dry.
  for (let i = 0; i < 90 && street.labBossName.text === name; i++) shoot();
  expect(player.count(BELL) - bells).toBe(1);
});

test('a beast that others drive away in the last hour still pays whom it feared most', (game) => {
  const { player } = game;
  const feared = () =>
    postOf(player)
      .of(player)
      .filter(({ text }) => text.includes('最怕的是你')).length;
  // Stories begin at noon of its first day.
  game.wait(6.5 * DAY - 3_600_000);
  // Asks for the beast's state before the shared den is read; if the den did not exist by then,
  // the fallback below would throw.
  SysRef.nianMonsterManager.nianMonsterAct.sendRpcNotice('16.82', { optype: 1 });
  game.wait(1000);
  const { beast } = player.shared<{ beast: { life: number; hurt: Map<string, object> } }>('den of year', () => {
    throw new Error('There is no beast.');
  });
  // With a life of 1 the next blow from anyone ends it, and the huge harm puts this player ahead
  // of all others who hurt it.
  beast.life = 1;
  beast.hurt.set(`${player.id}`, { person: player, harm: Number.MAX_SAFE_INTEGER });
  // Letters from earlier beasts may be there already, so only the difference counts.
  const before = feared();
  game.wait(2 * 3_600_000);
  expect(feared() - before).toBe(1);
});

test('who holds crackers is called to the beast, quietly', (game) => {
  const { player } = game;
  const { nianMonsterManager: year } = SysRef;
  // The spy still calls the real method; it only keeps the arguments.
  const told = vi.spyOn(year, 'updateSubActTip');
  // Takes the fourth argument of the latest call made for the beast's tab, or undefined if there
  // was none.
  const invites = () => told.mock.calls.findLast(([, tab]) => tab === BEAST)?.[3];
  const dot = () => [invites(), RDBinder.isWaiting(year.RdType)];
  // Else there is something to claim, too.
  vi.spyOn(year, 'tipConfig', 'get').mockReturnValue(ownDots(TYPE, false, [[BEAST, false, false]]));
  player.pay(`${CRACKER}_${player.count(CRACKER)}`);
  year.jumpToBottomView(TYPE, BEAST);
  game.wait(500);
  const before = dot();
  player.gain(`${CRACKER}_1`);
  game.wait(500);
  // Gaining a cracker turns the invitation on, while the red dot stays off both times.
  expect([before, dot()]).toEqual([
    [false, false],
    [true, false],
  ]);
});
