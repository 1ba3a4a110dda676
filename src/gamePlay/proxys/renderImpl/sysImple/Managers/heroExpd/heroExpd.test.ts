/*
 * Plays the march through its panels against the sample server, from the choice of a way to
 * fights, shops, taverns, talismans, the sweep and the change of day. A test usually sets out
 * first, then moves by taps or by raw messages, and waits between the steps because answers and
 * panels come later. Rewards are checked as differences in the count of item 701008, taken before
 * and after, so what the player owned at the start doesn't matter.
 */
import { BackPrevTip2, ChlgRwdPanel, CretType, ItemGetPanel, RDBinder, RDType, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { HExpdBuffPanel } from './HExpdBuffPanel';
import { HExpdBuffSelector } from './HExpdBuffSelector';
import { HExpdRelivePanel } from './HExpdRelivePanel';
import { HExpdShopPanel } from './HExpdShopPanel';
import { HExpdStagePanel } from './HExpdStagePanel';
import { HExpdStageType } from './HExpdStageType';
import { HExpdTavernPanel } from './HExpdTavernPanel';
import { HeroExpdLevPanel } from './HeroExpdLevPanel';
import { HeroListPanel } from './HeroListPanel';
import { StageState } from './marchRules';
import { guestsFor } from './tavernGuests';

const DAY = 24 * 3_600_000;
const { ELITE, MOB } = HExpdStageType;

/**
 * Grows the heroes first, then takes the first way and confirms it. What it returns are the parts
 * of the march's own panel, which must have opened by then.
 */
function setOut(game: Game, lev?: number, insqua?: number) {
  growHeroes(game.player, lev, insqua);
  game.wait(100);
  SysRef.heroExpdManager.openMe();
  const ways = game.shown(HeroExpdLevPanel.getMe());
  game.tap(ways.img0);
  game.tap(ways.btnConfirm);
  return game.shown(SysRef.heroExpdManager);
}

/** Fights whoever bars the way there. */
function challenge(game: Game, level: number, position: number) {
  // The question for the foes opens the stage panel, whose button starts the challenge; without
  // the wait there would be no panel to tap.
  SysRef.heroExpdManager.sendRpcNotice('2.36', { subID: level, pos: position });
  game.wait(100);
  game.tap(game.shown(HExpdStagePanel.getMe()).btnChlg);
}

/**
 * For battles that are really played: gives them three seconds, then has the client check for the
 * end and leaves time for the answer.
 */
function finish(game: Game) {
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(300);
}

test('the first fight asks for a line-up, is paid once, and leads on', (game) => {
  const panel = setOut(game);
  const { advFmtManager, heroExpdManager: march } = SysRef;
  expect([panel.labFloor.text, march.curLev, panel.listStages.array.length]).toEqual(['第1关', 1, 8]);
  challenge(game, 2, 1);
  const editor = game.shown(advFmtManager);
  game.tap(editor.btnAuto);
  // Counted before saving, since saving may already lead into the battle.
  const before = game.player.count(701008);
  game.tap(editor.btnSave);
  // Asks for the same stage again on top of the saved line-up. Both together may pay only once, 12
  // in all.
  march.sendMove2(2, 1);
  finish(game);
  game.wait(2000);
  expect(game.shown(ChlgRwdPanel.getMe()).listRwd.array.length).toBeGreaterThan(0);
  const gained = game.player.count(701008) - before;
  ChlgRwdPanel.getMe().closeMe();
  game.shown(march);
  // The stage is won by now, so a further request must change nothing: the gain stays 12 and the
  // level 2.
  march.sendMove2(2, 1);
  game.wait(3000);
  // Twice as much as long as the event runs.
  expect([gained, game.player.count(701008) - before, march.curLev]).toEqual([12, 12, 2]);
  expect(march.getStageData(2, 1)).toMatchObject({ nType: MOB, nState: StageState.DONE });
  // Position 1 of level 2 was won. Its neighbour at position 0 is closed, position 1 of level 3 is
  // the next step, and level 4 is one step too far.
  expect([march.checkCanMove2(2, 0), march.checkCanMove2(3, 1), march.checkCanMove2(4, 0)]).toEqual([
    false,
    true,
    false,
  ]);
});

test('a battle that was won as the way began anew is paid all the same', (game) => {
  setOut(game);
  challenge(game, 2, 1);
  const editor = game.shown(SysRef.advFmtManager);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.wait(100);
  const before = game.player.count(701008);
  // The run changes between the fight and the check for its end, so the stage that was fought for
  // is gone when the result arrives.
  game.sleep(2 * DAY);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(300);
  expect([SysRef.heroExpdManager.leftToday, game.player.count(701008) > before]).toEqual([null, true]);
});

test('whatever was open along the way goes with it at midnight', (game) => {
  const { btnHeroList, btnRevive, btnSkills } = setOut(game);
  const { heroExpdManager: march } = SysRef;
  // The march comes first and the panels follow in the order of the buttons below, so the panel of
  // button i stands at i + 1.
  const open = (): readonly boolean[] =>
    [march, HeroListPanel.getMe(), HExpdRelivePanel.getMe(), HExpdBuffPanel.getMe()].map(({ isOpen }) => isOpen);
  for (const [i, button] of [btnHeroList, btnRevive, btnSkills].entries()) {
    game.open(march);
    game.tap(button);
    game.wait(500);
    expect([open()[0], open()[i + 1]]).toEqual([true, true]);
    // Stands in for midnight: the client gets the message without any day passing, and each round
    // opens the march again.
    game.receive('28.29');
    game.wait(500);
    expect(open()).toEqual([false, false, false, false]);
  }
});

test('a potion that would revive nobody stays in the bag', (game) => {
  setOut(game);
  // With potions in the bag, a refusal can't come from a lack of them. The server looks for wounds
  // before it takes payment, so the count stays as it was.
  game.player.gain('207001_2');
  const before = game.player.count(207001);
  SysRef.heroExpdManager.sendRpcNotice('2.54');
  game.wait(100);
  expect([game.messages().at(-1), game.player.count(207001)]).toEqual(['大家都毫发无伤，先留着', before]);
});

test('the way that was just chosen stays open, though an earlier question is answered first', (game) => {
  setOut(game);
  // A state as it was before the choice, with model 0 and no levels. The question after it brings
  // the true state, and the panel has to outlast both.
  game.receive('2.29', { nID: 0, nModel: 0, nIndex: 0, Layers: [], nSecVal: 0, nSweep: 0 });
  SysRef.sendRpcNotice('2.34');
  game.wait(2000);
  expect(SysRef.heroExpdManager.isOpen).toBe(true);
});

test('the way calls only those who have never been there, also once its panel has given its memory back', (game) => {
  const { heroExpdManager: march } = SysRef;
  // Asks for the state anew each time, so that the red dot is judged by a fresh answer and not by
  // what the panel remembers.
  const calls = (): boolean => {
    march.sendRpcNotice('2.34');
    game.wait(100);
    return RDBinder.isOn(RDType.HERO_EXPD);
  };
  growHeroes(game.player);
  game.wait(100);
  // Its shop for newcomers has closed.
  game.sleep(8 * DAY);
  expect(calls()).toBe(true);
  setOut(game);
  march.closeMe();
  // The order in the array matters: the memory is given back first, and only then is the red dot
  // asked for.
  expect([march.letGo(), calls()]).toEqual([true, false]);
});

test('no two shops on the way have goods of the same id', (game) => {
  setOut(game);
  const { heroExpdManager: march } = SysRef;
  const ids: number[] = [];
  for (let subID = 2; subID <= 8; subID++)
    for (const pos of [0, 1, 2]) {
      // The last level has a single stage, so positions 1 and 2 are missing there.
      if (march.getStageData(subID, pos)?.nType !== HExpdStageType.SHOP) continue;
      // A shop shows its goods from afar, so nobody has to walk there to compare them.
      march.sendRpcNotice('2.32', { subID, pos });
      game.wait(100);
      ids.push(...game.shown(HExpdShopPanel.getMe()).listGoods.array.map(({ i64Id }) => Number(i64Id)));
    }
  // A shop puts four goods on its shelf, so more than four means that at least two shops were
  // compared.
  expect(ids.length).toBeGreaterThan(4);
  expect(new Set(ids).size).toBe(ids.length);
});

test('who buys something on the way sees what they got', (game) => {
  setOut(game, 340);
  const { advFmtManager, heroExpdField, heroExpdManager: march } = SysRef;
  // With this set, a short wait after a move is enough and finish isn't needed.
  heroExpdField.resultOnly = true;
  march.openFormat();
  game.tap(game.shown(advFmtManager).btnAuto);
  game.tap(game.shown(advFmtManager).btnSave);
  advFmtManager.closeMe();
  // Goods are sold only where the march stands. Levels 2 and 3 have to be passed before the shop
  // on level 4 can be entered.
  for (const level of [2, 3]) {
    march.sendMove2(level, 0);
    game.wait(300);
    ChlgRwdPanel.getMe().closeMe();
  }
  // Enough to pay with, so that the purchase doesn't fail for want of means.
  game.player.gain('701008_9000');
  march.sendRpcNotice('2.32', { subID: 4, pos: 1 });
  game.wait(100);
  const { btnGoto, listGoods } = game.shown(HExpdShopPanel.getMe());
  game.tap(btnGoto);
  game.tap(listGoods.getCell(0)!, 'btnBuy');
  game.wait(100);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
});

test('a strong foe leaves talismans: one is chosen and goes along', (game) => {
  setOut(game);
  const { heroExpdManager: march } = SysRef;
  SysRef.heroExpdField.resultOnly = true;
  challenge(game, 2, 0);
  game.tap(game.shown(SysRef.advFmtManager).btnAuto);
  game.tap(game.shown(SysRef.advFmtManager).btnSave);
  game.wait(500);
  ChlgRwdPanel.getMe().closeMe();
  // The place of the strong foe is read from the level instead of being fixed; the first one found
  // is taken.
  const at = [0, 1, 2].find((pos) => march.getStageData(3, pos)?.nType === ELITE)!;
  challenge(game, 3, at);
  game.wait(500);
  ChlgRwdPanel.getMe().closeMe();
  const selector = game.shown(HExpdBuffSelector.getMe());
  // The first tap picks the card, the second presses the button on it.
  game.tap(selector.listBuffs.getCell(1)!);
  game.tap(selector.listBuffs.getCell(1)!, 'card/btnSelect');
  game.wait(100);
  // Cell 1 is sent as position 1. One talisman is then owned, and the only offer is used up.
  expect([game.sent('2.39'), march.gotBuffs.length, march.canGetBuffs.length]).toEqual([[{ pos: 1 }], 1, 0]);
});

test('a chest offers its talismans at once, even after a line-up that could not be saved', (game) => {
  const { btnFmt } = setOut(game, 340);
  const { advFmtManager, heroExpdField, heroExpdManager: march } = SysRef;
  heroExpdField.resultOnly = true;
  game.tap(btnFmt);
  const editor = game.shown(advFmtManager);
  game.tap(editor.btnSave);
  advFmtManager.closeMe();
  // Each step has to be reachable from the one before; the last leaves the march at position 1 of
  // level 5, right before the chest.
  for (const [level, pos] of [
    [2, 0],
    [3, 0],
    [4, 0],
    [5, 1],
  ] as const) {
    march.sendMove2(level, pos);
    game.wait(300);
    ChlgRwdPanel.getMe().closeMe();
  }
  game.tap(btnFmt);
  const { box1, box2, box3, box4, box5, box6 } = editor;
  // A tap on a filled box takes its hero out. With all of them empty the save is refused, which
  // the message proves.
  for (const box of [box1, box2, box3, box4, box5, box6]) if (box.dataSource) game.tap(box);
  game.tap(editor.btnSave);
  expect(game.messages()).toContain('阵容中至少保留一位英雄');
  advFmtManager.closeMe();
  // Makes sure that there is a chest at all, or the rest would test something else.
  expect(march.getStageData(6, 1)!.nType).toBe(HExpdStageType.TREASURE);
  march.sendMove2(6, 1);
  game.wait(100);
  game.shown(HExpdBuffSelector.getMe());
});

test('who loses keeps the wounds, and the way stays barred; every other day all begins anew', (game) => {
  setOut(game, 30, 0);
  const { heroExpdManager: march } = SysRef;
  challenge(game, 2, 0);
  game.tap(game.shown(SysRef.advFmtManager).btnAuto);
  game.tap(game.shown(SysRef.advFmtManager).btnSave);
  finish(game);
  // Doesn't settle who wins: either the stage is done and the next one opens, or it is only begun
  // and the next stays shut.
  const stage = march.getStageData(2, 0);
  expect([stage?.nState === StageState.BEGUN, march.checkCanMove2(3, 0)]).toEqual([
    stage?.nState !== StageState.DONE,
    stage?.nState === StageState.DONE,
  ]);
  expect(march.heroList.some(({ life }) => life < 1)).toBe(true);
  // After two days there is another run: the panel has closed, no way is chosen, and every hero is
  // whole again.
  game.wait(2 * DAY);
  expect([march.isOpen, march.leftToday, march.heroList.every(({ life }) => life === 1)]).toEqual([false, null, true]);
});

test('the way leads through three floors to its end, past shops, taverns and springs; then it can be swept', (game) => {
  setOut(game, 340);
  const { advFmtManager, heroExpdField, heroExpdManager: march } = SysRef;
  heroExpdField.resultOnly = true;
  march.openFormat();
  game.tap(game.shown(advFmtManager).btnAuto);
  game.tap(game.shown(advFmtManager).btnSave);
  advFmtManager.closeMe();
  const met = new Set<number>();
  // The last level has only one.
  const stagesOf = (level: number) => (level < 8 ? [0, 1, 2] : [0]).map((pos) => march.getStageData(level, pos)!.nType);
  for (let floor = 1; floor <= 3; floor++) {
    for (let level = 2; level <= 8; level++) {
      // What hasn't been seen yet comes first.
      const types = stagesOf(level);
      // Without a new type findIndex gives -1, which becomes position 0. With types 1, 3, 1 and
      // only 1 met so far, it is position 1.
      const pos = Math.max(
        0,
        types.findIndex((type) => type > 0 && !met.has(type)),
      );
      const type = types[pos];
      met.add(type);
      // A tavern is passed by hiring somebody, so it needs a guest's id instead of a plain move.
      if (type === HExpdStageType.TAVERN) {
        march.sendRpcNotice('2.41', { subId: level });
        game.wait(100);
        march.selectTavernHero(march.tavernInfo!.infos[0].info!.cardonlyid);
      } else march.sendMove2(level, pos);
      game.wait(300);
      expect([floor, level, march.curLev]).toEqual([floor, level, level]);
    }
    // The end of floors 1 and 2 is a portal that leads up; after floor 3 there is nowhere to
    // climb.
    if (floor < 3) march.sendRpcNotice('2.31');
    game.wait(200);
  }
  // Single digits, so the default sorting as text gives the order of numbers, too.
  expect([...met].sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  // Nobody has chosen a talisman so far, and none is lost.
  while (march.canGetBuffs.length && march.gotBuffs.length < 30) {
    march.sendRpcNotice('2.39', { pos: 0 });
    game.wait(100);
  }
  expect(march.gotBuffs.length).toBeGreaterThan(2);
  // Foreign cards carry the id of their owner, which leaves just the hired guest.
  expect(march.heroList.filter(({ card }) => Number(card.playerOnlyID))).toHaveLength(1);
  game.messages();
  march.sendRpcNotice('2.152');
  game.wait(100);
  expect(game.messages()).toContain('走到这里，就不能再扫荡了');
  // What was won outlives the run, so in the next one the same way can be swept to its end.
  game.wait(2 * DAY);
  march.begin(1);
  game.wait(100);
  const points = game.player.count(701008);
  game.tap(game.open(march).btnWipe);
  const question = game.shown(BackPrevTip2.getMe());
  // The event that makes the way worth more is on.
  expect(question.listItems.array).toContainEqual(expect.objectContaining({ dwBaseId: 701008, dwCount: 21 * 16 }));
  game.tap(question.btnDone);
  // Asked once more at the end of the way, where fewer than two rows are left: the gain has to
  // stay at 336 and not become 672.
  march.sendRpcNotice('2.152');
  game.wait(200);
  expect([game.player.count(701008) - points, march.curLev]).toEqual([21 * 16, 8]);
});

test('a guest from the tavern has everywhere the power that the tavern names', (game) => {
  const { player } = game;
  for (const { cardonlyid } of player.heroes.values()) player.updateHero({ cardonlyid, lev: 100, insqua: 5 });
  const guestNow = () => {
    const [guest] = guestsFor(player, () => 900_001).values();
    const { bonus, cardid, cardonlyid, insqua, lev, power } = guest;
    const fighters = [{ bonus, cardid, cardonlyid, insqua, lev, postype: 0 }];
    const strength = player.strengthOf({ id: 1, name: '', level: 1, power: 0, fighters });
    // The values of the gear are rounded, so the power is only nearly met: for 100,000 promised,
    // anything between 99,000 and 101,000 will do.
    expect(Math.abs(strength / power - 1)).toBeLessThan(0.01);
    return guest;
  };
  const { cardid, cardonlyid, insqua, lev, power, row: nId } = guestNow();
  const hero = { cardonlyid, cardid, cardlev: lev, cardqualev: insqua };
  game.receive('2.33', { hireHrros: [{ hero, hireOnlyId: 7, hireScoreVal: power, hpnow: 1, hpMax: 1 }] });
  // The 7 sent as `hireOnlyId` is found again as `playerOnlyID` on the card.
  const lent = SysRef.heroExpdManager.heroList.find(({ card }) => Number(card.playerOnlyID) === 7)!.card;
  expect(lent.Data.disInfo?.hireScoreVal).toBe(power);
  setOut(game, 100, 5);
  SysRef.heroExpdManager.handleTavernUpdate({ subId: 2, onlyid: 0, infos: [{ nId, info: hero as never }] });
  game.tap(game.shown(HExpdTavernPanel.getMe()).listHeros.cells[0], 'btnObs');
  expect(game.shown(SysRef.cardInfo).labCP.text).toBe(power.toLocaleString('en-US'));
  // Those whom ascended heroes meet are ascended, too.
  const highest = player.table('mydb_cardobj_tbl').find((row) => row['星级|d'] === 16)!['英雄ID|d'];
  for (const hero of [...player.heroes.keys()]) player.updateHero({ cardonlyid: hero, cardid: highest, lev: 300 });
  expect(guestNow().power).toBeGreaterThan(300_000);
});

test('only heroes wait in taverns, no beast of a festival', ({ player }) => {
  const sixStars = player.table('mydb_cardobj_tbl').find((row) => row['星级|d'] === 6)!['英雄ID|d'];
  for (const cardonlyid of player.heroes.keys()) player.updateHero({ cardonlyid, cardid: sixStars, lev: 100 });
  const met = new Set<number>();
  // Guests vary from visit to visit, so a single look would prove little; 200 visits gather many
  // of them.
  for (let visit = 0; visit < 200; visit++)
    for (const { cardid } of guestsFor(player, () => visit).values()) met.add(cardid);
  expect([...met].filter(CretType.isMonster)).toEqual([]);
});
