/*
 * Plays through the rune panels as a player would, against the sample server. A test gains items,
 * taps buttons or sends a notice directly, lets time pass with game.wait so that the answer can
 * arrive, and then reads the state. The small helpers read that state anew at each call, so a rune
 * is followed by its onlyid and not by an object from before the answer. The test of levelWith
 * needs no game, as it only calls the function with a few rows.
 */
import { CardPanel, CardTool, MessageBox, OptionPanel, RDBinder, SysRef } from '#game';
import { FloatingMessages } from '#src/game/orv/render/sysTools/utils/messages/FloatingMessages';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { powerOf } from './Rune';
import { RuneBagDerive } from './RuneBagDerive';
import { RuneBreakPanel } from './RuneBreakPanel';
import { RuneChange } from './RuneChange';
import { RuneChangePanel } from './RuneChangePanel';
import { RuneFreePanel } from './RuneFreePanel';
import { RuneIntensPanel } from './RuneIntensPanel';
import type { RuneIntenTpl } from './RuneIntenTpl';
import { RuneSkill } from './RuneSkill';
import { levelWith } from './runeFeeding';

/** A hero with both places open, on the page of runes, and something in the bag. */
const open = (game: Game, items = '') => {
  const card = CardTool.getCards().find(({ Star }) => Star >= 8)!;
  game.player.updateHero({ cardonlyid: card.OnlyID, lev: 100 });
  // Gained before the page opens, so that the runes are there when it is first drawn.
  if (items) game.player.gain(items);
  game.wait(100);
  CardPanel.getMe().openCard(card);
  SysRef.cardRune.openMe();
  game.wait(500);
  return game.shown(SysRef.cardRune);
};
const hero = () => CardPanel.getMe().card!;
const bag = () => SysRef.runeManager.allRune;
/**
 * Gives the first rune of a kind. Where a test has several alike, they have to be told apart by
 * onlyid.
 */
const one = (id: number) => bag().find(({ dwBaseId }) => dwBaseId === id)!;
const again = (onlyid: unknown) => SysRef.runeManager.find(onlyid as number)!;

test('a hero wears the best runes, as strong here as on the server, and takes them off', (game) => {
  const page = open(game, '130401_1|130301_1');
  const before = hero().Cp;
  const count = bag().length;
  game.tap(page.btnWearBest);
  game.wait(500);
  // Both places are filled from the bag, which therefore holds two less.
  expect([hero().rune.length, bag().length]).toEqual([2, count - 2]);
  expect(hero().Cp).toBeGreaterThan(before);
  // The strength is worked out here and on the server apart, so the two must agree after each
  // change of what is worn.
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  game.tap(page.btnOff);
  game.wait(500);
  // The button takes off one rune, not both: one stays worn and one is back in the bag.
  expect([hero().rune.length, bag().length]).toEqual([1, count - 1]);
  // A hero who falls back gives up what lies in the places that it loses.
  game.tap(page.btnWearBest);
  game.wait(500);
  game.player.updateHero({ cardonlyid: hero().OnlyID, lev: 1 });
  game.wait(500);
  // At level 1 only place 1 is still open. The rune from the other place lies in the bag again,
  // hence count - 1 and not count - 2.
  expect([hero().rune.map(({ pos }) => pos), bag().length]).toEqual([[1], count - 1]);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
});

test('a worn rune eats jades for a level, and asks before it eats what is rare', (game) => {
  open(game, '130401_2|130902_2');
  const { onlyid } = one(130401);
  SysRef.runeManager.sendRpcNotice('3.60', { amuletonlyid: onlyid, cardonlyid: hero().OnlyID, pos: 1 });
  game.wait(500);
  RuneIntensPanel.getMe().showMe(again(onlyid));
  game.wait(500);
  const panel = game.shown(RuneIntensPanel.getMe());
  game.tap(panel.btnAuto);
  // The level to be reached is foretold as soon as food is chosen, before anything is sent.
  expect(panel.labPreLev.text).not.toBe('');
  game.tap(panel.btnInten);
  game.wait(500);
  expect(again(onlyid).lev).toBeGreaterThan(0);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  // The second rune of this kind is chosen as food now, which is rare enough for the question.
  panel.listFood.selectedIndex = panel.listFood.array.findIndex(({ item }) => item.dwBaseId === 130401);
  // Empties the record of the first feeding, so that the empty list expected below speaks of the
  // second tap alone.
  game.sent('3.146');
  game.tap(panel.btnInten);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  expect(game.sent('3.146')).toEqual([]);
});

test('what a rune is to eat stays chosen when another one comes, and over a lost line', (game) => {
  open(game, '130401_2|130301_1');
  const eater = RuneIntensPanel.getMe();
  eater.showMe(one(130401));
  const { listFood } = game.shown(eater);
  // Finds the rune by its kind at each call, so the check doesn't hang on an object from before
  // the line was lost.
  const isChosen = () => bag().some((rune) => rune.dwBaseId === 130301 && eater.isSelect(rune));
  listFood.selectedIndex = listFood.array.findIndex(({ item }) => item.dwBaseId === 130301);
  const states = [isChosen()];
  game.player.gain('130902_1');
  game.wait(500);
  states.push(isChosen());
  game.loseLine();
  // Time enough to connect again before the choice is read.
  game.wait(30_000);
  // In this order: just after choosing, after another rune came, the panel still open, and the
  // choice after the lost line.
  expect([...states, eater.isOpen, isChosen()]).toEqual([true, true, true, true]);
});

test('levels of runes count for the ranking, but not again when another rune eats them', (game) => {
  open(game, '130401_2|130903_10');
  const [first, second] = bag().filter(({ dwBaseId }) => dwBaseId === 130401);
  const jades = bag().filter(({ dwBaseId }) => dwBaseId === 130903);
  // Returns the level that the eater has reached and the points counted so far for runeUp. A
  // cardonlyid of 0 stands for a rune that nobody wears.
  const feed = (amuletonlyid: typeof first.onlyid, food: ReturnType<typeof bag>) => {
    SysRef.sendRpcNotice('3.146', { amuletonlyid, cardonlyid: 0, resAmuletonlyid: food.map(({ onlyid }) => onlyid) });
    game.wait(100);
    return [again(amuletonlyid).lev, game.player.done('runeUp')];
  };
  const [level, points] = feed(first.onlyid, jades);
  // The rune starts at level 0, so each level has brought one point.
  expect([level > 1, points]).toEqual([true, level]);
  // The second rune takes over the experience of the first and reaches the same level, but the
  // points stay as they were. Were the level 5, counting it again would give 10 points.
  expect(feed(second.onlyid, [again(first.onlyid)])).toEqual([level, level]);
});

test('a rune breaks through on two others, takes the skills that its player wants, and rises', (game) => {
  open(game, '130501_1|130502_2|130903_30|210011_100|701001_1000000');
  const { onlyid } = one(130501);
  const count = bag().length;
  RuneBreakPanel.getMe().showPanel(one(130501));
  game.wait(500);
  const panel = game.shown(RuneBreakPanel.getMe());
  game.tap(panel.btnFood);
  game.wait(500);
  const picker = game.shown(RuneBagDerive.getMe());
  // Two others of the three runes are picked as what the breakthrough uses up.
  for (const cell of picker.listRune.cells.slice(0, 2)) game.tap(cell);
  game.tap(picker.btnSure);
  game.wait(500);
  game.tap(panel.btnRaise);
  game.confirm();
  game.wait(500);
  // The rune keeps its onlyid but changes its kind, and has no skills until the player chooses
  // some. The two that were used up are gone from the bag.
  expect([again(onlyid).dwBaseId, again(onlyid).skills, bag().length]).toEqual([800006, [], count - 2]);
  const chooser = game.shown(RuneSkill.getMe());
  game.tap(chooser.listSkill.cells[8]);
  game.tap(chooser.listSkill.cells[3]);
  game.tap(chooser.btnSure);
  game.wait(500);
  // The skills keep the order of the taps, not that of the list: cell 8 gives 63430009, then cell
  // 3 gives 63430004.
  expect(again(onlyid).skills).toEqual([
    { dwBaseId: 63430009, dwLevel: 5 },
    { dwBaseId: 63430004, dwLevel: 5 },
  ]);
  const food = bag().filter(({ dwBaseId }) => dwBaseId === 130903);
  SysRef.runeManager.sendRpcNotice('3.146', {
    amuletonlyid: onlyid,
    resAmuletonlyid: food.map((jade) => jade.onlyid),
  });
  game.wait(500);
  // Read after the feeding, so that the gain checked at the end comes from the rise and not from
  // the levels.
  const [attr] = again(onlyid).attrs;
  RuneIntensPanel.getMe().showMe(again(onlyid));
  game.wait(500);
  const raising = game.shown(RuneIntensPanel.getMe());
  raising.tabPage.selectedIndex = 1;
  game.tap(raising.btnUpgrade);
  game.wait(500);
  expect(again(onlyid).tpl.star).toBe(1);
  expect(again(onlyid).attrs[0].value).toBeGreaterThan(attr.value);
});

test('what a breakthrough was to use up and is gone makes room for another rune', (game) => {
  open(game, '130501_4|130301_1');
  // The first of the four is to break through, and two of the other three are set aside for it.
  const [rune, ...food] = bag().filter(({ dwBaseId }) => dwBaseId === 130501);
  const panel = RuneBreakPanel.getMe();
  panel.showPanel(rune);
  game.shown(panel);
  for (const each of food.slice(0, 2)) panel.setInUpArr(each);
  // Another rune eats one of the two that were set aside, behind the back of the open panel.
  const eats = { amuletonlyid: one(130301).onlyid, resAmuletonlyid: [food[0].onlyid] };
  SysRef.runeManager.sendRpcNotice('3.146', eats);
  game.wait(500);
  // With one of two gone there is no longer enough, but the other one must stay chosen.
  expect([panel.isEnough, panel.isInUpArr(food[1])]).toEqual([false, true]);
});

test('a rune takes no more than it needs, and asks before it eats beyond its top', (game) => {
  open(game, '130301_1|130901_1|130903_60');
  const { onlyid } = one(130301);
  RuneIntensPanel.getMe().showMe(one(130301));
  const panel = game.shown(RuneIntensPanel.getMe());
  const jade = () => panel.listFood.array.findIndex(({ item }) => item.dwBaseId === 130903);
  // Each pick adds one jade. Its index is looked up every time, as the list may have changed after
  // the pick before.
  for (let i = 0; i < 58; i++) panel.listFood.selectedIndex = jade();
  game.tap(panel.btnInten);
  game.wait(500);
  // 58 of the 60 jades are eaten, so two are left for the picks that follow.
  const before = again(onlyid).exp;
  // The last level lacks less than one of them brings: a second one is too much.
  for (let i = 0; i < 2; i++) panel.listFood.selectedIndex = jade();
  game.tap(panel.btnInten);
  expect(game.shown(MessageBox.getMe()).htmlMsg.innerHTML).toContain('满级只差');
  game.tap(MessageBox.getMe().uiLoader!.view!.btnCancel);
  game.wait(500);
  // Cancelling must leave the experience untouched.
  expect(again(onlyid).exp).toBe(before);
  // This choice stops at what is needed, so no question comes up. If one did, nobody would confirm
  // it and the rune would not reach level 50, its top, where the button is disabled.
  game.tap(panel.btnAuto);
  game.tap(panel.btnInten);
  game.wait(500);
  expect([again(onlyid).lev, panel.btnInten.disabled]).toEqual([50, true]);
});

test('what was rolled waits beside the old until it is saved', (game) => {
  open(game, '130401_1|210011_20|634300_1');
  const { attrs, onlyid } = one(130401);
  RuneChange.getMe().showMe(one(130401));
  game.wait(500);
  const panel = game.shown(RuneChange.getMe());
  expect(panel.btnSave.visible).toBe(false);
  game.tap(panel.btnRoll);
  // 400 ms after the tap the pause of 1000 ms still holds the button. The 700 ms further down make
  // it 1100, past the end of the pause.
  game.wait(400);
  // The price stands beside the button: no message lies over what was rolled.
  expect(FloatingMessages.getMe().msgTexts.map(({ shownText }) => shownText)).toEqual([]);
  expect(panel.btnRoll.disabled).toBe(true);
  game.wait(700);
  expect(panel.btnRoll.disabled).toBe(false);
  const { tmpattrs, tmpskills } = again(onlyid);
  // The result waits in tmpattrs while attrs are those from before the roll. 1/15 shows that this
  // roll counts towards a super one.
  expect([again(onlyid).attrs, panel.labSuper.text]).toEqual([attrs, '1/15']);
  game.tap(panel.btnSave);
  game.wait(500);
  // Saving puts both waiting parts in place of the old ones and leaves tmpattrs empty.
  expect([again(onlyid).attrs, again(onlyid).skills, again(onlyid).tmpattrs]).toEqual([tmpattrs, tmpskills, []]);
});

test('attributes and refinements of a rune of the last grade can be wished for', (game) => {
  open(game, '800011_1|210011_50|634301_2|701001_100000');
  const { onlyid } = one(800011);
  RuneChangePanel.getMe().showMe(one(800011));
  game.wait(500);
  const panel = game.shown(RuneChangePanel.getMe());
  for (const [page, pick] of [
    [1, 1],
    [2, 3],
  ]) {
    panel.tabPage.selectedIndex = page;
    game.tap(panel.checkWish);
    // Each row opens the list of options for its own wish, so the next row has to wait until a
    // choice is made.
    for (const row of panel.listWish.cells) {
      game.tap(row);
      game.wait(500);
      game.shown(OptionPanel.getMe()).listOption.selectedIndex = Math.min(pick, 1);
      game.wait(500);
    }
    game.tap(panel.btnRoll);
    // Longer than the pause of 1000 ms, or the roll on the second page would meet a locked button.
    game.wait(1100);
    game.tap(panel.btnSave);
    game.wait(500);
  }
  // The last page visited is that of the refinements, so the list shows just these two, with the
  // values that are found in the rune below.
  expect(panel.listPairs.array.map(({ old }) => old?.words)).toEqual(['700 Max', '420 Max']);
  const { attrs, refine } = again(onlyid);
  expect(attrs.map(({ type }) => type)).toEqual([1, 13, 10]);
  expect(refine).toEqual([
    { type: 52, value: 700 },
    { type: 74, value: 420 },
  ]);
});

test('a rune that was fed stays out of the furnace as long as there are others', (game) => {
  game.player.gain('130301_3|130902_1');
  game.wait(100);
  const fed = one(130301);
  const named = { amuletonlyid: fed.onlyid, resAmuletonlyid: [one(130902).onlyid] };
  SysRef.runeManager.sendRpcNotice('3.146', { ...named, cardonlyid: 0 });
  game.wait(500);
  expect(again(fed.onlyid).exp).toBeGreaterThan(0);
  // Three and three make at least five beside the fed one, so the furnace can be filled without
  // it.
  game.player.gain('130301_3');
  game.tap(game.open(SysRef.runeForge).btnAuto);
  expect([SysRef.runeForge.lenOfFruitArr, SysRef.runeForge.selected(fed.onlyid)]).toEqual([5, false]);
});

test('runes with good rolls stay out of the furnace as long as there are others', (game) => {
  game.player.gain('130101_9');
  game.wait(100);
  game.tap(game.open(SysRef.runeForge).btnAuto);
  const { quality } = SysRef.runeForge;
  // These are the runes that the furnace could have taken: of its quality, not made for experience
  // only, and never fed.
  const alike = bag().filter(({ exp, tpl }) => tpl.quality === quality && !tpl.isExp && !exp);
  const powers = (isIn: boolean) =>
    alike.filter(({ onlyid }) => SysRef.runeForge.selected(onlyid) === isIn).map((rune) => powerOf(rune));
  expect(powers(true)).toHaveLength(5);
  // The strongest rune inside may equal the weakest one outside, but not surpass it.
  expect(Math.max(...powers(true))).toBeLessThanOrEqual(Math.min(...powers(false)));
});

test('five plain runes become a better one for certain, and wishes gather', (game) => {
  game.player.gain('130101_4|130102_3|59_95|701001_10000');
  game.wait(100);
  SysRef.runeForge.openMe();
  game.wait(500);
  const page = game.shown(SysRef.runeForge);
  const before = SysRef.runeManager.getCountById(130201);
  game.tap(page.btnAuto);
  expect(page.labStock.text).toBe('成功率 100%');
  game.tap(page.btnFruitCom);
  game.wait(500);
  // The merge gives exactly one rune of this kind, whatever the bag held before.
  expect(SysRef.runeManager.getCountById(130201)).toBe(before + 1);
  expect([SysRef.runeForge.lenOfFruitArr, SysRef.runeForge.enough]).toEqual([0, true]);
  game.player.gain('130301_1');
  game.wait(100);
  // The two kinds don't go together: after both picks only one rune lies in the furnace, not two.
  for (const id of [130101, 130301])
    page.listRune.selectedIndex = page.listRune.array.findIndex(({ item }) => item.dwBaseId === id);
  expect(SysRef.runeForge.lenOfFruitArr).toBe(1);
});

test('wishes that come while their window is open count there', (game) => {
  RuneFreePanel.getMe().openMe();
  const { btnChange } = game.shown(RuneFreePanel.getMe());
  // Kept as a value, because the same button is read again once the wishes have come, without
  // opening the window anew.
  const before = btnChange.disabled;
  game.player.gain('59_100000');
  game.wait(100);
  expect([before, btnChange.disabled]).toEqual([true, false]);
});

test('levels that experience reaches', () => {
  const rows = [100, 300, 600].map((reqExp, i) => ({ lev: i + 1, reqExp }) as RuneIntenTpl);
  const at = (exp: number) => {
    const { level, row } = levelWith(1, exp, rows);
    return [level, row.lev];
  };
  // 350 is past the 300 of row 2 and gives level 2. 200 is past the 100 of row 1 but short of 300,
  // and gives level 0 with row 2. 1150 is past the last row and stays at 3.
  expect([350, 200, 1150].map(at)).toEqual([
    [2, 2],
    [0, 2],
    [3, 3],
  ]);
});

test('wishes that were saved up light the dot after the next login, too', async (game) => {
  game.player.gain('59_100000');
  game.wait(500);
  const before = RDBinder.isOn(203);
  // The new device logs in afresh, so the dot has to come from what the login brings and not from
  // the gain.
  await game.changeDevice();
  game.wait(500);
  expect([before, RDBinder.isOn(203)]).toEqual([true, true]);
});
