/*
 * Tests the shops of young modes and the doors of the field of trials in a running game. The shop
 * tests take free packs and let days pass to see the red dots go out and come back. The door tests
 * check their order, where a tap leads, and that a locked door shows no dot.
 */
import { GameAction, MyLogicData, RDBinder, RDType, SysRef, WealthType } from '#game';
import { expect, test } from '#test';

const TOWER = 14;
const DAY = 24 * 3_600_000;

test('the free pack of a young mode lights its shop once a day, until the shop closes', (game) => {
  const { limitedShop, practiceTower } = SysRef;
  const tower = game.open(practiceTower);
  expect([tower.btnLimited.visible, limitedShop.getRed(TOWER)]).toEqual([true, true]);
  game.tap(tower.btnLimited);
  const shop = game.shown(limitedShop);
  const count = game.player.count(207005);
  // The first pack costs nothing, so buying it hands over two of the item at once and puts the dot
  // out.
  game.tap(shop.listGift.getCell(0)!, 'btnCoin');
  game.wait(100);
  expect([game.player.count(207005), limitedShop.getRed(TOWER)]).toEqual([count + 2, false]);
  game.wait(DAY);
  expect(limitedShop.getRed(TOWER)).toBe(true);
  // With the day already waited this is beyond the shop's last day, so neither the panel nor the
  // server sells any more.
  game.wait(7 * DAY);
  expect([limitedShop.isOffered(TOWER), game.player.sells(65216001)]).toEqual([false, false]);
});

test('the free pack of the expedition, the territory and the abyss lights its dot until it is taken', (game) => {
  const { limitedShop } = SysRef;
  const lit = (): boolean[] =>
    [RDType.HERO_EXPD_LIMITED, RDType.DOMAIN_REC_LIMITED, RDType.ABYSM_LIMITED].map((dot) => RDBinder.isOn(dot));
  const before = lit();
  for (const mode of [35, 41, 194]) {
    limitedShop.showPanel(mode);
    game.tap(game.shown(limitedShop).listGift.getCell(0)!, 'btnCoin');
    game.wait(100);
    // Closes the shop so that the next mode opens it afresh with its own packs.
    limitedShop.closeMe();
  }
  const taken = lit();
  // A new day makes the free packs available again, and all three dots return.
  game.wait(DAY);
  expect([before, taken, lit()]).toEqual([
    [true, true, true],
    [false, false, false],
    [true, true, true],
  ]);
});

test('a door of the field of trials leads to its mode', (game) => {
  const { listRifts } = game.open(SysRef.trainingManager);
  const order = listRifts.array.map(({ listRank }) => listRank);
  // The doors must already stand in ascending rank, so sorting a copy changes nothing.
  expect(order).toEqual([...order].sort((a, b) => a - b));
  const led: number[] = [];
  const { doAction } = GameAction;
  GameAction.doAction = (id) => led.push(id) > 0;
  game.tap(listRifts.getCell(0)!);
  game.tap(listRifts.getCell(0)!);
  GameAction.doAction = doAction;
  expect(led).toEqual([1012, 1012]);
});

test('nothing waits behind a door that is still locked', (game) => {
  // Lights the dot by hand, so that only the lock can make a difference.
  RDBinder.sendTip(SysRef.trainingManager, RDType.BossCaves, true);
  const isLit = (): boolean => {
    const { listRifts } = game.open(SysRef.trainingManager);
    const door = listRifts.getCell(listRifts.array.findIndex(({ funID }) => funID === 219))!;
    const tip = door.nodes.imgTip;
    SysRef.trainingManager.closeMe();
    return tip.visible;
  };
  const open = isLit();
  // Sets the level down to 16, below what this door needs; the dot is still on but must no longer
  // show.
  game.receive('2.2', { type: WealthType.LEVEL, finalValue: 16, changed: 16 - MyLogicData.getLevel() });
  game.wait(100);
  expect([open, isLit()]).toEqual([true, false]);
});
