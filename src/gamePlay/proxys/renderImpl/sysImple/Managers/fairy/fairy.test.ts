import type { Card } from '#game';
import { CardPanel, CardTool, GOLD, PickPanel, ReturnsPanel, SysRef } from '#game';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { served } from '#test/served';
import { levelOf, worn } from './artifact';
import { FairyIntenPanel, FairyUpPanel } from './FairyRaise';

const STONE = 638018;
/** It has climbed a step of the mountain, and learned its art. */
const immortal = (game: Game): Card => {
  const card = CardTool.getCards().find(({ Sign, Star }) => Star >= 13 && Sign === 1011)!;
  game.player.updateHero({ cardonlyid: card.OnlyID, task: 1 });
  game.wait(300);
  return card;
};
const hold = (game: Game, card: Card) => {
  CardPanel.getMe().openCard(card);
  SysRef.fairyManager.openMe();
  const page = game.shown(SysRef.fairyManager);
  game.tap(page.btnWearBest);
  game.wait(300);
  return page;
};

test('a hero holds the artifact of its art, and is as strong as the server says', (game) => {
  const card = immortal(game);
  const before = card.Cp;
  hold(game, card);
  expect([worn(card.OnlyID)?.dwBaseId, card.Cp > before]).toEqual([638000, true]);
  expect(served(game, card.OnlyID)).toBe(Math.round(card.Cp));
});

test('a way there says which star a hero lacks', (game) => {
  CardPanel.getMe().openCard(CardTool.getCards().find(({ Star }) => Star < 10)!);
  game.shown(CardPanel.getMe());
  SysRef.fairyManager.openMe();
  expect(game.messages()).toEqual(['英雄达到10星后开启']);
});

test('it grows by levels and by grades', (game) => {
  const card = immortal(game);
  const page = hold(game, card);
  const before = card.Cp;
  game.tap(page.btnStep);
  game.tap(game.shown(FairyIntenPanel.getMe()).btnRaise);
  game.wait(300);
  FairyIntenPanel.getMe().closeMe();
  game.tap(page.btnUp);
  game.tap(game.shown(FairyUpPanel.getMe()).btnRaise);
  game.wait(300);
  const artifact = worn(card.OnlyID)!;
  expect([levelOf(artifact), artifact.param2, card.Cp > before]).toEqual([1, 1, true]);
  expect(served(game, card.OnlyID)).toBe(Math.round(card.Cp));
});

test('what comes back is shown first, to the last stone', (game) => {
  const first = () => SysRef.fairyManager.fairys.find(({ dwBaseId }) => dwBaseId === 638000)!;
  SysRef.fairyManager.send(0, first());
  SysRef.fairyManager.send(1, first());
  game.wait(300);
  const [stones, gold] = [STONE, GOLD].map((id) => game.player.count(id));
  SysRef.fairyManager.recast(first());
  game.tap(game.shown(ReturnsPanel.getMe()).btnOper);
  game.wait(300);
  expect([game.player.count(STONE) - stones, gold - game.player.count(GOLD), levelOf(first())]).toEqual([8, 40_000, 0]);
  SysRef.fairyManager.send(0, first());
  game.wait(300);
  SysRef.fairyManager.melt([first()]);
  game.tap(game.shown(PickPanel.getMe()).btnSure);
  const told = game.shown(ReturnsPanel.getMe()).listItem.array as readonly { dwBaseId: number; dwCount: number }[];
  expect(told).toEqual([
    { dwBaseId: 638018, dwCount: 46 },
    { dwBaseId: 638019, dwCount: 12 },
  ]);
  const had = told.map(({ dwBaseId }) => game.player.count(dwBaseId));
  game.tap(game.shown(ReturnsPanel.getMe()).btnOper);
  game.wait(300);
  expect(told.map(({ dwBaseId }, i) => game.player.count(dwBaseId) - had[i])).toEqual([46, 12]);
  expect(first()).toBeUndefined();
});

test('a hero that has fallen back takes its artifact off, and gets no other one', (game) => {
  const card = immortal(game);
  hold(game, card);
  const { i64ItemID: id } = worn(card.OnlyID)!;
  game.player.updateHero({ cardonlyid: card.OnlyID, cardid: 101109, task: 0 });
  game.wait(300);
  expect([worn(card.OnlyID), SysRef.fairyManager.fits(card)]).toEqual([null, false]);
  SysRef.sendRpcNotice('3.6', { i64WearId: id, cardonlyid: card.OnlyID });
  game.wait(300);
  expect(worn(card.OnlyID)).toBeNull();
});

test('a hero holds it by a star that another one lends, whoever else plays on the server', (game) => {
  const main = 900_001;
  const partner = 900_002;
  game.player.updateHero({ cardonlyid: partner, cardid: 201012 });
  game.player.updateHero({ cardonlyid: main, cardid: 101107, BeiLianJieOnlyid: partner, LianJieStarLev: 12 });
  join(game, '灯下客');
  const [{ i64ItemID: i64WearId }] = game.player.pilesOf(638000);
  SysRef.sendRpcNotice('3.6', { i64WearId, cardonlyid: main });
  game.wait(300);
  expect(worn(main)?.dwBaseId).toBe(638000);
});

test('the artifact of each hero can be had while no event has it', ({ player }) => {
  const sold = new Set(player.table('mydb_ShopMall_tbl').map((row) => row['物品|d']));
  const artifacts = player.table('mydb_xianqi_tbl').map((row) => row['仙器ID|d']);
  expect(artifacts.filter((id) => !sold.has(id))).toEqual([]);
});
