/*
 * Takes heroes back to their first form through the recovery window and compares the stock with
 * what the window listed. The first test does this twice, since the second time has a price; the
 * other tries it without enough stones, by the button and by a direct request.
 */
import { CardTool, GOLD, SysRef } from '#game';
import { expect, test } from '#test';
import { CardRecoveryBag } from './CardRecoveryBag';
import { CardRecoveryConfirm } from './CardRecoveryConfirm';

test('a hero goes back to its first form: free once a day, then for what was shown', (game) => {
  const [first, second] = CardTool.getCards()
    .filter((card) => card.Star < 6 && !card.disOper())
    .map(({ OnlyID }) => OnlyID);
  // The card id is the sign times 100 plus the stars, so sign 1001 gives 100106, a hero of six
  // stars.
  const risen = (id: number) => {
    const { sign } = CardTool.getCard(id)!.Tpl;
    const juexue = [{ itemid: 300100, itemcount: 2 }];
    game.player.updateHero({ cardonlyid: id, cardid: sign * 100 + 6, lev: 90, insqua: 4, juexue });
  };
  for (const id of [first, second]) risen(id);
  game.player.gain('206021_10|701001_100000');
  const panel = game.open(SysRef.cardRecoveryMan);
  const goBack = (id: number, price = 0): void => {
    // Once a hero is on show, the bag opens from the change button; before that, from the empty
    // place.
    game.tap(panel.btnChange.visible && panel.boxTar.visible ? panel.btnChange : panel.imgNil);
    const { listCard } = game.shown(CardRecoveryBag.getMe());
    const index = listCard.array.findIndex(({ card }) => card.OnlyID === id);
    listCard.scrollTo(index);
    game.wait(50);
    game.tap(listCard.getCell(index)!);
    const items = Object.fromEntries(
      (panel.listItems.array as { dwBaseId: number; dwCount: number }[]).map((item) => [item.dwBaseId, item.dwCount]),
    );
    // Counted before the button is pressed, in the key order of `items`, which the count
    // afterwards repeats.
    const before = Object.keys(items).map((item) => game.player.count(Number(item)));
    game.tap(panel.btnDone);
    game.tap(game.shown(CardRecoveryConfirm.getMe()).btnDone);
    game.wait(300);
    const { Level, Star } = CardTool.getCard(id)!;
    expect([Star, Level]).toEqual([5, 80]);
    const after = Object.keys(items).map((item) => game.player.count(Number(item)));
    expect(items).toMatchObject({ 206009: 30 });
    // The gold price is paid in the same step, so the net gain is smaller: 50,000 shown less
    // 20,000 paid leaves 30,000. Gold has to be among the items, or this gives NaN.
    items[GOLD] -= price;
    expect(after.map((count, i) => count - before[i])).toEqual(Object.values(items));
    game.closeRewards();
    game.wait(500);
  };
  const stones = () => game.player.count(206021);
  expect(panel.boxTar.visible).toBe(false);
  goBack(first);
  expect(stones()).toBe(10);
  goBack(second, 20_000);
  // The second recovery has taken two of the ten stones.
  expect(stones()).toBe(8);
});

test('who has too few stones is told so, and keeps the hero', (game) => {
  const { OnlyID: id, Tpl } = CardTool.getCards().find((card) => !card.disOper())!;
  game.player.updateHero({ cardonlyid: id, cardid: Tpl.sign * 100 + 7, lev: 90 });
  game.open(SysRef.cardRecoveryMan);
  SysRef.cardRecoveryMan.refreshShowRecoveryCard(CardTool.getCard(id)!);
  SysRef.sendRpcNotice('3.233', { cardonlyid: id });
  game.wait(100);
  game.tap(game.shown(SysRef.cardRecoveryMan).btnDone);
  expect(game.messages()).toEqual(['道具不足']);
  // The same wish is sent past the window, to see that the server leaves the hero at seven stars
  // too.
  SysRef.sendRpcNotice('3.130', { cardonlyid: id });
  game.wait(100);
  expect(CardTool.getCard(id)?.Star).toBe(7);
});
