/*
 * Checks the builds panel from the counting of skills up to the taps a user makes. One test works
 * on shareSkills alone; the others open the panel, either through the hero panel or by setting
 * card first, and compare its lists, the messages sent and the windows that follow. Some let the
 * sample answer, others send in their own data.
 */
import type { Card } from '#game';
import { CardPanel, CardTool, openPanel, SkillTips, SysRef } from '#game';
import { expect, join, test } from '#test';
import { shareSkills } from './superSkills';

test('skills are shared among all that chose one, the commonest first', () => {
  // Skill 8 comes twice and adds up to 3 of 5 choices, so 60%. Skills 7 and 9 have one each and
  // tie at 20%; they keep the order in which they first came.
  const uses = [
    [7, 1],
    [8, 2],
    [9, 1],
    [8, 1],
  ].map(([itemid, itemcount]) => ({ itemid, itemcount }));
  expect(shareSkills(uses).map(({ labUse, skillID }) => [skillID, labUse])).toEqual([
    [8, '60%'],
    [7, '20%'],
    [9, '20%'],
  ]);
  // With no entries nothing is divided by the total of 0.
  expect(shareSkills([])).toEqual([]);
});

test('the hero panel leads to those who are best with the hero', (game) => {
  const [card] = CardTool.getCards();
  CardPanel.getMe().openCard(card);
  const hero = game.shown(CardPanel.getMe());
  // The button for the builds sits in the menu that this tap opens.
  game.tap(hero.btnOper);
  // The menu reaches down to its last button.
  expect(hero.boxOpers.height).toBeGreaterThan(hero.btnBuilds.y + hero.btnBuilds.height / 2);
  game.tap(hero.btnBuilds);
  const builds = game.shown(SysRef.peizhuangmanager);
  // The request carries the Sign of the hero whose panel was open.
  expect(game.sent('2.159')).toMatchObject([{ type: card.Sign }]);
  const [best] = builds.listFriends.cells;
  expect(best.nodes.labName.text).toBe('折柳的浅浅');
  game.messages();
  game.tap(best, 'boxCard');
  game.tap(game.shown(SysRef.cardInfo).btnClose);
  // Skills are tapped after the hero window is closed again.
  game.tap(builds.listSuperSkill.cells[0]);
  game.shown(SkillTips.getMe());
});

test('another player is among them, and everybody shows what the hero wears', (game) => {
  const mate = join(game, '夜行人');
  // The mate's first hero is the one looked at below, so the mate is sure to be among its owners.
  const [{ cardid, cardonlyid }] = mate.player.heroes.values();
  mate.player.gain('110050_1');
  const [gear] = mate.player.pilesOf(110050);
  // Puts the gained piece on that hero; it is the one item counted for the mate.
  mate.ask('3.6', { i64WearId: gear.i64ItemID, cardonlyid });
  SysRef.peizhuangmanager.card = CardTool.getNewCard(cardid);
  const { listFriends } = game.open(SysRef.peizhuangmanager);
  // Scrolls to a row, opens its hero, counts the slots that hold an item and closes the window, so
  // that it can be called again for another row.
  const wornBy = (index: number): number => {
    listFriends.scrollTo(index);
    game.wait(50);
    game.tap(listFriends.getCell(index)!, 'boxCard');
    const hero = game.shown(SysRef.cardInfo);
    // Slots without dwBaseId count as empty.
    const worn = hero.listEquip.array.filter((slot) => 'dwBaseId' in slot).length;
    game.tap(hero.btnClose);
    game.wait(500);
    return worn;
  };
  // The row depends on power, so it is found by name.
  const mates = listFriends.array.findIndex(({ player }) => player.szName === '夜行人');
  expect([wornBy(0), wornBy(mates)]).toEqual([4, 1]);
});

test('nobody may have shared a build, and an own hero leads nowhere', (game) => {
  const { peizhuangmanager } = SysRef;
  peizhuangmanager.card = CardTool.getCards()[0];
  const builds = game.open(peizhuangmanager);
  // The id is the user's own, which makes both the icon and the portrait of this row lead nowhere.
  game.receive('2.160', { players: [{ szName: '守钟人', onlyId: game.player.id, card: { cardid: 100105 } }] });
  game.messages();
  game.tap(builds.listFriends.cells[0], 'boxCard');
  game.tap(builds.listFriends.cells[0], 'boxHead');
  // No message, no request for the player's details, and no tip, as one player is listed.
  expect([game.messages(), game.sent('2.16'), builds.labTips.visible]).toEqual([[], [], false]);
  // An answer without players counts as an empty one.
  game.receive('2.160', {});
  expect([builds.labTips.visible, builds.labTips.text]).toEqual([true, '还没有玩家分享过养成方案']);
});

test('a team shows its heroes and its battle array', (game) => {
  const { peizhuangmanager } = SysRef;
  const [own] = CardTool.getCards();
  peizhuangmanager.card = own;
  const { boxTeam, listTeam } = game.open(peizhuangmanager);
  // The layout starts with this box hidden, and the panel's own data does not fill it.
  boxTeam.visible = true;
  const formation = [100105, 200305].map((cardid) => ({ cardid, cardonlyid: own.OnlyID, cardlev: 40, cardqualev: 2 }));
  const player = { playername: '青衣', playerscore: 120_000, playerlv: 60, nheadid: 2, nheadframeid: 1 };
  // The cast lets the formation carry just the fields the row needs here.
  listTeam.array = [{ ...player, zhenfatype: 2, formation: formation as never }];
  game.wait(50);
  const [team] = listTeam.cells;
  const heroes = team.nodes.listTeam.array as readonly Card[];
  expect(heroes.map(({ Level, Name, Star }) => [Name, Star, Level])).toEqual([
    ['绛晚', 5, 40],
    ['祝千灯', 5, 40],
  ]);
  // Of the five pictures in the layout, the one named like zhenfatype is left.
  expect(team.nodes.boxZhenfa.children.map(({ name }) => name)).toEqual(['2']);
});

test('the builds of the last hero do not show for the next one', (game) => {
  const { peizhuangmanager } = SysRef;
  const [one, other] = CardTool.getCards();
  peizhuangmanager.card = one;
  const { boxFriends } = game.open(peizhuangmanager);
  // True, since the first answer has come by now.
  const shows = [boxFriends.visible];
  peizhuangmanager.closeMe();
  game.wait(1000);
  peizhuangmanager.card = other;
  // The state is read right after opening, before the answer: the box must be hidden although it
  // was visible for the first hero. After the wait it shows again.
  openPanel(peizhuangmanager);
  shows.push(boxFriends.visible);
  game.wait(1000);
  expect([...shows, boxFriends.visible]).toEqual([true, false, true]);
});
