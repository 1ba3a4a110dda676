/*
 * Checks that whatever strengthens a hero adds as much power in the eyes of others as in those of
 * its owner. Each test lines up one hero, reads its power on both sides, changes something and
 * compares the rounded gains. Because gains are compared and not totals, a gap that was there
 * before doesn't matter. The other side comes from `seen`, which builds a card from what
 * PartnerPanel has received.
 */
import { vi } from 'vitest';
import type { ShownHero } from '#game';
import { Card, CardPanel, CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { lineUp } from '#test/lineUp';
import { PartnerPanel } from './PartnerPanel';

/** The player's hero as somebody else sees it. */
function seen(game: Game): Card {
  // The player asks for themselves, so their own line-up arrives the way a stranger's would. The
  // first entry is the hero that the test has lined up.
  SysRef.othersManager.reqTargetInfo(game.player.id);
  game.wait(200);
  const [{ display }] = game.shown(PartnerPanel.getMe()).listHero.array as readonly { display: ShownHero }[];
  PartnerPanel.getMe().closeMe();
  // Level and quality have other names in the display than in the card's own data, hence the
  // renaming.
  const { cardid, cardlev: lev, cardonlyid, cardqualev: insqua } = display;
  return new Card({ cardid, cardonlyid, lev, insqua, disInfo: display });
}

test('what a hero wears strengthens it as much in the eyes of others as in those of its owner', (game) => {
  const hero = CardTool.getCards().find(({ Sign, Star }) => Sign === 1011 && Star >= 13)!;
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 100, insqua: 6, task: 3 });
  lineUp(game.player, [hero.OnlyID]);
  game.wait(300);
  const { fairyManager, grimoiresManager, starKingManager, starKingPage, szManager } = SysRef;
  starKingManager.sendRpcNotice('3.201', { type: 1, starid: 100 });
  game.wait(200);
  const pages = [szManager, grimoiresManager, fairyManager, starKingPage];
  for (const page of pages) {
    // Read anew in each round, since what the earlier pages put on stays on. So each page is
    // measured by its own gain.
    const own = hero.Cp;
    const others = seen(game).Cp;
    CardPanel.getMe().openCard(hero);
    game.tap(game.open(page).btnWearBest);
    game.wait(300);
    CardPanel.getMe().closeMe();
    expect(hero.Cp).toBeGreaterThan(own);
    // The label stands on both sides only so that a failure tells which page it was.
    expect([page.tab.label, Math.round(seen(game).Cp - others)]).toEqual([page.tab.label, Math.round(hero.Cp - own)]);
  }
});

test('marks and entries of gear count in the eyes of others, too', (game) => {
  const { player } = game;
  const [hero] = CardTool.getCards();
  lineUp(player, [hero.OnlyID]);
  const { 'id|d': id } = player.table('mydb_item_equip_tbl').find((row) => row['markAttr|s'] && !row['index|d'])!;
  player.gain(`${id}_1`);
  // gain takes the id of the kind, but putOn and the requests below need that of the single item,
  // which pilesOf tells.
  const [{ i64ItemID: itemonlyid }] = player.pilesOf(id);
  player.putOn(itemonlyid, hero.OnlyID);
  game.wait(300);
  const own = hero.Cp;
  const others = seen(game).Cp;
  // The last camp, and as many points as there are.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  for (const object of [1, 2]) {
    SysRef.equipMarkManager.sendRpcNotice('2.214', { operate: 4, object, itemonlyid, cardonlyid: hero.OnlyID });
    game.wait(300);
  }
  // Given back as soon as both requests are answered, so that nothing after them runs on the fixed
  // 0.99.
  random.mockRestore();
  expect(hero.Cp).toBeGreaterThan(own);
  expect(Math.round(seen(game).Cp - others)).toBe(Math.round(hero.Cp - own));
});

test('gems count in the eyes of others, too', (game) => {
  const { player } = game;
  const [hero] = CardTool.getCards();
  lineUp(player, [hero.OnlyID]);
  CardPanel.getMe().openCard(hero);
  game.tap(game.open(SysRef.cardEquipManager).btnWearBest);
  game.wait(300);
  // The gear is on already, so the gain from here on is that of the gems alone.
  const own = hero.Cp;
  const others = seen(game).Cp;
  game.tap(game.open(SysRef.cardGem).btnWearBest);
  game.wait(300);
  expect(hero.Cp).toBeGreaterThan(own);
  expect(Math.round(seen(game).Cp - others)).toBe(Math.round(hero.Cp - own));
});

test('the crystal of a player strengthens their heroes in the eyes of others, too', (game) => {
  const { player } = game;
  const [hero] = CardTool.getCards();
  lineUp(player, [hero.OnlyID]);
  // Pairs of id and count, joined by `|`. They are granted before the first reading, so that they
  // don't count towards the gain.
  player.gain('637421_1000|701001_5000000|701013_5000000');
  game.wait(300);
  const own = hero.Cp;
  const others = seen(game).Cp;
  for (let i = 0; i < 5; i++) SysRef.sendRpcNotice('58.1', { type: 5 });
  // The five requests go out without a pause; this lets their answers arrive before the power is
  // read.
  game.wait(300);
  expect(hero.Cp).toBeGreaterThan(own);
  expect(Math.round(seen(game).Cp - others)).toBe(Math.round(hero.Cp - own));
});
