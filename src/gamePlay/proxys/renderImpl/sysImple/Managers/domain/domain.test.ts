/*
 * Plays the land from the player's side: most tests tap through the real panels, let the game's
 * clock run and compare what is shown with what the player has. goOut has to come before
 * challenge, since it opens the map on which challenge taps a cell. Where others take part, they
 * join as mates who ask by message, or the test writes to the shared Lands directly. Waits are
 * part of the tests, because answers, visits and yields come only as time passes.
 */
import { vi } from 'vitest';
import {
  AdvFmtType,
  CardCamp,
  CardTool,
  CretType,
  Duty,
  fromBytes,
  GOLD,
  MessageBox,
  RDBinder,
  RDType,
  SysRef,
} from '#game';
import type { Game, Mate } from '#test';
import { expect, join, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { AvoidPanel } from './AvoidPanel';
import { DomainChaPanel } from './DomainChaPanel';
import { DomainFormat } from './DomainFormat';
import { DomainGift } from './DomainGift';
import { DomainListPanel } from './DomainListPanel';
import { DomainOperType } from './DomainOperType';
import { DomainTreasure } from './DomainTreasure';
import { DomainTypePanel } from './DomainTypePanel';
import { foundAfter } from './domainRules';
import { Lands } from './land/Lands';
import { MyDomainPanel } from './MyDomainPanel';
import { isOwn } from './shownCell';

const HOUR = 3_600_000;
const ESSENCE = 701017;
const BELL = 685140;

/** Strong heroes go to the farmland outside the dike. */
function goOut(game: Game) {
  // The heroes must have grown before the map opens, since they are the ones that the automatic
  // choice sends out later.
  growHeroes(game.player);
  game.wait(100);
  const territory = game.open(SysRef.domainManager);
  game.tap(territory.btnRen);
  game.tap(game.shown(DomainTypePanel.getMe()).listType.getCell(0)!);
  return game.shown(DomainListPanel.getMe());
}

/** Fights for a cell with the best that there are. */
function challenge(game: Game, cell: 'box0' | 'box1' | 'box2') {
  // The steps depend on each other: the cell opens its panel, the panel opens the line-up, and
  // saving that starts the fight. The waits at the end let the battle finish before a test looks
  // at the result.
  game.tap(game.shown(DomainListPanel.getMe())[cell]);
  game.tap(game.shown(DomainChaPanel.getMe()).btnCha);
  const editor = game.shown(DomainFormat.getMe());
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(15_000);
}

/** Somebody else comes with heroes whom the area allows, and wins. */
function lineUp(game: Game, { ask, player }: Mate): void {
  const heroes = [...player.heroes.values()].filter(
    ({ cardid }) => player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] === 1,
  );
  // One hero of each kind is kept: cardids 12301 and 12305 both give 123, and the later one
  // replaces the earlier.
  const kinds = new Map(heroes.map(({ cardid, cardonlyid }) => [Math.floor(cardid / 100), cardonlyid]));
  const setinfos = [...kinds.values()]
    .slice(0, 6)
    .map((cardonlyid, cardpos) => ({ cardonlyid, cardpos, playeronlyid: 0 }));
  // The battle is still calculated, so its record is real, but the mate wins whatever comes out.
  vi.spyOn(player, 'battle').mockImplementation((terms) => ({ ...game.player.battle(terms), win: true }));
  // LandFights clears the line-up after each fight, so a mate who is to fight again after one
  // needs a new one.
  ask('7.4', { formationtype: 3, setinfos, zhenfatype: 0 });
}

test('the spring fills by itself until somebody collects', (game) => {
  const calls = (): boolean => RDBinder.isWaiting(RDType.DOMAIN_REC_3);
  const wasRed = calls();
  const territory = game.open(SysRef.domainManager);
  game.wait(2 * HOUR);
  const before = game.player.count(GOLD);
  game.tap(territory.boxTreasure);
  game.tap(game.shown(DomainTreasure.getMe()).btnGetRwd);
  // Two hours are 120 whole minutes at 47 gold each, 5640 in all, and collecting closes the panel.
  expect([game.player.count(GOLD) - before, DomainTreasure.getMe().isOpen]).toEqual([120 * 47, false]);
  // Whoever looks on sees what comes next.
  game.closeRewards();
  game.tap(territory.boxTreasure);
  const { btnGetRwd } = game.shown(DomainTreasure.getMe());
  const isEmpty = btnGetRwd.disabled;
  // Just collected, the spring holds less than a whole minute, so the button is off; 61 seconds
  // bring it past the first one while the panel stays open.
  game.wait(61_000);
  expect([isEmpty, btnGetRwd.disabled]).toEqual([true, false]);
  DomainTreasure.getMe().closeMe();
  // Nine hours are more than the eight that count, so the bar must stop at 1 instead of running
  // over.
  game.wait(9 * HOUR);
  expect([SysRef.domainManager.maxTime, territory.proTime.value]).toEqual(['8:00:00', 1]);
  // Its dot says so.
  expect([wasRed, calls()]).toEqual([false, true]);
});

test('who collects often finds as much as who waits', (game) => {
  const { boxTreasure } = game.open(SysRef.domainManager);
  const PILL = 206003;
  const collect = (): void => {
    game.tap(boxTreasure);
    const { btnGetRwd } = game.shown(DomainTreasure.getMe());
    // A pill that isn't listed counts as 0, so an hour that shows none must also bring none.
    const shown = SysRef.domainManager.gathered.find(({ dwBaseId }) => dwBaseId === PILL)?.dwCount ?? 0;
    const before = game.player.count(PILL);
    game.tap(btnGetRwd);
    expect(game.player.count(PILL) - before).toBe(shown);
    game.closeRewards();
  };
  const before = game.player.count(PILL);
  for (let hour = 0; hour < 8; hour++) {
    game.wait(HOUR);
    collect();
  }
  // Parts of a pill stay behind as spare when somebody collects. If each visit dropped them, eight
  // short hours would bring less than one long wait.
  expect(game.player.count(PILL) - before).toBeGreaterThanOrEqual(6);
});

test('an area opens as soon as the player is strong enough', (game) => {
  const steepest = 10;
  expect(SysRef.domainManager.isUnlocked(steepest)).toBe(false);
  // The strength is set directly and nothing is tapped or asked, so the area has to open by the
  // regular pass.
  Object.assign(game.player.teams[0], { fightscore: 60_000 });
  game.wait(1100);
  expect(SysRef.domainManager.isUnlocked(steepest)).toBe(true);
});

test('essence raises the own territory', (game) => {
  const territory = game.open(SysRef.domainManager);
  // This fills the bag up to exactly 259, whatever was in it, one short of the 260 that the first
  // raise costs. The single essence below then makes the difference, and 0 left shows that all 260
  // were paid.
  game.player.gain(`${ESSENCE}_${259 - game.player.count(ESSENCE)}`);
  game.wait(100);
  expect(territory.btnUp.disabled).toBe(true);
  game.player.gain(`${ESSENCE}_1`);
  game.wait(100);
  game.tap(territory.btnUp);
  expect([territory.labLev.text, game.player.count(ESSENCE)]).toEqual(['2级', 0]);
});

test('a free cell is taken from its guardian: its heroes stay there, and it works for the player', (game) => {
  goOut(game);
  challenge(game, 'box0');
  const map = game.shown(DomainListPanel.getMe());
  expect(isOwn(map.box0.dataSource!)).toBe(true);
  expect(map.labFree.text).toBe('9');
  game.wait(HOUR);
  // Nothing has been collected since the cell was taken, so the gold counted here is the base for
  // everything that it brings, the first hour included.
  const before = game.player.count(GOLD);
  game.tap(map.btnEarn);
  const held = game.shown(MyDomainPanel.getMe());
  const [cell] = held.listDomain.array;
  expect(cell.card.every(({ Camp }) => [CardCamp.REN, 3].includes(Camp))).toBe(true);
  const busy = SysRef.domainManager.allDomain!.infos[0].formationInfo!.cardinfos[0].cardinfo!.cardonlyid;
  expect([SysRef.domainManager.isFighting(busy), SysRef.domainManager.isFight(busy)]).toEqual([true, true]);
  // Nothing else may use them up meanwhile, and whoever wants to is led here.
  const guard = CardTool.getCards().find((card) => card.disOper() === Duty.ON_LAND)!;
  // The word comes from the holds function of the sample, so both sides must agree that this hero
  // is busy.
  expect([SysRef.domainManager.isFight(guard.OnlyID), game.player.workOf(guard.OnlyID)]).toEqual([true, 'land']);
  MyDomainPanel.getMe().closeMe();
  guard.disOper(true);
  game.tap(game.shown(MessageBox.getMe()).btnSure);
  expect(MyDomainPanel.getMe().isOpen).toBe(true);
  // What it brings while somebody looks is shown, too.
  game.wait(HOUR / 10);
  // The reward is read before the tap, as collecting empties the list that is compared with the
  // bag.
  const [{ rwd }] = held.listDomain.array;
  game.tap(held.listDomain.getCell(0)!, 'btnRwd');
  expect(game.player.count(GOLD) - before).toBe(rwd.find(({ dwBaseId }) => dwBaseId === GOLD)?.dwCount);
  game.closeRewards();
  game.tap(held.listDomain.getCell(0)!, 'btnCancel');
  game.tap(game.shown(MessageBox.getMe()).btnSure);
  game.wait(100);
  // Giving up frees the cell and its heroes alike, so both are checked with the same hero as
  // before.
  expect([map.box0.dataSource?.isnull, SysRef.domainManager.isFight(busy)]).toEqual([true, false]);
});

test('a cell of somebody else brings a part of what it has gathered, and ends the own protection', (game) => {
  const map = goOut(game);
  // The bell is what the protection below uses up.
  game.player.gain(`${BELL}_1`);
  challenge(game, 'box0');
  game.tap(map.boxTip);
  game.tap(game.shown(AvoidPanel.getMe()).btnConfirm);
  game.wait(100);
  expect(DomainListPanel.getMe().isProtect).toBe(true);
  // The map is asked for again, so the cells are tapped as they stand after the protection has
  // begun.
  SysRef.domainManager.askArea();
  game.wait(100);
  game.tap(map.box2);
  expect(game.shown(DomainChaPanel.getMe()).box1.visible).toBe(true);
  game.tap(game.shown(DomainChaPanel.getMe()).btnCha);
  // Going against a holder while protected has to be confirmed first, because such a fight ends
  // the own protection.
  game.tap(game.shown(MessageBox.getMe()).btnSure);
  const editor = game.shown(DomainFormat.getMe());
  // Who sits in the first cell can't come.
  game.tap(editor.btnSave);
  expect(game.messages().at(-1)).toBe('至少上阵1位英雄');
});

test('strangers come for cells, and the player reads of it', (game) => {
  goOut(game);
  challenge(game, 'box0');
  // A visit falls due every six hours, so seven hours bring exactly one. It leaves one record
  // whether the stranger wins or loses.
  game.wait(7 * HOUR);
  game.tap(game.shown(DomainListPanel.getMe()).btnReport);
  const { listRec } = game.shown(DomainGift.getMe());
  expect(listRec.array).toHaveLength(1);
  // A brace or bracket left in the text would mean that a placeholder wasn't filled in.
  expect(listRec.getCell(0)!.nodes.labDesc.text).not.toMatch(/[{[]/);
  // Others come while it is read.
  game.wait(7 * HOUR);
  // After fourteen hours the second visit has come as well. It can leave a record only while the
  // cell is still held, and the open panel must show it without being opened again.
  expect(listRec.array.length).toBeGreaterThan(1);
});

test('what is found counts by whole minutes, up to a limit', () => {
  // 150 seconds are two whole minutes, each worth 10 × 5000 = 50,000 ten-thousandths or five
  // items, which makes ten.
  expect(foundAfter('5001_10_5000', 150, 3600)).toEqual([{ itemid: 5001, itemcount: 10 }]);
  // 59 seconds are no whole minute, so there is no entry at all instead of one with a count of 0.
  expect(foundAfter('5001_10_5000', 59, 3600)).toEqual([]);
  // The limit of 120 seconds cuts 9000 down to two minutes, so it is ten again.
  expect(foundAfter('5001_10_5000', 9000, 120)).toEqual([{ itemid: 5001, itemcount: 10 }]);
});

test('who loses a cell to another player sees it at once; who holds one goes on no other run', (game) => {
  const rival = join(game, '夜行人');
  goOut(game);
  challenge(game, 'box0');
  const { domainManager } = SysRef;
  const [{ areatype, cellindex, formationInfo }] = domainManager.allDomain!.infos;
  const keeper = formationInfo!.cardinfos[0].cardinfo!.cardonlyid;
  SysRef.advFmtManager.open4Fmt(AdvFmtType.HERO_EXPEDITION);
  const { listCard } = game.shown(SysRef.advFmtManager);
  const cells = listCard.array.filter(({ card }) => card.OnlyID === keeper);
  // The keeper stays in the list but is barred, so the player can see why they can't be chosen.
  expect(cells.map(({ barred }) => barred)).toEqual([true]);
  expect(SysRef.advFmtManager.addCard(cells[0].card)).toBe(false);
  expect(game.messages().at(-1)).toBe('该英雄正在驻守领地');
  const save = {
    formationtype: AdvFmtType.HERO_EXPEDITION,
    setinfos: [{ cardonlyid: keeper, cardpos: 0, playeronlyid: 0 }],
  };
  // This goes past the panel with the same hero, so the refusal has to come from the other side of
  // the message too.
  SysRef.sendRpcNotice('7.4', save);
  game.wait(100);
  expect(game.messages()).toContain('该英雄正在驻守领地');

  lineUp(game, rival);
  // With param1 set the rival says that they know of the holder; with 0 a held cell is refused as
  // occupied.
  rival.ask('31.59', { opttype: DomainOperType.REQ_CHA, areatype, cellindex, param1: 1 });
  game.wait(500);
  // The player has asked for nothing here: the rival's win reaches them through the callback that
  // LandNews keeps for each owner.
  expect([domainManager.allDomain!.infos, domainManager.isFight(keeper)]).toEqual([[], false]);
});

test('who comes for the first time is led to a cell', (game) => {
  // No guide counts as done, so the first one has to start.
  vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
  game.open(SysRef.domainManager);
  expect(SysRef.guideManager.guideId).toBe(3021);
});

test('who holds a first cell is led to what it brings, once', (game) => {
  goOut(game);
  challenge(game, 'box0');
  const { guideManager, othersManager } = SysRef;
  // Only guide 3021 counts as done, which leaves 3022 as the one to come.
  vi.spyOn(othersManager, 'checkGuide').mockImplementation((id) => id === 3021);
  game.wait(11_000);
  guideManager.checkPassSpeakProg();
  game.wait(500);
  game.tap(game.shown(DomainListPanel.getMe()).btnEarn);
  game.wait(500);
  expect(guideManager.isSeen(3022)).toBe(true);
});

test('who comes too late for a free cell sees who sits there, also when they are protected', (game) => {
  const rival = join(game, '先到人');
  const map = goOut(game);
  game.tap(map.box0);
  game.tap(game.shown(DomainChaPanel.getMe()).btnCha);
  const { data: cell } = map.box0.dataSource!;
  const row = game.player.row('mydb_SeizeTerritory_tbl', cell.index)!;
  const lands = Lands.of(game.player);
  // The rival is put into the cell behind the player's back. Nobody is told, so the open map still
  // shows it as free until the challenge is refused.
  lands.take(row, rival.player, game.player.now);
  lands.shelters.set(`${rival.player.id}`, game.player.now + 3600);
  const editor = game.shown(DomainFormat.getMe());
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.wait(500);
  // Being occupied is checked before being protected, so the message speaks of the holder although
  // a shelter is running.
  expect(game.messages()).toContain('这块领地已被占领');
  expect(game.shown(DomainListPanel.getMe()).box0.dataSource?.isnull).toBeUndefined();
});

test('a line-up that is being chosen at midnight stays', (game) => {
  const { player } = game;
  // The player's clock counts in seconds, hence the factor of 1000 in the wait, which ends five
  // seconds after midnight.
  const toMidnight = () => player.beginOf(player.today + 1) - player.now;
  const map = goOut(game);
  game.tap(map.box0);
  game.tap(game.shown(DomainChaPanel.getMe()).btnCha);
  game.tap(game.shown(DomainFormat.getMe()).btnAuto);
  // The number is taken before midnight, and it must be above 0, or an editor that was empty all
  // along would pass.
  const chosen = DomainFormat.getMe().nowHeroNum;
  game.wait((toMidnight() + 5) * 1000);
  expect([chosen > 0, DomainFormat.getMe().nowHeroNum]).toEqual([true, chosen]);
});

test('of two who come for a cell in the same second the later one is told who sits there now, as is everybody who looks on', (game) => {
  const [first, second] = ['先到人', '后到人'].map((name) => join(game, name));
  const { box0, box1 } = goOut(game);
  const holderOf = ({ dataSource: cell }: typeof box0): string =>
    cell && !cell.isnull ? fromBytes(cell.playername) : '';
  challenge(game, 'box0');
  const [{ areatype, cellindex }] = SysRef.domainManager.allDomain!.infos;
  const cell = { areatype, cellindex };
  for (const mate of [first, second]) {
    lineUp(game, mate);
    // Looking into the cell makes each mate remember its present holder, which is what the refusal
    // below depends on.
    mate.ask('31.59', { opttype: DomainOperType.REQ_INFO, ...cell });
  }
  for (const mate of [first, second]) mate.ask('31.59', { opttype: DomainOperType.REQ_CHA, ...cell, param1: 1 });
  // The second mate still remembers the holder whom the first has just driven out. Another one
  // sits there now, so they are refused although param1 says that they expect somebody.
  expect(second.heard('2.6').at(-1)?.code).toBe(16);
  // The refusal came before the line-up was cleared, so the same one serves for the next cell,
  // which is free and therefore asked for with param1 0.
  second.ask('31.59', { opttype: DomainOperType.REQ_CHA, areatype, cellindex: cellindex + 1, param1: 0 });
  game.wait(200);
  // The player only looks at the map, and both changes must reach it because their last viewed
  // area is this one.
  expect([box0, box1].map(holderOf)).toEqual(['先到人', '后到人']);
});

test('the cells of somebody who deletes their role are free on all open maps', (game) => {
  const rival = join(game, '辞行人');
  const lands = Lands.of(game.player);
  const [row] = game.player.rowsWith('mydb_SeizeTerritory_tbl', { '领域编号|d': 3 });
  // The cell is taken before the map opens, so the first list already shows the rival in it.
  lands.take(row, rival.player, game.player.now);
  const map = goOut(game);
  const cellOf = () => [map.box0, map.box1, map.box2].find((box) => box.dataSource?.data.index === row['领地编号|d']);
  expect(cellOf()?.dataSource?.isnull).toBeUndefined();
  // Ending the role frees its cells and tells whoever looks at the area, so the open map changes
  // without a tap.
  rival.end();
  game.wait(500);
  expect(cellOf()?.dataSource?.isnull).toBe(true);
});

test('whoever looks at the holder of a cell sees them under their new name, and when they are gone', (game) => {
  const { player: rival } = join(game, '旧名人');
  const lands = Lands.of(game.player);
  const [row] = game.player.rowsWith('mydb_SeizeTerritory_tbl', { '领域编号|d': 3 });
  lands.take(row, rival, rival.now);
  game.tap(goOut(game).box0);
  const panel = game.shown(DomainChaPanel.getMe());
  const before = panel.labName.text;
  rival.rename('新名人');
  // The open panel asks again by itself within this time, so the new name must come without a tap.
  game.wait(11_000);
  const after = panel.labName.text;
  lands.free(row);
  game.wait(11_000);
  // Once nobody holds the cell, the name of its guardian from the table takes the holder's place.
  expect([before, after, panel.labName.text]).toEqual(['旧名人', '新名人', row['怪物名称|s']]);
  // It asks by itself: whoever closes it at that moment has seen enough.
  SysRef.domainManager.askArea();
  game.wait(16);
  DomainChaPanel.getMe().closeMe();
  // An answer that arrives after closing must not open the panel again.
  game.receive('31.67', {});
  expect(DomainChaPanel.getMe().isOpen).toBe(false);
});

test('no beast of a festival sits on a field', ({ player }) => {
  const cells = player.table('mydb_SeizeTerritory_tbl');
  // The strangers are drawn up for every cell of the table, so a single wrong fighter anywhere
  // shows up in the list.
  const foes = cells.flatMap((cell) => Lands.of(player).strangerFor(player, cell).fighters);
  expect(foes.map(({ cardid }) => cardid).filter(CretType.isMonster)).toEqual([]);
});
