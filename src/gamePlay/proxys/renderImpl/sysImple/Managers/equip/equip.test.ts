/*
 * Plays gear through the real panels against the sample server: wearing, swapping, gems, suits,
 * marks and battles. Tests tap or send, let game time pass for the answers, then compare what the
 * client shows with what the server holds. Combat power is the common measure, since a wrong
 * attribute on either side makes the two totals differ. Most steps build on the state that the
 * step before left, so their order matters.
 */
import { vi } from 'vitest';
import { CardPanel, CardTool, MyLogicData, SysRef } from '#game';
import type { stItemInfo } from '#netData';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';

/**
 * Read anew at each call, because a test may open another hero in between, as the one about marks
 * does.
 */
const hero = () => CardPanel.getMe().card!;
const open = (game: Game) => {
  CardPanel.getMe().openCard(CardTool.getCards()[0]);
  game.wait(500);
  return game.shown(CardPanel.getMe());
};
/**
 * The gear page has to be open already, by a tap on a slot or by openMe.
 */
const page = (game: Game) => game.shown(SysRef.cardEquipManager);
/** What the server thinks of the hero. */
const worn = () => [0, 1, 2, 3].map((slot) => SysRef.cardEquipManager.getEquip(hero().OnlyID, slot)?.dwBaseId ?? 0);

test('a slot of the hero leads to what fits; one tap puts it on, swaps it and takes it off', (game) => {
  game.player.gain('110050_1|110060_1');
  const panel = open(game);
  const before = hero().Cp;
  game.tap(panel.boxSlot0);
  game.wait(500);
  const list = page(game).listChoice;
  // Looks a row up by template id, as the list is sorted by power and its indexes move when gear
  // is put on or comes back.
  const row = (id: number) => list.array.findIndex(({ thing }) => thing.item.dwBaseId === id);
  list.scrollTo(row(110060));
  game.tap(list.getCell(row(110060))!.nodes.btnPut);
  game.wait(500);
  // Power is compared as a rounded difference, so the hero's other sources of power don't matter.
  expect([worn()[0], Math.round(hero().Cp - before)]).toEqual([110060, 594]);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  // Its tip tells what a worse piece would cost.
  list.scrollTo(row(110050));
  game.tap(list.getCell(row(110050))!.nodes.ctn);
  expect(game.shown(SysRef.equipTip).listSwap.array).toContainEqual(
    expect.objectContaining({ name: '攻击', words: '-65', tone: '#FF8080' }),
  );
  SysRef.equipTip.closeMe();
  list.scrollTo(0);
  game.tap(list.getCell(0)!.nodes.btnBest);
  game.wait(500);
  // The swap gives 110060 back to the bag, hence the count of 1.
  expect([worn()[0], game.player.count(110060)]).toEqual([110130, 1]);
  game.tap(page(game).btnOff);
  game.wait(500);
  // Taking off has to restore the exact power from the start, not just a rounded one.
  expect([worn()[0], hero().Cp, game.player.count(110130)]).toEqual([0, before, 1]);
});

test('a new piece takes over the gem of the one before, and brings all that it promised', (game) => {
  const { player } = game;
  player.gain('110110_1');
  const [{ i64ItemID }] = player.pilesOf(110110);
  // The gem is set on the record while the piece still lies in the bag, so it's on the hero
  // together with the piece.
  player.changeItem(i64ItemID, { gemstoneID: 120203 });
  open(game);
  player.putOn(i64ItemID, hero().OnlyID);
  SysRef.cardEquipManager.openMe();
  game.wait(500);
  const before = hero().Cp;
  const { btnBest, power } = page(game).listChoice.getCell(0)!.nodes;
  // Drops all but digits, the sign too, so this only works for a promise that is a gain: "+1234"
  // would give 1234.
  const promised = Number(power.text.replace(/\D/g, ''));
  game.tap(btnBest);
  game.wait(500);
  const gear = () => SysRef.cardEquipManager.getEquip(hero().OnlyID, 0)!;
  expect([gear().dwBaseId, gear().gemstoneID, Math.round(hero().Cp - before)]).toEqual([110130, 120203, promised]);
  // So does one that is chosen from its tip.
  SysRef.equipTip.openTips(gear(), true, false, true, hero().CardID);
  game.tap(game.shown(SysRef.equipTip).btnChange);
  // With 110130 worn, the first row is the best of what is left in the bag, 110120.
  game.tap(game.shown(SysRef.equiplistPanel).listChoice.getCell(0)!.nodes.btnPut);
  game.wait(500);
  expect([gear().dwBaseId, gear().gemstoneID]).toEqual([110120, 120203]);
});

test('the best of all slots is one tap away, and its suit counts', (game) => {
  open(game);
  SysRef.cardEquipManager.openMe();
  game.wait(500);
  // The button is there only while the bag has something better to offer; after the tap it's gone.
  expect(page(game).btnWearBest.visible).toBe(true);
  const before = hero().Cp;
  game.tap(page(game).btnWearBest);
  game.wait(500);
  expect(worn()).toEqual([110130, 110131, 110132, 110133]);
  expect([page(game).btnWearBest.visible, SysRef.cardEquipManager.checkTipEquip(hero())]).toEqual([false, true]);
  expect(hero().Cp).toBeGreaterThan(before);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  // Tips tell what the suit gives, and that the hero has it.
  const suitIn = (dwBaseId: number) => {
    // Takes the piece from the bag if there is one, else what the hero wears in slot 0.
    SysRef.equipTip.openTips(
      MyLogicData.data.bag.getItemByBaseId(dwBaseId) ?? SysRef.cardEquipManager.getEquip(hero().OnlyID, 0)!,
    );
    return (game.shown(SysRef.equipTip).listSuit.array as { markAttr: string }[]).map(({ markAttr }) => markAttr);
  };
  // Both steps of the suit are coloured as reached, since the hero wears all four pieces.
  expect(suitIn(110130)).toEqual([expect.stringMatching(/#3BBF98.*气血 \+3000/), expect.stringContaining('#3BBF98')]);
  game.player.gain('110060_1');
  game.wait(100);
  // The hero wears nothing of this suit, so neither of its steps may be coloured.
  expect(suitIn(110060)).toEqual([expect.not.stringContaining('#3BBF98'), expect.not.stringContaining('#3BBF98')]);
});

test('a hero shows all that it wears, whatever the server tells first', (game) => {
  // Slots may now name items before their records come. WornGear keeps such ids in _expected and
  // puts each item on once its record arrives.
  game.turnAnswers();
  open(game);
  SysRef.cardEquipManager.openMe();
  game.wait(500);
  game.tap(page(game).btnWearBest);
  game.wait(500);
  expect(worn()).toEqual([110130, 110131, 110132, 110133]);
});

test('what the server refuses leaves all as it was', (game) => {
  open(game);
  SysRef.cardEquipManager.openMe();
  const { i64Id } = MyLogicData.data.bag.getEquipsByPos(0)[0];
  // The refusal comes without a request before it. The piece must stay in the bag and the slot
  // empty.
  game.receive('3.19', { nErrorCode: 10, roleIndex: hero().OnlyID, i64WearId: i64Id });
  expect([worn()[0], i64Id in MyLogicData.data.bag.items]).toEqual([0, true]);
});

test('gear is marked for a camp, and its entries are only changed when the player wants the new ones', (game) => {
  const { cardEquipManager, equipMarkManager } = SysRef;
  const gear = () => MyLogicData.data.bag.getItemByBaseId(110130)!;
  // Fixes the rolls: at 0 a mark gets its least value, least + (most - least) * 0, which is 337
  // here, and so a share of 0%.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  game.player.gain('206004_100|210009_100');
  equipMarkManager.openTip(gear());
  const panel = game.shown(equipMarkManager);
  game.tap(panel.btnDone);
  game.wait(100);
  // Soon after the tap the button is locked and the attribute hidden; the result is read only
  // after ten more seconds of game time.
  expect([panel.btnDone.disabled, panel.boxAttr.visible]).toEqual([true, false]);
  game.wait(10_000);
  expect([gear().mark, panel.labAttr.text, panel.labShare.text]).toEqual([0, '攻击：337/674', '0%']);

  game.tap(panel.tabEnchantment.items[1]);
  game.tap(panel.btnDone);
  game.wait(500);
  const entries = () => panel.listEntry.array.map(({ name, words }) => [name, words]);
  const first = entries();
  // Another value makes the second roll differ from the first; otherwise the last comparison
  // couldn't tell kept entries from dropped ones.
  random.mockReturnValue(0.9);
  game.tap(panel.btnDone);
  game.wait(500);
  // While new entries wait for a decision, the button to roll again is hidden.
  expect([panel.listPairs.array.length > 0, panel.btnDone.visible]).toEqual([true, false]);
  game.tap(panel.btnBack);
  game.wait(500);
  // Going back drops the new entries and leaves the old ones.
  expect(entries()).toEqual(first);
  game.tap(panel.btnDone);
  game.wait(500);
  game.tap(panel.btnSave);
  game.wait(500);
  expect(entries()).not.toEqual(first);
  game.tap(panel.btnClose);

  // The mark was rolled for camp 0 and gives nothing to heroes of other camps.
  CardPanel.getMe().openCard(CardTool.getCards().find(({ Camp }) => Camp === 0)!);
  const plain = hero().Cp;
  game.player.putOn(gear().i64Id, hero().OnlyID);
  game.wait(500);
  const { markInfo } = cardEquipManager.getEquip(hero().OnlyID, 0)!;
  expect(markInfo?.mark_attr).toEqual([{ type: 2, value: 337 }]);
  // A lower bound of 7346 + 674 = 8020, because entries may add to it when their points reach a
  // step.
  expect(Math.round(hero().Cp - plain)).toBeGreaterThanOrEqual(7346 + 2 * 337);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  // As it was before it awakened, it has neither.
  const { OnlyID: cardonlyid } = hero();
  game.player.gain('701002_1000');
  // Turns the worn 110130 back into 110120, whose power must come without mark and entries on both
  // sides.
  SysRef.sendRpcNotice('2.214', { operate: 2, object: 0, itemonlyid: game.player.wornBy(cardonlyid)[0].i64ItemID });
  game.wait(500);
  expect(cardEquipManager.getEquip(cardonlyid, 0)?.dwBaseId).toBe(110120);
  expect(served(game, cardonlyid)).toBe(Math.round(hero().Cp));
  // Later tests need real random numbers again.
  random.mockRestore();
});

test('a battle that was lost is won with gear', (game) => {
  const { player } = game;
  const lost = player.table('mydb_maoxianfuben_tbl').map((row) => row['副本编号|d']);
  // The list holds the ids of all battles in the table; this picks the first that the heroes can't
  // win without the gear.
  const boss = lost.find((insid) => !player.fight(insid).win)!;
  // Four of each piece, from 110120 to 110123, dress up to four fighters.
  player.gain([0, 1, 2, 3].map((slot) => `${110120 + slot}_4`).join('|'));
  for (const { cardonlyid } of player.fighters)
    for (const slot of [0, 1, 2, 3]) {
      // Looked up for each hero again, as the piece before has gone to another.
      const [piece] = player.pilesOf(110120 + slot);
      player.putOn(piece.i64ItemID, cardonlyid);
    }
  expect(player.fight(boss).win).toBe(true);
});

test('heroes of others show what they wear', (game) => {
  open(game);
  SysRef.cardEquipManager.openMe();
  game.wait(500);
  game.tap(page(game).btnWearBest);
  game.wait(500);
  const { OnlyID: cardonlyid, CardID: cardid } = hero();
  // Shallow copies, so that fields set while reading them as somebody else's don't reach the
  // player's own items.
  const equips = game.player.wornBy(cardonlyid).map((item) => ({ ...item }));
  const shown = SysRef.cardEquipManager.getAttrsByObj({ cardid, cardonlyid, equips: equips as stItemInfo[] });
  // Both ways of adding up must agree: from bare records and from what the client keeps of its own
  // hero.
  expect(shown).toEqual(SysRef.cardEquipManager.getAttrsByID(cardonlyid));
});
