import { SysRef } from '#game';
import { expect, test } from '#test';

const HERO = 601106;
const ASCENDED = 601113;
const CALLS = 209101;
const FREE = 67634300;
const NEXT = 67634301;
const DAY = 86_400_000;

test('each star of a hero brings a gift once, and opens a pack that sells out', (game) => {
  const { cardGrowthGift, growthPackManager } = SysRef;
  game.wait(500);
  growthPackManager.openByType(62, 1);
  const panel = game.shown(cardGrowthGift);
  game.tap(panel.iconList.cells[2]);
  const stages = () => panel.listItem.array.map(({ cost, free }) => [free, cost]);
  expect(stages()[1]).toEqual([-1, -1]);
  expect(game.player.sells(NEXT)).toBe(false);
  game.player.gain(`${HERO}_1`);
  game.wait(600);
  game.closeRewards();
  game.wait(600);
  expect(stages().slice(0, 3)).toEqual([
    [0, 0],
    [0, 0],
    [-1, -1],
  ]);
  const before = game.player.count(CALLS);
  for (let i = 0; i < 2; i++) SysRef.sendRpcNotice('28.159', { heroid: 0, herotype: 3 });
  for (let i = 0; i < 2; i++) game.player.paid(FREE);
  game.wait(600);
  expect([game.player.count(CALLS) - before, stages()[0], game.player.sells(FREE)]).toEqual([2, [1, 1], false]);
  game.wait(15 * DAY);
  expect(cardGrowthGift.getCellRed(3)).toBe(true);
  const held = game.player.count(CALLS);
  SysRef.sendRpcNotice('28.159', { heroid: 0, herotype: 3 });
  game.wait(600);
  expect([game.player.count(CALLS) - held, game.player.sells(FREE)]).toEqual([0, true]);
});

test('an ascended hero stands there with the realm', (game) => {
  SysRef.growthPackManager.openByType(62, 1);
  const panel = game.shown(SysRef.cardGrowthGift);
  game.tap(panel.iconList.cells[2]);
  const shown = [HERO, ASCENDED].map((form) => {
    game.player.gain(`${form}_1`);
    game.wait(600);
    return panel.star.text;
  });
  expect(shown).toEqual(['6星', '凡蜕境']);
});

test('a pack that costs nothing keeps the dot until it is taken', (game) => {
  const { growthPackManager } = SysRef;
  growthPackManager.openByType(62, 1);
  game.wait(500);
  const claim = (send: () => void): boolean => {
    send();
    // Whatever else the player does, the server tells of the dots.
    game.player.did('arenaFight');
    game.wait(2000);
    return growthPackManager.getSubTip(62, 1);
  };
  const gifts = () => {
    for (const herotype of [1, 2, 3]) SysRef.sendRpcNotice('28.159', { heroid: 0, herotype });
  };
  const packs = () => {
    for (const pack of [67634100, 67634200, FREE]) while (game.player.sells(pack)) game.player.paid(pack);
  };
  expect([claim(gifts), claim(packs)]).toEqual([true, false]);
});

test('the gift that waits is in sight, however many stars come before it', (game) => {
  const { cardGrowthGift, growthPackManager } = SysRef;
  growthPackManager.openByType(62, 1);
  const { iconList, listItem } = game.shown(cardGrowthGift);
  const infos = listItem.array.map(({ tpl }, i) => ({ val1: tpl.cardId, val2: i < 6 ? 1 : 0, val3: 9 }));
  game.receive('28.160', { typeinfo: [{ herotype: 1, maxstar: 9, infos }] });
  expect(listItem.getCell(6)).toBe(null);
  growthPackManager.closeMe();
  growthPackManager.openByType(62, 1);
  game.shown(cardGrowthGift);
  expect(listItem.getCell(6)).not.toBe(null);
  game.tap(iconList.cells[1]);
  expect(listItem.scrollBar.value).toBe(0);
});
