/*
 * Plays the raising of heroes from the player's side: tests gain heroes or items, open a hero's
 * star tab or the palace, tap cells in the picker, and compare the requests sent with what the
 * panels and heroes show afterwards. The waits between the steps let answers and updates arrive,
 * so their order matters. Other tests send requests directly to see refusals, or call the pure
 * comparison functions without a game.
 */
import { vi } from 'vitest';
import type { Card } from '#game';
import { CardPanel, CardTool, HERO_EXPERIENCE, ItemGetPanel, MessageBox, SysRef } from '#game';
import { numbers } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { resonate } from '#test/resonate';
import { attrChanges, skillChanges } from './starChanges';

/**
 * Has 5 stars; the next id, RISES + 1, is its form with 6.
 */
const RISES = 100105;
/**
 * Its star tab shows four task boxes first, and the star's own cost after all four are done.
 */
const HAS_TASKS = 201009;
/**
 * Reads the owned heroes anew at each call, so a test that follows one hero must keep the returned
 * card.
 */
const copy = (cardid: number, at = 0): Card => CardTool.getCardsById(cardid)[at];
/** The star tab of a hero. */
const showStar = (game: Game, card: Card) => {
  // Opens the hero's page and moves to its second tab; the wait lets that tab settle before cells
  // are tapped.
  CardPanel.getMe().openCard(card);
  const panel = game.shown(CardPanel.getMe());
  game.tap(panel.tabTypeHero.items[1]);
  game.wait(300);
  return panel;
};
const keys = (list: { readonly array: readonly { readonly key: number }[] }) => list.array.map(({ key }) => key);

test('the player chooses what a star uses up, and the result tells what grew', (game) => {
  game.player.gain(`${RISES}_2`);
  const hero = copy(RISES);
  const panel = showStar(game, hero);
  game.tap(panel.listCardStar.cells[0]);
  const picker = game.shown(SysRef.cardStarBag);
  const { array, cells } = picker.listCard;
  const first = array.findIndex(({ isPicked }) => isPicked);
  // Somebody free but not yet chosen, found with the same arguments to disOper that leastGrown
  // uses, so that a finished task rules a hero out as well.
  const second = array.findIndex(({ hero: free, isPicked }) => free?.disOper(false, 7) === 0 && !isPicked);
  const { hero: given } = array[second];
  expect(picker.labCnt.text).toBe('1/1');
  // The only place is taken, so this tap must change nothing. The first hero has to be released
  // before the second can take its place.
  game.tap(cells[second]);
  expect(picker.labCnt.text).toBe('1/1');
  game.tap(cells[first]);
  game.tap(cells[second]);
  game.tap(picker.btnSure);
  game.wait(500);
  game.tap(panel.btnUpStar);
  const result = game.shown(SysRef.upStarSucPanel);
  // Proves that the player's choice was sent, not the one the panel had made by itself.
  expect(game.sent('3.56')[0].Parm1OnlyId).toEqual([given!.OnlyID]);
  // The hero that was used up is gone, while the raised one is still the same card object, updated
  // in place.
  expect([CardTool.getCard(given!.OnlyID), hero.Star]).toEqual([null, 6]);
  expect([result.oldStar.text, result.newStar.text]).toEqual(['5', '6']);
  expect(result.listAttr.array[0].value2).toBeGreaterThan(result.listAttr.array[0].value);
  game.wait(3000);
  game.tap(result);
  expect(SysRef.upStarSucPanel.isOpen).toBe(false);
});

test('a star may be granted before its hero has the new form', (game) => {
  game.player.gain(`${RISES}_2`);
  const { OnlyID } = copy(RISES);
  showStar(game, copy(RISES));
  // Silences the sample's own answer, so that the one received by hand below opens the result,
  // with no wait for the hero's update.
  const granted = vi.spyOn(game.player, 'result').mockImplementation(() => {});
  CardPanel.getMe().reqUpStar();
  // Stands for the answer to request 3.56; parm1 names the hero that rose.
  game.receive('2.6', { maincmd: 3, subcmd: 56, code: 0, parm1: OnlyID });
  expect(game.shown(SysRef.upStarSucPanel).newStar.text).toBe('6');
  expect(granted).toHaveBeenCalledTimes(1);
});

test('what the player has chosen stays when a hero gains a level meanwhile', (game) => {
  game.player.gain(`${RISES}_2`);
  const hero = copy(RISES);
  const panel = showStar(game, hero);
  game.tap(panel.listCardStar.cells[0]);
  const picker = game.shown(SysRef.cardStarBag);
  const { array, cells } = picker.listCard;
  const [first, second] = array.flatMap(({ hero: free }, i) => (free?.disOper(false, 7) === 0 ? i : []));
  // Takes whichever of two free heroes the panel did not pick, so a choice that fell back to the
  // automatic one would be noticed.
  const wanted = array[first].isPicked ? second : first;
  const { key } = array[wanted];
  game.tap(cells[array.findIndex(({ isPicked }) => isPicked)]);
  game.tap(cells[wanted]);
  game.tap(picker.btnSure);
  // The level arrives after the choice is confirmed and makes the panel refresh; the slots must
  // stay covered and the same key must be sent.
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: hero.Level + 1 });
  game.wait(500);
  expect(panel.listCardStar.array.map(({ count, curCount }) => curCount >= count)).not.toContain(false);
  game.tap(panel.btnUpStar);
  expect(game.sent('3.56')[0].Parm1OnlyId).toEqual([key]);
});

test('a hero that lends its level to others is used up only when the player says so', (game) => {
  game.player.gain(`${RISES}_3`);
  game.wait(100);
  const [hero, ...others] = CardTool.getCardsById(RISES);
  // Taken from the end of the list, so the hero that rises has no part in the lending.
  const [lender, borrower] = others.slice(-2);
  resonate(game, lender.OnlyID, borrower.OnlyID);
  game.wait(200);
  const panel = showStar(game, hero);
  game.tap(panel.listCardStar.cells[0]);
  const { labCnt, listCard } = game.shown(SysRef.cardStarBag);
  const tap = (index: number) => game.tap(listCard.getCell(index)!);
  const place = listCard.array.findIndex((entry) => entry.hero === lender);
  // leastGrown leaves out heroes with borrowers, so the lender isn't chosen without a question.
  expect(listCard.array[place].isPicked).toBe(false);
  const picked = listCard.array.findIndex(({ isPicked }) => isPicked);
  // An automatic choice would fill the only place, and the tap on the lender could not ask
  // anything.
  if (picked >= 0) tap(picked);
  tap(place);
  // The lender counts only after the message is confirmed: 0/1 before, 1/1 after.
  expect(labCnt.text).toBe('0/1');
  game.tap(game.shown(MessageBox.getMe()).btnSure);
  expect([labCnt.text, listCard.array[place].isPicked]).toEqual(['1/1', true]);
});

test('a star that takes exactly who is free calls the player', (game) => {
  game.player.gain(`${RISES}_2|206070_5`);
  game.wait(100);
  const hero = copy(RISES);
  const isFit = ({ Camp, Star }: Card) => Camp === hero.Camp && Star === hero.Star;
  const free = CardTool.getCards().filter((card) => card !== hero && isFit(card) && !card.disOper());
  // A copy, and one more of its camp.
  game.player.removeHeroes(free.slice(0, -2).map(({ OnlyID }) => OnlyID));
  game.wait(100);
  const panel = showStar(game, hero);
  // Exact cover is enough: each of the three slots and the star itself must show its tip.
  expect([panel.listCardStar.array.map(({ tip }) => tip), panel.imgTipStar.visible]).toEqual([
    [true, true, true],
    true,
  ]);
});

test('a star that rises from elsewhere ends the choice for it', (game) => {
  game.player.gain(`${RISES}_3`);
  const hero = copy(RISES);
  const panel = showStar(game, hero);
  game.tap(panel.listCardStar.cells[0]);
  game.shown(SysRef.cardStarBag);
  // The cap promised for the next star must be the present cap once the hero has risen.
  const before = panel.labCapNew.text;
  // Changes the form without any request from the panel, as if the star came from another place.
  game.player.updateHero({ cardonlyid: hero.OnlyID, cardid: RISES + 1 });
  game.wait(500);
  expect([SysRef.cardStarBag.isOpen, hero.Star, panel.labCapOld.text]).toEqual([false, 6, before]);
});

test('busy heroes come last, say why, and are never chosen', (game) => {
  game.player.gain(`${RISES}_1`);
  const copies = CardTool.getCardsById(RISES);
  // Being in the team doesn't stop a hero from rising, so it serves as the one to raise and the
  // other copy is locked.
  const hero = copies.find(({ OnlyID }) => CardTool.isInTeam(OnlyID))!;
  const locked = copies.find((card) => card !== hero)!;
  // Locks the hero with opttype 0.
  SysRef.sendRpcNotice('3.122', { opttype: 0, param1: locked.OnlyID });
  game.wait(100);
  const panel = showStar(game, hero);
  game.tap(panel.listCardStar.cells[0]);
  const picker = game.shown(SysRef.cardStarBag);
  const { cells } = picker.listCard;
  expect(keys(picker.listCard).at(-1)).toBe(locked.OnlyID);
  // Empties the place first; the tap on the locked hero must then fail because it is busy, not
  // because the slot is full.
  game.tap(cells.find(({ dataSource }) => dataSource?.isPicked)!);
  game.tap(cells.at(-1)!);
  // The locked hero brings up a question and isn't counted.
  expect([MessageBox.getMe().isOpen, picker.labCnt.text]).toEqual([true, '0/1']);
  game.confirm();
  game.wait(500);
  // Confirming unlocks the hero, after which the automatic choice can fill the place.
  expect([locked.locked, locked.disOper()]).toEqual([false, 0]);
  game.tap(picker.btnAuto);
  expect(picker.labCnt.text).toBe('1/1');
});

test('what heroes were raised with comes back when a star uses them up', (game) => {
  const hero = copy(RISES);
  const fodder = CardTool.getCards().filter((card) => !card.disOper() && card !== hero);
  // Every free hero gets level 20, so whichever the panel uses up has experience to give back.
  for (const { OnlyID: cardonlyid } of fodder) game.player.updateHero({ cardonlyid, lev: 20 });
  const panel = showStar(game, hero);
  const before = game.player.count(HERO_EXPERIENCE);
  game.tap(panel.btnUpStar);
  // The result is tapped away first; the returned items are looked for after that.
  game.tap(game.shown(SysRef.upStarSucPanel));
  game.wait(1000);
  const [exp] = game.shown(ItemGetPanel.getMe()).listItem.array;
  // The amount shown must equal what the bag really gained, not just be more than nothing.
  expect(exp).toMatchObject({ dwBaseId: HERO_EXPERIENCE, dwCount: game.player.count(HERO_EXPERIENCE) - before });
  expect(exp.dwCount).toBeGreaterThan(1000);
});

test('what was paid for star tasks comes back when a star uses their hero up', (game) => {
  const { player } = game;
  const FORM = 500205;
  const RISING = 500209;
  const TASKS = [5091, 5092, 5093];
  const [rises, copied, fodder] = CardTool.getCards().filter((card) => !card.disOper());
  // Task 15 is 0b1111: all four tasks are done, without which the star would be refused.
  player.updateHero({ cardonlyid: rises.OnlyID, cardid: RISING, task: 15 });
  player.updateHero({ cardonlyid: copied.OnlyID, cardid: FORM });
  // Task 7 is 0b111: the first three tasks are done, the ones listed in TASKS, whose rewards are
  // expected back.
  player.updateHero({ cardonlyid: fodder.OnlyID, cardid: RISING, task: 7 });
  player.gain('206071_10');
  // Turns the rewards into pairs of item and count; tasks without a reward drop out.
  const paid = numbers(
    TASKS.map((id) => player.row('mydb_shengxingrenwu_tbl', id)!['奖励1|s'])
      .filter(Boolean)
      .join('|'),
  );
  // The 10 of 206071 gained above pay for the star and are gone later, so they don't belong to the
  // starting amount. What is left over must then equal the rewards.
  const before = paid.map(([item]) => player.count(item) - (item === 206071 ? 10 : 0));
  SysRef.sendRpcNotice('3.56', {
    HeroOnlyId: rises.OnlyID,
    Parm1OnlyId: [copied.OnlyID],
    Parm2OnlyId: [fodder.OnlyID],
  });
  game.wait(500);
  expect(player.heroes.has(fodder.OnlyID)).toBe(false);
  // Compares the gain of each item with its reward, pair by pair.
  expect(paid.map(([item], i) => [item, player.count(item) - before[i]])).toEqual(paid);
});

test('a star takes the least grown copy, and none that became busy meanwhile', (game) => {
  game.player.gain(`${RISES}_4`);
  game.wait(50);
  // The highest level comes first and becomes the hero to raise; the rest are possible payers.
  const [hero, ...copies] = CardTool.getCardsById(RISES).sort((a, b) => b.Level - a.Level);
  // Reversed, the free copies begin with the lowest level, so small and tasked are the two least
  // grown.
  const [small, tasked, ...grown] = copies.filter((card) => !card.disOper()).toReversed();
  for (const { OnlyID: cardonlyid } of grown) game.player.updateHero({ cardonlyid, lev: 80 });
  game.player.updateHero({ cardonlyid: small.OnlyID, lev: 2 });
  // At level 1 it would come before small at level 2, but its finished task must keep it out.
  game.player.updateHero({ cardonlyid: tasked.OnlyID, lev: 1, task: 1 });
  game.wait(50);
  const panel = showStar(game, hero);
  const { cardStarBag } = SysRef;
  const chosen = () => [small, tasked, ...grown].filter(({ OnlyID }) => cardStarBag.getSelectCardByCardOnlyId(OnlyID));
  // Only the least grown copy without a finished task is chosen.
  expect(chosen()).toEqual([small]);
  // Locks the copy after it was chosen, so that the choice is stale when the star is asked for.
  SysRef.sendRpcNotice('3.122', { opttype: 0, param1: small.OnlyID });
  game.wait(50);
  game.tap(panel.btnUpStar);
  // Nothing is sent, the locked hero leaves the choice, and the player is told.
  expect([game.sent('3.56'), chosen(), MessageBox.getMe().isOpen]).toEqual([[], [], true]);
});

test('a hero that pays one slot is gone from the others, items are not', (game) => {
  const picker = SysRef.cardStarBag;
  const heard: unknown[] = [];
  // The smallest owner the picker can report to: it just records the counts it gets.
  const man = { refreshCardData: (counts: unknown) => heard.push(counts) };
  game.player.gain('530105_25');
  game.wait(100);
  // Starts from empty slots, so that no earlier choice can hide a hero.
  picker.initData(1);
  const free = CardTool.getCardsByCamp(0, 5).filter((card) => card.disOper() === 0);
  // Without `open` the picker chooses by itself and stays closed; the next call opens it for
  // another slot.
  picker.showMe({ index: 0, count: 1, star: 5, man });
  picker.showMe({ index: 1, count: 1, star: 5, open: true, man });
  const shown = keys(game.shown(picker).listCard);
  // One report only: opening the second slot has chosen nothing yet.
  expect(heard).toEqual([{ 0: 1 }]);
  const paid = free.filter(({ OnlyID }) => picker.getSelectCardByCardOnlyId(OnlyID));
  // The hero that pays slot 0 must be missing from the list for slot 1.
  expect([paid.length, shown.includes(paid[0].OnlyID)]).toEqual([1, false]);
  // An item's key divided by 10000 gives back its base id. Of the 25 owned, unitsFor offers no
  // more than 10.
  expect(shown.filter((key) => Math.floor(key / 10_000) === 530105)).toHaveLength(10);
  picker.closeMe();
  picker.showMe({ index: 2, id: -1, count: 1, star: 5, open: true, man });
  // With id -1 no items may stand in, so each key must belong to an owned hero.
  expect(keys(game.shown(picker).listCard).every((key) => CardTool.getCard(key))).toBe(true);
});

test('star tasks take heroes and items; when all are done the star costs heroes again', (game) => {
  game.player.gain('206059_50|206071_20|206070_50');
  const hero = copy(HAS_TASKS);
  // A hero outside the choice, used below to cause an update while a choice is pending.
  const other = CardTool.getCards().find(({ OnlyID }) => CardTool.isInTeam(OnlyID) && OnlyID !== hero.OnlyID)!;
  const panel = showStar(game, hero);
  const count = () => game.player.count(206059);
  const before = count();
  // Confirms the open task, waits for the answer and closes the panel, so that the next box can be
  // tapped.
  const finish = () => {
    const task = game.shown(SysRef.starTaskPanel);
    game.tap(task.btnSure);
    game.wait(300);
    expect(task.btnSure.label).toBe('已完成');
    SysRef.starTaskPanel.closeMe();
    game.wait(300);
  };
  game.tap(panel.box0);
  finish();
  // Task 0 sets bit 0, which makes the value 1, and costs exactly 10 of the item.
  expect([hero.Task, before - count()]).toEqual([1, 10]);
  // These two need chosen heroes; box2 is left for the end, because it can be confirmed without
  // choosing.
  for (const box of [panel.box1, panel.box3]) {
    game.tap(box);
    const task = game.shown(SysRef.starTaskPanel);
    // Clears earlier messages, so the next check sees only what the tap causes.
    game.messages();
    game.tap(task.btnSure);
    // An empty choice is stopped in the panel before a request goes out.
    expect(game.messages()).toEqual(['请先选择要投入的英雄']);
    game.tap(task.listCost.cells[0]);
    const picker = game.shown(SysRef.cardStarBag);
    game.tap(picker.btnAuto);
    game.tap(picker.btnSure);
    // Somebody else changes meanwhile.
    game.player.updateHero({ cardonlyid: other.OnlyID, lev: other.Level + 1 });
    game.wait(300);
    finish();
  }
  // Bits 0, 1 and 3 are set and bit 2 is still open, whatever the order of finishing.
  expect(hero.Task).toBe(0b1011);
  game.tap(panel.box2);
  game.tap(game.shown(SysRef.starTaskPanel).btnSure);
  game.wait(500);
  // With all four bits set, the tasks give way to the star's own cost.
  expect([hero.Task, panel.boxTask.visible, panel.boxStar.visible]).toEqual([0b1111, false, true]);
});

test('who chooses heroes for a star task goes on when a hero changes; material that arrives lights its dot', (game) => {
  const hero = copy(HAS_TASKS);
  // Uses up the whole stock, so the tip is dark before the material arrives.
  game.player.pay(`206059_${game.player.count(206059)}`);
  const panel = showStar(game, hero);
  const before = panel.imgTipTask0.visible;
  game.player.gain('206059_50');
  game.wait(500);
  expect([before, panel.imgTipTask0.visible]).toEqual([false, true]);
  game.tap(panel.box1);
  game.tap(game.shown(SysRef.starTaskPanel).listCost.cells[0]);
  const picker = game.shown(SysRef.cardStarBag);
  game.tap(picker.btnAuto);
  // Arrives while the picker is still open, so a render of the task panel would reset the choice
  // made in it.
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: hero.Level + 1 });
  game.wait(500);
  // Both the picker and its count of 1/1 must survive the update.
  expect([SysRef.cardStarBag.isOpen, picker.labCnt.text]).toEqual([true, '1/1']);
});

test('star tasks call nobody whose level the crystal lends: they would be refused', (game) => {
  game.player.gain('206059_50');
  const hero = copy(HAS_TASKS);
  const panel = showStar(game, hero);
  expect(panel.imgTipTask0.visible).toBe(true);
  // The hero's own level drops to 1 before the crystal lends it a higher one, so the two can be
  // told apart.
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 1, insqua: 0 });
  SysRef.sendRpcNotice('58.1', { type: 2, place: 0, hero: hero.OnlyID });
  game.wait(500);
  // The level reads above 1 only by the loan, and the task no longer calls the player.
  expect([hero.Level > 1, panel.imgTipTask0.visible]).toEqual([true, false]);
});

test('what the server refuses changes nothing', (game) => {
  const hero = copy(RISES);
  const other = copy(RISES, 1);
  const fighter = CardTool.getCards().find(({ OnlyID }) => CardTool.isInTeam(OnlyID) && OnlyID !== hero.OnlyID)!;
  // Leaves out Parm1OnlyId, the one part that differs between the cases below.
  const body = { HeroOnlyId: hero.OnlyID, Parm1Item: [], Parm2Item: [], Parm2OnlyId: [] };
  // What an accepted request would change: the number of heroes, star, tasks and material.
  const state = () => [CardTool.getCards().length, hero.Star, hero.Task, game.player.count(206070)];
  const before = state();
  game.messages();
  // Four ways to pay wrongly: nobody, the same hero twice, the hero that should rise, and one who
  // stands in the team.
  for (const [Parm1OnlyId, reason] of [
    [[], '材料不足，请先备齐'],
    [[other.OnlyID, other.OnlyID], '所选材料不符合要求，请重新选择'],
    [[hero.OnlyID], '所选材料不符合要求，请重新选择'],
    [[fighter.OnlyID], `${fighter.Name}正在阵中，请先下阵`],
  ] as const) {
    SysRef.sendRpcNotice('3.56', { ...body, Parm1OnlyId: [...Parm1OnlyId] });
    game.wait(50);
    expect(game.messages()).toEqual([reason]);
  }
  const task = { ...body, onlyID: copy(HAS_TASKS).OnlyID, Parm1OnlyId: [], Parm3Item: [] };
  SysRef.sendRpcNotice('3.55', { ...task, taskID: 2092 });
  SysRef.sendRpcNotice('3.55', { ...task, taskID: 1091 });
  SysRef.sendRpcNotice('3.56', { ...body, HeroOnlyId: task.onlyID, Parm1OnlyId: [] });
  game.wait(50);
  // The last of the three requests asks for a star while tasks are open, so its answer closes the
  // list.
  expect(game.messages().at(-1)).toBe('请先完成全部星级任务');
  // Who is busy may be told after the refusal.
  game.turnAnswers();
  SysRef.sendRpcNotice('3.56', { ...body, Parm1OnlyId: [fighter.OnlyID] });
  game.wait(50);
  expect(game.messages()).toEqual([`${fighter.Name}正在阵中，请先下阵`]);
  // Compared once at the end, so a change made by any of the refused requests would show.
  expect([state(), copy(HAS_TASKS).Task]).toEqual([before, 0]);
});

test('in the palace heroes rise too, ready ones first', (game) => {
  const palace = game.open(SysRef.cardupstarMan);
  const [ready] = palace.listCard.array;
  // Heroes that can rise stand before those that can't, so the first has a tip and the last has
  // none.
  expect([ready.tip, palace.listCard.array.at(-1)!.tip]).toEqual([true, false]);
  const count = CardTool.getCardsById(ready.card.CardID).length;
  game.tap(palace.btnDone);
  // Tapped before anything is chosen: the palace doesn't fill the places by itself.
  expect(game.messages()).toContain('升星材料还没有选齐');
  const choose = (): void => {
    for (const [i, slot] of palace.listCardStar.array.entries()) {
      // Items need no choice, and a filled slot is left alone, so a second run replaces only what
      // was lost.
      if (slot.isitem || slot.curCount >= slot.count) continue;
      game.tap(palace.listCardStar.cells[i]);
      const picker = game.shown(SysRef.cardStarBag);
      game.tap(picker.btnAuto);
      game.tap(picker.btnSure);
      game.wait(300);
    }
  };
  choose();
  // One that was locked meanwhile is not used up.
  const used = CardTool.getCards().findLast(({ OnlyID }) => SysRef.cardStarBag.getSelectCardByCardOnlyId(OnlyID))!;
  // Sends opttype 0 to lock the chosen hero and 1 to free it again.
  const lock = (opttype: number): void => {
    SysRef.sendRpcNotice('3.122', { opttype, param1: used.OnlyID });
    game.wait(50);
  };
  lock(0);
  game.tap(palace.btnDone);
  // The stale choice must be found before the request is sent.
  expect(game.sent('3.56')).toEqual([]);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  lock(1);
  // Fills the place that the locked hero has lost; without this the star would lack a payer.
  choose();
  game.tap(palace.btnDone);
  game.shown(SysRef.upStarSucPanel);
  // The entry's card is the form after the rise, so its number grows by one.
  expect(CardTool.getCardsById(ready.card.CardID)).toHaveLength(count + 1);
});

test('the hero that rises in the palace may have finished its star tasks: nobody asks whether to use it up', (game) => {
  const palace = game.open(SysRef.cardupstarMan);
  const [ready] = palace.listCard.array;
  game.player.gain(`${ready.entry.cardTpl.id}_1`);
  game.wait(100);
  const [first, best] = CardTool.getCardsById(ready.entry.cardTpl.id);
  // Task 15 has all four bits set, and the level lies 50 above the first, so this one is clearly
  // the best grown.
  game.player.updateHero({ cardonlyid: best.OnlyID, task: 15, lev: first.Level + 50 });
  game.wait(100);
  game.tap(palace.listCardStar.cells[0]);
  const picker = game.shown(SysRef.cardStarBag);
  const picked = () => picker.listCard.array.flatMap(({ hero, isPicked }) => (isPicked ? hero!.OnlyID : []));
  game.tap(picker.btnAuto);
  // For the hero that rises the best grown is taken, not the least grown as for payers.
  expect(picked()).toEqual([best.OnlyID]);
  const index = picker.listCard.array.findIndex(({ isPicked }) => isPicked);
  // The first tap releases the hero and the second takes it again at once, with no question in
  // between.
  for (const isOn of [false, true]) {
    game.tap(picker.listCard.getCell(index)!);
    expect(picked().length > 0).toBe(isOn);
  }
});

test('attributes show with their power; those of the altar only for heroes that may enter it', (game) => {
  const { attrTipManager, cardAttrPanel } = SysRef;
  // Altar attributes are asked for with both heroes, so the difference below comes from the hero.
  cardAttrPanel.open({ card: CardTool.genCard(100109, 50), confer: true });
  const panel = game.shown(cardAttrPanel);
  const sees = () => [panel.boxIsCard.visible, panel.boxConfer.visible, panel.labShenbing.visible];
  // The power is shown with thousands separators, which must go before it can be read as a number.
  expect([sees(), Number(panel.labCP.text.replaceAll(',', '')) > 0]).toEqual([[true, false, false], true]);
  cardAttrPanel.open({ card: CardTool.genCard(100110, 50), confer: true });
  game.wait(50);
  expect([sees(), panel.listConfer.array.length > 0]).toEqual([[true, true, false], true]);
  cardAttrPanel.open({ attr: [{ type: 2, value: 10 }], shenbing: true });
  game.wait(50);
  // Plain attributes without a card hide both boxes that belong to a hero.
  expect([sees(), panel.listBaseAttr.array]).toEqual([[false, false, true], [{ type: 2, value: 10 }]]);
  game.tap(panel.listBaseAttr.getCell(0)!);
  expect(game.shown(attrTipManager).labDesc.text).toBe('决定伤害与治疗的多少');
  attrTipManager.closeMe();
  cardAttrPanel.closeMe();
  // A point beyond the left edge and close to the top: the tip is moved back to 0, 0 to stay in
  // view.
  attrTipManager.showAttrTip({ type: 1 }, { x: -50, y: 5 });
  const { backGround } = game.shown(attrTipManager);
  expect([backGround.x, backGround.y]).toEqual([0, 0]);
});

test('changes of attributes and skills', () => {
  const attrs = (...pairs: [number, number][]) => pairs.map(([type, value]) => ({ type, value }));
  // Values are rounded, 10.4 to 10 and 20.5 to 21. A type found on one side only counts as 0 on
  // the other, so type 2 falls to 0 and type 3 rises from it.
  expect(attrChanges(attrs([1, 10.4], [2, 5]), attrs([1, 20.5], [3, 7]))).toEqual([
    { type: 1, value: 10, value2: 21 },
    { type: 2, value: 5, value2: 0 },
    { type: 3, value: 0, value2: 7 },
  ]);
  // Each pair is a skill and its level. Skill 1 goes from 9 to 10, unchanged ones stay in the
  // list, and skill 4 starts from 0 and counts as new.
  const changes = skillChanges({ showSkills: '1_9|2_1|3_1' }, { showSkills: '1_10|2_1|3_1|4_1' });
  expect(changes.map(({ isNew, preVal, val }) => [preVal, val, isNew])).toEqual([
    [9, 10, false],
    [1, 1, false],
    [1, 1, false],
    [0, 1, true],
  ]);
});

test('a place for any hero of a camp shows whom it uses up: one of several before the only one', (game) => {
  game.player.gain(`${RISES}_2`);
  game.wait(50);
  // Lifts those already owned to level 9, so that the heroes gained next are the less grown ones.
  for (const { OnlyID } of CardTool.getCardsByCamp(0, 5)) game.player.updateHero({ cardonlyid: OnlyID, lev: 9 });
  game.player.gain('100705_1|101205_1');
  game.wait(50);
  // Sorted by power, so `double` is the stronger form; by power alone the weaker one would be used
  // up.
  const [, double] = [copy(100705), copy(101205)].sort((a, b) => a.Cp - b.Cp).map(({ CardID }) => CardID);
  // A second copy makes one of the two spare, while the weaker form still has a single hero.
  game.player.gain(`${double}_1`);
  game.wait(50);
  const { cells } = showStar(game, copy(RISES)).listCardStar;
  const shown = cells.flatMap(({ dataSource: slot }) => (slot?.isCamp ? slot.payer : []));
  // At equal level, leastGrown asks whether a hero is the best of its kind before it compares
  // power. The spare copy therefore pays, although it is stronger than the single hero.
  expect(shown).toEqual([double]);
});
