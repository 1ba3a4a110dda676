/*
 * Plays the homeland through its panels and its messages, and checks what the player then has,
 * sees and is told. Most tests give items first, send an order by a tap or by "2.206", wait for
 * the answer, and compare counts or building states with those noted before. Some reach into the
 * server's side through Yard, guildsOf and HelpCalls to set up what would take long to play. The
 * last kind calls the pure rules for cards, durations, conditions and chances directly, without a
 * game.
 */
import { CardTool, CostMessageBox, ItemGetPanel, RDBinder, RDType, SysRef } from '#game';
import { guildsOf, Yard } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { BuildingType } from './BuildingType';
import { HelpCalls } from './HelpCalls';
import { HomeLandTools } from './HomeLandTools';
import { findChances, isUnmet, Lock, Operate } from './homeRules';
import { StargazingTowerRwdPanel } from './StargazingTowerRwdPanel';
import { planCards, timeOf } from './speedPlan';
import { TowerOper } from './TowerOper';

/**
 * In milliseconds, as game.wait takes it; the time of a building is in seconds.
 */
const HOUR = 3_600_000;
/**
 * Looks the building up anew at each call, so a test that compares before and after has to copy
 * the number out first.
 */
const building = (type: number) => HomeLandTools.getBuildingInfoByType(type)!;
/**
 * Opens the upgrade panel on one building and gives the panel once it is shown.
 */
const visit = (game: Game, type: number) => {
  SysRef.homelandUpgrade.showView(type);
  return game.shown(SysRef.homelandUpgrade);
};

test('buildings gather things while the player is away, and each minute is given once', (game) => {
  const yard = game.open(SysRef.homeland);
  const before = game.player.count(661020);
  game.tap(yard.itme3, 'iconBg');
  game.wait(100);
  const first = game.player.count(661020) - before;
  expect(first).toBeGreaterThan(0);
  // Collects again at once: the count must stay as it was, since the minutes so far have been
  // given.
  SysRef.homeland.sendGet(BuildingType.CEDARS);
  game.wait(100);
  expect(game.player.count(661020) - before).toBe(first);
  game.wait(48 * HOUR);
  // A full store waits, and tells of it.
  expect(yard.itme3.progressValue).toBe(1);
  SysRef.homeland.sendGet(BuildingType.CEDARS);
  game.wait(100);
  const row = HomeLandTools.queryBuildTplByTypeAndLevel(BuildingType.CEDARS, building(BuildingType.CEDARS).level)!;
  // A full store holds maxTime seconds of output, so the gain divided by the minutes is the output
  // of one minute. With a maxTime of 36,000, a gain of 2,700 over 600 minutes would make 4.5: the
  // panel's number is 4, and the half must not be lost.
  const aMinute = (game.player.count(661020) - before - first) / (row.maxTime / 60);
  // What workers add counts, even where it is less than one a minute.
  expect([Math.floor(aMinute), Number.isInteger(aMinute)]).toEqual([HomeLandTools.getOutPutNum(row), false]);
});

test('a building that only newer clients know is left out', (game) => {
  game.open(SysRef.homeland);
  const { backInfo, buildings } = HomeLandTools;
  const before = buildings.length;
  // Repeats the last state with one building more, a copy of the first under the unknown number
  // 99. The list must keep its length.
  game.receive('2.207', { ...backInfo, buildings: [...buildings, { ...buildings[0], buildid: 99, level: 3 }] });
  game.wait(200);
  expect(HomeLandTools.buildings).toHaveLength(before);
});

test('a level takes its cost and its time, which cards shorten', (game) => {
  game.player.gain('701001_1000000|661021_20|661022_20|661023_20');
  const { level } = building(BuildingType.MAIN);
  const panel = visit(game, BuildingType.MAIN);
  game.tap(panel.btnChange);
  game.wait(100);
  // The order starts the work only: the time is set, but the level stays until the work ends.
  expect([building(BuildingType.MAIN).time > 0, building(BuildingType.MAIN).level, panel.upgradeBox.visible]).toEqual([
    true,
    level,
    true,
  ]);
  // Asks for the same level again while it is being built. The level must still rise by just one
  // in the end.
  SysRef.sendRpcNotice('2.206', { building: BuildingType.MAIN, operate: 1 });
  game.tap(panel.speed);
  const speed = game.shown(SysRef.homeLandUpgradeSpeed);
  game.tap(speed.speed);
  // The cards may need a confirmation, so the box is answered only if it has opened.
  if (CostMessageBox.getMe().isOpen) game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  game.wait(1500);
  // A time of 0 means that nothing is being built.
  expect([building(BuildingType.MAIN).time, building(BuildingType.MAIN).level]).toEqual([0, level + 1]);
  expect([SysRef.homeLandUpgradeSpeed.isOpen, panel.nonUpgradeBox.visible]).toEqual([false, true]);
});

test('cards chosen for a level go to its building, whatever the player looks at by then', (game) => {
  game.player.gain('701001_1000000|661020_100000|661021_100');
  // The cedars must be under construction too: cards that went to the wrong building would then
  // show in its time.
  SysRef.sendRpcNotice('2.206', { building: BuildingType.CEDARS, operate: 1 });
  game.wait(100);
  const { time } = building(BuildingType.CEDARS);
  const { level } = building(BuildingType.MAIN);
  const panel = visit(game, BuildingType.MAIN);
  panel.useItems.selected = true;
  game.tap(panel.btnChange);
  // Turns the panel to another building before the answer to the tap has come. The cards must
  // follow the building of the tap, not the one now shown.
  SysRef.homelandUpgrade.showView(BuildingType.CEDARS);
  game.wait(1500);
  expect([building(BuildingType.MAIN).level, building(BuildingType.CEDARS).time]).toEqual([level + 1, time]);
});

test('who works in a building adds to it, and is kept until the player calls them back', (game) => {
  // Any hero of five stars or more who is free: disOper gives 0 for those whom nothing holds.
  const hero = CardTool.getCards().find((card) => card.Star >= 5 && !card.disOper())!;
  const row = HomeLandTools.queryBuildTplByTypeAndLevel(BuildingType.SCHOOL, building(BuildingType.SCHOOL).level)!;
  const alone = HomeLandTools.getOutPutNum(row);
  const panel = visit(game, BuildingType.SCHOOL);
  game.tap(panel.listCard.cells[0]);
  const picker = game.shown(SysRef.homeLandSelectCard);
  const at = picker.cardList.array.findIndex(({ info }) => info === hero);
  // The hero's cell may lie outside the visible part, so the list is scrolled and given a moment
  // before the cell is asked for.
  picker.cardList.scrollTo(at);
  game.wait(50);
  game.tap(picker.cardList.getCell(at)!, 'upBth');
  game.wait(100);
  expect(HomeLandTools.getOutPutNum(row)).toBeGreaterThan(alone);
  expect([hero.disOper() > 0, game.player.workOf(hero.OnlyID)]).toEqual([true, 'home']);
  // The next one takes the next free place.
  const free = picker.listCard.array.findIndex(({ info, lock }) => lock && !info);
  // findIndex gives -1 when no place is free, and the selection then falls back to 0. A free place
  // at 1 gives 1.
  expect(picker.listCard.selectedIndex).toBe(Math.max(0, free));
  // The same hero can't be in two buildings.
  SysRef.sendRpcNotice('2.206', { building: 4, operate: 3, param1: hero.OnlyID, param4: 0 });
  game.wait(100);
  // Placing the hero in building 4 moves them: the school must be left without anyone.
  expect(HomeLandTools.buildings.filter(({ heroid }) => heroid.length).map(({ buildid }) => buildid)).toEqual([4]);
  SysRef.homeLandSelectCard.closeCardBuff({ building: 4, operate: 4, param1: hero.OnlyID, param4: 0 });
  game.wait(100);
  expect(hero.disOper()).toBe(0);
  // Nor can one that another feature holds.
  game.player.gain('207014_9');
  SysRef.sendRpcNotice('3.102', { cardonlyid: hero.OnlyID });
  game.wait(100);
  // Reads out the messages so far, so that the check below sees only the refusal.
  game.messages();
  SysRef.sendRpcNotice('2.206', { building: 4, operate: 3, param1: hero.OnlyID, param4: 0 });
  game.wait(100);
  expect(game.messages()).toEqual(['绛晚正在等一次转换的结果，请先决定去留']);
});

// Two heroes are made for this, one put on the altar and one into an exchange, and both are then
// called from the same picker. Only the one on the altar may change places, after a confirmation;
// the other must stay and the player is told why.
test('whoever stands on the altar comes with one tap; who waits in an exchange says so', (game) => {
  const confirmed = 900_000;
  const waits = 900_001;
  game.player.updateHero({ cardonlyid: confirmed, cardid: 100109, lev: 80 });
  game.player.updateHero({ cardonlyid: waits, cardid: 100105, lev: 80 });
  SysRef.conferGodManager.reqOn(1, 0, confirmed);
  game.player.gain('207014_9');
  Object.assign(SysRef.wishExchange, { _select: waits });
  SysRef.sendRpcNotice('3.102', { cardonlyid: waits });
  game.wait(100);
  const panel = visit(game, BuildingType.SCHOOL);
  game.tap(panel.listCard.cells[0]);
  const { cardList } = game.shown(SysRef.homeLandSelectCard);
  // Taps the change button of one hero. Older messages are read out just before the tap, so that
  // those left afterwards come from it.
  const call = (id: number): void => {
    const at = cardList.array.findIndex(({ info }) => info === CardTool.getCard(id));
    cardList.scrollTo(at);
    game.wait(50);
    game.messages();
    game.tap(cardList.getCell(at)!, 'change');
    game.wait(100);
  };
  call(waits);
  expect([game.messages(), game.player.workOf(waits)]).toEqual([[expect.stringContaining('正在换缘')], 'exchange']);
  call(confirmed);
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  game.wait(300);
  expect(game.player.workOf(confirmed)).toBe('home');
});

test('who works in a building adds to it for as long as they are there', (game) => {
  const OTHER = 4;
  const hero = CardTool.getCards().find((card) => card.Star >= 5 && !card.disOper())!;
  const place = (type: number) =>
    SysRef.sendRpcNotice('2.206', { building: type, operate: Operate.PLACE, param1: hero.OnlyID, param4: 0 });
  // Collects from the school and then from the other building, and gives how much of each one's
  // first output item came in, in that order.
  const collect = (): number[] =>
    [BuildingType.SCHOOL, OTHER].map((type) => {
      const [[item]] = HomeLandTools.queryBuildTplByTypeAndLevel(type, building(type).level)!.output;
      const before = game.player.count(item);
      SysRef.sendRpcNotice('2.206', { building: type, operate: Operate.COLLECT });
      game.wait(100);
      return game.player.count(item) - before;
    });
  // Empties both stores, so that the next two hours are measured from zero.
  collect();
  game.wait(2 * HOUR);
  // Two hours without any hero, the measure for what follows.
  const alone = collect();
  place(BuildingType.SCHOOL);
  game.wait(2 * HOUR);
  // Moves the hero only after two hours, right before collecting. The school must still count
  // those hours with the hero, and the other building must not count them at all.
  place(OTHER);
  const [school, other] = collect();
  place(BuildingType.SCHOOL);
  game.wait(2 * HOUR);
  // The hero ceases to exist before the store is emptied. Their two hours count all the same, so
  // the result equals that of the first stay.
  game.player.removeHeroes([hero.OnlyID]);
  const [usedUp] = collect();
  expect([school > alone[0], other, usedUp]).toEqual([true, alone[1], school]);
});

test('a new level counts from the moment that it is reached', (game) => {
  const { SCHOOL } = BuildingType;
  const collect = (): number => {
    const [[item]] = HomeLandTools.queryBuildTplByTypeAndLevel(SCHOOL, building(SCHOOL).level)!.output;
    const before = game.player.count(item);
    SysRef.sendRpcNotice('2.206', { building: SCHOOL, operate: Operate.COLLECT });
    game.wait(100);
    return game.player.count(item) - before;
  };
  // Sets the end of the work to the present on the server's side; within the second that follows
  // the level is reached, without cost or waiting.
  const rise = (): void => {
    Yard.of(game.player).at(SCHOOL)!.time = game.player.now;
    game.wait(1000);
  };
  collect();
  game.wait(2 * HOUR);
  const before = collect();
  game.wait(2 * HOUR);
  const { level } = building(SCHOOL);
  rise();
  // The two hours before the rise are paid at the old level's rate, though they are collected at
  // the new level. Were the new rate applied to the whole store, this would exceed the earlier
  // amount.
  expect([building(SCHOOL).level, collect()]).toEqual([level + 1, before]);
  game.wait(2 * HOUR);
  expect(collect()).toBeGreaterThan(before);
});

test('who looks at an egg that they lack goes on looking when something arrives', (game) => {
  game.player.gain('661140_1');
  const { labNum } = game.open(SysRef.petEgg);
  SysRef.petEgg.refreshPetEgg(SysRef.petEgg.MaxQuality);
  // Things that have nothing to do with the chosen egg. Their arrival refreshes the counts, but
  // must not move the choice to an egg that the player has.
  game.player.gain('701001_1|701002_1|206004_1');
  game.wait(200);
  expect([labNum.text, SysRef.petEgg.nextIndex]).toEqual(['×0', SysRef.petEgg.MaxQuality]);
  expect(SysRef.petEgg.LastIndex).toBe(SysRef.petEgg.MaxQuality - 1);
});

test('eggs hatch into gifts, and bring the wish nearer', (game) => {
  game.player.gain('661140_30');
  const nest = game.open(SysRef.petEgg);
  SysRef.petEgg.refreshPetEgg(0);
  const before = game.player.count(661140);
  game.tap(nest.btnOpen);
  game.wait(3000);
  // One tap opens up to 50 eggs: a stock of 30 ends at 0, one of 80 at 30.
  expect(game.player.count(661140)).toBe(Math.max(0, before - 50));
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.wait(500);
  // The eggs just opened have filled the task of the wish, and the next message takes its reward,
  // 5 of item 661180.
  expect(SysRef.petEgg.getTaskRd()).toBe(true);
  const fruit = game.player.count(661180);
  SysRef.sendRpcNotice('2.212', { operate: 1 });
  game.wait(100);
  expect(game.player.count(661180)).toBe(fruit + 5);
});

test('the stars answer for slips, then for jade as often as the pool allows', (game) => {
  // Pays away whatever slips the player began with, so that exactly ten remain after the gain and
  // one draw of ten uses them up.
  game.player.pay(`661160_${game.player.count(661160)}`);
  game.player.gain('661160_10|701002_5000');
  const tower = game.open(SysRef.stargazingTower);
  game.tap(tower.btnRateShow);
  expect(game.shown(StargazingTowerRwdPanel.getMe()).labWishRate.text).toBe('每50次必得10枚仙品星牌');
  StargazingTowerRwdPanel.getMe().closeMe();
  game.wait(500);
  game.tap(tower.btnTen);
  game.wait(3000);
  expect([game.player.count(661160), ItemGetPanel.getMe().isOpen]).toEqual([0, true]);
  game.closeRewards();
  game.wait(500);
  // No slips are left, so these three draws of ten are paid in jade and use up what may be bought.
  for (let i = 0; i < 3; i++) {
    SysRef.stargazingTower.sendGET_STAR_REWARD(10);
    game.wait(3000);
    game.closeRewards();
    game.wait(500);
  }
  game.messages();
  // The order within the list matters: isLotteryCost runs first and gives 0, and its message is
  // read after it.
  expect([SysRef.stargazingTower.isLotteryCost(10), game.messages()]).toEqual([0, ['剩余购买次数不足']]);
});

test('stars fall from the pool that is shown, even if the choice was lost on the way', (game) => {
  game.player.gain('661160_10');
  game.open(SysRef.stargazingTower);
  // The server believes pool 1 to be chosen, while the panel shows pool 0.
  game.receive('2.211', { XingxiuSelect: 1, NanLevel: 1, BeiLevel: 1, NanUnlock: true, BeiUnlock: true, ybrecord: 0 });
  // Reads out what was sent so far, so that only the messages of the draw are compared.
  game.sent('2.210');
  SysRef.stargazingTower.sendGET_STAR_REWARD(1);
  // The choice has to go out before the draw, or the stars would fall from pool 1.
  expect(game.sent('2.210').map(({ operate, param1 }) => [operate, param1])).toEqual([
    [TowerOper.CHOOSE, 0],
    [TowerOper.DRAW, 0],
  ]);
});

test('cards cover the time as closely as the stock allows', () => {
  const kinds = [300, 1800, 3600].map((speed) => ({ speed }));
  // The stock by position in kinds. It looks the kind up by identity, so planCards has to hand
  // back the same objects, not copies.
  const held =
    (...counts: number[]) =>
    (kind: { speed: number }) =>
      counts[kinds.indexOf(kind as (typeof kinds)[0])];
  // For 4,000 seconds the card of 3,600 leaves 400. There is none of 300, so the one of 1,800
  // covers the rest, and the plan comes to 5,400.
  const plan = planCards(kinds, held(0, 1, 1), 4000);
  expect([plan.map(({ count, tpl }) => [tpl.speed, count]), timeOf(plan)]).toEqual([
    [
      [1800, 1],
      [3600, 1],
    ],
    5400,
  ]);
  // A stock that can't cover the time is used as far as it goes; with no cards at all the plan is
  // empty.
  expect(timeOf(planCards(kinds, held(0, 0, 1), 10_000))).toBe(3600);
  expect(planCards(kinds, held(0, 0, 0), 100)).toEqual([]);
});

test('durations, conditions and chances', () => {
  // 90,061 seconds are 25 hours, 1 minute and 1 second: the hours run past 24. Below, 59 seconds
  // show as 0 minutes, since parts are cut off and not rounded.
  expect(HomeLandTools.formatByDate('[hh]:[mm]:[ss]', 90_061_000)).toBe('25:01:01');
  expect([5_400_000, HOUR, 59_000].map(HomeLandTools.switchChineseTime)).toEqual(['1小时30分钟', '1小时', '0分钟']);
  const now = { level: 41, day: 3, main: 5 };
  const locks = [
    [Lock.PLAYER_LEVEL, 41],
    [Lock.MAIN_BUILDING_LEVEL, 5],
    [Lock.MAIN_BUILDING_LEVEL, 4],
    [Lock.OPEN_DAY, 3],
  ];
  // Level 41 meets 41. The main building at 5 fails a lock of 5, which needs 6, but meets one of
  // 4. Day 3 fails a lock of 3, which opens on day 4.
  expect(locks.map((lock) => isUnmet(lock, now))).toEqual([false, true, false, true]);
  const eggs = findChances(
    [
      [1, 1, 7000],
      [2, 1, 3000],
    ],
    1000,
  );
  // The pool adds up to 10,000, so something is always found: the better item rises by a tenth
  // from 3,000 to 3,300, and the plainest gives up those 300.
  expect(eggs.map(([, , chance]) => Math.round(chance))).toEqual([6700, 3300]);
  // A pool below 10,000 is simply raised, 500 to 550, as there is room for it.
  expect(findChances([[1, 1, 500]], 1000)[0][2]).toBeCloseTo(550);
});

test('the guild lends a hand, and is thanked for it', (game) => {
  const guilds = guildsOf(game.player);
  // A guild with several members, so that there are others who can help.
  const home = [...guilds.all.values()].find(({ members }) => members.size > 3)!;
  guilds.admit(home, game.player);
  game.player.gain('701001_1000000');
  SysRef.sendRpcNotice('2.206', { building: BuildingType.MAIN, operate: 1 });
  game.wait(100);
  const { time } = building(BuildingType.MAIN);
  SysRef.sendRpcNotice('2.206', { building: BuildingType.MAIN, operate: 6 });
  game.wait(200_000);
  // The help that came within the 200 seconds took 1,800 seconds off the time, and one request is
  // counted.
  expect([time - building(BuildingType.MAIN).time, HomeLandTools.applyTimes]).toEqual([1800, 1]);
  const before = game.player.count(701004);
  SysRef.sendRpcNotice('2.206', { operate: 7 });
  SysRef.sendRpcNotice('2.206', { operate: 7 });
  game.wait(100);
  expect(game.player.count(701004) - before).toBe(80);
});

test('the guild’s help ends with the level that it was asked for', (game) => {
  const guilds = guildsOf(game.player);
  const home = [...guilds.all.values()].find(({ members }) => members.size > 3)!;
  guilds.admit(home, game.player);
  game.player.gain('701001_1000000');
  const { level } = building(BuildingType.MAIN);
  SysRef.sendRpcNotice('2.206', { building: BuildingType.MAIN, operate: 1 });
  game.wait(100);
  // Waits until 480 seconds of the work remain. The 200 seconds waited after the call are too few
  // to end it, so only the guild's help can.
  game.wait(1000 * (building(BuildingType.MAIN).time - game.player.now - 480));
  SysRef.sendRpcNotice('2.206', { building: BuildingType.MAIN, operate: 6 });
  game.wait(200_000);
  // Help that is worth more than the rest ends this level and no further one: the time stands at
  // 0, not below it.
  expect(building(BuildingType.MAIN)).toMatchObject({ level: level + 1, time: 0 });
});

test('nobody is called to a building that has risen while its owner was away', (game) => {
  const mate = join(game, '灯下客');
  const guilds = guildsOf(game.player);
  guilds.admit(guilds.found(mate.player, '听雨楼', ''), game.player);
  mate.player.gain('701001_9000000|661020_90000|661021_100');
  mate.ask('2.206', { building: BuildingType.MAIN, operate: Operate.LEVEL_UP });
  mate.ask('2.206', { building: BuildingType.MAIN, operate: Operate.ASK_GUILD });
  const main = Yard.of(mate.player).at(BuildingType.MAIN)!;
  // Copied now, because main is the server's own object and would show any later change.
  const { time } = main;
  mate.leave();
  // Goes 600 seconds past the end of the work while the owner is away, so the level is due but not
  // yet finished.
  game.wait(1000 * (time - game.player.now + 600));
  SysRef.sendRpcNotice('2.206', { operate: Operate.HELP_GUILD });
  game.wait(100);
  // The first value makes sure that work had begun at all; the help must then leave the time
  // untouched and the red dot off.
  expect([time > 0, main.time, RDBinder.isOn(RDType.HOMELAND_FRIENDTIP)]).toEqual([true, time, false]);
});

test('a mate’s call for help goes once it is over, and helping beyond the day’s thanks is still help', (game) => {
  const mate = join(game, '灯下客');
  const guilds = guildsOf(game.player);
  guilds.admit(guilds.found(mate.player, '听雨楼', ''), game.player);
  mate.player.gain('3_99999999|701001_9000000|661020_90000|661021_100');
  const { MAIN } = BuildingType;
  // The mate starts a level and asks the guild for help, and the wait lets the call reach this
  // player's red dot.
  const call = () => {
    mate.ask('2.206', { building: MAIN, operate: 1 });
    mate.ask('2.206', { building: MAIN, operate: 6 });
    game.wait(1100);
  };
  const isCalled = () => RDBinder.isOn(RDType.HOMELAND_FRIENDTIP);
  call();
  expect(isCalled()).toBe(true);
  // The mate ends the work with their own cards, which makes the call pointless.
  mate.ask('2.206', { building: MAIN, operate: 2, param3: [{ itemid: 1, itemcount: 90 }] });
  game.wait(2100);
  expect(isCalled()).toBe(false);
  call();
  expect(isCalled()).toBe(true);
  // Puts the thanks gained at the value of the setting, so that further help brings none.
  HelpCalls.of(game.player).gained = game.player.setting(1354);
  game.messages();
  SysRef.sendRpcNotice('2.206', { operate: 7 });
  game.wait(100);
  // The help still answers the call and puts the dot out, and no message turns it down.
  expect([isCalled(), game.messages()]).toEqual([false, []]);
});
