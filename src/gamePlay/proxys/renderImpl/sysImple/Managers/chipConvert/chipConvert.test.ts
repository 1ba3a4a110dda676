/*
 * Plays the exchange through the real panels and messages: a result refused and then kept, an
 * event that ends undecided, a lost connection and the free gift. Antiques are followed by onlyid,
 * since a high exchange changes dwBaseId while the entry in chipManager stays the same. The waits
 * give replies and animations time to finish before the next step.
 */
import { SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { ChipConvertBag } from './ChipConvertBag';

test('an antique is given for another one only if the player likes what comes', (game) => {
  // Each part is an item id and an amount, so this gives two antiques and 40 of item 150904.
  game.player.gain('152400_1|150600_1|150904_40');
  game.wait(100);
  const { chipConvertManager, chipManager } = SysRef;
  const panel = game.open(chipConvertManager);
  const choose = (baseid: number) => {
    game.tap(panel.boxSource);
    game.wait(500);
    const picker = game.shown(ChipConvertBag.getMe());
    // Setting the index stands for a tap on the cell; the picker's select handler then writes
    // ChipConvertId.
    picker.listChip.selectedIndex = picker.listChip.array.findIndex(({ dwBaseId }) => dwBaseId === baseid);
    game.tap(picker.btnSure);
    game.wait(500);
  };
  choose(152400);
  const onlyid = chipManager.ChipConvertId;
  const count = chipManager.bag.length;
  const now = () => chipManager.store.get(onlyid)?.dwBaseId;
  game.tap(panel.btnHigh);
  game.wait(1000);
  // Meanwhile nothing else can be done with it.
  chipManager.reqResolve([onlyid]);
  game.wait(300);
  // The attempt to resolve it must have failed, and the result must still wait for a decision.
  expect([now(), panel.boxDone.visible]).toEqual([152400, true]);
  game.tap(panel.btnCancel);
  game.wait(1000);
  expect([now(), panel.boxDone.visible]).toEqual([152400, false]);
  game.tap(panel.btnHigh);
  game.wait(1000);
  game.tap(panel.btnKeep);
  game.wait(1000);
  expect(now()).not.toBe(152400);
  // A find comes unseen.
  choose(150600);
  game.tap(panel.btnNormal);
  game.wait(1000);
  game.tap(panel.btnKeep);
  game.wait(1000);
  // The high exchange replaced its antique in place, so the count held. The plain one takes its
  // antique out of the bag, and the unseen find is not counted there: one fewer.
  expect(chipManager.bag).toHaveLength(count - 1);
});

test('who has not decided when the event ends keeps the old one, may use it, and has the price back', (game) => {
  game.player.gain('152400_1|150904_40');
  game.wait(100);
  const { chipConvertManager, chipManager } = SysRef;
  const { chipInfo } = chipManager.bag.find(({ dwBaseId }) => dwBaseId === 152400)!;
  const onlyid = Number(chipInfo.onlyid);
  const before = game.player.count(150904);
  // Sent without opening the page; the sync alone has to set ChipConvertId.
  chipConvertManager.sendRpcNotice('28.127', { gdonlyid: onlyid, operate: 0, ishigh: true });
  game.wait(100);
  expect(chipManager.ChipConvertId).toBe(onlyid);
  const price = before - game.player.count(150904);
  // Long enough for the event to run out with the result undecided.
  game.wait(7 * 24 * 3_600_000);
  expect(chipManager.ChipConvertId).toBe(0);
  const back = postOf(game.player)
    .of(game.player)
    .flatMap(({ items }) => items)
    .find(({ itemid }) => itemid === 150904);
  // The first check makes sure that something was paid, as otherwise 0 back for 0 spent would
  // pass.
  expect([price > 0, Number(back?.itemcount)]).toEqual([true, price]);
  chipManager.reqResolve([onlyid]);
  game.wait(300);
  expect(chipManager.store.get(onlyid)).toBeNull();
});

test('who gave up a result as the line broke may use the old one again', (game) => {
  game.player.gain('152400_1|150904_40');
  game.wait(100);
  const { chipManager } = SysRef;
  const gdonlyid = Number(chipManager.bag.find(({ dwBaseId }) => dwBaseId === 152400)!.chipInfo.onlyid);
  SysRef.sendRpcNotice('28.127', { gdonlyid, operate: 0, ishigh: true });
  game.wait(100);
  expect(chipManager.ChipConvertId).toBe(gdonlyid);
  game.loseLine();
  // No answer arrives on the broken line. The sync at the next login brings no result, and as the
  // page is closed, that frees the antique.
  SysRef.sendRpcNotice('28.127', { gdonlyid, operate: 2 });
  game.wait(60_000);
  expect(chipManager.ChipConvertId).toBe(0);
});

test('who never pays has two contracts a day', (game) => {
  const CONTRACT = 150904;
  const FREE = 64930005;
  SysRef.limitManager.jumpToBottomView(2, 97);
  const { imgTipGift } = game.shown(SysRef.chipConvertManager);
  expect(imgTipGift.visible).toBe(true);
  const before = game.player.count(CONTRACT);
  SysRef.sendRpcNotice('28.16', { recharindex: FREE });
  game.wait(200);
  // The free pack brings two contracts, and its light goes out once it is taken.
  expect([game.player.count(CONTRACT) - before, imgTipGift.visible]).toEqual([2, false]);
});
