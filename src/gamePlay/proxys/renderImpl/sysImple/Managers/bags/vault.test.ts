/*
 * Plays the vault through in a test game: a pile is split and taken back, a chosen number outlasts
 * a lost connection, and storing leaves a task's count alone. The first test taps through the
 * panels, while the last sends its message directly.
 */
import { ActivityType, MyLogicData, SysRef } from '#game';
import { expect, test } from '#test';

const PILL = 206006;

test('a part of a pile goes into the vault and comes back, one alone without a question', (game) => {
  const { vault, vaultTips } = SysRef;
  const had = game.player.count(PILL);
  game.player.gain(`${PILL}_5`);
  const { listItem, tabType } = game.open(vault);
  const held = () => [game.player.count(PILL) - had, MyLogicData.data.vault.getItemCountByBaseId(PILL)];
  const tap = () => {
    // Looked up at each tap, because the list changes with the tab.
    const at = listItem.array.findIndex(({ dwBaseId }) => dwBaseId === PILL);
    game.tap(listItem.getCell(at)!);
    game.wait(600);
  };
  tabType.selectedIndex = 1;
  game.wait(100);
  tap();
  const tip = game.shown(vaultTips);
  const all = tip.sliderNum.value;
  // The dialog starts with the whole pile chosen, so one more is refused and one less gives, for a
  // pile of 5, "4/5".
  game.tap(tip.btnAdd);
  game.tap(tip.btnRec);
  expect([tip.sliderNum.value, tip.labNum.text]).toEqual([all - 1, `存入数量：${all - 1}/${all}`]);
  tip.sliderNum.value = 1;
  // The dialog takes over the slider's number in its `change` handler, so the event is raised by
  // hand.
  tip.sliderNum.emit('change');
  game.tap(tip.btnDone);
  expect(held()).toEqual([4, 1]);
  tabType.selectedIndex = 0;
  game.wait(100);
  tap();
  // The vault held a single pill, which `afterOpen` moves without waiting for `btnDone`. The
  // dialog is therefore closed already, and all five are back.
  expect([held(), vaultTips.isOpen, vault.BagLength]).toEqual([[5, 0], false, 0]);
});

test('how many are to be put away outlasts a lost line', (game) => {
  game.player.gain(`${PILL}_5`);
  const { vaultTips } = SysRef;
  vaultTips.open(Object.values(MyLogicData.data.bag.items).find(({ dwBaseId }) => dwBaseId === PILL)!);
  const { btnDone, btnRec, sliderNum } = game.shown(vaultTips);
  game.tap(btnRec);
  const { value: itemnum } = sliderNum;
  game.loseLine();
  game.wait(30_000);
  game.tap(btnDone);
  // If news of the bag rendered the dialog again, the number would jump back to the whole pile and
  // differ from the one chosen.
  expect(game.sent('3.8')).toEqual([{ items: [expect.objectContaining({ itemnum })] }]);
});

test('what is put away is not used up: no task counts it', (game) => {
  const CHARM = 209001;
  const USE_THREE = 67384005;
  game.player.gain(`${CHARM}_3`);
  const { i64Id: i64id } = Object.values(MyLogicData.data.bag.items).find(({ dwBaseId }) => dwBaseId === CHARM)!;
  const store = () => SysRef.sendRpcNotice('3.8', { items: [{ i64id, itemnum: 3 }] });
  SysRef.festActManager.jumpToBottomView(ActivityType.FEST, 57);
  const { listTask } = game.shown(SysRef.festActManager.id2Open[ActivityType.FEST][57]) as never as {
    readonly listTask: { readonly array: readonly { readonly id: number; readonly current: number }[] };
  };
  // A task that is not listed gives undefined, which fails the comparison with 0.
  const used = () => listTask.array.find(({ id }) => id === USE_THREE)?.current;
  store();
  game.wait(100);
  expect([MyLogicData.data.vault.getItemCountByBaseId(CHARM), used()]).toEqual([3, 0]);
});
