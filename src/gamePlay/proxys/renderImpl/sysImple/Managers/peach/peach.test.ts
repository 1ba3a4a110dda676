/*
 * Plays the peach garden through its panels against a simulated server: fights, a lent hero,
 * gifts, sweeps and the pass. Most steps tap real buttons and then read labels, sent messages or
 * the player's goods, so client and sample are tested together.
 */
import type { ItemEntry } from '#game';
import { JADE, RewardBuy, SupportFuncType, SysRef, TplTable } from '#game';
import { expect, join, test } from '#test';
import { lineUp, strongest } from '#test/lineUp';
import { PeachChaPanel } from './PeachChaPanel';
import { PeachRwdPanel } from './PeachRwdPanel';
import { PeachSupport } from './PeachSupport';
import { PeachTpl } from './PeachTpl';

const PASS = 63120131;
/**
 * In milliseconds, as game.wait takes it.
 */
const DAY = 24 * 3_600_000;

test('five peaches a day are won from their guards, in their order', (game) => {
  lineUp(game.player);
  const garden = game.open(SysRef.peach);
  const begin = garden.labStageName.text;
  for (const today of ['1/5', '2/5', '3/5', '4/5', '5/5']) {
    // Whichever is tapped, the next one is fought for.
    game.tap(garden.box13);
    game.tap(game.shown(PeachChaPanel.getMe()).btnCha);
    game.endBattle();
    game.shown(SysRef.peach);
    expect(garden.labToday.text).toBe(`今日已摘 ${today}`);
  }
  // The fifth win leads to the next tree, hence the new name, while the spent day hides the
  // button.
  expect([garden.btnPick.visible, garden.labStageName.text === begin]).toEqual([false, false]);
  // With nothing left a tap on a peach must not open the challenge.
  game.tap(garden.box10);
  expect(PeachChaPanel.getMe().isOpen).toBe(false);
  // The day's change closes the garden and gives back all five.
  game.wait(DAY);
  expect([SysRef.peach.isOpen, SysRef.peach.leftToday]).toEqual([false, { left: 5, all: 5 }]);
});

test('a peach that is asked for twice is picked once', (game) => {
  lineUp(game.player);
  game.tap(game.open(SysRef.peach).btnPick);
  game.tap(game.shown(PeachChaPanel.getMe()).btnCha);
  // Sends the same request again while the first fight is still unsettled, so the sample accepts
  // both.
  SysRef.sendRpcNotice('7.24', game.sent('7.24')[0]);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  SysRef.sendRpcNotice('7.12', {});
  game.wait(100);
  // 4 and not 3: a win counts only while the peach asked for is still the next one.
  expect(SysRef.peach.leftToday).toEqual({ left: 4, all: 5 });
});

test('a hero that a friend lends fights for the peach, too', (game) => {
  const friend = join(game, '渡口阿苇');
  const [{ cardid, cardonlyid }] = friend.player.fighters;
  const [best] = strongest(game.player, 1);
  // Just one hero of the player's own is lined up, so the lent one can be told apart in the
  // fight's record.
  lineUp(game.player, [best]);
  friend.ask('13.11', { cardonlyId: cardonlyid, fromType: SupportFuncType.PEACH });
  game.tap(game.open(SysRef.peach).btnSupport);
  game.tap(game.shown(PeachSupport.getMe()).listSupportMe.getCell(0)!, 'btnChoose');
  PeachSupport.getMe().closeMe();
  game.tap(game.shown(SysRef.peach).btnPick);
  game.tap(game.shown(PeachChaPanel.getMe()).btnCha);
  game.wait(100);
  // The record holds both sides; the foes are left out before the heroes are compared.
  const side = game.player.lastFights[0].record.carobjs?.filter(({ isplayerteam }) => isplayerteam) ?? [];
  expect(side.map((hero) => hero.cardid)).toEqual(
    expect.arrayContaining([game.player.heroes.get(best)!.cardid, cardid]),
  );
});

test('gifts of trees are claimed in their order, whichever is tapped', (game) => {
  game.tap(game.open(SysRef.peach).btnRwd);
  const { listRwds } = game.shown(PeachRwdPanel.getMe());
  // The second row is tapped on purpose: the request must still name gift 1, as nothing was
  // claimed before.
  game.tap(listRwds.getCell(1)!, 'get');
  expect(game.sent('7.27')).toEqual([{ index: 1 }]);
  game.closeRewards();
  // Gift 1 is claimed and sinks below the unclaimed ones, so gift 2 leads the list.
  expect(listRwds.array.map(({ index }) => index)[0]).toBe(2);
});

test('who has the peach pass sweeps the garden, five times a day', (game) => {
  const open = () => {
    SysRef.peachSweeping.open(TplTable.getTbl(PeachTpl).getTplInfo(1)!);
    return game.shown(SysRef.peachSweeping);
  };
  const { btnAct, btnFreeCombat, imgAct } = open();
  // Before the payment the sweep is locked and the panel offers the way to the pass instead.
  expect([btnFreeCombat.label, btnFreeCombat.disabled, imgAct.visible]).toEqual(['未激活', true, false]);
  game.tap(btnAct);
  expect([game.shown(SysRef.peachReward).visible, SysRef.peachSweeping.isOpen]).toEqual([true, false]);
  SysRef.peachReward.closeMe();
  game.player.paid(PASS);
  // Each payment brings a little something.
  game.wait(500);
  game.closeRewards();
  lineUp(game.player);
  const { labStageName } = game.open(SysRef.peach);
  const tree = labStageName.text;
  const { listItems } = open();
  const before = game.player.count(JADE);
  for (let i = 0; i < 5; i++) {
    // Read anew in each round, since every sweep moves the list on to the next place of the tree.
    const [{ dwBaseId, dwCount }] = listItems.array as readonly ItemEntry[];
    const held = game.player.count(dwBaseId);
    game.tap(btnFreeCombat);
    game.closeRewards();
    expect(game.player.count(dwBaseId) - held).toBe(dwCount);
  }
  // They are as good as five fights, and the way goes on.
  expect([game.player.count(JADE) - before, labStageName.text === tree]).toEqual([15, false]);
  expect([btnFreeCombat.label, btnFreeCombat.disabled, imgAct.visible]).toEqual(['已扫荡完', true, true]);
  expect(game.sent('7.24')).toHaveLength(5);
});

test('peaches that were fought for can’t be swept', (game) => {
  game.player.paid(PASS);
  // Four sweeps remain, but 5 - 4 fought - 1 swept leaves no peach, so the button must be off even
  // with the pass.
  game.receive('7.26', { treeindex: 1, peachindex: 5, daygotpeachcount: 4, sweepcount: 4 });
  SysRef.peachSweeping.open(TplTable.getTbl(PeachTpl).getTplInfo(1)!);
  expect(game.shown(SysRef.peachSweeping).btnFreeCombat.disabled).toBe(true);
});

test('a tap on a row of the peach pass claims all, then offers the paid side', (game) => {
  const { imgTipReward } = game.open(SysRef.peach);
  expect(imgTipReward.visible).toBe(false);
  // Enough points to reach the first two rows but not the third.
  game.player.did('pass13', 8);
  game.wait(100);
  expect(imgTipReward.visible).toBe(true);
  const { listCusGoods } = game.open(SysRef.peachReward);
  game.tap(listCusGoods.getCell(1)!, 'listFreeRwd');
  // One tap on the second row claims both reached rows.
  expect(game.sent('13.62')).toEqual([{ type: 13, order: [1, 2] }]);
  game.closeRewards();
  game.tap(listCusGoods.getCell(0)!, 'listFreeRwd');
  // The free side of this row is taken by now, so the tap sends no claim and offers the paid side.
  expect([game.sent('13.62'), game.shown(RewardBuy.getMe()).btnBuy.disabled]).toEqual([[], false]);
  RewardBuy.getMe().closeMe();
  game.tap(listCusGoods.getCell(2)!, 'listFreeRwd');
  // The third row isn't reached: its tap neither claims nor offers anything.
  expect([game.sent('13.62'), RewardBuy.getMe().isOpen]).toEqual([[], false]);
});
