/*
 * Compares the combat power that a choice promises with what the hero really wins by it. A hero is
 * prepared first, then the leading choice on three pages is put on in turn, and at last the gear
 * of the third page is taken off and compared with the share shown there.
 */
import { CardPanel, CardTool, SysRef } from '#game';
import { expect, test } from '#test';

/** A part more attack: whatever brings some then brings more than it says. */
const SHARE = /\b4_/;

test('heroes win as much power as the list of what they could wear says', (game) => {
  const { player } = game;
  const [{ OnlyID: cardonlyid, Sign }] = CardTool.getSortCpCards(true);
  const forms = player.table('mydb_cardobj_tbl').filter((row) => row['英雄标识|d'] === Sign);
  const talents = new Set(player.table('mydb_cardtianfujineng_tbl').map((row) => row['技能id|d']));
  const talent = player
    .table('mydb_skillinfo_tbl')
    .findLast((row) => talents.has(row['id|d']) && SHARE.test(row['attrs|s']))!;
  const daoyun = { itemid: talent['id|d'], itemcount: talent['level|d'] };
  player.updateHero({ cardonlyid, cardid: forms.at(-1)!['英雄ID|d'], lev: 100, insqua: 6, daoyun });
  player.strengthChanged(cardonlyid);
  player.gain('110013_1|130301_1');
  game.wait(500);
  const card = CardTool.getCard(cardonlyid)!;
  CardPanel.getMe().openCard(card);
  const pages = [SysRef.cardEquipManager, SysRef.cardRune, SysRef.grimoiresManager];
  const found = pages.map((page) => {
    const [choice] = game.open(page).listChoice.array;
    // Read anew for each page, as what the earlier pages put on already counts in it.
    const before = card.Cp;
    choice.put();
    game.wait(800);
    return { told: Math.round(choice.more), won: Math.round(card.Cp - before) };
  });
  // The two numbers are rounded separately, so a difference of one point is let through.
  for (const { told, won } of found) expect(Math.abs(told - won)).toBeLessThan(2);
  // Without this, choices that promise nothing and bring nothing would pass as well.
  expect(found.every(({ told }) => told > 0)).toBe(true);
  // The page also says what all that is worn there brings.
  const { btnOff, labShare } = game.open(SysRef.grimoiresManager);
  // Strips whatever isn't a digit, such as separators between groups: "1,234" becomes 1234.
  const share = Number(labShare.text.replace(/\D/g, ''));
  const before = card.Cp;
  game.tap(btnOff);
  game.wait(800);
  expect(Math.abs(before - card.Cp - share)).toBeLessThan(2);
});
