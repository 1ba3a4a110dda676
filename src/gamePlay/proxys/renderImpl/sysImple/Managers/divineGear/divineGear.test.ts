/*
 * Plays the divine gear windows by taps and requests, then checks both what the client shows and
 * what the served player holds. Tests of worn pieces start with dress, which puts on a full set. A
 * wait follows each request, since the answer has to arrive before the client's records are read.
 * Chance is either pinned, or tested only by what holds for every roll or over many of them.
 */
import { vi } from 'vitest';
import type { Card } from '#game';
import { CardPanel, CardTool, ItemGetPanel, MessageBox, SysRef } from '#game';
import type { Role } from '#server/game/Role';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { levelTrack } from './levelTrack';
import { inBag, meltOf } from './piece';
import { RiseListTips } from './RiseListTips';
import { SZIntensTip } from './SZIntensTip';
import { SZMasterTpl } from './SZMasterTpl';
import { SZMeltTips } from './SZMeltTips';
import { SZRiseTip } from './SZRiseTip';
import { SZRollTip } from './SZRollTip';

const UNOWNED = 1390009;
/**
 * Looked up anew at each call, so that a test reads the hero as it is after the last answer.
 */
const grown = (): Card => CardTool.getCards().find(({ Star }) => Star >= 10)!;
/** On the page, with all four pieces on. */
const dress = (game: Game) => {
  CardPanel.getMe().openCard(grown());
  SysRef.szManager.openMe();
  const page = game.shown(SysRef.szManager);
  game.tap(page.btnWearBest);
  game.wait(500);
  return page;
};
/**
 * Seats 0 to 3 are places 6 to 9 on the hero, behind those of common gear. Like the hero, the
 * piece is fetched again each time.
 */
const worn = (seat: number) => SysRef.cardEquipManager.getEquip(grown().OnlyID, 6 + seat)!;

// The set comes from the items that a player begins with: one piece of the 18902x kind for each
// seat.
test('four pieces are put on at once, and count as the server has them', (game) => {
  const before = grown().Cp;
  const page = dress(game);
  expect(SysRef.szManager.piecesOf(grown().OnlyID).map(({ dwBaseId }) => dwBaseId)).toEqual([
    ...[189020, 189021, 189022, 189023],
  ]);
  expect([page.btnMaster.gray, grown().Cp > before]).toEqual([false, true]);
  // The client's power has fractions, so it is rounded before it is held against the served
  // number.
  expect(served(game, grown().OnlyID)).toBe(Math.round(grown().Cp));
});

test('a piece is intensified, and its hero is stronger for it', (game) => {
  const page = dress(game);
  const before = grown().Cp;
  game.tap(page.btnStep);
  const tip = game.shown(SZIntensTip.getMe());
  game.tap(tip.btnRaise);
  game.wait(500);
  // A first success lifts the present and the highest level together.
  expect([worn(0).swlev, worn(0).swhislev, tip.labLevel.text]).toEqual([1, 1, '1级']);
  expect(grown().Cp).toBeGreaterThan(before);
  expect(served(game, grown().OnlyID)).toBe(Math.round(grown().Cp));
});

test('from the tenth level on a failure costs a level, unless a charm takes the harm', (game) => {
  dress(game);
  game.player.gain('206004_5000|1_5000000|637600_5');
  // The levels are set directly, as reaching ten by taps would depend on luck.
  game.player.changeItem(worn(0).i64Id, { swlev: 10, swhislev: 10 });
  // A roll of 0.99 stands for 9900 of 10000, so a step fails unless its rate is above that.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const levelAfter = (useprotect: boolean) => {
    SysRef.szManager.reqIntens(worn(0).i64Id, useprotect);
    game.wait(300);
    return worn(0).swlev;
  };
  // The protected failure stays at 10 and the bare one falls to 9. At 9 the piece is below the
  // risky levels, so the third failure costs nothing more.
  expect([levelAfter(true), levelAfter(false), levelAfter(false)]).toEqual([10, 9, 9]);
  // Math.random is shared by everything, so the pinned roll must not outlive this test.
  random.mockRestore();
});

test('entries and skills that were rolled are kept only if the player wants them', (game) => {
  dress(game);
  SZRollTip.getMe().open(worn(0));
  const tip = game.shown(SZRollTip.getMe());
  game.tap(tip.btnRoll);
  game.wait(300);
  // A roll lands in the preview alone; the entries in force are still none until the save.
  expect([worn(0).swattrid, worn(0).swattridpreview]).toEqual([[], [expect.any(Number), expect.any(Number)]]);
  const rolled = worn(0).swattridpreview;
  game.tap(tip.btnSave);
  game.wait(300);
  expect(worn(0).swattrid).toEqual(rolled);
  // The second tab turns the same two buttons to skills.
  tip.tabRoll.selectedIndex = 1;
  game.tap(tip.btnRoll);
  game.wait(300);
  game.tap(tip.btnSave);
  game.wait(300);
  // Saving moves the skill out of its preview, which is then 0 again.
  expect([worn(0).swskillinfo! > 0, worn(0).szSkill2]).toEqual([true, 0]);
  // It works in battles.
  const { OnlyID } = grown();
  // Exactly one pair is expected, as only one of the worn pieces has a skill.
  expect((game.player as Role).bonusOf(game.player.heroes.get(OnlyID)!).hidden).toMatch(/^\d+_\d+$/);
  expect(served(game, grown().OnlyID)).toBe(Math.round(grown().Cp));
});

test('a breakthrough makes the next grade of a piece and keeps its levels', (game) => {
  // This marks entries as rolled but not saved, which would raise a question if the materials were
  // there.
  dress(game);
  // What was rolled is at stake only when the rest is there.
  game.player.changeItem(worn(1).i64Id, { swrefinepreview: 1 });
  game.wait(100);
  SZRiseTip.getMe().open(worn(1));
  const tip = game.shown(SZRiseTip.getMe());
  game.tap(tip.btnBreak);
  game.wait(300);
  // It takes another piece of its kind.
  expect([MessageBox.getMe().isOpen, worn(1).dwBaseId, game.messages()]).toEqual([
    false,
    189021,
    ['材料不足，请先备齐'],
  ]);
  // With nothing unsaved, the next tap goes through without a question.
  game.player.changeItem(worn(1).i64Id, { swrefinepreview: 0 });
  game.player.gain('189021_1');
  game.wait(100);
  // Taken while the bag has just one such piece, so the id is that of the first one and not of the
  // spare gained next.
  const id = inBag(1).find(({ dwBaseId }) => dwBaseId === 189021)!.i64Id;
  game.player.gain('189021_1');
  game.wait(100);
  game.tap(tip.imgItem1);
  const picker = game.shown(RiseListTips.getMe());
  // Takes out earlier messages, so that the check below sees only what the two taps cause.
  game.messages();
  // One piece is needed: the first tap picks it and the second is turned down.
  for (const cell of picker.listPiece.cells.slice(0, 2)) game.tap(cell);
  expect(game.messages()).toEqual(['最多选择1件']);
  game.tap(picker.btnDone);
  game.tap(tip.btnBreak);
  game.wait(300);
  // The worn piece goes from 189021 to 189031, and the piece picked for it is gone.
  expect([worn(1).dwBaseId, game.player.item(id)]).toEqual([189031, undefined]);
  expect(game.shown(ItemGetPanel.getMe()).onStage).toBe(true);
});

test('a breakthrough asks before it drops what was rolled and not saved', (game) => {
  dress(game);
  const { i64Id } = worn(1);
  // Unsaved entries and an unsaved skill must each raise the question alone, so the second round
  // clears the mark of the first.
  for (const rolled of [{ swrefinepreview: 1 }, { swrefinepreview: 0, nparm: 100 }]) {
    game.player.changeItem(i64Id, rolled);
    game.wait(100);
    // No piece is offered though one is needed, so the server refuses and the same piece is still
    // there for the second round.
    SysRef.szManager.reqRise(i64Id, []);
    expect(game.sent('3.184')).toEqual([]);
    game.confirm();
    expect(game.sent('3.184')).toHaveLength(1);
  }
});

test('taking pieces apart gives exactly what was shown', (game) => {
  SZMeltTips.getMe().openAll();
  const panel = game.shown(SZMeltTips.getMe());
  const [piece] = inBag(0).filter(({ dwBaseId }) => dwBaseId === 189010);
  // A long press only explains it.
  const [cell] = panel.listPiece.cells;
  // The pointer goes down and is not lifted, which makes the wait below a long press.
  cell.onPointer('mousedown', { stageX: 0, stageY: 0 } as never);
  game.wait(700);
  // The melt button stays disabled, which shows that the long press picked nothing.
  expect([SysRef.szTips.isOpen, panel.btnMelt.disabled]).toEqual([true, true]);
  SysRef.szTips.closeMe();
  SZMeltTips.getMe().addSelect(piece.i64Id);
  const shown = panel.listBack.array.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]);
  expect(shown).toEqual(meltOf([piece]).map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]));
  // Counted before the melt, so that the gain can be compared item by item.
  const held = shown.map(([id]) => game.player.count(id));
  game.tap(panel.btnMelt);
  game.wait(300);
  expect(shown.map(([id]) => game.player.count(id))).toEqual(held.map((count, i) => count + shown[i][1]));
  expect(inBag(0).some(({ i64Id }) => i64Id === piece.i64Id)).toBe(false);
  game.shown(ItemGetPanel.getMe());
});

test('the track of levels shows what was lost again, and the tier below', () => {
  // Levels 13 and 16 share a tier: three cells reached, three lost, four never reached. Levels 5
  // and 15 both end at cell 5, so none counts as lost. Level 20 starts the last tier, whose cells
  // all show the full tier below.
  const tracks = [
    [13, 16, '2224441111'],
    [5, 15, '1111100000'],
    [20, 20, '2222222222'],
  ] as const;
  for (const [level, highest, cells] of tracks) expect(levelTrack(level, highest).join('')).toBe(cells);
});

test('the lowest of four levels decides the master', () => {
  // Level 10 already reaches the fourth master row, and at 99 there is no further row.
  expect([SZMasterTpl.reachedBy(10).now?.lev, SZMasterTpl.reachedBy(99).next]).toEqual([4, null]);
});

test('a hero taken back to few stars gives its pieces back, and gets no others', (game) => {
  dress(game);
  const { OnlyID } = grown();
  const [{ i64ItemID }] = game.player.wornBy(OnlyID);
  game.player.updateHero({ cardonlyid: OnlyID, cardid: 101105 });
  game.wait(300);
  // The piece has to be back in the bag under its old kind, not merely gone from the hero.
  expect([SysRef.szManager.piecesOf(OnlyID), game.player.kindOf(i64ItemID)]).toEqual([[], 189020]);
  // Asking to wear it again must be refused, since the place is shut for so few stars.
  SysRef.sendRpcNotice('3.6', { cardonlyid: OnlyID, i64WearId: i64ItemID });
  game.wait(300);
  expect(game.player.wornBy(OnlyID)).toEqual([]);
});

test('what has no owner yet turns into a piece for its place', (game) => {
  // The grade is left to chance, so all five grades for the second place are counted together.
  const pieces = (): number =>
    [189011, 189021, 189031, 189041, 189051].reduce((sum, id) => sum + game.player.count(id), 0);
  const before = pieces();
  game.player.gain('1390010_1');
  const [{ i64ItemID: i64ID }] = game.player.pilesOf(1390010);
  SysRef.sendRpcNotice('3.26', { i64ID, nCnt: 1 });
  game.wait(100);
  expect([game.player.count(1390010), pieces()]).toEqual([0, before + 1]);
});

test('what has no owner yet tells how often it is which piece', ({ player }) => {
  // The opener is called directly, without a bag, so thousands of rounds cost no items or room.
  const { [UNOWNED]: open } = player.shared<Record<number, () => string>>('boxes', () => ({}));
  const rounds = 5000;
  const pieces = Array.from({ length: rounds }, open).map((piece) => Number.parseInt(piece, 10));
  const { 'desc|s': words } = player.row('mydb_item_base_tbl_utf8', UNOWNED)!;
  // The shares come from the item's own description, which ties the text to the real chances.
  const told = words.match(/\d+(?=%)/g)!.map(Number);
  const came = [189010, 189020, 189030, 189040, 189050].map((id) => pieces.filter((piece) => piece === id).length);
  expect(told.reduce((sum, share) => sum + share, 0)).toBe(100);
  // Over 5000 rounds a share near 45% strays by about 0.7 points, so a limit of 3 leaves luck
  // little chance to fail the test.
  expect(came.filter((count, i) => Math.abs((100 * count) / rounds - told[i]) > 3)).toEqual([]);
});

test('what has no owner yet waits until the bag has room for every piece', (game) => {
  const { player } = game;
  player.gain(`${UNOWNED}_10`);
  // Stops as soon as four more pieces do not fit, which leaves room for three.
  for (; player.hasRoom(189010, 4); ) player.gain('189010_1');
  const [{ i64ItemID }] = player.pilesOf(UNOWNED);
  const open = (nCnt: number) => {
    SysRef.sendRpcNotice('3.26', { i64ID: i64ItemID, nCnt });
    game.wait(100);
    return player.count(UNOWNED);
  };
  // Opening nine of ten leaves the pile in its place, so nothing is freed and the whole request is
  // refused. Three then fit, and seven are left.
  expect([open(9), game.messages()]).toEqual([10, ['背包已满，请先整理背包']]);
  expect(open(3)).toBe(7);
});
