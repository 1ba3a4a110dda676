/*
 * Plays through the badge pages: putting on and taking off, levelling, gaining a star and opening
 * a box. The first three tests begin with open, which leaves a hero's badge page shown; the last
 * works on the bag alone. After a tap or a request a test waits before it reads panels and data,
 * since the answer has to arrive first. Badges are told apart by base id, as each single one gets
 * a new id when it is made.
 */
import { AttrTip, CardPanel, CardTool, MessageBox, MyLogicData, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { BadgeAwkPanel } from './BadgeAwkPanel';
import { BadgeUpLevelPanel } from './BadgeUpLevelPanel';

/** A hero whose places are all open, on the page of badges. */
const open = (game: Game) => {
  const card = CardTool.getCards().find(({ Star }) => Star >= 8)!;
  // Places open by the hero's stars and level, so both are set high before the page is shown.
  game.player.updateHero({ cardonlyid: card.OnlyID, lev: 100 });
  game.wait(100);
  CardPanel.getMe().openCard(card);
  SysRef.badgeManager.openMe();
  game.wait(500);
  return game.shown(SysRef.badgeManager);
};
/**
 * Functions rather than values, so each expectation reads the card and the bag as they stand at
 * that moment.
 */
const hero = () => CardPanel.getMe().card!;
const worn = () => hero().badges.map(({ baseId }) => baseId);
const bag = () => SysRef.badgeManager.badgeBagArr;

test('a hero puts on all badges at once, and their suit counts', (game) => {
  const page = open(game);
  const before = hero().Cp;
  game.tap(page.btnWearBest);
  game.wait(500);
  expect(worn()).toEqual([140031, 140032, 140033, 140034]);
  // What a worse one would change is told by its tip.
  game.tap(page.listChoice.getCell(1)!.nodes.ctn);
  // Power must fall for the worse badge, whatever else the tip lists.
  expect(game.shown(SysRef.badgeTip).listSwap.array.map(({ name, value }) => [name, value < 0])).toContainEqual([
    ...['战力', true],
  ]);
  SysRef.badgeTip.closeMe();
  const tab = game.shown(CardPanel.getMe()).tabTypeHero.items.find(({ label }) => label === '纹章')!;
  expect(tab.getChildByName('imgTipPage')!.visible).toBe(false);
  // With the suit, both times.
  game.tap(page.btnAttr);
  // Only the digits of both texts are kept, so that labels and separators don't matter.
  const [share, power] = [page.labShare, game.shown(AttrTip.getMe()).labCP].map(({ text }) => +text.replace(/\D/g, ''));
  expect(Math.abs(share - power)).toBeLessThan(5);
  AttrTip.getMe().closeMe();
  const attrs = SysRef.badgeManager.getAttrsByID(hero().OnlyID);
  expect(attrs.length).toBeGreaterThan(2);
  expect(SysRef.badgeManager.getSkillAttrByCard(hero().Data)).toHaveLength(2);
  expect(hero().Cp).toBeGreaterThan(before);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  game.tap(page.btnOff);
  game.wait(500);
  // Three of 140031 were in the bag and one was worn, leaving two; taking it off brings the count
  // back to three. The emptied place stays in the list with base id 0.
  expect([worn()[0], bag().filter(({ baseId }) => baseId === 140031).length]).toEqual([0, 3]);
});

test('a worn badge eats just enough for a level, and asks before it eats what is rare', (game) => {
  const page = open(game);
  game.tap(page.btnWearBest);
  game.wait(500);
  game.tap(page.btnStep);
  game.wait(500);
  const panel = game.shown(BadgeUpLevelPanel.getMe());
  game.tap(panel.radio0);
  // The badge has 0 experience, the chosen food adds 100 and the level asks for 70, so level 2 is
  // promised.
  expect([panel.labVal.text, panel.labLev2.text]).toEqual(['0+100/70', '2级']);
  game.tap(panel.btnDevour);
  game.wait(500);
  expect([SysRef.badgeManager.find(hero().badges[0].onlyId)?.lev, panel.labLev.text]).toEqual([2, '2级']);
  const rare = panel.listGems.array.findIndex(({ item }) => item.dwBaseId === 140031);
  game.tap(panel.radio0);
  panel.listGems.selectedIndex = rare;
  // Reads off the request of the first meal, so that the later count of 0 covers only what came
  // after this line.
  expect(game.sent('3.218')).toHaveLength(1);
  game.tap(panel.btnDevour);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  expect(game.sent('3.218')).toHaveLength(0);
});

test('copies of a badge give it a star, with an attribute of its own', (game) => {
  const page = open(game);
  game.player.gain('140903_1|701001_1000000');
  game.tap(page.btnWearBest);
  game.wait(500);
  const [{ onlyId }] = hero().badges;
  const food = bag().find(({ baseId }) => baseId === 140903)!;
  // The meal comes first because awaken refuses while the level's 星级 is no higher than the stars
  // the badge has. Once fed, the same btnStep leads to BadgeAwkPanel instead of BadgeUpLevelPanel.
  SysRef.badgeManager.sendRpcNotice('3.218', { onlyId, parms: [food.onlyId], cardOnlyId: hero().OnlyID });
  game.wait(500);
  game.tap(page.btnStep);
  game.wait(500);
  const copies = bag().filter(({ baseId }) => baseId === 140031).length;
  const panel = game.shown(BadgeAwkPanel.getMe());
  game.tap(panel.btnRaise);
  game.wait(500);
  // The new star can be seen there.
  expect([panel.labLevel.text, BadgeAwkPanel.getMe().isOpen]).toEqual(['1星', true]);
  const badge = SysRef.badgeManager.find(onlyId)!;
  // One star, one attribute drawn for it, and one copy fewer in the bag.
  expect([badge.starVal, badge.attr.length, bag().filter(({ baseId }) => baseId === 140031).length]).toEqual([
    ...[1, 1, copies - 1],
  ]);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
});

test('a dusty box opens into a badge', (game) => {
  game.player.gain('140904_2');
  game.wait(100);
  // Counted after the boxes arrive. Each box yields one badge, so opening two adds exactly 2.
  const before = bag().length;
  const { i64Id } = MyLogicData.data.bag.getItemByBaseId(140904)!;
  SysRef.bagManager.sendRpcNotice('3.26', { i64ID: i64Id, nCnt: 2 });
  game.wait(500);
  expect(bag().length).toBe(before + 2);
});
