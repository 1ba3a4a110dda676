/*
 * Plays the VIP pages, their gifts and the pack of the day through the test game, tapping the same
 * buttons a player would. Purchases go through pay and claims through tap, and both let game time
 * pass, so the expectations after them rely on those waits. Counts are taken before a step and
 * compared with those after it, so no starting amount is assumed. One case opens no page at all
 * and compares the words of the VIP table with its numbers.
 */
import { vi } from 'vitest';
import type { Sprite } from '#engine';
import { EconomySrv, JADE, MyLogicData, RDBinder, RDType, SysRef, TICKET, WealthType } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { DailyFreePanel } from './DailyFreePanel';
import { VipNewGiftManager } from './VipNewGiftManager';

/**
 * These are rows for rechargeGoods, not amounts: pay(game, hundred) asks for row 4.
 */
const six = 1;
const hundred = 4;
const DAY = 86_400_000;

/**
 * Asks for the goods, confirms in the test recharge window and waits two seconds, so that callers
 * can read the new VIP state straight away.
 */
const pay = (game: Game, row: number) => {
  EconomySrv.rechargeGoods(row);
  game.tap(game.shown(SysRef.testRecharge).btnConfirm);
  game.wait(2000);
  game.messages();
};

/** What was gained is seen. */
const tap = (game: Game, target: Sprite, path?: string) => {
  game.tap(target, path);
  game.wait(600);
  game.closeRewards();
  game.wait(600);
};

test('a purchase raises the VIP level, whose gifts come once and every day', (game) => {
  const { vipManager } = SysRef;
  pay(game, hundred);
  expect(vipManager.state).toEqual({ level: 3, exp: 1280 });
  const panel = game.open(vipManager);
  expect(panel.listVip.selectedIndex).toBe(0);
  // Taken before both claims, so the 3 tickets expected below are the sum of what the entries at
  // index 0 and index 3 give.
  const before = game.player.count(TICKET);
  tap(game, panel.btnGet);
  panel.listVip.selectedIndex = 3;
  game.wait(100);
  tap(game, panel.btnGet);
  expect([game.player.count(TICKET) - before, panel.labGot.visible]).toEqual([3, true]);

  game.tap(panel.btnDaily);
  const daily = game.shown(DailyFreePanel.getMe());
  // The list begins at the player's own level 3 and leaves out the lower ones, which is why claim
  // can take the first cell as the player's own.
  expect(daily.listVip.array.map(({ tpl }) => tpl.level)).toEqual([3, 4, 5, 6, 7, 8, 9, 10]);
  // Opens the panel anew on each call, so the claim after a day's wait works on cells drawn for
  // that day.
  const claim = () => {
    const [own] = game.open(DailyFreePanel.getMe()).listVip.cells;
    tap(game, own, 'get');
    return own.nodes.got.visible;
  };
  // Counted once for both claims: 6000 after the first and 12,000 after the second mean 6000 for
  // each day.
  const gold = game.player.count(701001);
  expect([claim(), game.player.count(701001) - gold]).toEqual([true, 6000]);
  game.wait(DAY);
  expect([claim(), game.player.count(701001) - gold]).toEqual([true, 12_000]);
});

test('all levels list their gifts; those to come wait', (game) => {
  pay(game, six);
  SysRef.vipManager.openRewards();
  const { listRwds } = game.shown(VipNewGiftManager.getMe());
  // Reads the cells again on each call, because a claim changes their order.
  const open = () => listRwds.cells.slice(0, 3).map((cell) => cell.nodes.get.visible);
  expect(open()).toEqual([true, true, false]);
  tap(game, listRwds.cells[1], 'get');
  // Levels 0 and 1 are open at first. Claiming the second cell sends index 1, then that entry
  // moves to the end, so just the first cell still offers a gift.
  expect([game.sent('2.23'), open()]).toEqual([[{ type: 0, index: 1 }], [true, false, false]]);
  expect(listRwds.array.at(-1)?.level).toBe(1);
});

test('gifts are sold once, for jade and for money, to those who have the level', (game) => {
  const { testRecharge, vipGiftManager, vipManager } = SysRef;
  const panel = game.open(vipManager);
  const show = (level: number, tab: number) => {
    panel.listVip.selectedIndex = level;
    panel.tabSASys.selectedIndex = tab;
    game.wait(2000);
  };
  // Nothing has been paid yet, so level 1 is out of reach: the tap must give the message and leave
  // the recharge window closed.
  show(1, 1);
  game.tap(panel.btnPay);
  expect([game.messages(), testRecharge.isOpen]).toEqual([['VIP等级不足'], false]);
  show(0, 1);
  game.tap(panel.btnPay);
  tap(game, game.shown(testRecharge).btnConfirm);
  expect(panel.imgSellOut.visible).toBe(true);

  show(0, 0);
  game.player.gain(`${JADE}_100`);
  // Counted after the gain, so the difference of 18 is the price alone.
  const jade = game.player.count(JADE);
  tap(game, panel.btnBuy);
  expect([jade - game.player.count(JADE), panel.imgSellOut.visible]).toEqual([18, true]);
  const { listRwds } = game.open(vipGiftManager);
  // The pack with id 1 has moved behind ids 2 to 11 after the purchases above.
  expect(listRwds.array.map(({ tpl }) => tpl.id)).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 1]);
});

test('what was given for the day stays claimed after the next login', async (game) => {
  pay(game, hundred);
  const waits = (): boolean => RDBinder.isOn(RDType.VIP_DAILY);
  const before = waits();
  // Sent without opening a page, so the dot has to go out through the answer alone.
  SysRef.vipManager.sendRpcNotice('13.34', null);
  game.wait(500);
  const after = waits();
  // The third reading must come from the state after the new login, hence the await and the
  // further wait.
  await game.changeDevice();
  game.wait(500);
  expect([before, after, waits()]).toEqual([true, false, false]);
});

test('each level gives what it promises', ({ player }) => {
  // Each entry holds the promise in words, the column that keeps it and a unit. In a number column
  // the amount is multiplied by the unit: 30 minutes with unit 60 must be 1800. In a text column
  // the unit is a key: 2 donations with key 3 must appear as "3_2" between the bars.
  const promised = [
    [/每日可购买(\d+)次疾巡/, '快速战斗可购买次数|d', 1],
    [/背包增加(\d+)格/, '增加背包格上限|d', 1],
    [/累计时长增加(\d+)分钟/, '冒险额外累计时长|d', 60],
    [/修为与灵贝增加(\d+)%/, '时长累计经验加成|d', 100],
    [/修为与灵贝增加(\d+)%/, '时长累计金币加成|d', 100],
    [/点金多得(\d+)%/, '点金额外加成|d', 100],
    [/捐献(\d+)次/, '特权枚举|s', 3],
    [/每种可购买(\d+)次扫荡/, '特权枚举|s', 5],
    [/试炼塔可多买(\d+)次/, '特权枚举|s', 2],
  ] as const;
  const wrong = player.table('mydb_vipconfig_tbl').flatMap((row) =>
    promised.flatMap(([words, column, unit]) => {
      // A row that doesn't contain the phrase passes, whatever its column holds.
      const [said, amount = 0] = words.exec(row['特权描述|s']) ?? [];
      const given = row[column];
      const isGiven =
        typeof given === 'string' ? given.split('|').includes(`${unit}_${amount}`) : given === Number(amount) * unit;
      return !said || isGiven ? [] : [`VIP${row['vip等级|d']} ${said}: ${given}`];
    }),
  );
  // Kept promises add nothing to the list, so a failure prints just the broken ones with their
  // level and value.
  expect(wrong).toEqual([]);
});

test('the pack of the day is sold once, and the next day has another one', (game) => {
  const { dailyPick } = SysRef;
  const panel = game.open(dailyPick);
  const today = panel.labName.text;
  // The row is found by the name on display, so the test doesn't depend on which pack the day
  // brings.
  const recharge = game.player.table('mydb_meirijingxuan_tbl').find((row) => row['礼包名称|s'] === today)![
    '充值档位|d'
  ];
  game.tap(panel.btnBuy);
  game.tap(game.shown(SysRef.testRecharge).btnConfirm);
  game.wait(2000);
  expect([panel.btnBuy.visible, panel.labBought.visible, game.player.sells(recharge)]).toEqual([false, true, false]);
  game.wait(DAY);
  const { btnBuy, labName } = game.open(dailyPick);
  expect([btnBuy.visible, labName.text === today]).toEqual([true, false]);
});

test('the pick of the day isn’t offered to who is too young for it', (game) => {
  // The change is the new level minus the current one: from level 10 it would be -7.
  game.receive('2.2', { type: WealthType.LEVEL, finalValue: 3, changed: 3 - MyLogicData.getLevel() });
  const pick = game.open(SysRef.dailyPick);
  // The label for a bought pack also carries the notice of the level needed, so it is visible
  // though nothing was bought.
  expect([pick.btnBuy.visible, pick.labBought.visible, pick.labBought.text]).toEqual([false, true, '5级后可买']);
});

test('where players can’t pay, VIP levels sell packs for jade alone', (game) => {
  // Replaced before the panel opens, so that the page is already drawn for a player who can't pay.
  vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  const panel = game.open(SysRef.vipManager);
  panel.tabSASys.selectedIndex = 1;
  // Index 1 was chosen on the hidden tabs, and the jade button must show all the same.
  expect([panel.tabSASys.visible, panel.btnBuy.visible, panel.labOrig.text]).toEqual([false, true, '原价 122']);
});
