/*
 * Tests the unlock rules on plain data, then plays through the panels: opening and raising a map,
 * wearing and removing a constellation, lighting, raising and refining one, and moving it between
 * pets. Steps go through taps where the panel matters and through direct requests where only the
 * state does. Since answers and panels take time, most steps are followed by a wait. The last test
 * feeds in a server message to check the red dot.
 */
import { CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { PetConsActPanel } from './PetConsActPanel';
import { PetConstellationChange } from './PetConstellationChange';
import { PetConstellationDetails } from './PetConstellationDetails';
import { PetConstellationRefine } from './PetConstellationRefine';
import { PetConstellationTips } from './PetConstellationTips';
import { PetConstellationUpStar } from './PetConstellationUpStar';
import { PetStarMapAttrPanel } from './PetStarMapAttrPanel';
import { PetStarMapEffect } from './PetStarMapEffect';
import { PetStarMapOverview } from './PetStarMapOverview';
import { belongsTo, MapOper, unmetOf } from './starMapRules';

const FOX = 1901;
const OTHER = 1903;
const FIRE = 201;
const DIPPER = 202;

/**
 * Opens a pet's star map, gives it time to appear and returns what is shown of it, for later taps
 * and checks.
 */
const open = (game: Game, petSign = FOX) => {
  SysRef.petStarMapManager.showPanel({ petSign });
  game.wait(100);
  return game.shown(SysRef.petStarMapManager);
};
/**
 * Sends a request without going through a panel and waits for the answer, so that the next line
 * can look at the result.
 */
const ask = (game: Game, asked: object): void => {
  SysRef.sendRpcNotice('13.71', asked);
  game.wait(100);
};
/**
 * Seats are named after box ids. The id must exist on the map, as a missing child isn't handled
 * here.
 */
const boxOf = (map: ReturnType<typeof open>, id: number) => map.boxSky.nodes.seats.getChildByName(`${id}`)!;

test('a box waits for the star of its pet or the level of the map, the first unmet one counts', () => {
  // In the conditions below, `[1, n]` asks for star n and `[2, n]` for level n. Star 2 and level
  // 10 just meet the first set, so the bounds are inclusive. The second set fails twice, and its
  // first condition is returned.
  const pet = { nstar: 2, level: 10 };
  expect([
    unmetOf(
      [
        [1, 2],
        [2, 10],
      ],
      pet,
    ),
    unmetOf(
      [
        [1, 3],
        [2, 11],
      ],
      pet,
    ),
  ]).toEqual([null, [1, 3]]);
  // A box belongs to the very level it names: level 11 is past 10, yet it doesn't match.
  expect([
    belongsTo(
      [
        [1, 3],
        [2, 10],
      ],
      10,
    ),
    belongsTo([[2, 10]], 11),
  ]).toEqual([true, false]);
});

test('a star map opens its boxes on the way up, and its pet grows stronger as the server counts it', (game) => {
  const { player } = game;
  const hero = player.teams[0].infos[0].cardonlyid;
  player.updateHero({ cardonlyid: hero, lev: 60 });
  // Pets that have a hero are released first, then the fox goes to `hero`, so that its star map
  // can count in the power compared below.
  for (const pet of Object.values(SysRef.pet.actPets))
    if (pet.cardonlyid) SysRef.sendRpcNotice('13.69', { ntype: pet.ntype, cardonlyid: pet.cardonlyid });
  SysRef.sendRpcNotice('13.68', { ntype: FOX, cardonlyid: hero });
  game.wait(200);
  const card = CardTool.getCard(hero)!;
  // Taken before the map grows, to compare with the power after a constellation is worn.
  const before = card.Cp;
  const map = open(game);
  // A box is due at the start, so the button for raising stays hidden until that box is open.
  expect([map.btnUnlock.visible, map.btnUp.visible]).toEqual([true, false]);
  game.tap(map.btnUnlock);
  // Opening a box brings up the effect panel, which is closed before the next taps.
  PetStarMapEffect.getMe().closeMe();
  game.wait(300);
  expect([map.btnUnlock.visible, map.btnUp.visible]).toEqual([false, true]);
  // Pays for the raises that follow.
  player.gain('701010_90000|661161_9000');
  for (let i = 0; i < 5; i++) {
    game.tap(map.btnUp);
    game.wait(100);
  }
  // The next box belongs to this level.
  ask(game, { operate: MapOper.LEVEL, pettype: FOX });
  // The request above is refused: the map stays at level 5, and the message asks for the box to be
  // opened first.
  expect([map.labXingtuLv.text, map.btnUnlock.visible]).toEqual(['星图5级', true]);
  expect(game.messages()).toContain('请先解锁这处星宫');
  // Nobody has been on the pets' page.
  game.tap(map.imgAttrTip);
  // The power has to be there even though the page of pets was not opened before.
  expect(game.shown(PetStarMapAttrPanel.getMe()).labCP.text).not.toBe('0');
  PetStarMapAttrPanel.getMe().closeMe();

  game.tap(boxOf(map, 1));
  game.tap(game.shown(PetConstellationChange.getMe()).listChange.cells[0], 'btnChange');
  game.wait(200);
  // Putting a constellation in also closes the panel, and the box then holds FIRE.
  expect([PetConstellationChange.getMe().isOpen, SysRef.petStarMapManager.getWearByBoxId(1, FOX)?.sign]).toEqual([
    ...[false, FIRE],
  ]);
  expect(card.Cp).toBeGreaterThan(before);
  // The client and the sample count the power separately; rounding removes small differences of
  // fractions.
  expect(Math.round(card.Cp)).toBe(Math.round(player.powerOf(hero)));

  game.tap(boxOf(map, 1));
  game.tap(game.shown(PetConstellationTips.getMe()).btnChange);
  // The same box now holds a constellation, so the way leads through its explanation to the
  // choice, where it can be taken off.
  game.tap(game.shown(PetConstellationChange.getMe()).boxCurrXingxiu, 'btnDisc');
  game.wait(200);
  expect(SysRef.petStarMapManager.getWearByBoxId(1, FOX)).toBeNull();
});

test('a constellation is lit, raised, refined, and moves from pet to pet', (game) => {
  const { player } = game;
  const cons = SysRef.petConstellationManager;
  open(game);
  cons.openMe();
  game.wait(100);
  game.shown(cons);
  // Star 0 stands for a constellation that isn't lit yet.
  PetConstellationTips.getMe().openTips({ constell: cons.getTplStrucData(DIPPER, 0, 3), useType: 3 });
  player.gain('661361_100|661161_90000');
  const { btnAct } = game.shown(PetConstellationTips.getMe());
  // Nothing waits between the two clicks, so the second comes before the first has had time to
  // settle. The star must be 1 afterwards, not 2.
  for (let i = 0; i < 2; i++) btnAct.click();
  game.wait(200);
  expect([cons.getLvById(DIPPER), PetConsActPanel.getMe().isOpen]).toEqual([1, true]);
  PetConsActPanel.getMe().closeMe();

  player.gain('661361_100|661161_90000|661379_5');
  PetConstellationUpStar.getMe().open({ signId: DIPPER });
  game.tap(game.shown(PetConstellationUpStar.getMe()).btnRaise);
  game.wait(100);
  // The panel that announced the lighting must stay closed on a mere raise.
  expect([cons.getLvById(DIPPER), PetConsActPanel.getMe().isOpen]).toEqual([2, false]);

  PetConstellationRefine.getMe().open({ signId: DIPPER });
  const refine = game.shown(PetConstellationRefine.getMe());
  // Until something is rolled, there is nothing to keep.
  expect(refine.btnKeep.disabled).toBe(true);
  game.tap(refine.btnRoll);
  game.wait(100);
  // Read before the tap on keep, as the result must equal what was on offer then.
  const { rolled } = cons.pettalentinfo.find(({ talentid }) => talentid === DIPPER)!;
  game.tap(refine.btnKeep);
  game.wait(100);
  expect(cons.getRefineInfoBySign(DIPPER)).toEqual(rolled);
  // What is on offer stays there when the constellation rises meanwhile.
  const offered = () => cons.pettalentinfo.find(({ talentid }) => talentid === DIPPER)!.rolled;
  ask(game, { operate: MapOper.ROLL, talentid: DIPPER });
  const before = offered();
  // Two raises take the constellation from star 2 to star 4. The offer for star 1 must stay as it
  // was, and one for star 4 joins it, hence [1, 4].
  for (let i = 0; i < 2; i++) ask(game, { operate: MapOper.RAISE, talentid: DIPPER });
  expect([offered().slice(0, 1), offered().map(({ val1 }) => val1)]).toEqual([before, [1, 4]]);

  // Both pets need box 1 open before a constellation can move from one to the other.
  for (const pettype of [FOX, OTHER]) ask(game, { operate: MapOper.BOX, pettype, boxid: 1 });
  PetStarMapEffect.getMe().closeMe();
  ask(game, { operate: MapOper.WEAR, pettype: FOX, boxid: 1, talentid: FIRE });
  // Only one pet can wear it so far.
  const map = open(game, OTHER);
  game.tap(boxOf(map, 1));
  const row = game
    .shown(PetConstellationChange.getMe())
    .listChange.cells.find((cell) => cell.dataSource?.tpl.sign === FIRE)!;
  // FIRE has reached its number of wearers, so this tap opens the list of pets instead of putting
  // it in.
  game.tap(row, 'btnChange');
  game.tap(game.shown(PetConstellationDetails.getMe()).listPet.cells[0], 'btnChange');
  game.wait(200);
  const worn = (sign: number) => SysRef.petStarMapManager.getWearByBoxId(1, sign)?.sign ?? 0;
  // The constellation has moved and is not doubled: the fox's box is empty now.
  expect([worn(FOX), worn(OTHER)]).toEqual([0, FIRE]);

  // The overview doesn't change boxes.
  SysRef.petStarMapManager.showPanel({ petSign: OTHER });
  game.tap(game.shown(SysRef.petStarMapManager).btnXingxOverview);
  game.tap(game.shown(PetStarMapOverview.getMe()).listXingxiu.cells[0], 'boxXingxiuCurr');
  // The same explanation offers a change when it is opened from the star map itself.
  expect(game.shown(PetConstellationTips.getMe()).btnChange.visible).toBe(false);
});

test('a free box has a red dot only when something fits that no other pet wears', (game) => {
  const { pet, petStarMapManager: map } = SysRef;
  // Sends the pets' state anew, with boxes 1 and 8 of the fox empty and box 1 of the other pets
  // holding `wornByOther`, then asks about both boxes of the fox. An `itemcount` of 0 means an
  // empty box.
  const canWear = (wornByOther = 0): boolean[] => {
    const infos = Object.values(pet.actPets).map((each) => ({
      ...each,
      // The first box takes the plainest constellations, the last one only the rarest.
      box:
        each.ntype === FOX
          ? [1, 8].map((itemid) => ({ itemid, itemcount: 0 }))
          : [{ itemid: 1, itemcount: wornByOther }],
    }));
    game.receive('13.66', { infos, talentinfo: [...pet.pettalentinfo] });
    return [1, 8].map((box) => map.isCanWearCons(box, FOX));
  };
  // With nothing worn, box 1 can take something and box 8 can't. Once FIRE is worn elsewhere, box
  // 1 has nothing left to take either.
  expect([canWear(), canWear(FIRE)]).toEqual([
    [true, false],
    [false, false],
  ]);
});
