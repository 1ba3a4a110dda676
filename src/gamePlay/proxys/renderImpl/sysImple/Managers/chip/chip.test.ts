/*
 * Plays the antiques of a hero through the panels and against the sample server: shelf,
 * collection, raising, rerolls, returns and resolving. Tests that get a game begin with open,
 * which hands out items and brings up the shelf of a strong hero; they then tap or send notices
 * and read the outcome from chipManager, the panels or the player. game.sent and game.messages
 * hand over what has gathered since the last call, so a bare call clears them before the step that
 * is checked. Four tests need no game and call the planning functions directly with small made-up
 * data.
 */
import type { Sprite } from '#engine';
import {
  CardPanel,
  CardTool,
  ItemGetPanel,
  MessageBox,
  MyLogicData,
  OptionPanel,
  PickPanel,
  ReturnsPanel,
  SysRef,
} from '#game';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { served } from '#test/served';
import { ChipIntenTip } from './ChipIntenTip';
import { ChipOper } from './ChipOper';
import { BAY, ChipPiece } from './ChipPiece';
import { ChipRollManager } from './ChipRollManager';
import { isUnlocked } from './chipRules';
import { collectPlan } from './collectPlan';
import { arrange, arrangeBest, Shelf } from './shelf';

/** A hero who may hold antiques, on the page of the shelf. */
const open = (game: Game, items = '') => {
  if (items) game.player.gain(items);
  game.wait(100);
  SysRef.chipManager.openCard(CardTool.getCards().find(({ Level, Star }) => Level >= 40 && Star >= 8)!);
  game.wait(500);
  return game.shown(SysRef.chipManager);
};
const hero = () => CardPanel.getMe().card!;
const shown = () => SysRef.chipManager.getItemByCard(hero().OnlyID);
/**
 * Gives the first of that base id as it is now. Tests keep the onlyid and read the store again
 * after a change, since level and even base id can change while that id stays.
 */
const one = (id: number) => SysRef.chipManager.bag.find(({ dwBaseId }) => dwBaseId === id)!;

test('a shelf fills itself, counts here as on the server, and is cleared again', (game) => {
  const page = open(game);
  const before = hero().Cp;
  game.tap(page.btnAutoSet);
  game.wait(500);
  expect(shown().length).toBeGreaterThan(5);
  expect(hero().Cp).toBeGreaterThan(before);
  expect(SysRef.chipManager.getSkills({ cardonlyid: hero().OnlyID }).length).toBeGreaterThan(0);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  game.tap(page.btnAutoSet);
  expect(game.messages()).toEqual(['没有更好的古玩了']);
  game.tap(page.btnAutoOff);
  game.wait(500);
  expect([shown().length, Math.round(hero().Cp)]).toEqual([0, Math.round(before)]);
});

test('a piece goes where it fits, and only so many of a kind', (game) => {
  open(game, '152400_4');
  const { chipManager } = SysRef;
  const [first, second, third] = chipManager.bag.filter(({ dwBaseId }) => dwBaseId === 152400);
  chipManager.setGrid(first);
  game.wait(300);
  // Refused: a piece of two by two bays at 1,1 would cover bays that the first one takes, so the
  // shelf still shows one. At 5,3 there is room.
  chipManager.reqOn(second, hero().OnlyID, { posx: 1, posy: 1 });
  game.wait(300);
  expect(shown()).toHaveLength(1);
  chipManager.reqOn(second, hero().OnlyID, { posx: 5, posy: 3 });
  game.wait(300);
  expect(shown()).toHaveLength(2);
  // Throws away the earlier requests. The list after the next setGrid must then be empty: two of
  // this kind stand on the shelf, and the third is stopped before anything is sent.
  game.sent('3.179');
  chipManager.setGrid(third);
  expect(game.sent('3.179')).toEqual([]);
});

test('a tip tells what a piece would bring the hero, and so it does', (game) => {
  open(game, '150009_2');
  const pieces = SysRef.chipManager.bag.filter(({ chipTpl }) => chipTpl.name === '立鹤灯').slice(0, 2);
  // The second one completes the first row of their suit.
  for (const piece of pieces) {
    SysRef.chipTips.open(piece);
    game.wait(500);
    expect(game.shown(SysRef.chipTips).labSwap.text).toBe('陈列后');
    const before = hero().Cp;
    // Has to be read before the tap, which closes the tip. For the second piece the promise must
    // also include what the row of the suit gives.
    const promised = SysRef.chipTips.swap!.power;
    game.tap(game.shown(SysRef.chipTips).btnSet);
    game.wait(500);
    expect(hero().Cp - before).toBeCloseTo(promised, 3);
  }
});

test('a finger carries pieces to the shelf, about on it, and off it', (game) => {
  const page = open(game, '152400_1');
  const cell = page.listBag.cells.find(({ dataSource }) => dataSource?.dwBaseId === 152400)!;
  const { onlyid } = one(152400).chipInfo;
  const place = () => {
    const { posx, posy } = SysRef.chipManager.store.get(onlyid)!.chipInfo;
    return [posx, posy];
  };
  // x and y are counted in bays and name the point of the finger, where the middle of the piece
  // hangs. Dropping a two by two piece at 3,2 therefore puts its corner at 2,1, and 6,4 gives 5,3.
  // A drop at height 6 is off the shelf and leaves -1,-1.
  const carry = (from: Sprite, x: number, y: number): void => {
    game.drag(from, page.boxGrid, { x: x * BAY, y: y * BAY });
    game.wait(300);
  };
  const piece = () => page.boxGrid.children.find((each) => each instanceof ChipPiece && each.visible)!;
  carry(cell, 3, 2);
  expect(place()).toEqual([2, 1]);
  carry(piece(), 6, 4);
  expect(place()).toEqual([5, 3]);
  carry(piece(), 3, 6);
  expect(place()).toEqual([-1, -1]);
});

test('a tap on a piece in the list tells of it, and its tip finds it a place', (game) => {
  const page = open(game, '152400_1');
  game.tap(page.listBag.cells.find(({ dataSource }) => dataSource?.dwBaseId === 152400)!);
  game.tap(game.shown(SysRef.chipTips).btnSet);
  game.wait(300);
  expect(shown()).toHaveLength(1);
});

test('the smallest antiques grow, too, for the collection', (game) => {
  const page = open(game, '151200_2|150901_600|701001_1000000');
  // The collection has to be open first: for the smallest antiques btnInten shows while the
  // collection is visible, not on the page of the shelf.
  game.tap(page.tabTask, 'item1');
  const { onlyid } = one(151200).chipInfo;
  SysRef.chipTips.open(one(151200));
  game.tap(game.shown(SysRef.chipTips).btnInten);
  game.tap(game.shown(ChipIntenTip.getMe()).btnRaise);
  expect(SysRef.chipManager.store.get(onlyid)!.chipInfo.level).toBe(1);
});

test('an antique is put into the place of the collection that the player chooses', (game) => {
  const page = open(game, '151200_3|152400_2|152405_1|150901_720|150905_9|701001_2000000');
  const { chipManager } = SysRef;
  const raised = chipManager.bag.filter(({ dwBaseId }) => dwBaseId === 152400 || dwBaseId === 152405);
  for (const [i, { chipInfo }] of raised.entries()) {
    // Five raises each, the last three fed with clay, so three antiques use up the nine clay
    // handed out above. Their levels on the shelf open the places of the collection.
    for (const clay of [0, 0, 1, 1, 1]) chipManager.reqIntens(chipInfo.onlyid, [], clay);
    chipManager.reqOn(chipManager.store.get(chipInfo.onlyid)!, hero().OnlyID, { posx: 1 + 2 * i, posy: 1 });
    game.wait(200);
  }
  game.tap(page.tabTask, 'item1');
  // Tries to store one more spare piece and returns the places that are filled, then those that
  // offer a visible btnTake. With several places free the piece waits for a choice, so the first
  // call stores nothing and lists 0, 1 and 2.
  const put = () => {
    SysRef.chipTips.open(chipManager.bag.find((each) => each.dwBaseId === 151200 && !each.chipInfo.cardonlyid)!);
    game.tap(game.shown(SysRef.chipTips).btnSet);
    game.wait(500);
    const stored = chipManager.getItemByCard(hero().OnlyID, true).map(({ chipInfo }) => chipInfo.posx);
    return [stored.sort(), page.listStore.cells.flatMap(({ nodes }, i) => (nodes.btnTake.visible ? [i] : []))];
  };
  expect(put()).toEqual([[], [0, 1, 2]]);
  game.tap(page.listStore.getCell(1)!, 'btnTake');
  expect(put()).toEqual([[1], [0, 2]]);
  game.tap(page.listStore.getCell(2)!, 'btnTake');
  // There is no choice any more.
  expect(put()).toEqual([[0, 1, 2], []]);
});

test('collections open one level after shelves', (game) => {
  const page = open(game, '151200_1');
  // Feeds in a notice that sets the level of the player. At 56 the tap on the tab is refused with
  // a message and the shelf stays; at 57 the same tap opens the collection.
  const reach = (finalValue: number) => game.receive('2.2', { type: 57, finalValue, changed: 0 });
  reach(56);
  game.messages();
  game.tap(page.tabTask, 'item1');
  expect([page.tabTask.selectedIndex, page.boxShelf.visible, game.messages()]).toEqual([0, true, ['达到57级后开放']]);
  reach(57);
  game.tap(page.tabTask, 'item1');
  expect([page.tabTask.selectedIndex, page.listStore.visible, game.messages()]).toEqual([1, true, []]);
});

test('a hero whose shelf is closed says what opens it', (game) => {
  open(game, '152400_1');
  SysRef.chipManager.openCard(CardTool.getCards().find((card) => SysRef.chipManager.closedFor(card))!);
  const page = game.shown(SysRef.chipManager);
  // Clears older messages, so that two remain: one from the button that fills the shelf and one
  // from the tip of a single piece. Both have to give the reason from closedFor, and no 3.183 may
  // go out.
  game.messages();
  game.tap(page.btnAutoSet);
  SysRef.chipTips.open(one(152400));
  game.tap(game.shown(SysRef.chipTips).btnSet);
  const told = expect.stringContaining(SysRef.chipManager.closedFor(hero()));
  expect(game.messages()).toEqual([told, told]);
  expect(game.sent('3.183')).toEqual([]);
});

test('an antique is raised, eats others of its name, and gives them back as finds', (game) => {
  open(game, '152400_1|152405_1|150901_600|701001_1000000');
  const { onlyid } = one(152400).chipInfo;
  const now = () => SysRef.chipManager.store.get(onlyid)!;
  const count = SysRef.chipManager.bag.length;
  const finds = game.player.count(150012);
  ChipIntenTip.getMe().open(now());
  game.wait(500);
  const panel = game.shown(ChipIntenTip.getMe());
  // The first two raises take materials alone. The third also eats the piece of 152405, so at
  // level 3 the bag is one shorter.
  for (let i = 0; i < 3; i++) {
    game.tap(panel.btnRaise);
    game.wait(500);
  }
  expect([now().chipInfo.level, SysRef.chipManager.bag.length]).toEqual([3, count - 1]);
  ChipIntenTip.getMe().closeMe();
  // Counted after the raises, so the 96 checked below is purely what the reset returns.
  const cloth = MyLogicData.data.bag.getItemByBaseId(150901)!.dwCount;
  SysRef.chipTips.open(now());
  game.wait(500);
  game.tap(game.shown(SysRef.chipTips).btnBack);
  game.wait(500);
  game.tap(game.shown(ReturnsPanel.getMe()).btnOper);
  game.wait(500);
  expect(ItemGetPanel.getMe().isOpen).toBe(true);
  expect([now().chipInfo.level, MyLogicData.data.bag.getItemByBaseId(150901)!.dwCount - cloth]).toEqual([0, 96]);
  // What it has eaten was of another camp: nobody knows of which it will be now.
  expect([SysRef.chipManager.bag.length, game.player.count(150012)]).toEqual([count - 1, finds + 1]);
});

test('clay that an antique has eaten comes back as clay, as its preview says', (game) => {
  open(game, '152400_1|150905_1|150901_600|701001_1000000');
  const { onlyid } = one(152400).chipInfo;
  const counts = () => [150905, 150012].map((item) => game.player.count(item));
  const [clay, finds] = counts();
  for (const eaten of [0, 0, 1]) {
    SysRef.chipManager.reqIntens(onlyid, [], eaten);
    game.wait(500);
  }
  SysRef.chipTips.open(SysRef.chipManager.store.get(onlyid)!);
  game.tap(game.shown(SysRef.chipTips).btnBack);
  game.wait(200);
  const panel = game.shown(ReturnsPanel.getMe());
  // Lists clay, 150905, and not the find 150012, because the third raise was fed clay instead of
  // an antique. Sorting makes the check independent of the order in the panel.
  expect(panel.listItem.array.map((item) => 'dwBaseId' in item && item.dwBaseId).sort()).toEqual([
    150901, 150905, 701001,
  ]);
  game.tap(panel.btnOper);
  game.wait(500);
  expect(counts()).toEqual([clay, finds]);
});

test('an antique that was raised itself is eaten only when the player says so', (game) => {
  open(game, '152400_1|152405_2|150901_900|701001_1000000');
  const panel = ChipIntenTip.getMe();
  const raise = (id: number) => {
    panel.open(one(id));
    game.tap(game.shown(panel).btnRaise);
    game.wait(500);
  };
  raise(152405);
  for (let i = 0; i < 2; i++) raise(152400);
  const raised = one(152405);
  expect(raised.chipInfo.level).toBe(1);
  game.tap(game.shown(panel).btnFood);
  const { listPick, btnSure } = game.shown(PickPanel.getMe());
  // Setting selectedIndex toggles an entry. The loop touches just those whose state is wrong, so
  // the raised piece ends up chosen and the others do not. Ids are compared as text.
  for (const [i, { isChosen, item }] of listPick.array.entries())
    if (isChosen !== (`${item.i64Id}` === `${raised.i64Id}`)) listPick.selectedIndex = i;
  game.tap(btnSure);
  game.sent('3.179');
  game.tap(game.shown(panel).btnRaise);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  expect(game.sent('3.179')).toEqual([]);
});

test('finds tell what they are when they are looked at; what nobody wants is resolved', (game) => {
  open(game, '150012_1');
  const before = SysRef.chipManager.bag.length;
  const find = MyLogicData.data.bag.getItemByBaseId(150012)!;
  SysRef.bagManager.sendRpcNotice('3.26', { i64ID: find.i64Id, nCnt: 1 });
  game.wait(500);
  expect(SysRef.chipManager.bag).toHaveLength(before + 1);
  // The form that a find takes is drawn by chance, so the piece is looked up by its name and not
  // by a base id.
  SysRef.chipTips.open(SysRef.chipManager.bag.find(({ chipTpl }) => chipTpl.name === '无槌编钟')!);
  game.wait(500);
  game.tap(game.shown(SysRef.chipTips).btnRedo);
  game.wait(500);
  game.tap(game.shown(PickPanel.getMe()).btnSure);
  game.wait(500);
  game.tap(game.shown(ReturnsPanel.getMe()).btnOper);
  game.wait(500);
  expect(SysRef.chipManager.bag).toHaveLength(before);
});

test('a full bag leaves finds closed, however empty those of others are', (game) => {
  open(game, '150012_400');
  join(game, '灯下客');
  const find = MyLogicData.data.bag.getItemByBaseId(150012)!;
  const look = (nCnt: number): number => {
    SysRef.bagManager.sendRpcNotice('3.26', { i64ID: find.i64Id, nCnt });
    game.wait(500);
    return SysRef.chipManager.bag.length;
  };
  // Of the 400 finds handed out, at most the first hundred may be opened, hence at least 300 left.
  // The second look must not change the size of the bag.
  const held = look(100);
  expect([look(100), find.dwCount >= 300]).toEqual([held, true]);
});

test('a reroll waits beside the old, and a guide makes it what is wished for', (game) => {
  open(game, '152400_1|150902_20|150903_1|701001_100000');
  const { onlyid } = one(152400).chipInfo;
  const now = () => SysRef.chipManager.store.get(onlyid)!;
  ChipRollManager.getMe().open(now());
  game.wait(500);
  const panel = game.shown(ChipRollManager.getMe());
  game.tap(panel.checkUseProp);
  // An attribute goes with its camp.
  game.tap(panel.listWish.cells[1]);
  expect([game.messages(), OptionPanel.getMe().isOpen]).toEqual([['请先选择阵营'], false]);
  // Camp, its attribute, job, its attribute.
  for (const [row, option] of [
    [0, 2],
    [1, 1],
    [2, 3],
    [3, 0],
  ]) {
    game.tap(panel.listWish.cells[row]);
    game.wait(500);
    game.shown(OptionPanel.getMe()).listOption.selectedIndex = option;
    game.wait(500);
  }
  game.tap(panel.btnRoll);
  game.wait(500);
  // Rolling leaves the antique as it is and shows the offer as the new side of listPairs. Saving
  // makes it the old side, so the names are noted before that tap and compared afterwards.
  expect(now().dwBaseId).toBe(152400);
  const wished = panel.listPairs.array.map(({ now: line }) => line?.name);
  game.tap(panel.btnSave);
  game.wait(500);
  expect([now().chipTpl2.camp, now().chipTpl2.job]).toEqual([1, 3]);
  expect(wished).toEqual(panel.listPairs.array.map(({ old }) => old?.name));
  // Nothing is wished for any more, and the only guide is gone.
  expect(panel.listWish.array.map(({ wish }) => wish)).toEqual(['', '', '', '']);
});

test('a reroll is kept only where the shelf has room for its kind', (game) => {
  open(game, '152400_1|152401_2|150902_20|150903_1|701001_100000');
  const { chipManager } = SysRef;
  const [rolled, ...others] = chipManager.bag.filter(({ dwBaseId }) => [152400, 152401].includes(dwBaseId));
  for (const [i, piece] of [rolled, ...others].entries()) {
    chipManager.reqOn(piece, hero().OnlyID, { posx: 2 * i, posy: 0 });
    game.wait(300);
  }
  expect(shown()).toHaveLength(3);
  const ask = (body: object) => {
    chipManager.sendRpcNotice('3.179', { collectiononlyid: rolled.chipInfo.onlyid, ...body });
    game.wait(300);
    return chipManager.store.get(rolled.chipInfo.onlyid)!.dwBaseId;
  };
  // The reroll offers kind 152401 and waits beside the old one. Keeping it would put three of that
  // kind on the shelf, so the first KEEP is refused and the base id stays. Once one of the others
  // is taken off, the same offer goes through.
  expect(ask({ opttype: ChipOper.REROLL, posx: -1, posy: 0, param1: 2, param2: 15, param3: 1 })).toBe(152400);
  expect(ask({ opttype: ChipOper.KEEP })).toBe(152400);
  expect(game.messages()).toContain('这种古玩陈列已达上限，请先收起一件');
  chipManager.reqOff(others[0].chipInfo.onlyid);
  game.wait(300);
  expect(ask({ opttype: ChipOper.KEEP })).toBe(152401);
});

test('which pieces find room', () => {
  // This piece covers columns 0 and 1 of rows 0 and 1. So 1,1 overlaps it, 2,0 lies just beside
  // it, 6,0 would stick out on the right and 5,3 still fits.
  const shelf = new Shelf([{ posx: 0, posy: 0, shape: 3 }]);
  const places = [
    [1, 1],
    [2, 0],
    [6, 0],
    [5, 3],
  ].map(([posx, posy]) => shelf.fits({ posx, posy, shape: 3 }));
  expect(places).toEqual([false, true, false, true]);
  // Two kinds with at most four each would allow eight pieces, so the six expected are the limit
  // of room, not of kinds.
  const candidates = Array.from({ length: 12 }, (_, i) => ({
    id: `${i}`,
    shape: 3,
    worth: 10 + i,
    kind: i % 2,
    most: 4,
    suit: 0,
  }));
  expect(arrange(candidates)).toHaveLength(6);
});

test('a shelf keeps a suit together where that is worth more, and never gets worse', () => {
  // Two large ones fill as much as the eight small ones of the suit.
  const small = Array.from({ length: 8 }, (_, i) => ({ id: `s${i}`, shape: 3, worth: 10, kind: i, most: 1, suit: 7 }));
  const plain = Array.from({ length: 8 }, (_, i) => ({ id: `p${i}`, shape: 3, worth: 11, kind: 9, most: 8, suit: 0 }));
  const all = [...small, ...plain];
  // A piece of the suit is worth 10, a plain one 11, and four of the suit add 50. With six on the
  // shelf, none of the suit gives 66, four give 66 - 4 + 50 = 112 and five give 111, so exactly
  // four are best.
  const worthOf = (shelf: readonly { readonly id: string }[]): number => {
    const ofSuit = shelf.filter(({ id }) => id.startsWith('s')).length;
    return shelf.length * 11 - ofSuit + (ofSuit >= 4 ? 50 : 0);
  };
  const best = arrangeBest(all, [], () => [4], worthOf);
  expect(best.filter(({ id }) => id.startsWith('s'))).toHaveLength(4);
  // toBe asks for the same array: when nothing beats the current shelf, that shelf itself comes
  // back.
  expect(arrangeBest(all, best, () => [4], worthOf)).toBe(best);
});

test('what opens the places of the collection', () => {
  const shown = [
    { type: 9, level: 20, quality: 4 },
    { type: 9, level: 10, quality: 4 },
    { type: 10, level: 9, quality: 4 },
  ];
  // Levels are added up and param2 is the sum that opens a place. With -1 the type does not
  // matter: 20 + 10 + 9 = 39, so 39 opens and 40 does not. A param1 of 1 is met by the two of type
  // 9 with 30, and 2 finds just the 9 of type 10.
  const opens = (param1: number, param2: number) => isUnlocked({ param1, param2 }, shown);
  expect([opens(-1, 39), opens(-1, 40), opens(1, 30), opens(2, 10), opens(2, 9)]).toEqual([
    ...[true, false, true, false, true],
  ]);
});

test('free places first complete a suit', () => {
  const spares = [
    { id: 'a', suit: 2, level: 0 },
    { id: 'b', suit: 1, level: 1 },
    { id: 'c', suit: 1, level: 2 },
    { id: 'd', suit: 1, level: 3 },
  ];
  // Suit goes before level: b and c come ahead of a, although a has the lowest level. Within the
  // suit the lower level is taken first. The last place goes to a and not to d, the third of suit
  // 1.
  expect(collectPlan([0, 3, 4], spares, new Map([[1, 4]]))).toEqual([
    { id: 'b', posx: 0 },
    { id: 'c', posx: 3 },
    { id: 'a', posx: 4 },
  ]);
});

test('an antique that is reset and raised again counts once for events', (game) => {
  const { player } = game;
  open(game, '152400_1|152405_1|150901_600|701001_1000000');
  const { onlyid: collectiononlyid } = one(152400).chipInfo;
  const food = one(152405).chipInfo.onlyid;
  const finds = player.count(150012);
  const ask = (opttype: number, resolveids: readonly (typeof food)[] = []): number => {
    SysRef.sendRpcNotice('3.179', { collectiononlyid, opttype, resolveids: [...resolveids] });
    game.wait(1000);
    return player.done('chipScore');
  };
  const before = player.done('chipScore');
  // Each raise scores the level it reaches, so the points stand at 1, then 1 + 2 = 3, and at 6
  // after the third.
  const raise = () => [ask(ChipOper.ENHANCE), ask(ChipOper.ENHANCE)].map((points) => points - before);
  expect(raise()).toEqual([1, 3]);
  const all = ask(ChipOper.ENHANCE, [food]);
  // A reset takes no points back. That is why raising to level 2 again leaves the score at 6
  // below, where a fresh antique would have added 3.
  expect([all - before, ask(ChipOper.RESET)]).toEqual([6, all]);
  // Neither is what it had eaten a new find.
  const { i64ItemID: i64ID } = player.pilesOf(150012)[0];
  SysRef.sendRpcNotice('3.26', { i64ID, nCnt: 1 });
  game.wait(1000);
  expect([player.count(150012), ...raise()]).toEqual([finds, 6, 6]);
});

test('a hero taken back to few stars gives its collection back, too, when nothing stands on its shelf', (game) => {
  open(game, '151200_1|152400_2|152405_1|150901_600|701001_1000000');
  const { chipManager } = SysRef;
  const kept = one(151200).chipInfo;
  const ask = (opttype: number, { onlyid }: (typeof raised)[number], place = {}): void => {
    SysRef.sendRpcNotice('3.179', { collectiononlyid: onlyid, opttype, resolveids: [], ...place });
    game.wait(200);
  };
  const raised = chipManager.bag
    .filter(({ dwBaseId }) => dwBaseId === 152400 || dwBaseId === 152405)
    .map(({ chipInfo }) => chipInfo);
  const { OnlyID: cardonlyid } = hero();
  for (const [i, piece] of raised.entries()) {
    for (const _ of [1, 2]) ask(ChipOper.ENHANCE, piece);
    ask(ChipOper.PUT, piece, { param1: cardonlyid, posx: 1 + 2 * i, posy: 1 });
  }
  // The place opens through the levels on the shelf, so storing comes before those pieces are
  // taken off. The kept antique has to stay with the hero even when the shelf is empty.
  SysRef.sendRpcNotice('3.188', { cardonlyid, storeinfos: [{ collectiononlyid: kept.onlyid, posx: 0 }] });
  for (const piece of raised) ask(ChipOper.OFF, piece);
  const holder = () => chipManager.store.get(kept.onlyid)!.chipInfo.cardonlyid;
  expect([shown().length, holder()]).toEqual([0, cardonlyid]);
  // The new card id makes this a hero with too few stars. Afterwards the holder is 0, which means
  // that the antique belongs to no hero.
  game.player.updateHero({ cardonlyid, cardid: 101105 });
  game.wait(200);
  expect(holder()).toBe(0);
});
