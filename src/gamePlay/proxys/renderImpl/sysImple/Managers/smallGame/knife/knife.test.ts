/*
 * Checks the knife game at two depths. Tests of the rules build a bare `KnifeField` with silent
 * effects and step it by hand, so they need no panels and no waiting. Tests of the flow open a
 * pass through `SysRef.mgKnifeMain` and go on by taps and waits, up to the finish panel and its
 * rewards. Many expected numbers rest on table rows, so a change of balance can fail a test though
 * the rule behind it still holds.
 */
import type { Button } from '#engine';
import { mainLoop } from '#engine';
import { GOLD, ItemGetPanel, JADE, SysRef, TplTable } from '#game';
import { expect, test } from '#test';
import { MGChlgFinishPanel } from '../MGChlgFinishPanel';
import { MGLevelSelectPanel } from '../MGLevelSelectPanel';
import { getHarm, knivesMeet, selfLoseKnife } from './clashes';
import { FRAME, KnifeField } from './KnifeField';
import { KnifeItem } from './KnifeItem';
import { MGKnifeBoss } from './MGKnifeBoss';
import { MGKnifeManager } from './MGKnifeManager';
import { MGKnifeNpc } from './MGKnifeNpc';
import { MGknifeItemTpl } from './MGknifeItemTpl';
import { MGknifelevelTpl } from './MGknifelevelTpl';
import { MGknifeNpcTpl } from './MGknifeNpcTpl';
import { MGkniferefreshTpl } from './MGkniferefreshTpl';

/**
 * The rules call these effects in the midst of a blow, so each has to exist even where nothing is
 * drawn.
 */
const silent = { sound: () => {}, clash: () => {}, hit: () => {}, lost: () => {}, picked: () => {} };
const FIRST = 1000;
const ROOM = 2001;
const THUG = 101;
const BOSS = 201;

/** The rules alone: `ends` hears how it ends. */
const fieldOf = (passId: number, ends: (win: boolean) => void = () => {}): KnifeField =>
  new KnifeField(MGknifelevelTpl.getPassById(passId)!, { show: silent, count: () => {}, over: ends, leadTo: () => {} });

/**
 * Advances by whole frames: a span that is no multiple of `FRAME` runs over by less than one
 * frame.
 */
const play = (field: KnifeField, ms: number): void => {
  for (let played = 0; played < ms; played += FRAME) field.step();
};

/**
 * Whoever is made here has joined the field already; a boss needs its own class, as it is counted
 * apart from fighters.
 */
const npcIn = (field: KnifeField, id = THUG): MGKnifeNpc => {
  const tpl = MGknifeNpcTpl.getNpcById(id)!;
  const npc = id === BOSS ? new MGKnifeBoss(tpl, field) : new MGKnifeNpc('fightNpc', tpl, field);
  field.add(npc);
  return npc;
};

test('a finger leads the player, unless the game rests', (game) => {
  SysRef.mgKnifeMain.openPassById(1, ROOM);
  const { boxPaused, boxView, btnPause, btnresume } = game.shown(MGKnifeManager.getMe());
  const { player } = SysRef.mgKnifeMain.currPass!;
  const movesIn = (ms: number): number => {
    // Copied before the wait, because the player's own `x` changes during it.
    const { x } = player;
    game.wait(ms);
    return player.x - x;
  };
  movesIn(700);
  expect(player.knifeCount).toBe(3);
  player.moveTo(1, 0);
  expect(movesIn(200)).toBeGreaterThan(40);
  game.tap(btnPause);
  expect(movesIn(1000)).toBe(0);
  game.tap(btnresume);
  // Hiding the game pauses it, and coming back doesn't resume it: the player still stands until
  // the veil is tapped.
  mainLoop.hidden = true;
  movesIn(100);
  mainLoop.hidden = false;
  expect(movesIn(1000)).toBe(0);
  game.tap(boxPaused);
  // The drag is over when this returns, so the player has to stop, although `moveTo` had set them
  // walking before.
  game.drag(boxView, boxView, { x: 300, y: 900 });
  movesIn(100);
  expect(movesIn(500)).toBe(0);
});

test('a run that is given up leads back to the levels', (game) => {
  MGLevelSelectPanel.getMe().open({ gameId: 1 });
  game.tap(game.shown(MGLevelSelectPanel.getMe()).list.getCell(0)!, 'btnBox');
  game.tap(game.shown(MGKnifeManager.getMe()).btnClose);
  game.tap(game.shown(MGChlgFinishPanel.getMe()));
  game.shown(MGLevelSelectPanel.getMe());
});

test('who leaves while the last fighter falls has won', (game) => {
  SysRef.mgKnifeMain.openPassById(1, FIRST);
  game.shown(MGKnifeManager.getMe());
  const field = SysRef.mgKnifeMain.currPass!;
  // Six kills are just enough for this pass. The back key follows with no wait in between, and
  // leaving must still count as a victory.
  for (let i = 0; i < 6; i++) npcIn(field).die();
  SysRef.keyboardManager.back();
  expect(game.shown(MGChlgFinishPanel.getMe()).labTitle.text).toBe('过关');
});

test('who goes through a door keeps what they have, and finds the pass behind as it was', (game) => {
  SysRef.mgKnifeMain.openPassById(1, FIRST);
  game.shown(MGKnifeManager.getMe());
  const main = SysRef.mgKnifeMain;
  const before = main.currPass!;
  const { player } = before;
  player.addKnife(20);
  main.leadTo(ROOM);
  game.wait(800);
  expect([main.currPass!.passTpl.id, main.currPass!.player]).toEqual([ROOM, player]);
  main.leadTo(FIRST);
  game.wait(100);
  // 23 is the 3 knives of the start and the 20 added. The identity checks prove that the first
  // field was kept, not built anew, and that the player's `master` is again the field they stand
  // on.
  expect([main.currPass === before, player.master === before, player.knifeCount]).toEqual([true, true, 23]);
});

test('the first victory over a level brings most; then it can be swept once a day', (game) => {
  SysRef.mgKnifeMain.openPassById(1, FIRST);
  game.wait(11_000);
  const jade = game.player.count(JADE);
  SysRef.mgKnifeMain.gameOver(true);
  game.wait(100);
  // 20 jade is the reward of a first victory; the sweep below is checked by its gold instead.
  expect(game.player.count(JADE)).toBe(jade + 20);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.tap(game.shown(MGChlgFinishPanel.getMe()));
  // Looked up at each use, so that the label is read from the cell as it stands after the sweep.
  const button = (): Button => game.shown(MGLevelSelectPanel.getMe()).list.getCell(0)!.nodes.btnBox;
  const gold = game.player.count(GOLD);
  // On a level already won, this tap brings the reward without a run, and the button then offers a
  // fight again.
  game.tap(button());
  game.wait(100);
  expect([game.player.count(GOLD), button().label]).toEqual([gold + 800, '再战']);
});

test('a level that was begun and won without a line is won', (game) => {
  const jade = game.player.count(JADE);
  // The line goes before the run begins, so neither its start nor its victory can be reported at
  // once. The minute at the end leaves time for both, and the reward must equal that of a first
  // victory with a line.
  game.loseLine(true);
  game.player.send('28.29');
  SysRef.mgKnifeMain.openPassById(1, FIRST);
  game.wait(11_000);
  SysRef.mgKnifeMain.gameOver(true);
  game.wait(60_000);
  expect(game.player.count(JADE)).toBe(jade + 20);
});

test('enough fallen fighters win a pass; bosses don’t count', (_game) => {
  const ends: boolean[] = [];
  const field = fieldOf(FIRST, (win) => ends.push(win));
  npcIn(field, BOSS).die();
  for (let i = 0; i < 5; i++) npcIn(field).die();
  play(field, 500);
  // Five fighters and a boss make six fallen, yet nothing has ended: the two counts are separate,
  // and only fighters lead to victory.
  expect([field.killBossNum, field.killNpcNum, ends]).toEqual([1, 5, []]);
  npcIn(field).die();
  play(field, 500);
  // A single entry also proves that the end is announced once, though the field is stepped on
  // after it.
  expect(ends).toEqual([true]);
});

test('rings of up to 15 knives touch knife by knife, and show 50 at most', (_game) => {
  const { player } = fieldOf(ROOM);
  // On this bare field the player begins without knives, so the steps below make exactly 15, 16
  // and 60.
  player.addKnife(15);
  expect([player.ring.knives[0].collider.radius > 0, player.fightR.radius]).toEqual([true, 0]);
  player.addKnife(1);
  // The sixteenth knife switches the way of touching: the single circles shrink to 0 and one
  // circle around the whole ring takes over, so a blow is never found by both.
  expect([player.ring.knives[0].collider.radius, player.fightR.radius]).toEqual([0, 136]);
  player.addKnife(44);
  const { knives, shown } = player.ring;
  // 50 shown knives share the full turn, 360 / 50 = 7.2 degrees apart, while all 60 still count.
  expect([shown.length, shown[1].rotation - shown[0].rotation]).toEqual([50, expect.closeTo(7.2)]);
  // The last one leaves from where the struck one is.
  const struck = knives[3];
  const last = knives[59];
  expect(player.ring.loseKnife(struck)).toBe(last);
  // Without a `helder` the lost knife belongs to nobody, and `knivesMeet` ignores it from then on.
  expect([last.x, last.helder, knives.includes(struck)]).toEqual([struck.x, null, true]);
});

test('blows arrive by a tenth at most, and never heal', (_game) => {
  const field = fieldOf(ROOM);
  const player = field.player;
  const npc = npcIn(field);
  const harms = [-9500, 0, 2500].map((damageDown) => {
    npc.attr.damageDown = damageDown;
    return getHarm(player, npc);
  });
  // The level's strength is 60, and the knives alone protect by a net 9500. With −9500 the share
  // is 1, cut to 0.1, which makes 6; with 0 it is 0.05, which makes 3; with 2500 it would be −0.2
  // and is raised to 0.
  expect(harms).toEqual([6, expect.closeTo(3), 0]);
});

test('silk, armour and better knives change what blows cost', (_game) => {
  const SILK = 305;
  const ARMOUR = 306;
  const BELL_KNIFE = 110;
  const harmWith = (item: number, finder: 'player' | 'npc'): number => {
    // A new field for each item, so that bonuses don't add up from one call to the next.
    const field = fieldOf(ROOM);
    const who = { player: field.player, npc: npcIn(field) };
    const thing = new KnifeItem(MGknifeItemTpl.getTplById(item)!, field);
    field.addItem(thing);
    thing.touchedBy(who[finder]);
    return getHarm(who.player, who.npc);
  };
  // Small bonuses weigh much, as only 0.05 of the strength arrives: 40 ten-thousandths more make
  // 0.054, which is 1.08 times the harm.
  expect(harmWith(SILK, 'player')).toBeCloseTo(3 * 1.08);
  expect(harmWith(BELL_KNIFE, 'player')).toBeCloseTo(3 * 1.3);
  expect(harmWith(ARMOUR, 'npc')).toBeCloseTo(3 * 0.92);
});

test('parts of knives are owed until they make a whole one', (_game) => {
  const field = fieldOf(ROOM);
  const player = field.player;
  const npc = npcIn(field);
  player.addKnife(5);
  npc.addKnife(1);
  // Anything owed from before would shift the blow at which the first knife goes.
  player.loseKnifeNum = 0;
  const counts = [0, 1, 2].map(() => {
    selfLoseKnife(player, npc, player.ring.knives[0]);
    return player.knifeCount;
  });
  // Each blow is worth 3 * 40 / 130, about 0.923 knives. The debt grows to 0.923, then 1.846,
  // which costs one and leaves 0.846, then 1.769, which costs another and leaves 0.769.
  expect(counts).toEqual([5, 4, 3]);
  expect(player.loseKnifeNum).toBeCloseTo((3 * 3 * 40) / 130 - 2);
});

test('knives that cross throw both sides back, once', (_game) => {
  const field = fieldOf(ROOM);
  const player = field.player;
  const npc = npcIn(field);
  Object.assign(npc, { x: player.x + 200, y: player.y });
  player.addKnife(5);
  npc.addKnife(5);
  // `knivesMeet` does nothing while either side's `stopFrame` is above 0.
  player.stopFrame = npc.stopFrame = 0;
  for (let i = 0; i < 2; i++) knivesMeet(player.ring.knives[0], npc.ring.knives[0]);
  // The first crossing sets `stopFrame` on both sides, so the second is ignored; had it counted, a
  // knife would be gone and 0.846 owed.
  expect([player.loseKnifeNum, npc.isRetreat]).toEqual([expect.closeTo(0.923), true]);
});

test('things are there for so many uses, and some for the player alone', (_game) => {
  const field = fieldOf(ROOM);
  const player = field.player;
  const npc = npcIn(field);
  const KNIFE = 201;
  const BUNDLE = 204;
  const put = (id: number): KnifeItem => {
    const item = new KnifeItem(MGknifeItemTpl.getTplById(id)!, field);
    field.addItem(item);
    return item;
  };
  const knife = put(KNIFE);
  const bundle = put(BUNDLE);
  // The npc tries the bundle first: its single knife afterwards proves that the bundle gave it
  // nothing and lost no use.
  bundle.touchedBy(npc);
  knife.touchedBy(npc);
  expect([npc.knifeCount, field.items.includes(knife), field.items.includes(bundle)]).toEqual([1, false, true]);
  bundle.touchedBy(player);
  expect([player.knifeCount, field.items.includes(bundle)]).toEqual([12, false]);
});

test('things come after a delay, at their beat', (_game) => {
  const field = fieldOf(FIRST);
  const counts = [8900, 200, 7800, 200].map((ms) => {
    play(field, ms);
    return field.createInteraItem;
  });
  // The spans end at 8.9, 9.1, 16.9 and 17.1 seconds: three things come at about 9 seconds and
  // three more 8 seconds later.
  expect(counts).toEqual([0, 3, 3, 6]);
});

test('who stands in a corner finds nobody beside them all at once', (_game) => {
  const nears = Array.from({ length: 60 }, () => {
    const field = fieldOf(FIRST);
    const known = new Set(field.characters);
    field.place(field.player, 0, 0);
    play(field, 9100);
    const [fresh] = field.characters.filter((each) => !known.has(each));
    // If nobody has come, 999 counts as far away.
    return fresh ? Math.hypot(fresh.x - field.player.x, fresh.y - field.player.y) : 999;
  });
  // Places are drawn by chance, so a few newcomers may be near; many of them would mean that
  // places beyond the edge are pushed into the corner.
  expect(nears.filter((far) => far < 100).length).toBeLessThan(8);
});

test('the hunter rests after a hunt, and hunts again whoever is still near', (_game) => {
  const SOLDIER = 102;
  const field = fieldOf(ROOM);
  const npc = npcIn(field, SOLDIER);
  // Puts the npc back within its sight before each span, so that its rest, not the distance,
  // decides whether it hunts.
  const far = (): void => void Object.assign(npc, { x: field.player.x, y: field.player.y - 190 });
  const hunts = [700, 3100, 2900].map((ms) => {
    far();
    play(field, ms);
    return npc.isHunting;
  });
  expect(hunts).toEqual([true, false, true]);
});

test('every level brings as many fighters as must fall', (_game) => {
  const ENTER = 1;
  const TIMER = 2;
  const FIGHTERS = 2;
  for (const pass of TplTable.getTbl(MGknifelevelTpl)
    .getAll()
    .filter(({ maxFightNpc }) => maxFightNpc > 0)) {
    const coming = pass.refrTact
      .flatMap((id) => MGkniferefreshTpl.getTplById(id) ?? [])
      .filter(({ refreshType }) => refreshType === FIGHTERS)
      .map(({ cond, condParam, refreshNum }) => refreshNum * (cond === TIMER ? condParam[1] : Number(cond === ENTER)));
    // The name stands on both sides only so that a failure tells which level it is.
    expect([pass.name, coming.reduce((sum, count) => sum + count, 0) >= pass.maxFightNpc]).toEqual([pass.name, true]);
  }
});
