/*
 * Checks that giving up heroes brings what the window promised and what the client reckoned by
 * itself. The shared path is to open the tab with `show`, choose heroes with `tap`, press the
 * button and compare stocks taken with `held` before and after. The remaining tests cover the
 * questions asked on the way, the countdown, levels that are only lent, and the button that takes
 * all plain heroes.
 */
import { CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { BackPrevTip2 } from './BackPrevTip2';

const free = () => CardTool.getCards().filter((card) => !card.disOper());
const held = (game: Game, ids: readonly number[]) => ids.map((id) => game.player.count(id));
/**
 * Turns rows into a record without adding up: if an item had two rows, the last would win.
 */
const sumOf = (items: readonly { readonly dwBaseId: number; readonly dwCount: number }[]) =>
  Object.fromEntries(items.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]));

const show = (game: Game) => {
  const palace = game.open(SysRef.cardPalaceMan);
  game.tap(palace.tabCardOper.items.find(({ label }) => label === '回退')!);
  return game.shown(SysRef.cardBackMan);
};
const tap = (game: Game, panel: ReturnType<typeof show>, onlyId: number) => {
  const index = panel.listBag.array.findIndex(({ card }) => card.OnlyID === onlyId);
  panel.listBag.scrollTo(index);
  game.wait(50);
  game.tap(panel.listBag.getCell(index)!);
};

test('heroes go for exactly what was shown, which is what the client had reckoned', (game) => {
  // Both have fewer than five stars when they are picked; the first is then raised, so that tasks,
  // skills and a drum have something to bring.
  const [first, second] = free()
    .filter(({ Star }) => Star < 5)
    .map(({ OnlyID }) => OnlyID);
  // Two of its star tasks are done.
  game.player.updateHero({
    cardonlyid: first,
    cardid: 100109,
    lev: 20,
    task: 0b101,
    juexue: [{ itemid: 300100, itemcount: 2 }],
    danyao: [{ itemid: 1, itemcount: 3 }],
    zhangulev: 3,
  });
  const panel = show(game);
  tap(game, panel, first);
  tap(game, panel, second);
  // Reckoned while the heroes still exist, as their cards are gone after the request.
  const reckoned = SysRef.cardBackMan.getBackItem([first, second]);
  game.tap(panel.btnDone);
  const question = game.shown(BackPrevTip2.getMe());
  const promised = sumOf(question.listItems.array as never);
  expect(promised).toEqual(sumOf(reckoned));
  expect(promised).toMatchObject({ 206009: 30, 206071: 4, 637440: 3 });
  const ids = Object.keys(promised).map(Number);
  const before = held(game, ids);
  game.tap(question.btnDone);
  // One more question follows the window with the items, and nothing goes before it is answered.
  game.confirm();
  game.wait(500);
  expect([CardTool.getCard(first), CardTool.getCard(second)]).toEqual([null, null]);
  expect(held(game, ids).map((count, i) => count - before[i])).toEqual(Object.values(promised));
  // The counter goes up by one for each hero, not for each request.
  expect(game.player.done('heroResolve')).toBe(2);
});

test('one precious hero among many is asked about, and busy ones never go', (game) => {
  const precious = free().find(({ Star }) => Star >= 5)!.OnlyID;
  // The question is left unanswered, so no request may have been sent after the wait.
  SysRef.cardBackMan.reqBack([precious]);
  game.wait(500);
  expect(game.sent('3.79')).toEqual([]);
  const fighter = CardTool.getCards().find(({ OnlyID }) => CardTool.isInTeam(OnlyID))!.OnlyID;
  const panel = show(game);
  tap(game, panel, fighter);
  // Tapping a busy hero doesn't add it to the chosen ones.
  expect(SysRef.cardBackMan.Backs).toEqual([]);
  SysRef.sendRpcNotice('3.79', { cardonlyid: [fighter] });
  // Naming the same hero twice in one request is refused as a whole, so the hero stays.
  SysRef.sendRpcNotice('3.79', { cardonlyid: [precious, precious] });
  game.wait(500);
  expect([fighter, precious].map((id) => CardTool.getCard(id)?.OnlyID)).toEqual([fighter, precious]);
});

test('who must wait sees the seconds, and can confirm after them, once', (game) => {
  let confirmed = 0;
  BackPrevTip2.getMe().open({ items: [], countdown: 3, doneText: '确定', cb: () => confirmed++ });
  const { btnDone } = game.shown(BackPrevTip2.getMe());
  expect([btnDone.disabled, btnDone.label]).toEqual([true, '确定03s']);
  // 2.1 of the 3 seconds have passed, so the label shows 01s; after 3.1 seconds the button is free
  // and the number is gone.
  game.wait(2100);
  expect(btnDone.label).toBe('确定01s');
  game.wait(1000);
  expect([btnDone.disabled, btnDone.label]).toEqual([false, '确定']);
  btnDone.emit('click', {} as never);
  btnDone.emit('click', {} as never);
  expect(confirmed).toBe(1);
});

test('a level that the crystal lends brings nothing', (game) => {
  // A hero of level 1 has no level costs of its own, so whatever the crystal adds must bring
  // nothing.
  const hero = free().find(({ Level, Star }) => Level === 1 && Star < 5)!;
  SysRef.sendRpcNotice('58.1', { type: 2, place: 0, hero: hero.OnlyID });
  game.wait(100);
  // Makes sure that the level really is lent; without this, the comparison below would prove
  // nothing.
  expect(hero.Level).toBeGreaterThan(1);
  const reckoned = sumOf(SysRef.cardBackMan.getBackItem([hero.OnlyID]));
  const ids = Object.keys(reckoned).map(Number);
  const before = held(game, ids);
  // Sent directly, so what arrives is the server's own reckoning, compared with the client's.
  SysRef.sendRpcNotice('3.79', { cardonlyid: [hero.OnlyID] });
  game.wait(100);
  expect(held(game, ids).map((count, i) => count - before[i])).toEqual(Object.values(reckoned));
});

test('all plain heroes go at once, but for five of each camp', (game) => {
  const plain = () => free().filter(({ Star }) => Star === 4);
  const { CardID } = plain()[0];
  // Eight copies put more than five free heroes in this camp, so the button has some to take.
  game.player.gain(`${CardID}_8`);
  game.wait(100);
  const { Camp } = CardTool.getCardsById(CardID)[0];
  game.tap(show(game).btnAll);
  game.tap(game.shown(BackPrevTip2.getMe()).btnDone);
  game.wait(500);
  // Counts every plain hero of the camp, not only the copies gained above.
  expect(plain().filter((card) => card.Camp === Camp)).toHaveLength(5);
});
